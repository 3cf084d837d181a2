namespace Rovav.Content.Animation;

/// <summary>The course of one property of one part.</summary>
public sealed record Track(string Part, TrackProperty Property, IReadOnlyList<Keyframe> Keys)
{
    /// <summary>One of the track's numbers at a time from 0 to 1.</summary>
    /// <param name="index">Which number; a single one serves for all.</param>
    public float ValueAt(float time, int index = 0)
    {
        int next = 0;
        while (next < Keys.Count && Keys[next].Time <= time)
        {
            next++;
        }
        var from = Keys[Math.Max(0, next - 1)];
        if (next == 0 || next == Keys.Count)
        {
            return Pick(from, index);
        }

        var to = Keys[next];
        float share = to.Easing.Apply((time - from.Time) / (to.Time - from.Time));
        return Pick(from, index) + (Pick(to, index) - Pick(from, index)) * share;
    }

    private static float Pick(Keyframe key, int index) => key.Values[Math.Min(index, key.Values.Count - 1)];
}
