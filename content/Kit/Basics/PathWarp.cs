/*
 * Rebuilds a path segment by segment, sending its points through a caller's function. Apply copies
 * the structure of the path and hands straight lines to BendLine, which adds points between their
 * ends, since two moved ends alone would still be joined by a straight line.
 */
namespace Rovav.Content.Kit;

/// <summary>Bends outlines by moving their points.</summary>
internal static class PathWarp
{
    /// <summary>Straight lines longer than this many units are divided so that they can bend.</summary>
    private const float LongestLine = 6;

    /// <summary>
    /// Leaves the given path as it is and returns a new one, which the caller disposes.
    /// </summary>
    public static SKPath Apply(SKPath path, Func<SKPoint, SKPoint> move)
    {
        using var builder = new SKPathBuilder();
        using var segments = path.CreateRawIterator();
        Span<SKPoint> points = stackalloc SKPoint[4];
        SKPathVerb verb;
        while ((verb = segments.Next(points)) != SKPathVerb.Done)
        {
            switch (verb)
            {
                case SKPathVerb.Move:
                    builder.MoveTo(move(points[0]));
                    break;
                case SKPathVerb.Line:
                    BendLine(builder, points[0], points[1], move);
                    break;
                // Here points[0] is where the previous segment ended, already moved, so curves add
                // only the points after it.
                case SKPathVerb.Quad:
                    builder.QuadTo(move(points[1]), move(points[2]));
                    break;
                case SKPathVerb.Conic:
                    builder.ConicTo(move(points[1]), move(points[2]), segments.ConicWeight());
                    break;
                case SKPathVerb.Cubic:
                    builder.CubicTo(move(points[1]), move(points[2]), move(points[3]));
                    break;
                case SKPathVerb.Close:
                    builder.Close();
                    break;
            }
        }
        return builder.Detach();
    }

    /// <summary>
    /// Interpolates on the original line and moves each point afterwards.
    /// </summary>
    private static void BendLine(SKPathBuilder builder, SKPoint from, SKPoint to, Func<SKPoint, SKPoint> move)
    {
        // Truncates, so 20 units give 3 pieces, while anything under 12 stays whole.
        int pieces = Math.Max(1, (int)(SKPoint.Distance(from, to) / LongestLine));
        for (int i = 1; i <= pieces; i++)
        {
            float share = (float)i / pieces;
            builder.LineTo(move(new SKPoint(from.X + (to.X - from.X) * share, from.Y + (to.Y - from.Y) * share)));
        }
    }
}
