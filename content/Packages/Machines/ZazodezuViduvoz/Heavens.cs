/*
 * Paints the machine's space scenery straight onto a canvas: the bonus comet, gold stars, a spiral
 * galaxy, star fields, speed streaks and a distant comet. Every method is static and keeps nothing
 * between calls, so a picture depends on its arguments alone. Where places or sizes are scattered,
 * a generator with a repeatable seed is made inside the call, so drawing again gives the same
 * picture. Later strokes cover earlier ones, which makes the order within each method part of the
 * result.
 */
using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Machines.ZazodezuViduvoz;

/// <summary>Comets, galaxies and streaks of starlight.</summary>
internal static class Heavens
{
    /// <summary>The bonus symbol: a golden comet with a dark heart for its value.</summary>
    public static void DrawComet(SKCanvas canvas)
    {
        var center = new SKPoint(84, 96);
        Rays.DrawGlow(canvas, center, 92, SKColor.Parse("#ff9020"));
        Layers.Turned(canvas, center, -24, () =>
        {
            // The tails go from the longest and widest to the shortest, so each one leaves a rim
            // of the one before it in sight. The second number is half the height: 80 makes a tail
            // 160 high around the comet's middle.
            foreach (var (tone, length, width) in (ReadOnlySpan<(float, float, float)>)[(.5f, 122, 80), (.72f, 108, 75),
                (.95f, 98, 70)])
            {
                using var tail = Shapes.Stretch(
                    "M0 0Q40 0 76 12L58 22Q80 26 92 34L74 40Q90 44 100 52Q88 58 74 61L90 68Q76 76 56 78L72 88Q40 100 "
                        + "0 100Z",
                    new SKRect(center.X, center.Y - width, center.X + length, center.Y + width));
                using var fire = Paints.Fill(Material.Amber.ColorAt(tone));
                canvas.DrawPath(tail, fire);
            }
        });
        // The ball comes after the tails to cover their blunt ends, which all start at the comet's
        // middle.
        Piece.DrawBall(canvas, center, 76, Material.PolishedGold);
        using var heart = Shapes.Circle(center, 63);
        using var ember = Paints.RadialGradient(center, 63, SKColor.Parse("#500818"), SKColor.Parse("#a01c10"),
            SKColor.Parse("#ff8a14"));
        canvas.DrawPath(heart, ember);
        Piece.Sink(canvas, heart, 4, .5f);
        for (int stud = 0; stud < 12; stud++)
        {
            // The studs sit midway on the gold rim, between the heart's edge at 63 and the ball's
            // at 76: (63 + 76) / 2 = 69.5.
            Piece.DrawBall(canvas, center.Around(69.5f, stud * MathF.Tau / 12), 3.2f, Material.Pearl);
        }
        foreach (int side in (int[])[-1, 1])
        {
            // The stars lie 42 above and below the middle and reach 12 each way, so the heart
            // stays free from y 66 to y 126 for the value.
            DrawStar(canvas, Shapes.Square(new SKPoint(center.X, center.Y + side * 42), 12));
        }
        Rays.DrawSparkle(canvas, center.Around(70, MathF.PI * 1.25f), 24);
    }

    public static void DrawStar(SKCanvas canvas, SKRect box)
    {
        using var star = Shapes.FromSvg(Shapes.Star, box);
        // The outline grows with the star up to 2.5, which a box 50 wide reaches; the comet's
        // stars, 24 wide, get 1.2.
        Solid.Draw(canvas, star,
            new(Material.PolishedGold) { Bevel = box.Width * .2f, OutlineWidth = Math.Min(2.5f, box.Width / 20) });
    }

