/*
 * Pays out a finished series, one held symbol after another. Settle shows all of them together,
 * then the grand if the grid is full, and then walks the list: money goes to CollectMoney,
 * jackpots to ShowJackpot and performers to PlayFigure, each of which it waits for. The wins
 * gather in SpinTotalWinLabel, so the closing panel, which reads that total when it is created,
 * has to come after the last of them. Side games are told next, and Close ends the series.
 */
using System.Collections;
using System.Numerics;
using static VELKRovav.zedazazovar.ZedaZazovarAssets;

namespace VELKRovav.zedazazovar;

// How the held symbols of a series are collected: coins fly to the total, jackpots open a panel, and performers play.
public partial class ZedaZazovarRespinController
{
    private const string NoJackpot =
        "ZedaZazovarRespinController Settle JackpotWin can not find, JackpotWinList = {0}, type = {1}";

    private const int FullGrid = 9;
    private const float AppearSeconds = .5f;
    private const float EffectSeconds = 1;
    private const float FlightSeconds = .3f;
    private const float TotalSeconds = 4.5f;

    /// <summary>The first jackpot of a kind that the series has won.</summary>
    private static JackpotWin? FindJackpotWin(List<JackpotWin> list, string type)
    {
        // The names come in lower case and the enum's are upper case, so "grand" becomes GRAND. A
        // known type that wasn't won gives null without this error.
        if (Enum.TryParse(type.ToUpperInvariant(), out JackpotType tier))
        {
            return list.Find(win => win.jackpotType == tier);
        }
        LumexDebug.LogErrorFormat("ZedaZazovarRespinController FindJackpotWin type is not in JackpotType Define, type "
            + "= {0}", type);
        return null;
    }

    private static GameObject? CreatePtc(string ptcName, GameObject? parent)
    {
        var created = Create(ptcName, parent);
        if (created is not null)
        {
            created.Position = Vector2.Zero;
            ParticleManager.AddParticle(created, 0).Play();
        }
        return created;
    }

    private IEnumerator Settle(List<ZedaZazovarFeature> featureList)
    {
        var jackpots = Session.SpinResultList!.jackpotWinList;
        featureList.ForEach(feature => PlayAppear(feature));
        PlaySound("feature_lands");
        // Long enough for the appear animations of .5 seconds to end before they are played again
        // one by one.
        yield return Wait.Seconds(.7f);
        // The grand belongs to no single symbol, so it is paid here, before the loop.
        if (featureList.Count >= FullGrid)
        {
            // The bet may be too low for it.
            if (FindJackpotWin(jackpots, "grand") is { } grand)
            {
                yield return ShowJackpot(grand);
            }
            else
            {
                LumexDebug.LogFormat(NoJackpot, string.Join(", ", jackpots), "grand");
            }
        }
        foreach (var feature in featureList)
        {
            var symbol = PlayAppear(feature);
            PlaySound("respin_settle");
            CreatePtc("ptc_respin_collect_item", symbol)?.Destroy(EffectSeconds);
            yield return Wait.Seconds(.3f);
            // Money carries its own value; a jackpot's amount comes from the result's list, and a
            // performer's win from the game played.
            if (feature.type == FeatureType.money)
            {
                yield return CollectMoney(symbol, feature.Value);
            }
            else
            {
                yield return Wait.Seconds(.3f);
                if (!feature.IsJackpot())
                {
                    yield return PlayFigure(feature.type);
                }
                else if (FindJackpotWin(jackpots, feature.type.ToString()) is { } win)
                {
                    yield return ShowJackpot(win);
                }
                else
                {
                    LumexDebug.LogErrorFormat(NoJackpot, string.Join(", ", jackpots), feature.type);
                    // Nothing was opened, so there is nothing to remove or wait for.
                    continue;
                }
            }
            // While a performers' game is the Instance, the reels hand their stops to it, so it
            // has to be gone before the next symbol.
            ZedaZazovarFeatureBase.Instance?.GameObject.DestroyNow();
            yield return Wait.Seconds(.5f);
        }
        var panel = ZedaZazovarRespinCollect.CreateRespinCollect();
        UserCoinsLabel.Instance?.AddCoins(SpinTotalWinLabel.Instance?.TotalWins ?? 0, TotalSeconds, 0, false);
        // Without a panel the wait ends at once. IsOver is set by the panel's button, and the
        // panel is removed here, not by itself.
        yield return Wait.While(() => panel != null && !panel.IsOver);
        panel.OrNull()?.GameObject.DestroyNow();
        yield return TellSideGames();
        Close();
    }

    /// <summary>The chain tells them of every other series, but this one runs without it.</summary>
    private static IEnumerator TellSideGames()
    {
        (Session._IsInRespin, Session.ReSpinLeft) = (true, 0);
        // The session must already say that a respin has ended with none left, as the listeners
        // are told now. Needs at least one result in the list.
        AnimationChain.Tell(AnimationChain.AC_OnRespinStatementFinished, Session.SpinResultList!.resultList[^1]);
        yield return Wait.While(() => OpenMachine.IsPopupOpen);
    }

    private GameObject? PlayAppear(ZedaZazovarFeature feature)
    {
        // A cell without a picture gives null, and the effects are then created without a parent.
        if (respinRotationController.GetItemImage(feature.Pos) is not { } symbol)
        {
            return null;
        }
        SymbolAnimationBuilder.BuildSymbolApperAnimation(symbol)?.Play(AppearSeconds, 0, 1);
        return symbol.Image.GameObject;
    }

    private static IEnumerator CollectMoney(GameObject? symbol, long value)
    {
        var total = BottomBar?.label_total_win.GameObject;
        var tail = CreatePtc("ptc_respin_collect_tail", symbol);
        // The flight takes as long as the wait below, so the tail is removed on arrival.
        tail?.MoveWorldTo(total?.WorldPosition ?? default, FlightSeconds);
        yield return Wait.Seconds(FlightSeconds);
        tail.OrNull()?.Destroy();
        if (total is not null && CreatePtc("ptc_respin_collect_total_win", total) is { } light)
        {
            CollectFlash.LayBehind(total, light);
            light.Destroy(EffectSeconds);
        }
        // The label shows the coins and the session books them; both need the same value.
        SpinTotalWinLabel.Instance?.AddCoins(value, 1, 0);
        Session.AddBonusCoins(value);
        yield return Wait.Seconds(1);
    }

    private static IEnumerator ShowJackpot(JackpotWin win)
    {
        yield return JackpotMoment.Show(win.jackpotType, win.coins);
        var panel = ZedaZazovarJackpotCollect.CreateJackpotCollect(win);
        // The button destroys the panel after its closing time, and that ends the wait.
        yield return Wait.While(() => panel != null);
    }

    private static IEnumerator PlayFigure(FeatureType type)
    {
        var game = ZedaZazovarFeatureBase.CreateFeature(type);
        // The game ends the wait by being destroyed. Only then is the animation chain stopped and
        // the music volume set, so neither disturbs the game.
        yield return Wait.While(() => game != null);
        AnimationChain.GetInstance()?.Stop();
        RovavMusicPlayer.Instance?.SetMusicVolumn();
    }
}
