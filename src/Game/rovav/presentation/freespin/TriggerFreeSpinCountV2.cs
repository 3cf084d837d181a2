namespace VELKRovav;

/// <summary>Announces a free game on the newer framework.</summary>
public class TriggerFreeSpinCountV2 : CountFreeSpinPanelManager
{
    public override void OnStartClick()
    {
        ThemeControllerV2.Instance?.BeginFreeGame();
        Close();
    }
}
