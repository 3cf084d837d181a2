namespace VELKRovav;

/// <summary>An item that is drawn, with its cell. Two are equal when they stand in the same cell.</summary>
public sealed class ItemImage(Item item, Image image, int column, int row)
    : IEquatable<ItemImage>, IComparable<ItemImage>
{
    public Item Item { get; private set; } = item;

    public Image Image { get; set; } = image;

    /// <summary>The symbol's row. On a strip's panel it is the place within the panel, 0 at the top.</summary>
    public int Row { get; set; } = row;

    public int Column { get; set; } = column;

    public void ReplaceItem(Item item) => Item = item;

    public int GetPriority() => Row + Column * 100;

    public int CompareTo(ItemImage? other) => other is null ? 1 : GetPriority().CompareTo(other.GetPriority());

    public bool Equals(ItemImage? other) => other is not null && Column == other.Column && Row == other.Row;

    public override bool Equals(object? obj) => Equals(obj as ItemImage);

    public override int GetHashCode() => Row + Column * 10000;

    /// <summary>The order of drawing: low z-index first, then upper rows.</summary>
    public sealed class ZindexComparer : IComparer<ItemImage>
    {
        public int Compare(ItemImage? x, ItemImage? y) =>
            (x!.Item.symbol.Zindex - y!.Item.symbol.Zindex) * 1000 + x.Row - y.Row;
    }
}
