namespace Rovav.Content.Animation;

/// <summary>The curves behind <see cref="Easing"/>.</summary>
internal static class EasingCurve
{
    /// <param name="share">The share of the time between two keys that has passed, 0 to 1.</param>
    /// <returns>The share of the way; beyond 1 while a curve overshoots.</returns>
    public static float Apply(this Easing easing, float share) => easing switch
    {
        Easing.Linear => share,
        Easing.In => share * share,
        Easing.Out => 1 - (1 - share) * (1 - share),
        Easing.Back => 1 + 2.7f * MathF.Pow(share - 1, 3) + 1.7f * MathF.Pow(share - 1, 2),
        Easing.Hold => 0,
        _ => share * share * (3 - 2 * share),
    };
}
