/*
 * Draws the bingo hall, the glass globe in two layers, and the game's logo. The globe's back and
 * front are separate so that moving balls can be shown between them; both take their outline from
 * one helper and their place from shared constants. The hall is painted from the far wall forward,
 * with the blurred building first and the sharp garlands and lights after it.
 */
using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Bingo;

/// <summary>The hall, and the globe in which the balls tumble.</summary>
internal static class HallArt
{
    /// <summary>The globe's picture. The ball that it lets out is measured against these too.</summary>
    public static readonly SKSize GlobeSize = new(330, 430);

    /// <summary>
    /// Glass alone. With the centre at 155 its top is at 23, which leaves room for the cap and the
    /// red knob above it.
    /// </summary>
    private const float GlobeRadius = 132;

    private static readonly SKPoint GlobeCenter = new(165, 155);

    /// <summary>
    /// Expects a box that starts at 0,0, because floor, panels and garlands are counted from zero.
    /// At a height of 720 the floor line is 576.
    /// </summary>
    public static void DrawHall(SKCanvas canvas, SKRect box)
    {
        float floor = box.Height * .8f;
        Layers.Blurred(canvas, 2.2f, () =>
        {
            // Planks, rails and floor reach 10 past the box, so that the blur does not fade the
            // picture's edges.
            Walls.DrawPlanks(canvas, box.Shrink(-10), 74, BingoStyle.Oak.Darker(.12f), areUpright: true);
            foreach (var bay in (box with { Bottom = floor }).Split(6))
            {
                DrawWindow(canvas, Shapes.Box(bay.MidX, 250, 170, 330));
                // Each post stands on the right edge of its bay and hides the join between two
                // bays; the last is half outside the picture.
                Posts.DrawBanded(canvas, Shapes.Box(bay.Right, floor / 2, 44, floor), BingoStyle.Walnut,
                    Material.Brass, .1f, .76f);
            }
            foreach (var panel in new SKRect(0, floor - 120, box.Width, floor).Split(12))
            {
                Piece.Draw(canvas, panel, BingoStyle.Walnut);
                Piece.Draw(canvas, panel.Shrink(18), BingoStyle.Oak.Darker(.2f), 7);
            }
            // Covers the upper edge of the panels, which start at floor - 120.
            Piece.Draw(canvas, new SKRect(-10, floor - 134, box.Width + 10, floor - 116), BingoStyle.Oak);
            Walls.DrawPlanks(canvas, new SKRect(-10, floor, box.Width + 10, box.Bottom + 10), 32,
                BingoStyle.Oak.Darker(.06f));
            Piece.Draw(canvas, new SKRect(-10, -10, box.Width + 10, 34), BingoStyle.Walnut, 8);
        });
        // A brown veil of about a third opacity (hex 58 is 88 of 255) darkens the hall. It goes on
        // before the garlands, which therefore stay bright.
        using var dusk = Paints.Fill(SKColor.Parse("#58200800"));
        canvas.DrawPaint(dusk);
        foreach (var bay in box.Split(4))
        {
            using var flags = Shapes.Sag(new SKPoint(bay.Left, 20), new SKPoint(bay.Right, 20), 70);
            using var lamps = Shapes.Sag(new SKPoint(bay.Left, 8), new SKPoint(bay.Right, 8), 26);
            Garland.DrawPennants(canvas, flags, 40, BingoStyle.Columns);
            Garland.DrawLamps(canvas, lamps, 7, 44, Material.Gold);
        }
        new Scenery(canvas, box.Size)
            .Glow(.25f, .2f, .5f, "#50ffb050").Glow(.75f, .3f, .5f, "#60ffb050")
            .Bokeh(26, 3, "#ffc870", "#ff9a50").Vignette("#b0180600");
    }

    /// <summary>What lies behind the balls: the stand and the far side of the glass.</summary>
    public static void DrawGlobeBack(SKCanvas canvas)
    {
        using var glass = Glass();
        using var cradle = Shapes.Ring(GlobeCenter, GlobeRadius + 17, GlobeRadius + 5);
        // The half of the picture below the globe's centre, used as a clip to turn the full ring
        // into a cradle.
        using var lower = Shapes.Rectangle(new SKRect(0, GlobeCenter.Y, GlobeSize.Width, GlobeSize.Height));
        using var tint = Paints.RadialGradient(
            GlobeCenter, GlobeRadius * 1.25f, SKColor.Parse("#f04cc0d8"), SKColor.Parse("#f0146c94"),
            SKColor.Parse("#f0082c4c"));
        // Goes before the glass, so the tube passes in front of the ring at the bottom.
        Layers.Clipped(canvas, lower, () => Piece.Draw(canvas, cradle, Material.Gold));
        canvas.DrawPath(glass, tint);
        Rays.Draw(canvas, GlobeCenter, GlobeRadius, 12, SKColors.White.Fade(.16f), softness: 2);
    }

