/*
 * Plays the bonus feature as one coroutine, from the cover over the reels to their return.
 * PlayAnimationCoroutines swaps the reels for the rotation board, turns it until it reports its
 * end, fires at the ring's stripes and hands over to Statement, which pays them one by one. The
 * running sum is kept in CountedWins of the spin result, not in this class. ReturnToGame comes
 * last, because it removes the collect panel and restores the ring and the music.
 */
using System.Collections;
using System.Numerics;

namespace VELKRovav.puppygrand;

/// <summary>The bonus feature: the board takes the place of the reels, and each of its fires pays a stripe.</summary>
public class PuppyGrandBonusFeaturePlayer : PuppyGrandBonusStep
{
    private const float GrandSeconds = 5;

    /// <summary>
    /// Added to the place of the reels, so reels at height 120 go to -4880 and keep their
    /// horizontal place.
    /// </summary>
    private static readonly Vector2 OutOfSight = new(0, -5000);

    private GameObject? respin_collect;

    private PuppyGrandBonusFeature Feature => puppyGrandSpinResult.bonusFeature;

    public override bool IsReady() => spinResult is PuppyGrandSpinResult { bonusFeature.IsHit: true };

    public override string GetSoundName() => "bonus_feature_start";

    public override void PlayAnimation()
    {
        RovavMusicPlayer.Instance?.ChangeMusicVolumn();
        base.PlayAnimation();
    }

    public override IEnumerator PlayAnimationCoroutines()
    {
        var reels = PuppyGrandAssets.BasePanel;
        // Read before the reels are moved, since the board, both covers and the collect panel are
        // placed by it and the reels return to it.
        var origin = reels.WorldPosition;
        PlaySystemThemeSiderBar.Current?.Hide();
        yield return PuppyGrandTransitionController.Cover(origin);

        var board = PuppyGrandAssets.CreateOverRing("jackpotrotation", origin)
            .Add<PuppyGrandJackpotRotationController>();
        reels.WorldPosition = origin + OutOfSight;
        board.SetResult(Feature.hitColumnList);
        RovavMusicPlayer.Instance?.PlaySpecialBGM("bgm_bonus_feature");
        yield return Wait.Seconds(2);
        yield return RespinRotation(board);

        Ring.SwitchHighSpeed(Feature.leftIndex, HighSpeedStopType.Left, 3, 5);
        // The ring spins for 5 seconds, so the board begins to fade half a second after that.
        yield return Wait.Seconds(5.5f);
        Painter.FadeOut(board.bg, 1);
        yield return Wait.Seconds(1);

        // The list is kept beyond the board's destruction, because the beams are destroyed only
        // after the statement.
        var beams = board.PlayShootFireAnimation();
        Ring.HideStripe(Feature.bonusList, PuppyGrandShootFireController.SHOOT_TIME);
        // One sound serves the whole volley, and an empty volley stays silent.
        if (beams is [var first, ..])
        {
            PuppyGrandAssets.Play("fire_shoot_blow", first);
        }
        yield return Wait.Seconds(PuppyGrandShootFireController.SHOOT_TIME);
        Painter.FadeOut(board, 1);
        yield return Wait.Seconds(1);
        board.GameObject.Destroy();
        yield return Statement(origin);

        RovavMusicPlayer.Instance?.ChangeMusicVolumn();
        PuppyGrandAssets.Play("bonus_feature_end");
        yield return Wait.Seconds(2);
        beams.ForEach(beam => beam.Destroy());
        yield return PuppyGrandTransitionController.Cover(origin);
        reels.WorldPosition = origin;
        ReturnToGame();
    }

    /// <summary>
    /// Starts a turn, waits until the board leaves the Started state, pauses for 2 seconds and
    /// checks again. A board that is already at End isn't turned.
    /// </summary>
    private static IEnumerator RespinRotation(PuppyGrandJackpotRotationController board)
    {
        while (board.rotationState != JackpotRotationState.End)
        {
            board.StartRotation();
            yield return Wait.While(() => board.rotationState == JackpotRotationState.Started);
            yield return Wait.Seconds(2);
        }
    }

    private IEnumerator Statement(Vector2 basePanelOriginPos)
    {
        var result = puppyGrandSpinResult;
        // The grand needs as many hit stripes as the board has columns. It is assigned and not
        // added, so it has to come before the loop: with a grand of 1000 and a first stripe of
        // 200, the label goes from 1000 to 1200.
        if (Feature.bonusList.Count == PuppyGrandJackpotRotationController.Columns)
        {
            result.CountedWins = result.GetJackpotWin("Grand");
            yield return ShowGrand(result.CountedWins);
        }

        respin_collect = PuppyGrandAssets.Create("respin_collect", PuppyGrandAssets.TopView, basePanelOriginPos);
        respin_collect.Scale = PuppyGrandAssets.BasePanel.Scale;
        var label = respin_collect.Part("label_win").Add<PuppyGrandAddCoins>();
        label.SetLabelCoins(result.CountedWins);
        Painter.FadeIn(respin_collect, 1, 1);
        yield return Wait.Seconds(1);

        foreach (int index in Feature.bonusList)
        {
            var stripe = Ring.GetStripeValue(index);
            // An index without a stripe pays 0 but still gets its shot and its waits.
            long coins = stripe?.Coins ?? 0;
            if (stripe?.jackpot is { } tier)
            {
                // The jackpot's win replaces the stripe's own coins; the two aren't added
                // together.
                coins = result.GetJackpotWin(tier);
                yield return JackpotMoment.Show(tier, coins);
            }
            CollectFlash.LayOnPlate(label.GameObject, PuppyGrandShootFireController.Shoot(
                Ring.GetStripePosition(index), label.GameObject.WorldPosition));
            PuppyGrandAssets.Play("fire_shoot_collect");
            yield return Wait.Seconds(.5f);
            result.CountedWins += coins;
            // Only this stripe is added here, as ShowGrand has already counted the grand onto this
            // total.
            SpinTotalWinLabel.Instance?.SetLabelCoins(SpinTotalWinLabel.Instance.TotalWins + coins);
            label.SetLabelCoins(result.CountedWins);
            yield return Wait.Seconds(.5f);
        }
    }

    private static IEnumerator ShowGrand(long coins)
    {
        yield return JackpotMoment.Show(JackpotType.GRAND, coins);
        var grand = PuppyGrandAssets.Create("jackpot_grand", PuppyGrandAssets.TopView)
            .Add<PuppyGrandJackpotGrandPlayer>();
        grand.Init(coins, GrandSeconds);
        SpinTotalWinLabel.Instance?.AddCoins(coins, GrandSeconds, 0);
        yield return Wait.Until(() => grand.IsEnd);
        SpinTotalWinLabel.Instance?.StopAddCoins();
        // The variable is never set again, so this wait ends only once a destroyed player compares
        // equal to null.
        yield return Wait.While(() => grand != null);
    }

    private void ReturnToGame()
    {
        PuppyGrandJackpotUIController.Instance?.ClearAddedCoins();
        respin_collect?.Destroy();
        Ring.RecoveryStripe();
        // The side bar was hidden in either game, but comes back only outside the free spins.
        if (Session.IsFreeSpin())
        {
            RovavMusicPlayer.Instance?.PlayFreeBGM();
        }
        else
        {
            RovavMusicPlayer.Instance?.PlayNormalBGM();
            PlaySystemThemeSiderBar.Current?.Show(.2f);
        }
    }
}
