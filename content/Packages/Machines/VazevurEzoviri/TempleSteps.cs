/*
 * Draws the cabinet around the reels in the machine's festive style by overriding the drawing
 * methods of Cabinet. Gold is passed to the base as the trim and comes back here as Trim, while
 * the field's material is left to the caller. The ornaments come from Festival, and parts are
 * placed relative to the window or sign box and painted from back to front.
 */
using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Machines.VazevurEzoviri;

/// <summary>A lacquered gateway at the head of stone steps, with strings of lanterns down its posts.</summary>
internal sealed record TempleSteps(Material Field) : Cabinet(Material.Gold, Field)
{
    public override SKSize Reach => new(70, 84);

    public override Cut Cut => Cuts.Stepped(7);

    public override void DrawFrame(SKCanvas canvas, SKRect window)
    {
        // Counts down so that the lowest and darkest step is painted first and the higher ones lie
        // over it. Their tops are 38, 18 and -2 below the window's edge, so the highest tucks
        // slightly under it.
        for (int step = 3; step > 0; step--)
        {
            var tread = window.Below(step * 20, 14 + step * 16) with { Top = window.Bottom + step * 20 - 22 };
            Piece.Draw(canvas, tread, Material.Sandstone.Darker(step * .05f), 3);
        }
        foreach (var post in window.Flanks(20))
        {
            Posts.DrawBanded(canvas, post, Festival.Vermilion.Darker(.1f), Trim, .02f, .98f);
        }
        var beam = window.Above(22, 40);
        Piece.Draw(canvas, beam, Festival.Vermilion.Darker(.1f), 4, 4);
        // The division drops the remainder: a beam 374 wide gets 11 coins.
        foreach (var cell in beam.Shrink(4).Split((int)(beam.Width / 34)))
        {
            Festival.DrawCash(canvas, cell.Center(), 7);
        }
        // A negative shrink grows the window by 3. The border follows the posts and the beam so
        // that it covers their inner edges.
        using var edge = Shapes.Border(window.Shrink(-3), 2, 4);
        Piece.Draw(canvas, edge, Trim, 2);

        // A second pass over the same posts, because the lanterns have to lie above the border.
        foreach (var post in window.Flanks(20))
        {
            // One lantern for each full 42 of height, so a post of 420 carries ten.
            foreach (var (index, place) in post.Split(1, (int)(post.Height / 42)).Index())
            {
                Festival.DrawHangingLantern(
                    canvas, Shapes.Box(place.MidX, place.MidY - 4, 21, 19),
                    index % 2 == 0 ? Festival.Vermilion : Material.Amber);
            }
        }
    }

    /// <summary>Silk with a pattern of lanterns.</summary>
    public override void DrawField(SKCanvas canvas, SKRect field)
    {
        base.DrawField(canvas, field);
        Ornament.Repeat(canvas, "asian-lantern", field, 84, Trim.ColorAt(.7f).Fade(.07f));
    }

    /// <summary>A board under a small tiled roof.</summary>
    public override void DrawSign(SKCanvas canvas, SKRect box)
    {
        Plaque.DrawDark(canvas, box, Cut, Trim, 5, Festival.Vermilion);
        // Painted after the board to cover its upper edge, from 25 above it to 9 below.
        Roofs.DrawSwept(
            canvas, new SKRect(box.Left - 54, box.Top - 25, box.Right + 54, box.Top + 9), Festival.Teal, Trim);
        // The lanterns hang under the eaves: they begin 9 below the board's top, where the roof
        // ends, and reach 49 sideways where the roof reaches 54.
        foreach (float x in (float[])[box.Left - 28, box.Right + 28])
        {
            Festival.DrawHangingLantern(canvas, Shapes.Box(x, box.Top + 27, 42, 36), Festival.Vermilion);
        }
    }
}
