/*
 * Gathers the materials, lettering and colours that the bingo pictures share, and draws the two
 * surfaces used for panels and signs. Word and Columns belong together: the same index gives a
 * letter and its colour. Both drawing methods build a plaque first and then set metal details on
 * its edge.
 */
using Rovav.Content.Art;
using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Bingo;

/// <summary>The hall's stuff: honey oak, brass and green felt, and a colour for each column of the card.</summary>
internal static class BingoStyle
{
    /// <summary>
    /// BallArt and BingoClips centre the word on index 2, so their layouts count on five letters.
    /// </summary>
    public const string Word = "BINGO";

    /// <summary>
    /// Tones run from darkest to lightest, as in the other materials below.
    /// </summary>
    public static readonly Material Oak =
        Material.Matte(Grain.Wood, "#2c1204", "#5e2c0c", "#94501a", "#c47a2c", "#e4a650", "#f8d490");

    public static readonly Material Walnut =
        Material.Matte(Grain.Wood, "#140602", "#2e1206", "#4c220c", "#6c3614", "#905024", "#c08048");

    public static readonly Material Felt =
        Material.Enamel("#02160e", "#06301e", "#0a4c30", "#127046", "#249a62", "#70d09c");

    public static readonly Material Cocoa =
        Material.Enamel("#140602", "#2a1006", "#46200c", "#683414", "#8c5024", "#c08048");

    /// <summary>
    /// One colour for each letter of Word, in the same order; the hall's pennants use the list too.
    /// </summary>
    public static readonly IReadOnlyList<Material> Columns =
        [Material.Sapphire, Material.Ruby, Material.Amber, Material.Emerald, Material.Violet];

    public static readonly Lettering Heading =
        new(Fonts.TitanOne, new SolidStyle(Material.PolishedGold) { Bevel = 7, OutlineWidth = 8, Depth = 8 });

    public static readonly Lettering Script = new(
        Fonts.Lobster,
        new SolidStyle(Material.Cream) { Bevel = 5, Rim = Material.Ruby, RimWidth = 8, OutlineWidth = 4, Depth = 8 })
    {
        Spacing = .03f,
    };

    public static readonly TextStyle Ink = new(TextStyle.House, 46) { Color = "#43280c" };

    public static readonly TextStyle Cream = TextStyle.Button with { Bottom = "#ffe9b8", OutlineColor = "#2c1204" };

    /// <summary>A field of felt in a frame of oak, with a brass line between them and a rivet in each corner.</summary>
    public static void DrawPanel(SKCanvas canvas, SKRect box, float frame = 20)
    {
        // The felt is what remains inside the oak: a box of 400 by 300 with the default frame
        // leaves 360 by 260.
        var field = box.Shrink(frame);
        Plaque.Draw(canvas, box, Cuts.Round(frame * 1.6f), Oak, frame, () =>
        {
            using var felt = Paints.RadialGradient(
                box.Center(), Math.Max(box.Width, box.Height) * .62f, Felt.ColorAt(.5f), Felt.ColorAt(.34f),
                Felt.ColorAt(.1f));
            canvas.DrawPaint(felt);
            Ornament.Repeat(canvas, "clover", field, 64, SKColors.Black.Fade(.1f));
        });
        // A negative shrink grows the field by 2 on each side, so the brass lies over the seam
        // between oak and felt.
        using var line = Shapes.Border(field.Shrink(-2), frame * 1.6f, 4);
        Piece.Draw(canvas, line, Material.Gold, 2);
        // Set in by .95 of the frame, 19 by default, so the rivets sit close to the brass line's
        // corners.
        foreach (var corner in box.Shrink(frame * .95f).Corners())
        {
            Piece.DrawBall(canvas, corner, frame * .27f, Material.Gold);
        }
    }

    /// <summary>A sign with lamps around it, for a panel's heading.</summary>
    public static void DrawSign(SKCanvas canvas, SKRect box, string heading)
    {
        Plaque.Draw(canvas, box, Cuts.Pill, Material.Gold, 11,
            () => Plaque.FillWithRays(canvas, box, Material.Lacquer));
        // Half of the plaque's edge of 11, which puts the lamps along the middle of the gold band.
        using var rim = Cuts.Pill(box.Shrink(5.5f));
        foreach (var (place, _) in Shapes.Along(rim, 27))
        {
            Lamp.Draw(canvas, place, 4, isLit: true);
        }
        // Taking the height off the width keeps the words clear of the round ends: a sign of 400
        // by 80 leaves 320.
        Heading.Draw(canvas, heading, Shapes.Box(box.MidX, box.MidY - 2, box.Width - box.Height, box.Height * .42f));
    }
}
