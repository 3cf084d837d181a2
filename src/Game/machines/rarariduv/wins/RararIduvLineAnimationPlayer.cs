using System.Collections;
using static VELKRovav.rarariduv.RararIduvSymbols;

namespace VELKRovav.rarariduv;

/// <summary>
/// Shows all winning cells once and then line by line. Its frames stand at markers and not on the symbols, since a
/// giant symbol covers twelve cells.
/// </summary>
public class RararIduvLineAnimationPlayer : LineAnimationPlayer
{
    private const int FrameOrder = 11;
    private const int ReelsOfHalf = 5;

    private readonly Dictionary<Position, GameObject> hit_line_map = [];
    private GameObject? hitLineFrame_Parent;

    private RararIduvSpinResult Result => (RararIduvSpinResult)spinResult!;

    public override IEnumerator ShowHitLinesForever(SpinResult spinResult)
    {
        hitLineFrame_Parent = new GameObject("HitLineFrame", PlayBarUIController.Instance?.TopView);
        UGUIOrder.AddUGUIOrder(hitLineFrame_Parent).SetOrder(FrameOrder);
        forever = true;
        yield return ShowAllHitLine(spinResult);
        while (forever)
        {
            yield return spinResult.HitLines.Count > 0 ? ShowHitLinesOneByOne(spinResult) : null;
        }
    }

    public override List<IHitLine> AddAnyPositionHitLine(List<IHitLine> hitLines) => hitLines;

    public override IEnumerator ShowAllHitLine(SpinResult spinResult) => Show(GetAllItemPosition(), Play);

    public override IEnumerator ShowOneHitLine(IHitLine hitLine, SpinResult spinResult) =>
        Show(hitLine.GetItems(), PlayInLine);

    public override void ClearAni()
    {
        base.ClearAni();
        hitLineFrame_Parent.OrNull()?.Destroy();
    }

    /// <summary>The cells of all lines of a free spin; the reels of its second half count on from the first.</summary>
    private IEnumerable<Position> GetFreeHitLinePosition() =>
        from half in Result.hitLines
        from line in half.Value
        from cell in line.GetItems()
        select cell with { Column = ReelsOfHalf * half.Key + cell.Column };

    /// <summary>Where the symbol of a line's cell stands.</summary>
    private Position GetAnimationPosition(Position cell)
    {
        if (!Session.IsFreeSpin())
        {
            return Result.unlockRow > 0 ? cell with { Row = FromBottom(cell.Row) } : cell;
        }
        int column = GetFreeColumn(cell.Column / ReelsOfHalf, cell.Column % ReelsOfHalf);
        return new Position(column, IsGiantColumn(column) ? 0 : cell.Row);
    }

    /// <param name="cells">In a free spin all winning cells are shown in their place.</param>
    private IEnumerator Show(IEnumerable<Position> cells, Action<ItemImage?> play)
    {
        var shown = AdjacentHitLine.DuplicateRemoval(Session.IsFreeSpin() ? GetFreeHitLinePosition() : cells);
        List<ItemImage> symbols =
            [.. shown.Select(cell => Reels?.GetItemImage(GetAnimationPosition(cell))).OfType<ItemImage>().Distinct()];
        ShowFrames([.. shown.Select(Result.ToReelCell)]);
        foreach (var symbol in symbols)
        {
            RararIduvHelper.SetItemImageOrder(symbol);
            play(symbol);
        }
        if (shown.Count == 0)
        {
            yield break;
        }
        yield return WaitForLine();
        foreach (var symbol in symbols.Where(symbol => symbol.Item.symbol.ItemID > BonusId))
        {
            symbol.Image.OrNull()?.GameObject.SetAsFirstSibling();
        }
    }

    /// <summary>The frames of other cells are only hidden, since a later line needs them again.</summary>
    private void ShowFrames(List<Position> cells)
    {
        foreach (var cell in cells.Where(cell => !hit_line_map.ContainsKey(cell)))
        {
            var frame = hit_line_map[cell] = new GameObject("frame", hitLineFrame_Parent);
            frame.Scale = PlayBarUIController.Instance?.basePanel?.Scale ?? frame.Scale;
            frame.WorldPosition = RararIduvHelper.Instance!.GetFreeHitLinePosition(cell);
            SpineAnimation.CreateSpineItem("zhongxian", frame, loop: true, removeMask: true);
        }
        foreach (var (cell, frame) in hit_line_map)
        {
            frame.Active = cells.Contains(cell);
        }
    }
}
