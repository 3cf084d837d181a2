using System.IO.Compression;
using System.Security.Cryptography;
using System.Text;

namespace Rovav.Engine;

/// <summary>
/// The assets of one label in one file: a list of keys, kinds and places, then the data, which equal assets share. An
/// asset is read when it is first asked for.
/// </summary>
public sealed class PackageFile : IAssetPackage
{
    public const string Extension = ".package";

    private const uint Signature = 0x32505652;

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
        var places = new Dictionary<string, int>();
        var data = new List<byte[]>();
        int end = 0;
        foreach (var asset in assets)
        {
            byte[] packed = IsText(asset.Kind) ? Compress(asset.Data) : asset.Data;
            string content = Convert.ToHexString(SHA256.HashData(packed));
            if (places.TryAdd(content, end))
            {
                data.Add(packed);
                end += packed.Length;
            }
            writer.Write(asset.Key);
            writer.Write((byte)asset.Kind);
            writer.Write(places[content]);
            writer.Write(packed.Length);
        }
        data.ForEach(writer.Write);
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
        using var reader = new BinaryReader(stream, Encoding.UTF8);
        if (data.Length < 8 || reader.ReadUInt32() != Signature)
        {
            throw new InvalidDataException($"{label} is no package file.");
        }
        var entries = new Entry[reader.ReadInt32()];
        for (int i = 0; i < entries.Length; i++)
        {
            entries[i] =
                new Entry(reader.ReadString(), (AssetKind)reader.ReadByte(), reader.ReadInt32(), reader.ReadInt32());
        }
        var package = new PackageFile(label, data.Slice((int)stream.Position));
        foreach (var entry in entries)
        {
            if (!package._entries.TryGetValue(entry.Key, out var sameKey))
            {
                package._entries[entry.Key] = sameKey = [];
            }
            sameKey.Add(entry);
        }
        if (entries.Any(entry => (long)entry.Start + entry.Length > package._data.Length))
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

    private PackedData Data(Entry entry)
    {
        var data = _data.Slice(entry.Start, entry.Length);
        return IsText(entry.Kind) ? Decompress(data) : data;
    }

    /// <summary>Pictures, fonts and sounds are compressed in ways of their own.</summary>
    private static bool IsText(AssetKind kind) => kind is AssetKind.Text or AssetKind.Template or AssetKind.Figure
        or AssetKind.Particles or AssetKind.Animator;

    private static byte[] Compress(byte[] text)
    {
        using var packed = new MemoryStream();
        using (var compression = new DeflateStream(packed, CompressionLevel.Optimal))
        {
            compression.Write(text);
        }
        return packed.ToArray();
    }

    private static PackedData Decompress(PackedData packed)
    {
        using var text = new MemoryStream();
        using var compression = new DeflateStream(new MemoryStream(packed.ToArray()), CompressionMode.Decompress);
        compression.CopyTo(text);
        return new PackedData(text.GetBuffer().AsMemory(0, (int)text.Length));
    }

    private sealed class Entry(string key, AssetKind kind, int start, int length)
    {
        public string Key { get; } = key;

        public AssetKind Kind { get; } = kind;

        /// <summary>From the beginning of the data.</summary>
        public int Start { get; } = start;

        public int Length { get; } = length;

        public IAsset? Asset { get; set; }
    }
}
