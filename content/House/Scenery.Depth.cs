using Rovav.Content.Art;
using Rovav.Content.Kit;

namespace Rovav.Content.House;

// What gives a background depth: air, distance and light.
public sealed partial class Scenery
{
    /// <summary>
    /// Whatever the layers paint, out of focus by some canvas units: the far distance, or things very near.
    /// </summary>
    public Scenery Blurred(float blur, Action<Scenery> layers)
    {
        Layers.Blurred(canvas, blur * _unit / 720, () => layers(this));
        return this;
    }

    /// <summary>Streaks of cloud or mist between two heights, thinning out towards both.</summary>
    /// <param name="stretch">How many times wider than high they are; 1 gives smoke or the wall of a cave.</param>
    public Scenery Clouds(float top, float bottom, string color, int seed = 1, float stretch = 4)
    {
        // They are soft, so a coarse picture will do.
        const int coarseness = 3;
        var ink = SKColor.Parse(color);
        var area = new SKRect(0, top * size.Height, size.Width, bottom * size.Height);
        using var bitmap = new SKBitmap((int)area.Width / coarseness, (int)area.Height / coarseness);
        bitmap.Pixels = [.. Enumerable.Range(0, bitmap.Width * bitmap.Height).Select(index =>
        {
            var (y, x) = Math.DivRem(index, bitmap.Width);
            float scale = coarseness / _unit * 11;
            float density = Noise.Fractal(x * scale / stretch + seed * 31, y * scale, 5) * 1.3f + .2f;
            return ink.Fade(Math.Clamp(density, 0, 1) * Math.Abs(MathF.Sin(MathF.PI * y / bitmap.Height)));
        })];
        using var picture = SKImage.FromBitmap(bitmap);
        canvas.DrawImage(picture, area, Picture.Smooth);
        return this;
    }

    /// <summary>One heaped cloud around a place.</summary>
    public Scenery Cloud(float x, float y, float width, string light, string shade)
    {
        var box = Shapes.Box(x * size.Width, y * size.Height, width * _unit, width * _unit * .45f);
        Vapour.DrawCloud(canvas, box, SKColor.Parse(light), SKColor.Parse(shade), (int)(x * 100));
        return this;
    }

    /// <summary>A band of haze around a height, which sets what is behind it far back.</summary>
    public Scenery Haze(float y, float thickness, string color)
    {
        var ink = SKColor.Parse(color);
        float middle = y * size.Height, half = thickness * _unit;
        using var haze = Paints.VerticalGradient(middle - half, middle + half, ink.Fade(0), ink, ink.Fade(0));
        canvas.DrawPaint(haze);
        return this;
    }

    /// <summary>A jagged range with lit and shaded slopes that fills the screen below its foot.</summary>
    public Scenery Mountains(float foot, float height, int seed, string lit, string shade)
    {
        float Ridge(float x) => 1 - Math.Abs(Noise.Fractal(x / _unit * 2.2f + seed * 9, seed, 5)) * 1.5f;

        float ground = foot * size.Height, tall = height * _unit;
        using var builder = new SKPathBuilder();
        builder.MoveTo(0, size.Height);
        for (float x = 0; x < size.Width + 3; x += 3)
        {
            builder.LineTo(x, ground - Ridge(x) * tall);
        }
        builder.LineTo(size.Width + 3, size.Height);
        using var range = builder.Detach();
        using var rock = Paints.VerticalGradient(ground - tall, ground, SKColor.Parse(lit), SKColor.Parse(shade));
        canvas.DrawPath(range, rock);
        Layers.Clipped(canvas, range, () => Clouds(foot - 1.4f * tall / size.Height, foot, shade, seed, stretch: .5f));
        return this;
    }

    /// <summary>An emblem in a single colour, standing on the given place.</summary>
    public Scenery Outline(string emblem, float x, float y, float height, string color, bool isMirrored = false)
    {
        using var shape = Emblems.Shape(emblem, Standing(x, y, height), isMirrored);
        using var paint = Paints.Fill(SKColor.Parse(color));

        // The stroke closes the emblem's thin grooves, which a silhouette doesn't have.
        using var closing = Paints.Stroke(paint.Color, height * _unit * .025f);
        canvas.Translate(0, y * size.Height - shape.TightBounds.Bottom);
        canvas.DrawPath(shape, paint);
        canvas.DrawPath(shape, closing);
        canvas.Translate(0, shape.TightBounds.Bottom - y * size.Height);
        return this;
    }

