namespace VELKRovav.radazuzovu;

/// <summary>A picked series shows the bet in place of a count of free spins.</summary>
public class RadazuZovuBottomBarUIController : RaraderirUzavBottomBarUIController
{
    public override void EnterFreeGame()
    {
        base.EnterFreeGame();
        if (RaraderirUzavUI.IsFeatureGame)
        {
            ShowBetControls(true);
        }
    }
}
