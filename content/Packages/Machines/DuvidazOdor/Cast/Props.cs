/*
 * Draws the parade's props, each scaled from the box or radius that it is given. The private
 * methods are reached through the Motif fields, while the string of firecrackers and the two
 * layers of the drum can also be drawn directly. Later shapes cover the joins of earlier ones, so
 * the order of the calls within a method matters.
 */
using Rovav.Content.Kit;
using static System.FormattableString;

namespace Rovav.Content.Packages.Machines.DuvidazOdor;

/// <summary>What the parade carries with it. Each fills its box.</summary>
internal static class Props
{
    public static readonly Motif Drum = new(DrawDrum);
    public static readonly Motif Crackers = new((canvas, box) => DrawCrackers(canvas, box, 5));
    public static readonly Motif Cymbals = new(DrawCymbals);
    public static readonly Motif Greens = new(DrawGreens);
    /// <summary>
    /// The lantern takes the box from 7% to 73% of its height (centre at 40%, 66% tall), which
    /// leaves more room below than above.
    /// </summary>
    public static readonly Motif Lantern = new((canvas, box) => Garland.DrawLantern(
        canvas, Shapes.Box(box.MidX, box.MidY - box.Height * .1f, box.Width * .74f, box.Height * .66f), Glaze.Vermilion,
        Material.Gold));

    /// <summary>A string of firecrackers that hangs from the box's top.</summary>
    public static void DrawCrackers(SKCanvas canvas, SKRect box, int rows)
    {
        // The extra .6 of a row makes room for the cracker at the end. Length is capped by the
        // box's width so that tall, narrow strings stay slim: 13 rows in 82 by 480 give a step of
        // 35.3, and 52% of the width, 42.6, wins over 1.35 steps, 47.6.
        float step = box.Height / (rows + .6f), length = Math.Min(step * 1.35f, box.Width * .52f),
            width = length * .36f;
        // The cord stops half a step above the bottom, where the last cracker, drawn at the end,
        // hides it.
        using var cord = Shapes.FromSvg(Invariant($"M{box.MidX} {box.Top}V{box.Bottom - step * .5f}"));
        Tubes.DrawRope(canvas, cord, Math.Max(2.5f, width * .26f), Material.Gold);
        for (int row = 0; row < rows; row++)
        {
            foreach (int side in (int[])[-1, 1])
            {
                // Pairs sit on both sides of the cord. The opposite tilts bring their tops in
                // towards it and spread their lower ends.
                var middle = new SKPoint(box.MidX + side * length * .42f, box.Top + (row + .75f) * step);
                Layers.Turned(canvas, middle, side * -34, () => Posts.DrawBanded(
                    canvas, Shapes.Box(middle.X, middle.Y, width, length), Glaze.Vermilion, Material.Gold, .12f, .88f));
            }
        }
        Posts.DrawBanded(
            canvas, Shapes.Box(box.MidX, box.Bottom - step * .55f, width * 1.2f, length * 1.1f), Glaze.Vermilion,
            Material.Gold, .1f, .9f);
    }

    public static void DrawDrumShell(SKCanvas canvas, SKPoint center, float radius)
    {
        using var shell = Shapes.Circle(center, radius);
        using var edge = Shapes.Circle(center, radius * .89f);
        Piece.Draw(canvas, shell, Glaze.Vermilion, radius * .16f);
        // The beads run at .89 of the radius, halfway between the shell's edge and the skin, which
        // DrawDrum lays over it at .78. A larger skin would reach under them.
        Tubes.DrawBeads(canvas, edge, radius * .06f, radius * .21f, Material.Gold);
    }

    public static void DrawDrumSkin(SKCanvas canvas, SKPoint center, float radius)
    {
        using var skin = Shapes.Circle(center, radius);
        using var line = Paints.Stroke(Glaze.Vermilion.ColorAt(.5f), radius * .06f);
        Piece.Draw(canvas, skin, Material.Cream, radius * .08f);
        canvas.DrawCircle(center, radius * .82f, line);
    }

