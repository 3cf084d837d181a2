using System.Numerics;
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Rovav.Engine;

/// <summary>
/// A picture in a package: its size in canvas units, its border and a PNG file. PNG decodes two to three times as fast
/// as WebP here, and loses nothing.
/// </summary>
public sealed class PackedSprite(ReadOnlyMemory<byte> data)
{
    private const int HeaderFloats = 6;
    private const int HeaderLength = HeaderFloats * sizeof(float);

    private readonly Lock _gate = new();
    private SKImage? _image;
    private bool _isTaken;

    public static byte[] Write(Vector2 size, Vector4 border, ReadOnlySpan<byte> png) =>
    [
        .. MemoryMarshal.AsBytes<float>([size.X, size.Y, border.X, border.Y, border.Z, border.W]),
        .. png,
    ];

    /// <summary>Makes the picture ready for the sprite, unless it has it already. Any thread.</summary>
    public void Decode()
    {
        lock (_gate)
        {
            if (!_isTaken)
            {
                _image ??= DecodeNow();
            }
        }
    }

    public Sprite ToSprite(string key)
    {
        var header = MemoryMarshal.Cast<byte, float>(data.Span[..HeaderLength]);
        return new Sprite(key, new Vector2(header[0], header[1]), Take)
        {
            CanReload = true,
            Border = new Vector4(header[2], header[3], header[4], header[5]),
        };
    }

    /// <summary>The sprite has the picture from here on.</summary>
    private SKImage? Take()
    {
        lock (_gate)
        {
            var image = _image ?? DecodeNow();
            (_image, _isTaken) = (null, true);
            return image;
        }
    }

    private SKImage? DecodeNow()
    {
        var png = data.Span[HeaderLength..];
        var stored = SKBitmap.DecodeBounds(png);
        using var bitmap = SKBitmap.Decode(
            png, new SKImageInfo(stored.Width, stored.Height, SKColorType.Rgba8888, SKAlphaType.Premul));

        // An image shares the pixels of a bitmap that can't change; of others it makes a copy.
        bitmap?.SetImmutable();
        return bitmap is null ? null : SKImage.FromBitmap(bitmap);
    }
}
