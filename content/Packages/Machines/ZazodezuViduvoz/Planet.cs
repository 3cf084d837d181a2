/*
 * Draws planets whose surface is computed pixel by pixel from a colour function. Draw paints the
 * soft glow of the air, the far half of the ring, the globe and the near half of the ring, all
 * turned by the same tilt, so the ring seems to pass around the globe. Shade makes the globe's
 * picture by calling Ground for each pixel and adding light, shadow and haze. The ready planets
 * differ only in their Ground, Air and Ring; Banded and Rocky build the Ground for most of them.
 */
using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Machines.ZazodezuViduvoz;

/// <summary>A globe that is lit from the upper left.</summary>
/// <param name="Ground">The colour at a longitude and a latitude, both from -1 to 1.</param>
/// <param name="Air">The colour of the glow around it.</param>
internal sealed record Planet(Func<float, float, SKColor> Ground, string Air)
{
    /// <summary>
    /// Noise above .12 is land, and higher land takes a higher tone; the rest is sea. Clouds start
    /// where the second noise passes .2 and stop thickening at .5, since .5 * 3 - .6 = .9. Its y
    /// runs faster than its x, which draws the clouds out sideways.
    /// </summary>
    public static readonly Planet Ocean = new(
        (x, y) => Colors.Mix(
            Noise.Fractal(x * 2.6f + 7, y * 2.6f + 3, 5) is > .12f and var land
                ? Material.Emerald.ColorAt(.42f + land * .5f)
                : Material.Sapphire.ColorAt(.58f),
            SKColors.White,
            Math.Clamp(Noise.Fractal(x * 2.4f + 40, y * 7, 4) * 3 - .6f, 0, .9f)),
        "#60d0ff");

    public static readonly Planet Amber = Banded(Material.Amber, "#ffc070") with { Ring = Material.Cream };

    public static readonly Planet Violet = Banded(Material.Violet, "#d890ff") with { Ring = Material.Aqua };

    public static readonly Planet Rust = Rocky(Material.Lacquer, "#ff8060");

    public static readonly Planet Moon = Rocky(Material.Pearl, "#c0d0ff");

    private const float Tilt = -20;

    /// <summary>
    /// Null leaves the planet bare. The ring's outer edge lies at 1.68 + .06 = 1.74 radii, so Motif
    /// takes a radius of .29 of the width for it: 1.74 * .29 is about half the box.
    /// </summary>
    public Material? Ring { get; init; }

    /// <summary>As large as fits, its ring included.</summary>
    public Motif Motif => new((canvas, box) =>
        Draw(canvas, box.Center(), Math.Min(box.Height * .44f, box.Width * (Ring is null ? .44f : .29f))));

    public void Draw(SKCanvas canvas, SKPoint center, float radius) => Layers.Turned(canvas, center, Tilt, () =>
    {
        using var air = Paints.Soft(SKColor.Parse(Air).Fade(.8f), radius * .06f);
        canvas.DrawCircle(center, radius * 1.02f, air);
        DrawRing(canvas, center, radius, 180);
        using var disc = Shapes.Circle(center, radius);
        // The picture has three pixels per unit of radius, so a radius of 38 gives 114 by 114. The
        // work grows with the square of the radius.
        using var globe = Shade((int)(radius * 3));
        Layers.Clipped(canvas, disc, () => canvas.DrawImage(globe, Shapes.Square(center, radius), Picture.Smooth));
        DrawRing(canvas, center, radius, 0);
    });

    private static Planet Banded(Material gas, string air) => new(
        (x, y) => gas.ColorAt(.68f + .15f * MathF.Sin(y * 13 + 2.4f * Noise.Fractal(x * 3, y * 5, 4))
            + .2f * Noise.Fractal(x, y * 14)),
        air);

    private static Planet Rocky(Material rock, string air) =>
        new((x, y) => rock.ColorAt(.68f + .55f * Noise.Fractal(x * 3.4f + 11, y * 3.4f + 5, 5)), air);

    private SKImage Shade(int size)
    {
        var (night, air) = (SKColor.Parse("#0a0428"), SKColor.Parse(Air));
        using var bitmap = new SKBitmap(size, size);
        bitmap.Pixels = [.. Enumerable.Range(0, size * size).Select(index =>
        {
            float x = (index % size + .5f) / size * 2 - 1, y = (index / size + .5f) / size * 2 - 1;
            // The height of the sphere above the pixel. Corners outside the disc would give the
            // root of a negative number, so they count as 0; the clip in Draw removes them.
            float z = MathF.Sqrt(Math.Max(0, 1 - x * x - y * y));
            // The light comes from the left, from above and from the viewer's side; y grows
            // downwards, hence its minus sign.
            float light = -.42f * x - .56f * y + .72f * z;
            var lit = Colors.Mix(Ground(MathF.Atan2(x, z) / 1.57f, MathF.Asin(y) / 1.57f), SKColors.White,
                MathF.Pow(Math.Max(0, light), 22) * .4f);
            // The night side keeps a tenth of the lit colour. The haze grows from nothing in the
            // middle to .75 at the rim.
            return Colors.Mix(Colors.Mix(night, lit, Math.Clamp(light * 1.05f + .3f, .1f, 1)), air,
                MathF.Pow(1 - z, 3) * .75f);
        })];
        return SKImage.FromBitmap(bitmap);
    }

    /// <param name="start">180 for the half behind the globe, 0 for the half in front of it.</param>
    private void DrawRing(SKCanvas canvas, SKPoint center, float radius, float start)
    {
        if (Ring is null)
        {
            return;
        }
        canvas.Save();
        canvas.Scale(1, .3f, center.X, center.Y);
        foreach (var (distance, width, tone) in (ReadOnlySpan<(float, float, float)>)[(1.3f, .14f, .5f),
            (1.48f, .2f, .85f), (1.68f, .12f, .62f)])
        {
            using var band = Paints.Stroke(Ring.ColorAt(tone), radius * width);
            band.StrokeCap = SKStrokeCap.Butt;
            // Each half starts .3 degrees early and ends .3 late, so the two overlap where they
            // meet and leave no seam beside the globe.
            canvas.DrawArc(Shapes.Square(center, radius * distance), start - .3f, 180.6f, false, band);
        }
        canvas.Restore();
    }
}
