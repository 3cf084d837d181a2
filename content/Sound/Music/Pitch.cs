namespace Rovav.Content.Sound;

/// <summary>
/// Note names such as <c>C4</c>, <c>F#5</c> or <c>Bb3</c> and their keys; A4 is key 69 and 440 hertz.
/// </summary>
internal static class Pitch
{
    public const int Octave = 12;

    private const string Letters = "C D EF G A B";

    public static float FrequencyOf(int key) => 440 * MathF.Pow(2, (key - 69f) / Octave);

    public static int KeyOf(string note) => ReadClass(note, out string rest) is var name && rest is [>= '0' and <= '9']
        ? name + KeyOfC(rest[0] - '0')
        : throw new FormatException($"'{note}' is no note.");

    public static int KeyOfC(int octave) => (octave + 1) * Octave;

    public static string NameOf(int key) =>
        (Letters[ClassOf(key)] == ' ' ? $"{Letters[ClassOf(key) - 1]}#" : $"{Letters[ClassOf(key)]}")
            + (key / Octave - 1);

    /// <summary>Semitones above the C below.</summary>
    public static int ClassOf(int key) => (key % Octave + Octave) % Octave;

    /// <summary>The first key of a class at or above another key.</summary>
    public static int Above(int lowest, int pitchClass) => lowest + ClassOf(pitchClass - lowest);

    /// <summary>Reads the letter and its sharp or flat, as semitones above C.</summary>
    public static int ReadClass(string text, out string rest)
    {
        if (text is not [>= 'A' and <= 'G', ..])
        {
            throw new FormatException($"'{text}' is no note.");
        }
        int accidental = text switch { [_, '#', ..] => 1, [_, 'b', ..] => -1, _ => 0 };
        rest = text[(1 + Math.Abs(accidental))..];
        return Letters.IndexOf(text[0]) + accidental;
    }
}
