/*
 * Paints the frame of the game as masonry over fire: each part first lays down a molten gradient
 * and then sets stones on it with gaps between them, so the joints glow. DrawFrame runs pillars,
 * foot and arch in that order from the same window rectangle, and each of the three can be called
 * alone, since it takes nothing from the others. The remaining overrides dress field, reels, sign,
 * plates and tiles; DrawMosaic lays a veil of small dark squares over what is already painted
 * there.
 */
using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Machines.VozaViru;

/// <summary>
/// A town gate of black stone with lava in its joints. The respins raise its top, so pillars, foot and arch can be
/// drawn
/// apart.
/// </summary>
internal sealed record BasaltArch() : Cabinet(Material.Bronze, Material.Lacquer.Darker(.06f))
{
    public static readonly SKColor Lava = SKColor.Parse("#ff6a14");

    private const float Pillar = 44;

    private static readonly Material Stone = Material.Basalt.Darker(.06f);

    /// <summary>
    /// The flames over the bowls account for the 124: they are centred 88 above the window and 72
    /// tall, so they end 88 + 36 above it.
    /// </summary>
    public override SKSize Reach => new(76, 124);

    public override Cut Cut => Cuts.Stepped(7);

    public override void DrawFrame(SKCanvas canvas, SKRect window)
    {
        DrawPillars(canvas, window);
        DrawFoot(canvas, window);
        DrawArch(canvas, window);
    }

    public static void DrawPillars(SKCanvas canvas, SKRect window)
    {
        foreach (var (side, pillar) in window.Flanks(Pillar).Index())
        {
            DrawMolten(canvas, pillar.Shrink(3));
            foreach (var (course, block) in pillar.Split(1, (int)(pillar.Height / 62)).Index())
            {
                // Even courses come in by 1 on each side and odd ones stand out by 1, which makes
                // the edge uneven, while 3 off top and bottom leaves a joint of 6 for the fire.
                Piece.Draw(
                    canvas, SKRect.Inflate(block, course % 2 * 2 - 1, -3), Stone.Darker(course % 3 * .03f), 7, 6);
                if ((course + side) % 2 == 0)
                {
                    DrawCrack(canvas, block, course);
                }
            }
        }
    }

    public static void DrawFoot(SKCanvas canvas, SKRect window)
    {
        var foot = window.Below(70, Pillar + 12);
        DrawMolten(canvas, foot.Shrink(3));
        // The blocks end 38 below the top of the foot and the rubble starts at 44, so a seam of 6
        // stays molten.
        foreach (var (index, block) in (foot with { Bottom = foot.Top + 38 }).Split((int)(foot.Width / 88)).Index())
        {
            Piece.Draw(canvas, SKRect.Inflate(block, -3, 0), Stone.Darker(index % 2 * .04f), 7, 6);
        }
        foreach (var (index, rock) in (foot with { Top = foot.Top + 44 }).Split((int)(foot.Width / 54)).Index())
        {
            Piece.Draw(canvas, "M0 100L8 30L40 0L84 16L100 100Z", SKRect.Inflate(rock, -3 - index % 3 * 2, 0),
                Stone.Darker(.08f));
        }
    }

    /// <summary>Wedges that lean on a keystone, between two bowls of fire.</summary>
    public static void DrawArch(SKCanvas canvas, SKRect window)
    {
        const int wedges = 11;
        float half = window.Width / 2 + Pillar - 6;
        SKPoint Foot(float share) => new(window.MidX + share * half * .97f, window.Top);
        // A parabola: 98 above the window in the middle, where share is 0, and 40 above it at the
        // ends, where share is -1 or 1.
        SKPoint Crown(float share) => new(window.MidX + share * half, window.Top - 40 - 58 * (1 - share * share));

        // The bed of fire follows the crown 5 lower, so that it does not show above the stones.
        using var core = Shapes.Polygon(
            [Foot(-1), .. Enumerable.Range(-5, 11).Select(step => Crown(step / 5f) + new SKPoint(0, 5)), Foot(1)]);
        Layers.Clipped(canvas, core, () => DrawMolten(canvas, core.Bounds));
        for (int wedge = 0; wedge < wedges; wedge++)
        {
            // A wedge takes 2/11 of the range from -1 to 1, less .009 at either side for the
            // joint. The odd count puts wedge 5 astride the middle, from about -.082 to .082, as
            // the keystone.
            float left = 2f * wedge / wedges - 1 + .009f, right = 2f * (wedge + 1) / wedges - 1 - .009f;
            using var stone = Shapes.Polygon(Foot(left), Crown(left), Crown(right), Foot(right));
            Piece.Draw(canvas, stone, Stone.Darker(wedge % 2 * .04f), 7);
            if (wedge % 2 == 1)
            {
                DrawCrack(canvas, stone.Bounds, wedge);
            }
        }
        Piece.Draw(canvas, window.Above(9, Pillar), Material.Bronze, 3);
        foreach (var pillar in window.Flanks(Pillar, -8))
        {
            // The bowl has to come second: its rim, 58 above the window, covers the foot of the
            // flames at 52.
            Vapour.DrawFlames(canvas, Shapes.Box(pillar.MidX, window.Top - 88, 60, 72), Material.Amber);
            Piece.Draw(canvas, "M0 0H100Q92 56 60 62L72 100H28L40 62Q8 56 0 0Z",
                Shapes.Box(pillar.MidX, window.Top - 34, 60, 48), Material.Bronze);
        }
    }

