namespace VELKRovav;

/// <summary>An animation on a symbol's picture.</summary>
public interface ISymbolAnimation
{
    void Play(float totalTime, float delayTime, int loops);

    void Play();

    void Stop();

    // The game doesn't use what follows; the names are given.

    void Pause();

    void Resume();
}
