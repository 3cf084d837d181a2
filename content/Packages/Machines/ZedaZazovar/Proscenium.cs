/*
 * Draws the cabinet around the reels as a theatre front. DrawFrame works from back to front, with
 * pilasters, swags, lintel, planks and footlights, so that later pieces hide the ends of earlier
 * ones. DrawReel and DrawSign carry the look over to reels and signs. Velvet colours swags and
 * signs here, and the falling curtains of the stages read it as well, so cloth matches everywhere
 * it is used.
 */
using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Machines.ZedaZazovar;

/// <summary>
/// The front of a small stage: plaster pilasters, velvet festoons above and a row of footlights below.
/// </summary>
internal sealed record Proscenium(Material Velvet, Material Field) : Cabinet(Material.Brass, Field)
{
    private const float Side = 34;
    private const float Rail = 22;

    public static readonly Material Plaster =
        Material.Enamel("#3c2430", "#7c5450", "#c09880", "#ecd4b0", "#fbeed4",
            "#fffaf0") with { Highlight = .35f, Polish = 8 };

    /// <summary>
    /// The lintel goes furthest out: 34 + 14 = 48 units to the side and 40 + 22 = 62 above the
    /// window, both within 84.
    /// </summary>
    public override SKSize Reach => new(84, 84);

    public override Cut Cut => Cuts.Notched(13);

    public override void DrawFrame(SKCanvas canvas, SKRect window)
    {
        var boards = window.Below(26, Side + 16);
        foreach (var pilaster in window.Flanks(Side))
        {
            // The top end lies 4 units behind the lintel and the foot 4 units behind the boards,
            // so no gap opens at either joint.
            DrawPilaster(canvas, pilaster with { Top = window.Top - 40, Bottom = boards.Top + 4 });
        }
        // One festoon for each full 120 units, but at least three: a window 1000 wide gets 8, one
        // 300 wide gets 3 instead of 2.
        Drapes.DrawSwags(canvas, window.Above(40, Side + 8), Math.Max(3, (int)(window.Width / 120)), Velvet,
            Material.Gold);
        var lintel = new SKRect(window.Left - Side - 14, window.Top - 40 - Rail, window.Right + Side + 14,
            window.Top - 36);
        Piece.Draw(canvas, lintel, Plaster, 6, 5);
        using (var groove = Paints.Stroke(Material.Gold.ColorAt(.5f), 2.5f))
        {
            canvas.DrawRoundRect(lintel.Shrink(6), 3, 3, groove);
        }
        Walls.DrawPlanks(canvas, boards, 26, Material.Wood.Darker(.06f), areUpright: false);
        DrawFootlights(canvas, boards);
    }

    public override void DrawReel(SKCanvas canvas, SKRect reel)
    {
        base.DrawReel(canvas, reel);
        // Painted after the base so that it lies on the reel's ground. An opacity of 0c, 12 of
        // 255, keeps it fainter than the symbols.
        Ornament.Repeat(canvas, "fleur-de-lys", reel, 58, SKColor.Parse("#0cfff0d0"));
    }

    public override void DrawSign(SKCanvas canvas, SKRect box)
    {
        Plaque.DrawDark(canvas, box, Cuts.Stepped(14), Material.Gold, 7, Velvet);
        // The same stepped outline as the plaque, 4 units further in, so that the lamps follow its
        // corners.
        using var line = Cuts.Stepped(14)(box.Shrink(4));
        foreach (var (place, _) in Shapes.Along(line, 27))
        {
            Lamp.Draw(canvas, place, 4.6f, isLit: true);
        }
    }

    /// <summary>Shells of brass with a lamp in each, which throw their light upwards.</summary>
    public static void DrawFootlights(SKCanvas canvas, SKRect boards)
    {
        const float step = 64;
        // At least three lamps. Boards 1000 wide give 15, and Split then widens the step from 64
        // to about 66.7 to fill the width.
        int count = Math.Max(3, (int)(boards.Width / step));
        foreach (var place in boards.Split(count))
        {
            var foot = new SKPoint(place.MidX, boards.Top + 18);
            Rays.DrawGlow(canvas, new SKPoint(foot.X, foot.Y - 12), 30, SKColor.Parse("#b0ffd880"));
            for (int rib = 0; rib < 5; rib++)
            {
                // Five ribs fan out from a foot 14 units wide (5 times 2.8) to a rim 40 wide (5
                // times 8), both centred on the lamp.
                float left = foot.X - 20 + rib * 8;
                // Path data needs a point in its fractions; a culture that writes a comma would
                // break the outline.
                using var shell = Shapes.FromSvg(FormattableString.Invariant(
                    $"M{foot.X - 7 + rib * 2.8f} {foot.Y + 6}L{left} {foot.Y - 8}Q{left + 4} {foot.Y - 17} {left + 8} {foot.Y - 8}L{foot.X - 4.2f + rib * 2.8f} {foot.Y + 6}Z"));
                Piece.Draw(canvas, shell, Material.Gold, 2);
            }
        }
    }

    private static void DrawPilaster(SKCanvas canvas, SKRect box)
    {
        Piece.Draw(canvas, box, Plaster, 5, 3);
        using var groove = Paints.Stroke(SKColor.Parse("#907c5844"), 2.4f);
        using var light = Paints.Stroke(SKColor.Parse("#b0fffaf0"), 1.4f);
        foreach (float share in (float[])[.3f, .5f, .7f])
        {
            float x = box.Left + box.Width * share;
            canvas.DrawLine(x, box.Top + 16, x, box.Bottom - 34, groove);
            canvas.DrawLine(x + 2, box.Top + 16, x + 2, box.Bottom - 34, light);
        }
        Piece.Draw(canvas, Shapes.Box(box.MidX, box.Bottom - 14, box.Width + 10, 24), Plaster, 5, 3);
        Piece.Draw(canvas, Shapes.Box(box.MidX, box.Bottom - 29, box.Width + 4, 7), Material.Gold, 3, 3);
    }
}
