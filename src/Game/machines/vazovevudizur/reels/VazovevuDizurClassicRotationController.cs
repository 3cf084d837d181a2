namespace VELKRovav.vazovevudizur;

/// <summary>The base game comes back on new reels.</summary>
public class VazovevuDizurClassicRotationController : ClassicRotationController
{
    public override void ReDrawColOnSwitchNormalSpin()
    {
        DestroyContainers();
        Initialize();
        base.ReDrawColOnSwitchNormalSpin();
    }
}
