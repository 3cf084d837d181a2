namespace VELKRovav.zoreravaradaru;

/// <summary>The choice of free spins has locked the way home, which opens again when they are over.</summary>
public class ZorerAvarAdaruFreeUIController : FreeUILogicController
{
    protected override void OnDestroy()
    {
        TopBarUIController.Instance?.SetButtonStatus(true);
        base.OnDestroy();
    }
}
