using System.Text;

namespace Rovav.Engine;

/// <summary>
/// The assets of one label in one file: a list of keys, kinds and lengths, then the data. An asset is read when it is
/// first asked for.
/// </summary>
public sealed class PackageFile : IAssetPackage
{
    public const string Extension = ".package";

    private const uint Signature = 0x31505652;

    /// <summary>Canvas units, squared.</summary>
    private const float LeastLarge = 200_000;

    private readonly PackedData _data;
    private readonly Dictionary<string, List<Entry>> _entries = [];

    private PackageFile(string label, PackedData data) => (Label, _data) = (label, data);

    public string Label { get; }

    /// <summary>A screen that has been left has released it, though some still hold it.</summary>
    internal bool IsOpen => Assets.GetPackage(Label) == this;

    public IReadOnlyCollection<AssetEntry> Entries =>
        [.. _entries.SelectMany(
            pair => pair.Value.Select(entry => new AssetEntry(pair.Key, PackedAsset.TypeOf(entry.Kind))))];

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

    /// <param name="path">A file that its owner has checked and doesn't change any more.</param>
    public static PackageFile Open(string label, string path)
    {
        using var stream = File.OpenRead(path);
        return Read(
            label, stream, new PackedData(File.OpenHandle(path, share: FileShare.Read | FileShare.Delete)));
    }

    /// <param name="bytes">The whole file, not changed any more.</param>
    public static PackageFile Read(string label, ArraySegment<byte> bytes)
    {
        using var stream = new MemoryStream(bytes.Array!, bytes.Offset, bytes.Count);
        return Read(label, stream, new PackedData(bytes));
    }

    private static PackageFile Read(string label, Stream stream, PackedData data)
    {
        var package = new PackageFile(label, data);
        using var reader = new BinaryReader(stream, Encoding.UTF8);
        if (data.Length < 8 || reader.ReadUInt32() != Signature)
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
        if (start != data.Length)
        {
            throw new InvalidDataException($"{label} is cut off.");
        }
        return package;
    }

    public bool Has(string key) => _entries.ContainsKey(key);

    public IAsset? Get(string key, Type type)
    {
        if (_entries.TryGetValue(key, out var entries))
        {
            foreach (var entry in entries)
            {
                if (type.IsAssignableFrom(PackedAsset.TypeOf(entry.Kind)))
                {
                    return entry.Asset ??= PackedAsset.Read(key, entry.Kind, Data(entry));
                }
            }
        }
        return null;
    }

    /// <summary>
    /// Has the pictures brought to the GPU by other threads, so that the frame that first shows one needn't wait.
    /// </summary>
    public void FetchPictures()
    {
        ReadPictures();
        foreach (var entry in Pictures)
        {
            Textures.Expect(this, (Sprite)entry.Asset!);
        }
    }

    /// <summary>
    /// Reads in the next frames what would otherwise be read when it is first shown. The packages that it refers to
    /// must be open.
    /// </summary>
    public void ReadAhead()
    {
        // Without a display no frame waits, and a simulated play needs few of them.
        foreach (var entry in Renderer.Gpu is null ? [] : _entries.Values.SelectMany(entries => entries))
        {
            if (entry.Asset is null && entry.Kind is AssetKind.Template or AssetKind.Figure or AssetKind.Animator
                or AssetKind.Particles)
            {
                EarlyReading.Expect(this, entry.Key, PackedAsset.TypeOf(entry.Kind));
            }
        }
    }

    /// <summary>
    /// For the screen that is open: its large pictures stay on the GPU while there is room for them. To decode one
    /// again takes longer than a frame; the small ones are decoded side by side.
    /// </summary>
    /// <param name="isRare">Tells by its key which picture is seldom looked at.</param>
    public void FavorPictures(Func<string, bool> isRare)
    {
        foreach (var entry in _entries.Values.SelectMany(entries => entries))
        {
            if (entry.Asset is Sprite { Size: var size } sprite && size.X * size.Y >= LeastLarge && !isRare(entry.Key))
            {
                sprite.IsFavored = true;
            }
        }
    }

    /// <summary>Makes the sprites, which takes a look at each picture. Any thread, as long as no other has it.</summary>
    public void ReadPictures()
    {
        foreach (var entry in Pictures)
        {
            entry.Asset ??= new PackedSprite(Data(entry)).ToSprite(entry.Key);
        }
    }

    private IEnumerable<Entry> Pictures =>
        _entries.Values.SelectMany(entries => entries).Where(entry => entry.Kind == AssetKind.Sprite);

    private PackedData Data(Entry entry) => _data.Slice(entry.Start, entry.Length);

    private sealed class Entry(string key, AssetKind kind, int length)
    {
        public string Key { get; } = key;

        public AssetKind Kind { get; } = kind;

        public int Length { get; } = length;

        public int Start { get; set; }

        public IAsset? Asset { get; set; }
    }
}
