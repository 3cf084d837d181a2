namespace VELKRovav;

/// <summary>One occurrence of a symbol on a strip or in a result.</summary>
public sealed class Item(Symbol symbol)
{
    public Symbol symbol { get; set; } = symbol;

    /// <summary>Rows of a tall symbol that hang below the window.</summary>
    public int OffsetRows { get; set; }

    public override string ToString() => $"({symbol.ItemID}, {symbol.Rows}, {OffsetRows})";

    // The game doesn't use what follows; the names are given.

    /// <summary>The copy starts with no rows hanging below.</summary>
    public Item Clone() => new(symbol);
}
