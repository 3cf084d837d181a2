using System.Collections;

namespace VELKRovav;

/// <summary>A small win whose closing sound and music come when it is stopped, not when its counting ends.</summary>
public class BowlSmallWinPlayer : SmallWinAnimationPlayerV2
{
    private const float MiddleRatio = 5;

    private bool _hasEnded;

    public override float GetMaximumPlayingTime() => GetAnimationTime() + (winRation < MiddleRatio ? 0 : .3f);

    public override IEnumerator WaitForStopSound()
    {
        yield break;
    }

    /// <summary>The chain stops a player again with the next spin, which must not sound twice.</summary>
    public override void ResumeMusicVolumn()
    {
        if (_hasEnded)
        {
            return;
        }
        _hasEnded = true;
        base.ResumeMusicVolumn();
        RovavSoundPlayer.Instance?.Play(
            winRation < MiddleRatio ? "win_small_end" : "win_middle_end", SpinTotalWinLabel.Instance?.GameObject);
    }
}
