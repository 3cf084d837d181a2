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

    /// <summary>An outline with its mirror image.</summary>
    public static string Both(string half)
    {
        using var right = Shapes.FromSvg(half);
        using var left = Shapes.Transform(right, SKMatrix.CreateScale(-1, 1));
        using var whole = Shapes.Union(left, right);
        using var wound = whole.ToWinding();
        return wound.ToSvgPathData();
    }

    /// <summary>A line whose thickness changes along its way: a horn, a whisker or a serpent.</summary>
    /// <param name="widths">At even distances from its start to its end.</param>
    public static string Tapered(string line, params float[] widths)
    {
        using var path = Shapes.FromSvg(line);
        var steps = Shapes.Along(path, 2).ToArray();
        SKPoint Edge(int index, int side)
        {
            float at = index * (widths.Length - 1f) / steps.Length;
            float width = float.Lerp(widths[(int)at], widths[(int)at + 1], at % 1);
            return steps[index].Place.Around(width / 2, float.DegreesToRadians(steps[index].Angle + side * 90));
        }
        var indices = Enumerable.Range(0, steps.Length);
        using var outline = Shapes.Polygon(
            [.. indices.Select(index => Edge(index, 1)), .. indices.Reverse().Select(index => Edge(index, -1))]);
        return outline.ToSvgPathData();
    }
}
