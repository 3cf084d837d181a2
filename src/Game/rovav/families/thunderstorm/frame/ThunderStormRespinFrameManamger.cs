using System.Globalization;
using System.Numerics;

namespace VELKRovav;

/// <summary>
/// The frame over the cells of a series. The player marks three of them before the first respin; then it shows which
/// of those are filled, the respins left and the number of bonus symbols. The server never hears of the marks.
/// </summary>
public class ThunderStormRespinFrameManamger : Component
{
    /// <summary>Where the hint and the sum stand in place of the jackpots, from the middle of the reels.</summary>
    public static readonly Vector2 PanelPlace = new(0, 261);

    private const int Marks = 3;
    private const float BadgeDelay = .5f;

    private static readonly Vector2 BadgePlace = new(65, -25);
    private static ThunderStormRespinFrameManamger? _instance;

    private readonly List<ThunderStormFrameCell> frame_cells = [];

    /// <summary>Marked cells that aren't filled yet.</summary>
    private readonly Dictionary<Position, ThunderStormFrameCell> multiCell = [];

    private readonly Dictionary<Position, GameObject> _badges = [];
    private List<Position> bonusPositions = [];
    private MarkingHint? object_title;
    private int _respin_count = RespinCounter.Full;

    public static ThunderStormRespinFrameManamger? Instance => _instance.OrNull();

    /// <summary>All marked cells are filled, so every value counts twice.</summary>
    public bool IsAllMulti { get; private set; }

    private static ThunderStorm Storm => ThunderStorm.Instance!;

    /// <summary>A grid with fewer than three free cells must not keep the player from spinning.</summary>
    private int MarksLeft => Math.Min(Marks, frame_cells.Count - bonusPositions.Count) - multiCell.Count;

    public void SetBonusPosition(List<Position> cells)
    {
        bonusPositions = [.. cells];
        GameObject.Find("count")?.Get<Text>()?.Value = cells.Count.ToString(CultureInfo.InvariantCulture);
    }

    public void Init(int columns, int rows)
    {
        var template = RovavResourcesLoader.GetGameObject(ThunderStorm.Path_frame_cell)!;
        for (int column = 0; column < columns; column++)
        {
            for (int row = 0; row < rows; row++)
            {
                var cell = template.Instantiate(GameObject).Add<ThunderStormFrameCell>();
                cell.GameObject.Name = $"cell_{column}_{row}";
                cell.GameObject.Position = RotationController.Instance!.GetItemCenterPosition(column, row);
                cell.Init(bonusPositions.Contains(new(column, row)), new(column, row));
                cell.Toggled += OnCellClick;
                frame_cells.Add(cell);
            }
        }
    }

    public void InitHintUI()
    {
        ThunderStormJackpotUIController.Current?.FadeOut();
        object_title = RovavResourcesLoader.GetGameObject(ThunderStorm.Path_select_title)
            ?.Instantiate(PlayBarUIController.Instance?.basePanel).Add<MarkingHint>();
        ShowMarking();
    }

    /// <summary>A cell of the reels has stopped.</summary>
    public void OnGridStoped(Position position)
    {
        if (Storm.FindBonus(position) is null || !multiCell.Remove(position, out var filled))
        {
            return;
        }
        MultiAni(filled);
        if (multiCell.Count == 0)
        {
            DoubleAll();
        }
    }

    protected override void OnCreate()
    {
        _instance = this;
        UILogicController.Event_OnRotationStart += OnSpinStart;
        UILogicController.Event_OnRotationStoped += OnRotationStoped;
    }

    protected override void OnDestroy()
    {
        UILogicController.Event_OnRotationStart -= OnSpinStart;
        UILogicController.Event_OnRotationStoped -= OnRotationStoped;
    }

    /// <summary>The cell shows its doubled value now, which isn't to be taken for one that still doubles.</summary>
    public void RemoveBadge(Position cell)
    {
        if (_badges.Remove(cell, out var badge))
        {
            Painter.FadeOutSelf(badge, .2f);
        }
    }

