/*
 * Finds the name in a table of twelve semitones and reads the last character as the octave, so it
 * knows sharps but no flats.
 */
namespace Rovav.Content.Sound;

/// <summary>Note names such as <c>C4</c> or <c>F#5</c>; A4 is 440 hertz.</summary>
internal static class Pitch
{
    private static readonly string[] Names = ["C", "C#", "D", "D#", "E", "F", "F#", "G", "G#", "A", "A#", "B"];

    public static float FrequencyOf(string note)
    {
        const int semitoneOfA4 = 4 * 12 + 9;
        int name = Array.IndexOf(Names, note[..^1]);
        if (name < 0 || !char.IsAsciiDigit(note[^1]))
        {
            throw new FormatException($"'{note}' is no note.");
        }
        // C4 is 48, nine below A4's 57, which gives about 261.6 hertz.
        int semitone = (note[^1] - '0') * 12 + name;
        return 440 * MathF.Pow(2, (semitone - semitoneOfA4) / 12f);
    }
}
