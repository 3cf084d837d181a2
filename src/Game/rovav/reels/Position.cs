namespace VELKRovav;

/// <summary>A cell of the grid; row 0 is the top one, column 0 the leftmost.</summary>
public sealed record Position(int Column, int Row)
{
    public bool Equals(Position? other) => other is not null && Column == other.Column && Row == other.Row;

    public override int GetHashCode() => Row + Column * 10000;

    public override string ToString() => $"col: {Column}  row: {Row}";
}
