namespace VELKRovav.zarudarevov;

/// <summary>Lets all symbols play that have won the free spins: wilds too, and those of the tomb.</summary>
public class ZarudArevovFreeSpinHitPlayer : FreeSpinHitPlayer
{
    public override List<ItemImage> GetAnimationImagesAdjacent()
    {
        var rules = new ZarudArevovRotationUnitHelper();
        return
        [
            .. Enumerable.Range(0, Reels!.GetColumns())
                .Select(column =>
                    Reels.GetItemImageList(column).FindAll(symbol => rules.IsScatter(symbol.Item.symbol.ItemID)))
                .TakeWhile(scatters => scatters.Count > 0)
                .SelectMany(scatters => scatters),
        ];
    }
}
