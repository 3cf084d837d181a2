namespace Rovav.Content.Sound;

/// <summary>
/// What a musician would find wrong with a score. It needs no playing, so all songs can be read in a moment.
/// </summary>
public static class ScoreReview
{
    /// <summary>The part that one whistles.</summary>
    public const string Tune = "tune";

    /// <summary>As a share of a bar: shorter notes only pass by.</summary>
    private const float LongNote = .2f;

    /// <summary>
    /// The highest notes that can be blown, bowed or sung. Above them a recording squeaks; what is plucked or struck
    /// only gets thinner.
    /// </summary>
    private static readonly Dictionary<string, string> Highest = new()
    {
        ["trumpet"] = "D6", ["muted-trumpet"] = "D6", ["brass-section"] = "D6", ["french-horn"] = "G5",
        ["trombone"] = "F5", ["tuba"] = "F4", ["soprano-sax"] = "E6", ["alto-sax"] = "A5", ["tenor-sax"] = "G5",
        ["baritone-sax"] = "A4", ["oboe"] = "G6", ["english-horn"] = "C6", ["bassoon"] = "E5", ["clarinet"] = "G6",
        ["piccolo"] = "C8", ["flute"] = "D7", ["recorder"] = "G6", ["pan-flute"] = "G6", ["blown-bottle"] = "G6",
        ["shakuhachi"] = "F6", ["whistle"] = "C7", ["ocarina"] = "F7", ["harmonica"] = "C7", ["shanai"] = "F6",
        ["violin"] = "E7", ["fiddle"] = "E7", ["viola"] = "E6", ["cello"] = "A5", ["contrabass"] = "G4",
        ["choir-aahs"] = "D6", ["voice-oohs"] = "D6", ["accordion"] = "A6",
    };

    public static IEnumerable<string> Faults(Song song) =>
        [.. song.Parts.SelectMany(HighNotes), .. BadChords(song), .. Contradictions(song)];

    private static IEnumerable<string> HighNotes(SongPart part)
    {
        int highest = part.Notes.Max(note => note.Key);
        return part is { IsPitched: true, Instrument: RecordedInstrument instrument }
            && Highest.TryGetValue(instrument.Name, out string? limit) && highest > Pitch.KeyOf(limit)
            ? [$"{part.Name} goes up to {Pitch.NameOf(highest)}, {instrument.Name} to {limit}"]
            : [];
    }

    /// <summary>A chord of three notes that is diminished was hardly meant: dim7 and m7b5 are the usual ones.</summary>
    private static IEnumerable<string> BadChords(Song song) => song.Chords
        .Where(change => change.Chord.Tones is [0, 3, 6] || !change.Chord.IsUsual)
        .Select(change => $"the chord on {Pitch.NameOf(Pitch.KeyOfC(4) + change.Chord.Root)[..^1]} "
            + $"has its notes at {string.Join(' ', change.Chord.Tones)}")
        .Distinct();

    /// <summary>Long notes of the tune that lie a semitone above one of the chord.</summary>
    private static IEnumerable<string> Contradictions(Song song) =>
        from note in song.Parts.FirstOrDefault(part => part.Name == Tune)?.Notes ?? []
        let place = (note.Start + .01f) / song.Seconds * song.Bars
        from change in song.Chords
        where note.Start + .01f >= change.Start && note.Start + .01f < change.End
            && Math.Min(note.Seconds, change.End - note.Start) / song.Seconds * song.Bars > LongNote
            && !change.Chord.Has(note.Key) && change.Chord.Has(note.Key - 1)
        select $"{Pitch.NameOf(note.Key)} in bar {place + 1:0.0} rubs against its chord";
}
