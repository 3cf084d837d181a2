using System.Collections;
using System.Numerics;
using static ZevurOvodaData;

/// <summary>The map: six groups of six machines, of which the player can scroll through the present one.</summary>
public sealed class ZevurOvodaView : Component
{
    private const float MoveDelay = .3f;
    private const float MoveSeconds = 1;
    private const float BoxSeconds = 3;
    private const float EdgeGap = 10;

    /// <summary>
    /// From this machine of a group on, the map is shifted so that the machine before it stands at the left edge.
    /// </summary>
    private const int FirstShifted = 3;

    /// <summary>The map can be scrolled until this machine of the group has left the screen.</summary>
    private const int LastScrolled = 4;

    private static readonly Vector2[] positions =
        [new(-715, -134), new(-480, -179), new(-238, -134), new(11, -183), new(237, -134), new(496, -183)];

    private static readonly Vector2 FogPlace = new(0, 140);

    private readonly List<ThemeQuest> themeQuests = [];
    private readonly List<ZevurQuesBoxButton> boxButtons = [];
    private readonly List<GameObject> miwu = [];
    private GameObject content = null!;
    private GameObject itemContent = null!;
    private ScrollView scroll = null!;
    private int currentTurnFinish;
    private float limitMinX;
    private float limitMaxX;
    private bool isCheckScroll = true;

    /// <summary>From a box's opening until the map has moved on, it stays with the phase that has ended.</summary>
    private bool _isAtBox;

    private ZevurQuesBoxCollect? _box;

    private static ZevurOvodaData Data => ZevurOvodaData.Instance;

    private int Phase => currentTurnFinish / THEME_LEVEL_COUNT;

    public void UpdateAndHandle(bool isMove)
    {
        currentTurnFinish = (Data.AreQuestsFinished() ? Data.recorded_theme_index : Data.finished_theme_count)
            % MapLength;
        LumexDebug.Log("updateQuestState,currentTurnFinish=" + currentTurnFinish);
        foreach (var (position, machine) in themeQuests.Index())
        {
            var (group, index) = Math.DivRem(position, THEME_LEVEL_COUNT);
            machine.InitUIWithData(Data.GetThemeName(index), GetState(position), index, group + 1);
        }
        foreach (var (group, fog) in miwu.Index())
        {
            fog.Active = group > Phase;
            boxButtons[group].GameObject.Active = group >= Phase;
        }
        StartRoutine(Move(FindOffset(), isMove));
    }

    public void ShowCollectPopup()
    {
        LumexDebug.Log("ShowCollectPopup");
        _isAtBox = true;
        Data.recorded_theme_index = Data.finished_theme_count;
        var box = boxButtons[Phase];
        long coins = Data.GetBoxRewards();
        _box = QuestArt.Create("quest__prefabs__collect")?.Add<ZevurQuesBoxCollect>();
        _box?.Init(Data.GetBoxCardCount(), coins, start =>
        {
            box.InitBox(coins, start);
            CallLater(SailOn, BoxSeconds);
        });
    }

    protected override void OnCreate()
    {
        content = GameObject.Parent!;
        scroll = content.GetInParents<ScrollView>()!;
        itemContent = GameObject.Part("ScrollViewItems/Viewport/Content");
        for (int group = 1; group <= PARSE_COUNT; group++)
        {
            CreateGroup(itemContent.Part($"GameObject{group}"));
        }
        UpdateAndHandle(false);
        Data.Informed += Follow;
    }

    protected override void OnLateUpdate()
    {
        float x = content.Position.X;
        if (isCheckScroll && (x < limitMinX || x > limitMaxX))
        {
            content.Position = content.Position with { X = Math.Clamp(x, limitMinX, limitMaxX) };
            scroll.StopMoving();
        }
    }

    protected override void OnDestroy() => Data.Informed -= Follow;

    /// <summary>
    /// The lobby's question is answered after the map has opened, and a new quest may begin while it is open.
    /// </summary>
    private void Follow()
    {
        if (_box.OrNull() is { IsWaiting: true } box && !Data.IsReadyCollect())
        {
            // Its quest has ended, and what was in it lies in the inbox.
            box.Close();
            _isAtBox = false;
        }
        if (!_isAtBox && Data.HasMap)
        {
            UpdateAndHandle(false);
        }
    }

    private void SailOn()
    {
        QuestArt.Play("sail", GameObject);
        UpdateAndHandle(true);
    }

    private void CreateGroup(GameObject group)
    {
        foreach (var position in positions)
        {
            var machine = QuestArt.Create("quest__prefabs__theme_item", group.Part("bg"))!;
            machine.Position = position;
            themeQuests.Add(machine.Add<ThemeQuest>());
        }
        // The fog hangs on the group's second machine, which must be drawn last for it to cover the others.
        var holder = themeQuests[^(THEME_LEVEL_COUNT - 1)].GameObject;
        holder.SetAsLastSibling();
        miwu.Add(QuestArt.Create("quest__miwu", holder)!);
        miwu[^1].Position = FogPlace;
        var box = group.Part("box_Au");
        box.SetAsLastSibling();
        boxButtons.Add(box.Add<ZevurQuesBoxButton>());
    }

    private ThemeQuestState GetState(int position)
    {
        bool isChosen = Data.difficulty != QuestDifficulty.NULL;
        return position < currentTurnFinish ? ThemeQuestState.COMPLETE
            : position == currentTurnFinish ? (isChosen ? ThemeQuestState.UNLOCK : ThemeQuestState.FIRST)
            : isChosen && position / THEME_LEVEL_COUNT == Phase ? ThemeQuestState.LOCK
            : ThemeQuestState.NONE;
    }

    /// <summary>Sets the limits of scrolling too.</summary>
    private float FindOffset()
    {
        var layout = itemContent.Get<HorizontalLayout>()!;
        float width = itemContent.Children[0].Size.X;
        float half = themeQuests[0].GameObject.Size.X / 2;
        float start = layout.Padding.X + (width + layout.Spacing.X) * Phase;
        limitMaxX = -start;
        limitMinX = -width / 2 - positions[LastScrolled].X - half + EdgeGap - start;
        int index = currentTurnFinish % THEME_LEVEL_COUNT;
        return index < FirstShifted ? -start : -start - width / 2 - positions[index - 1].X + half + EdgeGap;
    }

    private IEnumerator Move(float offset, bool isMove)
    {
        if (isMove)
        {
            isCheckScroll = false;
            content.MoveXTo(offset, MoveSeconds, Ease.OutQuad).SetDelay(MoveDelay);
            yield return Wait.RealSeconds(MoveDelay + MoveSeconds);
            (isCheckScroll, _isAtBox) = (true, false);
        }
        else
        {
            content.Position = content.Position with { X = offset };
        }
        if (Data.AreQuestsFinished())
        {
            ShowCollectPopup();
        }
    }
}
