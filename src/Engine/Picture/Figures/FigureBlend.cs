using System.Numerics;

namespace Rovav.Engine;

/// <summary>
/// Moves a figure's limbs from where one animation left them into the next. They turn around their joints, which stay
/// on the limbs that carry them.
/// </summary>
internal sealed class FigureBlend
{
    private const float Seconds = .15f;

    private readonly List<(int Part, FigurePose Pose)> _left = [];
    private readonly List<(int Part, FigurePose Pose)> _next = [];

    public void Begin(List<(int Part, FigurePose Pose)> left)
    {
        End();
        _left.AddRange(left);
    }

    public void End() => _left.Clear();

    /// <param name="poses">Those of the next animation, which become the ones on the way there.</param>
    /// <param name="age">Seconds since that animation began.</param>
    public void Apply(IReadOnlyList<FigurePart> parts, List<(int Part, FigurePose Pose)> poses, float age)
    {
        if (age >= Seconds)
        {
            End();
        }
        if (_left.Count == 0)
        {
            return;
        }
        _next.Clear();
        _next.AddRange(poses);
        for (int index = 0; index < poses.Count; index++)
        {
            int part = poses[index].Part;
            // Only limbs are carried over. Another picture may stand there twice, once of them hidden.
            if (parts[part].Joint is not null && Find(part) is { } way)
            {
                poses[index] = (part, Between(parts, part, way, age / Seconds));
            }
        }
    }

    private FigurePose Between(
        IReadOnlyList<FigurePart> parts, int index, (FigurePose From, FigurePose To) way, float share)
    {
        var part = parts[index];
        if (part.Joint is not { } joint)
        {
            return way.To;
        }
        var (from, to) = way;
        var color = Color.Lerp(from.Color, to.Color, share);
        // What fades in or out does so on the spot, and doesn't travel.
        float turn = color.A > 0 ? share * to.Color.A / color.A : share;

        var carrier = part;
        var (carriedFrom, carriedTo, carried) = (FigurePose.AtRest, FigurePose.AtRest, FigurePose.AtRest);
        if (joint.Parent >= 0 && Find(joint.Parent) is { } parentWay)
        {
            carrier = parts[joint.Parent];
            (carriedFrom, carriedTo) = parentWay;
            carried = Between(parts, joint.Parent, parentWay, share);
        }
        float bend = to.Rotation - carriedTo.Rotation;
        float bent = from.Rotation - carriedFrom.Rotation;
        var pose = new FigurePose(
            Vector2.Zero,
            Vector2.Lerp(from.Scale, to.Scale, turn),
            carried.Rotation + bend - MathF.IEEERemainder(bend - bent, 360) * (1 - turn),
            color);
        var place = carrier.Place(joint.Position, carried) + Vector2.Lerp(
            part.Place(joint.Position, from) - carrier.Place(joint.Position, carriedFrom),
            part.Place(joint.Position, to) - carrier.Place(joint.Position, carriedTo),
            turn);
        return pose with { Move = place - part.Place(joint.Position, pose) };
    }

    /// <summary>How a part stood and how it will; null unless both animations show it.</summary>
    private (FigurePose From, FigurePose To)? Find(int part)
    {
        int left = IndexOf(_left, part);
        int next = IndexOf(_next, part);
        return left >= 0 && next >= 0 ? (_left[left].Pose, _next[next].Pose) : null;
    }

    private static int IndexOf(List<(int Part, FigurePose Pose)> poses, int part)
    {
        for (int index = 0; index < poses.Count; index++)
        {
            if (poses[index].Part == part)
            {
                return index;
            }
        }
        return -1;
    }
}
