/*
 * Turns the expanded lines of one block into a Song. Read first has ReadLine sort the lines into
 * tables of instruments, phrases, bars and muted names; then it builds the Score and the Meter
 * from the settings and has ReadPart make a SongPart of each instrument that isn't muted. ReadLine
 * adds bars to what the tables hold, so a reader is good for one call of Read: a second would
 * append the bars again.
 */
using Rovav.Content.Art;

namespace Rovav.Content.Sound;

/// <summary>Reads the lines of a song or a cue; Sound/README.md tells how they are written.</summary>
/// <param name="steps">By how many steps of its scale the music is raised.</param>
internal sealed class SongReader(Block block, int steps)
{
    /// <summary>For music that ends, in seconds, so that the last notes can fade.</summary>
    private const float Tail = 1.5f;

    private const string Chords = "chords";

    private static readonly string[] PartSettings =
        ["volume", "pan", "octave", "transpose", "follows", "doubles", "kit"];

    /// <summary>
    /// The later of two settings counts, so a variation, whose header follows the original's, can
    /// override it: 'tempo 120' and then 'tempo 90' gives 90.
    /// </summary>
    private readonly Settings _song =
        new(block.Header, "tempo", "bars", "beats", "swing", "key", "in", "room", "volume", "seconds", "once");

    private readonly Dictionary<string, string[]> _instruments = [];
    private readonly Dictionary<string, List<string[]>> _phrases = [];
    private readonly Dictionary<string, List<string[]>> _bars = [];
    private readonly HashSet<string> _muted = [];

    /// <summary>Whether a line holds the bars of a part, of a phrase or of the chords.</summary>
    public static bool IsBars(string[] line) => line[0] is not ("instrument" or "mute" or "with" or "use");

    public Song Read()
    {
        // Phrases come first, since a variation may rewrite one that the original's parts play.
        block.Lines.OrderByDescending(line => line is [_, "=", ..]).ToList().ForEach(ReadLine);
        if (_bars.Keys.Concat(_muted)
            .FirstOrDefault(name => name != Chords && !_instruments.ContainsKey(name)) is { } stray)
        {
            throw Names.Unknown("part", stray, _instruments.Keys);
        }

        // Without the setting the longest part decides, muted ones and the chords included: chords
        // of 4 bars under a tune of 8 make 8.
        int bars = (int)_song.Number("bars", _bars.Values.Select(part => part.Count).DefaultIfEmpty(1).Max());
        var written = _song["key"] is { } key ? Scale.Parse(key) : null;
        var played = _song["in"] is { } other ? Scale.Parse(other).Near(written ?? Scale.CMajor) : written;
        if (written is null && played is not null)
        {
            throw new FormatException("'in' needs the 'key' that the notes are written in.");
        }
        var score = new Score(bars, written ?? Scale.CMajor, played ?? Scale.CMajor, _bars.GetValueOrDefault(Chords));
        var meter = new Meter(_song.Number("tempo", 120), (int)_song.Number("beats", 4), _song.Number("swing", .5f));
        bool loops = _song["once"] is null;
        float seconds = meter.SecondsAt(bars);
        // Parts without notes are dropped, since RecordedInstrument.Play takes the maximum over
        // the notes and would throw on none.
        SongPart[] parts =
        [
            .. _instruments.Keys.Except(_muted)
                .Select(name => ReadPart(name, score, meter, played ?? Scale.CMajor))
                .Where(part => part.Notes.Count > 0),
        ];
        // A loop ignores 'seconds' and lasts just as long as its bars; with 'once', 8 seconds of
        // bars give 9.5.
        return new Song(loops ? seconds : _song.Number("seconds", seconds + Tail), _song.Number("room", .2f),
            played, parts)
        {
            Loops = loops,
            Bars = bars,
            Volume = _song.Number("volume", 1),
            Chords = [.. score.SoundingChords()
                .Select(chord => (meter.SecondsAt(chord.Start), meter.SecondsAt(chord.End), chord.Chord))],
        };
    }

