using System.Runtime.InteropServices;
using SkiaSharp;

namespace Rovav.Engine;

/// <summary>
/// What a large picture lets drawing leave out. Without a graphics card every pixel costs time, also one that is clear,
/// and blending costs more than replacing.
/// </summary>
/// <param name="IsOpaque">Nothing shines through anywhere.</param>
/// <param name="Hole">Clear pixels around the middle, as in a frame; empty if there are too few to matter.</param>
internal readonly record struct Coverage(bool IsOpaque, SKRectI Hole)
{
    private const int FewestPixels = 40_000;

    /// <summary>Smoothing reads a pixel's neighbours, so the hole keeps this far from what is painted.</summary>
    private const int Margin = 2;

    /// <summary>In a pixel of four bytes with the opacity last, read as a little-endian number.</summary>
    private const uint FullAlpha = 0xff000000;

    public static Coverage Of(SKImage? image)
    {
        using var pixmap = image is null || image.Width * image.Height < FewestPixels ? null : image.PeekPixels();
        if (pixmap is not { ColorType: SKColorType.Rgba8888 or SKColorType.Bgra8888 }
            || pixmap.RowBytes != pixmap.Width * sizeof(uint))
        {
            return default;
        }
        var pixels = MemoryMarshal.Cast<byte, uint>(pixmap.GetPixelSpan());
        return new(!pixels.ContainsAnyExceptInRange(FullAlpha, uint.MaxValue),
            FindHole(pixels, pixmap.Width, pixmap.Height));
    }

    /// <summary>Grows from the middle row up and down in step, and keeps the largest rectangle on the way.</summary>
    private static SKRectI FindHole(ReadOnlySpan<uint> pixels, int width, int height)
    {
        var (middle, left, right) = (width / 2, 0, width);
        var best = SKRectI.Empty;
        for (int top = (height - 1) / 2; top >= 0 && left < middle && middle < right; top--)
        {
            foreach (int y in (ReadOnlySpan<int>)[top, height - 1 - top])
            {
                var row = pixels.Slice(y * width, width);
                left += row[left..middle].LastIndexOfAnyExcept(0u) + 1;
                right = row[middle..right].IndexOfAnyExcept(0u) is >= 0 and int painted ? middle + painted : right;
            }
            var hole = new SKRectI(left, top, right, height - top);
            best = hole.Width * hole.Height > best.Width * best.Height ? hole : best;
        }
        return best.Width * best.Height < FewestPixels ? SKRectI.Empty : SKRectI.Inflate(best, -Margin, -Margin);
    }
}
