using System.Numerics;
using System.Runtime.CompilerServices;
using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Serialization.Metadata;
using Rovav.Content.Art;
using Rovav.Content.Kit;
using Rovav.Engine;

namespace Rovav.Content.Packing;

/// <summary>
/// Declares what a package holds. Every class derived from it is found and built; several of one label fill the same
/// package, so a big one can be written in parts. Drawing happens later, on several threads, and only for pictures
/// that changed.
/// </summary>
public abstract partial class Package
{
    private static readonly JsonSerializerOptions JsonFormat = new()
    {
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
        TypeInfoResolver = new DefaultJsonTypeInfoResolver(),
    };

    private readonly string _folder;
    private readonly Lazy<string> _hash;
    private PackageEntries _entries = null!;

    /// <param name="label">As the game asks for it.</param>
    /// <param name="file">Given by the compiler, and passed on by a base: the package's own sounds lie beside
    /// it.</param>
    protected Package(string label, [CallerFilePath] string file = "")
    {
        PackageLabel = label;
        _folder = Path.GetDirectoryName(file)!;
        _hash = new(() => SourceHash.OfPackage(GetType(), _folder));
    }

    public string PackageLabel { get; }

    protected abstract void Build();

    /// <summary>The built-in package, which is always open; null while it is built itself.</summary>
    private PackageEntries? Shared { get; set; }

    /// <summary>Settles whether what was drawn before still holds.</summary>
    internal void HashSources() => _ = _hash.Value;

    internal void BuildInto(PackageEntries entries, PackageEntries? shared)
    {
        _entries = entries;
        Shared = shared;
        entries.Writer = GetType();
        Build();
        entries.HasAnimationTable |= HasAnimationTable;
    }

    /// <summary>A drawing of its own size in canvas units. A key that is there already is left as it is.</summary>
    /// <param name="border">For sliced images: left, top, right and bottom parts that aren't stretched.</param>
    /// <returns>A reference for templates.</returns>
    protected Sprite Sprite(string key, float width, float height, Action<SKCanvas> draw, Vector4 border = default)
    {
        _entries.AddDrawn(key, AssetKind.Sprite, _hash.Value, () =>
        {
            using var picture = Picture.Draw(width, height, draw);
            return PackedSprite.Write(new Vector2(width, height), border, PictureFile.Encode(picture));
        });
        return new Sprite(key, new Vector2(width, height), () => null) { Border = border };
    }

    /// <summary>An icon or a drawing of our own with volume and a coloured rim; see <see cref="ArtSource"/>.</summary>
    protected Sprite Icon(string key, string picture, float size, string rim = "#ffcf5a") =>
        Sprite(key, size, size,
            canvas => Sticker.DrawIcon(canvas, picture, SKRect.Create(size, size), SKColor.Parse(rim)));

    /// <summary>A font whose characters are pictures, for numbers; all digits are equally wide.</summary>
    /// <param name="height">Of a digit, in canvas units.</param>
    /// <param name="width">Of the letters, as a share of the typeface's own.</param>
    protected FontAsset NumberFont(
        string key, Lettering lettering, float height, string characters = PictureFont.Numbers, float width = 1)
    {
        _entries.AddDrawn(key, AssetKind.PictureFont, _hash.Value,
            () => PictureFont.Pack(lettering, characters, height, width));
        return FontAsset.Reference(key);
    }

    /// <summary>A typeface from an npm package, with its licence beside it.</summary>
    protected FontAsset Typeface(string key, string package, string name)
    {
        _entries.Add(key, AssetKind.Typeface, () => File.ReadAllBytes(Fonts.FileOf(package, name)));
        Text($"licenses/{package}",
            File.ReadAllText(ProjectFolder.Package($"@expo-google-fonts/{package}", "LICENSE_FONT")));
        return FontAsset.Reference(key);
    }

    /// <summary>An effect or a song of the package's own .snd files, or else of data/sounds.</summary>
    /// <param name="name">As after "sound", "song" or "cue" in the .snd file.</param>
    /// <param name="pitch">2 is an octave higher.</param>
    protected SoundClip Sound(string key, string name, float pitch = 1)
    {
        var book = Sounds.In(_folder);
        _entries.AddSound(key, Sounds.SourceOf(book, name, pitch), () => Sounds.Pack(book, name, pitch));
        return SoundClip.Reference(key);
    }

    protected void Text(string key, string text) =>
        _entries.Add(key, AssetKind.Text, () => System.Text.Encoding.UTF8.GetBytes(text));

    /// <summary>Data as a JSON text; anonymous objects and arrays will do.</summary>
    protected void Json(string key, object data) => Text(key, JsonSerializer.Serialize(data, JsonFormat));

    /// <summary>A tree of objects; see the parts in Widgets/.</summary>
    protected void Template(string key, GameObject root)
    {
        byte[] json = System.Text.Encoding.UTF8.GetBytes(Engine.Template.Capture(root).Write()
            .ToJsonString(JsonFormat));
        root.DestroyNow();
        _entries.Add(key, AssetKind.Template, () => json);
    }

    /// <summary>A file of its own that the server hands out under resources/.</summary>
    protected void Resource(string path, float width, float height, Action<SKCanvas> draw) =>
        _entries.AddResource(path, _hash.Value, () =>
        {
            using var picture = Picture.Draw(width, height, draw);
            return path.EndsWith(".jpg", StringComparison.Ordinal)
                ? Picture.EncodeJpeg(picture)
                : Picture.EncodePng(picture);
        });
}
