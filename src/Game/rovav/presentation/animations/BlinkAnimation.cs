using System.Collections;
using VELKCom;

namespace VELKRovav;

/// <summary>The win of a symbol without an animation of its own: it dims and comes back, twice in a run.</summary>
public class BlinkAnimation : Component, ISymbolAnimation
{
    private Routine? loopRoutine;

    /// <param name="totalTime">Not used: a run takes 3 seconds.</param>
    /// <param name="delayTime">Not used.</param>
    public virtual void Play(float totalTime, float delayTime, int loops) => loopRoutine = StartRoutine(Blink(loops));

    public virtual void Play() => Play(Constants.HIT_LINE_PLAYING_TIME, 0, 1);

    public virtual void Stop()
    {
        if (this == null)
        {
            return;
        }
        loopRoutine?.Stop();
        Painter.FadeTo(this, BlinkAnimationConstants.ORIGIN_ALPHA, 0, true);
        DestroyNow();
    }

    /// <summary>One run.</summary>
    protected virtual IEnumerator PlayAnimation()
    {
        for (int cycle = 0; cycle < 2; cycle++)
        {
            Painter.FadeTo(this, BlinkAnimationConstants.HYALINE_ALPHA, BlinkAnimationConstants.ANIMATION_TIME, true);
            yield return Wait.RealSeconds(BlinkAnimationConstants.ANIMATION_WAIT_TIME);
            Painter.FadeTo(this, BlinkAnimationConstants.ORIGIN_ALPHA, BlinkAnimationConstants.ANIMATION_TIME, true);
            yield return Wait.RealSeconds(BlinkAnimationConstants.ANIMATION_WAIT_TIME
                + BlinkAnimationConstants.WAIT_TIEM);
        }
    }

    private IEnumerator Blink(int loops)
    {
        for (int run = 0; run < loops; run++)
        {
            yield return PlayAnimation();
        }
        Stop();
    }

    // The game doesn't use what follows; the names are given.

    /// <summary>A blink is too short to be held.</summary>
    public virtual void Pause()
    {
    }

    public virtual void Resume()
    {
    }
}
