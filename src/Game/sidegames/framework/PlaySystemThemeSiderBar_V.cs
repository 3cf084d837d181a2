using System.Numerics;
using VELKPS;
using VELKPS.bingogame;
using VELKRovav;

/// <summary>
/// The side games' bar in a portrait machine, which has little room: one entry that the player can drag away, and that
/// unfolds into all of them when there are two.
/// </summary>
public sealed class PlaySystemThemeSiderBar_V : PlaySystemThemeSiderBar
{
    /// <summary>
    /// Dragging starts it half-way up the left edge, where it would cover a symbol of the first reel.
    /// </summary>
    private const float StartLift = 200;

    /// <summary>Where the lower edges are, measured from the upper one of the single entry.</summary>
    private const float EntryFoot = -128;
    private const float PanelFoot = -226;

    /// <summary>The task bar's lower edge, measured from its middle.</summary>
    private const float TasksFoot = -160;

    /// <summary>Where it stands unless a player has dragged it away.</summary>
    private Vector2 _place;

    /// <summary>The usual heights, which a machine's reels may lift.</summary>
    private float _entryY;
    private float? _tasksY;

    private SidebarState sidebarState;
    private SidebarShowType sidebarShowType;

    public enum SidebarState
    {
        ONE = 0,
        MORE = 1,
        QUEST_CONTENT = 2,
    }

    public enum SidebarShowType
    {
        SINGLE = 0,
        EXPAND = 1,
    }

    public static PlaySystemThemeSiderBar_V? Instance => Current as PlaySystemThemeSiderBar_V;

    /// <summary>It stands right above the reels, since the machine shows something worth reading higher up.</summary>
    public bool IsLow { get; set; }

    private GameObject t_one => GameObject.Part("one");

    private GameObject t_more => GameObject.Part("more");

    private bool HasBoth => quest_entrance is not null && bingo_entrance is not null;

    public override BingoEntrance? GetBingoEntrance() =>
        quest_entrance is not null ? bingo_entrance : t_one.Get<BingoEntrance>();

    public override QuestEntrance? GetQuestEntrance() =>
        sidebarShowType == SidebarShowType.EXPAND ? quest_entrance : t_one.Get<QuestEntrance>();

    public override List<QuestEntrance> GetQuestEntrances() =>
        [.. t_one.Components.OfType<QuestEntrance>(), .. base.GetQuestEntrances()];

    public void SetSideBarState(SidebarState state)
    {
        sidebarState = state;
        ShowState();
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        GameObject.Position += new Vector2(0, StartLift);
        _place = GameObject.Position;
        _entryY = _place.Y;
    }

    protected override float FindRoom()
    {
        var room = EdgeRoom.Find();
        if (GameObject.Position == _place)
        {
            float usual = IsLow ? room.Floor - EntryFoot : _entryY;
            GameObject.Position = _place with { Y = room.Lift(usual, EntryFoot) };
            _place = GameObject.Position;
            t_more.Position = t_more.Position with { Y = room.Lift(_place.Y, PanelFoot) - _place.Y + EntryFoot / 2 };
        }
        if (ThemeTask_Sidebar.Instance?.GameObject is { } tasks)
        {
            _tasksY ??= tasks.Position.Y;
            tasks.Position = new Vector2(
                room.Left + GameObject.Size.X / 2 * room.Scale, room.Lift(_tasksY.Value, TasksFoot));
        }
        return room.Scale;
    }

    protected override void SetUpPanels()
    {
        SideBarEntrance single = quest_entrance is null
            ? t_one.GetOrAdd<BingoEntrance>()
            : t_one.GetOrAdd<QuestEntrance>();
        t_one.Get<Button>()!.OnClick(single.OnClick);
        if (quest_entrance is not null)
        {
            sidebarState = SidebarState.QUEST_CONTENT;
        }
        if (HasBoth)
        {
            sidebarShowType = SidebarShowType.EXPAND;
            t_more.Part<Button>("btn_close").OnClick(Collapse);
        }
        t_more.Scale = Vector2.Zero;
    }

    protected override void ShowState()
    {
        Get<DragUI>()?.SetEnable(sidebarState == SidebarState.ONE);
        t_one.KillTweens();
        t_more.KillTweens();
        if (sidebarState == SidebarState.QUEST_CONTENT)
        {
            ThemeTask_Sidebar.Instance?.OpenContent();
            t_one.Scale = t_more.Scale = Vector2.Zero;
            return;
        }
        ThemeTask_Sidebar.Instance?.HideContent();
        if (sidebarState == SidebarState.MORE)
        {
            sidebarShowType = SidebarShowType.EXPAND;
            t_more.Scale = Vector2.Zero;
            t_more.ScaleTo(1, .3f, Ease.OutQuad);
            t_one.ScaleTo(0, .1f, Ease.OutQuad);
        }
        else
        {
            sidebarShowType = SidebarShowType.SINGLE;
            t_one.Scale = Vector2.Zero;
            t_one.ScaleTo(1, QuickSeconds, Ease.OutQuad).SetDelay(.1f);
            t_more.ScaleTo(0, QuickSeconds, Ease.OutQuad);
        }
    }

    protected override void EndQuest()
    {
        base.EndQuest();
        t_one.Get<QuestEntrance>()?.DestroyNow();
        if (HasEntry)
        {
            SetUpPanels();
            SetSideBarState(SidebarState.ONE);
        }
    }

    protected override void HideQuestSideBar()
    {
        base.HideQuestSideBar();
        SetSideBarState(HasBoth ? SidebarState.MORE : SidebarState.ONE);
    }

    /// <summary>From now on a tap on the single entry unfolds the bar.</summary>
    private void Collapse()
    {
        SetSideBarState(SidebarState.ONE);
        t_one.Get<Button>()!.OnClick(() => SetSideBarState(SidebarState.MORE));
    }

    // The game doesn't use what follows; the names are given.

    public override List<BingoEntrance> GetBingoEntrances() =>
        [.. base.GetBingoEntrances(), .. t_one.Components.OfType<BingoEntrance>()];

    public void SetSidebarShowType(SidebarShowType type) => sidebarShowType = type;
}
