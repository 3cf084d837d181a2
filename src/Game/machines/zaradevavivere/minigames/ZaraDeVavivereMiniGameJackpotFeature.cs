/*
 * Celebrates a jackpot won in a mini spin: the step is ready when the spin's result carries a
 * jackpot win, then it shows the jackpot moment and opens the collect panel of that game. The
 * jackpot is reset by that panel when the player collects, not here.
 */
using System.Collections;

namespace VELKRovav.zaradevavivere;

/// <summary>A mini spin has won the jackpot of its game.</summary>
public class ZaraDeVavivereMiniGameJackpotFeature : ZaraDeVavivereFeatureStep
{
    private ZaraDeVavivereJackpotWin? Win => (spinResult as ZaraDeVavivereSpinResult)?.jackpotWin;

    /// <summary>The art names the games after what their wilds multiply by.</summary>
    public static string GetResourceName(ZaraDeVavivereJackpotType type) => type switch
    {
        ZaraDeVavivereJackpotType.classic_1 => "game_1",
        ZaraDeVavivereJackpotType.classic_2 => "game_2",
        ZaraDeVavivereJackpotType.classic_3 => "game_3",
        ZaraDeVavivereJackpotType.classic_4 => "game_5",
        _ => "game_10",
    };

    public override bool IsReady() => Win is not null;

    public override IEnumerator PlayAnimationCoroutines()
    {
        yield return Wait.Seconds(.5f);
        yield return Wait.RealSeconds(1);
        yield return JackpotMoment.Show(Win!.jackpot_type, Win.jackpot_coins);
        // For classic_4 this opens jackpot_game_5, as the name follows the multiplier and not the
        // game's number.
        var panel = ZaraDeVavivereHelper.Open(
            "jackpot_" + GetResourceName(Win.jackpot_type)).Add<ZaraDeVavivereMiniGameCollect>();
        panel.Show(Win);
        yield return Wait.While(() => panel != null);
    }
}
