/*
 * Turns .anim text into parts and clips. Parse passes the lines of its texts in order to one
 * parser: ReadNumberedLine strips comments and puts the line number into errors, and ReadLine acts
 * on the first word. State carries over from line to line and from text to text: while a preset is
 * open, track lines are stored unread, otherwise they go to the clip opened last. So a preset must
 * come before its 'use' line, and a clip before the one that is 'like' it.
 */
using System.Globalization;
using Rovav.Engine;

namespace Rovav.Content.Animation;

/// <summary>
/// Reads .anim text; see README.md for the format. Movements that many sprites share are presets, so a new
/// sprite needs a few lines only.
/// </summary>
public sealed class AnimationParser
{
    private readonly Dictionary<string, List<string>> _presets = [];
    private readonly List<SpritePart> _parts = [];
    private readonly Dictionary<string, Clip> _clips = [];
    /// <summary>
    /// While set, this is the very list that _presets holds, so a line added here lands in the
    /// preset. An 'anim' line closes it and another 'preset' line replaces it; the end of a text
    /// does neither.
    /// </summary>
    private List<string>? _openPreset;
    private string? _openClip;

    /// <summary>Reads several texts as one: first the presets, then the sprite that uses them.</summary>
    public static AnimatedSprite Parse(params ReadOnlySpan<string> texts)
    {
        var parser = new AnimationParser();
        foreach (string text in texts)
        {
            // Counting restarts with each text, so an error gives the line's number within its own
            // text.
            int number = 0;
            foreach (string line in text.Split('\n'))
            {
                number++;
                parser.ReadNumberedLine(line, number);
            }
        }
        return new AnimatedSprite(parser._parts, parser._clips);
    }

    private void ReadNumberedLine(string line, int number)
    {
        // Trim also removes the carriage return that splitting at '\n' leaves behind when lines
        // end in "\r\n".
        string content = line.Split("//")[0].Trim();
        if (content.Length == 0)
        {
            return;
        }
        try
        {
            ReadLine(content);
        }
        catch (Exception error)
            when (error is FormatException or ArgumentException or KeyNotFoundException or IndexOutOfRangeException)
        {
            throw new FormatException($"Line {number}, '{content}': {error.Message}", error);
        }
    }

    private void ReadLine(string line)
    {
        string[] words = line.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        switch (words[0])
        {
            case "preset":
                _openPreset = _presets[words[1]] = [];
                break;
            case "part":
                _parts.Add(ReadPart(words));
                break;
            case "anim":
                _openPreset = null;
                _openClip = words[1];
                // The other clip's tracks are taken as they stand now; lines that change that clip
                // later don't reach this one.
                _clips[words[1]] = new Clip(words[1], ReadNumber(words[2]), words.AsSpan(3).Contains("loop"),
                    InheritedBy(words));
                break;
            case "use":
                UsePreset(words[1], words[2]);
                break;
            default:
                ReadTrack(line, words);
                break;
        }
    }

    /// <summary>A clip <c>like</c> another begins with that one's tracks.</summary>
    private IReadOnlyList<Track> InheritedBy(string[] words) =>
        words is [.., "like", var other] ? _clips[other].Tracks : [];

    private static SpritePart ReadPart(string[] words)
    {
        string? place = words.FirstOrDefault(word => word.StartsWith('@'));
        float[] numbers = place is null ? [0, 0] : ReadNumbers(place[1..]);
        return new SpritePart(words[1], words[2], words.Contains("add"), new SKPoint(numbers[0], numbers[1]));
    }

    private void UsePreset(string preset, string part)
    {
        // Stored lines run as if they stood here: with the part 'coin', '$.alpha 0:0 1:1' becomes
        // 'coin.alpha 0:0 1:1'. A mistake in a preset's track therefore shows up under the number
        // of a 'use' line. If a preset is open, the lines are copied into it instead.
        foreach (string line in _presets[preset])
        {
            ReadLine(line.Replace("$", part, StringComparison.Ordinal));
        }
    }

    private void ReadTrack(string line, string[] words)
    {
        if (_openPreset is not null)
        {
            _openPreset.Add(line);
            return;
        }

        string[] target = words[0].Split('.');
        var property = Enum.Parse<TrackProperty>(target[1], ignoreCase: true);
        // The spread runs the lazy key queries at once, so that a bad key throws while
        // ReadNumberedLine can still catch it.
        var track = new Track(target[0], property, [.. ReadKeys(words[1..], property)]);
        var clip = _clips[_openClip ?? throw new FormatException("A track must follow an 'anim' line.")];

        // A later line replaces an earlier one, so that a sprite can change a part of a preset.
        var others = clip.Tracks.Where(other => other.Part != track.Part || other.Property != track.Property);
        // A clip thus has at most one track for each part and property. The changed clip is a new
        // record, so clips that took over the old track list keep it.
        _clips[_openClip] = clip with { Tracks = [.. others, track] };
    }

    private static IEnumerable<Keyframe> ReadKeys(string[] words, TrackProperty property) => words[0] == "wave"
        ? ReadWave(words, property)
        : words.Select(word => ReadKey(word, property));

    /// <summary>
    /// Reads <c>wave FROM TO [TIMES [DELAY]]</c>: there and back, the delay being a share of one wave.
    /// </summary>
    private static IEnumerable<Keyframe> ReadWave(string[] words, TrackProperty property)
    {
        float times = words.Length > 3 ? ReadNumber(words[3]) : 1;
        float delay = words.Length > 4 ? ReadNumber(words[4]) % 1 : 0;
        // Even turns are at FROM, odd ones at TO. Turns start at -2 so that a delay still leaves a
        // key before time 0: one wave with delay .25 has keys at -.75, -.25, .25, .75 and 1.25.
        return Enumerable.Range(-2, (int)MathF.Ceiling(2 * times) + 3).Select(turn =>
            ReadKey($"0:{words[turn % 2 == 0 ? 1 : 2]}", property) with { Time = (turn / 2f + delay) / times });
    }

    /// <summary>Reads <c>time:value</c> or <c>time:value~easing</c>.</summary>
    private static Keyframe ReadKey(string word, TrackProperty property)
    {
        string[] timeAndRest = word.Split(':');
        string[] valueAndEasing = timeAndRest[1].Split('~');
        string value = valueAndEasing[0];
        return new Keyframe(
            ReadNumber(timeAndRest[0]),
            property == TrackProperty.Tint ? ReadColor(value) : ReadNumbers(value),
            valueAndEasing.Length > 1
                ? Enum.Parse<FigureEasing>(valueAndEasing[1], ignoreCase: true)
                : FigureEasing.Smooth);
    }

    private static float[] ReadColor(string text)
    {
        // Channels stay at 0 to 255 here; FigureBuilder.ReadCurves brings them to 0 to 1.
        var color = SKColor.Parse(text);
        return [color.Red, color.Green, color.Blue];
    }

    private static float[] ReadNumbers(string text) => [.. text.Split(',').Select(ReadNumber)];

    private static float ReadNumber(string text) => float.Parse(text, CultureInfo.InvariantCulture);
}
