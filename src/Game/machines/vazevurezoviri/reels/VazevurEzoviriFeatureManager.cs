/*
 * Plays the cascade of a spin from start to end. Init starts RemoveLowItems, which cracks the gold
 * wilds, shatters the low symbols on the reels and then plays one round for each grid of the spin
 * result. In a round the standing pictures fall to their new rows and new ones drop in above them.
 * _standing carries the surviving pictures from round to round, and finally SetLastItemImg gives
 * the last grid to the reels.
 */
using System.Collections;
using System.Numerics;

namespace VELKRovav.vazevurezoviri;

/// <summary>
/// Plays a cascade on the drop layer: low symbols turn to stone and crumble, the others fall, and new ones drop in.
/// It removes itself when the reels show the last grid.
/// </summary>
public class VazevurEzoviriFeatureManager : Component
{
    private const float RowHeight = VazevurEzoviriThemeConfigData.RowHeight;
    private const float FallSeconds = .5f;
    /// <summary>
    /// Longer than FallSeconds, which leaves time for new low symbols to start crumbling before the
    /// next round.
    /// </summary>
    private const float RoundSeconds = 1.1f;

    /// <summary>The pictures that aren't going to crumble, by column and from the bottom.</summary>
    private readonly List<List<GameObject>> _standing = [];

    private static VazevurEzoviriHelper Helper => VazevurEzoviriHelper.Instance!;

    private static VazevurEzoviriPlayBarUiController PlayBar => VazevurEzoviriPlayBarUiController.Instance!;

    private static ReelController Reels => ThemeControllerV2.Instance!.rotationController!;

    /// <summary>
    /// Needs at least one grid, since the first gives the number of columns and the last goes to
    /// the reels.
    /// </summary>
    public void Init(VazevurEzoviriSpinResult spinResult) =>
        StartRoutine(RemoveLowItems(spinResult.fade_away_item_lists));

    private IEnumerator RemoveLowItems(List<List<List<Item>>> grids)
    {
        yield return Wait.Seconds(.2f);
        yield return SHowGoldWin();
        for (int column = 0; column < grids[0].Count; column++)
        {
            var symbols = Reels.GetItemImageList(column);
            // The place in this list becomes the picture's row once the gaps have closed, so the
            // order from the bottom must be kept.
            _standing.Add([.. symbols.Where(symbol => !symbol.Item.IsLow()).Select(symbol => symbol.Image.GameObject)]);
            symbols.FindAll(symbol => symbol.Item.IsLow()).ForEach(low => Shatter(low.Image.GameObject, low.Item));
        }
        yield return Wait.Seconds(1.8f);

        Reels.PushAllResultIntoBackend();
        foreach (var grid in grids)
        {
            foreach (var (column, items) in grid.Index())
            {
                // The old pictures move first, while _standing holds only them; SetNewItems then
                // adds its own, which have a fall of their own.
                MoveOldItem(column);
                SetNewItems(column, items);
            }
            yield return Wait.Seconds(RoundSeconds);
        }
        SetLastItemImg(grids[^1]);
        yield return null;
        Destroy();
    }

    private static IEnumerator SHowGoldWin()
    {
        var wilds = Reels.FindItemImageList(VazevurEzoviriSymbols.GoldWild);
        // The wilds are handled from the top row down, all in the same frame, and the wait comes
        // once after them.
        foreach (var wild in wilds.OrderByDescending(wild => wild.Row))
        {
            wild.Animate("gold_wild_sui", hidesPicture: false);
            Helper.Play("wildhit");
            PlayBar.SetItemImageOrder(wild);
            Helper.ShowEffect("sui", wild.Image.GameObject, 1.5f, PlayBar.viewparticle);
        }
        yield return Wait.Seconds(.6f);
        // The shake isn't waited for, so it runs on while the low symbols shatter.
        PlayBar.view!.Parent!.Shake(.6f, strength: 10, vibrato: 20, randomness: 30, snapping: true);
    }

    /// <summary>Nothing is left to see when the animation ends.</summary>
    private static void Shatter(GameObject symbol, Item item)
    {
        // Clears what is on the symbol before the crumbling animation is put there.
        symbol.DestroyChildrenNow();
        SpineAnimation.CreateSpineItem($"low_{item.symbol.ItemID}_sui", symbol, loop: false, removeMask: true);
        Helper.Play("shihua");
    }

    private void MoveOldItem(int column)
    {
        foreach (var (row, symbol) in _standing[column].Index())
        {
            symbol.MoveYTo(HeightOf(row), FallSeconds);
        }
    }

    /// <summary>
    /// Fills a column up to the whole of its target, which lists the items from the bottom. The
    /// first ones, as many as are standing, are on screen already and are skipped. With 1 kept of
    /// 3, rows 1 and 2 are new: they start at firstItemY and 98 above it, and fall to heights 0 and
    /// 98.
    /// </summary>
    private void SetNewItems(int column, List<Item> target)
    {
        int kept = _standing[column].Count;
        float firstItemY = 80 + GameObject.Size.Y / 2;
        foreach (var (row, item) in target.Index().Skip(kept))
        {
            var image = RovavPrefabs.NewImage(GameObject);
            ImageHelper.ReplaceSprite(image, RovavResourcesLoader.GetSymbolSprite(item.symbol.ItemID));
            image.SetNativeSize();
            var symbol = image.GameObject;
            symbol.Name = $"column_{column}_row_{row}";
            symbol.Position = new Vector2(PlayBar.GetSymbolX(column), firstItemY + RowHeight * (row - kept));
            symbol.MoveYTo(HeightOf(row), FallSeconds).OnDone(() => Land(symbol, item));
            // A low symbol crumbles as soon as it lands, so it is left out and the next round
            // fills its place.
            if (!item.IsLow())
            {
                _standing[column].Add(symbol);
            }
        }
    }

    private static void Land(GameObject symbol, Item item)
    {
        if (item.IsLow())
        {
            Shatter(symbol, item);
        }
        else if (item.symbol.ItemID == VazevurEzoviriSymbols.Bonus)
        {
            SpineAnimation.CreateSpineItem("bonus_loop", symbol, loop: true, removeMask: true);
        }
    }

    /// <summary>The reels themselves take the last grid over, so that its lines can be shown on them.</summary>
    private void SetLastItemImg(List<List<Item>> grid)
    {
        // The reels must have the new grid before their bonus symbols are looked up. The pictures
        // of the drop layer go last, when the reels already hold the same symbols.
        Reels.ResetResult(grid);
        Reels.FindItemImageList(VazevurEzoviriSymbols.Bonus).ForEach(bonus => Land(bonus.Image.GameObject, bonus.Item));
        GameObject.DestroyChildrenNow();
    }

    /// <summary>
    /// Row 1 is at height 0, so rows 0 and 2 are at -98 and 98.
    /// </summary>
    private static float HeightOf(int row) => RowHeight * (row - 1);
}
