/*
 * Paints the backgrounds of the collection's pages: the book shelf, the open album, the panelling,
 * the counter and the curtained stage. The rooms start with DrawWall and then add wood and cloth
 * from back to front, so the order of the calls decides what covers what. They are laid out from
 * the canvas's origin and run past its edges by 10 or more, which keeps ends and rims out of
 * sight. Band gives the shelf its curve.
 */
using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Collection;

/// <summary>The rooms behind the collection's pages.</summary>
internal static class StudyArt
{
    /// <summary>Where the books stand in the middle of the screen, from its top.</summary>
    public const float ShelfTop = 486;

    /// <summary>How far the shelf sinks towards the screen's edges. The game lowers the books as far.</summary>
    private const float ShelfDrop = 68;

    /// <summary>
    /// There is one bay for each name, so more names make narrower bays while the icons stay 88
    /// wide. In a room 1280 wide, ten names get 128 each.
    /// </summary>
    private static readonly string[] Curios =
    [
        "amphora", "hourglass-done", "globe-showing-americas", "owl", "spiral-shell", "candle", "telescope",
        "potted-plant", "crystal-ball", "mantelpiece-clock",
    ];

    /// <summary>Damask, dark towards the corners.</summary>
    public static void DrawWall(SKCanvas canvas, SKRect box, Material cloth)
    {
        CollectionStyle.FillWithDamask(canvas, box, cloth, 96);
        // Only the size is passed on, so the lights are laid out from the origin. The seed of 4 is
        // fixed, which gives every wall the same pattern of lights.
        new Scenery(canvas, box.Size).Glow(.5f, .4f, .7f, "#30ffc880").Bokeh(14, 4, "#ffc870").Vignette("#a0000000");
    }

    public static void DrawShelf(SKCanvas canvas, SKRect box)
    {
        DrawWall(canvas, box, CollectionStyle.Peacock);
        // The back shelf is drawn inside both layers, so curios and board are blurred and tinted
        // as one and look further away than the books' shelf.
        Layers.Blurred(canvas, 2.4f, () => Layers.Tinted(canvas, SKColor.Parse("#7004242e"), () =>
        {
            foreach (var (index, bay) in new SKRect(0, 100, box.Width, 196).Split(Curios.Length).Index())
            {
                // The icons reach from 108 to 196 and the board starts at 192. It is drawn after
                // them and covers their lowest 4, so they seem to stand on it.
                Motif.Icon(Curios[index]).Draw(canvas, Shapes.Box(bay.MidX, bay.MidY + 4, 88, 88));
            }
            Piece.Draw(canvas, new SKRect(-10, 192, box.Width + 10, 210), CollectionStyle.Mahogany);
        }));
        // Band draws a quadratic curve whose ends lie ShelfDrop below ShelfTop and whose control
        // point lies as far above it. Halfway, the curve is at (554 + 2 * 418 + 554) / 4 = 486,
        // exactly ShelfTop, and the shelf sinks by 68 towards the sides. Its numbers are formatted
        // invariantly because a decimal comma would break the path.
        using var front = Band(box, 0, box.Height);
        // Planks are straight, so the clip gives them the curved upper edge. They start at
        // ShelfTop because that is the curve's highest point.
        Layers.Clipped(canvas, front, () =>
        {
            Walls.DrawPlanks(canvas, new SKRect(-10, ShelfTop, box.Width + 10, box.Bottom + 10), 80,
                CollectionStyle.Mahogany.Darker(.16f), true);
            using var shade =
                Paints.VerticalGradient(ShelfTop, box.Bottom, SKColors.Black.Fade(.55f), SKColors.Black.Fade(.15f));
            canvas.DrawPaint(shade);
        });
        // The board starts 8 above the clip's edge and hides it. All three strips come from the
        // same curve and so stay parallel; the lower gold one reaches 3 past the board.
        using var board = Band(box, -8, 58);
        using var upper = Band(box, 4, 9);
        using var lower = Band(box, 54, 61);
        Piece.Draw(canvas, board, CollectionStyle.Mahogany.Darker(-.1f), 9);
        Piece.Draw(canvas, upper, Material.Gold, 2);
        Piece.Draw(canvas, lower, Material.Gold, 3);
        DrawBeam(canvas, new SKRect(-10, -10, box.Width + 10, 92));
    }