    /// <summary>The big drum, seen from the front, with its sticks.</summary>
    private static void DrawDrum(SKCanvas canvas, SKRect box)
    {
        float radius = Math.Min(box.Width, box.Height) * .44f;
        var middle = box.Center();
        DrawDrumShell(canvas, middle, radius);
        DrawDrumSkin(canvas, middle, radius * .78f);
        foreach (int side in (int[])[-1, 1])
        {
            // Head and grip lie on opposite sides of the middle, so the two sticks cross. The
            // grips end about 1.28 radii out, beyond the shell, where their tassels hang free.
            var (head, grip) = (middle + new SKPoint(side * radius * .5f, radius * .3f),
                middle + new SKPoint(-side * radius * .98f, -radius * .82f));
            using var stick = Shapes.FromSvg(Invariant($"M{head.X} {head.Y}L{grip.X} {grip.Y}"));
            Tubes.Draw(canvas, stick, radius * .13f, Material.Wood);
            Drapes.DrawTassel(canvas, grip, radius * .52f, Glaze.Peacock);
            Piece.DrawBall(canvas, head, radius * .12f, Material.Gold);
        }
    }

    private static void DrawCymbals(SKCanvas canvas, SKRect box)
    {
        float size = Math.Min(box.Width, box.Height);
        // The right cymbal comes first, so the left one lies over it where they overlap.
        foreach (int side in (int[])[1, -1])
        {
            var middle = box.Center() + new SKPoint(side * size * .18f, -side * size * .05f);
            Layers.Turned(canvas, middle, side * 24, () =>
            {
                var plate = Shapes.Box(middle.X, middle.Y, size * .56f, size * .78f);
                using var disc = Cuts.Oval(plate);
                using var groove = Paints.Stroke(Material.Brass.ColorAt(.3f).Fade(.7f), size * .012f);
                using var strap = Shapes.FromSvg(Invariant(
                    $"M{middle.X} {middle.Y}Q{middle.X + side * size * .2f} {middle.Y + size * .1f} {middle.X + side * size * .16f} {middle.Y + size * .3f}"));
                Piece.Draw(canvas, disc, Material.PolishedGold, size * .05f);
                canvas.DrawOval(plate.Center(), new SKSize(plate.Width * .38f, plate.Height * .38f), groove);
                canvas.DrawOval(plate.Center(), new SKSize(plate.Width * .29f, plate.Height * .29f), groove);
                Tubes.Draw(canvas, strap, size * .07f, Glaze.Vermilion);
                // Last, so that the ball covers the start of the strap.
                Piece.DrawBall(canvas, middle, size * .11f, Material.Gold);
            });
        }
    }

    /// <summary>The head of lettuce with a gift in it that the lion snatches from a pole.</summary>
    private static void DrawGreens(SKCanvas canvas, SKRect box)
    {
        float size = Math.Min(box.Width, box.Height);
        // Leaves fan out from this point low in the box, and the tie is drawn across it at the end
        // to hide where they meet.
        var root = new SKPoint(box.MidX, box.MidY + size * .36f);
        // Drawn before the leaves, which cover its lower part. Its top is .45 of the size above
        // the middle, while the central leaf reaches only .14, so the gift peeps out.
        Motif.Icon("red-envelope").Turned(8)
            .Draw(canvas, Shapes.Box(box.MidX, box.MidY - size * .16f, size * .58f, size * .58f));
        // Ordered from the outside in: the first four leaves are long and darker, the other three
        // shorter and laid over them, with the upright one at -90 on top.
        foreach (var (index, angle) in ((float[])[-160, -20, -138, -42, -116, -64, -90]).Index())
        {
            using var leaf = Shapes.Place(
                "M0 0C.16 -.34 .5 -.5 .8 -.38Q1 -.3 .96 -.14Q1.06 0 .96 .14Q1 .3 .8 .38C.5 .5 .16 .34 0 0Z",
                root, size * (index < 4 ? .68f : .5f), angle);
            using var rib = Paints.Stroke(SKColor.Parse("#d8ffb0"), size * .018f);
            Piece.Draw(canvas, leaf, Material.Emerald.Darker(index < 4 ? .06f : -.12f), size * .04f);
            canvas.DrawLine(root, root.Around(size * .36f, float.DegreesToRadians(angle)), rib);
        }
        using var tie =
            Shapes.FromSvg(
                Invariant($"M{root.X - size * .14f} {root.Y - size * .05f}Q{root.X} {root.Y + size * .03f} {root.X + size * .14f} {root.Y - size * .05f}"));
        Tubes.Draw(canvas, tie, size * .07f, Glaze.Vermilion);
    }
}
