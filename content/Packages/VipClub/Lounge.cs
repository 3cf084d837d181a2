/*
 * Paints the surfaces of the club: the framed wall, the black panels, the signs and the table's
 * rows. The methods keep no state and draw into the box they are given, so ClubPanel can pass them
 * on as the drawings of its pictures.
 */
using Rovav.Content.Art;
using Rovav.Content.Kit;

namespace Rovav.Content.Packages.VipClub;

/// <summary>The club's look: buttoned leather, black lacquer and brass.</summary>
internal static class Lounge
{
    public static readonly Material Oxblood =
        Material.Enamel("#0c0104", "#20040a", "#3c0a14", "#5c1420", "#84283a", "#b85868");

    public static readonly Lettering Title =
        new(Fonts.CinzelDecorative, new SolidStyle(Material.PolishedGold) { Bevel = 6, OutlineWidth = 6, Depth = 4 });

    public static void DrawWall(SKCanvas canvas, SKRect box) =>
        Plaque.Draw(canvas, box, Cuts.Stepped(22), Material.Gold, 9, () =>
        {
            Walls.DrawQuilt(canvas, box, 76, Oxblood, Material.Brass);
            // DrawPaint covers the whole current clip, not just the box. The dusk comes after the
            // quilt to darken it towards the bottom, and before the glows so that it doesn't dim
            // them.
            using var dusk = Paints.VerticalGradient(box.Top, box.Bottom, SKColors.Black.Fade(0),
                SKColors.Black.Fade(.6f));
            canvas.DrawPaint(dusk);
            // The glows are centred on the top edge, so their lower halves fall on the wall. The
            // colour starts with its alpha.
            foreach (float share in (float[])[.2f, .8f])
            {
                Rays.DrawGlow(canvas, new SKPoint(box.Left + box.Width * share, box.Top), 230,
                    SKColor.Parse("#70ff9a50"));
            }
        });

    public static void DrawLacquer(SKCanvas canvas, SKRect box) =>
        Plaque.DrawDark(canvas, box, Cuts.Chamfered(14), Material.Brass, 3, Material.Ebony);

    /// <summary>The name between two laurel crowns.</summary>
    public static void DrawSign(SKCanvas canvas, SKRect box, string words)
    {
        Plaque.DrawDark(canvas, box, Cuts.Pointed(34), Material.Gold, 6, Material.Ebony);
        Ornament.DrawPair(
            canvas, "laurel-crown", Shapes.Box(box.Left + 70, box.MidY, 58, 52), box.MidX, Material.Gold);
        // On a sign 560 wide the words get 336, or 112 free at each end. The left crown reaches
        // from 41 to 99.
        Title.DrawByInk(canvas, words, Shapes.Box(box.MidX, box.MidY - 1, box.Width - 224, box.Height * .68f));
    }

    /// <summary>A row of the table, with a thin line between its columns.</summary>
    public static void DrawRow(SKCanvas canvas, SKRect box, Material color, IEnumerable<float> borders)
    {
        using var ground = Paints.VerticalGradient(box.Top, box.Bottom, color.ColorAt(.42f), color.ColorAt(.2f));
        using var line = Paints.Stroke(Material.Brass.ColorAt(.6f).Fade(.4f), 1);
        canvas.DrawRoundRect(box, 10, 10, ground);
        canvas.DrawRoundRect(box, 10, 10, line);
        // Borders are offsets from the box's middle, not from its left edge, so -305 in a box 1070
        // wide lies 230 from the left.
        foreach (float x in borders)
        {
            canvas.DrawLine(box.MidX + x, box.Top + 10, box.MidX + x, box.Bottom - 10, line);
        }
    }
}
