/*
 * Draws the treasures and ornaments of the machine as vector shapes. Each is laid out in
 * proportion to the box or radius it is given, so the same code serves a reel symbol and a small
 * mark on the map; DrawFlamingPearl alone has fixed measures, around the middle of a symbol. Parts
 * are painted from back to front, and later ones hide the joints of earlier ones, so the order of
 * the calls is part of the picture. IngotOf and DrawPagoda take their material from the caller,
 * which gives variants in other colours.
 */
using Rovav.Content.Kit;
using static Rovav.Content.Animation.Outlines;

namespace Rovav.Content.Packages.Machines.VoroZavada;

/// <summary>The things that stand on the reels, on the road and in the dragon's claws.</summary>
internal static class Treasures
{
    /// <summary>
    /// Made once and shared, while IngotOf builds a new motif at each call.
    /// </summary>
    public static readonly Motif Ingot = IngotOf(Material.Gold);

    /// <summary>A gong in its wooden stand.</summary>
    public static readonly Motif Gong = new((canvas, box) =>
    {
        float radius = box.Height * .42f;
        // The posts come first, so the disc hangs in front of them, and the beam comes last and
        // covers their tops. The beam is 30 wider than the box and so juts out by 15 at each side.
        foreach (var post in SKRect.Inflate(box, -6, -4).Flanks(11))
        {
            Posts.Draw(canvas, post, Material.Lacquer);
        }
        Piece.DrawBall(canvas, box.Center(), radius, Material.Brass);
        Medallion.Draw(canvas, box.Center(), radius, Material.Gold, Material.Amber);
        Ornament.Draw(canvas, "yin-yang", Shapes.Square(box.Center(), radius * .66f), Material.Lacquer);
        Piece.Draw(canvas, "M0 0Q50 70 100 0L95 80Q50 130 5 80Z", Shapes.Box(box.MidX, box.Top + 4, box.Width + 30, 20),
            Material.Lacquer);
    });

    /// <summary>Shaped like a boat, with a dome in its middle.</summary>
    public static Motif IngotOf(Material metal) => new((canvas, area) =>
    {
        // Only the area's width sets the size; the height follows as 68% of it, centred in the
        // area. A width of 100 gives an ingot 68 high with a bevel of 12.
        var box = Shapes.Box(area.MidX, area.MidY, area.Width, area.Width * .68f);
        float bevel = box.Width * .12f;
        // The far rim, the dome and then the hull: the hull hides the foot of the dome, which
        // makes it seem to rise from inside the boat.
        Piece.Draw(canvas, "M2 26Q50 10 98 26Q86 66 50 66Q14 66 2 26Z", box, metal.Darker(.2f), bevel * .4f);
        Piece.Draw(canvas, "M27 56C22 -14 78 -14 73 56Z", box, metal, bevel * 1.6f);
        Piece.Draw(canvas, "M0 22Q20 56 50 56Q80 56 100 22Q98 62 78 92Q50 106 22 92Q2 62 0 22Z", box, metal, bevel);
        using var stamp = Shapes.Stretch("M50 68L57 79L50 90L43 79Z", box);
        Emboss.Draw(canvas, stamp, metal.Darker(.22f), bevel * .2f);
    });

    public static void DrawPearl(SKCanvas canvas, SKPoint center, float radius)
    {
        Rays.DrawGlow(canvas, center, radius * 1.4f, SKColor.Parse("#ff9020"));
        Piece.DrawBall(canvas, center, radius, Material.Gold);
        // A tenth smaller than the golden ball beneath, which leaves a thin gold rim.
        Piece.DrawBall(canvas, center, radius * .9f, Material.Violet);
        // Eight digits put the opacity first, so this glow thins from d0 in the middle to 70 at
        // the edge, and the violet shows through.
        using var heart = Paints.RadialGradient(
            center, radius * .86f, SKColor.Parse("#d0300050"), SKColor.Parse("#90500890"), SKColor.Parse("#70ff60d0"));
        canvas.DrawCircle(center, radius * .88f, heart);
        Rays.DrawSparkle(canvas, center.Around(radius * .7f, -2.2f), radius * .3f);
    }

    /// <summary>The bonus symbol: a pearl in a wreath of golden flames.</summary>
    public static void DrawFlamingPearl(SKCanvas canvas)
    {
        // Twelve tongues, 30 degrees apart. At scale 89 their roots lie about 62 from the middle
        // and their tips at 89; the pearl of radius 73 is drawn afterwards and hides the roots.
        for (int angle = 0; angle < 360; angle += 30)
        {
            using var tongue = Shapes.Place("M-.24 -.7Q-.2 -.92 .14 -1Q.04 -.86 .24 -.7Z", SymbolArt.Middle, 89, angle);
            Piece.Draw(canvas, tongue, Material.Amber, 4);
        }
        DrawPearl(canvas, SymbolArt.Middle, 73);
    }

    /// <summary>One tongue of fire, its tip upwards.</summary>
    public static void DrawFlame(SKCanvas canvas, SKRect box)
    {
        foreach (var (index, color) in ((string[])["#e0e81800", "#ff7a00", "#ffc820", "#fff8c0"]).Index())
        {
            // Each hotter layer is 22% of the full size smaller and its middle 8% of the height
            // lower. Its top thus sinks by 19% but its foot rises by only 3%, so the layers gather
            // at the base: the last, at 34% of the size, starts 57% down and ends 9% above the
            // foot.
            var inner = Shapes.Box(box.MidX, box.MidY + index * box.Height * .08f, box.Width * (1 - index * .22f),
                box.Height * (1 - index * .22f));
            using var shape = Shapes.Stretch(
                "M50 100C6 100 -8 66 14 30Q18 48 28 48Q22 18 54 0Q50 26 70 40Q78 34 80 20C112 60 96 100 50 100Z",
                inner);
            using var paint = Paints.Soft(SKColor.Parse(color), box.Width * .025f);
            canvas.DrawPath(shape, paint);
        }
    }

