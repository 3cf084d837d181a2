namespace Rovav.Content.Sound;

/// <summary>Turns the steps of bars into notes, by the song's key and chords.</summary>
/// <param name="played">The key that the song is turned to.</param>
internal sealed class Score(int length, Scale scale, Scale played, IReadOnlyList<string[]>? chords)
{
    public Scale Scale => scale;

    public static bool IsNote(string step) => step[0] is >= 'A' and <= 'G';

    public static bool IsUnpitched(string step) => step is "x" or "X" or "o" or "." or "-";

    /// <param name="bars">They repeat until the song ends.</param>
    /// <param name="octave">Where notes that come from the chords lie.</param>
    public IEnumerable<WrittenNote> Play(IReadOnlyList<string[]> bars, int octave)
    {
        var steps = Enumerable.Range(0, bars.Count == 0 ? 0 : length)
            .SelectMany(bar => bars[bar % bars.Count].Select(
                (step, place) => (Step: step, Bar: bar + (double)place / bars[bar % bars.Count].Length)))
            .Where(step => step.Step != "-")
            .Append((Step: ".", Bar: length))
            .ToArray();
        for (int i = 0; i < steps.Length - 1; i++)
        {
            var (step, bar) = steps[i];
            double end = steps[i + 1].Bar;
            foreach (int key in step.TrimEnd('!', '?').Split('+').SelectMany(name => KeysOf(name, bar, end, octave)))
            {
                yield return new WrittenNote(bar, end - bar, key, StrengthOf(step, bar));
            }
        }
    }

    /// <summary>
    /// A second part below a tune: a note of the chord under one of the chord, else a third of the scale.
    /// </summary>
    public IEnumerable<WrittenNote> Harmonise(IEnumerable<WrittenNote> tune) => tune
        .GroupBy(note => note.Bar, (_, together) => together.MinBy(note => note.Key))
        .Select(note =>
        {
            Func<int, bool> fits = ChordAt(note.Bar) is var chord && chord.Has(note.Key) ? chord.Has : scale.Has;
            return note with { Key = Enumerable.Range(3, Pitch.Octave).Select(below => note.Key - below).First(fits) };
        });

    /// <summary>Players lean on the beats, and most on the first; without that, music sounds mechanical.</summary>
    private static float StrengthOf(string step, double bar) =>
        step[^1] switch { 'X' or '!' => 1.25f, 'o' or '?' => .68f, _ => 1 }
        * (bar % 1 == 0 ? 1.05f : bar % .25 == 0 ? 1 : .93f);

    private IEnumerable<int> KeysOf(string name, double bar, double end, int octave)
    {
        int middle = Pitch.KeyOfC(octave);
        return name switch
        {
            "." => [],
            "x" or "X" or "o" => [middle + scale.Tonic],
            "c" => ChordAt(bar).Around(middle),
            ">" => [StepBelow(ChordAt(end).Tone(1, middle, scale))],
            [.. var above, ','] => KeysOf(above, bar, end, octave).Select(key => key - Pitch.Octave),
            _ when int.TryParse(name, out int number) && number > 0 => [ChordAt(bar).Tone(number, middle, scale)],
            _ => [Pitch.KeyOf(name)],
        };
    }

    /// <summary>The chords as they sound in the key that is played, each with its place in bars.</summary>
    public IEnumerable<(double Start, double End, Chord Chord)> SoundingChords()
    {
        var changes = Enumerable.Range(0, chords is null ? 0 : length)
            .SelectMany(bar => chords![bar % chords.Count].Select(
                (step, place) => (Step: step, Place: bar + (double)place / chords[bar % chords.Count].Length)))
            .Where(change => change.Step != "-")
            .ToArray();
        return changes.Select((change, i) => (
            change.Place,
            i + 1 < changes.Length ? changes[i + 1].Place : length,
            Turn(Fit(Chord.Parse(change.Step)))));
    }

    /// <summary>What a chord becomes in the key that is played.</summary>
    private Chord Turn(Chord chord)
    {
        int root = Pitch.KeyOfC(4) + chord.Root;
        int turned = scale.Move(root, played);
        return new Chord(Pitch.ClassOf(turned),
            [.. chord.Tones.Select(tone => scale.Move(root + tone, played) - turned)]);
    }

    /// <summary>
    /// The chord, unless the key that is played spoils it: one that would be diminished gives way to the seventh chord
    /// a third lower, which holds all its notes, and a second that would rub against the root to a fourth.
    /// </summary>
    private Chord Fit(Chord chord)
    {
        int root = Pitch.KeyOfC(4) + chord.Root;
        int lower = scale.Move(root, scale, -2);
        return Turn(chord).Tones switch
        {
            [0, 3, 6] when chord.Tones[2] == 7 =>
                new Chord(Pitch.ClassOf(lower), [0, .. chord.Tones.Select(tone => root + tone - lower)]),
            [0, 1, _] => chord with { Tones = [0, 5, 7] },
            _ => chord,
        };
    }

    private int StepBelow(int key) => Enumerable.Range(1, Pitch.Octave).Select(below => key - below).First(scale.Has);

    /// <summary>A song without chords stays on that of its key.</summary>
    private Chord ChordAt(double place)
    {
        if (chords is null)
        {
            return new Chord(scale.Tonic, [0, scale.Degrees[2], scale.Degrees[4]]);
        }
        string[] bar = chords[(int)place % length % chords.Count];
        return Fit(Chord.Parse(bar[..((int)(place % 1 * bar.Length + 1e-6) + 1)].LastOrDefault(chord => chord != "-")
            ?? throw new FormatException("A bar of the chords must begin with a chord.")));
    }
}
