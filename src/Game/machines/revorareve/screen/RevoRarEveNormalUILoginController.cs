namespace VELKRovav.revorareve;

/// <summary>The base game. Its side bar stays away while a wheel is still to be chosen.</summary>
public class RevoRarEveNormalUILoginController : NormalUILogicController
{
    public override void ShowSliderBar(SpinResult? result)
    {
        if (result is not { ChooseFreeSpin: > 0 })
        {
            base.ShowSliderBar(result);
        }
    }
}
