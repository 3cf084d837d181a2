namespace VELKRovav.vadavideza;

/// <summary>The scatters and wilds of the unbroken run from the left play.</summary>
public class VadavIdezaHitFreePlayer : FreeSpinHitPlayer
{
    public override List<ItemImage> GetAnimationImagesAdjacent() =>
    [
        .. Enumerable.Range(0, spinResult!.CountRun())
            .SelectMany(column => Reels?.GetItemImageList(column) ?? [])
            .Where(image => VadavIdezaSymbols.IsScatterOrWild(image.Item.symbol.ItemID)),
    ];
}
