namespace Rovav.Content.Kit;

/// <summary>
/// Gives a flat picture volume: its outline is rounded off like a cushion, painted shapes inside it stand out
/// a little, and its colours get richer. This is what makes plain icons fit in among embossed letters.
/// </summary>
public static class Puff
{
    /// <summary>Grey clay: laid over the picture it darkens and lightens without a colour of its own.</summary>
    private static readonly Material Clay = Material.Enamel("#000000", "#463e50", "#808080", "#cdc8be") with
    {
        FaceTone = .5f,
        Highlight = .35f,
        Polish = 20,
        Reflection = 0,
    };

    /// <param name="picture">Must be in memory and larger than it will be shown; 256 pixels suit a reel symbol.</param>
    /// <param name="roundness">Width in pixels of the slope that runs along the outline.</param>
    /// <param name="detail">Height in pixels of white paint over black paint.</param>
    public static SKImage Apply(SKImage picture, float roundness = 22, float detail = 5)
    {
        using var lit = Light(picture, roundness, detail);
        return Picture.Draw(picture.Width, picture.Height, canvas =>
        {
            using var saturation = Saturation(1.2f);
            using var rich = new SKPaint { ColorFilter = saturation };
            using var shade = new SKPaint { BlendMode = SKBlendMode.SoftLight };
            using var contrast = new SKPaint { BlendMode = SKBlendMode.Overlay, Color = SKColors.White.Fade(.35f) };
            using var cutOut = new SKPaint { BlendMode = SKBlendMode.DstIn };
            canvas.DrawImage(picture, 0, 0, SKSamplingOptions.Default, rich);
            canvas.DrawImage(lit, 0, 0, SKSamplingOptions.Default, shade);
            canvas.DrawImage(lit, 0, 0, SKSamplingOptions.Default, contrast);
            canvas.DrawImage(picture, 0, 0, SKSamplingOptions.Default, cutOut);
        });
    }

    private static SKImage Light(SKImage picture, float roundness, float detail)
    {
        using var bitmap = SKBitmap.FromImage(picture);
        var colors = bitmap.Pixels;
        var coverage = new byte[colors.Length];
        var brightness = new float[colors.Length];
        for (int i = 0; i < colors.Length; i++)
        {
            var color = colors[i];
            coverage[i] = color.Alpha;
            brightness[i] = (color.Red * .3f + color.Green * .6f + color.Blue * .1f) / 255 * color.Alpha / 255 * detail;
        }

        BoxBlur.Apply(brightness, bitmap.Width, bitmap.Height, radius: 1);
        var relief = Relief.FromCoverage(
            coverage, bitmap.Width, bitmap.Height, roundness, BevelProfile.Round, smoothing: 1);
        relief.Add(brightness);
        return relief.Light(Clay);
    }

    private static SKColorFilter Saturation(float amount)
    {
        float red = .213f * (1 - amount);
        float green = .715f * (1 - amount);
        float blue = .072f * (1 - amount);
        return SKColorFilter.CreateColorMatrix(
        [
            red + amount, green, blue, 0, 0,
            red, green + amount, blue, 0, 0,
            red, green, blue + amount, 0, 0,
            0, 0, 0, 1, 0,
        ]);
    }
}