    private void X2Ani(GameObject target, Position cell)
    {
        var badge = ThunderStorm.AddPicture(target, "x2", RovavResourcesLoader.GetSprite(ThunderStorm.Path_x2));
        badge.GameObject.Position = BadgePlace;
        _badges[cell] = badge.GameObject;
        (Storm.CreateAnimation(badge, "x2", BadgeDelay) as FrameAnimation)?.SetRecover(false);
    }

    private void OnCellClick(ThunderStormFrameCell cell)
    {
        if (!multiCell.Remove(cell._Position))
        {
            multiCell[cell._Position] = cell;
        }
        ShowMarking();
    }

    /// <summary>Either more cells can be marked, or the first respin can be started.</summary>
    private void ShowMarking()
    {
        bool isComplete = MarksLeft == 0;
        foreach (var cell in frame_cells.Where(cell => !cell.IsMultiplie))
        {
            cell.SetSelectStatus(!isComplete && !bonusPositions.Contains(cell._Position));
        }
        AnimationChain.GetInstance()?.SetAnimationState(isComplete ? AnimationState.None : AnimationState.RespinChange);
        if (isComplete)
        {
            // Unlike other series, the player starts this one.
            OpenMachine.BottomBar?.RefreshButton(SpinBtnState.SPIN_ENABLE);
        }
        object_title.OrNull()?.SetHintUI(MarksLeft);
    }

    private void OnSpinStart()
    {
        SetRespinCountHint(Math.Max(0, _respin_count - 1));
        if (ThemeSession.Instance.IsHitRespin())
        {
            DestoryCell();
        }
    }

    /// <summary>The marking is over.</summary>
    private void DestoryCell()
    {
        Storm.SetDoublePostion(multiCell.Keys);
        ThunderStormJackpotUIController.Current?.FadeIn();
        foreach (var cell in frame_cells)
        {
            cell.SetSelectStatus(false);
            cell.GameObject.Active = cell.IsMultiplie;
        }
        object_title?.GameObject.Destroy();
    }

    private void OnRotationStoped()
    {
        var held = Storm.GetBonusPos();
        if (held.Count == frame_cells.Count)
        {
            SetRespinCountHint(0);
        }
        else if (held.Count != bonusPositions.Count)
        {
            SetRespinCountHint(RespinCounter.Full);
            RovavSoundPlayer.Instance?.Play("respin_reset", GameObject);
        }
        SetBonusPosition(held);
    }

    private void SetRespinCountHint(int count)
    {
        _respin_count = count;
        foreach (string side in (string[])["left_count", "right_count"])
        {
            var counter = GameObject.Find(side);
            counter?.Get<Image>()?.OverrideSprite =
                RovavResourcesLoader.GetSprite(ThunderStorm.Path_respin_count + count);
            if (count == RespinCounter.Full)
            {
                Storm.CreateAnimation(counter?.Find("reset")?.Get<Image>(), "reset");
            }
        }
    }

    /// <summary>A marked cell that is filled gives way to a golden frame with the badge.</summary>
    private void MultiAni(ThunderStormFrameCell cell)
    {
        var frame = ThunderStorm.AddPicture(
            GameObject, "doubleframe", RovavResourcesLoader.GetSprite(ThunderStorm.Path_double_frame));
        frame.GameObject.Position = cell.GameObject.Position;
        Storm.CreateAnimation(frame, "doubleframe");
        X2Ani(frame.GameObject, cell._Position);
        cell.GameObject.Destroy();
    }

    private void DoubleAll()
    {
        IsAllMulti = true;
        RovavSoundPlayer.Instance?.Play("allx2");
        foreach (var cell in frame_cells.Where(cell => !cell.IsMultiplie))
        {
            cell.GameObject.Active = true;
            cell.ChangeStatus(ThunderStormFrameCell.Red);
            cell.GameObject.Find(ThunderStormFrameCell.Red)?.Active = false;
            X2Ani(cell.GameObject, cell._Position);
        }
    }
}
