using Rovav.Content.Art;

namespace Rovav.Content.Sound;

/// <summary>The key of a song, such as D minor.</summary>
/// <param name="Tonic">Semitones from C, upwards or downwards.</param>
/// <param name="Degrees">Seven, in semitones above the tonic. A scale of five notes has some twice.</param>
public sealed record Scale(int Tonic, int[] Degrees)
{
    private const int Length = 7;

    private static readonly Dictionary<string, int[]> Modes = new()
    {
        ["major"] = [0, 2, 4, 5, 7, 9, 11],
        ["minor"] = [0, 2, 3, 5, 7, 8, 10],
        ["harmonic"] = [0, 2, 3, 5, 7, 8, 11],
        ["dorian"] = [0, 2, 3, 5, 7, 9, 10],
        ["phrygian"] = [0, 1, 3, 5, 7, 8, 10],
        ["lydian"] = [0, 2, 4, 6, 7, 9, 11],
        ["mixolydian"] = [0, 2, 4, 5, 7, 9, 10],
        ["hijaz"] = [0, 1, 4, 5, 7, 8, 10],
        ["pentatonic"] = [0, 2, 4, 7, 7, 9, 12],
        ["minor-pentatonic"] = [0, 3, 3, 5, 7, 10, 10],
        ["hirajoshi"] = [0, 2, 3, 7, 7, 8, 12],
        ["miyako"] = [0, 1, 5, 5, 7, 8, 12],
    };

    public static Scale CMajor { get; } = Parse("C major");

    public static Scale Parse(string text)
    {
        int tonic = Pitch.Above(-5, Pitch.ReadClass(text, out string mode));
        return new Scale(tonic, Modes.GetValueOrDefault(mode.Trim())
            ?? throw Names.Unknown("scale", mode.Trim(), Modes.Keys));
    }

    /// <summary>The same scale with its tonic in the octave that is nearest to another's.</summary>
    public Scale Near(Scale other) => this with { Tonic = Pitch.Above(other.Tonic - 5, Tonic) };

    public bool Has(int key) => KeyOf(DegreeOf(key)) == key;

    /// <summary>The key of a degree, counted from the lowest tonic.</summary>
    public int KeyOf(int degree) => Tonic + degree / Length * Pitch.Octave + Degrees[degree % Length];

    /// <summary>
    /// The same degree, or one some steps away, in another scale. A note between two degrees stays so, unless the other
    /// scale has that degree raised already, as a major one has the leading note of a minor one.
    /// </summary>
    public int Move(int key, Scale to, int steps = 0)
    {
        int degree = DegreeOf(key);
        int raised = key - KeyOf(degree);
        return to.KeyOf(degree + steps) + (to.Degrees[degree % Length] > Degrees[degree % Length] ? 0 : raised);
    }

    /// <summary>The highest degree that isn't above the key.</summary>
    private int DegreeOf(int key) => (key - Tonic) / Pitch.Octave * Length
        + Array.IndexOf(Degrees, Degrees.Last(degree => degree <= Pitch.ClassOf(key - Tonic)));
}
