/*
 * Defines the materials, letterings and text styles that the collection's art shares, and the few
 * surfaces built from them. DrawCase and DrawSheet differ only in the fill they hand to
 * DrawFramed, which adds the wood and the brass. The fills can also be used alone, as the cards
 * and walls do with the damask.
 */
using Rovav.Content.Art;
using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Collection;

/// <summary>The stuff of a collector's study: mahogany, brass, parchment and peacock-blue damask.</summary>
internal static class CollectionStyle
{
    public static readonly Material Mahogany =
        Material.Matte(Grain.Wood, "#160403", "#380c08", "#5c1a10", "#82301a", "#a8502c", "#d88c58");

    /// <summary>
    /// The six colours run from dark to light, as for the other enamels and the mahogany.
    /// FillWithDamask counts on that order when it picks tones by a share from 0 to 1.
    /// </summary>
    public static readonly Material Peacock =
        Material.Enamel("#010f16", "#04242e", "#08404c", "#10626c", "#2a9098", "#80d4d0");
    public static readonly Material Wine =
        Material.Enamel("#16020c", "#34061c", "#580c30", "#841a46", "#b43c68", "#e890ac");
    public static readonly Material Plum =
        Material.Enamel("#0c0420", "#1e0c44", "#361a6c", "#54309c", "#8058cc", "#c0a4f4");

    public static readonly Lettering Heading =
        new(Fonts.CinzelDecorative,
            new SolidStyle(Material.PolishedGold) { Bevel = 6, OutlineWidth = 8, Depth = 6 }) { Spacing = .07f };

    public static readonly Lettering Script =
        new(Fonts.BerkshireSwash, new SolidStyle(Material.Cream) { Bevel = 5, OutlineWidth = 9, Depth = 4 });

    public static readonly TextStyle Ivory = TextStyle.Button with { Bottom = "#ffecc4", OutlineColor = "#1c0806" };
    public static readonly TextStyle Ink = new(TextStyle.House, 30) { Color = "#4a2a10" };

    /// <summary>Cloth with a woven pattern, lit in its middle.</summary>
    public static void FillWithDamask(SKCanvas canvas, SKRect box, Material cloth, float spacing = 72)
    {
        // The radius is .66 of the longer side. On a card's picture of 156 by 176 that is 116,
        // while the corners are 118 away, so the darkest tone is reached just there.
        using var ground = Paints.RadialGradient(
            box.Center(), Math.Max(box.Width, box.Height) * .66f, cloth.ColorAt(.46f), cloth.ColorAt(.3f),
            cloth.ColorAt(.1f));
        canvas.DrawRect(box, ground);
        Ornament.Repeat(canvas, "fleur-de-lys", box, spacing, cloth.ColorAt(.8f).Fade(.08f));
    }

    /// <summary>A show case: cloth in a frame of mahogany, with a brass line and brass corners.</summary>
    public static void DrawCase(SKCanvas canvas, SKRect box, Material cloth) =>
        DrawFramed(canvas, box, () => FillWithDamask(canvas, box, cloth));

    /// <summary>The same frame around a sheet of parchment.</summary>
    public static void DrawSheet(SKCanvas canvas, SKRect box) =>
        DrawFramed(canvas, box, () => FillWithParchment(canvas, box));

    public static void FillWithParchment(SKCanvas canvas, SKRect box)
    {
        using var paper = Paints.RadialGradient(
            box.Center(), box.Width * .7f, SKColor.Parse("#fdf2d4"), SKColor.Parse("#f2dfb0"),
            SKColor.Parse("#cfaa70"));
        canvas.DrawRect(box, paper);
    }

    /// <summary>A brass-edged label with a heading.</summary>
    public static void DrawSign(SKCanvas canvas, SKRect box, string heading)
    {
        Plaque.DrawDark(canvas, box, Cuts.Notched(box.Height * .2f), Material.Gold, 7, Wine);
        Heading.DrawByInk(canvas, heading.ToLowerInvariant(),
            Shapes.Box(box.MidX, box.MidY, box.Width - box.Height, box.Height * .46f));
    }

    private static void DrawFramed(SKCanvas canvas, SKRect box, Action fill)
    {
        // The brass line is placed from this width and follows the seam between wood and filling.
        // The corners' 15 and 19 are numbers of their own and have to be adjusted by hand if the
        // frame changes.
        const float frame = 20;
        Plaque.Draw(canvas, box, Cuts.Round(14), Mahogany, frame, fill);
        // Drawn after the plaque, so that the filling can't cover the brass.
        using var line = Shapes.Border(box.Shrink(frame - 2), 12, 4);
        Piece.Draw(canvas, line, Material.Gold, 2);
        foreach (var corner in box.Shrink(15).Corners())
        {
            using var fitting = Cuts.Notched(8)(Shapes.Square(corner, 19));
            Piece.Draw(canvas, fitting, Material.Gold, 5);
            Piece.DrawBall(canvas, corner, 6.5f, Peacock.Darker(-.2f));
        }
    }
}
