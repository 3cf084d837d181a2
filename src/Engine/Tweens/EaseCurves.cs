/*
 * Turns the share of time that has passed into the share of the way that is gone. Apply picks the
 * formula by name, and a value it doesn't know runs evenly. The powers, Expo, Circle, Back and
 * Elastic are written as In curves, and their Out form is 1 - f(1 - t); Bounce is written as an
 * Out curve and turned round the same way.
 */
namespace Rovav.Engine;

/// <summary>The curves behind <see cref="Ease"/>: a share of time, 0 to 1, gives a share of the way.</summary>
public static class EaseCurves
{
    /// <summary>
    /// With this number Back first dips to about -.1, near t = .42, and then climbs to 1.
    /// </summary>
    private const float Overshoot = 1.70158f;

    public static float Apply(this Ease ease, float t) => ease switch
    {
        Ease.Linear => t,
        Ease.Spring => Spring(t),
        Ease.InSine => 1 - MathF.Cos(t * MathF.PI / 2),
        Ease.OutSine => MathF.Sin(t * MathF.PI / 2),
        Ease.InOutSine => (1 - MathF.Cos(t * MathF.PI)) / 2,
        Ease.InQuad => Power(t, 2),
        Ease.OutQuad => 1 - Power(1 - t, 2),
        Ease.InOutQuad => InOut(t, x => Power(x, 2)),
        Ease.InCubic => Power(t, 3),
        Ease.OutCubic => 1 - Power(1 - t, 3),
        Ease.InOutCubic => InOut(t, x => Power(x, 3)),
        Ease.InQuart => Power(t, 4),
        Ease.OutQuart => 1 - Power(1 - t, 4),
        Ease.InOutQuart => InOut(t, x => Power(x, 4)),
        Ease.InQuint => Power(t, 5),
        Ease.OutQuint => 1 - Power(1 - t, 5),
        Ease.InOutQuint => InOut(t, x => Power(x, 5)),
        Ease.InExpo => Expo(t),
        Ease.OutExpo => 1 - Expo(1 - t),
        Ease.InOutExpo => InOut(t, Expo),
        Ease.InCirc => Circle(t),
        Ease.OutCirc => 1 - Circle(1 - t),
        Ease.InOutCirc => InOut(t, Circle),
        Ease.InBack => Back(t),
        Ease.OutBack => 1 - Back(1 - t),
        Ease.InOutBack => InOut(t, Back),
        Ease.InElastic => Elastic(t),
        Ease.OutElastic => 1 - Elastic(1 - t),
        Ease.InOutElastic => InOut(t, Elastic),
        Ease.InBounce => 1 - Bounce(1 - t),
        Ease.OutBounce => Bounce(t),
        Ease.InOutBounce => InOut(t, x => 1 - Bounce(1 - x)),
        _ => t,
    };

    private static float Power(float t, int power)
    {
        float result = t;
        for (int count = 1; count < power; count++)
        {
            result *= t;
        }
        return result;
    }

    /// <summary>
    /// With a square and t = .75, easeIn(.5) is .25, which gives 1 - .125 = .875.
    /// </summary>
    private static float InOut(float t, Func<float, float> easeIn) =>
        t < .5f ? easeIn(2 * t) / 2 : 1 - easeIn(2 - 2 * t) / 2;

    /// <summary>
    /// The power alone would give about .001 at 0, so the start is set by hand.
    /// </summary>
    private static float Expo(float t) => t <= 0 ? 0 : MathF.Pow(2, 10 * (t - 1));

    private static float Circle(float t) => 1 - MathF.Sqrt(Math.Max(0, 1 - t * t));

    private static float Back(float t) => t * t * ((Overshoot + 1) * t - Overshoot);

    /// <summary>
    /// The ends are set by hand because the wave isn't quite 0 at the start.
    /// </summary>
    private static float Elastic(float t) =>
        t is <= 0 or >= 1
            ? Math.Clamp(t, 0, 1)
            : -MathF.Pow(2, 10 * (t - 1)) * MathF.Sin((t - 1.075f) * MathF.Tau / .3f);

    private static float Bounce(float t)
    {
        const float strength = 7.5625f;
        const float part = 2.75f;
        // Each shift of t happens before t is read again, so the shifted value is squared. The
        // arches touch 1 at 1/2.75, 2/2.75, 2.5/2.75 and 1.
        return t switch
        {
            < 1 / part => strength * t * t,
            < 2 / part => strength * (t -= 1.5f / part) * t + .75f,
            < 2.5f / part => strength * (t -= 2.25f / part) * t + .9375f,
            _ => strength * (t -= 2.625f / part) * t + .984375f,
        };
    }

    private static float Spring(float t)
    {
        // Beyond 1 the root-like power below would have a negative base and give NaN.
        t = Math.Clamp(t, 0, 1);
        return (MathF.Sin(t * MathF.PI * (.2f + 2.5f * t * t * t)) * MathF.Pow(1 - t, 2.2f) + t) * (1 + 1.2f * (1 - t));
    }
}
