/*
 * Takes a spin that hit the mini games through four steps, which PlayAni picks by
 * featurePlayProcess: collect the stars, show the start popup, play the games, show the end popup.
 * The steps are ready only on a hit, and the last one only when minigamestate is finsh.
 * CollectStars sets that state to prepare and PlayGames sets it to finsh, which also decides who
 * gets the stop button. The popups have the board built and removed.
 */
using System.Collections;

namespace VELKRovav.rozovavarezedivo;

/// <summary>
/// The whole way of the mini games: the stars fly, a popup starts the games, they play, and another adds them up.
/// </summary>
public class RozovavarEzedivoMiniGameFeature : FeaturePlayer
{
    private const float StarsPlaySeconds = 3;

    private static RozovavarEzedivoHelper Helper => RozovavarEzedivoHelper.Instance!;

    private static ChridtmasJackpotPlaybarUIController PlayBar => ChridtmasJackpotPlaybarUIController.Instance!;

    /// <summary>
    /// A hit needs spins to show and at least three stars over the games: 1, 0, 2, 0, 0 is enough,
    /// 1, 1, 0, 0, 0 isn't. A result of another kind, or none, is no hit.
    /// </summary>
    private bool IsHit => (spinResult as RozovavarEzedivoSpinResult)?.IsHitMiniGame() == true;

    public override FeatureType GetFeatureType() => FeatureType.ThemeSpecial;

    public override bool IsNeedWait() => IsHit;

    public override bool IsReadyHit() => IsHit;

    public override bool IsReadyEnter() => IsHit;

    public override bool IsReadyInProcess() => IsHit;

    public override bool IsReadyEnd() => IsHit && Helper.minigamestate == MiniGameState.finsh;

    /// <summary>A spin that was worth it is celebrated as a whole. The label shows its win already.</summary>
    public override Type? GetSomethingType(SpinResult? spinResult)
    {
        // A null result also ends here, which makes the ! below hold. The ratio is that of the
        // whole spin, so a big win without mini games passes too.
        if (PlayBar.mingameObject is not null || (spinResult as RozovavarEzedivoSpinResult)?.GetMiniBigWin() != true)
        {
            return null;
        }
        spinResult!.api_version = 0;
        return typeof(RozovavarEzedivoWholeWinPlayer);
    }

    public override IEnumerator PlayAni(SpinResult? spinResult, Type? type)
    {
        yield return base.PlayAni(spinResult, type);
        yield return featurePlayProcess switch
        {
            FeaturePlayProcess.Hit => CollectStars((RozovavarEzedivoSpinResult)spinResult!),
            FeaturePlayProcess.Enter => ShowStart(),
            FeaturePlayProcess.InProcess => PlayGames(),
            FeaturePlayProcess.End => ShowEnd(),
            _ => null,
        };
    }

    private static IEnumerator CollectStars(RozovavarEzedivoSpinResult result)
    {
        RovavMusicPlayer.Instance?.SetMusicVolumn();
        Helper.minigamestate = MiniGameState.prepare;
        yield return ChristamsJackpotsMiniGameBar.Instance!.PlayStarAimator(result.star_counts);
        Helper.PlayItemAnimaton(4, 8, isloop: false, isclass: true);
        yield return Wait.Seconds(StarsPlaySeconds);
    }

    private static IEnumerator ShowStart()
    {
        var popup = Helper.Show("rovav_start").Add<RozovavarEzedivoMiniGameStartPop>();
        // The popup destroys itself two seconds after the press on its button, so the games begin
        // on a board that has faded in.
        yield return Wait.While(() => popup != null);
    }

    private static IEnumerator PlayGames()
    {
        yield return RozovavarEzedivoMiniGameController.Instance!.StarMove();
        yield return Wait.Seconds(.5f);
        Helper.minigamestate = MiniGameState.finsh;
    }

    private static IEnumerator ShowEnd()
    {
        var popup = Helper.Show("rovav_end").Add<RozovavarEzedivoMiniGameEndPop>();
        yield return Wait.While(() => popup != null);
        if (ThemeSession.Instance.IsFreeSpin())
        {
            RovavMusicPlayer.Instance?.ResumeMusicVolumn();
        }
    }
}
