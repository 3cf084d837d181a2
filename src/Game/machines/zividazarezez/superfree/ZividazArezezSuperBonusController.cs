/*
 * Shows the collected free games as a filled image and a pointer, both driven by one fraction from
 * the helper's spin record. OnCreate finds the parts and then sets the dial at once, so the helper
 * must exist before this component does. Later calls of UpdateProcess either jump or glide to the
 * new count.
 */
using System.Numerics;

namespace VELKRovav.zividazarezez;

/// <summary>The heat dial. Each free game turns it by a tenth, and the tenth sets it on fire.</summary>
public class ZividazArezezSuperBonusController : Component
{
    /// <summary>In degrees. The pointer turns clockwise.</summary>
    private const float FullTurn = -180;
    /// <summary>
    /// In degrees; a smaller difference counts as no move. With a cycle of 10, one game is 18
    /// degrees and always passes.
    /// </summary>
    private const float LeastTurn = 2;

    private static ZividazArezezSuperBonusController? _instance;

    private Image process = null!;
    private GameObject pointer = null!;
    private CanvasGroup pointer_light = null!;

    public static ZividazArezezSuperBonusController? Instance => _instance.OrNull();

    /// <summary>Moves the dial to the count of free games.</summary>
    /// <param name="time">In seconds; 0 sets it at once and in silence.</param>
    public void UpdateProcess(float time)
    {
        var record = ZividazArezezHelper.Instance!.spinRecord;
        // The cast keeps the fraction: 3 of 10 gives .3, or -54 degrees, where whole numbers would
        // give 0 until the cycle is full.
        float fill = record.GetFeatureCollectedCount() / (float)record.Cycle;
        if (Math.Abs(fill * FullTurn - pointer.Rotation) < LeastTurn)
        {
            return;
        }
        // Tweens still running would go on writing their own values over the new ones.
        process.KillTweens();
        pointer.KillTweens();
        pointer_light.Alpha = time > 0 ? 1 : 0;
        if (time <= 0)
        {
            (process.FillAmount, pointer.Rotation) = (fill, fill * FullTurn);
            return;
        }
        Tween.Value(process, process.FillAmount, fill, time, share => process.FillAmount = share);
        // The light stays on until the pointer has arrived and finished shaking, and only then
        // fades.
        pointer.RotateTo(fill * FullTurn, time).OnDone(() =>
            pointer.ShakeRotation(.2f, 20, 30, 20).OnDone(() => pointer_light.FadeTo(0, .1f)));
        RovavSoundPlayer.Instance?.Play("super_free_pointer_rotation", GameObject);
    }

    public void PlayHitSuperFreeAnimation()
    {
        var fire_image = GameObject.Find("fire")?.Get<Image>();
        SymbolAnimationBuilder.BuildSymbolAnimation(fire_image, "super_bonus_fire", removeMask: true)?.Play(2, 0, 1);
        RovavSoundPlayer.Instance?.Play("super_free_trigger", fire_image?.GameObject);
    }

    protected override void OnCreate()
    {
        _instance = this;
        process = GameObject.Part("process").Get<Image>()!;
        pointer = GameObject.Part("pointer");
        pointer_light = GameObject.Part("pointer_light").SetAlpha(0);
        // Must follow the lookups above, since it uses all three parts.
        UpdateProcess(0);
        GameObject.Find("sweep_light")?.Get<Image>().Loop("process_sweep_light", 3);
        if (GameObject.Find("icon") is { } logo)
        {
            ZividazArezezAssets.AddEffect("lajiao_logo", logo, new Vector2(0, 26));
        }
    }
}