    private void ReadLine(string[] line)
    {
        switch (line)
        {
            // A later line replaces the sound with its settings and lifts an earlier 'mute', so a
            // variation can bring a part back.
            case ["instrument", var name, _, ..]:
                _instruments[name] = line[2..];
                _muted.Remove(name);
                break;
            case ["mute", .. var names]:
                _muted.UnionWith(names);
                break;
            // SoundBook reads these lines itself and makes the song's Layers of them.
            case ["with", ..]:
                break;
            // Lines of one name add up. The sort in Read keeps the phrases in their order, so a
            // phrase can use only those above it, but a part can use them all.
            case [var name, "=", .. var words]:
                _phrases[name] = [.. _phrases.GetValueOrDefault(name) ?? [], .. ReadBars(words)];
                break;
            default:
                _bars[line[0]] = [.. _bars.GetValueOrDefault(line[0]) ?? [], .. ReadBars(line[1..])];
                break;
        }
    }

    /// <summary>
    /// Either bars between strokes, or names of phrases; <c>A*2</c> is A twice, <c>.*4</c> four silent bars.
    /// </summary>
    private IEnumerable<string[]> ReadBars(string[] words) => words switch
    {
        ["|", ..] => string.Join(' ', words)
            .Split('|', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries)
            .Select(bar => bar.Split(' ')),
        [] => throw new FormatException("A line has a name but no bars."),
        _ => words.Select(word => word.Split('*')).SelectMany(word => Enumerable
            .Repeat(Phrase(word[0]), word.Length > 1 ? (int)VoiceParser.ReadNumber(word[1]) : 1)
            .SelectMany(phrase => phrase)),
    };

    private List<string[]> Phrase(string name) =>
        name == "." ? [["."]] : _phrases.GetValueOrDefault(name) ?? throw Names.Unknown("phrase", name, _phrases.Keys);

    private SongPart ReadPart(string name, Score score, Meter meter, Scale played)
    {
        string[] words = _instruments[name];
        var settings = SettingsOf(name);
        IInstrument instrument = IsSynthesised(name)
            ? VoiceParser.Parse(string.Join(' ', words))
            : GeneralMidi.Find(words[0], settings["kit"] ?? "standard");
        // A part that follows or doubles another plays the leader's bars on its own instrument;
        // only 'follows' sends them through Harmonise.
        string leader = settings["follows"] ?? settings["doubles"] ?? name;
        var bars = _bars.GetValueOrDefault(leader)
            ?? (leader == name ? [] : throw Names.Unknown("part", leader, _bars.Keys));
        bool isStruck = instrument is RecordedInstrument { IsDrum: true }
            || bars.SelectMany(bar => bar).All(Score.IsUnpitched);
        // The setting is read from the leader, the default from this part's own instrument: a bass
        // that doubles a tune without 'octave' plays in 2, not 4.
        int octave = (int)SettingsOf(leader).Number("octave", isStruck ? 3 : words[0].Contains("bass") ? 2 : 4);

        var notes = score.Play(bars, octave);
        notes = settings["follows"] is null ? notes : score.Harmonise(notes);
        int transpose = (int)settings.Number("transpose", 0);
        // Move works in steps of the scales; 'transpose' is added after it, in keys, so 12 is an
        // octave in any scale.
        Note[] sounding =
            [.. notes.Select(
                note => meter.Time(note) with { Key = score.Scale.Move(note.Key, played, steps) + transpose })];

        // The first case that fits wins. The octave matters only if Score finds no note in the
        // part's own bars: .7 up to octave 2, .45 above.
        float usual = isStruck ? DrumVolume(words[0])
            : leader != name ? .55f
            : bars.Exists(bar => bar.Any(Score.IsNote)) ? 1
            : octave <= 2 ? .7f : .45f;
        return new SongPart(name, instrument, sounding, settings.Number("volume", usual),
            settings.Number("pan", 0), !isStruck);
    }

    private bool IsSynthesised(string name) => Enum.TryParse<Waveform>(_instruments[name][0], ignoreCase: true, out _);

    /// <summary>
    /// The words of a synthesised sound all go to VoiceParser, so here such a part has each setting
    /// at its default and leads itself.
    /// </summary>
    private Settings SettingsOf(string name) => new(IsSynthesised(name) ? [] : _instruments[name][1..], PartSettings);

    /// <summary>Drums with a skin carry the beat; metal, wood and shakers only colour it.</summary>
    private static float DrumVolume(string name) =>
        ((string[])["drum", "tom", "timpani", "surdo"]).Any(name.Contains) ? .6f
        : ((string[])["snare", "clap", "conga", "bongo", "timbale"]).Any(name.Contains) ? .4f
        : .22f;
}
