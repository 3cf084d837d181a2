using System.Collections;

namespace VELKRovav.zedazazovar;

/// <summary>
/// All winning symbols play together, over and over, while the winning lines are drawn one after another.
/// </summary>
public class ZedaZazovarLineAnimationPlayer : LineAnimationPlayer
{
    private const string NoBigWild = "Can Find Big Wild In Column {0}, Item is {1}";
    private const float SymbolSeconds = 3;
    private const float CycleSeconds = 3.1f;
    private const float LineSeconds2 = 3;

    /// <summary>
    /// Holds at most one picture, since ShowOneHitLine empties the list before it adds the next.
    /// </summary>
    private readonly List<Image> hitLineImages = [];

    public override IEnumerator ShowHitLinesForever(SpinResult spinResult)
    {
        // Set before the second routine starts, which tests it first and would otherwise end at
        // once.
        forever = true;
        // Worked out once and used for each round. It comes from the inherited spinResult, not
        // from the parameter, so that must be set by now.
        var positions = GetAllItemPosition();
        StartRoutine(ShowHitLinesOneByOne(spinResult));
        while (forever)
        {
            yield return ShowAllHitLine(positions);
        }
    }

    public override IEnumerator ShowHitLinesOneByOne(SpinResult spinResult)
    {
        while (forever)
        {
            // The lines are copied into a new list, so whatever is added to it doesn't reach the
            // spin result.
            foreach (var hitLine in AddAnyPositionHitLine([.. spinResult.HitLines]))
            {
                yield return ShowOneHitLine(hitLine, spinResult);
            }
        }
    }

    public override IEnumerator ShowOneHitLine(IHitLine hitLine, SpinResult spinResult)
    {
        // The picture stays after the wait, until the next call or ClearAni takes it away.
        RemoveLineImages();
        hitLineImages.Add(CreateLineImage(hitLine));
        yield return Wait.Seconds(LineSeconds2);
    }

    public override List<Position> GetAllItemPosition()
    {
        var cells = spinResult!.HitLines.SelectMany(line => line.GetItems());
        // Cells are mapped by GetShownCell before duplicates are removed, so that several cells
        // shown at one place count once.
        return AdjacentHitLine.DuplicateRemoval(
            spinResult is ZedaZazovarSpinResult result ? cells.Select(result.GetShownCell) : cells);
    }

    public IEnumerator ShowAllHitLine(List<Position> positions)
    {
        symbolAnimations.Clear();
        // Columns whose big wild already plays in this round. If cells of column 2 in rows 0, 1
        // and 2 are covered, the first plays the wild and the other two are passed over.
        var columns = new HashSet<int>();
        foreach (var cell in positions)
        {
            if (Reels?.GetItemImage(cell) is not { } symbol)
            {
                continue;
            }
            if (!BigWild.IsCovered(symbol))
            {
                Play(symbol);
            }
            else if (!columns.Contains(cell.Column) && FindBigWildInColumn(cell.Column) is { } image)
            {
                Play(BigWild.AsSymbol(image, cell.Column, cell.Row));
                // Noted only once an image was found; until then each covered cell of the column
                // searches again.
                columns.Add(cell.Column);
            }
        }
        yield return Wait.RealSeconds(CycleSeconds);
    }

    public Image? FindBigWildInColumn(int col) => BigWild.Find(Reels?.GetItemImageList(col) ?? [], col, NoBigWild);

    public override void ClearAni()
    {
        base.ClearAni();
        RemoveLineImages();
    }

    protected override void Play(ItemImage? symbol)
    {
        // A symbol for which no animation can be built is left still and isn't kept in the list.
        if (symbol is not null && SymbolAnimationBuilder.BuildSymbolAnimation(symbol) is { } animation)
        {
            symbolAnimations.Add(animation);
            animation.Play(SymbolSeconds, 0, 1);
        }
    }

    /// <summary>Under the reels' window, in its place.</summary>
    private static Image CreateLineImage(IHitLine hitLine)
    {
        var reels = RotationController.Instance!.GameObject;
        // The picture gets the same parent as the reels, so their position and sibling index can
        // be copied to it unchanged.
        var image = BasePrefabs.NewImage(reels.Parent);
        image.GameObject.Name = "HitLineFrame";
        ImageHelper.ReplaceSprite(
            image, RovavResourcesLoader.GetSprite(ZedaZazovarAssets.PathOf($"hitline/line_{hitLine.GetLineNo()}")));
        image.SetNativeSize();
        image.GameObject.Position = reels.Position;
        image.GameObject.SiblingIndex = reels.SiblingIndex;
        return image;
    }

    private void RemoveLineImages()
    {
        hitLineImages.ForEach(image => image.OrNull()?.GameObject.DestroyNow());
        hitLineImages.Clear();
    }
}
