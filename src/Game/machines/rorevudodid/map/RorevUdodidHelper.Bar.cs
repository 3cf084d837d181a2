/*
 * Shows and fills the bar that collects pigs, and keeps it in step with the spin record. Won pigs
 * are first held in _flyingPigs; when their coins land, UpdataMapBarProgress adds them to the
 * record, which saves itself and reports how full the bar is, and a tween then moves the picture
 * after it. A full bar ends in OnPregressFinished, which blocks the map button and starts the
 * blast on the box. InitMapProgressBar has to run first, since the other methods look up the bar's
 * parts through FindOnBar.
 */
using System.Collections;
using System.Numerics;
using System.Text.Json.Nodes;
using VELKCom;
using VELKModel;

namespace VELKRovav.rorevudodid;

// The pig bar above the reels, which only the base game has.
public sealed partial class RorevUdodidHelper
{
    private const string UnlockEffect = "UnLock_Effect";
    private const float FlightDelay = .36f;
    /// <summary>
    /// This includes FlightDelay, so a coin moves for only .833 - .36 = .473 seconds.
    /// </summary>
    private const float FlightSeconds = .833f;
    private const int BlastOrder = 13;

    private GameObject? mapPregressBar;

    /// <summary>Pigs that have been won and haven't reached the bar yet.</summary>
    private int _flyingPigs;

    /// <summary>
    /// A bet equal to the unlock bet is enough: at level 10 that is 100,000.
    /// </summary>
    public static bool IsMapLocked => Session.TotalBets < GetMapUnlockBet();

    /// <summary>The pigs that are on their way will fill the bar.</summary>
    public bool IsBarFilling =>
        rorevUdodidSpinRecord.bonus_count + _flyingPigs >= rorevUdodidSpinRecord.max_bonus_count;

    private Image? Progress => FindOnBar("progress")?.Get<Image>();

    /// <summary>The lowest bet at which pigs count.</summary>
    public static long GetMapUnlockBet() => UserData.user.Level switch
    {
        < 10 => 20_000,
        < 20 => 100_000,
        _ => 500_000,
    };

    public void InitMapProgressBar()
    {
        mapPregressBar = Props.Create("map_progress_bar", Plane);
        mapPregressBar.Position = new Vector2(0, 238.4f);
        FindOnBar("lock_bg")?.Active = IsMapLocked;
        isOpen = false;
        FindOnBar("i_btn")?.Get<Button>()?.Clicked += () => StartRoutine(ShowMap(isOpen = !isOpen, isClose: false));
        RefreshMapProgressBar();
        if (next_Point != NoPoint)
        {
            StartRoutine(ShowMap(isOpen: true, isClose: true));
        }
    }

    /// <summary>Shows the record as it stands: its pigs, and the box that the next full bar opens.</summary>
    public void RefreshMapProgressBar()
    {
        // A tween still running would write its own fill over the one set next.
        Progress?.KillTweens();
        // Adding 0 pigs still saves the record, and completes the bar if the count has reached the
        // threshold, so the next point is read only afterwards.
        UpdataProgress(rorevUdodidSpinRecord.GetCurrentProgress(0));
        int next = rorevUdodidSpinRecord.feature_Hit_Count + 1;
        // With 2 points reached the next is bank 3 in section 1, which gives box 2; with 3 reached
        // the next is no bank and gives box 1.
        int box = MapPoints.IsBank(next) ? MapPoints.SectionOf(next) + 1 : 1;
        Props.Show(FindOnBar("current_point"), $"base__collect_coins_box_{box}");
    }

    public void DestroyMapBar()
    {
        CloseMap();
        mapPregressBar.OrNull()?.Destroy();
    }

    public void SetOpenMapBtnState(bool state) => FindOnBar("i_btn")?.Get<Button>()?.IsInteractable = state;

    /// <summary>
    /// A server may tell with each paid spin how the map stood before it. Its count holds, since it pays by that.
    /// </summary>
    public void FollowServer(JsonNode? map)
    {
        if (map is not JsonObject)
        {
            return;
        }
        // The server has counted the pigs of the last spin already.
        _flyingPigs = 0;
        // Follow reports only a new point or pig count; changed boosters alone don't redraw the
        // bar, which doesn't show them.
        if (rorevUdodidSpinRecord.Follow(map))
        {
            RefreshMapProgressBar();
        }
    }

