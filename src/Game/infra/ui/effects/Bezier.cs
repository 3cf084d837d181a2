using System.Numerics;

namespace VELKCom;

/// <summary>A curve between two points with a handle at each, and smooth paths through many.</summary>
/// <param name="p1">The first handle, seen from the first point.</param>
/// <param name="p2">The second handle, seen from the last point.</param>
public sealed class Bezier(Vector2 p0, Vector2 p1, Vector2 p2, Vector2 p3)
{
    /// <summary>
    /// Points along a smooth path, the given last one included, the first one not. A path that ends where it begins
    /// runs smoothly across the joint.
    /// </summary>
    /// <param name="SmoothSens">New points for each given one.</param>
    public static Vector2[] CreatPath(IReadOnlyList<Vector2> path, int SmoothSens)
    {
        bool isClosed = path.Count > 2 && path[0] == path[^1];
        Vector2[] points = isClosed ? [path[^2], .. path, path[1]] : [.. path];
        var created = new Vector2[path.Count * SmoothSens];
        for (int index = 0; index < created.Length; index++)
        {
            float share = (index + 1f) / created.Length;
            created[index] = SmoothPath.At(
                points, isClosed ? (1 + share * (path.Count - 1)) / (points.Length - 1) : share);
        }
        return created;
    }

    // The game doesn't use what follows; the names are given.

    /// <param name="t">0 to 1.</param>
    public Vector2 GetPointAtTime(float t)
    {
        var c = 3 * p1;
        var b = 3 * (p3 + p2 - (p0 + p1)) - c;
        var a = p3 - p0 - c - b;
        return ((a * t + b) * t + c) * t + p0;
    }
}
