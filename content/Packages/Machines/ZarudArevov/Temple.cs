/*
 * Paints the machine's cabinet as a temple: the frame round the reels, the reels' ground, signs
 * and symbol tiles. The overrides place everything by fixed offsets from the rectangle they are
 * given, and DrawFrame leaves each shaft to DrawPillar. Frame, pillars and tiles share DrawInlay
 * for their gold bands and Inlays for the colours. No state is kept between calls, so the order of
 * the drawing calls alone decides what covers what.
 */
using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Machines.ZarudArevov;

/// <summary>Two painted pillars with lotus capitals under a winged lintel.</summary>
internal sealed record Temple(Material Stone, Material Field) : Cabinet(Material.Gold, Field)
{
    public static readonly string[] Glyphs =
        ["eye-of-horus", "egyptian-bird", "gold-scarab", "ibis", "crook-flail", "lotus"];

    /// <summary>
    /// Capital, bands, foot, sill and lintel add their own overhang to this, so a change here
    /// widens them all; the capital, for one, is 46 + 22 = 68 wide.
    /// </summary>
    private const float Pillar = 46;
    private const float Lintel = 70;

    /// <summary>
    /// The order matters: DrawWings gives the longest row the first colour, and DrawPillar picks
    /// places 0 and 2. A fourth colour would also add a fourth row of feathers.
    /// </summary>
    private static readonly Material[] Inlays = [Material.Sapphire, Material.Aqua, Material.Lacquer];

    public override SKSize Reach => new(80, 90);

    public override Cut Cut => Cuts.Chamfered(10);

    /// <summary>Three rows of feathers to each side of a place.</summary>
    public static void DrawWings(SKCanvas canvas, SKPoint center, float span, float height)
    {
        const int feathers = 8;
        foreach (int side in (int[])[-1, 1])
        {
            foreach (var (row, color) in Inlays.Index())
            {
                // Later rows are shorter and lie on the earlier ones. With a span of 100 the rows
                // reach 100, 80 and 60.
                float reach = span * (1 - row * .2f), drop = height * (1 - row * .27f), top = center.Y - height / 2;
                for (int feather = 0; feather < feathers; feather++)
                {
                    float share = feather / (feathers - 1f);
                    // From the outermost feather to the innermost, the tip moves from the full
                    // reach to .38 of it and the root from .58 to .22, while the tips hang ever
                    // lower.
                    float tip = reach * (1 - .62f * share), root = tip - reach * (.42f - .26f * share);
                    using var quill = Shapes.FromSvg(
                        $"M{center.X + side * root} {top + 6}L{center.X + side * tip} {top + 8 + (drop - 14) * MathF.Pow(share, .7f)}");
                    using var shape = Shapes.Thicken(quill, height * .19f);
                    Solid.Draw(canvas, shape,
                        new(color) { Rim = Material.Gold, RimWidth = 1.6f, Bevel = 3, OutlineWidth = .8f });
                }
            }
        }
        // Drawn last, so that this bar covers the upper ends of the feathers.
        Piece.Draw(canvas, Shapes.Box(center.X, center.Y - height / 2 + 1, span * 1.9f, height * .14f),
            Material.Gold, 3, 4);
    }

    /// <summary>A golden band set with stones.</summary>
    public static void DrawInlay(SKCanvas canvas, SKRect band)
    {
        Piece.Draw(canvas, band, Material.Gold, 2, 2);
        // About one stone for every 16 units, but at least three: a pillar's band, 50 wide, gets
        // three, and one 146 wide gets nine.
        foreach (var (index, stone) in band.Shrink(1).Split(Math.Max(3, (int)(band.Width / 16))).Index())
        {
            var color = Inlays[index % Inlays.Length];
            using var paint = Paints.VerticalGradient(stone.Top, stone.Bottom, color.ColorAt(.7f), color.ColorAt(.3f));
            canvas.DrawRect(stone.Shrink(1.5f), paint);
        }
    }

    public override void DrawFrame(SKCanvas canvas, SKRect window)
    {
        foreach (var shaft in window.Flanks(Pillar))
        {
            DrawPillar(canvas, shaft);
        }
        var sill = window.Below(26, Pillar + 14);
        Piece.Draw(canvas, sill, Stone);
        DrawInlay(canvas, SKRect.Inflate(sill, -8, -7));

        var lintel = window.Above(Lintel, Pillar + 16);
        Piece.Draw(canvas, "M0 0H100Q99 50 98.6 100H1.4Q1 50 0 0Z", lintel, Stone);
        DrawInlay(canvas, new SKRect(window.Left - Pillar, window.Top - 11, window.Right + Pillar, window.Top + 1));
        var sun = new SKPoint(window.MidX, lintel.MidY - 5);
        // Half the window is the most the wings may span to each side, which keeps them from
        // outgrowing a narrow window.
        DrawWings(canvas, sun, Math.Min(272, window.Width * .5f), 54);
        Piece.DrawBall(canvas, sun, 29, Material.Gold);
        Piece.DrawBall(canvas, sun, 23, Material.Lacquer);
    }

