using System.Collections;
using System.Globalization;
using System.Text.Json.Nodes;

namespace VELKRovav.vovafravo;

/// <summary>
/// The wheels of a character's point. The big one gives a jackpot or a value; the small one multiplies that value, or
/// sends the player back to the big one. The server has decided every stop.
/// </summary>
public class VovaFravoWheelController : Component
{
    private const int Segments = 16;
    private const int SmallPlaces = 5;

    /// <summary>The segments repeat every four: a jackpot, then yellow, red and blue.</summary>
    private const int Pattern = 4;

    private const float ChangeSeconds = .5f;
    private const float LookSeconds = 2;

    private static readonly float[] big_coins_mulit_base = [.5f, 1, .75f];

    private static readonly int[][] SmallMultipliers =
        [[2, 3, 4, 5], [2, 4, 8, 10], [5, 10, 15, 25], [10, 20, 30, 50], [20, 40, 80, 100]];

    /// <summary>The tiers on the wheel, clockwise from the top.</summary>
    private static readonly string[] Jackpots = ["grand", "mini", "minor", "major"];

    private static readonly Curve Motion = new(
        new(0, 0, 0, 0),
        new(.1047f, .019f, .198f, .198f),
        new(.401f, .2306f, 1.37f, 1.37f),
        new(.8491f, .9699f, .7048f, .7048f),
        new(.9506f, 1.004f, .0923f, .0923f),
        new(1, 1, -.21f, -.21f));

    private GameObject big_wheel = null!;
    private GameObject small_wheel = null!;
    private Button wheel_spin_btn = null!;
    private Figure? big_btn_ani;

    /// <summary>1 at the fifth point, 5 at the last.</summary>
    private int _wheel;

    /// <summary>The big wheel's segment under the pointer; that wheel isn't put back between its spins.</summary>
    private int _segment;

    protected override void OnCreate()
    {
        var bg = GameObject.Part("bg");
        bg.Scale = DynamicAdaptation.GetScaleUniform(bg, false);
        (big_wheel, small_wheel) = (bg.Part("big_wheel"), bg.Part("small_wheel"));
        wheel_spin_btn = bg.Part<Button>("spin_btn");
        wheel_spin_btn.Clicked += () => wheel_spin_btn.IsInteractable = false;
        big_btn_ani = wheel_spin_btn.GameObject.AddFigure("anniu_loop");
        ShowSmallWheel(false);
        RovavMusicPlayer.Instance?.Play("wheel_bgm", GameObject);
    }

    /// <param name="result_data">The outcomes of both wheels and the prize.</param>
    public void Init(JsonNode? jackpotInfo, JsonNode? result_data, long avg_bet, int current_point)
    {
        _wheel = new MapPoint(current_point).Stretch;
        foreach (string tier in Jackpots)
        {
            GameObject.Part("jackpot_bar").Part<Text>(tier).Value =
                JsonUtil.GetLong(jackpotInfo, tier).ToString("N0", CultureInfo.InvariantCulture);
        }
        for (int segment = 0; segment < Segments; segment++)
        {
            big_wheel.Part<Text>("text_" + segment).Value = segment % Pattern == 0
                ? ""
                : TextFormat.Format((long)((double)big_coins_mulit_base[segment % Pattern - 1] * _wheel * avg_bet));
        }
        foreach (var (place, multiplier) in SmallMultipliers[_wheel - 1].Index())
        {
            small_wheel.Part<Text>("text_" + place).Value = $"{multiplier}x";
        }
        StartRoutine(Play(
            JsonUtil.GetJsonData(result_data, "big_wheel") is { } values ? JsonUtil.GetFloatArray(values) : [],
            JsonUtil.GetArray(JsonUtil.GetJsonData(result_data, "small_wheel")) ?? [],
            JsonUtil.GetLong(result_data, "total_wins")));
    }

    /// <summary>The jackpot that ends the game of a wheel, if any does.</summary>
    /// <param name="result_data">As for <see cref="Init"/>.</param>
    public static JackpotWin? FindJackpot(JsonNode? result_data) =>
        JsonUtil.GetJsonData(result_data, "big_wheel") is { } values
        && JsonUtil.GetFloatArray(values) is [.., < 0 and var outcome]
            ? new JackpotWin(
                Enum.Parse<JackpotType>(Jackpots[GetBigWheelSegment(outcome, wheel: 1) / Pattern], ignoreCase: true),
                JsonUtil.GetLong(result_data, "total_wins"))
            : null;

    /// <summary>
    /// A segment that shows an outcome: -4 to -1 are the jackpots, and an unknown value counts as blue.
    /// </summary>
    public static int GetBigWheelSegment(float outcome, int wheel)
    {
        if (outcome < 0)
        {
            return Pattern * outcome switch { -4 => 0, -3 => 3, -2 => 2, _ => 1 };
        }
        int color = Array.FindIndex(big_coins_mulit_base, factor => factor * wheel == outcome);
        return Pattern * Chance.Next(Segments / Pattern) + (color < 0 ? big_coins_mulit_base.Length : color + 1);
    }

