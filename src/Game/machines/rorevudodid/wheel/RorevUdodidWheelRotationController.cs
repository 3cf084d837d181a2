/*
 * Runs the wheel panel from its entrance to its end. OnCreate slides it in and starts the blinking
 * lamps, SetWheelData then fills in the server's answer, and the spin button turns the wheel to
 * hit_index. When the turn is over, Finished shows the hit, opens the collect panel, waits for the
 * player and slides the wheel out. RorevUdodidWheelPlayer waits for isFinished before it goes on
 * to the map.
 */
using System.Collections;
using System.Text.Json.Nodes;

namespace VELKRovav.rorevudodid;

/// <summary>The wheel of four segments: it slides in, turns at the player's press, pays and slides out.</summary>
public sealed class RorevUdodidWheelRotationController : Component
{
    private const int Segments = 4;
    private const float HiddenY = -1000;
    private const float animation_time = 1;
    private const float LightSeconds = .8f;

    private static readonly Curve Gentle = new(new Curve.Key(0, 0, 0, 0), new Curve.Key(1, 1, 0, 0));

    private GameObject bg = null!;
    private Figure? skeletonGraphic;
    private Routine? _lights;
    private int hit_index;
    private long coins;

    public bool isFinished { get; private set; }

    /// <summary>
    /// Needs bg from OnCreate, and has to come before the press, which uses hit_index.
    /// </summary>
    public void SetWheelData(JsonNode data)
    {
        hit_index = JsonUtil.GetInt(data, "hit_index");
        coins = JsonUtil.GetLong(data, "coins");
        // A missing list, or a value that isn't an array, counts as no segments, so no text is
        // set.
        var segments = JsonUtil.GetJsonData(data, "wheel_info") as JsonArray ?? [];
        foreach (var (index, segment) in segments.Index())
        {
            Props.SetCoins(bg, $"text_{index}", JsonUtil.ParseLong(segment?[1]));
        }
        // The first segment names the booster, and its place among the conditions picks the
        // picture: the third condition gives wheel__2. A name that isn't found gives -1 and hides
        // the icon.
        int booster = MapPoints.conditions.ToList().IndexOf($"{segments.FirstOrDefault()?[0]}");
        if (booster < 0)
        {
            bg.Find("addition_icon")?.Active = false;
        }
        else
        {
            Props.Show(bg.Find("addition_icon"), $"wheel__{booster}");
        }
    }

    protected override void OnCreate()
    {
        bg = Props.FitBody(GameObject);
        // Read before the panel is moved out of sight, as this is where it slides back to.
        float origin_y = bg.Position.Y;
        bg.Position = new(0, HiddenY);
        Props.OnPress(bg, "spin", Spin);
        skeletonGraphic = SpineAnimation.CreateSpineItem("anniu_loop", bg.Part("spin"), loop: true);
        Slide("wheel_slider_in", origin_y);
        RovavMusicPlayer.Instance?.PlaySpecialBGM("wheel_bgm");
        _lights = StartRoutine(LightAnimation());
    }

    private void Slide(string sound, float y)
    {
        Props.Play(sound, bg);
        bg.MoveYTo(y, animation_time, Ease.OutQuad);
    }

    private IEnumerator LightAnimation()
    {
        // Never ends by itself; Spin stops it through _lights.
        for (bool light_state = true; ; light_state = !light_state)
        {
            yield return Wait.Seconds(LightSeconds);
            ShowLights(light_state, !light_state);
        }
    }

    private void ShowLights(bool first, bool second) =>
        (bg.Part("cap_light_1").Active, bg.Part("cap_light_2").Active) = (first, second);

    private void Spin(GameObject button)
    {
        RovavMusicPlayer.Instance?.Stop();
        Props.Play("wheel_spin_click", button);
        // Stopped before the lamps go out, or the loop would light one of them again.
        StopRoutine(_lights);
        ShowLights(false, false);
        skeletonGraphic?.SetAnimation(0, "dianji", loop: false);
        Props.Play("wheel_rotation", bg);
        // The callback starts Finished only once the wheel has come to rest.
        bg.Part("wheel").Add<SpinWheel>()
            .RotateUp(10, 7, Segments, hit_index, Gentle, callback: () => StartRoutine(Finished()));
    }

    private IEnumerator Finished()
    {
        var hit = bg.Part("hit_animation");
        Props.Play("wheel_stop", bg);
        Props.Play("wheel_stop_grid_effect", hit);
        // Repeats practically without end, until the hit is hidden after four seconds.
        SymbolAnimationBuilder.BuildSymbolAnimation(hit.Get<Image>(), "wheel_hit", true)?.Play(.66f, 0, int.MaxValue);
        yield return Wait.Seconds(4);
        hit.Active = false;
        var panel = Props.OpenPanel("wheel_bonus_collect_panel").Add<RorevUdodidWheelCollectPanel>();
        panel.SetCoins(coins);
        yield return Wait.Until(() => panel.isCollect);
        yield return Wait.Seconds(.5f);
        Slide("wheel_slider_out", HiddenY);
        yield return Wait.Seconds(.5f);
        Props.ClosePanel(GameObject);
        // No wait stands between closing the panel and this flag, so both happen in the same step.
        isFinished = true;
    }
}
