/*
 * Stores a picture font as a count, then character, length and sprite bytes for each glyph, and
 * reads it back in that order. Nothing in the data marks the fields, so WritePictures and
 * ReadPictures must change together. A typeface file goes to Skia whole.
 */
using SkiaSharp;

namespace Rovav.Engine;

/// <summary>A font in a package: a typeface file, or characters each followed by their picture.</summary>
public static class PackedFont
{
    public static byte[] WritePictures(IReadOnlyDictionary<char, byte[]> sprites)
    {
        using var stream = new MemoryStream();
        using var writer = new BinaryWriter(stream);
        writer.Write(sprites.Count);
        foreach (var (character, sprite) in sprites)
        {
            writer.Write((ushort)character);
            writer.Write(sprite.Length);
            writer.Write(sprite);
        }
        writer.Flush();
        return stream.ToArray();
    }

    internal static FontAsset ReadPictures(string key, PackedData data)
    {
        using var stream = new MemoryStream(data.ToArray());
        using var reader = new BinaryReader(stream);
        var glyphs = new Dictionary<char, Sprite>();
        for (int count = reader.ReadInt32(); count > 0; count--)
        {
            char character = (char)reader.ReadUInt16();
            int length = reader.ReadInt32();
            // Sliced from data and not from the stream's copy, so a sprite in a package file
            // leaves its picture there until it is decoded. The first one starts at 4 + 2 + 4 =
            // 10.
            var sprite = new PackedSprite(data.Slice((int)stream.Position, length));
            glyphs[character] = sprite.ToSprite($"{key} {character}");
            // The slice didn't move the stream, so the sprite is stepped over here.
            stream.Position += length;
        }
        return new FontAsset(key) { Glyphs = glyphs };
    }

    internal static FontAsset ReadTypeface(string key, PackedData data)
    {
        using var bytes = data.ToNative();
        return new FontAsset(key) { Typeface = SKTypeface.FromData(bytes) };
    }
}
