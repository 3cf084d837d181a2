/*
 * Draws a path as a lit relief. Draw rasterizes the path to an enlarged opacity mask, hashes it,
 * and hands RecentSurfaces a key with two callbacks: one computes the lit image through Relief,
 * the other draws it scaled back into the path's bounds.
 */
using System.Security.Cryptography;

namespace Rovav.Content.Kit;

/// <summary>Turns a flat outline into a lit, solid-looking surface.</summary>
public static class Emboss
{
    /// <param name="bevel">Width in canvas units of the slope that runs along the outline.</param>
    public static void Draw(
        SKCanvas canvas, SKPath path, Material material, float bevel, BevelProfile profile = BevelProfile.Round)
    {
        var bounds = SKRectI.Ceiling(path.TightBounds.Shrink(-2), outwards: true);
        if (path.IsEmpty || bounds.IsEmpty)
        {
            return;
        }

        // A longest side of 420 gives 1260 pixels, one of 421 gives 842. The factor follows from
        // the bounds, so the key below does without it.
        int oversampling = OversamplingFor(bounds);
        var coverage = Rasterize(path, bounds, oversampling);
        string hash = Convert.ToHexString(SHA256.HashData(coverage));
        RecentSurfaces.Draw(
            new SurfaceSource(hash, bounds, material, bevel, profile),
            coverage.Length,
            () => Light(coverage, bounds, oversampling, material, bevel, profile),
            surface => canvas.DrawImage(surface, bounds, Picture.Smooth));
    }

    private static SKImage Light(
        byte[] coverage, SKRectI bounds, int oversampling, Material material, float bevel, BevelProfile profile)
    {
        // Relief works in mask pixels, so lengths in canvas units are multiplied: a bevel of 4
        // becomes 12 at factor 3. Smoothing comes to 2 pixels for both factors.
        var relief = Relief.FromCoverage(
            coverage,
            bounds.Width * oversampling,
            bounds.Height * oversampling,
            bevel * oversampling,
            profile,
            smoothing: oversampling / 2 + 1);
        if (material.Grain is { } grain)
        {
            relief.Roughen(grain, bounds.Location, oversampling);
        }
        return relief.Light(material);
    }

    /// <summary>Small shapes are computed at three times their size; large ones would only get slower by it.</summary>
    private static int OversamplingFor(SKRectI bounds) => Math.Max(bounds.Width, bounds.Height) > 420 ? 2 : 3;

    private static byte[] Rasterize(SKPath path, SKRectI bounds, int oversampling)
    {
        var info = new SKImageInfo(
            bounds.Width * oversampling, bounds.Height * oversampling, SKColorType.Alpha8, SKAlphaType.Premul);
        var coverage = new byte[info.Width * info.Height];
        using var bitmap = new SKBitmap(info);
        using (var canvas = new SKCanvas(bitmap))
        {
            using var fill = Paints.Fill(SKColors.White);
            // Points are moved first and scaled second, although the calls read the other way
            // round: with a left bound of 10 and factor 3, x = 12 lands on pixel 6.
            canvas.Scale(oversampling);
            canvas.Translate(-bounds.Left, -bounds.Top);
            canvas.DrawPath(path, fill);
        }

        var pixels = bitmap.GetPixelSpan();
        // Bitmap rows may be padded, while the mask must be tightly packed for indexing by y *
        // width + x.
        for (int y = 0; y < info.Height; y++)
        {
            pixels.Slice(y * bitmap.RowBytes, info.Width).CopyTo(coverage.AsSpan(y * info.Width));
        }
        return coverage;
    }
}
