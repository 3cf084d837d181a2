namespace Rovav.Content.Kit;

/// <summary>Outlines to emboss, cut and combine. The caller disposes the returned paths.</summary>
public static class Shapes
{
    // Path data drawn in a 100 x 100 box; see FromSvg.
    public const string Spade = "M50 0C62 22 96 38 96 66C96 86 70 92 57 76C58 88 62 96 72 100"
        + "L28 100C38 96 42 88 43 76C30 92 4 86 4 66C4 38 38 22 50 0Z";
    public const string Heart = "M50 98C36 74 2 58 2 28C2 2 38 -4 50 22C62 -4 98 2 98 28C98 58 64 74 50 98Z";
    public const string Star = "M50 0L64 33L100 37L73 61L81 97L50 78L19 97L27 61L0 37L36 33Z";

    /// <summary>Path data as in an SVG <c>d</c> attribute.</summary>
    public static SKPath FromSvg(string pathData) =>
        SKPath.ParseSvgPathData(pathData) ?? throw new FormatException($"Not valid path data: {pathData}");

    /// <summary>Path data scaled to touch the box and centred in it.</summary>
    public static SKPath FromSvg(string pathData, SKRect box)
    {
        using var path = FromSvg(pathData);
        return Fit(path, box);
    }

    public static SKPath Circle(SKPoint center, float radius)
    {
        using var builder = new SKPathBuilder();
        builder.AddCircle(center.X, center.Y, radius);
        return builder.Detach();
    }

    public static SKPath Rectangle(SKRect bounds)
    {
        using var builder = new SKPathBuilder();
        builder.AddRect(bounds);
        return builder.Detach();
    }

    public static SKPath RoundRectangle(SKRect bounds, float cornerRadius)
    {
        float radius = Math.Max(0, cornerRadius);
        using var builder = new SKPathBuilder();
        builder.AddRoundRect(bounds, radius, radius);
        return builder.Detach();
    }

    public static SKPath Polygon(params ReadOnlySpan<SKPoint> corners)
    {
        using var builder = new SKPathBuilder();
        builder.AddPoly(corners, close: true);
        return builder.Detach();
    }

    /// <summary>A slice of a disc; angles are in degrees, clockwise from the right.</summary>
    public static SKPath Slice(SKPoint center, float radius, float startAngle, float sweepAngle)
    {
        using var builder = new SKPathBuilder();
        builder.MoveTo(center);
        builder.ArcTo(Square(center, radius), startAngle, sweepAngle, forceMoveTo: false);
        builder.Close();
        return builder.Detach();
    }

    /// <summary>The band between a circle and a smaller one inside it.</summary>
    public static SKPath Ring(SKPoint center, float outerRadius, float innerRadius)
    {
        using var outer = Circle(center, outerRadius);
        using var inner = Circle(center, innerRadius);
        return Subtract(outer, inner);
    }

    /// <summary>The border of a rounded rectangle, <paramref name="width"/> units wide and inside the bounds.</summary>
    public static SKPath Border(SKRect bounds, float cornerRadius, float width)
    {
        using var outer = RoundRectangle(bounds, cornerRadius);
        using var inner = RoundRectangle(bounds.Shrink(width), cornerRadius - width);
        return Subtract(outer, inner);
    }

    public static SKPath Subtract(SKPath from, SKPath hole) =>
        from.Op(hole, SKPathOp.Difference) ?? throw new InvalidOperationException("The outlines cannot be combined.");

    public static SKPath Union(SKPath first, SKPath second) =>
        first.Op(second, SKPathOp.Union) ?? throw new InvalidOperationException("The outlines cannot be combined.");

    /// <summary>The area that a pen of some width covers along a line.</summary>
    public static SKPath Thicken(SKPath line, float width)
    {
        using var pen = Paints.Stroke(SKColors.Black, width);
        return pen.GetFillPath(line) ?? new SKPath(line);
    }

    /// <summary>A line that hangs between two points; a negative sag makes it an arch.</summary>
    public static SKPath Sag(SKPoint from, SKPoint to, float sag)
    {
        using var builder = new SKPathBuilder();
        builder.MoveTo(from);
        builder.QuadTo(new SKPoint((from.X + to.X) / 2, (from.Y + to.Y) / 2 + 2 * sag), to);
        return builder.Detach();
    }

    /// <summary>Evenly spaced places along a line, each with the line's direction in degrees.</summary>
    public static IEnumerable<(SKPoint Place, float Angle)> Along(SKPath line, float spacing)
    {
        using var measure = new SKPathMeasure(line);
        int count = Math.Max(1, (int)MathF.Round(measure.Length / spacing));
        for (int i = 0; i < count; i++)
        {
            measure.GetPositionAndTangent((i + .5f) * measure.Length / count, out var place, out var way);
            yield return (place, float.RadiansToDegrees(MathF.Atan2(way.Y, way.X)));
        }
    }

