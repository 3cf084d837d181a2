using System.Text;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Rovav.Engine;

/// <summary>An entry of a package file as it is written.</summary>
public sealed record PackedAsset(string Key, AssetKind Kind, byte[] Data)
{
    public static IAsset Read(string key, AssetKind kind, ReadOnlyMemory<byte> data) =>
        Read(key, kind, new PackedData(data));

    internal static IAsset Read(string key, AssetKind kind, PackedData data) => kind switch
    {
        AssetKind.Sprite => new PackedSprite(data).ToSprite(key),
        AssetKind.Typeface => PackedFont.ReadTypeface(key, data),
        AssetKind.PictureFont => PackedFont.ReadPictures(key, data),
        AssetKind.Template => Template.Read(key, ReadJson(data)),
        AssetKind.Figure => ReadFigure(key, data),
        AssetKind.Particles => ParticleData.Read(key, ReadJson(data)),
        AssetKind.Animator => AnimatorData.Read(key, ReadJson(data)),
        AssetKind.Sound => PackedSound.Read(key, data),
        AssetKind.Text => new TextAsset(key, Encoding.UTF8.GetString(data.ToArray())),
        _ => throw new InvalidDataException($"{key} is of an unknown kind."),
    };

    public static Type TypeOf(AssetKind kind) => kind switch
    {
        AssetKind.Sprite => typeof(Sprite),
        AssetKind.Typeface or AssetKind.PictureFont => typeof(FontAsset),
        AssetKind.Template => typeof(Template),
        AssetKind.Figure => typeof(FigureData),
        AssetKind.Particles => typeof(ParticleData),
        AssetKind.Animator => typeof(AnimatorData),
        AssetKind.Sound => typeof(SoundClip),
        _ => typeof(TextAsset),
    };

    // Figures hold thousands of numbers, and as nodes each would be an object.
    private static FigureData ReadFigure(string key, PackedData data)
    {
        using var json = JsonDocument.Parse(data.ToArray());
        return FigureData.Read(key, json.RootElement);
    }

    private static JsonObject ReadJson(PackedData data) => JsonNode.Parse(data.ToArray())!.AsObject();
}
