namespace Rovav.Content.Sound;

/// <summary>What one instrument plays.</summary>
/// <param name="Volume">Against the other parts; a tune has 1.</param>
/// <param name="Pan">-1 is left, 1 is right.</param>
/// <param name="IsPitched">False for drums, whose keys mean nothing.</param>
public sealed record SongPart(
    string Name, IInstrument Instrument, IReadOnlyList<Note> Notes, float Volume, float Pan, bool IsPitched);
