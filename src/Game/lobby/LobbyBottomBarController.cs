/*
 * Prepares the lobby's bottom bar: OnCreate goes through the Features table and starts a routine
 * for each button it finds, except a quest that isn't released. MakeReady fetches the package if
 * needed and only then connects the click. Badges are set through ShowTips, from the inbox count
 * and the bingo data. The inbox count is static and outlives a bar, so it can be set while no
 * lobby is open.
 */
using System.Collections;
using VELKAdv;
using VELKCollection;
using VELKFunction.Lobby.DailyLoginBonus;
using VELKFunction.Lobby.Inbox;
using VELKModel;
using VELKPS.bingogame;
using VELKPS.dailytasks;
using VELKPS.timingbonus;
using VELKRovav;

namespace VELKFunction.Lobby;

/// <summary>
/// The lobby's bottom bar, with the ways to the side games. A button works once its game's package is on this computer;
/// until then it shows how much is still missing.
/// </summary>
public sealed class LobbyBottomBarController : Component
{
    private const string FreeCoins = "Btn_freecoins";
    private const string Bingo = "Btn_bingo";
    private const string Tasks = "Btn_spindash";
    private const string Quest = "Btn_quest";
    private const string Inbox = "Btn_inbox";
    private const int MostCounted = 99;
    private const int Day = 86_400;

    /// <summary>Each button with the label of its package and what opens it.</summary>
    private static readonly (string Button, string Label, Func<IEnumerator> Open)[] Features =
    [
        ("Btn_Card", "Collection", () => CollectionManager.Open()),
        ("Btn_checkin", "DailyLoginBonus", () => DailyLoginBonusController.Open()),
        (Bingo, "Bingo", BingoGameManager.Visit),
        (Tasks, TaskScreens.Label, DailyTaskManager.Visit),
        (Quest, QuestArt.Label, ZodurAroruRirirez.OpenQuest),
        (Inbox, "Inbox", InboxController.Open),
    ];

    private static LobbyBottomBarController? _instance;

    /// <summary>
    /// OrNull is there so that callers can use ?. on a bar that may have been destroyed.
    /// </summary>
    public static LobbyBottomBarController? Instance => _instance.OrNull();

    /// <summary>Shown on the inbox's badge.</summary>
    public static int InboxMessageCount
    {
        get;
        set
        {
            // Stored even without a bar; the next one shows it in OnCreate.
            field = value;
            Instance?.ShowTips(Inbox, value);
        }
    }

    public List<Button> ComingSoonList { get; } = [];

    /// <summary>
    /// An unlock level of -1 means not released, yet testers and test servers get the quest all the
    /// same.
    /// </summary>
    private static bool IsQuestReleased => UnlockLevelsInfo.GetInstance().quest_unlock_level != -1
        || UserData.user.isTester || ServerHelper.IsTest();

    protected override void OnCreate()
    {
        _instance = this;
        // Has no row in Features and so doesn't wait for a package.
        FindButton(FreeCoins)?.GameObject.GetOrAdd<AdPlayerScript>();
        foreach (var (name, label, open) in Features)
        {
            if (FindButton(name) is not { } button)
            {
                // A lobby without this button is fine; the others are still set up.
                continue;
            }
            if (name == Quest && !IsQuestReleased)
            {
                ShowComingSoon(button);
            }
            else
            {
                // Each button has its own routine, so a long download doesn't hold up the others.
                StartRoutine(MakeReady(button, label, open));
            }
        }
        GameObject.Find("time_bonus")?.Add<TimeBonusController>();
        // The count may have been set before this bar existed.
        ShowTips(Inbox, InboxMessageCount);
        RefreshBingoTips();
        ShowSeasonTime();
        GameObject.Add<LobbyUnlockLevelController>();
    }

    protected override void OnDestroy() => _instance = null;

    /// <summary>Counts what is in the inbox, for its badge.</summary>
    public void RefreshInboxTips(IReadOnlyCollection<InboxData>? messages) =>
        InboxMessageCount = messages?.Count ?? 0;

    /// <summary>
    /// Without a manager or its data the count is 0, which hides the badge.
    /// </summary>
    public void RefreshBingoTips() => ShowTips(Bingo, BingoGameManager.Instance?.bingoData?.ball_left ?? 0);

    private void ShowSeasonTime()
    {
        if (GameObject.Find(Tasks)?.Find("left_time_text")?.Get<Text>() is { } label)
        {
            Countdown.Show(
                label,
                () => DailyTaskManager.Instance?._dailyMissionData?.spin_dash.season_ends_timestamp ?? 0,
                left => left < 0 ? "" : left <= Day ? Countdown.Format(left) : $"{(left + Day - 1) / Day} DAYS");
        }
    }

    private void ShowTips(string button, int count)
    {
        if (GameObject.Find(button)?.Find("tips") is { } tips)
        {
            // The badge vanishes at 0. Above 99 the label stays at 99, so 150 messages read "99".
            tips.Active = count > 0;
            tips.Part("label_tips").Get<Text>()!.Value = $"{Math.Min(count, MostCounted)}";
        }
    }

    private IEnumerator MakeReady(Button button, string label, Func<IEnumerator> open)
    {
        var overlay = button.GameObject.Part("download");
        overlay.Active = false;
        // A button that does nothing yet doesn't move either.
        button.ShrinksWhenPressed = false;
        // Asked first, so a package that needs no download skips the overlay and the loop below.
        var size = Assets.GetDownloadSize(label);
        yield return size;
        if (size.Result > 0)
        {
            overlay.Active = true;
            var download = Assets.Download(label);
            while (!download.IsDone)
            {
                // The overlay covers what is missing: at a progress of 0.25 three quarters are
                // still filled. Updated once a frame.
                overlay.Get<Image>()!.FillAmount = 1 - download.Progress;
                yield return null;
            }
            overlay.Active = false;
        }
        button.ShrinksWhenPressed = true;
        // Connected only after the download, so earlier clicks open nothing.
        button.Clicked += () =>
        {
            BaseSoundPlayer.Instance?.PlayButtonClick();
            StartRoutine(open());
        };
    }

    private void ShowComingSoon(Button button)
    {
        // Such a button never gets to MakeReady: its package isn't fetched and no click is
        // connected.
        ComingSoonList.Add(button);
        button.IsInteractable = false;
        foreach (var (part, isShown) in ((string, bool)[])[("download", true), ("label", false), ("coming_soon", true)])
        {
            // Parts the button doesn't have are passed over.
            if (button.GameObject.Find(part) is { } found)
            {
                found.Active = isShown;
            }
        }
    }

    private Button? FindButton(string name) => GameObject.Find(name)?.Get<Button>();
}
