using System.Collections;
using System.Numerics;

namespace VELKRovav.vovafravo;

/// <summary>The map of 25 points. The player opens it to look; a full bar opens it to reach the next point.</summary>
public class VovaFravoMapController : Component
{
    private const int Order = 195;
    private const float TrailSeconds = .5f;

    private static readonly Color Unreached = new(118 / 255f, 118 / 255f, 118 / 255f);

    private static VovaFravoMapController? _instance;

    /// <summary>The sheet that slides in and out, with the points and the trail on it.</summary>
    private GameObject bg_image = null!;

    private GameObject[] box_list = [];
    private Button back_btn = null!;

    /// <summary>The number of the point that opens now; it has been booked, but its prize isn't told yet.</summary>
    private int _opening;

    /// <summary>The lit part of the way.</summary>
    private Line progress = null!;

    public static VovaFravoMapController? Instance => _instance.OrNull();

    public bool IsLeaving { get; private set; }

    private static List<long> MapCoins => VovaFravoHelper.Instance!.spinRecord.map_coins;

    public static VovaFravoMapController? Open() => VovaFravoAssets.Create("map_panel")?.Add<VovaFravoMapController>();

    protected override void OnCreate()
    {
        _instance = Instance ?? this;
        GameObject.SetOrder(Order);
        var bg = GameObject.Part("bg");
        bg.Scale = DynamicAdaptation.GetScaleUniform(bg, false);
        bg_image = bg.Part("bg_image");
        box_list =
            [.. Enumerable.Range(0, VovaFravoSpinRecord.TotalMapPoint).Select(index => bg.Part("box_group_" + index))];
        back_btn = bg.Part<Button>("back_btn");
        back_btn.Clicked += () =>
        {
            back_btn.IsInteractable = false;
            VovaFravoAssets.Play("normal_click");
            Exit();
        };
        progress = bg.Part<Line>("progress");
        ShowTrail(Math.Max(MapCoins.Count - 1, 0));
    }

    protected override void OnStart()
    {
        if (!IsLeaving)
        {
            VovaFravoAssets.Play("map_open", GameObject);
            bg_image.MoveYTo(32, .1f);
        }
        foreach (var (index, holder) in box_list.Index())
        {
            ShowPoint(new MapPoint(index + 1), holder);
        }
    }

    /// <summary>
    /// Shows how a point is reached that has just been booked. The player can't close the map any more.
    /// </summary>
    public IEnumerator AutoOpen(long total_wins, int finish_point)
    {
        back_btn.GameObject.Active = false;
        var (point, holder) = (new MapPoint(finish_point), box_list[finish_point - 1]);
        _opening = finish_point;
        var night = GameObject.Part("night");
        night.Active = true;
        Painter.FadeIn(night, 1, .3f);
        yield return Wait.Seconds(1);
        HideMachine(!IsLeaving);
        yield return ProgressAni(finish_point - 1);
        VovaFravoAssets.Play("map_box_open", holder);
        if (point.IsCharacter)
        {
            GreetCharacter(point, holder);
        }
        else
        {
            yield return OpenChest(point, holder, total_wins);
        }
        yield return Wait.Seconds(1);
    }

    public void Exit()
    {
        if (IsLeaving)
        {
            return;
        }
        IsLeaving = true;
        HideMachine(false);
        VovaFravoAssets.Play("map_close", GameObject);
        Painter.FadeOutSelf(this, .2f);
        Painter.FadeOut(GameObject.Part("night"), .3f);
        bg_image.MoveYTo(900, .3f).OnDone(GameObject.Destroy);
    }

    private void ShowPoint(MapPoint point, GameObject holder)
    {
        bool isReached = point.Number <= MapCoins.Count && point.Number != _opening;
        holder.Find("coins_label")?.Get<Text>()?.Value = isReached ? TextFormat.Format(MapCoins[point.Number - 1]) : "";
        holder.Part("completed").Active = isReached;
        if (point.IsCharacter)
        {
            ChangeRoleColor(holder, isReached);
        }
        else if (holder.Part("close").AddFigure(MapPoint.OnMap(isReached ? point.Opened : point.Waiting)) is { } chest)
        {
            chest.Color = isReached ? Color.White : Unreached;
        }
    }

    private static void ChangeRoleColor(GameObject holder, bool finish)
    {
        holder.Part<Image>("bottom").Color = holder.Part<Image>("role").Color = finish ? Color.White : Unreached;
        holder.Part("sheen").Active = !finish;
    }

    private static void GreetCharacter(MapPoint point, GameObject holder)
    {
        ChangeRoleColor(holder, true);
        holder.Part("completed").Active = true;

        // The still picture would show behind the limbs that move.
        holder.Part<Image>("role").Enabled = false;
        holder.Part("role").AddFigure($"ditujuese_{point.Stretch}");
        VovaFravoAssets.AddEffect($"role_{point.Stretch}", holder);
    }

    private static IEnumerator OpenChest(MapPoint point, GameObject holder, long coins)
    {
        var close = holder.Part("close");
        var chest = close.GetInChildren<Figure>().FirstOrDefault();
        chest?.Color = Color.White;
        chest.PlayThenLoop(MapPoint.OnMap(point.Opening), MapPoint.OnMap(point.Opened));
        yield return Wait.Seconds(1);
        VovaFravoAssets.AddEffect("baoxianxiang_tx", close);
        holder.Part("completed").Active = true;
        var label = holder.Part<Text>("coins_label");
        (label.Value, label.GameObject.Scale) = (TextFormat.Format(coins), Vector2.Zero);
        label.GameObject.ScaleTo(1, .2f);
    }

    /// <summary>The machine needn't be drawn while the night covers it.</summary>
    private void HideMachine(bool isHidden) => Get<Canvas>()!.HidesBackdrop = isHidden;

    /// <param name="index">Of the point up to which the trail grows; the first one has none.</param>
    private IEnumerator ProgressAni(int index)
    {
        if (index > 0)
        {
            VovaFravoAssets.Play("map_point_light", progress.GameObject);
            Tween.Value(this, index - 1, index, TrailSeconds, ShowTrail, Ease.OutQuad);
            yield return Wait.Seconds(TrailSeconds);
        }
    }

    /// <param name="reach">The index of the point where it ends; a fraction lies between two points.</param>
    private void ShowTrail(float reach)
    {
        int last = (int)reach;
        var end = Vector2.Lerp(
            box_list[last].Position, box_list[Math.Min(last + 1, box_list.Length - 1)].Position, reach - last);
        progress.Points = [.. box_list.Take(last + 1).Select(holder => holder.Position), end];
    }
}
