/*
 * Adds effects and sounds to one column of the reels. Scatters and coins are handled apart:
 * scatters get a landing animation with an optional sound, while coins only add a landing sound
 * where the base class has none. The speed-up also sets off the mermaid on the play bar, which
 * calms her when the rotation stops.
 */
using System.Collections;
using VELKCom;

namespace VELKRovav.redevidurozud;

/// <summary>
/// A column whose scatters stay alive once they have landed, and whose coins ring as long as they can open the picks.
/// </summary>
public class RedevidUrozudClassicRotationUnit : ClassicRotationUnit
{
    private const int Coin = RedevidUrozudThemeConfigData.Coin;
    private const int CoinsToPick = 3;

    /// <summary>
    /// Starts both effects and ends at once, so whoever waits for this routine isn't held up by
    /// them.
    /// </summary>
    public override IEnumerator PlaySpeedUpAnimation()
    {
        RedevidUrozudPlayBarUIController.Instance?.SpeedUpMermaidAnimation();
        SpeedUpFrame.ShowParticles(this, "rovav__redevidurozud__animation__prefad__jiasu");
        yield break;
    }

    public override void PlayAppearAnimation()
    {
        foreach (var symbol in FindItemImageList(Constants.ITEM_SCATTER_ID))
        {
            // An empty scatter sound is taken to mean that the scatters can't win any more. The
            // symbol then lands silently but still goes on to its loop.
            bool canStillWin = !string.IsNullOrEmpty(helper.GetScatterSound(_SpinResult, GetColumn()));
            this.Land(symbol, canStillWin ? "scatter_appear" : null, "scatter_loop");
        }
    }

    public override string? GetLandSound(SpinResult spinResult) =>
        base.GetLandSound(spinResult) ?? (IsPlayGoldItemSound(spinResult, GetColumn()) ? "coins_item_drop" : null);

    public override string? GetFastStopLandSound(SpinResult spinResult) =>
        base.GetFastStopLandSound(spinResult) ?? (IsPlayFastStopGoldItemSound(spinResult) ? "coins_item_drop" : null);

    /// <summary>Whether the columns that still turn could make up the coins that are missing.</summary>
    public bool IsPlayGoldItemSound(SpinResult spinResult, int column)
    {
        int columns = spinResult.ItemList.Count;
        int landed = Enumerable.Range(0, column + 1).Count(each => spinResult.IsHaveItemInColumn(each, Coin));
        // Counts each column still turning as one possible coin. With five columns and coins in 0
        // and 2, column 2 gives 2 + 5 - 2 - 1 = 4, so it rings; a first coin in column 3 gives 1 +
        // 5 - 3 - 1 = 2 and stays silent.
        return spinResult.IsHaveItemInColumn(column, Coin) && landed + columns - column - 1 >= CoinsToPick;
    }

    public bool IsPlayFastStopGoldItemSound(SpinResult spinResult) =>
        spinResult.IsHaveItemInColumn(GetColumn(), Coin)
        && Enumerable.Range(0, spinResult.ItemList.Count - CoinsToPick)
            .Any(column => spinResult.IsHaveItemInColumn(column, Coin));
}
