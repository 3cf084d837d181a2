using System.Globalization;

namespace VELKRovav.vovafravo;

/// <summary>A big win that shows a spin's own coins before the letter game, and that game's prize after it.</summary>
public class VovaFravoBigWinPlayerV2 : BigWinAnimationPlayerV2
{
    public override long GetWinCoins() => spinResult!.WinsWithoutBonus;

    public override void SetBaseValue(Text text)
    {
        base.SetBaseValue(text);
        if (spinResult is VovaFravoSpinResult { jackpotGameAddCoins: true } prize)
        {
            long total = Session.IsFreeSpin() ? Session.TotalWins : prize.TotalWins;
            text.Value = (total - prize.bonus_wins).ToString(CultureInfo.InvariantCulture);
        }
    }
}