    public override void DrawReel(SKCanvas canvas, SKRect reel)
    {
        base.DrawReel(canvas, reel);
        foreach (var (index, place) in reel.Split(3, (int)Math.Max(1, reel.Height / 56)).Index())
        {
            // Six places in a row show six different glyphs, and index / 6 shifts the next six by
            // one: from a Left of 0 the glyphs run 0, 5, 4, 3, 2, 1, then 1, 0, 5. The reel's Left
            // varies the start between reels and must not be negative, or the index could be too.
            string glyph = Glyphs[(index * 5 + index / 6 + (int)reel.Left) % Glyphs.Length];
            Ornament.Paint(canvas, glyph, place.Shrink(10), SKColors.White.Fade(.055f));
        }
    }

    public override void DrawField(SKCanvas canvas, SKRect field)
    {
        base.DrawField(canvas, field);
        Ornament.Repeat(canvas, "gold-scarab", field, 110, SKColors.Black.Fade(.14f));
    }

    /// <summary>A cartouche.</summary>
    public override void DrawSign(SKCanvas canvas, SKRect box)
    {
        Plaque.DrawDark(canvas, box, Cuts.Round(Math.Min(box.Height, box.Width) * .36f), Trim, 6, Field);
        foreach (float x in (float[])[box.Left + 1, box.Right - 1])
        {
            Piece.Draw(canvas, Shapes.Box(x, box.MidY, 10, box.Height * .7f), Trim, 4, 5);
            Piece.Draw(canvas, Shapes.Box(x, box.MidY, 14, box.Height * .2f), Material.Aqua, 4, 5);
        }
    }

    public override void DrawTile(SKCanvas canvas, SKRect box, Material color, Action picture)
    {
        Plaque.Draw(canvas, box, Cut, Trim, 7, () =>
        {
            Plaque.FillWithRays(canvas, box, color);
            picture();
        });
        DrawInlay(canvas, new SKRect(box.Left + 14, box.Bottom - 11, box.Right - 14, box.Bottom + 1));
    }

    private void DrawPillar(SKCanvas canvas, SKRect shaft)
    {
        Posts.Draw(canvas, shaft, Stone);
        // Leaves room for what is drawn later: the capital and two bands end 81 below the top, and
        // the foot and its band begin 50 above the bottom.
        var carved = shaft with { Top = shaft.Top + 84, Bottom = shaft.Bottom - 56 };
        foreach (var (index, place) in carved.Split(1, (int)Math.Max(1, carved.Height / 42)).Index())
        {
            // The index works out as (index % 2) * 2, so the glyphs alternate between sapphire and
            // lacquer and skip aqua.
            Ornament.Paint(canvas, Glyphs[index % Glyphs.Length], place.Shrink(7), Inlays[index % 2 * 2]
                .ColorAt(.22f).Fade(.85f));
        }
        var capital = Shapes.Box(shaft.MidX, shaft.Top + 28, Pillar + 22, 58);
        Piece.Draw(canvas, "M0 0H100Q100 40 82 100H18Q0 40 0 0Z", capital, Material.Aqua, 8);
        // The middle petal comes last because it overlaps both side petals.
        foreach (var (x, color) in (ReadOnlySpan<(float, Material)>)[(-17, Material.Sapphire),
            (17, Material.Sapphire), (0, Trim)])
        {
            Piece.Draw(canvas, "M50 0Q110 50 70 100H30Q-10 50 50 0Z",
                Shapes.Box(shaft.MidX + x, capital.MidY + 3, 22, 52), color, 5);
        }
        foreach (float y in (float[])[capital.Bottom + 5, capital.Bottom + 18, shaft.Bottom - 44])
        {
            DrawInlay(canvas, Shapes.Box(shaft.MidX, y, Pillar + 4, 12));
        }
        Piece.Draw(canvas, Shapes.Box(shaft.MidX, shaft.Bottom - 16, Pillar + 10, 34), Stone, 8, 8);
    }
}
