/*
 * Gives children one size and sets them in rows; the inherited Arrange calls Measure first, which
 * settles the column count that Place relies on.
 */
using System.Numerics;

namespace Rovav.Engine;

/// <summary>Children of one size in rows, from the upper left.</summary>
public sealed class GridLayout : Layout
{
    private int _columns;

    public Vector2 CellSize { get; set; } = new(100, 100);

    /// <summary>0: as many as fit.</summary>
    public int Columns { get; set; }

    private protected override Vector2 Measure(List<GameObject> children, Vector2 room)
    {
        // Columns have one gap fewer than cells, so the room gains one: 320 with cells of 100 and
        // gaps of 10 gives 330.01 / 110, thus 3.
        _columns = Columns > 0 ? Columns : Math.Max(1, (int)((room.X + Spacing.X + .01f) / (CellSize.X + Spacing.X)));
        int rows = (children.Count + _columns - 1) / _columns;
        var count = new Vector2(Math.Min(_columns, children.Count), rows);
        // Without children only -Spacing would remain, hence the floor of zero.
        return Vector2.Max(Vector2.Zero, count * (CellSize + Spacing) - Spacing);
    }

    private protected override void Place(List<GameObject> children, Vector2 corner, Vector2 size)
    {
        for (int index = 0; index < children.Count; index++)
        {
            children[index].Size = CellSize;
            PlaceChild(children[index],
                corner + new Vector2(index % _columns, index / _columns) * (CellSize + Spacing));
        }
    }
}
