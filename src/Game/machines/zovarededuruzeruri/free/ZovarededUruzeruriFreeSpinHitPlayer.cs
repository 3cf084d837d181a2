namespace VELKRovav.zovarededuruzeruri;

/// <summary>A giant scatter plays with the others.</summary>
public class ZovarededUruzeruriFreeSpinHitPlayer : FreeSpinHitPlayer
{
    public override List<ItemImage> GetAnimationImagesAnyPostions() =>
        [.. base.GetAnimationImagesAnyPostions(),
            .. Reels?.FindItemImageList(ZovarededUruzeruriSymbols.SCATTER_ID_2) ?? []];
}
