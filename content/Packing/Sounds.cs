using Rovav.Content.Art;
using Rovav.Content.Sound;
using Rovav.Engine;

namespace Rovav.Content.Packing;

/// <summary>The effects and songs of data/sounds by their names.</summary>
internal static class Sounds
{
    private const int MusicBitRate = 72_000;
    private const int EffectBitRate = 96_000;

    private static readonly Lazy<Dictionary<string, (string File, ISoundSource Source)>> All = new(Read);
    private static readonly Lazy<string> SynthesiserHash = new(() => SourceHash.OfCode(typeof(Sounds).GetMethod(nameof(Render))!));

    public static IEnumerable<string> Names => All.Value.Keys;

    public static StereoSound Play(string name) => Find(name).Source.Render();

    public static byte[] Render(string name, float pitch)
    {
        var source = Find(name).Source;
        source = source is SoundEffect effect ? effect.Transpose(pitch) : source;
        return PackedSound.Write(source.Render().Samples, source.IsMusic ? MusicBitRate : EffectBitRate);
    }

    public static string HashOf(string name) => $"{SynthesiserHash.Value}{SourceHash.OfFile(Find(name).File)} {name}";

    private static (string File, ISoundSource Source) Find(string name) => All.Value.TryGetValue(name, out var sound)
        ? sound
        : throw new KeyNotFoundException($"No file in data/sounds has a sound or song '{name}'.");

    private static Dictionary<string, (string, ISoundSource)> Read() =>
        Directory.GetFiles(ProjectFolder.At("data", "sounds"), "*.snd")
            .SelectMany(file => SoundParser.Parse(File.ReadAllText(file)).Select(source => (file, source)))
            .ToDictionary(sound => sound.source.Name, sound => (sound.file, sound.source));
}
