/*
 * Shows the pass as a scrolling row of cells, one for each paid reward, under a bar that measures
 * the player's stars. OnCreate binds the buttons once, while OnEnable reads the mission again and
 * rebuilds the cells, the bar and the scroll position. A purchase doesn't need that rebuild:
 * UnlockSpinPass animates the cells that stand and switches the buy buttons off. The width of the
 * fill, the length of the bar and the scrolling all rest on the same cell width, so they must
 * change together.
 */
using System.Numerics;

namespace VELKPS.dailytasks;

/// <summary>The tab of the season pass. It is built anew from the model each time that it is shown.</summary>
public sealed class DailyTaskSpinPass : Component
{
    private const float CellWidth = 167;

    /// <summary>The track ends in the middle of its last cell.</summary>
    private const float TrackShortening = 70;

    /// <summary>
    /// In the order of the track, so that an index here is also the cell's place in the row.
    /// </summary>
    private readonly List<SpinPassRewardCell> _cells = [];

    private static GameObject Page => DailyTaskUIManager.Instance!.GameObject;

    public static DailyTaskReward? GetFreeReward(DailyMissionData data, int starsCount) =>
        data.spin_pass.Find(starsCount, isFree: true);

    public static void OpenPaidPage() => TaskScreens.Create("spinpass_paidpage", Page.Parent).Add<SpinPassPaidPage>();

    public static void OpenBoxIntroduce() => TaskScreens.Create("season_chest", Page).Add<DailyTaskBoxReward>();

    public void UnlockSpinPass()
    {
        TaskScreens.PlaySound("unlock", GameObject);
        _cells.ForEach(cell => cell.UnlockSpinPass());
        InitUnLockBtnState(paid: true);
    }

    /// <summary>
    /// How far the stars have come along a track: to the last cell that they reach, and a part of the next.
    /// </summary>
    internal static float GetFillWidth(IReadOnlyList<DailyTaskReward> track, int stars)
    {
        // The track must ascend by stars, because the count of rewards reached serves as the index
        // of the next one. With thresholds 100, 200 and 300 and 150 stars, one is reached and half
        // of the next step is done: 1.5 * 167 - 70 = 180.5. Thresholds that are equal are reached
        // together, so the divisor stays above zero.
        int reached = track.Count(reward => reward.starsCount <= stars);
        if (reached == 0)
        {
            return 0;
        }
        int previous = track[reached - 1].starsCount;
        // Past the last threshold there is no next reward to index, so nothing is added to the
        // full cells.
        float beyond = reached < track.Count ? (float)(stars - previous) / (track[reached].starsCount - previous) : 0;
        return (reached + beyond) * CellWidth - TrackShortening;
    }

    protected override void OnCreate()
    {
        GameObject.Bind("unlock_btn", OpenPaidPage);
        GameObject.Bind("paid_box_btn", OpenPaidPage);
        GameObject.Bind("dabaoxiang", OpenBoxIntroduce);
    }

    protected override void OnEnable()
    {
        var data = TaskScreens.Mission;
        InitUnLockBtnState(data.spin_pass.IsPaid());
        InitSpinStas(data);
        InitPassView(data);
    }

    private void InitUnLockBtnState(bool paid)
    {
        var box = GameObject.Part<Button>("paid_box_btn");
        // The buy button, the padlock and the box's readiness to be pressed go together: all are
        // on until the pass is paid for.
        GameObject.Part("unlock_btn").Active = box.GameObject.Part("lock").Active = box.IsInteractable = !paid;
    }

    private void InitSpinStas(DailyMissionData data) =>
        TaskScreens.ShowProgress(GameObject.Part("spin_stars_bar"), data.GetProgramBar(), data.GetProgramText());

    private void InitPassView(DailyMissionData data)
    {
        var (pass_view, track) = (GameObject.Part("pass_view"), data.spin_pass.paid_rewards);
        var (bar, row) = (pass_view.Part("process_bar"), pass_view.Part("reward_parent"));
        float length = track.Length * CellWidth - TrackShortening;
        TaskScreens.SetWidth(bar, length);
        // A full star bar fills the track to its end, whatever the thresholds say.
        TaskScreens.SetWidth(bar.Part("process"),
            data.GetProgramBar() < 1 ? GetFillWidth(track, data.Spin_stars) : length);
        row.DestroyChildrenNow();
        _cells.Clear();
        foreach (var (index, reward) in track.Index())
        {
            var cell = TaskScreens.Create("pass_reward", row).Add<SpinPassRewardCell>();
            cell.GameObject.Name = "reward_" + index;
            // The free reward is looked up by the paid one's threshold, not by its index. A
            // threshold without one gives null, and the cell then hides its free area.
            cell.Init(reward, GetFreeReward(data, reward.starsCount), Page);
            _cells.Add(cell);
        }
        ScrollToWhatIsNext(pass_view.Part<ScrollView>("viewport"));
    }

    /// <summary>Brings the first reward that is due into view, or else the next to be reached.</summary>
    private void ScrollToWhatIsNext(ScrollView view)
    {
        var content = view.Content!;
        content.Size = content.Size with { X = _cells.Count * CellWidth };
        // Must run after the cells have had their Init, since both conditions read their rewards.
        int next = _cells.FindIndex(cell => cell.HasRewardDue || !cell.IsAchieve());
        // Kept at zero or more when the row is narrower than the view, as Math.Clamp throws if its
        // upper bound lies below its lower one.
        float most = Math.Max(0, content.Size.X - view.GameObject.Size.X);
        view.StopMoving();
        // One cell before the target stays in view. With 10 cells and a view 500 wide, the most is
        // 1170, and index 5 scrolls to -668; index 0 would give -167 and is held at 0. If no cell
        // matches, the row goes to its end.
        content.AnchoredPosition = new Vector2(next < 0 ? -most : -Math.Clamp((next - 1) * CellWidth, 0, most), 0);
    }
}
