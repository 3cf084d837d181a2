using Rovav.Content.Art;

namespace Rovav.Content.Sound;

/// <summary>The sounds of some .snd texts by their names, in front of those that all packages share.</summary>
public sealed class SoundBook
{
    private readonly Dictionary<(string Kind, string Name), Block> _blocks = [];
    private readonly SoundBook? _shared;

    public SoundBook(IEnumerable<string> texts, SoundBook? shared = null)
    {
        _shared = shared;
        foreach (var block in texts.SelectMany(Block.Parse))
        {
            if (!_blocks.TryAdd((block.Kind, block.Name), block))
            {
                throw new FormatException($"There are two of '{block.Kind} {block.Name}'.");
            }
        }
    }

    /// <summary>The names of the book's own sounds, without the shared ones.</summary>
    public IEnumerable<string> OwnNames =>
        _blocks.Keys.Where(key => key.Kind is "sound" or "song" or "cue").Select(key => key.Name).Distinct();

    /// <summary>Its own, and the shared cues that it plays in its voice.</summary>
    public IEnumerable<string> PlayableNames => Own("voice", "") is null ? OwnNames : OwnNames.Union(NamesOf("cue"));

    private IEnumerable<string> AllNames => OwnNames.Union(_shared?.OwnNames ?? []);

    /// <summary>Whether it is a song that has its phrases from another one.</summary>
    public bool IsVariation(string name) => Find(name).Header is ["from", ..];

    /// <summary>All the text that a sound is made from.</summary>
    public string TextOf(string name)
    {
        var block = Expand(Find(name));
        return string.Join('\n', LayersOf(block).Select(layer => layer.Sound.Text).Prepend(block.Text));
    }

    /// <param name="pitch">2 is an octave higher. Music moves by the nearest number of steps of its scale.</param>
    public ISoundSource Read(string name, float pitch = 1)
    {
        var block = Expand(Find(name));
        try
        {
            return block.Kind == "sound"
                ? SoundEffect.Read(block).Transpose(pitch)
                : new SongReader(block, (int)MathF.Round(7 * MathF.Log2(pitch))).Read() with
                {
                    Layers = [.. LayersOf(block)
                        .Select(layer => ((ISoundSource)SoundEffect.Read(layer.Sound), layer.Volume))],
                };
        }
        catch (Exception error) when (error is FormatException or KeyNotFoundException)
        {
            throw new FormatException($"{block.Kind} {name}: {error.Message}", error);
        }
    }

    /// <summary>A book with a voice of its own plays a shared cue in place of the plain effect of that name.</summary>
    private Block Find(string name) =>
        Own("song", name) ?? Own("sound", name) ?? Own("cue", name)
        ?? (Own("voice", "") is null ? null : _shared?.Own("cue", name))
        ?? (_shared?.OwnNames.Contains(name) == true
            ? _shared.Find(name)
            : throw Names.Unknown("sound", name, AllNames));

    private Block? Own(string kind, string name) => _blocks.GetValueOrDefault((kind, name));

    private Block Get(string kind, string name) =>
        Own(kind, name) ?? _shared?.Own(kind, name) ?? throw Names.Unknown(kind, name, NamesOf(kind));

    private IEnumerable<string> NamesOf(string kind) =>
        _blocks.Keys.Where(key => key.Kind == kind).Select(key => key.Name).Union(_shared?.NamesOf(kind) ?? []);

    private IEnumerable<(Block Sound, float Volume)> LayersOf(Block block) => block.Lines
        .Where(line => line is ["with", _, ..])
        .Select(line => (Get("sound", line[1]), new Settings(line[2..], "volume").Number("volume", 1)));

    /// <summary>Puts in what a block takes from others: its voice, the song that it varies, and its grooves.</summary>
    private Block Expand(Block block)
    {
        List<string[]> lines = [];
        string[] header = block.Header;
        if (block.Kind == "cue")
        {
            Block[] voices = [.. new[] { _shared?.Own("voice", ""), Own("voice", "") }.OfType<Block>()];
            lines.AddRange(voices.SelectMany(voice => voice.Lines));
            header = ["once", "key", "C", "major", .. voices.SelectMany(voice => voice.Header), .. header];
        }
        else if (header is ["from", var name, ..])
        {
            var original = name != block.Name
                ? Expand(Get("song", name))
                : throw new FormatException($"The song {name} can't vary itself.");
            lines.AddRange(original.Lines);
            header = [.. original.Header, .. header[2..]];
        }

        // What a groove or the block itself writes for a part replaces what the part had before.
        var grooves = block.Lines.Where(line => line[0] == "use").SelectMany(line => line[1..]);
        foreach (var layer in grooves.Select(groove => Get("groove", groove).Lines).Append(block.Lines))
        {
            lines.RemoveAll(old => SongReader.IsBars(old) && layer.Exists(line => line[0] == old[0]));
            lines.AddRange(layer.Where(line => line[0] != "use"));
        }
        return block with { Header = header, Lines = lines };
    }
}
