/*
 * Gives the machine its cabinet: frame, field, signs, plates and tiles in black glass and neon.
 * DrawGlass is the common piece, used by the sign, plate and tile here and called directly by the
 * jackpot bars and the pylon. The overrides mostly choose a colour, corner and tube width for it,
 * while DrawFrame builds its rings outwards from the reel window. Layers are painted from back to
 * front, so the order of the draw calls matters.
 */
using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Machines.ZaraDeVavivere;

/// <summary>Black glass between golden edges, with bulbs along it and a glowing tube around.</summary>
internal sealed record NeonTubes(SKColor Light) : Cabinet(Material.Gold, Material.Lacquer)
{
    private const float Border = 24;

    public override SKSize Reach => new(64, 64);

    public override Cut Cut => Cuts.Round(18);

    /// <summary>A plate of black glass whose edge glows.</summary>
    public static void DrawGlass(SKCanvas canvas, SKRect box, SKColor light, float corner = 16, float tube = 3)
    {
        // The tube runs inside the edge, with its corner reduced to follow the curve: corner 16
        // and tube 3 give an inset of 5 and a radius of 13. The corner must therefore exceed the
        // tube.
        using var edge = Shapes.RoundRectangle(box, corner);
        using var inside = Shapes.RoundRectangle(box.Shrink(tube + 2), corner - tube);
        var tinted = Colors.Mix(SKColors.Black, light, .3f);
        using var glass = Paints.VerticalGradient(
            box.Top, box.Bottom, tinted, SKColor.Parse("#060208"), Colors.Mix(SKColors.Black, light, .16f));
        using var gleam = Paints.Fill(SKColors.White.Fade(.07f));
        // The gleam covers the left part and ends in a slant: on a box 200 by 100 its edge runs
        // from x 130 at the top to 70 at the bottom. It is square, so it is clipped to the rounded
        // glass.
        using var streak = Shapes.Polygon(
            box.Location,
            new(box.MidX + box.Height * .3f, box.Top),
            new(box.MidX - box.Height * .3f, box.Bottom),
            new(box.Left, box.Bottom));
        canvas.DrawPath(edge, glass);
        Layers.Clipped(canvas, edge, () => canvas.DrawPath(streak, gleam));
        Neon.Draw(canvas, inside, light, tube);
    }

    public override void DrawFrame(SKCanvas canvas, SKRect window)
    {
        var outer = window.Shrink(-Border);
        // One unit wider than the border, so that the body reaches just past the window's edge and
        // leaves no gap.
        using var body = Shapes.Border(outer, 30, Border + 1);
        using var outerEdge = Shapes.Border(outer.Shrink(-2), 32, 4);
        using var innerEdge = Shapes.Border(window.Shrink(-4), 10, 5);
        using var bulbs = Shapes.RoundRectangle(window.Shrink(-Border / 2 - 1), 20);
        using var tube = Shapes.RoundRectangle(outer.Shrink(-7), 36);
        // Drawn first, so the body covers the glow that falls inwards.
        Neon.Draw(canvas, tube, Light, 5);
        Piece.Draw(canvas, body, Material.Lacquer.Darker(.2f), 5);
        Emboss.Draw(canvas, outerEdge, Trim, 2);
        Emboss.Draw(canvas, innerEdge, Trim, 2.5f);
        Garland.DrawLamps(canvas, bulbs, 4.5f, 26, Material.Gold);
    }

    public override void DrawField(SKCanvas canvas, SKRect field)
    {
        using var ground = Paints.RadialGradient(
            field.Center(), field.Width * .62f, SKColor.Parse("#4a0816"), SKColor.Parse("#1c030c"),
            SKColor.Parse("#060104"));
        canvas.DrawRect(field, ground);
        Rays.Draw(canvas, new SKPoint(field.MidX, field.Bottom + 30), field.Width, 30, Light.Fade(.14f));
    }

    public override void DrawSign(SKCanvas canvas, SKRect box) => DrawGlass(canvas, box, Light, box.Height * .45f, 4);

    /// <summary>
    /// Ebony would give the tube hardly any light, so such a plate glows in the colour of the trim.
    /// </summary>
    public override void DrawPlate(SKCanvas canvas, SKRect box, Material color) =>
        DrawGlass(canvas, box, (color == Material.Ebony ? Trim : color).ColorAt(.52f));

    /// <summary>
    /// The picture is painted last, over the glass and the glow, and must draw on this same canvas.
    /// </summary>
    public override void DrawTile(SKCanvas canvas, SKRect box, Material color, Action picture) =>
        Plaque.Draw(canvas, box, Cut, Trim, 4, () =>
        {
            DrawGlass(canvas, box.Shrink(7), color.ColorAt(.52f), 14, 4);
            Rays.DrawGlow(canvas, box.Center(), box.Height * .5f, color.ColorAt(.5f).Fade(.75f));
            picture();
        });
}