    /// <summary>Path data drawn in a box of 100 by 100, stretched over another box.</summary>
    public static SKPath Stretch(string pathData, SKRect box)
    {
        using var path = FromSvg(pathData);
        return Transform(path, SKMatrix.CreateScaleTranslation(box.Width / 100, box.Height / 100, box.Left, box.Top));
    }

    /// <summary>Path data drawn around (0, 0), scaled, turned by degrees and moved to a place.</summary>
    public static SKPath Place(string pathData, SKPoint place, float scale, float angle = 0)
    {
        using var path = FromSvg(pathData);
        return Transform(path, SKMatrix.CreateScale(scale, scale)
            .PostConcat(SKMatrix.CreateRotationDegrees(angle))
            .PostConcat(SKMatrix.CreateTranslation(place.X, place.Y)));
    }

    /// <summary>The same shape with its outline moved outwards by a number of units, corners rounded.</summary>
    public static SKPath Grow(SKPath path, float distance)
    {
        using var pen = Paints.Stroke(SKColors.Black, distance * 2);
        using var edge = pen.GetFillPath(path);
        return edge?.Op(path, SKPathOp.Union) ?? new SKPath(path);
    }

    /// <summary>A copy scaled to touch the box, keeping its proportions, and centred in it.</summary>
    public static SKPath Fit(SKPath path, SKRect box)
    {
        var ink = path.TightBounds;
        float scale = Math.Min(box.Width / ink.Width, box.Height / ink.Height);
        var matrix = SKMatrix.CreateTranslation(-ink.MidX, -ink.MidY)
            .PostConcat(SKMatrix.CreateScale(scale, scale))
            .PostConcat(SKMatrix.CreateTranslation(box.MidX, box.MidY));
        return Transform(path, matrix);
    }

    public static SKPath Transform(SKPath path, SKMatrix matrix)
    {
        var copy = new SKPath();
        path.Transform(in matrix, copy);
        return copy;
    }

    /// <summary>The square around a circle.</summary>
    public static SKRect Square(SKPoint center, float radius) =>
        new(center.X - radius, center.Y - radius, center.X + radius, center.Y + radius);

    /// <summary>A rectangle by its middle.</summary>
    public static SKRect Box(float x, float y, float width, float height) =>
        SKRect.Create(x - width / 2, y - height / 2, width, height);

    /// <summary>The rectangle cut into equal cells, row by row.</summary>
    public static IEnumerable<SKRect> Split(this SKRect bounds, int columns, int rows = 1)
    {
        float width = bounds.Width / columns, height = bounds.Height / rows;
        return Enumerable.Range(0, columns * rows).Select(i =>
            SKRect.Create(bounds.Left + i % columns * width, bounds.Top + i / columns * height, width, height));
    }

    /// <summary>Two strips as high as the rectangle, a gap away from its left and its right side.</summary>
    public static SKRect[] Flanks(this SKRect bounds, float width, float gap = 0) =>
    [
        new(bounds.Left - gap - width, bounds.Top, bounds.Left - gap, bounds.Bottom),
        new(bounds.Right + gap, bounds.Top, bounds.Right + gap + width, bounds.Bottom),
    ];

    /// <summary>A strip on top of the rectangle that juts out on both sides.</summary>
    public static SKRect Above(this SKRect bounds, float height, float overhang = 0) =>
        new(bounds.Left - overhang, bounds.Top - height, bounds.Right + overhang, bounds.Top);

    /// <summary>A strip under the rectangle that juts out on both sides.</summary>
    public static SKRect Below(this SKRect bounds, float height, float overhang = 0) =>
        new(bounds.Left - overhang, bounds.Bottom, bounds.Right + overhang, bounds.Bottom + height);

    public static SKPoint[] Corners(this SKRect bounds) =>
    [
        new(bounds.Left, bounds.Top), new(bounds.Right, bounds.Top),
        new(bounds.Right, bounds.Bottom), new(bounds.Left, bounds.Bottom),
    ];

    /// <summary>The rectangle with every side moved inwards; a negative distance moves them outwards.</summary>
    public static SKRect Shrink(this SKRect bounds, float distance) => SKRect.Inflate(bounds, -distance, -distance);

    public static SKPoint Center(this SKRect bounds) => new(bounds.MidX, bounds.MidY);

    /// <summary>The point at a distance from a centre; the angle is in radians, clockwise from the right.</summary>
    public static SKPoint Around(this SKPoint center, float distance, float angle) =>
        new(center.X + distance * MathF.Cos(angle), center.Y + distance * MathF.Sin(angle));
}
