using System.Collections;
using System.Numerics;

namespace VELKRovav.zevovudadur;

/// <summary>
/// Shows the board of the present bet above the reels, and the bonuses that arrive on it. It changes no board.
/// </summary>
public sealed class ZevovuDadurBingoPanelController : Component
{
    private const float BonusPause = .5f;

    private readonly HashSet<int> _hinted = [];
    private GameObject[] dark_list = [];
    private GameObject hint_frame_parent = null!;

    public static ZevovuDadurBingoPanelController? Instance { get => field.OrNull(); private set; }

    public GameObject bg { get; private set; } = null!;

    /// <summary>
    /// The balloons by their cells. That of an empty cell is hidden, and the centre's shows the wheel.
    /// </summary>
    public IReadOnlyList<GameObject> bonus_list { get; private set; } = [];

    public BingoSequence Bingo { get; private set; } = null!;

    private static ZevovuDadurData Board => ZevovuDadurHelper.Shared.GetZevovuDadurData();

    public void SwitchBingoPanelData()
    {
        ClearBingoPanel();
        foreach (int id in Board.FilledIds)
        {
            CreateBonusText(id, Board.CellList[id]);
        }
    }

    public void ClearBingoPanel()
    {
        ClearHintFrame();
        foreach (var (id, anchor) in bonus_list.Index())
        {
            anchor.DestroyChildrenNow();
            SpineAnimation.recover(anchor);
            anchor.Active = id == ZevovuDadurData.Centre;
            dark_list[id].Active = false;
        }
    }

    public void ClearHintFrame()
    {
        _hinted.Clear();
        hint_frame_parent.DestroyChildrenNow();
    }

    public void Darken(int id) => dark_list[id].Active = true;

    /// <summary>The balloons of a spin fly to their cells, and in a super game spread from there.</summary>
    public IEnumerator UpdateBonus(ZevovuDadurSpinResult spinResult)
    {
        List<Position> landed = [.. spinResult.bonus_features.Select(feature => feature.position)];
        List<int> arrived = [.. landed.Select(ZevovuDadurData.GetBonusID)];
        landed.ForEach(position => StartRoutine(BonusFlyAndShow(position)));
        yield return Wait.Seconds(1);

        if (ZevovuDadurHelper.Shared.IsSuperFree() && ThemeSession.Instance.IsFreeSpin())
        {
            foreach (var origin in landed)
            {
                foreach (int target in ZevovuDadurData.GetSplitBonusIDs(origin))
                {
                    arrived.Add(target);
                    StartRoutine(BonusSplit(target, ZevovuDadurData.GetBonusID(origin)));
                }
            }
            ZevovuDadurAssets.PlaySound("bonus_split", bg);
            yield return Wait.Seconds(1);
        }
        PlayBonusDropHintAnimation(arrived);
    }

    /// <summary>The clown cycles across the board.</summary>
    public IEnumerator RandomBonusAnimation()
    {
        const int order = 32;
        var stage = ZevovuDadurAssets.Create("random_increase_bonus_panel", bg).InOrder(order);
        ZevovuDadurAssets.PlaySound("jocker_bicycling");
        stage.AddActor("maxituan_xiaochou_zhuanchang2").Position = new Vector2(0, -190);
        yield return WaitForClown(2);
        stage.Destroy();
    }

    /// <summary>While the clown acts, his place beside the board is empty.</summary>
    public IEnumerator WaitForClown(float seconds)
    {
        var waiting = GameObject.Find("clown");
        waiting?.Active = false;
        yield return Wait.Seconds(seconds);
        waiting?.Active = true;
    }

    public IEnumerator CreateBonusOneByOne(ZevovuDadurData board, IEnumerable<int> cells)
    {
        foreach (int id in cells)
        {
            ZevovuDadurAssets.PlaySound("random_bonus_appear");
            Land(id, board);
            yield return Wait.Seconds(BonusPause);
        }
    }

    public IEnumerator CreateIncreaseBonus(List<int> cells)
    {
        yield return CreateBonusOneByOne(Board, cells);
        PlayBonusDropHintAnimation(cells);
    }

