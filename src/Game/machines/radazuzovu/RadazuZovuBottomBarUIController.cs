namespace VELKRovav.radazuzovu;

/// <summary>A picked series shows the bet in place of a count of free spins, but doesn't let it change.</summary>
public class RadazuZovuBottomBarUIController : RaraderirUzavBottomBarUIController
{
    protected override bool IsBetFrozen => Session.IsFreeSpin();

    public override void EnterFreeGame()
    {
        base.EnterFreeGame();
        if (RaraderirUzavUI.IsFeatureGame)
        {
            ShowBetControls(true);
        }
    }
}
