/*
 * Pays out a respin series that has ended. PlayAnimationCoroutines puts the series and the ordered
 * fish into fields that BonusAddMultiple and CollectBonus read, so it has to fill them first. With
 * a wheel result, the strip runs and its multiplier is drawn on the fish before they are
 * collected. Then the scene changes, the reels that started the series return, and the helper's
 * record of the series is emptied for the next one.
 */
using System.Collections;
using System.Globalization;
using System.Numerics;

namespace VELKRovav.duvidazodor;

/// <summary>
/// Rolls the strip of prizes for full reels, multiplies the fish by it, and counts them into the total one by one.
/// </summary>
public class DuvidazOdorRespinSettlementPlayer : RespinSettlementPlayer
{
    private DuvidazOdorSpinResultList _series = null!;
    private List<BonusFeature> _fish = [];

    public override bool IsReady() => Session.IsLastRespin();

    public override IEnumerator PlayAnimationCoroutines()
    {
        RovavMusicPlayer.Instance?.Stop();
        RovavSoundPlayer.Instance?.Play("respin_end");
        yield return Wait.Seconds(3);
        var helper = DuvidazOdorHelper.Instance!;
        _series = DuvidazOdorSpinResultList.Current!;
        _fish = helper.bonusFeaturesList.InPayingOrder();
        DuvidazOdorPlayBarUIController.Instance?.EndRespin();
        if (_series.wheelResult is { } prize)
        {
            yield return CreateWheel(prize);
            yield return BonusAddMultiple(prize.multiplier);
        }
        yield return CollectBonus(_series.wheelResult?.multiplier ?? 1);
        yield return Wait.Seconds(2);
        // SwitchScene comes back after 1.15 seconds, while its cover lives for 1.46. The reels and
        // the scenery are swapped right after it, without a wait, so that the cover still hides
        // the change.
        yield return DuvidazOdorHelper.SwitchScene();
        if (helper.respinHitResult is { } trigger)
        {
            UILogicController.Instance?.SwitchToClassicRotation(trigger);
        }
        // The helper outlives the series, so fish left in its list would be paid again with the
        // next one.
        helper.bonusFeaturesList.Clear();
        helper.respinHitResult = null;
        helper.DestoryBackgroud();
        // DestoryBackgroud has brought back the base scenery, so a series within free spins needs
        // its own background and music again.
        if (Session.IsFreeSpin())
        {
            yield return Wait.Seconds(.64f);
            helper.SetFreeBackground();
            RovavMusicPlayer.Instance?.PlayFreeBGM();
        }
        IsSettlementFinished = true;
    }

    /// <summary>
    /// Looks in the rotation that is on screen now, so it has to be used before the classic reels
    /// return.
    /// </summary>
    private static ItemImage? GetSymbol(BonusFeature feature) =>
        RotationController.Instance?.GetItemImage(feature.position);

    private static IEnumerator CreateWheel(WheelResult prize)
    {
        var wheel = DuvidazOdorAssets.Create("wheel_panel", PlayBarUIController.Instance?.basePanel)
            .Add<DuvidazOdorWheelController>();
        wheel.SetWheelResult(prize);
        yield return Wait.Until(() => wheel == null || wheel.IsFinished);
    }

    /// <summary>
    /// Changes only what the symbols show. A fish of 500 coins reads 1000 at a multiplier of 2, but
    /// the feature keeps its 500, and CollectBonus multiplies them itself.
    /// </summary>
    private IEnumerator BonusAddMultiple(int multiplier)
    {
        foreach (var feature in _fish)
        {
            if (GetSymbol(feature)?.Image.GameObject is not { } symbol)
            {
                continue;
            }
            DuvidazOdorAssets.PlaySound("respin_bonus_double", symbol);
            if (DuvidazOdorAssets.AddEffect("fanbei_zhadian_1", symbol, 1.2f) is not null)
            {
                yield return Wait.Seconds(.1f);
            }
            if (feature.type == TwinFish.CoinsType)
            {
                BonusLabels.DrawCoins(symbol, feature.GetCoins() * multiplier,
                    DuvidazOdorAssets.GetPrefab("bonus_text_2"));
            }
            else
            {
                string key = "base__respin__jackpot_double_x" + multiplier.ToString(CultureInfo.InvariantCulture);
                DuvidazOdorAssets.AddPicture(key, symbol, new Vector2(0, -35));
            }
            yield return Wait.Seconds(.5f);
        }
    }

    private IEnumerator CollectBonus(int multiplier)
    {
        foreach (var feature in _fish)
        {
            long coins = feature.GetCoins();
            if (feature.type != TwinFish.CoinsType && feature.GetJackpot() is { } tier)
            {
                // A jackpot fish is paid from the series' list of jackpots, which gives 0 for a
                // tier that isn't in it.
                coins = _series.GetJackpotCoins(tier);
                yield return JackpotMoment.Show(tier, coins * multiplier);
                JackPotUIController.instance?.ResetJackpot(tier);
            }
            if (GetSymbol(feature)?.Image.GameObject is { } symbol)
            {
                DuvidazOdorAssets.PlaySound("collect_bonus_coins", symbol);
                yield return BonusFlyCoins(symbol);
            }
            // This stands outside the check for the symbol, so a fish without a picture is still
            // counted.
            SpinTotalWinLabel.Instance?.AddCoins(coins * multiplier, .5f, 0);
            yield return Wait.Seconds(.6f);
        }
    }

    private static IEnumerator BonusFlyCoins(GameObject symbol)
    {
        const float flight = .234f;
        if (SpinTotalWinLabel.Instance?.GameObject is not { } total)
        {
            yield break;
        }
        if (DuvidazOdorAssets.AddEffect("jiesuanfeijinbi_tuowei", symbol) is { } trail)
        {
            // Its cell would cut it off.
            CollectFlash.LayBehind(total, trail);
            trail.MoveWorldTo(total.WorldPosition, flight);
            yield return Wait.Seconds(flight);
            // The trail fades for .4 seconds after its arrival, while the burst at the total
            // already plays.
            trail.Destroy(.4f);
        }
        CollectFlash.LayBehind(total, DuvidazOdorAssets.AddEffect("jiesuanjinbi_zhadian", total, .5f));
    }
}
