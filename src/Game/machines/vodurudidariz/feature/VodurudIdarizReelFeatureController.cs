/*
 * Runs the whole feature from one coroutine, SpinReel, which waits for each stage before it starts
 * the next. Init needs the text that OnCreate finds, so it can only follow it. When SpinReel
 * destroys the object at its end, VodurudIdarizReelFeaturePlayer stops waiting and shows the
 * machine again.
 */
using System.Collections;
using System.Globalization;

namespace VELKRovav.vodurudidariz;

/// <summary>
/// Leads through the feature: the start panel, four bonus reels, the big wheel and the end panel. The spin's reply has
/// decided and paid all of it.
/// </summary>
public class VodurudIdarizReelFeatureController : Component
{
    private GameObject background = null!;
    private Text remaining_text = null!;
    private int spin_times;

    private static VodurudIdarizThemeHelper Helper => VodurudIdarizThemeHelper.Instance!;

    protected override void OnCreate()
    {
        background = GameObject.Part("background");
        remaining_text = GameObject.Part("remaining_text").Get<Text>()!;
        Helper.AddParticle("beijing_deng", background);

        // In a narrow window the feature is as much smaller as the machine.
        var scale = PlayBarUIControllerV2.Instance!.basePanel!.Scale;
        GameObject.FindChild("bg")!.Scale = GameObject.FindChild("jackpotbar")!.Scale = scale;
    }

    public void Init(VodurudIdarizSpinResult valleySpinResult)
    {
        InitJackpot();
        // Shots of 2, 1, 1 and 3 on the four reels give 7 spins.
        spin_times = BonusReel.All.Sum(reel => valleySpinResult.GetShots(reel.Index).Count);
        remaining_text.Value = $"{spin_times}";
        StartRoutine(SpinReel(GameObject.Part("rotation_group").Add<VodurudIdarizReelController>(), valleySpinResult));
    }

    /// <summary>The amounts stand still here.</summary>
    private void InitJackpot()
    {
        var session = ThemeSession.Instance;
        var meters = (JackpotMeters)session.GetJackpotInfo()!;
        foreach (var tier in meters.Tiers)
        {
            // The tier's name is also the name of its text object, so the two must match. The
            // value depends on the total bet and is written with separators, such as 1,234,567.
            GameObject.Part("jackpotbar").Part(tier.Name).Get<Text>()!.Value =
                meters.GetValue(tier.Type, session.TotalBets).ToString("N0", CultureInfo.InvariantCulture);
        }
    }

    private IEnumerator SpinReel(VodurudIdarizReelController reels, VodurudIdarizSpinResult result)
    {
        yield return Helper.ShowPopup("wheel_start", typeof(VodurudIdarizReelFeatureStartPanel));
        PlayBGM();
        yield return reels.SpinChain(result, UpdateSpinsRemaining);
        // Silence while the wheel rolls in: ShowWheel hands PlayBGM on, and the music returns when
        // the wheel is ready for the press.
        StopBGM();
        yield return ShowWheel(result.WheelShot);
        StopBGM();
        // The amount comes from the reply and isn't added up from the shots, so it doesn't depend
        // on what the animations have counted.
        yield return Helper.ShowPopup(
            "wheel_end",
            typeof(VodurudIdarizReelFeatureEndPanel),
            panel => ((VodurudIdarizReelFeatureEndPanel)panel).Init(result.GetReelFeatureWins()));
        yield return Helper.ReelFeatureTransition();
        GameObject.Destroy();
    }

    private IEnumerator ShowWheel(WheelShotsData shot)
    {
        SpineAnimation.CreateSpineItem("guangzhu_beijing_idle", new GameObject("spotlight", background), loop: true);
        GameObject.Part("reel_group").Get<Animator>()!.Enabled = true;
        var big_wheel = GameObject.Part("big_wheel");
        big_wheel.Active = true;
        var wheel = big_wheel.Add<VodurudIdarizWheelController>();
        wheel.Init(shot, onReady: PlayBGM);
        // Turns true two seconds after the wheel's prize has been sent off, so the end panel can't
        // cover the ball's flight.
        yield return Wait.Until(() => wheel.IsFinished);
    }

    /// <summary>
    /// Lowers the number before showing it, as a spin starts: of 7 spins, the text reads 6 during
    /// the first and 0 during the last.
    /// </summary>
    private void UpdateSpinsRemaining() => remaining_text.Value = $"{--spin_times}";

    private void PlayBGM() => RovavMusicPlayer.Instance?.Play("respin_bgm", background);

    private void StopBGM() => RovavMusicPlayer.Instance?.Stop(background);
}
