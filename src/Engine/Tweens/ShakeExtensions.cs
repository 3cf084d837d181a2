using System.Numerics;

namespace Rovav.Engine;

/// <summary>Jolts that die down and end exactly where they began.</summary>
public static class ShakeExtensions
{
    private const int FewestJolts = 2;

    /// <param name="strength">Canvas units that the first jolt goes.</param>
    /// <param name="vibrato">Jolts in a second.</param>
    /// <param name="randomness">Degrees by which a jolt may miss the way straight back.</param>
    /// <param name="snapping">The object is moved by whole units only.</param>
    public static Tween Shake(
        this GameObject target,
        float seconds,
        float strength,
        int vibrato = 10,
        float randomness = 90,
        bool snapping = false)
    {
        var moved = Vector2.Zero;
        return Run(target, seconds, strength, vibrato, randomness, Chance.Between(0, 360), offset =>
        {
            offset = snapping ? Vector2.Round(offset) : offset;
            // Only the change is added, so that shakes which overlap still leave the object at its place.
            target.Position += offset - moved;
            moved = offset;
        });
    }

    /// <param name="strength">Degrees that the first jolt turns.</param>
    /// <param name="vibrato">Jolts in a second.</param>
    /// <param name="randomness">The larger, the more the jolts differ in size; 0 to 90.</param>
    public static Tween ShakeRotation(
        this GameObject target, float seconds, float strength, int vibrato = 10, float randomness = 90)
    {
        float turned = 0;
        return Run(target, seconds, strength, vibrato, randomness, 0, offset =>
        {
            target.Rotation += offset.X - turned;
            turned = offset.X;
        });
    }

    private static Tween Run(
        GameObject target, float seconds, float strength, int vibrato, float randomness, float degrees,
        Action<Vector2> apply)
    {
        int jolts = Math.Max(FewestJolts, (int)(vibrato * seconds));
        var points = new Vector2[jolts + 1];
        for (int index = 1; index < jolts; index++)
        {
            var (sin, cos) = MathF.SinCos(float.DegreesToRadians(degrees));
            points[index] = new Vector2(cos, sin) * strength * (jolts - index + 1) / jolts;
            degrees += 180 + Chance.Between(-randomness, randomness);
        }
        return Tween.Value(target, 0, jolts, seconds, at =>
        {
            int index = Math.Min((int)at, jolts - 1);
            apply(Vector2.Lerp(points[index], points[index + 1], at - index));
        });
    }
}
