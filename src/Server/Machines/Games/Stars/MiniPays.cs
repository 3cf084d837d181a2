namespace Rovav.Server.Machines.Games.Stars;

/// <summary>What the line of a mini game pays in total bets, before its wilds multiply it.</summary>
/// <param name="Three">For three of one symbol.</param>
/// <param name="Wild">For a wild that completes nothing.</param>
public sealed record MiniPays(Dictionary<int, int> Three, int AnySevens, int AnyBars, int Wild);
