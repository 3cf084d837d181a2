/*
 * Runs after every respin and does its work in two stages. Grow raises the rewards held, adds the
 * new diamonds and lays the chains; it is skipped when a respin brings neither a corner nor a new
 * diamond. Settle follows on the last respin: it counts diamonds, then jackpots, into the total
 * label, offers the sum to the big win player and restores the columns. Both stages work on the
 * state held in Diamonds and on the layers of the play bar. IsSettlementFinished is set only after
 * them.
 */
using System.Collections;

namespace VELKRovav.vazovevudizur;

/// <summary>
/// After each respin the diamonds that joined the chain are taken in, and all grow. After the last one everything is
/// counted into the total, and the columns come back.
/// </summary>
public class VazovevuDizurRespinSettlementPlayer : RespinSettlementPlayer
{
    private const string Tail = "bonus_respin_cillect_tail";
    private const float FlySeconds = .5f;

    /// <summary>Of the music that ends a series.</summary>
    private const float MusicSeconds = 5.3f;

    private VazovevuDizurSpinResult result = null!;

    private static VazovevuDizur Diamonds => VazovevuDizur.Instance!;

    private static VazovevuDizurPlayBarUIController PlayBar => VazovevuDizurPlayBarUIController.Instance!;

    private static SpinTotalWinLabel? Total => SpinTotalWinLabel.Instance;

    public override bool IsReady() => Session.IsInRespin();

    public override IEnumerator PlayAnimationCoroutines()
    {
        RovavMusicPlayer.Instance?.SetVolumn(1);
        result = (VazovevuDizurSpinResult)spinResult!;
        if (result.left_top_positions is not null || result.BonusFeatures.Count > 0)
        {
            yield return Grow();
        }
        if (Session.IsLastRespin())
        {
            yield return Settle();
        }
        IsSettlementFinished = true;
    }

    /// <summary>0 for a jackpot that the series hasn't won.</summary>
    public static long GetJackpotReward(JackpotType type) =>
        Session.SpinResultList?.jackpotWinList.Find(win => win.jackpotType == type)?.coins ?? 0;

    private IEnumerator Grow()
    {
        // Comes before the loop that adds the new cells, so the increase is applied to what was
        // held before this respin.
        Diamonds.IncreaseBonusReward();
        foreach (var feature in result.BonusFeatures)
        {
            TakeIn(feature.position);
            Diamonds.AddBonusReward(feature.position);
        }
        // Has to follow the loop, since the grounds are laid from the keys of bonusRewards and the
        // new cells must be among them.
        PlayBar.CreateBonusBg(Diamonds.bonusRewards.Keys);
        var bonuses = VazovevuDizur.FindBonuses(result);
        foreach (var corner in result.left_top_positions ?? [])
        {
            Diamonds.LockChain(LockFeature.Lock(bonuses, corner), true, null);
        }
        foreach (var ring in LockFeature.CenterChain(bonuses))
        {
            Diamonds.LockChain(ring, false, null);
        }
        yield return Wait.Seconds(.5f);
        // A full grid skips this text here; CelebrateFullScreen shows one of its own.
        if (!VazovevuDizur.IsFullScreen(result))
        {
            yield return Wait.Seconds(1);
            yield return Diamonds._DisplayBonusText();
        }
    }

    /// <summary>Lets the diamond beat with the others.</summary>
    private static void TakeIn(Position cell)
    {
        if (FindCell(cell)?.Find(VazovevuDizur.NameOf(cell)) is not { } bonus)
        {
            return;
        }
        if (VazovevuDizur.Act(bonus, "respin_loop_red", loop: true)?.GetTrack(0) is { } loop
            && Diamonds.track is { } beat)
        {
            // Starts the new loop at the point the others have reached: if they are at .3 seconds,
            // so is this one. Without a shared track it keeps its own time.
            loop.Time = beat.Time;
        }
        bonus.SetParent(PlayBar.bonus_parent, keepWorldPlace: true);
    }

    private static GameObject? FindCell(Position cell) =>
        RotationController.Instance?.GetItemImage(cell.Column,
            RovavClasses.GetDefault()!.GetCellRow(cell.Row))?.Image.GameObject;

    /// <summary>
    /// The order matters: the collecting steps read the rewards, tokens and pictures that
    /// BringColumnsBack clears.
    /// </summary>
    private IEnumerator Settle()
    {
        RovavMusicPlayer.Instance?.Stop();
        RovavSoundPlayer.Instance?.Play("respin_end");
        // Not waited for, so the light runs beside the music while the next line waits the same
        // 5.3 seconds.
        StartRoutine(Diamonds.Shine(MusicSeconds));
        yield return Wait.Seconds(MusicSeconds);
        if (VazovevuDizur.IsFullScreen(result))
        {
            yield return CelebrateFullScreen();
        }
        yield return CollectBonus();
        yield return CollectJackpot();
        yield return Wait.Seconds(1);
        yield return GameObject.Add<VazovevuDizurRespinSettlementBigWinPlayer>()
            .Play(Session.SpinResultList!.TotalWins);
        BringColumnsBack();
        yield return Wait.Seconds(1);
        if (Session.IsFreeSpin())
        {
            RovavMusicPlayer.Instance?.PlayFreeBGM();
        }
        RovavMusicPlayer.Instance?.SetVolumn(1);
    }

