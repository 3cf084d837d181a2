namespace VELKRovav.revorareve;

/// <summary>Spins by the common rules, and sees to it that the ladders' growth outlasts the game.</summary>
public class RevoRarEveThemeController : ThemeController
{
    protected override void OnStart()
    {
        base.OnStart();
        if (Session.GetJackpotInfo() is RevoRarEveJackpotInfo ladders)
        {
            MachineSaver.Add(ladders.Save);
        }
    }
}
