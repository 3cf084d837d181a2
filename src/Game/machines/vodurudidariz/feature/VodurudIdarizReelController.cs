/*
 * Draws the four bonus reels and plays their spins in the order of BonusReel.All, with results
 * that the spin's reply already holds. Current is the state that the code shares: View, the light,
 * the frame and the strips that VodurudIdarizSpinResultBuilder reads all follow it, so it is set
 * before a reel is drawn or spun. OnCreate loads the bonus layout and SpinChain takes it out at
 * its end, so the chain can run only once for each time the component is created.
 */
using System.Collections;

namespace VELKRovav.vodurudidariz;

/// <summary>
/// Spins the four bonus reels one after another. Meanwhile the layout of a bonus reel takes the place of the machine's.
/// </summary>
public class VodurudIdarizReelController : Component
{
    private const string GirlIdle = "lunpan2_dianji_qian_loop";

    private static VodurudIdarizReelController? _instance;

    /// <summary>
    /// Filled in the order of BonusReel.All, so that a reel's Index finds its own controller.
    /// </summary>
    private readonly List<VodurudIdarizRotationControllerV2> rotationControllerList = [];
    /// <summary>
    /// Outlives its spin: the frame stays until the next spin fades it out, even when that spin is
    /// on another reel.
    /// </summary>
    private Figure? hit_frame_sg;
    private Figure? girl_sg;
    private Figure? light_sg;
    private GameObject? rotation_ps;

    public static VodurudIdarizReelController? Instance => _instance.OrNull();

    /// <summary>The reel that is being drawn or spun.</summary>
    public BonusReel Current { get; private set; } = BonusReel.All[0];

    private static VodurudIdarizThemeHelper Helper => VodurudIdarizThemeHelper.Instance!;

    private GameObject View => GameObject.Part($"reel_view_{Current.Index}");

    protected override void OnCreate()
    {
        _instance = this;
        var data = VodurudIdarizThemeConfigData.Instance!;
        var layout = data.GetJsonData(data.GetReelFeatureConfig());
        // Must come before the loop, since Initialize builds its rotation rules from the pool's
        // current config.
        ThemeConfigPool.Instance.LoadThemeConfigByJson(layout, layout);
        foreach (var reel in BonusReel.All)
        {
            // Set before View is read, as View finds its object by Current.Index. The loop leaves
            // Current on the last reel, and SpinChain sets it back to the first.
            Current = reel;
            var rotation = View.Add<VodurudIdarizRotationControllerV2>();
            rotation.Initialize();
            rotationControllerList.Add(rotation);
        }
        girl_sg = SpineAnimation.CreateSpineItem(GirlIdle, GameObject.Part("girl_animation_parent"), loop: true);
    }

    /// <param name="onSpin">Called as each spin starts.</param>
    public IEnumerator SpinChain(VodurudIdarizSpinResult result, Action onSpin)
    {
        foreach (var reel in BonusReel.All)
        {
            Current = reel;
            SpinBeforeAni();
            // A reel without shots is lit and passed over. With several, each spin ends completely
            // before the next begins.
            foreach (var shot in result.GetShots(reel.Index))
            {
                yield return Spin(shot, onSpin);
            }
            // The arrow leads on to the next reel, so four reels show it three times.
            if (reel != BonusReel.All[^1])
            {
                Play("respin_arrow", ShowOverReel("lunpan_jiantou_" + reel.Color));
                yield return Wait.Seconds(.5f);
            }
        }
        light_sg?.SetAnimation(0, "guangzhu_shouhui", false);
        yield return Wait.Seconds(.5f);
        yield return GirlRoleDisappearAni();
        ThemeConfigPool.Instance.LoadThemeConfigByJson(null, null);
    }

    /// <summary>Lights the reel whose turn it is, and darkens the others.</summary>
    private void SpinBeforeAni()
    {
        foreach (var reel in BonusReel.All)
        {
            // The objects count from 1 and Index from 0: for Index 2, dark_3 is hidden while
            // dark_1, dark_2 and dark_4 show.
            GameObject.Find($"dark_{reel.Index + 1}")?.Active = reel != Current;
        }
        string light = "guangzhu_" + Current.Color;
        // Made for the first reel and used again for the others, whose own colour comes from the
        // animations that Act sets below.
        light_sg ??= SpineAnimation.CreateSpineItem(
            light + "_appear", new GameObject("light", GameObject), loop: false);
        Act(light_sg, light + "_appear", light + "_idle", "respin_light_hit_reel");
        if (Helper.AddParticle($"star_{Current.Index}", GameObject.Parent) is { } stars)
        {
            // The stars hang beside this object and not inside the reel's view, so they need its
            // position. As first sibling they are drawn behind the rest.
            stars.WorldPosition = View.WorldPosition;
            stars.SetAsFirstSibling();
        }
    }

