/*
 * Settles a respin series after its last respin: it walks through the play bar's held bonuses in
 * list order and shows each one's worth, either as coins added to the total or as a jackpot scene.
 * The play bar owns that list, and its EndRespin destroys the copies and clears it, so the call
 * has to stay behind the loop.
 */
using System.Collections;

namespace VELKRovav.zazodezuviduvoz;

/// <summary>
/// Collects the held bonus symbols one by one: coins fly into the total, and each jackpot has its scene.
/// </summary>
public class ZazodezuViduvozRespinSettlementPlayer : RespinSettlementPlayer
{
    private const float FlightSeconds = .3f;
    private const float CountSeconds = .5f;
    private const float BonusSeconds = .7f;

    public override bool IsReady() => Session.IsLastRespin();

    public override IEnumerator Play()
    {
        if (!IsReady() || ZazodezuViduvozPlayBarUIController.Instance is not { } playBar)
        {
            yield break;
        }
        AnimationChain.GetInstance()?.SetAnimationState(GetAnimationState());
        RovavSoundPlayer.Instance?.Play("bonus_collect");
        playBar.BonusList.ForEach(held => ZazodezuViduvozAssets.Animate(held.Copy.Image, "bonus_settlement"));
        playBar.DestroyDark();
        yield return Wait.Seconds(1);
        foreach (var (copy, feature) in playBar.BonusList)
        {
            ZazodezuViduvozAssets.Animate(copy.Image, "bonus_one_by_one");
            if (feature.GetJackpot() is { } tier)
            {
                yield return Wait.Seconds(1);
                // The loop waits for the whole jackpot scene, whereas the flight of ordinary coins
                // runs beside it.
                yield return JackpotWinScene.Play(GameObject, GetJackpotCoins(tier), tier, spinResult);
                yield return Wait.Seconds(.5f);
            }
            else
            {
                StartRoutine(ShowCollectPar(copy.Image));
                RovavSoundPlayer.Instance?.Play("bonus_collect");

                // The label is shortened, so the amount is taken from the result.
                SpinTotalWinLabel.Instance?.AddCoins(feature.GetCoins(), CountSeconds, 0);
            }
            // Longer than the flight (.3) and the count (.5), which start together, so both are
            // over before the next symbol's turn. After a jackpot it adds to the pause above, 1.2
            // seconds in all.
            yield return Wait.Seconds(BonusSeconds);
        }
        playBar.EndRespin();
    }

    private static IEnumerator ShowCollectPar(Image image)
    {
        // The label is checked first, so no spark is made without a target. Leaving here drops
        // only the flight, since the caller adds the coins itself.
        if (SpinTotalWinLabel.Instance?.GameObject is not { } label
            || ZazodezuViduvozAssets.Emit("collect_line", image.GameObject)?.GameObject is not { } spark)
        {
            yield break;
        }

        // Under the symbol it would be cut off at the edge of the reels.
        CollectFlash.LayBehind(label, spark);
        spark.MoveWorldTo(label.WorldPosition, FlightSeconds);
        yield return Wait.Seconds(FlightSeconds);
        spark.DestroyNow();
        CollectFlash.LayBehind(label, ZazodezuViduvozAssets.Burst("collect_win", label));
    }

    /// <summary>
    /// Takes the first series win of this tier. A result of another type, or one without such a
    /// win, gives 0.
    /// </summary>
    private long GetJackpotCoins(JackpotType type) =>
        (spinResult as HoldSpinResult)?.SeriesJackpots.Find(win => win.jackpotType == type)?.coins ?? 0;
}
