using System.Runtime.InteropServices;
using SkiaSharp;

namespace Rovav.Engine;

/// <summary>
/// What a large picture lets drawing leave out. Without a graphics card every pixel costs time, also one that is clear,
/// and blending costs more than replacing.
/// </summary>
/// <param name="Painted">Outside it all pixels are clear. The whole picture if its margins are narrow.</param>
/// <param name="IsOpaque">Nothing shines through anywhere.</param>
/// <param name="Hole">Clear pixels around the middle, as in a frame; empty if there are too few to matter.</param>
internal readonly record struct Coverage(SKRectI Painted, bool IsOpaque, SKRectI Hole)
{
    private const int FewestPixels = 20_000;
    private const int FewestPixelsOfHole = 40_000;

    /// <summary>Of the whole picture's pixels. To draw a part of one costs a little more for each pixel.</summary>
    private const float MostPainted = .8f;

    /// <summary>Smoothing reads a pixel's neighbours, so what is left out keeps this far from what is painted.</summary>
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
        var painted = FindPainted(pixels, pixmap.Width, pixmap.Height);
        var hole = SKRectI.Intersect(painted, FindHole(pixels, pixmap.Width, pixmap.Height));
        return new(
            painted,
            !pixels.ContainsAnyExceptInRange(FullAlpha, uint.MaxValue),
            hole.Width * hole.Height < FewestPixelsOfHole ? SKRectI.Empty : hole);
    }

    private static SKRectI FindPainted(ReadOnlySpan<uint> pixels, int width, int height)
    {
        var whole = new SKRectI(0, 0, width, height);
        int first = pixels.IndexOfAnyExcept(0u);
        if (first < 0)
        {
            return whole;
        }
        var (top, bottom) = (first / width, pixels.LastIndexOfAnyExcept(0u) / width + 1);
        var (left, right) = (width, 0);
        for (int y = top; y < bottom; y++)
        {
            var row = pixels.Slice(y * width, width);
            left = row[..left].IndexOfAnyExcept(0u) is >= 0 and int start ? start : left;
            right += row[right..].LastIndexOfAnyExcept(0u) + 1;
        }
        var painted = SKRectI.Intersect(
            whole, new SKRectI(left - Margin, top - Margin, right + Margin, bottom + Margin));
        return painted.Width * painted.Height > width * height * MostPainted ? whole : painted;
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
        return SKRectI.Inflate(best, -Margin, -Margin);
    }
}
