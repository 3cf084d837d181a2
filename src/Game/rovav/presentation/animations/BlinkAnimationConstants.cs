/*
 * Paces BlinkAnimation: each cycle waits 0.5 s while dimming, then 0.5 + 0.5 s while returning.
 */
namespace VELKRovav;

/// <summary>Seconds, and opacities.</summary>
public static class BlinkAnimationConstants
{
    public const float ANIMATION_TIME = .5f;
    public const float ANIMATION_WAIT_TIME = .5f;
    public const float WAIT_TIEM = .5f;
    public const float HYALINE_ALPHA = 80 / 255f;
    public const float ORIGIN_ALPHA = 1;
}
