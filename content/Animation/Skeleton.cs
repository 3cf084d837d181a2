/*
 * Turns a clip for jointed limbs into one independent motion per visible limb. Perform reads each
 * limb's own curves, then Follow samples them at even moments, where PoseAt combines the limb's
 * pose with those of its parents, as listed by LineOf. CurveOf reduces the samples to a few keys.
 * Limbs measure y downwards, but from ReadCurves on all is in the engine's terms, with y upwards.
 */
using System.Numerics;
using Rovav.Content.Art;
using Rovav.Engine;

namespace Rovav.Content.Animation;

/// <summary>
/// Moves limbs that hang on each other. The engine's figures have no joints, so each act is worked out here, moment by
/// moment, into a course for every limb by itself.
/// </summary>
public sealed class Skeleton
{
    private const int MomentsPerSecond = 60;

    /// <summary>How far each property may stray from its true course, so that a course needs few keys.</summary>
    private static readonly float[] Tolerances = [.15f, .15f, .002f, .002f, .08f, .01f, .01f, .01f, .01f];

    private readonly IReadOnlyList<Limb> _limbs;
    /// <summary>
    /// Names must be unique, or building this dictionary throws.
    /// </summary>
    private readonly Dictionary<string, Limb> _byName;

    /// <param name="limbs">From back to front.</param>
    public Skeleton(IReadOnlyList<Limb> limbs) => (_limbs, _byName) = (limbs, limbs.ToDictionary(limb => limb.Name));

    public FigureAnimation Perform(Clip clip)
    {
        var own = _limbs.ToDictionary(limb => limb.Name,
            limb => clip.Tracks.Where(track => track.Part == limb.Name).ToArray());
        // Only a check: a track for an unknown limb would otherwise be dropped without a word, as
        // own is built from the limbs.
        foreach (var track in clip.Tracks)
        {
            Find(track.Part);
        }
        // The index 0 is a filler, as these motions are looked up by name and only their curves
        // count; Follow sets the real index.
        var motions = own.ToDictionary(limb => limb.Key,
            limb => new FigureMotion(0, FigureBuilder.ReadCurves(limb.Value)));
        // At least one step, as Follow and CurveOf divide by the number of steps. Half a second
        // gives 30 steps and so 31 moments, both ends included.
        int steps = Math.Max(1, (int)MathF.Ceiling(clip.Seconds * MomentsPerSecond));
        return new FigureAnimation(clip.Name, clip.Seconds,
        [
            .. _limbs.Index()
                .Where(limb => LineOf(limb.Item)
                    .All(link => !link.IsHidden || motions[link.Name].Curves[FigureMotion.Alpha] is not null))
                .Select(limb => Follow(limb.Index, motions, steps)),
        ]);
    }

    private Limb Find(string name) =>
        _byName.GetValueOrDefault(name) ?? throw Names.Unknown("limb", name, _byName.Keys);

    /// <summary>The limb, then all that carry it.</summary>
    private List<Limb> LineOf(Limb limb)
    {
        List<Limb> line = [limb];
        while (line[^1].Parent is { } parent)
        {
            // A line without a loop can't be longer than the number of limbs, so a further parent
            // at that length means a circle.
            line.Add(
                line.Count < _limbs.Count ? Find(parent) : throw new FormatException($"{limb.Name} hangs on itself."));
        }
        return line;
    }

    private FigureMotion Follow(int index, Dictionary<string, FigureMotion> motions, int steps)
    {
        var line = LineOf(_limbs[index]);
        float[][] moments = [.. Enumerable.Range(0, steps + 1)
            .Select(step => PoseAt(line, motions, (float)step / steps))];
        // Same order as PoseAt's result and Tolerances, since all three are indexed by property.
        float[] rest = [0, 0, 1, 1, 0, 1, 1, 1, 1];
        return new FigureMotion(index, [.. Enumerable.Range(0, FigureMotion.Properties).Select(property =>
            CurveOf([.. moments.Select(moment => moment[property])], rest[property], Tolerances[property]))]);
    }

    /// <returns>The properties in the order of <see cref="FigureMotion"/>.</returns>
    private static float[] PoseAt(List<Limb> line, Dictionary<string, FigureMotion> motions, float time)
    {
        var middle = new Vector2(line[0].Box.MidX, -line[0].Box.MidY);
        var (place, scale, rotation, color) = (middle, Vector2.One, 0f, Color.White);
        // From the limb outwards to its last parent. Joints are given for the character at rest,
        // so a limb's own pose must be applied before that of its parent. A middle at (10, 0)
        // turned by 90 degrees around a joint at (0, 0) goes to (0, 10), a move of (-10, 10).
        foreach (var limb in line)
        {
            var pose = motions[limb.Name].At(time);
            var joint = new Vector2(limb.Joint.X, -limb.Joint.Y);
            var turn = Matrix3x2.CreateRotation(float.DegreesToRadians(pose.Rotation));
            place = joint + pose.Move + Vector2.Transform((place - joint) * pose.Scale, turn);

            // A limb that is carried by a mirrored one turns the other way.
            rotation = rotation * (pose.Scale.X * pose.Scale.Y < 0 ? -1 : 1) + pose.Rotation;
            (scale, color) = (scale * pose.Scale, color * pose.Color);
        }
        var move = place - middle;
        return [move.X, move.Y, scale.X, scale.Y, rotation, color.A, color.R, color.G, color.B];
    }

    private static FigureCurve? CurveOf(float[] values, float rest, float tolerance)
    {
        if (values.All(value => Math.Abs(value - rest) <= tolerance))
        {
            return null;
        }
        List<int> keys = [0];
        // Stretches a straight line from the last key as far as it stays within the tolerance, and
        // sets a key one step before it fails. For 0, 1, 2, 1, 0 the line to step 3 misses step 1,
        // so step 2 becomes a key; with both ends that makes 0, 2 and 4.
        for (int end = 2; end < values.Length; end++)
        {
            int start = keys[^1];
            if (Enumerable.Range(start, end - start).Any(step =>
                tolerance < Math.Abs(
                    float.Lerp(values[start], values[end], (float)(step - start) / (end - start)) - values[step])))
                {
                    keys.Add(end - 1);
                }
        }
        // Three numbers per key, as in FigureBuilder.ReadCurve: time, easing, value. Easing must
        // be linear, because the keys were chosen for straight lines between them.
        return new FigureCurve([.. keys.Append(values.Length - 1).SelectMany(step => (float[])
            [MathF.Round((float)step / (values.Length - 1), 4), (float)FigureEasing.Linear,
                MathF.Round(values[step], 3)])]);
    }
}
