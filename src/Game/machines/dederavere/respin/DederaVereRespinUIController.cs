/*
 * Builds the respin screen and plays the changes of its counter and meters. Init first settles the
 * meters' values, then makes their figures and sets the rows on the reel region's animator. During
 * play the settlement player raises a meter's Value and only then runs AddRowFeature or
 * AddMultiFeature, which show the new value but don't change it. Both take their figures from
 * _values, which CreateMeter fills, so Init has to come first.
 */
using System.Collections;

namespace VELKRovav.dederavere;

/// <summary>The respins: their counter, the blue meter of the boost and the pink one of the rows.</summary>
public class DederaVereRespinUIController : LinkRespinUIController
{
    private const float RiseSeconds = 2;

    /// <summary>
    /// Filled by CreateMeter; a value is null if its figure could not be made, but the key is there
    /// after Init.
    /// </summary>
    private readonly Dictionary<DederaVereMeter, Figure?> _values = [];
    private GameObject bottom_3 = null!;
    private Figure? cur_times_image_1;

    private static DederaVereHelper Helper => DederaVereHelper.Instance!;

    private GameObject RotatingRegion => GameObject.Part("RotatingRegion");

    public override void Init()
    {
        // The meters outlive this controller, so the rows are put back to their first count before
        // a recovered series may raise them.
        DederaVereMeter.Rows.Value = DederaVereMeter.Rows.First;
        if (Helper.isrecover)
        {
            // Cleared at once, so that the next series doesn't count its meters from an old
            // result.
            Helper.isrecover = false;
            var shown = ThemeControllerV2.Instance!._themeState!.spinResult!;
            DederaVereMeter.Boost.Value = DederaVereMeter.Boost.CountIn(shown);
            DederaVereMeter.Rows.Value = DederaVereMeter.Rows.CountIn(shown);
        }
        DederaVerePlayBarUIController.Instance?.CloseOrOpen(false);
        GameObject.Part("up_fire_red_1").Active = false;
        CreateMeter(DederaVereMeter.Boost, "All wins");
        CreateMeter(DederaVereMeter.Rows, "More row");
        int rows = DederaVereMeter.Rows.Value;
        // The rows differ from First here only after a recovery. They then go to "row_init", while
        // a raise during play uses "row".
        RotatingRegion.Get<Animator>()!.SetInteger(rows == DederaVereMeter.Rows.First ? "row" : "row_init", rows);
        base.Init();
    }

    public override void InitRespinHint()
    {
        bottom_3 = GameObject.Part("times_left_bar_1");
        var bar = CreateAnew("respin_bg_loop", bottom_3);
        cur_times_image_1 = SpineAnimation.CreateSpineItem("respin_3_loop", bar, loop: true);
        // Comes last, because SetTimes needs both the bar and the figure made above.
        SetTimes(GetFirstTimes());
    }

    public override void SetTimes(int times)
    {
        times = Math.Clamp(times, 0, LinkThemeController.FullRespins);
        // A refill is a rise to the full count: from 1 it plays "respin_1_to_3", while a drop to 2
        // plays "respin_2_loop". Setting the full count twice is no refill.
        bool isRefilled = times == LinkThemeController.FullRespins && respin_times < times;
        if (isRefilled)
        {
            Helper.ShowEffect("respin_reset", bottom_3, seconds: .5f);
        }
        cur_times_image_1.OrNull()?.SetAnimation(
            0, isRefilled ? $"respin_{respin_times}_to_3" : $"respin_{times}_loop", true);
        // Stored last, since the test and the animation's name above need the previous count.
        respin_times = times;
    }

    /// <summary>The meter's frame: "sketch_blue" or "sketch_pink".</summary>
    public GameObject FindMeter(DederaVereMeter meter) => GameObject.FindChild("sketch_" + meter.Color)!;

    /// <summary>The rows have just been raised.</summary>
    public IEnumerator AddRowFeature()
    {
        var rows = DederaVereMeter.Rows;
        // Runs beside the steps below, so the meter rises while the reel region grows; the wait
        // further down holds the series for RiseSeconds.
        StartRoutine(DederaVereHelper.ChangeSpinAni(_values[rows], rows.Rising, RiseSeconds, rows.Steady));
        RovavSoundPlayer.Instance?.Play("24_AddArowcollectFK", Helper.Sound_3);
        RotatingRegion.Get<Animator>()!.SetInteger("row", rows.Value);
        RovavSoundPlayer.Instance?.Play("25_shenglunsound", RotatingRegion);
        var fire = GameObject.Part("playPlane_2/up_fire_red_1");
        fire.Active = true;
        fire.GetOrAdd<ParticleEffect>().Play();

        // The flames hang below the truss, which carries them up to the new row.
        var flames = CreateAnew("respin_frame_up", fire.Parent!, loop: false);
        yield return Wait.Seconds(RiseSeconds);
        flames.Destroy();
    }

    /// <summary>The boost has just been raised.</summary>
    public IEnumerator AddMultiFeature()
    {
        var boost = DederaVereMeter.Boost;
        var burst = Helper.ShowEffect("up_blue_boom", FindMeter(boost));
        RovavSoundPlayer.Instance?.Play("27_doublesoundFK", Helper.Sound_3);
        // Waited for, unlike the rows' meter, so the burst stays until one second after this
        // change has ended.
        yield return DederaVereHelper.ChangeSpinAni(
            _values[boost], boost.Rising, RiseSeconds, boost.Steady, loops: false);
        yield return Wait.Seconds(1);
        burst?.Destroy();
    }

    /// <summary>
    /// The entries in _values stay behind; CreateMeter overwrites them when the next series begins.
    /// </summary>
    public void DestoryBlueAndPink()
    {
        FindMeter(DederaVereMeter.Boost).Destroy();
        FindMeter(DederaVereMeter.Rows).Destroy();
        cur_times_image_1?.GameObject.Destroy();
    }

    private void CreateMeter(DederaVereMeter meter, string place)
    {
        // FindMeter looks the frame up by this same name, so both must change together.
        var frame = CreateAnew("sketch_" + meter.Color, GameObject);
        frame.WorldPosition = GameObject.Part(place).WorldPosition;
        _values[meter] = SpineAnimation.CreateSpineItem(meter.Steady, frame, loop: true);
    }

    /// <summary>A figure in front of its siblings, in place of the one that an earlier series has left.</summary>
    private static GameObject CreateAnew(string animation, GameObject parent, bool loop = true)
    {
        // The old figure goes first, because figures are found by name and two alike could be
        // confused.
        parent.FindChild(animation)?.DestroyNow();
        // Without a figure an empty object takes its place, so callers still have something to
        // position and to hang others on.
        var figure = SpineAnimation.CreateSpineItem(animation, parent, loop)?.GameObject
            ?? new GameObject(animation, parent);
        figure.SetAsLastSibling();
        return figure;
    }
}
