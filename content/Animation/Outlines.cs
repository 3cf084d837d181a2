using Rovav.Content.Kit;
using static System.FormattableString;

namespace Rovav.Content.Animation;

/// <summary>The usual shapes of limbs, in SVG's path notation.</summary>
public static class Outlines
{
    public static string Oval(float x, float y, float radiusX, float radiusY) => Invariant(
        $"M{x - radiusX} {y} a{radiusX} {radiusY} 0 1 0 {2 * radiusX} 0 a{radiusX} {radiusY} 0 1 0 {-2 * radiusX} 0Z");

    /// <summary>A line made thick, with round ends: an arm, a leg or a tail.</summary>
    public static string Thick(string line, float width)
    {
        using var path = Shapes.FromSvg(line);
        using var pen = Paints.Stroke(SKColors.Black, width);
        pen.StrokeCap = SKStrokeCap.Round;
        using var outline = pen.GetFillPath(path);
        return outline.ToSvgPathData();
    }
}
