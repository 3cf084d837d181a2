namespace VELKRovav.vovafravo;

/// <summary>The diamonds that won free spins play on the figures that they have already.</summary>
public class VovaFravoFreeSpinHitPlayer : FreeSpinHitPlayer
{
    public override void PlayAnimation()
    {
        base.PlayAnimation();
        SetBottonText();
        if (Reels is VovaFravoClassicRotationController reels && spinResult is VovaFravoSpinResult result)
        {
            reels.FindDiamonds(result.scatter_length)
                .ForEach(diamond => VovaFravoSymbols.PlayOnDiamond(diamond, diamond.Item.symbol.AnimationName));
        }
    }

    /// <summary>The base would lay a second figure over each diamond.</summary>
    public override List<ItemImage> GetAnimationImagesAdjacent() => [];
}