    protected override void OnCreate()
    {
        Instance = this;
        bg = GameObject.Child("bg");
        hint_frame_parent = GameObject.Child("hint_frame_parent");
        bonus_list = [.. Enumerable.Range(0, ZevovuDadurData.Cells).Select(id => bg.Child($"{id}"))];
        dark_list = [.. Enumerable.Range(0, ZevovuDadurData.Cells).Select(id => bg.Child($"dark_{id}"))];
        Bingo = new BingoSequence(this);
        SwitchBingoPanelData();
    }

    protected override void OnStart() => Bingo.Resume();

    protected override void OnDestroy() => Instance = null;

    private static GameObject SymbolAt(Position position) =>
        RotationController.Instance!.GetItemImage(position)!.Image.GameObject;

    private void CreateBonusText(int id, ZevovuDadurBonusCell cell)
    {
        bonus_list[id].Active = true;
        bonus_list[id].DestroyChildrenNow();
        PrizeLabel.Draw(bonus_list[id], cell, id);
    }

    private void Land(int id, ZevovuDadurData board)
    {
        // The player may have changed to another board while the balloon was on its way.
        if (!board.CellList[id].IsEmpty)
        {
            var anchor = bonus_list[id];
            anchor.Parent!.AddEffect(anchor.Active ? "luod_zhadian2" : "luodi_zhadian")?.WorldPosition =
                anchor.WorldPosition;
            CreateBonusText(id, board.CellList[id]);
        }
    }

    private IEnumerator BonusFlyAndShow(Position position)
    {
        const float seconds = .5f;
        int id = ZevovuDadurData.GetBonusID(position);
        var balloon = PlayBarUIController.Instance!.TopView!.AddActor("maxituan_bonus_feixing");
        ZevovuDadurAssets.PlaySound("bonus_fly_to_bingo_panel");
        balloon.Scale = DynamicAdaptation.GetScaleUniform(balloon, fixWidth: false);
        balloon.WorldPosition = SymbolAt(position).WorldPosition;
        balloon.MoveWorldTo(bonus_list[id].WorldPosition, seconds, Ease.InOutQuad);
        yield return Wait.Seconds(seconds);
        balloon.Destroy();
        Land(id, Board);
    }

    private IEnumerator BonusSplit(int target, int origin)
    {
        const float seconds = .33f;

        // It lies beside its cell and not on it, since a share from a neighbour may draw that cell anew.
        var share = bonus_list[origin].Parent!.AddActor("maxituan_bonus_fenlie");
        share.Position = bonus_list[origin].Position;
        yield return Wait.Seconds(.5f);
        share.MoveTo(bonus_list[target].Position, seconds, Ease.OutQuad);
        yield return Wait.Seconds(seconds);
        share.Destroy();
        Land(target, Board);
    }

    /// <summary>
    /// Frames the cells that would fill a line, and sweeps along the lines that the new cells have brought so far.
    /// </summary>
    private void PlayBonusDropHintAnimation(List<int> arrived)
    {
        if (ZevovuDadurHelper.Shared.HasBingo())
        {
            return;
        }
        foreach (int id in Board.GetMissingBonusID().Where(_hinted.Add))
        {
            ZevovuDadurAssets.PlaySound("lack_of_a_bonus_bingo", hint_frame_parent);
            CreateHintFrame(dark_list[id]);
            CreateHintFrame(SymbolAt(ZevovuDadurData.GetPosition(id)).Parent!);
        }
        foreach (int line in arrived.SelectMany(Board.GetMissingBonusLine).Distinct())
        {
            bg.Child($"effect_{line}")
                .AddEffect(line switch { < 5 => "saoguang_heng", < 10 => "saoguang_shu", 10 => "youxie",
                    _ => "zuoxie" });
        }
    }

    /// <param name="cell">Of the board or of the reels, whose cells are larger.</param>
    private void CreateHintFrame(GameObject cell)
    {
        var frame = hint_frame_parent.AddActor("maxituan_lankuang", loops: true);
        frame.WorldPosition = cell.WorldPosition;
        frame.Scale = cell.Size / dark_list[0].Size;
        frame.AddEffect("tishikuang_lizi", seconds: null);
    }
}
