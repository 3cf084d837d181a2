using System.Numerics;
using SkiaSharp;

namespace Rovav.Engine;

/// <summary>A line through points, in units from the object's pivot.</summary>
public class Line : Graphic
{
    public IReadOnlyList<Vector2> Points { get; set; } = [];

    public float Width { get; set; } = 4;

    protected internal override void Draw(SKCanvas canvas, SKSize size, float opacity)
    {
    }
}
