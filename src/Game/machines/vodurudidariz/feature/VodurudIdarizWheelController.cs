/*
 * Shows the big wheel from its arrival to its prize. Init chooses the segment, writes the labels
 * and starts the arrival; the player's press starts SpinClickBtn, which turns the disc to that
 * segment, and Finished then pays and sets IsFinished. The segment is fixed before the press, so
 * the press decides only when the wheel turns and not where it stops.
 */
using System.Collections;

namespace VELKRovav.vodurudidariz;

/// <summary>
/// The girl rolls the big wheel in, and at the player's press turns it onto what the server has drawn.
/// </summary>
public class VodurudIdarizWheelController : Component
{
    /// <summary>
    /// Numbered 0 to 19: twelve segments carry coins, seven a jackpot, and 0 takes any other type.
    /// </summary>
    private const int Segments = 20;
    private const string GirlWaits = "lunpan1_zhuan_qidai_loop";

    /// <summary>The segments with coins, counted clockwise from the top, and the bets that they show.</summary>
    private static readonly int[] tb_indexs = [1, 2, 4, 6, 7, 9, 11, 12, 14, 16, 17, 19];
    /// <summary>
    /// Goes with tb_indexs place by place: the seventh entries say that segment 11 shows 5 bets.
    /// </summary>
    private static readonly int[] tb_multiplier = [1, 2, 3, 1, 3, 2, 5, 3, 1, 2, 3, 2];

    /// <summary>The disc runs a little too far and settles back.</summary>
    private static readonly Curve Turn = new(
        new Curve.Key(0, 0, 0, 0),
        new Curve.Key(.1047f, .019f, .198f, .198f),
        new Curve.Key(.401f, .2306f, 1.37f, 1.37f),
        new Curve.Key(.8491f, .9699f, .7048f, .7048f),
        new Curve.Key(.9506f, 1.004f, .0923f, .0923f),
        new Curve.Key(1, 1, -.21f, -.21f));

    private GameObject wheel_rotation = null!;
    private Button spin_btn = null!;
    private Figure? girl_sg;
    private WheelShotsData _shot = null!;
    private int _segment;

    /// <summary>The result has been shown.</summary>
    public bool IsFinished { get; private set; }

    private static VodurudIdarizThemeHelper Helper => VodurudIdarizThemeHelper.Instance!;

    /// <summary>
    /// Any segment of the kind. Coins don't steer the choice: their segment's label is written to match.
    /// </summary>
    public static int ChooseSegment(string type)
    {
        int[] segments = type switch
        {
            WheelShotsData.Coins => tb_indexs,
            "mini" => [8, 15],
            "minor" => [3, 10, 18],
            "major" => [5, 13],
            _ => [0],
        };
        // A "minor" lands on 3, 10 or 18. The choice doesn't touch the payment, which comes from
        // the shot's reward.
        return segments[Chance.Next(segments.Length)];
    }

    /// <param name="onReady">Called when the wheel has arrived and waits for the press.</param>
    public void Init(WheelShotsData shot, Action onReady)
    {
        wheel_rotation = GameObject.Part("wheel_rotation");
        spin_btn = GameObject.Part("light_ani").Get<Button>()!;
        // Init may run only once, as a second handler would make one press start two turns.
        spin_btn.Clicked += () => StartRoutine(SpinClickBtn());
        (_shot, _segment) = (shot, ChooseSegment(shot.type));
        InitTextValue();
        StartRoutine(EnableSpinBtn(onReady));
        PlayPushWheelAni();
    }

    private void InitTextValue()
    {
        var text_list = wheel_rotation.Part("text_group").GetInChildren<Text>(includeHidden: true);
        // Zip pairs by position and stops at the shortest list, so the labels must lie in the
        // order of tb_indexs.
        foreach (var (label, segment, bets) in text_list.Zip(tb_indexs, tb_multiplier))
        {
            // With a total bet of 100 and a reward of 700 on segment 4, that label shows 700 in
            // place of 300. If the segment isn't one with coins, no label is changed.
            label.Value = TextFormat.Format(segment == _segment ? _shot.reward : bets * ThemeSession.Instance.TotalBets);
        }
    }

    private void PlayPushWheelAni()
    {
        var place = GameObject.Part("animation_parent");
        girl_sg = SpineAnimation.CreateSpineItem("lunpan1_chuchang_tui2", place, loop: false);
        girl_sg?.AddAnimation(0, GirlWaits, true);
        RovavSoundPlayer.Instance?.Play("wheel_appear", place);
    }

    private IEnumerator EnableSpinBtn(Action onReady)
    {
        spin_btn.Enabled = false;
        yield return Wait.Seconds(1.73f);
        onReady();
        SpineAnimation.CreateSpineItem("dalunpan_deng_loop", GameObject.Part("wheel_plane"), loop: true);
        // The name lets SpinClickBtn find the light and remove it.
        Helper.AddParticle("lunpan2_loop", wheel_rotation)?.Name = "WHEEL_SWEEP_LIGHT";
        spin_btn.Enabled = true;
        // The animator goes off first, so that it can't write over the rotation. At 0 the disc has
        // segment 0 on top, where the count of steps begins.
        Get<Animator>()?.Enabled = false;
        wheel_rotation.Rotation = 0;
    }

    private IEnumerator SpinClickBtn()
    {
        RovavSoundPlayer.Instance?.Play("click_btn");
        // Stays off from here on, so the wheel turns once.
        spin_btn.Enabled = false;
        GameObject.Find("WHEEL_SWEEP_LIGHT")?.Destroy();
        Helper.AddParticle("lunpan2_dianji", wheel_rotation, seconds: 3);
        girl_sg?.SetAnimation(0, "lunpan1_zhuan", false);
        girl_sg?.AddAnimation(0, GirlWaits, true);
        yield return Wait.Seconds(1);

        RovavMusicPlayer.Instance?.Play("wheel_rotation", wheel_rotation);
        // Segment 5 lies five steps clockwise from the top, so 20 - 5 = 15 further steps bring it
        // up. Segment 0 gives 20, a full round.
        wheel_rotation.Add<SpinWheel>()
            .RotateUp(5, 9, Segments, Segments - _segment, Turn, callback: () => StartRoutine(Finished()));
    }

    private IEnumerator Finished()
    {
        var hit_animation = GameObject.Part("hit_animation");
        RovavMusicPlayer.Instance?.Stop(wheel_rotation);
        girl_sg?.SetAnimation(0, "lunpan1_jieguo", true);
        SpineAnimation.CreateSpineItem("lubpanzhongxian", hit_animation, loop: true);
        RovavSoundPlayer.Instance?.Play("wheel_hit", hit_animation);
        // Waits for the jackpot's show, if there is one, but not for the ball. The two seconds
        // after it leave time for the flight and the counting.
        yield return FeatureCoins.Pay(_shot, hit_animation);
        yield return Wait.Seconds(2);
        IsFinished = true;
    }
}
