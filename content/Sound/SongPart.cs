namespace Rovav.Content.Sound;

/// <summary>What one instrument plays.</summary>
/// <param name="Bars">The steps of each bar; they repeat until the song ends.</param>
public sealed record SongPart(Voice Instrument, IReadOnlyList<string[]> Bars);
