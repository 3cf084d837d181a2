/*
 * Turns the bytes of a package entry into the asset of its kind. The public Read wraps memory in
 * PackedData and passes it to the internal one, which works the same on data that lies in a file.
 * Sprites and sounds hold on to that PackedData and decode from it later, while text and the JSON
 * kinds are parsed in full before Read returns.
 */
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
        AssetKind.Template => ReadJson(key, data, Template.Read),
        AssetKind.Figure => ReadJson(key, data, FigureData.Read),
        AssetKind.Particles => ReadJson(key, data, ParticleData.Read),
        AssetKind.Animator => AnimatorData.Read(key, JsonNode.Parse(data.ToArray())!.AsObject()),
        AssetKind.Sound => PackedSound.Read(key, data),
        AssetKind.Text => new TextAsset(key, Encoding.UTF8.GetString(data.ToArray())),
        _ => throw new InvalidDataException($"{key} is of an unknown kind."),
    };

    /// <summary>
    /// Has to name the type that Read returns for the same kind. Text falls to the last arm, as
    /// does a value with no arm, for which Read throws.
    /// </summary>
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

    // They hold thousands of values, and as nodes each would be an object.
    private static T ReadJson<T>(string key, PackedData data, Func<string, JsonElement, T> read)
    {
        // Disposed on return, so the read function must copy out what it keeps; a JsonElement used
        // after that throws.
        using var json = JsonDocument.Parse(data.ToArray());
        return read(key, json.RootElement);
    }
}
