namespace VELKRovav;

/// <summary>The scatters that win free spins play, lifted above the reels.</summary>
public class LinkFreeSpinHitPlayer : FreeSpinHitPlayerV2
{
    public override string GetSoundName() => "";

    public override void PlayAnimation()
    {
        Hush();
        bool isAdjacent = RovavClasses.GetDefault()!.GetRotationUnitHelperInst().IsAdjacent();
        LinkSymbols.Celebrate(isAdjacent ? GetAnimationImagesAdjacent() : GetAnimationImagesAnyPostions(),
            "free_spin_hit");
    }
}