    /// <summary>What lies in front of them: the light on the glass, and its fittings.</summary>
    public static void DrawGlobeFront(SKCanvas canvas)
    {
        var (x, y) = (GlobeCenter.X, GlobeCenter.Y);
        using var glass = Glass();
        using var rim = Paints.Stroke(SKColor.Parse("#d0e4f8ff"), 3.5f);
        // The stroke is centred on the outline and clipped to the glass, so just its inner half of
        // about 9 shows, as a soft light inside the edge.
        using var inner = Paints.Soften(Paints.Stroke(SKColor.Parse("#a0b0ecff"), 18), 9);
        using var streak = Paints.Soften(Paints.Stroke(SKColors.White.Fade(.75f), 11), 1.5f);
        using var thin = Paints.Soften(Paints.Stroke(SKColors.White.Fade(.45f), 5), 1.2f);
        Layers.Clipped(canvas, glass, () => canvas.DrawPath(glass, inner));
        canvas.DrawPath(glass, rim);
        // Angles run clockwise from the right: this streak goes from 200 to 244 at the upper left,
        // the short one follows after a gap of 9 degrees, and the thin one answers at the lower
        // right.
        canvas.DrawArc(Shapes.Square(GlobeCenter, GlobeRadius - 20), 200, 44, false, streak);
        canvas.DrawArc(Shapes.Square(GlobeCenter, GlobeRadius - 20), 253, 5, false, streak);
        canvas.DrawArc(Shapes.Square(GlobeCenter, GlobeRadius - 14), 15, 40, false, thin);
        canvas.DrawLine(x - 28, y + 152, x - 28, y + 208, thin);
        Piece.Draw(canvas, Shapes.Box(x, y - GlobeRadius + 1, 76, 18), Material.Gold, 7, 9);
        Piece.DrawBall(canvas, new SKPoint(x, y - GlobeRadius - 11), 9, Material.Ruby);
        // A collar 22 high around y = 289 hides where globe and tube meet.
        Piece.Draw(canvas, Shapes.Box(x, y + GlobeRadius + 2, 104, 22), Material.Gold, 8, 8);
        foreach (int side in (int[])[-1, 1])
        {
            Piece.DrawBall(canvas, new SKPoint(x + side * (GlobeRadius + 11), y), 14, Material.Gold);
        }
        // The foot starts at y = 373 and covers the end of the tube at 383.
        Piece.Draw(canvas, "M26 0H74L78 45Q84 80 100 86V100H0V86Q16 80 22 45Z", Shapes.Box(x, y + 238, 200, 40),
            Material.Gold, 7);
    }

    /// <summary>
    /// The script line has a fixed height of 52, while the balls below scale with the box, from .46
    /// of its height down.
    /// </summary>
    public static void DrawLogo(SKCanvas canvas, SKRect box)
    {
        BingoStyle.Script.Draw(canvas, "Tumble Tube",
            Shapes.Box(box.MidX, box.Top + box.Height * .29f, box.Width * .9f, 52), .22f);
        BallArt.DrawWord(canvas, new SKRect(box.Left + 6, box.Top + box.Height * .46f, box.Right - 6, box.Bottom - 8));
    }

    /// <summary>
    /// Returns a new path that the caller must dispose. The tube starts at 267 and the globe ends
    /// at 287, so they overlap, and the union leaves one outline with no line across the neck.
    /// </summary>
    private static SKPath Glass()
    {
        using var globe = Shapes.Circle(GlobeCenter, GlobeRadius);
        using var tube = Shapes.RoundRectangle(Shapes.Box(GlobeCenter.X, GlobeCenter.Y + 170, 80, 116), 12);
        return Shapes.Union(globe, tube);
    }

    private static void DrawWindow(SKCanvas canvas, SKRect box) =>
        Plaque.Draw(canvas, box, Cuts.Arched(70), BingoStyle.Walnut, 14, () =>
        {
            using var dusk = Paints.VerticalGradient(
                box.Top, box.Bottom, SKColor.Parse("#3a2060"), SKColor.Parse("#c84a50"), SKColor.Parse("#ffc060"));
            // Fills whatever the clip allows, so the sky depends on the plaque to keep it within
            // the arch.
            canvas.DrawPaint(dusk);
            Walls.DrawLattice(canvas, box, new SKSize(box.Width / 3, box.Height / 4), BingoStyle.Walnut, 5);
        });
}
