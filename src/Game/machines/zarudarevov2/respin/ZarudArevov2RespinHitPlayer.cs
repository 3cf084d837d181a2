/*
 * Announces a respin series before it begins. Play holds the chain until PlayAnimationCoroutines
 * has shown the bonus win and the panel and set IsFinished; the playing times are all zero, so
 * that flag alone decides the length.
 */
using System.Collections;
using System.Numerics;

namespace VELKRovav.zarudarevov2;

/// <summary>The pearls that start a series flare up, and a panel announces the respins by itself.</summary>
public class ZarudArevov2RespinHitPlayer : RespinHitPlayer
{
    private const float FoldSeconds = .5f;

    private bool IsFinished;

    public override bool IsReady() => Session.IsHitRespin();

    public override float GetMinimumPlayingTime() => 0;

    public override float GetMaximumPlayingTime() => 0;

    public override float GetAnimationTime() => 0;

    public override IEnumerator Play()
    {
        if (IsReady())
        {
            // Cleared before each run, or the wait below would end at once on the flag left by the
            // previous series.
            IsFinished = false;
            yield return base.Play();
            yield return Wait.Until(() => IsFinished);
        }
    }

    public override IEnumerator PlayAnimationCoroutines()
    {
        yield return Wait.Seconds(.5f);
        ZarudArevov2PlayBarUIController.Instance?.ShowBonusWin();
        yield return Wait.Seconds(3.5f);
        PlaySystemThemeSiderBar_V.Instance?.Hide();
        // The sound volume stays down until the settlement player sets it to 1 again.
        RovavSoundPlayer.Instance?.SetVolumn(0);
        RovavMusicPlayer.Instance?.SetVolumn(0);
        var respinStart = ZarudArevov2Assets.Create("respin_start0715", PlayBarUIController.Instance?.TopView);
        RovavSoundPlayer.Instance?.Play("respin_start", respinStart);
        var respinFrame = respinStart?.Find("bg");
        respinFrame?.Add<ZarudArevov2Pop>().Pop();
        yield return Wait.Seconds(2);
        // Set before the fold, so the chain goes on while the panel closes; its removal is delayed
        // by the same half second.
        IsFinished = true;
        respinFrame?.ScaleTo(new Vector2(1, 0), FoldSeconds);
        respinStart?.Destroy(FoldSeconds);
    }

    /// <summary>The side bar has gone before the panel came.</summary>
    public override void HideSliderBar()
    {
    }
}