    private static IEnumerator CelebrateFullScreen()
    {
        if (PlayBar.basePanel is { } plane
            && ParticleManager.AddParticle(VazovevuDizur.Prefix
                + "particles__prefabs__full_bonus_ptc", plane) is { } light)
        {
            light.Play();
            light.GameObject.Destroy(2);
            RovavSoundPlayer.Instance?.Play("respin_full_bonus_light", light.GameObject);
        }
        yield return Wait.Seconds(1);
        yield return Diamonds._DisplayFullBonusText();
        yield return Wait.Seconds(1);
    }

    private static IEnumerator CollectBonus()
    {
        // One diamond takes .7 seconds, .5 for the flight and .2 as a pause, so ten take about 7.
        // The sounds count from 1: index 0 plays red_1.
        foreach (var (index, cell) in Diamonds.GetDisplayOrder().Index())
        {
            var bonus = PlayBar.bonus_parent?.Find(VazovevuDizur.NameOf(cell));
            // If the picture is missing, the flight starts from the middle of the cell, turned
            // into world coordinates, and the coins are still counted.
            var place = bonus?.WorldPosition
                ?? PlayBar.basePanel!.ToWorld(VazovevuDizurPlayBarUIController.GetCellPlace(cell));
            string color = VazovevuDizur.ColorOf(bonus?.GetInChildren<Figure>().FirstOrDefault());
            var burst = VazovevuDizur.ShowFigure(PlayBar.TopView, "respin_collect_start_" + color, FlySeconds, place);
            burst?.Scale = PlayBar.basePanel!.Scale;
            // Runs when the heart arrives. The diamond is checked again then, as it may have been
            // destroyed during the flight.
            FlyToTotal(PlayBar.TopView, place)?.OnDone(() => VazovevuDizur.FindLabel(bonus.OrNull())?.ScaleTo(0, .3f));
            RovavSoundPlayer.Instance?.Play($"red_{index + 1}", FindCell(cell));
            yield return Wait.Seconds(FlySeconds);
            if (Total is { } total)
            {
                total.AddCoins(Diamonds.bonusRewards[cell], .25f, 0);
                CollectFlash.LayBehind(
                    total.GameObject, VazovevuDizur.ShowFigure(total.GameObject, "respin_win", .5f));
            }
            yield return Wait.Seconds(.2f);
        }
        yield return null;
    }

    private static IEnumerator CollectJackpot()
    {
        // The keys here are the token objects, unlike the dictionary of the same name in
        // VazovevuDizurRespinChangePlayer, which is keyed by cell.
        foreach (var (token, type) in Diamonds.JP_Dic)
        {
            yield return JackpotMoment.Show(type, GetJackpotReward(type));
            RovavSoundPlayer.Instance?.Play("jackpot_heart", token);
            VazovevuDizur.Act(token, "respin_collect_start_gold_jackpot");
            FlyToTotal(PlayBar.TopView, token.WorldPosition);
            yield return Wait.Seconds(FlySeconds);
            Painter.FadeOut(token, 1, includeInactive: true);
            Total?.AddCoins(GetJackpotReward(type), 2, 0);
            token.Destroy(1);
            VazovevuDizurJackpotUIController.Instance?.ResetJackpot(type);
            // Outlasts the fade and the removal of the token, 1 second each, before the next
            // jackpot is shown.
            yield return Wait.Seconds(3);
        }
    }

    /// <summary>
    /// Returns null when there is no total label or no figure, so callers must use the tween with a
    /// null check. The label is tested first, so no heart is created without a target.
    /// </summary>
    private static Tween? FlyToTotal(GameObject? layer, System.Numerics.Vector2 from)
    {
        if (Total?.GameObject is not { } label
            || VazovevuDizur.ShowFigure(layer, Tail, FlySeconds + .1f, from) is not { } heart)
        {
            // The figure is given a tenth of a second more than the flight, so that it still
            // exists when the flash is laid behind the label.
            return null;
        }
        return heart.MoveWorldTo(label.WorldPosition, FlySeconds)
            .OnDone(() => CollectFlash.LayBehind(label, heart));
    }

    private static void BringColumnsBack()
    {
        // Loaded without names, in place of the respin config, before the columns are switched
        // back.
        ThemeConfigPool.Instance.LoadThemeConfig();
        PlayBar.ClearBonusView();
        Diamonds.ClearRespinInfo();
        if (Diamonds.respin_hit_result is { } trigger)
        {
            // Shows the result that triggered the series, as VazovevuDizurRespinHitPlayer stored
            // it. Without one the rotation isn't switched.
            UILogicController.Instance?.SwitchToClassicRotation(trigger);
        }
        VazovevuDizur.ExitRespinBg();
    }
}
