/*
 * Runs one spin of a bonus wheel for the free and paid wheels alike. Spin reads the win and the
 * segment from the server's answer, holds the jackpot display and starts the WheelMotion, which
 * OnUpdate drives frame by frame. When the motion stops, HitResultAni shows the hit, opens a
 * CollectAwardPanel and waits for it to vanish before it calls the subclass's OnCollected. The win
 * and the jackpot flag are kept in fields from Spin until then.
 */
using System.Collections;
using System.Text.Json.Nodes;
using VELKPS.timingbonus;

namespace VELKPS.fravowheel;

/// <summary>
/// A wheel of sixteen segments that spins once, onto the segment that the server names, and shows its win.
/// </summary>
public abstract class BonusWheelController : Component
{
    protected static readonly BonusAssets Art = BonusAssets.Wheel;

    /// <summary>It pays what the plate above the wheel shows.</summary>
    protected const int JackpotSegment = 0;

    private const int Segments = 16;
    /// <summary>
    /// 360 / 16 gives 22.5 degrees, so segment 4 lies at 90.
    /// </summary>
    private const float SegmentAngle = 360f / Segments;

    private WheelMotion _motion = null!;
    private long total_wins;
    private bool _isJackpot;

    protected WheelStage Stage { get; private set; } = null!;

    protected GameObject wheel_rotation { get; private set; } = null!;

    protected Button spin_btn { get; private set; } = null!;

    protected override void OnCreate()
    {
        // The stage may sit on the wheel's own object or elsewhere in the scene, so the own object
        // is tried first.
        Stage = Get<WheelStage>() ?? Scenes.FindComponent<WheelStage>()!;
        wheel_rotation = GameObject.Part("wheel_rotation");
        spin_btn = GameObject.Part<Button>("spin_btn");
        _motion = new WheelMotion(wheel_rotation);
        _motion.Passed += () => Art.PlaySound("stamp", wheel_rotation);
        _motion.Stopped += () => StartRoutine(HitResultAni());
    }

    protected override void OnUpdate() => _motion.Update();

    /// <summary>The win has been shown and collected.</summary>
    protected abstract void OnCollected();

    protected void Spin(JsonNode? data)
    {
        spin_btn.IsInteractable = false;
        total_wins = JsonUtil.GetLong(data, "total_wins");
        int segment = JsonUtil.GetInt(data, "wheel_pos");
        _isJackpot = segment == JackpotSegment;
        // Held in both cases, so the counter stands still during the spin. Only a jackpot replaces
        // its text, with the amount that is really paid.
        Stage.Jackpot.Hold(_isJackpot ? total_wins : null);
        _motion.Start(SegmentAngle * segment);
        Art.PlaySound("spin", wheel_rotation);
    }

    /// <summary>A segment without a value of its own stays empty.</summary>
    protected void ShowPrizes(float factor)
    {
        var labels = wheel_rotation.Part("text_group");
        for (int segment = 0; segment < Segments; segment++)
        {
            long coins = FravoWheelData.GetInstance().fravoWheelConfig?.GetWheelItemValue(segment) ?? 0;
            // Segments count from 0 and labels from 1, so segment 0 fills "text_1". Without a
            // configuration all sixteen labels are blank.
            labels.SetText($"text_{segment + 1}", coins == 0 ? "" : WheelLabel.Format(coins * factor, 2));
        }
    }

    /// <summary>Shows the higher prizes with a flash over the wheel.</summary>
    protected void RaisePrizes(float factor, float jackpotFactor)
    {
        // The labels are worked out afresh from the configuration, but MultiJackpot multiplies the
        // jackpot's present values. Calling this twice with a jackpot factor of 2 would therefore
        // make the jackpot four times as high.
        ShowPrizes(factor);
        Stage.Jackpot.MultiJackpot(jackpotFactor);
        Art.PlaySound("raise", Art.Particle("raise", wheel_rotation, 2));
    }

    private IEnumerator HitResultAni()
    {
        var hit_result_ani = GameObject.Part("hit_result_ani");
        hit_result_ani.Active = true;
        SpineAnimation.FravoWheelCreateSpineItem("zhongxian", hit_result_ani, true);
        Art.PlaySound("hit", hit_result_ani);
        yield return Wait.Seconds(2);
        hit_result_ani.Active = false;
        var award = Art.Create(_isJackpot ? "collect_jackpot_panel" : "collect_award_panel", Stage.bg)
            .Add<CollectAwardPanel>();
        award.InitData(total_wins, this, _isJackpot ? "jackpot" : "win");
        yield return Wait.Until(() => award == null);
        // The jackpot counts on only after the award panel is gone, and before the subclass moves
        // on to its next step.
        Stage.Jackpot.Release();
        OnCollected();
    }
}
