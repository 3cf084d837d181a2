using System.Collections.Concurrent;
using Rovav.Content.Art;
using Rovav.Content.Sound;
using Rovav.Engine;

namespace Rovav.Content.Packing;

/// <summary>The effects and songs of data/sounds and of the packages' own folders.</summary>
public static class Sounds
{
    private const int MusicBitRate = 72_000;
    private const int EffectBitRate = 96_000;

    /// <summary>A little below -1 dB.</summary>
    private const float HighestPeak = .88f;

    private static readonly Lazy<SoundBook> Common =
        new(() => new SoundBook(TextsIn(ProjectFolder.At("data", "sounds"))));
    private static readonly ConcurrentDictionary<string, SoundBook> Books = [];
    private static readonly Lazy<string> PlayerHash = new(() =>
        SourceHash.OfCode(typeof(Sounds).GetMethod(nameof(Pack))!, typeof(SoundBook).GetConstructors()[0])
        + SourceHash.OfFile(Sampler.Script));

    public static SoundBook Shared => Common.Value;

    /// <summary>The sounds of a folder's .snd files, in front of the shared ones.</summary>
    public static SoundBook In(string folder) => Books.GetOrAdd(folder, _ => new SoundBook(TextsIn(folder), Shared));

    /// <summary>Every sound that is written down, as "name" if it is shared and else as "Folder/name".</summary>
    public static IEnumerable<(string Path, SoundBook Book, string Name)> All() => Directory
        .GetFiles(ProjectFolder.At("Packages"), "*.snd", SearchOption.AllDirectories)
        .Select(file => Path.GetDirectoryName(file)!).Distinct().Order(StringComparer.Ordinal)
        .SelectMany(
            folder => In(folder).PlayableNames.Select(name => ($"{Path.GetFileName(folder)}/{name}", In(folder), name)))
        .Concat(Shared.OwnNames.Select(name => (name, Shared, name)));

    public static byte[] Pack(SoundBook book, string name, float pitch)
    {
        var source = book.Read(name, pitch);
        float[] samples = source.Render().Samples.ToArray();
        if (source.IsMusic)
        {
            return PackedSound.Write(samples, MusicBitRate);
        }

        // Packing can raise the peak of a sharp noise by several decibels.
        byte[] packed = PackedSound.Write(samples, EffectBitRate);
        for (float peak; (peak = Loudness.Peak(Unpack(packed))) > HighestPeak;)
        {
            samples = Array.ConvertAll(samples, sample => sample * .95f * HighestPeak / peak);
            packed = PackedSound.Write(samples, EffectBitRate);
        }
        return packed;
    }

    public static float[] Unpack(byte[] packed) => Array.ConvertAll(
        ((SoundClip)PackedAsset.Read("", AssetKind.Sound, packed)).Samples, sample => sample / -(float)short.MinValue);

    /// <summary>Differs when the packed sound would.</summary>
    public static string SourceOf(SoundBook book, string name, float pitch) =>
        $"{PlayerHash.Value}{SourceHash.OfText(book.TextOf(name))} {pitch}";

    private static IEnumerable<string> TextsIn(string folder) =>
        Directory.GetFiles(folder, "*.snd").Order(StringComparer.Ordinal).Select(File.ReadAllText);
}
