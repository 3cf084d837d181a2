using System.Globalization;
using System.Numerics;
using System.Text.Json.Nodes;

namespace VELKRovav.dizederur;

/// <summary>
/// A bomb: a single cell, or a block of cells that have grown together. Two are equal when they cover the same cells;
/// what they are worth doesn't count.
/// </summary>
public sealed class BonusGroup : IEquatable<BonusGroup>
{
    private const string Coins = "TB";

    /// <param name="data">Column, row, height, width, the jackpot's name or "TB", and the coins. Any of them may be a
    /// text.</param>
    public BonusGroup(JsonNode data)
    {
        string[] values = [.. data.AsArray().Select(value => value!.ToString())];
        int Read(int index) => int.Parse(values[index], CultureInfo.InvariantCulture);
        left_bottom = new Position(Read(0), Read(1));
        (shape_row, shape_col) = (Read(2), Read(3));
        jackpotType = values[4] == Coins ? JackpotType.NONE : Enum.Parse<JackpotType>(values[4], ignoreCase: true);
        win_coins = long.Parse(values[5], CultureInfo.InvariantCulture);
        elements =
        [
            .. from row in Enumerable.Range(0, shape_row)
               from column in Enumerable.Range(0, shape_col)
               select new Position(left_bottom.Column + column, left_bottom.Row + row),
        ];
    }

    /// <summary>A single cell with a bomb that has just landed.</summary>
    public BonusGroup(Position position)
    {
        left_bottom = position;
        (shape_row, shape_col, elements) = (1, 1, [position]);
    }

    public Position left_bottom { get; }

    public int shape_row { get; }

    public int shape_col { get; }

    /// <summary>Its cells, the lowest row first.</summary>
    public List<Position> elements { get; }

    /// <summary>For a jackpot too.</summary>
    public long win_coins { get; }

    public JackpotType jackpotType { get; } = JackpotType.NONE;

    public int Area => shape_row * shape_col;

    /// <summary>The middle, in the layers of the reels.</summary>
    public Vector2 center_pos => (GetCellPlace(elements[0]) + GetCellPlace(elements[^1])) / 2;

    public bool Equals(BonusGroup? other) =>
        other is not null
            && (left_bottom, shape_row, shape_col) == (other.left_bottom, other.shape_row, other.shape_col);

    public override bool Equals(object? obj) => Equals(obj as BonusGroup);

    public override int GetHashCode() => HashCode.Combine(left_bottom, shape_row, shape_col);

    public override string ToString() =>
        $"pos:{left_bottom},{shape_row}行{shape_col}列,包括item位置：{string.Concat(elements)}";

    private static Vector2 GetCellPlace(Position cell) =>
        RotationController.Instance!.GetItemCenterPosition(cell.Column,
            RovavClasses.GetDefault()!.GetCellRow(cell.Row));

    // The game doesn't use what follows; the names are given.

    public bool Contains(Position pos) => elements.Contains(pos);
}