    public void UpdataMapLock(bool islock)
    {
        var progress = FindOnBar("progress");
        // An earlier unlock effect may still be there; it is found by the name it gets below.
        progress?.Find(UnlockEffect)?.Destroy();
        Props.Play(islock ? "progress_bar_lock" : "progress_bar_unlock", progress);
        FindOnBar("lock_bg")?.Active = islock;
        if (!islock)
        {
            Props.AddEffect("pig_jiesuo", progress, seconds: 1)?.Name = UnlockEffect;
        }
    }

    /// <summary>A coin flies from each pig to the bar, which grows when they have all arrived.</summary>
    public IEnumerator PlayCoinFlyAnimation(List<ItemImage> itemList, RorevUdodidSpinResult spinResult)
    {
        // Counted before the first wait, so that IsBarFilling includes them while the coins are
        // still in the air.
        _flyingPigs += spinResult.bonus_count;
        var target = FindOnBar("pig_icon")?.WorldPosition ?? Vector2.Zero;
        foreach (var (index, pig) in itemList.Index())
        {
            var coin = Fly(pig.Image.GameObject.WorldPosition, target);
            if (index == 0)
            {
                Props.Play("coins_fly", coin);
            }
        }
        yield return Wait.Seconds(FlightSeconds);
        Props.Play("coins_fly_to_dest", FindOnBar("pig_icon"));
        // Takes in all the pigs in the air, so of two overlapping flights with 3 and 2 pigs the
        // first to land adds 5 and the second 0.
        UpdataMapBarProgress(_flyingPigs, .2f);
        _flyingPigs = 0;
    }

    private static GameObject Fly(Vector2 start, Vector2 target)
    {
        var layer = PlayBarUIController.Instance!.TopView!;
        var coin = Props.CreateImage("scatter_fly", layer, "symbol__rorevudodid_00");
        coin.WorldPosition = start;
        coin.Destroy(FlightSeconds);
        SpineAnimation.CreateSpineItem("jinbi_shouji", coin, loop: false, removeMask: true);
        Props.AddEffect("pig_lizi_tuowei", coin);
        var path = Bezier.CreatPath([start, start + new Vector2(-120, -10), target], 10);
        coin.MoveAlong([.. path.Select(layer.ToLocal)], FlightSeconds - FlightDelay).SetDelay(FlightDelay);
        return coin;
    }

    private void UpdataMapBarProgress(int count, float time)
    {
        // The record changes here, before the picture does. With 190 of 200 pigs, 15 more return
        // 1, while the record already holds 0 pigs and the next point.
        float progress_value = rorevUdodidSpinRecord.GetCurrentProgress(count);
        if (Progress is { } progress)
        {
            Tween.Value(progress, progress.FillAmount, progress_value, time, UpdataProgress)
                .OnDone(() => OnPregressFinished(progress_value));
        }
        Props.AddEffect("jindutiao_shouji", FindOnBar("bg"), seconds: 1);
    }

    private void UpdataProgress(float value) => Progress?.FillAmount = value;

    private void OnPregressFinished(float value)
    {
        PlayProgressBarAnimation(value);
        if (value >= 1)
        {
            SetOpenMapBtnState(false);
            StartRoutine(PlayProgressBarBoxBlast());
        }
    }

    /// <summary>Light sweeps over the filled part.</summary>
    private void PlayProgressBarAnimation(float value)
    {
        if (FindOnBar("progress_sweep_light") is { } light
            && SpineAnimation.CreateSpineItem("jindutiao_saoguang", light, loop: false) is { } sweep)
        {
            light.Scale = new Vector2(value, 1);
            sweep.GameObject.Position = new Vector2(241.5f, 0);
            sweep.GameObject.Destroy(.8f);
        }
    }

    private IEnumerator PlayProgressBarBoxBlast()
    {
        // The sweep of light is removed after the same .8 seconds, so the blast follows it.
        yield return Wait.Seconds(.8f);
        // The bar may have been destroyed during the wait.
        if (FindOnBar("current_point") is not { } box)
        {
            yield break;
        }
        Props.Play("progress_bar_fill", box);
        Props.AddEffect("shoujiman", FindOnBar("progress"), seconds: 1, new Vector2(0, -10));
        Props.AddEffect("jindutiao_baoxiangui_zhadian", box, seconds: 1);
        var order = UGUIOrder.AddUGUIOrder(box);
        order.SetOrder(BlastOrder);
        yield return Wait.Seconds(1);
        order.OrNull()?.DestroyCanvas();
    }

    private GameObject? FindOnBar(string name) => mapPregressBar.OrNull()?.Find(name);
}