    private IEnumerator Spin(WheelShotsData shot, Action onSpin)
    {
        var rotation = rotationControllerList[Current.Index];
        Act(girl_sg, "lunpan2_zhuan", "lunpan2_dianji_zhuan_loop", "respin_girl_rotation_wheel");
        yield return Wait.Seconds(1);

        // Runs beside the spin, so that the half second in which the old frame fades doesn't delay
        // the reel.
        StartRoutine(IsSpining());
        onSpin();
        rotation.StartRotation();
        RovavSoundPlayer.Instance?.Play("respin_reel_rotation", View);
        yield return Wait.Seconds(2);

        // The reward travels as TotalWins, which the rotation unit writes on the symbol in the
        // middle row.
        rotation.StopRotation(
            new SpinResult(ThemeConfigPool.GetSpinConfigList([Current.GetItems(shot)])) { TotalWins = shot.reward });
        rotation_ps.OrNull()?.Destroy();
        yield return Wait.Seconds(1);

        // After very slow frames the reel may still be on its way, and would then miss its next start.
        while (rotation.Status != SpinState.STATUS_IDLE)
        {
            yield return null;
        }
        girl_sg?.SetAnimation(0, GirlIdle, true);
        // Pay starts the ball's flight without waiting for it. The flight and the counting take
        // half a second each, so the two seconds cover both. A shot without a reward goes straight
        // on.
        if (shot.reward > 0)
        {
            RovavSoundPlayer.Instance?.Play("respin_collect", GameObject);
            yield return FeatureCoins.Pay(shot, View);
            yield return Wait.Seconds(2);
        }
    }

    /// <summary>Each spin gets a new frame around the winning row, once the last one has faded.</summary>
    private IEnumerator IsSpining()
    {
        if (hit_frame_sg is { } last)
        {
            last.SetAnimation(0, $"lunpan{Math.Max(1, Current.Index)}_kuang_xiaoshi", false);
            yield return Wait.Seconds(.5f);
            last.GameObject.Destroy();
        }
        hit_frame_sg = ShowOverReel($"lunpan{Current.Index + 1}_kuang_appear");
        hit_frame_sg?.AddAnimation(0, "kuang_idle", true);
        rotation_ps = Helper.AddParticle($"bar_{Current.Index}", View);
    }

    private IEnumerator GirlRoleDisappearAni()
    {
        Act(girl_sg, "lunpan2_chetui", "lunpan2_chetui_loop", "girl_run");
        Helper.AddParticle("chetui_yan", GameObject.Find("chetui_yan"));
        Helper.AddParticle("xiaonvhai_chetui", GameObject.Find("shadow_girl_parent"));
        yield return Wait.Seconds(1);
    }

    /// <summary>
    /// The figure belongs to this object and not to the reel's view, so it is moved there and put
    /// on top. Null if the figure couldn't be made.
    /// </summary>
    private Figure? ShowOverReel(string animation)
    {
        var figure = SpineAnimation.CreateSpineItem(animation, GameObject, loop: false);
        figure?.GameObject.WorldPosition = View.WorldPosition;
        figure?.GameObject.SetAsLastSibling();
        return figure;
    }

    /// <summary>
    /// Plays the first animation once and queues the loop behind it.
    /// </summary>
    private static void Act(Figure? figure, string first, string loop, string sound)
    {
        figure?.SetAnimation(0, first, false);
        figure?.AddAnimation(0, loop, true);
        Play(sound, figure);
    }

    /// <summary>
    /// The sound is tied to the figure's object, so without a figure there is silence.
    /// </summary>
    private static void Play(string sound, Figure? figure)
    {
        if (figure is not null)
        {
            RovavSoundPlayer.Instance?.Play(sound, figure.GameObject);
        }
    }
}
