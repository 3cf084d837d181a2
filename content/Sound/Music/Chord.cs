using Rovav.Content.Art;

namespace Rovav.Content.Sound;

/// <summary>A chord such as <c>F#m7</c>, from which accompaniments and second parts take their notes.</summary>
/// <param name="Root">Semitones above C.</param>
/// <param name="Tones">Semitones above the root: itself, third, fifth and perhaps a fourth note.</param>
internal sealed record Chord(int Root, int[] Tones)
{
    private static readonly Dictionary<string, int[]> Kinds = new()
    {
        [""] = [0, 4, 7], ["m"] = [0, 3, 7], ["7"] = [0, 4, 7, 10], ["m7"] = [0, 3, 7, 10], ["maj7"] = [0, 4, 7, 11],
        ["6"] = [0, 4, 7, 9], ["m6"] = [0, 3, 7, 9], ["dim"] = [0, 3, 6], ["dim7"] = [0, 3, 6, 9],
        ["m7b5"] = [0, 3, 6, 10], ["aug"] = [0, 4, 8], ["sus2"] = [0, 2, 7], ["sus4"] = [0, 5, 7], ["5"] = [0, 7, 7],
    };

    public static Chord Parse(string text) => new(
        Pitch.ReadClass(text, out string kind),
        Kinds.GetValueOrDefault(kind) ?? throw Names.Unknown("kind of chord", kind, Kinds.Keys));

    /// <summary>Whether it has a name in the notation.</summary>
    public bool IsUsual => Kinds.Values.Any(kind => kind.SequenceEqual(Tones));

    public bool Has(int key) => Tones.Contains(Pitch.ClassOf(key - Root));

    /// <summary>All its notes within one octave around a key, so that they move little from chord to chord.</summary>
    public IEnumerable<int> Around(int key) =>
        Tones.Select(tone => Pitch.Above(key - 5, Root + tone)).Distinct().Order();

    /// <summary>
    /// A note by its number: 1 is the root near the key, 3 the third, 8 the octave, 10 the third above it.
    /// </summary>
    public int Tone(int number, int key, Scale scale)
    {
        int root = Pitch.Above(key - 3, Root) + (number - 1) / 7 * Pitch.Octave;
        return root + ((number - 1) % 7) switch
        {
            0 => 0,
            1 => InScale(2, 1),
            2 => Tones[1],
            3 => InScale(5, 6),
            4 => Tones[2],
            5 => InScale(9, 8),
            _ => Tones.Length > 3 ? Tones[3] : InScale(10, 11),
        };

        int InScale(int usual, int other) => !scale.Has(root + usual) && scale.Has(root + other) ? other : usual;
    }
}
