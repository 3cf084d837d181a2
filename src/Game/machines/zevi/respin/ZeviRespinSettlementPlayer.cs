/*
 * Drives what follows each respin result: Play waits, strikes the result's new lightning symbols
 * one after another through ChangeFeatureLK, and then hands over to the base class. The payout in
 * Ani_ShowReSpinOneByOne walks the held features, first showing a jackpot or a framed symbol's
 * reel, then letting Collect add the amount to the total. The play bar holds the queue of prizes
 * and the flag for a resumed series, which ReturnToGame clears.
 */
using System.Collections;
using System.Numerics;

namespace VELKRovav.zevi;

/// <summary>
/// After each result of a series, lightning strikes its new lightning symbols. After the last, the series is paid.
/// </summary>
public class ZeviRespinSettlementPlayer : LinkRespinSettlementPlayer
{
    /// <summary>Where the next prize of the queue waits, from the middle of the reels.</summary>
    private static readonly Vector2 QueueFoot = new(0, 280);

    private static readonly Color Spent = new(.55f, .55f, .65f, 1);

    private static ZeviHelper Helper => ZeviHelper.Instance!;

    private static ZeviPlayBarUIController PlayBar => ZeviPlayBarUIController.Instance!;

    /// <summary>
    /// A series that is taken up at its last result has been rebuilt with that result's strikes done.
    /// </summary>
    private bool IsStruck => PlayBar.isExitrespin && spinResult == ThemeControllerV2.Instance?._themeState?.spinResult;

    public override IEnumerator Play()
    {
        yield return Wait.Seconds(.5f);
        if (spinResult is ZeviSpinResult result && Session.IsInRespin() && !IsStruck)
        {
            yield return ChangeFeatureLK(result.GetLkFeature());
        }
        yield return base.Play();
    }

    public override IEnumerator ShowRespinEndPopup(long total_coins) => Helper.ShowPopup(
        "respin_spin_end", LinkRovavClasses.Current.GetRespinEndPopup(), popup =>
            ((ZeviRespinEndPopup)popup).Init(total_coins));

    protected override IEnumerator ShowJackpot(JackpotType type) => Helper.ShowJackpot(GetJackpotCoins(type), type);

    protected override IEnumerator Ani_ShowReSpinOneByOne()
    {
        // The loop stays open across many frames, so no feature may be added to or removed from
        // the list until it ends.
        foreach (var feature in Helper.BonusFeatureList)
        {
            var jackpot = feature.GetJackpot();
            long coins = jackpot is { } type ? GetJackpotCoins(type) : feature.GetCoins();
            // A framed symbol shows its prize on its own reel, a jackpot included, so the jackpot
            // popup opens only for the other kinds.
            if (feature.type == ZeviBonusKind.FramedType)
            {
                yield return ChangeWBFeature(feature, coins, jackpot ?? JackpotType.NONE);
            }
            else if (jackpot is { } won)
            {
                yield return ShowJackpot(won);
            }
            yield return Wait.Seconds(.2f);
            yield return Collect(feature, coins);
        }
        yield return Wait.Seconds(.5f);
    }

    /// <summary>The end popup has brought the clouds already.</summary>
    protected override IEnumerator Cover()
    {
        yield break;
    }

    protected override void ReturnToGame()
    {
        // Left set, the flag would let IsStruck skip strikes in a later series.
        PlayBar.isExitrespin = false;
        base.ReturnToGame();
    }

    private static IEnumerator ChangeFeatureLK(List<BonusFeature> bonusFeatures)
    {
        foreach (var feature in bonusFeatures)
        {
            Helper.ChangeFeatureLk(feature);
            // Only the stored queue loses its first prize here; the visible lists move up half a
            // second later.
            PlayBar.RemoveLightningList();
            // Positions count from zero but the animations' names from one: row 0, column 2 plays
            // "1_3".
            string cell = $"{feature.position.Row + 1}_{feature.position.Column + 1}";
            var strike = SpineAnimation.CreateSpineItem(cell, PlayBar.view_2!.Parent!, loop: false)?.GameObject;
            strike?.Position = QueueFoot;
            strike?.SetAsLastSibling();
            yield return Wait.Seconds(.5f);
            PlayBar.ZeviLightningListMove(1.5f);
            // Outlasts the 1.5 seconds given to the move, so the next strike begins .3 seconds
            // after it; each strike takes 2.3 seconds in all.
            yield return Wait.Seconds(1.8f);
            strike?.Destroy();
        }
    }

    private static IEnumerator ChangeWBFeature(BonusFeature bonusFeature, long coins, JackpotType type)
    {
        // Without such a reel only the show is skipped; the caller still collects the coins.
        if (ZeviHelper.FindSymbol(bonusFeature)?.GetInChildren<ZeviSmallBonus>().FirstOrDefault() is { } reel)
        {
            yield return reel.ChangeBig(coins, type);
        }
    }

    /// <summary>The symbol and the total flash together, and the symbol loses its light.</summary>
    private static IEnumerator Collect(BonusFeature feature, long coins)
    {
        GameObject? onSymbol = null, onTotal = null;
        if (ThemeControllerV2.Instance?.rotationController?.GetItemImage(feature.position) is { } symbol)
        {
            symbol.GetFigure()?.SetAnimation(0, ZeviBonusKind.Of(symbol.Image).Collected, true);
            symbol.GetFigure()?.ColorTo(Spent, .5f);
            onSymbol = Flash("bonus_collect_respin", symbol.Image.GameObject, "respin_bonus_collect");
            // Created on the symbol to get its place, then moved to the top view to be drawn
            // there. It no longer goes away with the symbol, hence the Destroy below.
            onSymbol?.SetParent(Helper.TopView, keepWorldPlace: true);
        }
        if (SpinTotalWinLabel.Instance is { } total)
        {
            onTotal = Flash("win_collect_respin", total.GameObject, "respin_bonus_collect_feedback");
            CollectFlash.LayBehind(total.GameObject, onTotal);
            total.AddCoins(coins, .2f, 0);
        }
        yield return Wait.Seconds(.5f);
        onTotal?.Destroy();
        onSymbol?.Destroy();
    }

    private static GameObject? Flash(string animation, GameObject place, string sound)
    {
        RovavSoundPlayer.Instance?.Play(sound, place);
        return SpineAnimation.CreateSpineItem(animation, place, loop: false)?.GameObject;
    }
}
