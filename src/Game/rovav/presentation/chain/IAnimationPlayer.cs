using System.Collections;

namespace VELKRovav;

/// <summary>One step of what follows a spin.</summary>
public interface IAnimationPlayer
{
    /// <summary>The step as a routine.</summary>
    IEnumerator Play();

    void SetSpinResult(SpinResult spinResult);

    void Stop();

    // The game doesn't use what follows; the names are given.

    void Pause();

    void Resume();
}