    /// <summary>Two arms of stars around a bright core.</summary>
    public static void DrawGalaxy(SKCanvas canvas, SKPoint center, float radius) =>
        Layers.Turned(canvas, center, -22, () =>
        {
            var random = new Random(4);
            // Squeezes all that follows to 62% of its height around the centre, so the round
            // spiral looks like a disc seen from the side.
            canvas.Scale(1, .62f, center.X, center.Y);
            Rays.DrawGlow(canvas, center, radius, SKColor.Parse("#50d030ff"));
            for (int speck = 0; speck < 520; speck++)
            {
                float share = speck / 520f;
                // Even specks build one arm and odd ones the other, half a turn away. Both wind
                // outwards by up to 7 radians, a little over one turn. Speck 260 has a share of .5
                // and lies at .53 of the radius, 3.5 radians along; the second step then shifts it
                // by at most 5% of the radius.
                var place = center.Around(radius * (.1f + .86f * share), speck % 2 * MathF.PI + share * 7)
                    .Around(radius * .05f * random.NextSingle(), MathF.Tau * random.NextSingle());
                var color = Colors.Mix(SKColor.Parse("#ff70d0"), SKColor.Parse("#30d8ff"), Math.Min(1, share * 1.5f));
                Rays.DrawGlow(canvas, place, radius * (.085f - .02f * share), color.Fade(.22f));
                // Nine is odd, so the white stars fall on both arms in turn.
                if (speck % 9 == 0)
                {
                    using var star = Paints.Fill(SKColors.White);
                    canvas.DrawCircle(place, Math.Min(1.6f, radius * .014f) * (.5f + random.NextSingle()), star);
                }
            }
            Rays.DrawGlow(canvas, center, radius * .34f, SKColor.Parse("#fff0c0"));
            Rays.DrawGlow(canvas, center, radius * .14f, SKColors.White);
        });

    public static void DrawStars(SKCanvas canvas, SKRect area, int count, float opacity = 1)
    {
        // The seed comes from the left edge and the count, so reels side by side get different
        // skies while each keeps its own whenever it is drawn again.
        var random = new Random((int)area.Left + count);
        for (int i = 0; i < count; i++)
        {
            using var star = Paints.Fill(SKColors.White.Fade(opacity * (.3f + .7f * random.NextSingle())));
            canvas.DrawCircle(
                area.Left + area.Width * random.NextSingle(), area.Top + area.Height * random.NextSingle(),
                .6f + random.NextSingle(), star);
        }
    }

    /// <summary>Stars drawn out into lines by the ship's speed.</summary>
    public static void DrawWarp(SKCanvas canvas, SKRect screen)
    {
        var random = new Random(9);
        string[] colors = ["#ffffff", "#70f0ff", "#ff90e0", "#ffe090"];
        for (int i = 0; i < 320; i++)
        {
            // A streak starts between 8% and 50% of the screen's width from the middle and ends
            // 1.1 to 1.4 times as far out on the same ray, so streaks tend to lengthen towards the
            // edge, as in a flight forwards.
            float angle = MathF.Tau * random.NextSingle(), near = screen.Width * (.08f + .42f * random.NextSingle());
            using var line = Paints.Stroke(SKColor.Parse(colors[i % colors.Length])
                .Fade(.25f + .6f * random.NextSingle()), 1 + i % 3);
            canvas.DrawLine(screen.Center().Around(near, angle),
                screen.Center().Around(near * (1.1f + .3f * random.NextSingle()), angle), line);
        }
    }

    /// <summary>A comet far away, whose tail points to the upper right.</summary>
    public static void DrawFarComet(SKCanvas canvas, SKPoint head, float length)
    {
        // Runs from the tip of the tail to the head, so the bright end is painted last. The
        // opacity falls with the square of the distance: .125 halfway along, and nothing at the
        // tip.
        for (float share = 1; share >= 0; share -= .02f)
        {
            var color = Colors.Mix(SKColor.Parse("#fff0b0"), SKColor.Parse("#40c8ff"), share);
            Rays.DrawGlow(canvas, head.Around(length * share, -.63f), length * (.06f + .07f * share),
                color.Fade(.5f * (1 - share) * (1 - share)));
        }
        Rays.DrawSparkle(canvas, head, length * .13f);
    }
}