    /// <summary>Outlines of mixed sizes across the whole width: a wood, a reef, a crowd.</summary>
    public Scenery Row(float y, float height, string color, params IReadOnlyList<string> emblems)
    {
        var random = new Random((int)(y * 1000));
        for (float x = 0; x < 1.05f; x += height * _unit / size.Width * (.3f + .4f * random.NextSingle()))
        {
            float tall = height * (.6f + .4f * random.NextSingle());
            Outline(emblems[random.Next(emblems.Count)], x, y, tall, color, random.Next(2) == 0);
        }
        return this;
    }

    /// <summary>A motif with volume, standing on the given place.</summary>
    /// <param name="wash">The colour of the air or the night over it, partly transparent.</param>
    public Scenery Thing(Motif motif, float x, float y, float height, string wash = "#00000000")
    {
        Layers.Tinted(canvas, SKColor.Parse(wash), () => motif.Draw(canvas, Standing(x, y, height)));
        return this;
    }

    /// <summary>Still water or a polished floor below a height, with glints on it.</summary>
    public Scenery Water(float top, string far, string near, string glints)
    {
        using var water = Paints.VerticalGradient(top * size.Height, size.Height, SKColor.Parse(far),
            SKColor.Parse(near));
        canvas.DrawRect(0, top * size.Height, size.Width, size.Height, water);
        return Clouds(top, 1, glints, stretch: 14);
    }

    public Scenery Glow(float x, float y, float radius, string color)
    {
        Rays.DrawGlow(canvas, Place(x, y), radius * _unit, SKColor.Parse(color));
        return this;
    }

    /// <summary>A few soft shafts of light that fall from one point, as through leaves or water.</summary>
    /// <param name="angle">Their mean direction, in degrees clockwise from the right.</param>
    public Scenery Shafts(float x, float y, string color, float angle = 90, float spread = 100)
    {
        const int count = 9;
        var random = new Random(count);
        float length = Math.Max(size.Width, size.Height) * .9f;
        using var light = Paints.Soften(Paints.Light(Place(x, y), length, SKColor.Parse(color)), _unit * .012f);
        for (int i = 0; i < count; i++)
        {
            float way = angle + spread * ((i + random.NextSingle() * .6f) / count - .5f);
            using var shaft = Shapes.Slice(Place(x, y), length, way, spread * (.015f + .04f * random.NextSingle()));
            canvas.DrawPath(shaft, light);
        }
        return this;
    }

    /// <summary>Lights far out of focus; the colours take turns.</summary>
    public Scenery Bokeh(int count, int seed, params IReadOnlyList<string> colors)
    {
        var random = new Random(seed);
        for (int i = 0; i < count; i++)
        {
            float radius = _unit * (.01f + .04f * MathF.Pow(random.NextSingle(), 2));
            var color = SKColor.Parse(colors[i % colors.Count]).Fade(.15f + .35f * random.NextSingle());
            using var light = Paints.Soft(color, radius * .12f);
            light.BlendMode = SKBlendMode.Plus;
            canvas.DrawCircle(Place(random.NextSingle(), random.NextSingle()), radius, light);
        }
        return this;
    }

    /// <summary>Darkens towards the corners, which leads the eye to the reels.</summary>
    public Scenery Vignette(string color = "#90000000")
    {
        var ink = SKColor.Parse(color);
        using var shade = Paints.RadialGradient(new SKPoint(.5f, .5f), .72f, ink.Fade(0), ink.Fade(0),
            ink.Fade(.3f), ink);
        canvas.Save();
        canvas.Scale(size.Width, size.Height);
        canvas.DrawPaint(shade);
        canvas.Restore();
        return this;
    }

    /// <summary>Anything else; the action gets the whole screen as its box.</summary>
    public Scenery Paint(Action<SKCanvas, SKRect> draw)
    {
        draw(canvas, SKRect.Create(size));
        return this;
    }

    private SKRect Standing(float x, float y, float height) =>
        SKRect.Create(x * size.Width - height * _unit / 2, y * size.Height - height * _unit, height * _unit,
            height * _unit);
}
