namespace VELKRovav;

/// <summary>A multiplier over a symbol.</summary>
public sealed class MultiplierItem(int column, int row, int multiplier)
{
    public int Column { get; set; } = column;

    public int Row { get; set; } = row;

    public int Multiplier { get; } = multiplier;

    /// <summary>The symbol that shows it.</summary>
    public int GetItemID() => Multiplier + 100;
}
