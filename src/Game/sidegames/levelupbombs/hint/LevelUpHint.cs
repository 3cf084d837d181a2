/*
 * Rotates labels below the level bar's button and opens the pop-up that fits what is running. Each
 * update first brings labelType_list in line with the timers of the promotion and the boost, then
 * shows the next label once the interval has passed. OpenPop reads the same list, so the pop-up
 * agrees with the labels in turn.
 */
using System.Numerics;
using VELKCommon;
using VELKModel;

namespace VELKRovav.levelupbombs;

/// <summary>
/// The button on a level bar. Labels take turns below it while a promotion or a boost runs, and a press tells what the
/// next level brings.
/// </summary>
public sealed class LevelUpHint : Component
{
    private const float interval_time = 2;

    /// <summary>In the order of <see cref="LabelType"/>.</summary>
    private static readonly string[] Labels =
        ["level_up_bombs_label", "level_up_bombs_time_left", "double_xp_label", "double_xp_time_left"];

    /// <summary>
    /// The labels that take turns, in the order in which their timers were found running. Name and
    /// time are added and removed as a pair.
    /// </summary>
    private readonly List<LabelType> labelType_list = [];
    private GameObject?[] item_list = [];
    private GameObject? current_label_item;
    private float timer;
    /// <summary>
    /// Starts at 1 because OnStart already shows the first label.
    /// </summary>
    private int index = 1;

    public LabelType current_label { get; private set; }

    protected override void OnCreate()
    {
        // A label that can't be created stays null in its place, so that GetItem still finds the
        // others by number.
        item_list = Array.ConvertAll(Labels, name => LevelUpBombsArt.Create("level_up_hint__" + name, GameObject));
        foreach (var item in item_list.OfType<GameObject>())
        {
            (item.Position, item.Active) = (new Vector2(0, -20), false);
        }
        CountDown(LabelType.BombsTimeLeft, () => UserData.bombsData.end_seconds);
        CountDown(LabelType.XpTimeLeft, () => UserData.user.XpBoostEndTime);
        Get<Button>()!.Clicked += OpenPop;
    }

    protected override void OnStart()
    {
        FollowTimers();
        // An empty list gives LabelType.Null, which shows nothing.
        Show(labelType_list.FirstOrDefault());
    }

    protected override void OnUpdate()
    {
        FollowTimers();
        if (labelType_list.Count == 0)
        {
            Show(LabelType.Null);
        }
        else if (timer > interval_time)
        {
            // The list may have become shorter since the index was set. With four labels and index
            // 3, the end of one timer leaves two, and the turn starts again at 0.
            index = index < labelType_list.Count ? index : 0;
            Show(labelType_list[index]);
            (timer, index) = (0, (index + 1) % labelType_list.Count);
        }
        // Also grows while no label is shown, so one that starts after a long pause appears
        // without waiting for the interval.
        timer += Time.Delta;
    }

    /// <summary>
    /// Null is 0 and has no item, so the numbers are one ahead of the array: XpTimeLeft is 4 and
    /// lies at 3.
    /// </summary>
    private GameObject? GetItem(LabelType label) => label == LabelType.Null ? null : item_list[(int)label - 1];

    private void CountDown(LabelType label, Func<long> end)
    {
        if (GetItem(label) is { } item)
        {
            Countdown.Show(item.Part<Text>("time_left_text"), end);
        }
    }

    private void FollowTimers()
    {
        long now = TimeUtils.GetCurrentTimeUnix();
        Follow(UserData.user.XpBoostEndTime > now, LabelType.DoubleXp, LabelType.XpTimeLeft);
        Follow(UserData.bombsData.IsRunning, LabelType.LevelUpBombs, LabelType.BombsTimeLeft);
    }

    /// <summary>
    /// Runs on each update, so a pair is added only if its name isn't in the list yet.
    /// </summary>
    private void Follow(bool isRunning, LabelType name, LabelType time)
    {
        if (!isRunning)
        {
            labelType_list.Remove(name);
            labelType_list.Remove(time);
        }
        else if (!labelType_list.Contains(name))
        {
            labelType_list.AddRange(name, time);
        }
    }

    private void Show(LabelType label)
    {
        current_label_item?.Active = false;
        (current_label, current_label_item) = (label, GetItem(label));
        current_label_item?.Active = true;
        current_label_item?.SetAsLastSibling();
    }

    private void OpenPop()
    {
        if (Scenes.FindComponent<LevelUpItem>() is not null)
        {
            // The same press closes it.
            return;
        }
        bool hasGifts = labelType_list.Contains(LabelType.LevelUpBombs),
            hasBoost = labelType_list.Contains(LabelType.DoubleXp);
        // The number picks the template and the type its behaviour, so the two must be changed
        // together. A boost alone opens template 4 with LevelUpItemXp at "have_bar"; with nothing
        // running it is template 3 at "no_bar".
        var (number, type, anchor) = (hasGifts, hasBoost) switch
        {
            (true, true) => (2, typeof(LevelUpItemXpAndBombs), "have_bar"),
            (true, false) => (1, typeof(LevelUpItemBombs), "have_bar"),
            (false, true) => (4, typeof(LevelUpItemXp), "have_bar"),
            _ => (3, typeof(LevelUpItemExp), "no_bar"),
        };
        if (LevelUpBombsArt.Create($"level_up_hint__level_up_bomus_hint_pop_{number}") is { } pop)
        {
            pop.Part("bg").WorldPosition = GameObject.Part(anchor).WorldPosition;
            pop.Add(type);
        }
    }
}