    /// <summary>A floor of small tiles.</summary>
    public override void DrawField(SKCanvas canvas, SKRect field)
    {
        base.DrawField(canvas, field);
        DrawMosaic(canvas, field, 20, .16f);
    }

    public override void DrawReel(SKCanvas canvas, SKRect reel)
    {
        base.DrawReel(canvas, reel);
        DrawMosaic(canvas, reel, 15.5f, .14f);
    }

    /// <summary>A tablet with a handle at each end.</summary>
    public override void DrawSign(SKCanvas canvas, SKRect box)
    {
        // The handle reaches 6 into the box, and the plaque drawn after it hides that end.
        Piece.Draw(canvas, "M0 0L100 32V68L0 100Z", Shapes.Box(box.Left - 16, box.MidY, 44, box.Height * .9f), Trim);
        Piece.Draw(canvas, "M100 0L0 32V68L100 100Z", Shapes.Box(box.Right + 16, box.MidY, 44, box.Height * .9f), Trim);
        Plaque.DrawDark(canvas, box, Cuts.Round(4), Trim, 7, Material.Ebony);
        Piece.DrawBall(canvas, new SKPoint(box.Left - 22, box.MidY), 6, Material.Gold);
        Piece.DrawBall(canvas, new SKPoint(box.Right + 22, box.MidY), 6, Material.Gold);
    }

    public override void DrawPlate(SKCanvas canvas, SKRect box, Material color)
    {
        Piece.Draw(canvas, box.Shrink(-5), Stone, 5, 6);
        Plaque.DrawDark(canvas, box, Cut, Trim, 4, color);
    }

    /// <summary>A niche with a round top, lined with mosaic.</summary>
    public override void DrawTile(SKCanvas canvas, SKRect box, Material color, Action picture) =>
        Plaque.Draw(canvas, box, Cuts.Arched(box.Height * .2f), Material.Gold, 8, () =>
        {
            Plaque.FillWithRays(canvas, box, color);
            DrawMosaic(canvas, box, 14, .3f);
            picture();
        });

    private static void DrawMosaic(SKCanvas canvas, SKRect area, float size, float strength)
    {
        // The fixed seed gives the same mosaic at every repaint. Strength is multiplied by .2 to
        // 1.2, so .3 gives between .06 and .36.
        var random = new Random(3);
        using var paint = new SKPaint();
        foreach (var tile in area.Split((int)(area.Width / size), (int)(area.Height / size)))
        {
            paint.Color = SKColors.Black.Fade(strength * (.2f + random.NextSingle()));
            canvas.DrawRect(tile.Shrink(.8f), paint);
        }
    }

    private static void DrawMolten(SKCanvas canvas, SKRect area)
    {
        // The four colours stretch over the height of the area, and the whole rectangle is filled,
        // which is why the arch clips before it calls this.
        using var heat = Paints.VerticalGradient(
            area.Top, area.Bottom, Lava, SKColor.Parse("#ffd040"), Lava, SKColor.Parse("#ffb020"));
        canvas.DrawRect(area, heat);
    }

    private static void DrawCrack(SKCanvas canvas, SKRect stone, int seed)
    {
        using var crack = Shapes.Stretch(
            seed % 3 == 0 ? "M70 6L48 30L62 48L34 70L40 92M62 48L86 62" : "M22 8L44 34L30 54L58 76M44 34L78 28", stone);
        Neon.Draw(canvas, crack, Lava, 1.7f);
    }
}
