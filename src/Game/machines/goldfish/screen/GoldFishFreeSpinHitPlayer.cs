namespace VELKRovav.goldfish;

/// <summary>The chests that won free spins play once, gold ones too, and a paid trigger lights a light.</summary>
public class GoldFishFreeSpinHitPlayer : FreeSpinHitPlayerV2
{
    public override string GetSoundName() => "";

    public override int GetLoopPlayTimes() => 1;

    public override void PlayAnimation()
    {
        var playBar = PlayBarUIControllerV2.Instance!;
        (UIController.Instance as GoldFishNormalUIController)?.ShowNewLight();
        GetAnimationImagesAnyPostions().ForEach(playBar.SetItemImageOrder);
        base.PlayAnimation();
        RovavSoundPlayer.Instance?.Play("free_spin_hit", playBar.GameObject);
    }

    public override List<ItemImage> GetAnimationImagesAnyPostions() =>
        [.. base.GetAnimationImagesAnyPostions(), .. Reels?.FindItemImageList(GoldFishSymbols.GoldScatter) ?? []];
}
