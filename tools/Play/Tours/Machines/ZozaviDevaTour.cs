using VELKRovav;

namespace Rovav.Play;

public sealed class ZozaviDevaTour : MachineTour
{
    /// <summary>The horse that the scatters let the player pick may hide a series in place of free spins.</summary>
    public override bool IsShowing => base.IsShowing || (Outcome == "freespin" && ThemeSession.Instance.IsInRespin());
}
