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
    /// <param name="fire">Amber burns softer than fire does.</param>
    /// <param name="time">From 0 to 1 they flicker once and are as they began; for frames of an animation.</param>
    public static void DrawFlames(SKCanvas canvas, SKRect box, Material fire, float time = 0)
    {
        using var flames = Picture.Draw(box.Width, box.Height, layer =>
            DrawHeat(layer, box.Size, fire, (x, y) => HeatAt(x, y, box.Size, time)));
        canvas.DrawImage(flames, box.Left, box.Top, Picture.Smooth);
    }

    /// <summary>A ball of fire that bursts apart in billows.</summary>
    /// <param name="grain">The size of a billow.</param>
    public static void DrawBlast(SKCanvas canvas, SKRect box, Material fire, float grain, int seed = 1)
    {
        using var blast = Picture.Draw(box.Width, box.Height, layer => DrawHeat(layer, box.Size, fire, (x, y) =>
        {
            float across = 2 * x / box.Width - 1, down = 2 * y / box.Height - 1;
            (x, y) = (x / grain + seed * 19, y / grain);
            float warp = .7f * Noise.Fractal(x * .6f, y * .6f + 40);
            (x, y) = (.8f * x + .6f * y + warp, .8f * y - .6f * x - warp);
            float billows = .62f * MathF.Abs(Noise.Fractal(x, y, 1))
                + .4f * MathF.Abs(Noise.Fractal(x * 2.1f, y * 2.1f, 1))
                + .22f * MathF.Abs(Noise.Fractal(x * 4.3f, y * 4.3f, 1));
            float far = across * across + down * down;
            return .3f - .85f * far + 1.5f * billows * (1 - .5f * far);
        }));
        canvas.DrawImage(blast, box.Left, box.Top, Picture.Smooth);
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

    /// <param name="heatAt">Up to 1; where it is below 0 there is nothing.</param>
    private static void DrawHeat(SKCanvas canvas, SKSize size, Material fire, Func<float, float, float> heatAt)
    {
        using var paint = new SKPaint();
        for (int y = 0; y < size.Height; y++)
        {
            for (int x = 0; x < size.Width; x++)
            {
                float heat = heatAt(x, y);
                if (heat > 0)
                {
                    paint.Color = fire.ColorAt(.3f + heat * .62f).Fade(Math.Min(1, heat * 7));
                    canvas.DrawRect(x, y, 1, 1, paint);
                }
            }
        }
    }
}
