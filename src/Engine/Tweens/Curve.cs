namespace Rovav.Engine;

/// <summary>A curve through points with given slopes, for movements that no <see cref="Ease"/> describes.</summary>
public sealed class Curve(params Curve.Key[] keys)
{
    /// <param name="In">The slope by which the curve comes to the point.</param>
    /// <param name="Out">The slope by which it goes on.</param>
    public readonly record struct Key(float Time, float Value, float In, float Out);

    /// <summary>The value at a time; before the first point and after the last it stays.</summary>
    public float At(float time)
    {
        int next = Array.FindIndex(keys, key => key.Time > time);
        if (next <= 0)
        {
            return next == 0 ? keys[0].Value : keys[^1].Value;
        }
        var (from, to) = (keys[next - 1], keys[next]);
        float span = to.Time - from.Time;
        float t = (time - from.Time) / span;
        float t2 = t * t;
        float t3 = t2 * t;
        return (2 * t3 - 3 * t2 + 1) * from.Value
            + (t3 - 2 * t2 + t) * span * from.Out
            + (3 * t2 - 2 * t3) * to.Value
            + (t3 - t2) * span * to.In;
    }
}
