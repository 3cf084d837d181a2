using System.Runtime.InteropServices;
using NetVips;

namespace Rovav.Content.Packing;

/// <summary>
/// Makes small files of pictures, as WebP. What is lost can't be seen at full size; where it could, nearly nothing is.
/// </summary>
internal static class PictureFile
{
    private const int Quality = 84;

    /// <summary>Of 0 to 100: the last bits of a colour may change, and only where its neighbours differ.</summary>
    private const int NearlyLossless = 40;

    /// <summary>
    /// Found by eye. Lossy files hold colours at half the resolution, which makes thin lines of a strong colour dull.
    /// </summary>
    private const double LargestError = 12;

    private const int BlockSize = 8;

    static PictureFile()
    {
        // The pictures are made side by side already, and none is needed twice.
        NetVips.NetVips.Concurrency = 1;
        NetVips.Cache.Max = 0;
    }

    public static byte[] Encode(SKImage picture)
    {
        using var original = Read(picture, SKAlphaType.Premul);
        using var plain = Read(picture, SKAlphaType.Unpremul);
        using var image =
            Image.NewFromMemory(plain.Bytes, plain.Width, plain.Height, plain.BytesPerPixel, Enums.BandFormat.Uchar);
        byte[] lossy = image.WebpsaveBuffer(q: Quality, smartSubsample: true, effort: 4, keep: Enums.ForeignKeep.None);
        return ErrorOf(lossy, original) <= LargestError
            ? lossy
            : image.WebpsaveBuffer(q: NearlyLossless, nearLossless: true, effort: 2, keep: Enums.ForeignKeep.None);
    }

    private static SKBitmap Read(SKImage picture, SKAlphaType alpha)
    {
        var bitmap = new SKBitmap(new SKImageInfo(picture.Width, picture.Height, SKColorType.Rgba8888, alpha));
        picture.ReadPixels(bitmap.Info, bitmap.GetPixels(), bitmap.RowBytes, 0, 0);
        return bitmap;
    }

    /// <summary>How far the worst block of pixels is from the original, on black or on white.</summary>
    private static double ErrorOf(byte[] file, SKBitmap original)
    {
        using var decoded = SKBitmap.Decode(file, original.Info);
        var before = MemoryMarshal.Cast<byte, Pixel>(original.GetPixelSpan());
        var after = MemoryMarshal.Cast<byte, Pixel>(decoded.GetPixelSpan());
        var (width, height) = (original.Width, original.Height);
        double worst = 0;
        for (int top = 0; top < height; top += BlockSize)
        {
            for (int left = 0; left < width; left += BlockSize)
            {
                double onBlack = 0, onWhite = 0;
                for (int y = top; y < Math.Min(top + BlockSize, height); y++)
                {
                    for (int at = y * width + left; at < y * width + Math.Min(left + BlockSize, width); at++)
                    {
                        var (was, now) = (before[at], after[at]);
                        int red = was.Red - now.Red, green = was.Green - now.Green, blue = was.Blue - now.Blue;
                        int alpha = was.Alpha - now.Alpha;
                        onBlack += Difference(red, green, blue);
                        onWhite += Difference(red - alpha, green - alpha, blue - alpha);
                    }
                }
                worst = Math.Max(worst, Math.Max(onBlack, onWhite));
            }
        }
        return Math.Sqrt(worst / (BlockSize * BlockSize));
    }

    /// <summary>Squared. The eye sees brightness more sharply than colour.</summary>
    private static double Difference(double red, double green, double blue)
    {
        double bright = .299 * red + .587 * green + .114 * blue;
        double blueness = .564 * (blue - bright), redness = .713 * (red - bright);
        return bright * bright + (blueness * blueness + redness * redness) / 4;
    }

    [StructLayout(LayoutKind.Sequential)]
    private readonly record struct Pixel(byte Red, byte Green, byte Blue, byte Alpha);
}