    /// <summary>
    /// The places to turn by, from upright. The blank is the last place, where unknown multipliers end too.
    /// </summary>
    public static int GetSmallWheelResultIndex(int multiplier, int wheel) =>
        multiplier == 0 ? 1 : SmallPlaces - Array.IndexOf(SmallMultipliers[wheel - 1], multiplier);

    /// <summary>Lists that run out end the game early; the prize is shown in any case.</summary>
    private IEnumerator Play(float[] big_wheel_result, int[] small_wheel_result, long total_win)
    {
        string kind = VovaFravoPrizePopup.Coins;
        foreach (var (round, outcome) in big_wheel_result.Index())
        {
            yield return BigWheelSpin(outcome);
            if (outcome < 0)
            {
                kind = Jackpots[_segment / Pattern];
                break;
            }
            if (round >= small_wheel_result.Length)
            {
                break;
            }
            yield return SwitchSmallWheel();
            yield return SmallWheelSpin(small_wheel_result[round]);
            if (small_wheel_result[round] != 0)
            {
                break;
            }
            yield return SwitchBigWheel();
        }
        wheel_spin_btn.IsInteractable = false;
        yield return VovaFravoPrizePopup.Show(total_win, kind, isJackpotGame: false);
        yield return VovaFravoHelper.WheelSwitchScene();
        GameObject.Destroy();
    }

    private IEnumerator BigWheelSpin(float outcome)
    {
        yield return WaitForPress("anniu_dianji", "anniu_daanniu_loop");
        int before = _segment;
        _segment = GetBigWheelSegment(outcome, _wheel);
        yield return Turn(big_wheel.Part("big_rotation"), Segments, (Segments + before - _segment) % Segments);
        big_wheel.Part("big_hit_line").AddFigure("win1_texiao");
        yield return Wait.Seconds(LookSeconds);
    }

    private IEnumerator SmallWheelSpin(int multiplier)
    {
        yield return WaitForPress("anniu_xiaolunpandianji", "anniu_xiao_loop");
        yield return Turn(small_wheel.Part("small_rotation"), SmallPlaces,
            GetSmallWheelResultIndex(multiplier, _wheel));
        small_wheel.Part("small_hit_line").AddFigure("win2_texiao");
        yield return Wait.Seconds(LookSeconds);
    }

    private IEnumerator WaitForPress(string pressed, string afterwards)
    {
        wheel_spin_btn.IsInteractable = true;
        yield return Wait.While(() => wheel_spin_btn.IsInteractable);
        big_btn_ani.PlayThenLoop(pressed, afterwards);
        VovaFravoAssets.Play("wheel_click_spin", wheel_spin_btn.GameObject);
        RovavMusicPlayer.Instance?.Stop(GameObject);
    }

    private static IEnumerator Turn(GameObject disc, int places, int by)
    {
        bool stands = false;
        VovaFravoAssets.Play("wheel_rotation", disc);
        disc.GetOrAdd<SpinWheel>()
            .RotateUp(5, 9, places, by, Motion, cw: true, () => stands = true, isIgnoreOffset: false);
        yield return Wait.Until(() => stands);
        VovaFravoAssets.Play("wheel_stop", disc);
    }

    private IEnumerator SwitchSmallWheel()
    {
        yield return SmallWheelChangeScale(1.3f);
        small_wheel.Part("small_rotation").Rotation = 0;
        ShowSmallWheel(true);
        big_btn_ani.PlayThenLoop("anniu_bianxiaolunpan", "anniu_xiao_loop");
        yield return Wait.Seconds(ChangeSeconds);
    }

    private IEnumerator SwitchBigWheel()
    {
        big_wheel.Part("big_hit_line").DestroyChildrenNow();
        small_wheel.Part("small_hit_line").DestroyChildrenNow();
        yield return SmallWheelChangeScale(1);
        ShowSmallWheel(false);
        big_btn_ani.PlayThenLoop("anniu_biandalunpan", "anniu_loop");
        yield return Wait.Seconds(ChangeSeconds);
    }

    private IEnumerator SmallWheelChangeScale(float scale)
    {
        // The small wheel may be hidden, and would be silent then.
        VovaFravoAssets.Play("small_wheel_reset", wheel_spin_btn.GameObject);
        small_wheel.ScaleTo(scale, ChangeSeconds, Ease.OutQuad);
        wheel_spin_btn.GameObject.ScaleTo(scale, ChangeSeconds, Ease.OutQuad);
        yield return Wait.Seconds(ChangeSeconds);
    }

    private void ShowSmallWheel(bool isShown) => small_wheel.Active = GameObject.Part("small_pointer").Active = isShown;
}
