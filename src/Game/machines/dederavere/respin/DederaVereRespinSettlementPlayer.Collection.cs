/*
 * Pays out a finished respin series on screen and returns to the game it came from.
 * RespinStatement runs the steps one after another, and each relies on the last: the boost is
 * shown on the symbols before their values fly into the total. Boost and Held are read anew at
 * each use, so the meters and the list of held symbols must stay untouched until ChangeThemeState
 * clears them.
 */
using System.Collections;
using System.Numerics;

namespace VELKRovav.dederavere;

// The end of a series: the grand jackpot, the boost, each value, the total, and the way back.
public partial class DederaVereRespinSettlementPlayer
{
    /// <summary>
    /// It is 1 when no symbol has raised the meter, so multiplying by it is always possible.
    /// </summary>
    private static int Boost => DederaVereMeter.Boost.Value;

    /// <summary>The held bonus symbols from left to right, each column from its top.</summary>
    private static IEnumerable<BonusFeature> Held => Helper.respin_Bonus_Features.Values
        .OrderBy(feature => feature.position.Column).ThenByDescending(feature => feature.position.Row);

    private static IEnumerable<JackpotWin> WinsOf(JackpotType type) =>
        Session.SpinResultList?.jackpotWinList.Where(win => win.jackpotType == type) ?? [];

    private IEnumerator RespinStatement()
    {
        yield return ShowGrandJackpotPanel();
        yield return CollectAllBonusBoost();
        yield return CollectBonusOneByOne();
        yield return Wait.Seconds(.5f);
        yield return Helper.ShowPopup("respin_spin_end", LinkRovavClasses.Current.GetRespinEndPopup());
        RovavSoundPlayer.Instance?.Play("19_Transitions");
        yield return Wait.Seconds(1);
        // This isn't awaited. The settlement counts as finished only when the fire calls
        // ChangeThemeState.
        StartRoutine(Helper.Fire_ZC(ChangeThemeState));
    }

    /// <summary>A grand that a full grid has won lies on no symbol, so no flight brings it into the total.</summary>
    private static IEnumerator ShowGrandJackpotPanel()
    {
        bool isOnSymbol = Held.Any(feature => feature.GetJackpot() == JackpotType.GRAND);
        foreach (var win in WinsOf(JackpotType.GRAND))
        {
            yield return Wait.Seconds(.5f);
            yield return Helper.JackpotPopupOpen(win.coins, JackpotType.GRAND);
            // A grand that lies on a symbol adds 0 here, because CollectBonusOneByOne adds it
            // later, with the boost. One from a full grid is added now, as it stands.
            SpinTotalWinLabel.Instance?.AddCoins(isOnSymbol ? 0 : win.coins, 1, 0);
            yield return Wait.Seconds(1);
        }
    }

    private static IEnumerator CollectAllBonusBoost()
    {
        // A factor of 1 would change no value, so the whole show is skipped.
        if (Boost == DederaVereMeter.Boost.First)
        {
            yield break;
        }
        yield return ShowBoost();
        foreach (var feature in Held)
        {
            ApplyBoost(feature, CellOf(feature));
        }
        RovavSoundPlayer.Instance?.Play("27_doublesoundFK", Helper.Sound_3);
        yield return Wait.Seconds(1);
    }

    /// <summary>The factor leaves its meter, grows in the middle of the screen and fades.</summary>
    private static IEnumerator ShowBoost()
    {
        var stage = SpineAnimation.CreateSpineItem("multi_bg", Helper.TopView!, loop: false)!.GameObject;
        stage.SetAsLastSibling();
        var factor = SpineAnimation.CreateSpineItem($"blue_collect_{Boost}", stage, loop: false)!.GameObject;
        (factor.WorldPosition, factor.Scale) =
            (dederaVereRUC.FindMeter(DederaVereMeter.Boost).WorldPosition, new Vector2(.5f));
        factor.MoveTo(Vector2.Zero, 1);
        factor.ScaleTo(Vector2.One, 1);
        // The factor has already taken its starting place from the meter, so this must not move
        // further up.
        dederaVereRUC.DestoryBlueAndPink();
        yield return Wait.Seconds(2);
        Painter.FadeOutSelf(factor, 2);
        // The stage has to last until the fade of two seconds is over, since the factor is its
        // child and goes with it.
        yield return Wait.Seconds(2);
        stage.Destroy();
    }

    private static void ApplyBoost(BonusFeature feature, ItemImage cell)
    {
        var symbol = cell.Image.GameObject;
        cell.GetFigure()?.SetAnimation(0, "bonus_end", false);
        // A jackpot shows a badge and no amount, so the factor is written beneath it, such as X 3.
        // A coin symbol gets its new amount instead: 500 with a boost of 3 becomes 1500.
        if (symbol.FindChild("bonus_jackpot") is { } badge)
        {
            badge.Position = new Vector2(0, 16);
            var factor = Helper.Copy("bonus_boost_text", symbol);
            (factor.Get<Text>()!.Value, factor.Position) = ($"X {Boost}", new Vector2(0, -20));
        }
        else
        {
            // This changes only the picture. The feature keeps its plain coins, and
            // CollectBonusOneByOne multiplies them again for the total.
            Helper.DrawCoinsFeature(cell.Image, Painter.FormatDigit((ulong)(feature.GetCoins() * Boost), false));
        }
        Helper.ShowEffect("up_blue_boom", symbol);
    }

    private IEnumerator CollectBonusOneByOne()
    {
        var label = SpinTotalWinLabel.Instance!;
        foreach (var feature in Held)
        {
            long coins = Boost * feature.GetCoins();
            if (feature.GetJackpot() is { } jackpot)
            {
                yield return Wait.Seconds(.3f);
                // For a jackpot the amount comes from the session's list of wins and replaces the
                // symbol's own coins. A win of 10000 with a boost of 2 gives 20000; without a win
                // of that type it is 0.
                coins = Boost * (WinsOf(jackpot).FirstOrDefault()?.coins ?? 0);
                yield return Helper.JackpotPopupOpen(coins, jackpot, Boost);
            }
            yield return Wait.Seconds(.5f);
            RovavSoundPlayer.Instance?.Play("respin_bonus_collect");
            yield return Tail("up_red_tail", CellOf(feature), label.GameObject);
            // The flight is played even for 0 coins, but then the total gives no feedback.
            if (coins > 0)
            {
                StartRoutine(PlayCollectFeedback());
                label.AddCoins(coins, .2f, 0);
            }
            RovavSoundPlayer.Instance?.Play("29_RespinCollectFK", Helper.Sound_3);
        }
    }

    /// <summary>
    /// Called from within the fire. The meters and the held symbols are cleared only now, when
    /// nothing more has to be collected, and the finished flag comes last, so that whoever reads it
    /// finds the change done.
    /// </summary>
    private void ChangeThemeState()
    {
        DederaVereMeter.ResetBoth();
        LinkThemeController.Instance!.ReturnFromRespins();
        Helper.ClearBonusList();
        DederaVerePlayBarUIController.Instance?.CloseOrOpen(true);
        IsSettlementFinished = true;
    }
}
