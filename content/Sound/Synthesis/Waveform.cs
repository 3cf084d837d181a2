namespace Rovav.Content.Sound;

/// <summary>The raw tone of a voice. The names, in lower case, are those of the text format.</summary>
public enum Waveform
{
    /// <summary>Pure; for thumps and soft tones.</summary>
    Sine,

    /// <summary>Mild; for basses and flutes.</summary>
    Triangle,

    /// <summary>Bright and full; for strings and brass, usually with a low-pass filter.</summary>
    Saw,

    /// <summary>Hollow; for arcade sounds.</summary>
    Square,

    /// <summary>Hiss; for shakers, cymbals, claps and clicks.</summary>
    Noise,

    /// <summary>A sine bent by another one; for bells, coins, marimbas, plucked strings and brass.</summary>
    Fm,
}
