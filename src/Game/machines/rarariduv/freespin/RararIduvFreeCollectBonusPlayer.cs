/*
 * Pays out the bonus symbols of a free spin one after another. The prizes are paired with their
 * symbols on the reels and sorted, all found symbols light up together, and then each prize shows
 * its jackpot panel, if any, and sends a ball to the total. The coins are credited when the ball
 * lands, not when it starts.
 */
using System.Collections;
using static VELKRovav.rarariduv.RararIduvSymbols;

namespace VELKRovav.rarariduv;

/// <summary>The bonus symbols of a free spin light up, and each one's prize flies into the total.</summary>
public class RararIduvFreeCollectBonusPlayer : SpecialFeaturePlayer
{
    private const float FlightSeconds = .5f;

    /// <summary>
    /// The type test here is what lets PlayAnimationCoroutines cast spinResult without a check.
    /// </summary>
    public override bool IsReady() =>
        Session.IsFreeSpin() && spinResult is RararIduvSpinResult { free_bonus_wins: > 0 };

    public override IEnumerator WaitForSecond()
    {
        yield break;
    }

    public override IEnumerator PlayAnimationCoroutines()
    {
        yield return Wait.Seconds(1);
        // Columns go from left to right and, within a column, rows in rising order. A prize whose
        // symbol isn't found stays in the list with null.
        var prizes = ((RararIduvSpinResult)spinResult!).bonus_feature
            .OrderBy(bonus => bonus.position.Column).ThenBy(bonus => bonus.position.Row)
            .Select(bonus => (Bonus: bonus, Symbol: RotationController.Instance?.GetItemImage(bonus.position)))
            .ToList();
        List<ItemImage> symbols = [.. prizes.Select(prize => prize.Symbol).OfType<ItemImage>()];
        symbols.ForEach(LightUp);
        RovavSoundPlayer.Instance?.Play("free_bonus_collect_pre_ani", symbols.LastOrDefault()?.Image.GameObject);
        yield return Wait.Seconds(1);
        foreach (var (bonus, symbol) in prizes)
        {
            long coins = RararIduvPrizes.GetValue(bonus, spinResult.JackpotWinList);
            yield return RararIduvPrizes.OpenJackpotCollectPanel(bonus, coins);

            // A prize that no symbol shows must reach the total all the same.
            MoveTo(symbol?.Image.GameObject ?? RararIduvPrizes.Total, coins);
            // Longer than the flight of half a second, so a ball has time to land before the next
            // prize starts or the music returns to its volume.
            yield return Wait.Seconds(1);
        }
        RovavMusicPlayer.Instance?.ResumeMusicVolumn();
    }

    private static void LightUp(ItemImage symbol)
    {
        string size = symbol.Item.symbol.ItemID == GiantBonusId ? "2" : "";
        symbol.Image.GameObject.FindFigure().PlayThenLoop("bonus_free_chufa" + size, $"bonus_loop{size}_dyz");
    }

    /// <summary>
    /// Given the total itself as the symbol, the ball has no way to go, but its end still credits
    /// the coins.
    /// </summary>
    private static void MoveTo(GameObject symbol, long coins)
    {
        RararIduvPrizes.Take(symbol).Destroy(2);
        var ball = symbol.AddEffect("feiqiu", 0).MovedUnder(RararIduvHelper.Instance!.TopView);
        ball.MoveWorldTo(RararIduvPrizes.Total.WorldPosition, FlightSeconds).OnDone(() =>
        {
            ball.Destroy();
            RararIduvPrizes.Credit(coins, "free_bonus_collect_feedback");
        });
    }
}
