/*
 * Builds a background as a chain of calls: the public methods paint at once on the one shared
 * canvas and return the same object, so the order of calls is the order of depth. Positions go
 * through Place, which scales them by width and height, while lengths are multiplied by _unit, so
 * shapes keep their proportions on any screen. Scattered things such as stars, bubbles and houses
 * draw from a Random with a given seed, which makes a picture repeatable. The canvas belongs to
 * the caller; the paints and paths made along the way are disposed within each method.
 */
using Rovav.Content.Art;
using Rovav.Content.Kit;

namespace Rovav.Content.House;

/// <summary>
/// Paints backgrounds in layers from back to front. Places are shares of the screen, 0 to 1, and sizes are shares
/// of its shorter side, so one description fits landscape and portrait screens.
/// </summary>
public sealed partial class Scenery(SKCanvas canvas, SKSize size)
{
    /// <summary>
    /// On a screen of 1920 by 1080 this is 1080, and also on one of 1080 by 1920, so a radius of .1
    /// is 108 units on both.
    /// </summary>
    private readonly float _unit = Math.Min(size.Width, size.Height);

    /// <summary>A gradient over the whole screen, from top to bottom.</summary>
    public Scenery Sky(params string[] colors)
    {
        using var sky = Paints.VerticalGradient(0, size.Height, [.. colors.Select(SKColor.Parse)]);
        // Fills the whole canvas, so opaque colours hide whatever was painted before; this belongs
        // at the start of a chain.
        canvas.DrawPaint(sky);
        return this;
    }

    /// <summary>Beams from one point across the screen.</summary>
    public Scenery Beams(float x, float y, int count, string color)
    {
        // Width plus height exceeds the diagonal, the greatest distance between an on-screen point
        // and a corner.
        Rays.Draw(canvas, Place(x, y), size.Width + size.Height, count, SKColor.Parse(color), softness: _unit * .01f);
        return this;
    }

    /// <summary>A glowing disc.</summary>
    public Scenery Sun(float x, float y, float radius, string color)
    {
        var light = SKColor.Parse(color);
        using var disc = Paints.Fill(light);
        // The glow goes first, so that the disc, a third of its radius, stays crisp on top.
        Rays.DrawGlow(canvas, Place(x, y), radius * _unit * 3, light.Fade(.7f));
        canvas.DrawCircle(Place(x, y), radius * _unit, disc);
        return this;
    }

    /// <summary>A range of hills that fills the screen below its crest.</summary>
    /// <param name="crest">Mean height of the crest, from the top.</param>
    /// <param name="relief">Height of the hills.</param>
    /// <param name="terraces">Steps into which slopes are cut, as in table mountains; 0 for smooth hills.</param>
    public Scenery Hills(float crest, float relief, int seed, string top, string bottom, int terraces = 0)
    {
        using var builder = new SKPathBuilder();
        builder.MoveTo(0, size.Height);
        // Runs up to 4 units past the edge so that the last sample never falls short of it: at a
        // width of 1081 the samples end at 1084, not at 1080.
        for (float x = 0; x <= size.Width + 4; x += 4)
        {
            float height = Terrain.HeightAt(x / _unit, seed, terraces);
            // A terrain height of 0 lies at the crest, and larger ones go up, as y grows
            // downwards. With a 1000-unit square, crest .6 and relief .2, a height of .5 gives 600
            // - 100 = 500.
            builder.LineTo(x, crest * size.Height - height * relief * _unit);
        }
        builder.LineTo(size.Width, size.Height);
        builder.Close();
        using var hills = builder.Detach();
        // The bottom colour counts twice, so the blend is complete halfway between the highest
        // peak and the screen's lower edge.
        using var fill = Paints.VerticalGradient(
            hills.TightBounds.Top, size.Height, SKColor.Parse(top), SKColor.Parse(bottom), SKColor.Parse(bottom));
        canvas.DrawPath(hills, fill);
        return this;
    }

