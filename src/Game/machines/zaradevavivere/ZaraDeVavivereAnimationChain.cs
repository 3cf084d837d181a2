using System.Collections;

namespace VELKRovav.zaradevavivere;

/// <summary>
/// Adds the mark towards the super game and the jackpots of the mini games, and celebrates no series as a whole.
/// </summary>
public class ZaraDeVavivereAnimationChain : AnimationChain
{
    /// <summary>The player knows by itself whether the jackpot symbols have won.</summary>
    public override IEnumerator Ani_ThemeJackPotWins(SpinResult spinResult) =>
        PlayStep(Classes.GetThemeJackpotPlayer(), spinResult);

    public override IEnumerator Ani_RespinBigWin(SpinResult spinResult)
    {
        ReportSeries(spinResult);
        yield break;
    }

    protected override IEnumerable<ChainStep> GetSteps(SpinResult spinResult)
    {
        foreach (var entry in base.GetSteps(spinResult))
        {
            if (entry.Step == Ani_BaseSeriesFeaturePlayer || entry.Step == Ani_Repsinend_V2)
            {
                continue;
            }
            yield return entry;
            if (entry.Step == Ani_ThemeJackPotWins)
            {
                yield return (SuperFreeRecordFeature, null);
            }
            else if (entry.Step == Ani_SpecialHitLineItems)
            {
                yield return (ZaraDeVavivereMiniGameJackpotFeature, null);
            }
        }
    }

    private IEnumerator SuperFreeRecordFeature(SpinResult result) =>
        PlayStep(typeof(ZaraDeVavivereRecordFreeCountPlayer), result);

    private IEnumerator ZaraDeVavivereMiniGameJackpotFeature(SpinResult result) =>
        PlayStep(typeof(ZaraDeVavivereMiniGameJackpotFeature), result);
}
