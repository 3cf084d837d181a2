/*
 * Starts the effect that its type names and returns at once with the seconds to wait, or 0 when
 * there is nothing to show. The two scaling types share one DragonPanel through the scene: growing
 * leaves it there, and shrinking finds it again and destroys it at the end. The fire doesn't
 * depend on the panel.
 */
using System.Numerics;

namespace VELKRovav;

/// <summary>The panel of a series and its fire as single effects, for a machine that orders them itself.</summary>
public class DragonAnimationSwitchRespinData(DragonAnimationSwitchRespinData.SwitchRespinType switchRespinType)
    : VodizeRuzaCustomAnimationData
{
    private const float INTERVAL_TIME = .02f;
    private const float HOLD_SPIN_FEATURE_TOTAL_TIME = .5f;
    private const float HOLD_SPIN_FEATURE_SCALE_TOTAL_VALUE = 2;

    public enum SwitchRespinType
    {
        none = 0,

        /// <summary>The panel grows.</summary>
        scale_hold_spin_feature1 = 1,

        play_switch_respin_effect = 2,

        /// <summary>The panel shrinks away.</summary>
        scale_hold_spin_feature2 = 3,
    }

    /// <returns>The seconds that the fire burns.</returns>
    public static float PlaySwitchRespinEffect()
    {
        string key = CurThemeUtility.VillSwitchRespinPath2;
        // Without a scene or a top view the fire is placed at the world's origin.
        var middle = PlayingScene.Instance?.TopView?.WorldPosition ?? default;
        return Show(key, middle, OnTop, $"1.VodizeRuza旋转次数重置特效预制体=[{key}],请检查")?.Lifetime ?? 0;
    }

    /// <summary>
    /// The last arm takes both scaling types. A new type needs an arm of its own, or it would
    /// shrink the panel.
    /// </summary>
    public override float PlayCustomAnim(object? lightningAnimationData) => switchRespinType switch
    {
        SwitchRespinType.none => 0,
        SwitchRespinType.play_switch_respin_effect => PlaySwitchRespinEffect(),
        _ => PlayScaleHoldSpinFeature(switchRespinType == SwitchRespinType.scale_hold_spin_feature1),
    };

    private float PlayScaleHoldSpinFeature(bool isShowing)
    {
        // One effect shows the panel and another one hides it.
        if ((Scenes.FindComponent<DragonPanel>() ?? DragonPanel.Open()) is not { scale_group: { } group } panel)
        {
            return 0;
        }
        panel.PlayLongIdelSpine();
        group.Scale = isShowing ? Vector2.Zero : Vector2.One;
        // Each step changes the X scale, and Y takes the same value. The clamp keeps the panel
        // between nothing and its full size: from .95, a step of .08 ends at 1.
        panel.StartRoutine(OnUpdateDoSomething(
            INTERVAL_TIME,
            HOLD_SPIN_FEATURE_TOTAL_TIME,
            HOLD_SPIN_FEATURE_SCALE_TOTAL_VALUE,
            data: null,
            breforEvent: null,
            intervalEvent: step =>
                group.Scale = new Vector2(Math.Clamp(group.Scale.X + (isShowing ? step : -step), 0, 1)),
            afterEvent: isShowing ? null : panel.GameObject.Destroy));
        return HOLD_SPIN_FEATURE_TOTAL_TIME;
    }
}
