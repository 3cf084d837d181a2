/*
 * Plays one of three effects, chosen by the constructor argument, and returns its length in
 * seconds, or 0 if there is nothing to wait for. The banner is static because showing and hiding
 * are separate objects: the one that shows it leaves it there for the one that hides it.
 */
using System.Numerics;

namespace VELKRovav;

/// <summary>
/// The banner of a series and its lightning as single effects, for a machine that orders them itself.
/// </summary>
public class LightningAnimationSwitchRespinData(LightningAnimationSwitchRespinData.SwitchRespinType switchRespinType)
    : RaraderirUzavCustomAnimationData
{
    private const float StepSeconds = .02f;
    private const float ScaleSeconds = .1f;

    /// <summary>One effect shows it and another one hides it.</summary>
    private static HoldSpinBanner? _banner;

    public enum SwitchRespinType
    {
        none = 0,

        /// <summary>The banner grows.</summary>
        scale_hold_spin_feature1 = 1,

        /// <summary>The banner shrinks away.</summary>
        scale_hold_spin_feature2 = 2,
        play_switch_respin_effect = 3,
    }

    /// <summary>
    /// The switch effect needs a PlayingScene with a TopView; if Show yields no effect, the length
    /// is 0.
    /// </summary>
    public override float PlayCustomAnim(object? lightningAnimationData) => switchRespinType switch
    {
        SwitchRespinType.scale_hold_spin_feature1 => Scale(isShowing: true),
        SwitchRespinType.scale_hold_spin_feature2 => Scale(isShowing: false),
        SwitchRespinType.play_switch_respin_effect => Show(
            CurThemeUtility.VillSwitchRespinPath2,
            PlayingScene.Instance!.TopView!.WorldPosition,
            OnTop,
            "1.RaraderirUzav旋转次数重置特效预制体=[],请检查")?.Lifetime ?? 0,
        _ => 0,
    };

    private float Scale(bool isShowing)
    {
        // A banner is used again as long as it has its scale_group. Otherwise a new one is made,
        // even for hiding, which then starts at full size.
        var banner = _banner = _banner?.scale_group is null ? new HoldSpinBanner() : _banner;
        if (banner.scale_group is not { } group)
        {
            return 0;
        }
        // The steps are added up as floats, so showing ends by setting the scale to exactly one.
        // Hiding ends by removing the banner, whatever scale is left.
        CurThemeUtility.StartRoutine(OnUpdateDoSomething(
            StepSeconds,
            ScaleSeconds,
            totalValue: 1,
            data: null,
            breforEvent: () => group.Scale = isShowing ? Vector2.Zero : Vector2.One,
            intervalEvent: step => group.Scale += new Vector2(isShowing ? step : -step),
            afterEvent: isShowing ? () => group.Scale = Vector2.One : banner.Remove));
        return ScaleSeconds;
    }
}
