namespace VELKRovav.zoreravaradaru;

/// <summary>Gold coins win more free spins. The side bars stay where they are.</summary>
public class ZorerAvarAdaruFreeSpinHitPlayer : FreeSpinHitPlayer
{
    public override List<ItemImage> GetAnimationImagesAdjacent() =>
        Reels?.FindItemImageList(ZorerAvarAdaru.GoldCoinId) ?? [];

    public override void HideSliderBar()
    {
    }
}
