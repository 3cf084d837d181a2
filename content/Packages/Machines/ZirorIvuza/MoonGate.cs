/*
 * Dresses the reels as a round gate by overriding the drawing steps of the cabinet: frame, reel,
 * field, sign and tile. DrawFrame works out one circle for each side of the window and has
 * DrawCurve fill the space between window and circle with paper, lattice and a row of stones.
 * Border, blocks, roof, boughs and flowers follow in that order, each over the last. Reels and
 * field keep the base drawing and get a faint pattern on top.
 */
using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Machines.ZirorIvuza;

/// <summary>
/// A round gate of pale stone with a lattice in its curves, a tiled coping, and plum boughs that reach over it.
/// </summary>
internal sealed record MoonGate(Material Stone, Material Tiles, Material Field) : Cabinet(Material.Gold, Field)
{
    private const float Ring = 34;
    private const float Beam = 12;

    /// <summary>
    /// Its width is also the width of the strips beside the window in which DrawCurve works, so a
    /// smaller value can cut the curves off.
    /// </summary>
    public override SKSize Reach => new(140, 100);

    public override Cut Cut => Cuts.Notched(12);

    public override void DrawFrame(SKCanvas canvas, SKRect window)
    {
        // The circle passes through the window's corners and bulges beside it.
        float half = window.Height / 2 + Beam, bulge = window.Height * .115f;
        // The radius of a circle from the height of an arc and half its chord. A window 400 high
        // gives half = 212 and bulge = 46, so the radius is about 511.5 and the sweep about 24.5
        // degrees. The height must be above zero, since the bulge is the divisor.
        float radius = (half * half + bulge * bulge) / (2 * bulge);
        float sweep = float.RadiansToDegrees(MathF.Asin(half / radius));
        // The centre lies one radius inwards from the point of the bulge, so the left circle's
        // centre is to the right of the window's left edge. The angles 180 and 0 tell DrawCurve
        // which side it is on.
        DrawCurve(canvas, new SKPoint(window.Left - bulge + radius, window.MidY), radius, 180, sweep, window);
        DrawCurve(canvas, new SKPoint(window.Right + bulge - radius, window.MidY), radius, 0, sweep, window);

        using var border = Shapes.Border(window.Shrink(-Beam), 4, Beam);
        using var inlay = Shapes.Border(window.Shrink(-3), 2, 4);
        Piece.Draw(canvas, border, Material.Lacquer.Darker(.1f), 4);
        Piece.Draw(canvas, inlay, Trim, 2);
        Walls.DrawBlocks(canvas, window.Shrink(-Beam + 2).Below(30, 50), new SKSize(96, 30), Stone);
        Roofs.DrawSwept(canvas, window.Shrink(-4).Above(50, 84), Tiles, Trim);

        // Grows with the window up to a width of 1000, then stays at 300, so that the boughs don't
        // close over a wide roof.
        float length = Math.Min(300, window.Width * .3f);
        PlumBough.Draw(canvas, new SKPoint(window.Left - 100, window.Top + 30), length + 50, side: 1, seed: 3);
        PlumBough.Draw(canvas, new SKPoint(window.Right + 100, window.Top + 30), length + 50, side: -1, seed: 8);
        foreach (float x in (float[])[window.Left - 40, window.Right + 40])
        {
            Motif.Icon("lotus").Draw(canvas, Shapes.Box(x, window.Bottom - 6, 84, 70));
        }
    }

    public override void DrawReel(SKCanvas canvas, SKRect reel)
    {
        base.DrawReel(canvas, reel);
        // Nearly transparent, because the symbols have to stay readable over the bamboo.
        var ink = Field.ColorAt(.45f).Fade(.09f);
        foreach (var part in reel.Split(1, 3))
        {
            Ornament.Paint(canvas, "bamboo", part, ink);
        }
    }

    public override void DrawField(SKCanvas canvas, SKRect field)
    {
        base.DrawField(canvas, field);
        Ornament.Repeat(canvas, "lotus-flower", field, 84, SKColors.White.Fade(.045f));
    }

    public override void DrawSign(SKCanvas canvas, SKRect box)
    {
        Plaque.DrawDark(canvas, box, Cut, Trim, 5, Material.Ruby);
        // At each end the small pearl blossom comes first and lies further out, and the larger one
        // then overlaps it.
        foreach (var (x, side) in (ReadOnlySpan<(float, float)>)[(box.Left, -1), (box.Right, 1)])
        {
            Garland.DrawBlossom(canvas, new SKPoint(x + side * 24, box.MidY + 9), 13, Material.Pearl);
            Garland.DrawBlossom(canvas, new SKPoint(x + side * 2, box.MidY), 21, PlumBough.Petal);
        }
    }

    /// <summary>A small moon gate, as wide as the cell allows.</summary>
    public override void DrawTile(SKCanvas canvas, SKRect box, Material color, Action picture) =>
        Plaque.Draw(canvas, box, Cuts.Cushion, Trim, 7, () =>
        {
            // The rays go first, since the picture has to lie on them. Both are drawn within the
            // plaque's callback.
            Plaque.FillWithRays(canvas, box, color);
            picture();
        });

    /// <param name="facing">The angle from the centre to the middle of the curve.</param>
    /// <param name="sweep">Degrees to either side of that.</param>
    private void DrawCurve(SKCanvas canvas, SKPoint center, float radius, float facing, float sweep, SKRect window)
    {
        const int stones = 11;
        // Picks the strip on the curve's own side: a facing of 180 takes the first flank, 0 the
        // second.
        var beside = window.Shrink(-Beam / 2).Flanks(Reach.Width)[facing > 0 ? 0 : 1];
        using var disc = Shapes.Circle(center, radius + 2);
        using var band = Shapes.Rectangle(beside);
        // The sliver between the window and the circle: the part of the disc that falls in the
        // strip. The disc is 2 larger than the ring's inner edge, so the stones cover the cut.
        using var lens = disc.Op(band, SKPathOp.Intersect);
        using var paper = Paints.VerticalGradient(beside.Top, beside.Bottom, Field.ColorAt(.2f), Field.ColorAt(.5f),
            Field.ColorAt(.2f));
        canvas.DrawPath(lens, paper);
        Layers.Clipped(canvas, lens, () => Walls.DrawLattice(canvas, beside, new SKSize(22, 30), Material.Lacquer));
        Piece.Sink(canvas, lens, 8);

        using var ring = Shapes.Ring(center, radius + Ring, radius);
        // The stones share the whole arc, sweep to either side: with 24.5 degrees each gets about
        // 4.5. As their count is odd, both ends have the same shade.
        float step = 2 * sweep / stones;
        for (int index = 0; index < stones; index++)
        {
            // Twice the ring's thickness, so that the wedge reaches past the outer edge and the
            // ring alone gives the stone its curves.
            using var wedge = Shapes.Slice(center, radius + 2 * Ring, facing - sweep + index * step, step);
            using var stone = ring.Op(wedge, SKPathOp.Intersect);
            Piece.Draw(canvas, stone, Stone.Darker(index % 2 * .06f), 5);
        }
    }
}
