using System.Collections;
using Rovav.Engine;

namespace VELKRovav;

/// <summary>Shows an animation's pictures one after another on an image.</summary>
public class FrameAnimation : Component, ISymbolAnimation
{
    public virtual void Play(float totalTime, float delayTime, int loops)
    {
    }

    public virtual void Play()
    {
    }

    /// <summary>The same as a routine, for those that wait for the end.</summary>
    public IEnumerator Play2(float totalTime, float delayTime, int loops)
    {
        yield return Wait.Seconds(delayTime + totalTime * loops);
    }

    public virtual void Stop() => Destroy();

    public virtual void Pause()
    {
    }

    public virtual void Resume()
    {
    }
}