    /// <summary>A cloud of curls, as on embroidery.</summary>
    public static void DrawCloud(SKCanvas canvas, SKRect box)
    {
        const string outline = "M0 78Q10 78 12 68C4 40 24 26 34 38C36 -10 72 -8 72 36C88 24 100 52 90 70Q96 80 100 "
            + "78Q80 100 50 92Q20 100 0 78Z";
        using var shape = Shapes.Stretch(outline, box);
        using var curls = Shapes.Stretch(
            "M34 38C44 52 38 70 28 66Q24 56 30 54M72 36C70 62 52 62 50 44Q54 32 59 42M90 70Q76 84 72 68", box);
        // Pen, rim and bevel follow the width, so small clouds keep fine lines: a cloud 84 wide
        // gets a pen of 1.4 and a rim of 1.2.
        using var pen = Paints.Stroke(Material.Gold.ColorAt(.42f), box.Width / 60);
        Solid.Draw(canvas, shape,
            new(Material.Pearl)
            {
                Rim = Material.Gold, RimWidth = box.Width / 70, Bevel = box.Width / 12, OutlineWidth = 1,
            });
        // After the solid, or its face would cover the curls.
        canvas.DrawPath(curls, pen);
    }

    /// <summary>A tower of three roofs.</summary>
    public static void DrawPagoda(SKCanvas canvas, SKRect box, Material tiles)
    {
        // Three storeys and their top roof take 3.08 of these 3.2 parts; the rest is for the ball.
        float storey = box.Height / 3.2f;
        for (int floor = 0; floor < 3; floor++)
        {
            // Floors are built from the ground up, each a fifth of the full width narrower than
            // the one below: 1, .8 and .6. The walls of a floor start where the roof below ends,
            // at about one storey, and are painted over its ridge.
            float width = box.Width * (1 - floor * .2f), bottom = box.Bottom - floor * storey;
            var wall = Shapes.Box(box.MidX, bottom - storey * .3f, width * .58f, storey * .62f);
            Piece.Draw(canvas, wall, Material.Lacquer, 3, 1);
            Piece.Draw(canvas, Shapes.Box(wall.MidX, wall.MidY + 2, width * .16f, wall.Height * .7f),
                Material.Amber, 2, 2);
            using var roof = Shapes.Stretch("M0 40Q26 70 36 0H64Q74 70 100 40Q94 100 76 100H24Q6 100 0 40Z",
                Shapes.Box(box.MidX, bottom - storey * .8f, width, storey * .56f));
            Solid.Draw(canvas, roof, new(tiles) { Rim = Material.Gold, RimWidth = 1.5f, Bevel = 5, OutlineWidth = 1 });
        }
        // Its centre lies .06 of a storey inside the box and its radius is .14, so it stands .08
        // of a storey above the box.
        Piece.DrawBall(canvas, new SKPoint(box.MidX, box.Top + storey * .06f), storey * .14f, Material.Gold);
    }

    /// <summary>The left leaf of a lacquered gate with golden studs.</summary>
    public static void DrawGateLeaf(SKCanvas canvas, SKRect leaf, float spacing)
    {
        using var ground = Paints.VerticalGradient(
            leaf.Top, leaf.Bottom, SKColor.Parse("#5c0408"), SKColor.Parse("#c01810"), SKColor.Parse("#5c0408"));
        using var edge = Paints.Stroke(Material.Gold.ColorAt(.55f), spacing * .1f);
        canvas.DrawRect(leaf, ground);
        // Drawn in by half the stroke's width, so the golden edge lies wholly inside the leaf.
        canvas.DrawRect(leaf.Shrink(spacing * .05f), edge);
        // One picture serves all the studs, which spares shading the same ball for each place.
        using var stud = Picture.Draw(spacing, spacing, each =>
            Piece.DrawBall(each, new SKPoint(spacing / 2, spacing / 2), spacing * .17f, Material.Gold), 2);
        // Fractions are cut off and the places share out the rest: a leaf of 250 by 900 with
        // spacing 100 gets 2 columns and 9 rows. A leaf narrower than the spacing still gets one
        // column.
        foreach (var place in leaf.Split(Math.Max(1, (int)(leaf.Width / spacing)), (int)(leaf.Height / spacing)))
        {
            canvas.DrawFitted(stud, Shapes.Square(place.Center(), spacing / 2));
        }
        // Near the right edge, where a left leaf meets its partner. The medallion's radius of .42
        // keeps it .13 of a spacing clear of that edge.
        var knocker = new SKPoint(leaf.Right - spacing * .55f, leaf.MidY);
        // The ring's middle lies as far below the knocker as its radius, so its top passes through
        // the knocker's centre and it seems to hang there.
        using var ring = Shapes.FromSvg(
            Thick(Oval(knocker.X, knocker.Y + spacing * .3f, spacing * .3f, spacing * .3f), spacing * .11f));
        Medallion.Draw(canvas, knocker, spacing * .42f, Material.Gold, Material.Jade);
        Piece.Draw(canvas, ring, Material.Gold, 3);
    }
}
