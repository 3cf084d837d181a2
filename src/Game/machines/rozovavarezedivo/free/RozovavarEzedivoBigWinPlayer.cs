using System.Globalization;
using Rovav.Engine;

namespace VELKRovav.rozovavarezedivo;

/// <summary>
/// A free game's total holds all mini wins of a spin from its reply on. A big win that is only a part of that spin
/// counts on from what the player has been shown, so that it gives nothing away.
/// </summary>
public class RozovavarEzedivoBigWinPlayer : BigWinAnimationPlayerV22
{
    public override void SetBaseValue(Text text)
    {
        if (Session.IsFreeSpin() && spinResult != Session.SpinResult && SpinTotalWinLabel.Instance is { } shown)
        {
            text.Value = shown.TotalWins.ToString(CultureInfo.InvariantCulture);
        }
        else
        {
            base.SetBaseValue(text);
        }
    }
}