    /// <summary>A picture in a single colour, standing on the given place.</summary>
    public Scenery Silhouette(string name, float x, float y, float height, string color)
    {
        // SrcIn keeps only the picture's opacity and takes the colour from the tint.
        using var tint = SKColorFilter.CreateBlendMode(SKColor.Parse(color), SKBlendMode.SrcIn);
        using var paint = new SKPaint { ColorFilter = tint };
        float pixels = height * _unit;
        var foot = Place(x, y);
        using var picture = ArtSource.Render(name, (int)pixels);
        // The square box has the middle of its lower edge on the given place.
        canvas.DrawFitted(picture, SKRect.Create(foot.X - pixels / 2, foot.Y - pixels, pixels, pixels), paint);
        return this;
    }

    /// <summary>Rising bubbles of mixed sizes.</summary>
    public Scenery Bubbles(int count, int seed)
    {
        var random = new Random(seed);
        var inside = SKColors.White.Fade(.03f);
        var rim = SKColors.White.Fade(.35f);
        using var edge = Paints.Stroke(rim, 1.5f);
        for (int i = 0; i < count; i++)
        {
            var center = Place(random.NextSingle(), random.NextSingle());
            // The cube favours small bubbles: a draw of .5 gives .0065 of the unit, in a range
            // from .004 to .024.
            float radius = _unit * (.004f + .02f * MathF.Pow(random.NextSingle(), 3));
            // With three evenly spaced stops the inside stays even up to half the radius, then
            // brightens towards the rim.
            using var body = Paints.RadialGradient(center, radius, inside, inside, rim);
            canvas.DrawCircle(center, radius, body);
            canvas.DrawCircle(center, radius, edge);
            // An angle of -2.3 radians points to the upper left, where the highlight sits halfway
            // to the rim.
            Rays.DrawGlow(canvas, center.Around(radius * .5f, -2.3f), radius * .5f, SKColors.White.Fade(.8f));
        }
        return this;
    }

    /// <summary>
    /// Scatters stars between the upper edge and lowest, a share of the screen's height.
    /// </summary>
    public Scenery Stars(int count, int seed, float lowest = .5f)
    {
        var random = new Random(seed);
        for (int i = 0; i < count; i++)
        {
            var place = Place(random.NextSingle(), random.NextSingle() * lowest);
            float radius = _unit * (.0012f + .0035f * MathF.Pow(random.NextSingle(), 4));
            using var star = Paints.Fill(SKColors.White.Fade(.4f + .6f * random.NextSingle()));
            canvas.DrawCircle(place, radius, star);
            // Because of the fourth power, only draws above about .85 pass this limit, so roughly
            // one star in seven glows.
            if (radius > _unit * .003f)
            {
                Rays.DrawGlow(canvas, place, radius * 6, new SKColor(0xff, 0xe8, 0xc0, 0x90));
            }
        }
        return this;
    }

    /// <summary>A row of houses with lit windows.</summary>
    /// <param name="foot">Where they stand, from the top.</param>
    public Scenery Skyline(float foot, float height, int seed, string top, string bottom, string light)
    {
        var random = new Random(seed);
        var lit = SKColor.Parse(light);
        float window = _unit * .011f;
        float ground = foot * size.Height;
        // Starts a little off screen so that the first house is cut by the edge. The step is at
        // the end of the body, as it depends on each house's random width.
        for (float left = -_unit * .02f; left < size.Width;)
        {
            float width = _unit * (.08f + .1f * random.NextSingle());
            float tall = _unit * height * (.4f + .6f * random.NextSingle());
            var house = new SKRect(left, ground - tall, left + width, ground);
            using var wall = Paints.VerticalGradient(house.Top, house.Bottom, SKColor.Parse(top),
                SKColor.Parse(bottom));
            canvas.DrawRect(house, wall);
            for (float y = house.Top + window; y < house.Bottom - window; y += window * 1.9f)
            {
                // The limit leaves room for a pane of .8 window and a margin of .6 to its right.
                for (float x = house.Left + window; x < house.Right - window * 1.4f; x += window * 1.7f)
                {
                    // About 45 percent of the panes are lit, at varying strength. Lit panes take a
                    // second random number, so changing that share also reshapes the houses that
                    // follow.
                    using var pane =
                        Paints.Fill(lit.Fade(random.NextSingle() < .45f ? .25f + .75f * random.NextSingle() : .07f));
                    canvas.DrawRect(x, y, window * .8f, window, pane);
                }
            }
            left += width + _unit * .012f * random.NextSingle();
        }
        return this;
    }

