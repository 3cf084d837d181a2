/*
 * Lines children up along the axis that Direction names; multiplying by it or its complement lets
 * one code serve both axes, and the inherited Arrange passes the size from Measure on to Place.
 */
using System.Numerics;

namespace Rovav.Engine;

/// <summary>Children one after another along one axis.</summary>
public abstract class RowLayout : Layout
{
    /// <summary>1 along the row, 0 across it.</summary>
    private protected abstract Vector2 Direction { get; }

    private protected override Vector2 Measure(List<GameObject> children, Vector2 room)
    {
        var along = Vector2.Zero;
        var across = Vector2.Zero;
        foreach (var child in children)
        {
            along += child.Size;
            across = Vector2.Max(across, child.Size);
        }
        along += Spacing * Math.Max(0, children.Count - 1);
        // In a horizontal row, widths of 50 and 30 with a gap of 10 need 90, and the height is
        // that of the tallest child.
        return along * Direction + across * (Vector2.One - Direction);
    }

    private protected override void Place(List<GameObject> children, Vector2 corner, Vector2 size)
    {
        foreach (var child in children)
        {
            // Shares out the free room across the row by the alignment; along the row it is 0.
            var aside = (size - child.Size) * Alignment * (Vector2.One - Direction);
            PlaceChild(child, corner + aside);
            corner += (child.Size + Spacing) * Direction;
        }
    }
}

/// <summary>From left to right.</summary>
public sealed class HorizontalLayout : RowLayout
{
    private protected override Vector2 Direction => Vector2.UnitX;
}

/// <summary>From top to bottom.</summary>
public sealed class VerticalLayout : RowLayout
{
    private protected override Vector2 Direction => Vector2.UnitY;
}
