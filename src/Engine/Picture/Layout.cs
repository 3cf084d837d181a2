using System.Numerics;

namespace Rovav.Engine;

/// <summary>Arranges the visible children of its object.</summary>
public abstract class Layout : Component
{
    public Vector2 Spacing { get; set; }

    /// <summary>Left, top, right, bottom.</summary>
    public Vector4 Padding { get; set; }

    public TextAlignment ChildAlignment { get; set; } = TextAlignment.TopLeft;

    /// <summary>Gives the object the size that its children need.</summary>
    public bool FitsContent { get; set; }

    /// <summary>Arranges at once instead of before the next drawing.</summary>
    public void Arrange()
    {
    }

    internal static void ArrangeAll()
    {
    }
}

public sealed class HorizontalLayout : Layout;

public sealed class VerticalLayout : Layout;

public sealed class GridLayout : Layout
{
    public Vector2 CellSize { get; set; } = new(100, 100);

    /// <summary>0: as many as fit.</summary>
    public int Columns { get; set; }
}
