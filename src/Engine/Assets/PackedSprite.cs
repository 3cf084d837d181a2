using System.Numerics;
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Rovav.Engine;

/// <summary>
/// A picture in a package: its size in canvas units, its border and a file of any format that Skia reads.
/// </summary>
public sealed class PackedSprite(PackedData data)
{
    private const int HeaderFloats = 6;
    private const int HeaderLength = HeaderFloats * sizeof(float);

    public static byte[] Write(Vector2 size, Vector4 border, ReadOnlySpan<byte> file) =>
    [
        .. MemoryMarshal.AsBytes<float>([size.X, size.Y, border.X, border.Y, border.Z, border.W]),
        .. file,
    ];

    public Sprite ToSprite(string key)
    {
        Span<float> header = stackalloc float[HeaderFloats];
        data.Slice(0, HeaderLength).CopyTo(MemoryMarshal.AsBytes(header));
        return new Sprite(key, new Vector2(header[0], header[1]), Decode)
        {
            CanReload = true,
            Border = new Vector4(header[2], header[3], header[4], header[5]),
        };
    }

    /// <summary>A picture file that lies in no package, with a pixel for each unit. Null if it isn't one.</summary>
    public static Sprite? FromFile(string name, byte[] file)
    {
        var size = SKBitmap.DecodeBounds(file);
        return size.IsEmpty ? null : new Sprite(name, new Vector2(size.Width, size.Height), Decode) { CanReload = true };

        SKImage? Decode()
        {
            using var copy = SKData.CreateCopy(file);
            return PackedSprite.Decode(copy);
        }
    }

    private SKImage? Decode()
    {
        try
        {
            using var file = data.Slice(HeaderLength).ToNative();
            return Decode(file);
        }
        catch (IOException)
        {
            // A picture that can't be read any more is as good as one that can't be decoded.
            return null;
        }
    }

    private static SKImage? Decode(SKData file)
    {
        var stored = SKBitmap.DecodeBounds(file);
        using var bitmap = SKBitmap.Decode(
            file, new SKImageInfo(stored.Width, stored.Height, SKColorType.Rgba8888, SKAlphaType.Premul));

        // An image shares the pixels of a bitmap that can't change; of others it makes a copy.
        bitmap?.SetImmutable();
        return bitmap is null ? null : SKImage.FromBitmap(bitmap);
    }
}
