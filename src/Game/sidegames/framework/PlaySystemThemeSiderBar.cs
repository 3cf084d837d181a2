using System.Collections;
using System.Numerics;
using VELKFunction.Lobby;
using VELKModel;
using VELKPS;
using VELKPS.bingogame;
using VELKRovav;

/// <summary>
/// The entries of the side games beside a machine's reels. In a machine of the quest it takes turns with the quest's
/// task bar. It starts invisible; the machine's screen shows it.
/// </summary>
public abstract class PlaySystemThemeSiderBar : Component
{
    /// <summary>A machine that has just opened shows the bar in this time.</summary>
    protected const float FirstShowSeconds = .5f;

    protected const float QuickSeconds = .2f;

    private const float StandardRatio = 1.7778f;

    /// <summary>
    /// Above what machines lift over their reels, such as jackpots, bubbles and performers, and below their popups.
    /// </summary>
    private const int Order = 13;

    private static PlaySystemThemeSiderBar? _current;

    private float origin_Scale;

    /// <summary>What the room beside the machine's reels leaves of both bars.</summary>
    private float _fittingScale = 1;

    private Routine? _coming;
    private Tween? _showing;

    /// <summary>The task bar is shown in its place.</summary>
    private bool isquestHide;

    /// <summary>No feature has put the bars away.</summary>
    private bool _isOut;

    /// <summary>The open machine's bar, in either layout.</summary>
    public static PlaySystemThemeSiderBar? Current => _current.OrNull();

    protected QuestEntrance? quest_entrance { get; private set; }

    protected BingoEntrance? bingo_entrance { get; private set; }

    private static ZevurOvodaData Quest => ZevurOvodaData.Instance;

    private float ShownScale => origin_Scale * _fittingScale;

    protected bool HasEntry => quest_entrance is not null || bingo_entrance is not null;

    public static bool IsQuest() => ThemeManager.GetInstance().enterThemeType == ThemeManager.EnterThemeType.ZevurOvoda;

    /// <summary>The one that the player sees.</summary>
    public virtual BingoEntrance? GetBingoEntrance() => bingo_entrance;

    public virtual QuestEntrance? GetQuestEntrance() => quest_entrance;

    public virtual List<QuestEntrance> GetQuestEntrances() => quest_entrance is null ? [] : [quest_entrance];

    /// <summary>Creates the entries that are due and aren't there yet.</summary>
    /// <param name="IsLevelUp">A new level has just opened a side game, which shows at once.</param>
    public void InitEntrance(bool IsLevelUp)
    {
        // A quest that has ended on the way into the machine gives it no tasks.
        quest_entrance ??= IsQuest() && !Quest.IsOver && QuestEntrance.themeQuests.Count > 0 ? AddEntry<QuestEntrance>("quest") : null;
        bingo_entrance ??= UnlockLevelsInfo.GetInstance().IsUnlockBingo() ? AddEntry<BingoEntrance>("bingo") : null;
        if (!HasEntry)
        {
            return;
        }
        SetUpPanels();
        if (quest_entrance is not null)
        {
            SetUpQuest();
        }
        ShowState();
        if (IsLevelUp)
        {
            Show(QuickSeconds);
        }
    }

    public void Show(float time)
    {
        _isOut = true;
        StopRoutine(_coming);
        _coming = StartRoutine(Come(time));
    }

    public void Hide()
    {
        _isOut = false;
        // A showing that still waits for its delay would bring the bar back over the feature.
        StopRoutine(_coming);
        _showing?.Kill();
        GameObject.ScaleTo(0, QuickSeconds, Ease.OutQuad);
        ThemeTask_Sidebar.Instance?.HideContent();
    }

    protected override void OnCreate()
    {
        _current = this;
        origin_Scale = Math.Min(1, DynamicAdaptation.GetScreeRatio() / StandardRatio);
        UGUIOrder.AddUGUIOrder(GameObject).SetOrder(Order);
        InitEntrance(false);
        GameObject.Scale = Vector2.Zero;
        if (ThemeTask_Sidebar.Instance is { } tasks)
        {
            tasks.GameObject.Scale = Vector2.Zero;
            tasks.HideContent();
        }
    }

    protected override void OnUpdate()
    {
        // A machine that was finished in time still shows its reward.
        if (quest_entrance is not null && _isOut && Quest.IsOver && !Quest.IsReadyCollect())
        {
            EndQuest();
        }
    }

    protected virtual float GetDelay(float time) => 0;

    /// <summary>Moves both bars to where the machine has room for them.</summary>
    /// <returns>The scale at which they fit.</returns>
    protected virtual float FindRoom() => 1;

    /// <summary>The entries exist, and the task bar doesn't listen to them yet.</summary>
    protected virtual void SetUpPanels()
    {
    }

    protected virtual void ShowState()
    {
    }

    /// <summary>Spins don't count for it any more, so its tasks go and the other entries return.</summary>
    protected virtual void EndQuest()
    {
        ThemeTask_Sidebar.Instance?.GameObject.Destroy();
        quest_entrance!.GameObject.Destroy();
        (quest_entrance, isquestHide) = (null, false);
        if (HasEntry)
        {
            Show(QuickSeconds);
        }
        else
        {
            GameObject.ScaleTo(0, QuickSeconds, Ease.OutQuad);
        }
    }

    /// <summary>The player has closed the task bar.</summary>
    protected virtual void HideQuestSideBar()
    {
        isquestHide = false;
        GameObject.ScaleTo(ShownScale, QuickSeconds, Ease.OutQuad);
    }

    private IEnumerator Come(float time)
    {
        // The game that begins has its reels a frame later.
        yield return null;
        _fittingScale = FindRoom();
        if (!isquestHide)
        {
            if (HasEntry)
            {
                _showing = GameObject.ScaleTo(ShownScale, time, Ease.OutQuad).SetDelay(GetDelay(time));
            }
        }
        else if (ThemeTask_Sidebar.Instance is { } tasks)
        {
            tasks.GameObject.Scale = new Vector2(_fittingScale);
            tasks.OpenContent();
            if (time == FirstShowSeconds)
            {
                tasks.AutoShowQuestDescribe();
            }
        }
    }

    private T? AddEntry<T>(string name)
        where T : SideBarEntrance, new()
    {
        if (GameObject.Find("ps_parent") is not { } ps_parent
            || RovavResourcesLoader.GetGameObject("ps")?.Instantiate(ps_parent) is not { } entry)
        {
            return null;
        }
        entry.Name = name;
        return entry.Add<T>();
    }

    private void SetUpQuest()
    {
        foreach (var entry in GetQuestEntrances())
        {
            entry.Event_OnClick -= HideBar;
            entry.Event_OnClick += HideBar;
        }
        if ((ThemeTask_Sidebar.Instance
            ?? ThemeTask_Sidebar.Init(GameObject.Parent!, QuestEntrance.themeQuests)) is { } tasks)
        {
            UGUIOrder.AddUGUIOrder(tasks.GameObject).SetOrder(Order);
            tasks.InitEvent();
            tasks.Event_OnHideBar -= HideQuestSideBar;
            tasks.Event_OnHideBar += HideQuestSideBar;
        }
        HideBar();
    }

    /// <summary>The task bar hears the same tap and opens.</summary>
    private void HideBar()
    {
        isquestHide = true;
        GameObject.ScaleTo(0, QuickSeconds, Ease.OutQuad);
    }

    // The game doesn't use what follows; the names are given.

    public virtual List<BingoEntrance> GetBingoEntrances() => bingo_entrance is null ? [] : [bingo_entrance];
}