    /// <summary>An album that lies open.</summary>
    public static void DrawSpread(SKCanvas canvas, SKRect box)
    {
        DrawWall(canvas, box, CollectionStyle.Peacock);
        var cover = new SKRect(86, 92, box.Width - 86, 668);
        Piece.Draw(canvas, cover, CollectionStyle.Wine.WithGrain(Grain.Pebbled), 8, 16);
        // Counts down so that the lowest sheet is drawn first. Each deeper sheet is 6 wider at
        // both sides and 3 longer: sheet 3 starts at 102 and ends at 657, sheet 0 at 120 and 648,
        // which shows as a stack of edges. Only sheet 0, on top, gets the parchment, the line and
        // the fold.
        for (int sheet = 3; sheet >= 0; sheet--)
        {
            var paper = new SKRect(cover.Left + 34 - sheet * 6, cover.Top + 12, cover.Right - 34 + sheet * 6,
                cover.Bottom - 20 + sheet * 3);
            Piece.Draw(canvas, paper, Material.Cream, 1.5f, 6);
            if (sheet == 0)
            {
                CollectionStyle.FillWithParchment(canvas, paper.Shrink(2));
                using var line = Cuts.Notched(12)(paper.Shrink(12));
                using var ink = Paints.Stroke(SKColor.Parse("#90805020"), 2);
                using var fold = Paints.Soft(SKColor.Parse("#70603810"), 14);
                canvas.DrawPath(line, ink);
                canvas.DrawRect(Shapes.Box(paper.MidX, paper.MidY, 26, paper.Height - 20), fold);
            }
        }
    }

    /// <summary>Planks between two posts, both sides alike.</summary>
    public static void DrawPanelling(SKCanvas canvas, SKRect box)
    {
        var post = CollectionStyle.Mahogany.Darker(.08f);
        Walls.DrawPlanks(canvas, new SKRect(box.Left, -10, box.Right, box.Bottom + 10), 34, post.Darker(.1f));
        // Posts 32 wide, centred 16 from the sides, end flush with the box.
        foreach (float x in (ReadOnlySpan<float>)[box.Left + 16, box.Right - 16])
        {
            Piece.Draw(canvas, Shapes.Box(x, box.MidY, 32, box.Height + 20), post, 8);
            Piece.Draw(canvas, Shapes.Box(x, box.MidY, 7, box.Height + 20), Material.Gold, 3);
        }
    }

    /// <summary>A wall with a beam at the top and one at the bottom, for a page's buttons.</summary>
    public static void DrawCounter(SKCanvas canvas, SKRect box, Material cloth, float bottomBeam)
    {
        DrawWall(canvas, box, cloth);
        DrawBeam(canvas, new SKRect(-10, -10, box.Width + 10, 84));
        // bottomBeam is the part that shows above the screen's lower edge; the beam goes on for
        // another 10 below it.
        DrawBeam(canvas, new SKRect(-10, box.Bottom - bottomBeam, box.Width + 10, box.Bottom + 10));
    }

    /// <summary>A niche with curtains, for the wheel and the top machine.</summary>
    public static void DrawStage(SKCanvas canvas, SKRect box, Material wall, Material curtains)
    {
        DrawWall(canvas, box, wall);
        new Scenery(canvas, box.Size).Beams(.5f, .5f, 22, "#10ffe0a0");
        Walls.DrawPlanks(canvas, new SKRect(-10, box.Bottom - 90, box.Width + 10, box.Bottom + 10), 26,
            CollectionStyle.Mahogany.Darker(.1f));
        // Curtains hang in front of wall and floor, and both sides reach 230 into the room. They
        // end 60 below the floor's upper edge, so no wall shows under them. The swags come last
        // and cover the curtains' tops.
        Drapes.DrawGathered(canvas, new SKRect(-20, -10, 230, box.Bottom - 30), -1, curtains, Material.Gold);
        Drapes.DrawGathered(
            canvas, new SKRect(box.Right - 230, -10, box.Right + 20, box.Bottom - 30), 1, curtains, Material.Gold);
        Drapes.DrawSwags(canvas, new SKRect(-10, -14, box.Right + 10, 62), 7, curtains, Material.Gold);
    }

    /// <summary>
    /// Both edges get a gold line, but in a room the outer one falls off the screen: for a beam
    /// from -10 it lies between -11.5 and -4.5. So the same method serves the top and the bottom.
    /// </summary>
    private static void DrawBeam(SKCanvas canvas, SKRect beam)
    {
        Piece.Draw(canvas, beam, CollectionStyle.Mahogany, 8);
        Piece.Draw(canvas, Shapes.Box(beam.MidX, beam.Top + 2, beam.Width, 7), Material.Gold, 3);
        Piece.Draw(canvas, Shapes.Box(beam.MidX, beam.Bottom - 2, beam.Width, 7), Material.Gold, 3);
    }

    /// <summary>A strip that follows the shelf's curve, between two distances below it.</summary>
    private static SKPath Band(SKRect box, float from, float to) => Shapes.FromSvg(FormattableString.Invariant(
        $"M-8 {ShelfTop + ShelfDrop + from}Q{box.MidX} {ShelfTop - ShelfDrop + from} {box.Right + 8} {ShelfTop + ShelfDrop + from}")
        + FormattableString.Invariant(
            $"V{ShelfTop + ShelfDrop + to}Q{box.MidX} {ShelfTop - ShelfDrop + to} -8 {ShelfTop + ShelfDrop + to}Z"));
}