    /// <summary>A road towards the viewer's right, with lamps along its far edge.</summary>
    public Scenery Road(float top, string far, string near, string lamps)
    {
        float edge = top * size.Height;
        using var asphalt = Paints.VerticalGradient(edge, size.Height, SKColor.Parse(far), SKColor.Parse(near));
        using var curb = Paints.VerticalGradient(edge, edge + _unit * .016f, SKColor.Parse("#ffe9b0"),
            SKColor.Parse("#8a4a10"));
        using var line = Paints.Fill(SKColor.Parse("#fff0c0").Fade(.75f));
        canvas.DrawRect(0, edge, size.Width, size.Height - edge, asphalt);
        canvas.DrawRect(0, edge, size.Width, _unit * .014f, curb);
        float middle = (edge + size.Height) / 2;
        // Dashes are half as long as their spacing, which leaves equal gaps.
        for (float x = 0; x < size.Width; x += _unit * .2f)
        {
            canvas.DrawRect(x, middle, _unit * .1f, _unit * .009f, line);
        }
        // Lamps come last because their glow is centred on the edge and spills over road and curb.
        for (float x = _unit * .06f; x < size.Width; x += _unit * .16f)
        {
            Rays.DrawGlow(canvas, new SKPoint(x, edge), _unit * .05f, SKColor.Parse(lamps));
        }
        return this;
    }

    /// <summary>Strings of coloured paper flags that hang from the upper edge.</summary>
    public Scenery Bunting(float top, float sag, params Material[] colors)
    {
        float width = _unit * .11f;
        // Rounds up so that the last flag reaches the right edge: 1920 by 1080 gives 16.2 widths,
        // hence 17 flags.
        int count = (int)MathF.Ceiling(size.Width / width);
        using var cord = Paints.Stroke(new SKColor(0x50, 0x18, 0x20), 3);
        for (int i = 0; i < count; i++)
        {
            // The squared sine makes two equal bows, lowest at a quarter and three quarters of the
            // width. Here top is a share of the shorter side, not of the height.
            float Sag(float place) => (top + sag * MathF.Pow(MathF.Sin(place / size.Width * MathF.PI * 2), 2)) * _unit;

            float left = i * width;
            var from = new SKPoint(left, Sag(left));
            var to = new SKPoint(left + width, Sag(left + width));
            // The cord is drawn after its flag to cover the upper edge. At least one colour is
            // needed, as the index is taken modulo their number.
            DrawFlag(from, to, width, colors[i % colors.Length]);
            canvas.DrawLine(from, to, cord);
        }
        return this;
    }

    /// <summary>
    /// Hangs one flag below the piece of cord between two points, slanted to match it.
    /// </summary>
    private void DrawFlag(SKPoint from, SKPoint to, float width, Material color)
    {
        using var flag = Shapes.FromSvg("M0 0H100V78L87.5 90L75 78L62.5 90L50 78L37.500 90L25 78L12.500 90L0 78Z"
            + "M50 18L58 34L74 38L58 44L50 60L42 44L26 38L42 34ZM20 12L26 20L20 28L14 20ZM80 12L86 20L80 28L74 20Z"
            + "M20 54L26 62L20 70L14 62ZM80 54L86 62L80 70L74 62Z");
        float scale = width * .94f / 100;
        // Scaling comes first, so the skew works in canvas units: if the cord drops 10 over a
        // width of 100, each point sinks by a tenth of its x. The sides stay vertical. The final
        // move leaves a gap of .03 widths on either side.
        var matrix = SKMatrix.CreateScale(scale, scale)
            .PostConcat(SKMatrix.CreateSkew(0, (to.Y - from.Y) / width))
            .PostConcat(SKMatrix.CreateTranslation(from.X + width * .03f, from.Y));
        using var placed = Shapes.Transform(flag, matrix);
        // Even-odd filling turns the inner figures into holes whichever way they are drawn.
        placed.FillType = SKPathFillType.EvenOdd;
        using var paper = Paints.VerticalGradient(from.Y, from.Y + width, color.ColorAt(.62f), color.ColorAt(.42f));
        Shadow.Draw(canvas, placed, 3);
        canvas.DrawPath(placed, paper);
    }

    /// <summary>
    /// Shares outside 0 to 1 are not clamped and land off screen.
    /// </summary>
    private SKPoint Place(float x, float y) => new(x * size.Width, y * size.Height);
}
