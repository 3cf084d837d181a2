/*
 * Builds a Voice from one line of text, starting from the defaults of Voice and replacing only
 * what the line names. Parse wraps ParseWords, which reads the waveform and frequency and then
 * passes each pair to Set. SoundParser also uses ReadNumber for its headers.
 */
using System.Globalization;

namespace Rovav.Content.Sound;

/// <summary>
/// Reads a line such as <c>fm 880>440 decay .3 volume .5 pan -.2</c>: a waveform, a frequency or a sweep in
/// hertz, then pairs of a property of <see cref="Voice"/> and its value.
/// </summary>
internal static class VoiceParser
{
    public static Voice Parse(string line)
    {
        try
        {
            // An unknown waveform, a bad number or a property without its value throws in here;
            // the catch adds the line to the message, so that it can be found.
            return ParseWords(line);
        }
        catch (Exception error) when (error is FormatException or ArgumentException or IndexOutOfRangeException)
        {
            throw new FormatException($"'{line}': {error.Message}", error);
        }
    }

    /// <summary>
    /// Invariant, so that ".3" reads the same on a machine that writes decimals with a comma.
    /// </summary>
    public static float ReadNumber(string text) => float.Parse(text, CultureInfo.InvariantCulture);

    private static Voice ParseWords(string line)
    {
        string[] words = line.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        var voice = new Voice { Waveform = Enum.Parse<Waveform>(words[0], ignoreCase: true) };
        int next = 1;
        // Only a leading digit marks a frequency; otherwise the word is taken as a property and
        // the frequency stays at 440.
        if (words.Length > 1 && char.IsAsciiDigit(words[1][0]))
        {
            float[] frequencies = [.. words[1].Split('>').Select(ReadNumber)];
            // "880>440" gives 880 and a sweep of .5; a lone number is both first and last, so its
            // sweep is 1.
            voice = voice with { Frequency = frequencies[0], Sweep = frequencies[^1] / frequencies[0] };
            next = 2;
        }
        for (; next < words.Length; next += 2)
        {
            voice = Set(voice, words[next], ReadNumber(words[next + 1]));
        }
        return voice;
    }

    private static Voice Set(Voice voice, string property, float value) => property switch
    {
        "at" => voice with { At = value },
        "attack" => voice with { Attack = value },
        "decay" => voice with { Decay = value },
        "sustain" => voice with { Sustain = value },
        "volume" => voice with { Volume = value },
        "ratio" => voice with { Ratio = value },
        "depth" => voice with { Depth = value },
        "lowpass" => voice with { LowPass = value },
        "highpass" => voice with { HighPass = value },
        "pan" => voice with { Pan = value },
        "vibrato" => voice with { Vibrato = value },
        _ => throw new FormatException($"A voice has no '{property}'."),
    };
}
