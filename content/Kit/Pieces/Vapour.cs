namespace Rovav.Content.Kit;

/// <summary>Things without a firm outline: clouds, smoke and fire. Each stays inside its box.</summary>
public static class Vapour
{
    /// <summary>A heap of soft billows, lit from above; in dark colours it is smoke.</summary>
    public static void DrawCloud(SKCanvas canvas, SKRect box, SKColor light, SKColor shade, int seed = 1)
    {
        var random = new Random(seed);
        int count = (int)(14 * box.Width / box.Height);
        for (int i = 0; i < count; i++)
        {
            float across = random.NextSingle() * 2 - 1, front = (float)i / count;
            float room = 1 - across * across * .8f;
            float radius = box.Height * (.13f + .13f * random.NextSingle()) * (.5f + room / 2);
            var center = new SKPoint(
                box.MidX + across * (box.Width / 2 - box.Height * .25f),
                box.Bottom - box.Height * (.1f + .36f * room * (1 - front)) - radius);
            using var billow = Paints.Soften(
                Paints.RadialGradient(center.Around(radius * .6f, -2), radius * 1.9f, light,
                    Colors.Mix(light, shade, .35f), shade),
                radius * .09f);
            canvas.DrawCircle(center, radius, billow);
        }
    }

    /// <summary>Tongues of flame that rise from the bottom of the box.</summary>
    /// <param name="fire">Amber for ordinary fire.</param>
    /// <param name="time">From 0 to 1 they flicker once and are as they began; for frames of an animation.</param>
    public static void DrawFlames(SKCanvas canvas, SKRect box, Material fire, float time = 0)
    {
        using var flames = Picture.Draw(box.Width, box.Height, layer =>
        {
            using var paint = new SKPaint();
            for (int y = 0; y < box.Height; y++)
            {
                for (int x = 0; x < box.Width; x++)
                {
                    float heat = HeatAt(x, y, box.Size, time);
                    if (heat > 0)
                    {
                        paint.Color = fire.ColorAt(.3f + heat * .62f).Fade(Math.Min(1, heat * 7));
                        layer.DrawRect(x, y, 1, 1, paint);
                    }
                }
            }
        });
        canvas.DrawImage(flames, box.Left, box.Top, Picture.Smooth);
    }

    private static float HeatAt(float x, float y, SKSize size, float time)
    {
        float unit = Math.Min(size.Height, size.Width * 1.4f), height = 1 - y / size.Height;
        float Tongues(float risen) =>
            Noise.Fractal(x / unit * 7 + .6f * MathF.Sin(y / unit * 9 + risen * 6), y / unit * 2 + risen * 2);

        // Two phases are blended so that the end of the time meets its beginning.
        float tongues = float.Lerp(Tongues(time), Tongues(time - 1), time);
        float inside = Math.Min(1, Math.Min(x, size.Width - x) / (unit * .3f));
        float heat =
            .92f - height * 1.25f + tongues * .55f * (1.1f - height * .6f) - (1 - inside) * (1 - inside) * 1.3f;
        return Math.Min(heat, (height + .01f) * 14);
    }
}
