/*
 * Builds the tweens that move, scale, turn, colour and fade objects. Each method hands Tween a
 * function that is called once, when the delay is over; it reads the starting value and returns
 * the setter that gets the eased share at every step. Run does this for movements to a fixed end,
 * while MoveBy and MoveAlong make their own. The target is the tween's owner, and together with a
 * Property it decides which older tween a new one replaces.
 */
using System.Numerics;

namespace Rovav.Engine;

/// <summary>Movements that read like sentences: <c>panel.ScaleTo(1, .3f, Ease.OutBack)</c>.</summary>
public static class TweenExtensions
{
    /// <summary>
    /// Tween compares these keys when a movement begins and ends an older one that has begun with
    /// the same owner and key. MoveTo, MoveBy, MoveWorldTo and MoveAlong share Move and so replace
    /// each other, but MoveX and MoveY are keys of their own and can run side by side.
    /// </summary>
    private enum Property
    {
        Move,
        MoveX,
        MoveY,
        Scale,
        Rotate,
        Color,
        Fade,
    }

    public static Tween MoveTo(this GameObject target, Vector2 to, float seconds, Ease ease = Ease.Linear) =>
        Run(target, Property.Move, seconds, ease, () => target.Position, to, Vector2.Lerp,
            value => target.Position = value);

    /// <summary>Relative to where the object is when the movement begins.</summary>
    public static Tween MoveBy(this GameObject target, Vector2 way, float seconds, Ease ease = Ease.Linear) =>
        new(target, Property.Move, seconds, ease, () =>
        {
            // Read once for the whole tween, so each loop starts from this same place and the way
            // doesn't add up.
            var from = target.Position;
            return share => target.Position = from + way * share;
        });

    /// <summary>
    /// Y is read afresh at every step, so a MoveYTo running at the same time keeps its effect.
    /// </summary>
    public static Tween MoveXTo(this GameObject target, float to, float seconds, Ease ease = Ease.Linear) =>
        Run(target, Property.MoveX, seconds, ease, () => target.Position.X, to, float.Lerp,
            value => target.Position = target.Position with { X = value });

    public static Tween MoveYTo(this GameObject target, float to, float seconds, Ease ease = Ease.Linear) =>
        Run(target, Property.MoveY, seconds, ease, () => target.Position.Y, to, float.Lerp,
            value => target.Position = target.Position with { Y = value });

    public static Tween MoveWorldTo(this GameObject target, Vector2 to, float seconds, Ease ease = Ease.Linear) =>
        Run(target, Property.Move, seconds, ease, () => target.WorldPosition, to, Vector2.Lerp,
            value => target.WorldPosition = value);

    /// <summary>Along a smooth curve through the points, in the parent's units, starting where the object is.</summary>
    public static Tween MoveAlong(
        this GameObject target, IReadOnlyList<Vector2> points, float seconds, Ease ease = Ease.Linear) =>
        new(target, Property.Move, seconds, ease, () =>
        {
            // The points are copied when the movement begins, so later changes to the list have no
            // effect. With an empty list the path is one point and the object stays where it is.
            Vector2[] path = [target.Position, .. points];
            return share => target.Position = SmoothPath.At(path, share);
        });

    public static Tween ScaleTo(this GameObject target, float to, float seconds, Ease ease = Ease.Linear) =>
        target.ScaleTo(new Vector2(to, to), seconds, ease);

    public static Tween ScaleTo(this GameObject target, Vector2 to, float seconds, Ease ease = Ease.Linear) =>
        Run(target, Property.Scale, seconds, ease, () => target.Scale, to, Vector2.Lerp, value => target.Scale = value);

    /// <summary>Degrees, counter-clockwise; more than a full turn is turned in full.</summary>
    public static Tween RotateTo(this GameObject target, float to, float seconds, Ease ease = Ease.Linear) =>
        Run(target, Property.Rotate, seconds, ease, () => target.Rotation, to, float.Lerp,
            value => target.Rotation = value);

    public static Tween ColorTo(this Graphic target, Color to, float seconds, Ease ease = Ease.Linear) =>
        Run(target, Property.Color, seconds, ease, () => target.Color, to, Color.Lerp, value => target.Color = value);

    /// <summary>The colour's opacity.</summary>
    public static Tween FadeTo(this Graphic target, float to, float seconds, Ease ease = Ease.Linear) =>
        Run(target, Property.Fade, seconds, ease, () => target.Color.A, to, float.Lerp,
            value => target.Color = target.Color with { A = value });

    public static Tween FadeTo(this CanvasGroup target, float to, float seconds, Ease ease = Ease.Linear) =>
        Run(target, Property.Fade, seconds, ease, () => target.Alpha, to, float.Lerp, value => target.Alpha = value);

    /// <summary>
    /// Finds tweens by their owner: a FadeTo on a Graphic belongs to that Graphic, so calling this
    /// on its GameObject leaves it running.
    /// </summary>
    public static void KillTweens(this EngineObject target, bool complete = false) => Tween.KillAll(target, complete);

    private static Tween Run<T>(
        EngineObject target,
        Property property,
        float seconds,
        Ease ease,
        Func<T> from,
        T to,
        Func<T, T, float, T> between,
        Action<T> apply) => new(target, property, seconds, ease, () =>
        {
            // Taken at the beginning and not at the call, so a delayed tween starts from where the
            // target is by then. The share below can leave 0 to 1 with eases such as Back and
            // Elastic.
            var start = from();
            // The end exactly, not start + (end - start).
            return share => apply(share == 1 ? to : between(start, to, share));
        });
}
