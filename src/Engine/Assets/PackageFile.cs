using System.Text;
using System.Text.Json.Nodes;

namespace Rovav.Engine;

/// <summary>
/// The assets of one label in one file: a list of keys, kinds and lengths, then the data. An asset is read when it is
/// first asked for.
/// </summary>
public sealed class PackageFile : IAssetPackage
{
    public const string Extension = ".package";

    private const uint Signature = 0x31505652;

    private readonly byte[] _bytes;
    private readonly Dictionary<string, List<Entry>> _entries = [];

    private PackageFile(string label, byte[] bytes) => (Label, _bytes) = (label, bytes);

    public string Label { get; }

    public IReadOnlyCollection<AssetEntry> Entries =>
        [.. _entries.SelectMany(pair => pair.Value.Select(entry => new AssetEntry(pair.Key, TypeOf(entry.Kind))))];

    public static byte[] Write(IReadOnlyCollection<PackedAsset> assets)
    {
        using var stream = new MemoryStream();
        using var writer = new BinaryWriter(stream, Encoding.UTF8);
        writer.Write(Signature);
        writer.Write(assets.Count);
        foreach (var asset in assets)
        {
            writer.Write(asset.Key);
            writer.Write((byte)asset.Kind);
            writer.Write(asset.Data.Length);
        }
        foreach (var asset in assets)
        {
            writer.Write(asset.Data);
        }
        writer.Flush();
        return stream.ToArray();
    }

    /// <param name="bytes">The whole file, checked by its owner and not changed any more.</param>
    public static PackageFile Read(string label, byte[] bytes)
    {
        var package = new PackageFile(label, bytes);
        using var stream = new MemoryStream(bytes);
        using var reader = new BinaryReader(stream, Encoding.UTF8);
        if (bytes.Length < 8 || reader.ReadUInt32() != Signature)
        {
            throw new InvalidDataException($"{label} is no package file.");
        }
        var entries = new Entry[reader.ReadInt32()];
        for (int i = 0; i < entries.Length; i++)
        {
            entries[i] = new Entry(reader.ReadString(), (AssetKind)reader.ReadByte(), reader.ReadInt32());
        }
        int start = (int)stream.Position;
        foreach (var entry in entries)
        {
            entry.Start = start;
            start += entry.Length;
            if (!package._entries.TryGetValue(entry.Key, out var sameKey))
            {
                package._entries[entry.Key] = sameKey = [];
            }
            sameKey.Add(entry);
        }
        if (start != bytes.Length)
        {
            throw new InvalidDataException($"{label} is cut off.");
        }
        return package;
    }

    public IAsset? Get(string key, Type type)
    {
        if (_entries.TryGetValue(key, out var entries))
        {
            foreach (var entry in entries)
            {
                if (type.IsAssignableFrom(TypeOf(entry.Kind)))
                {
                    return entry.Asset ??= Load(entry);
                }
            }
        }
        return null;
    }

    /// <summary>
    /// Decodes the pictures on other threads, so that the frame that first shows one needn't wait. What is asked for
    /// earlier is decoded at once.
    /// </summary>
    public Task DecodePictures()
    {
        var sprites = _entries.Values.SelectMany(entries => entries)
            .Where(entry => entry.Kind == AssetKind.Sprite)
            .Select(entry => (PackedSprite)(entry.Packed ??= new PackedSprite(Data(entry))))
            .ToArray();
        var options = new ParallelOptions { MaxDegreeOfParallelism = Math.Max(1, Environment.ProcessorCount / 2) };
        return Task.Run(() => Parallel.ForEach(sprites, options, sprite => sprite.Decode()));
    }

    private ReadOnlyMemory<byte> Data(Entry entry) => _bytes.AsMemory(entry.Start, entry.Length);

    private IAsset Load(Entry entry)
    {
        var data = Data(entry);
        return entry.Kind switch
        {
            AssetKind.Sprite => ((PackedSprite)(entry.Packed ??= new PackedSprite(data))).ToSprite(entry.Key),
            AssetKind.Typeface => PackedFont.ReadTypeface(entry.Key, data),
            AssetKind.PictureFont => PackedFont.ReadPictures(entry.Key, data),
            AssetKind.Template => Template.Read(entry.Key, ReadJson(data)),
            AssetKind.Sound => PackedSound.Read(entry.Key, data),
            AssetKind.Text => new TextAsset(entry.Key, Encoding.UTF8.GetString(data.Span)),
            _ => throw new InvalidDataException($"{entry.Key} is of an unknown kind."),
        };
    }

    private static JsonObject ReadJson(ReadOnlyMemory<byte> data) => JsonNode.Parse(data.Span)!.AsObject();

    private static Type TypeOf(AssetKind kind) => kind switch
    {
        AssetKind.Sprite => typeof(Sprite),
        AssetKind.Typeface or AssetKind.PictureFont => typeof(FontAsset),
        AssetKind.Template => typeof(Template),
        AssetKind.Figure => typeof(FigureData),
        AssetKind.Particles => typeof(ParticleData),
        AssetKind.Sound => typeof(SoundClip),
        AssetKind.Material => typeof(Material),
        _ => typeof(TextAsset),
    };

    private sealed class Entry(string key, AssetKind kind, int length)
    {
        public string Key { get; } = key;

        public AssetKind Kind { get; } = kind;

        public int Length { get; } = length;

        public int Start { get; set; }

        public IAsset? Asset { get; set; }

        /// <summary>What decodes it, where that may begin before the asset is asked for.</summary>
        public object? Packed { get; set; }
    }
}
