namespace VELKRovav;

/// <summary>Spins a machine of the family. Reels that are built anew get their frames of lightning again.</summary>
public class RaraderirUzavController : HoldThemeController
{
    public override void ResetClassicResult(SpinResult result)
    {
        base.ResetClassicResult(result);
        RaraderirUzavUI.Instance?.DrawAllFixedElectrc();
    }

    public override void ResetGridResult(SpinResult result)
    {
        base.ResetGridResult(result);
        RaraderirUzavUI.Instance?.DrawAllFixedElectrc();
    }
}
