/*
 * Turns .snd text into effects and songs, one block at a time. Parse strips comments and blank
 * lines, and gathers lines until the next header or the end of the text. ReadBlock then takes the
 * settings from the header and hands the other lines to VoiceParser for an effect, or to ReadParts
 * for a song.
 */
namespace Rovav.Content.Sound;

/// <summary>Reads .snd text: effects and songs; see README.md for the format.</summary>
public static class SoundParser
{
    public static IEnumerable<ISoundSource> Parse(string text)
    {
        var lines = text.Split('\n').Select(line => line.Split("//")[0].Trim()).Where(line => line.Length > 0);
        var block = new List<string>();
        foreach (string line in lines)
        {
            if (IsHeader(line) && block.Count > 0)
            {
                yield return ReadBlock(block);
                // The list is used again for the next block, so ReadBlock has to copy what it
                // needs into arrays or parts before it returns.
                block.Clear();
            }
            block.Add(line);
        }
        if (block.Count > 0)
        {
            yield return ReadBlock(block);
        }
    }

    /// <summary>
    /// The space belongs to the test: a line that starts with a longer word, such as "songbird |",
    /// stays in its block.
    /// </summary>
    private static bool IsHeader(string line) =>
        line.StartsWith("sound ", StringComparison.Ordinal) || line.StartsWith("song ", StringComparison.Ordinal);

    private static ISoundSource ReadBlock(List<string> lines)
    {
        string[] header = lines[0].Split(' ', StringSplitOptions.RemoveEmptyEntries);
        string name = header[1];
        float room = ReadSetting(header, "room", 0);
        float volume = ReadSetting(header, "volume", 1);
        if (header[0] == "song")
        {
            int bars = (int)ReadSetting(header, "bars", 4);
            float tempo = ReadSetting(header, "tempo", 120);
            return new Song(name, tempo, bars, room, [.. ReadParts(lines)])
            {
                Loops = !header.Contains("once"),
                Volume = volume,
            };
        }
        Voice[] voices = [.. lines.Skip(1).Select(VoiceParser.Parse)];
        return new SoundEffect(name, ReadSetting(header, "seconds", 1), room, voices) { Volume = volume };
    }

    /// <summary>
    /// Lines <c>instrument NAME voice</c> define what lines <c>NAME | steps | steps |</c> play. Further lines of
    /// an instrument go on where its last one ended.
    /// </summary>
    private static IEnumerable<SongPart> ReadParts(List<string> lines)
    {
        // Both are keyed by the instrument's name. A line of steps looks its name up here, so the
        // instrument must be defined above it, or the lookup throws.
        var instruments = new Dictionary<string, Voice>();
        var bars = new Dictionary<string, List<string[]>>();
        foreach (string line in lines.Skip(1))
        {
            // At most three pieces, so that the voice stays whole: "instrument bass saw 110 decay
            // .3" leaves "saw 110 decay .3" for the parser.
            string[] words = line.Split(' ', 3, StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries);
            if (words[0] == "instrument")
            {
                instruments[words[1]] = VoiceParser.Parse(words[2]);
                bars[words[1]] = [];
            }
            else
            {
                bars[words[0]].AddRange(ReadBars(line));
            }
        }
        return instruments.Select(instrument => new SongPart(instrument.Value, bars[instrument.Key]));
    }

    /// <summary>
    /// "bass | C2 . | E2 |" gives two bars, of two steps and of one, once the name is skipped.
    /// Empty bars are dropped, so a silent one must be written with a ".".
    /// </summary>
    private static IEnumerable<string[]> ReadBars(string line) => line
        .Split('|', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries)
        .Skip(1)
        .Select(bar => bar.Split(' ', StringSplitOptions.RemoveEmptyEntries));

    /// <summary>
    /// The value is the word after the name, wherever that stands in the header; a missing name
    /// gives the standard.
    /// </summary>
    private static float ReadSetting(string[] header, string name, float standard)
    {
        int place = Array.IndexOf(header, name);
        return place < 0 ? standard : VoiceParser.ReadNumber(header[place + 1]);
    }
}
