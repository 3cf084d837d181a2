namespace Rovav.Content.Sound;

/// <param name="Start">In seconds from the song's beginning.</param>
/// <param name="Key">Semitones, 60 being C4.</param>
/// <param name="Strength">How hard it is played; 1 is usual.</param>
public readonly record struct Note(float Start, float Seconds, int Key, float Strength);
