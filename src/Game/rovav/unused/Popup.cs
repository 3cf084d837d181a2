/*
 * Opens, hides and pulses panels by tweening their scale. The static openers differ in the final
 * scale and the easing, and share Open for the rest. JackpotPopup needs an instance, because its
 * routine runs on this component.
 */
using System.Collections;
using System.Numerics;

namespace VELKRovav;

/// <summary>Ways in which panels spring open.</summary>
public class Popup : Component
{
    /// <summary>Machines of this height are scaled to the screen; the others are right as they are.</summary>
    private const float ScaledHeight = 1080;

    public static void Popups(GameObject target, float time, float delay) =>
        Open(target, IsScaled ? DynamicAdaptation.GetScaleVector3(target) : Vector2.One, time, delay, Ease.InQuart);

    /// <summary>
    /// The scale is read before Open sets it to zero, so the target must have its full size at the
    /// call; in the middle of an opening, the size reached so far would become the final one.
    /// </summary>
    public static void PopupsToOriginScale(GameObject target, float time, float delay) =>
        Open(target, target.Scale, time, delay, Ease.InQuart);

    public static void PopupsUniform(GameObject target, float time, float delay) =>
        Open(target, IsScaled ? DynamicAdaptation.GetScaleUniform(target, false) : Vector2.One, time, delay,
            Ease.InQuart);

    /// <summary>
    /// Scales to the screen for every machine, without asking IsScaled.
    /// </summary>
    public static void BigWinPopups(GameObject target, float time, float delay) => Open(
        target,
        new Vector2(DynamicAdaptation.GetScalePercentageX(), DynamicAdaptation.GetScalePercentageY()),
        time,
        delay,
        Ease.InOutElastic);

    /// <summary>The object stays active.</summary>
    public static void HidePopups(GameObject target, float time)
    {
        // Shrinking starts from the adapted size, whatever scale the target had.
        target.Scale = DynamicAdaptation.GetScaleVector3(target);
        target.ScaleTo(0, time, Ease.InQuart);
    }

    /// <summary>Goes on pulsing.</summary>
    public void JackpotPopup(GameObject target, float time, float scale)
    {
        // Unlike Open, this neither activates the target nor brings it to the front.
        target.Scale = Vector2.Zero;
        StartRoutine(VipJackpotPopup(target, time, scale));
    }

    /// <summary>
    /// Without a theme config the comparison with null is false, so panels open at scale one.
    /// </summary>
    private static bool IsScaled => ThemeConfigPool.GetCurrentConfig()?.resolution.Height == ScaledHeight;

    private static void Open(GameObject target, Vector2 scale, float time, float delay, Ease ease)
    {
        target.Active = true;
        // The target is active during the delay, and the zero scale keeps it from being seen until
        // the tween starts.
        target.Scale = Vector2.Zero;
        target.ScaleTo(scale, time, ease).SetDelay(delay);
        target.SetAsLastSibling();
    }

    private static IEnumerator VipJackpotPopup(GameObject target, float time, float scale)
    {
        const float pulse = .5f;
        target.ScaleTo(scale, time, Ease.InQuart);
        yield return Wait.Seconds(time);
        // Waits for the opening to end, since both tweens drive the same scale. With scale 1 it
        // then swings between 1 and 1.1 without end, half a second each way.
        target.ScaleTo(scale + .1f, pulse).SetLoops(-1, backAndForth: true);
    }
}
