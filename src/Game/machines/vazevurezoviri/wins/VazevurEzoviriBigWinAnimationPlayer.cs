using System.Globalization;

namespace VELKRovav.vazevurezoviri;

public class VazevurEzoviriBigWinAnimationPlayer : BigWinAnimationPlayerV22
{
    private static VazevurEzoviriSpinResult Spin => VazevurEzoviriSpinResult.Current;

    /// <summary>A lantern bonus that is still to come stays a secret.</summary>
    public override long GetCoins() => Spin.bonus_spins is null ? base.GetCoins() : Spin.WinsWithoutBonus;

    /// <summary>A free game counts on from its total before this spin.</summary>
    public override void SetBaseValue(Text text)
    {
        if (Session.IsFreeSpin() && !Session.IsInRespin())
        {
            text.Value = (Session.TotalWins - Spin.TotalWins).ToString(CultureInfo.InvariantCulture);
        }
    }

    protected override long GetUncountedCoins() => VazevurEzoviriSpinResult.GetUncountedCoins(spinResult!);
}
