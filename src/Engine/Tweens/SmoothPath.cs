using System.Numerics;

namespace Rovav.Engine;

/// <summary>A curve through points (Catmull-Rom).</summary>
public static class SmoothPath
{
    /// <param name="share">0 is the first point, 1 the last; values beyond go on in the last direction.</param>
    public static Vector2 At(ReadOnlySpan<Vector2> points, float share)
    {
        if (points.Length == 1)
        {
            return points[0];
        }
        float place = share * (points.Length - 1);
        int index = Math.Clamp((int)MathF.Floor(place), 0, points.Length - 2);
        float t = place - index;
        var from = points[index];
        var to = points[index + 1];
        var before = index > 0 ? points[index - 1] : from * 2 - to;
        var after = index + 2 < points.Length ? points[index + 2] : to * 2 - from;
        return .5f * (2 * from
            + (to - before) * t
            + (2 * before - 5 * from + 4 * to - after) * t * t
            + (3 * from - before - 3 * to + after) * t * t * t);
    }
}
