namespace Rovav.Server.Machines;

/// <summary>A win along a line, or all the ways of one symbol.</summary>
/// <param name="Line">Counted from 1, as the client does; <see cref="Ways"/> for ways.</param>
/// <param name="Reward">In line bets, with the multiplier in it.</param>
/// <param name="Cells">The symbols that take part.</param>
public readonly record struct LineWin(int Line, int Symbol, int Length, int Reward, (int Column, int Row)[] Cells)
{
    public const int Ways = -1;

    public int Multiplier { get; init; } = 1;

    public bool IsFromRight { get; init; }
}
