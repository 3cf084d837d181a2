/*
 * Paints a machine's cabinet as mossy, stepped stone: the frame around a window, the field behind
 * it, the sign, plates, buttons and picture tiles. Masonry supplies the courses, studs and moss,
 * Piece the raised shapes and Plaque the panels. The methods paint straight onto the canvas they
 * are given, from back to front, so the order of calls decides what covers what. Signs, plates and
 * buttons take their outline from Cut, while tiles scale their steps with their own height.
 */
using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Machines.ZarudArevov2;

/// <summary>A gate in the foot of a step temple, overgrown with moss.</summary>
internal sealed record MossySteps() : Cabinet(Material.Brass, Material.Of("#0c5a50"))
{
    private const float Pillar = 33;

    public override SKSize Reach => new(62, 66);

    public override Cut Cut => Cuts.Stepped(8);

    public override void DrawFrame(SKCanvas canvas, SKRect window)
    {
        // Added to the block's index, side moves the second pillar's numbers on by one, so two
        // blocks at the same height don't get the same number.
        foreach (var (side, pillar) in window.Flanks(Pillar, 1).Index())
        {
            // One block per 62 units of height, rounded down, but at least two: a pillar of 310
            // gets 5, and one of 100 gets 2 instead of 1.
            foreach (var (index, block) in pillar.Split(1, Math.Max(2, (int)(pillar.Height / 62))).Index())
            {
                Masonry.DrawCourse(canvas, block, Pillar, index + side);
            }
        }
        // The foot juts out 36 units past the window on each side and the course below it 44, so
        // the base widens downwards.
        var foot = window.Below(15, Pillar + 3);
        Masonry.DrawCourse(canvas, foot, 74, 3, hasGlyphs: false);
        Masonry.DrawCourse(canvas, foot.Below(17, 8), 92, 4, hasGlyphs: false);
        var lintel = window.Above(20, Pillar + 5);
        Masonry.DrawCourse(canvas, lintel, 66, 5, hasGlyphs: false);
        // One stud per 132 units, rounded down: a lintel of 600 gets 4, each in the middle of its
        // part.
        foreach (var block in lintel.Split((int)(lintel.Width / 132)))
        {
            Masonry.DrawStud(canvas, block.Center(), 6.5f);
        }
        Masonry.DrawMoss(canvas, lintel.Left, lintel.Right, lintel.Top, 13, (int)window.Width);
        Masonry.DrawMoss(canvas, foot.Left, foot.Right, foot.Top + 2, 9, 7);
        using var edge = Shapes.Border(window.Shrink(-2), 2, 3);
        Piece.Draw(canvas, edge, Trim, 1.5f);
    }

    /// <summary>Old plaster in the dark, with traces of a painted sun.</summary>
    public override void DrawField(SKCanvas canvas, SKRect field)
    {
        base.DrawField(canvas, field);
        Ornament.Repeat(canvas, "aztec-calendar-sun", field, 96, Masonry.Turquoise.ColorAt(.7f).Fade(.08f));
    }

    /// <summary>Three slabs on each other, each a little narrower than the one below.</summary>
    public override void DrawSign(SKCanvas canvas, SKRect box)
    {
        // The widest slab comes first, since the later ones must cover its middle. For a box 100
        // high it is 40 high and the next one 76.
        Piece.Draw(canvas, SKRect.Inflate(box, 30, -box.Height * .3f), Masonry.Stone.Darker(.1f), 5, 4);
        Piece.Draw(canvas, SKRect.Inflate(box, 14, -box.Height * .12f), Masonry.Stone.Darker(.04f), 5, 4);
        Piece.Draw(canvas, box.Shrink(-5), Masonry.Stone, 5, 5);
        Plaque.DrawDark(canvas, box.Shrink(3), Cut, Trim, 4, Field);
        // At 17 units outside the box the stud is centred on the widest slab, which reaches 30
        // out, just beyond the second, which ends at 14.
        Masonry.DrawStud(canvas, new SKPoint(box.Left - 17, box.MidY), 8);
        Masonry.DrawStud(canvas, new SKPoint(box.Right + 17, box.MidY), 8);
        Masonry.DrawMoss(canvas, box.Left, box.Right, box.Top - 4, 10, (int)box.Width);
    }

    public override void DrawPlate(SKCanvas canvas, SKRect box, Material color)
    {
        Piece.Draw(canvas, box.Shrink(-5), Masonry.Stone, 5, 5);
        Plaque.DrawDark(canvas, box, Cut, Trim, 3.5f, color);
    }

    public override void DrawButton(SKCanvas canvas, SKRect box, Material color)
    {
        Piece.Draw(canvas, box.Shrink(-5), Masonry.Stone, 5, 5);
        Plaque.DrawGlossy(canvas, box, Cut, Trim, 5, color);
    }

    /// <summary>A panel of painted plaster in a stepped frame of stone.</summary>
    public override void DrawTile(SKCanvas canvas, SKRect box, Material color, Action picture) =>
        Plaque.Draw(canvas, box, Cuts.Stepped(box.Height * .09f), Trim, 7, () =>
        {
            Plaque.FillWithRays(canvas, box, color);
            picture();
        });
}
