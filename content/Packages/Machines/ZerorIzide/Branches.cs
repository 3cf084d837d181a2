/*
 * Paints a cabinet of twisted limbs around the reels, with a field and a sign to match. DrawFrame
 * lays the limbs along the four sides with DrawTwisted, which draws two limbs by DrawLimb, and
 * adds twigs by DrawTwig. The shapes depend only on the fixed seeds, so the frame looks the same
 * each time it is drawn.
 */
using Rovav.Content.Animation;
using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Machines.ZerorIzide;

/// <summary>Old branches that have grown around each other, with moss, toadstools and a lantern.</summary>
/// <param name="Leaves">What still grows on them.</param>
internal sealed record Branches(Material Bark, Material Field, Material Leaves) : Cabinet(Bark, Field)
{
    public const float Limb = 40;

    /// <summary>
    /// The ends of the limbs lie 22 + 38 = 60 to the side of the window and 22 + 44 = 66 above it,
    /// within these numbers. Change them together with the lengths in DrawFrame.
    /// </summary>
    public override SKSize Reach => new(62, 84);

    public override Cut Cut => Cuts.Notched(12);

    /// <summary>A limb with another one wound around it.</summary>
    public static void DrawTwisted(SKCanvas canvas, SKPoint from, SKPoint to, float width, int seed, Material bark)
    {
        DrawLimb(canvas, from, to, width, width * .18f, seed, bark);
        // The thinner limb strays further, .46 of the width against .18, and so shows on both
        // sides of the thick one. Its seed is one higher, so seeds of neighbouring calls should
        // differ by two or more.
        DrawLimb(canvas, from, to, width * .42f, width * .46f, seed + 1, bark.Darker(-.1f));
    }

    public override void DrawFrame(SKCanvas canvas, SKRect window)
    {
        // Half a limb and 2 more, so that the middle of a limb of this width lies just outside the
        // window.
        const float middle = Limb / 2 + 2;
        var (left, right, top, bottom) = (window.Left - middle, window.Right + middle, window.Top - middle,
            window.Bottom + middle - 4);
        foreach (var (x, side) in (ReadOnlySpan<(float, int)>)[(left, -1), (right, 1)])
        {
            // Drawn before the limbs, which then cover the foot of the twig.
            DrawTwig(canvas, new SKPoint(x, top + 6), side, 46, 3);
            DrawTwisted(canvas, new SKPoint(x, bottom + 34), new SKPoint(x, top - 44), Limb * .94f, 5 + side, Bark);
        }
        DrawTwisted(canvas, new SKPoint(left - 38, bottom), new SKPoint(right + 38, bottom), Limb * .8f, 11, Bark);
        DrawTwisted(canvas, new SKPoint(left - 38, top + 4), new SKPoint(right + 38, top + 4), Limb, 21, Bark);

        using var vine = Shapes.Sag(new SKPoint(left, top - 6), new SKPoint(window.MidX - 60, top - 8), 16);
        Garland.DrawLeaves(canvas, vine, 15, Leaves);
        Motif.Icon("mushroom").Draw(canvas, Shapes.Box(right - 4, bottom - 26, 54, 54));
        Motif.Icon("brown-mushroom").Draw(canvas, Shapes.Box(right - 38, bottom - 6, 34, 34));
        Motif.Icon("mushroom").Draw(canvas, Shapes.Box(left + 4, bottom - 10, 40, 40));
    }

    public override void DrawField(SKCanvas canvas, SKRect field)
    {
        base.DrawField(canvas, field);
        Ornament.Repeat(canvas, "tree-branch", field, 120, SKColors.White.Fade(.035f));
    }

    /// <summary>A board that hangs between two curled twigs.</summary>
    public override void DrawSign(SKCanvas canvas, SKRect box)
    {
        // The twigs go first, so the board hides where they begin.
        foreach (var (x, side) in (ReadOnlySpan<(float, int)>)[(box.Left + 8, -1), (box.Right - 8, 1)])
        {
            DrawTwig(canvas, new SKPoint(x, box.MidY + 10), side, 50, 2);
        }
        Plaque.DrawDark(canvas, box, Cut, Bark.Darker(-.08f), 8, Field.Darker(.05f));
    }

    /// <summary>A crooked twig that points upwards and curls at its end.</summary>
    private void DrawTwig(SKCanvas canvas, SKPoint foot, int side, float length, int leaves)
    {
        canvas.Save();
        canvas.Translate(foot.X, foot.Y);
        // The path is drawn for a twig about 100 long. A length of 46 shrinks it to .46, and a
        // side of -1 mirrors it to point left.
        canvas.Scale(side * length / 100, length / 100);
        using var twig = Shapes.FromSvg(Outlines.Tapered("M-10 20 C30 0 20 -50 52 -62 C84 -74 96 -44 78 -36 C66 -32 "
            + "62 -44 70 -48", 30, 22, 13, 7, 4));
        using var fork = Shapes.FromSvg(Outlines.Tapered("M22 -22 C44 -16 60 -14 80 2", 13, 8, 3));
        // The fork comes before the twig, which covers the place where it branches off.
        Piece.Draw(canvas, fork, Bark, 4);
        Piece.Draw(canvas, twig, Bark, 8);
        // There are three places, so a higher number still gives three leaves. Each leaf is turned
        // 70 further than the last: -50, 20, 90.
        foreach (var (index, place) in ((SKPoint[])[new(84, 4), new(46, -64), new(24, -36)]).Take(leaves).Index())
        {
            using var leaf = Shapes.Place("M0 0C.3 -.6 1 -.5 1.4 0C1 .5 .3 .6 0 0Z", place, 20, -50 + index * 70);
            Piece.Draw(canvas, leaf, Leaves, 5);
        }
        canvas.Restore();
    }

    /// <summary>A crooked limb that grows thin towards both ends.</summary>
    /// <param name="sway">How far it strays from the straight way.</param>
    private static void DrawLimb(
        SKCanvas canvas, SKPoint from, SKPoint to, float width, float sway, int seed, Material bark)
    {
        var random = new Random(seed);
        var way = to - from;
        float length = way.Length;
        // A step of length 1 at right angles to the way. The two ends must differ, since a length
        // of 0 would divide by zero.
        var across = new SKPoint(-way.Y / length, way.X / length);
        // About one bend for every 74, and at least three: a limb of 600 gets 8.
        int knees = Math.Max(3, (int)(length / 74));
        using var builder = new SKPathBuilder();
        builder.MoveTo(from);
        float side = random.Next(2) * 2 - 1;
        for (int knee = 0; knee < knees; knee++, side = -side)
        {
            SKPoint At(float place, float aside) => new(
                from.X + way.X * place + across.X * aside, from.Y + way.Y * place + across.Y * aside);
            // Every bend starts and ends on the straight way and takes the other side than the one
            // before. A curve of this kind reaches half as far as its control point, so the limb
            // strays by .7 to 1.2 times the sway.
            builder.QuadTo(At((knee + .5f) / knees, side * sway * (1.4f + random.NextSingle())),
                At((knee + 1f) / knees, 0));
        }
        using var line = builder.Detach();
        // One width for each end of a bend and one for its middle, so 8 bends need 17. The first
        // and last are then cut to .12 to make the tips.
        float[] widths = [.. Enumerable.Range(0, knees * 2 + 1)
            .Select(_ => width * (.78f + .4f * random.NextSingle()))];
        (widths[0], widths[^1]) = (width * .12f, width * .12f);
        using var limb = Shapes.FromSvg(Outlines.Tapered(line.ToSvgPathData(), widths));
        Piece.Draw(canvas, limb, bark, width * .42f);
    }
}
