using Rovav.Content.Art;
using Rovav.Content.Kit;

namespace Rovav.Content.Packages.MonthCard;

/// <summary>The look of Thirty Mornings, in its popup and in the shop.</summary>
internal static class Morning
{
    public static readonly Lettering Title =
        new(Fonts.Lobster,
            new SolidStyle(Material.Cream) { Bevel = 5, OutlineWidth = 8, Depth = 4 }) { IsMixedCase = true };

    /// <summary>A sun that rises over hills; it fills the clip.</summary>
    public static void DrawSunrise(SKCanvas canvas, SKRect box)
    {
        canvas.Save();
        canvas.Translate(box.Location);
        new Scenery(canvas, box.Size)
            .Sky("#3a2a8a", "#d0508a", "#ff9a4a", "#ffe08a")
            .Beams(.5f, .86f, 22, "#38fff0b0")
            .Glow(.5f, .86f, .7f, "#b0ffd070")
            .Sun(.5f, .9f, .2f, "#fff4c0")
            .Hills(.84f, .1f, 4, "#a8406a", "#5a1c50")
            .Hills(.93f, .07f, 9, "#5a1c50", "#2a0c34");
        canvas.Restore();
    }

    /// <summary>A tear-off calendar's leaf, blank below its heading.</summary>
    public static void DrawLeaf(SKCanvas canvas, SKRect box, string heading)
    {
        float band = box.Height * .3f, corner = box.Width * .09f;
        Piece.Draw(canvas, box, Material.Cream, box.Width * .03f, corner);
        Piece.Draw(canvas, box with { Bottom = box.Top + band }, Material.Ruby, box.Width * .03f, corner);
        HouseStyle.WhiteText.Draw(canvas, heading,
            Shapes.Box(box.MidX, box.Top + band * .6f, box.Width * .8f, band * .4f));
        foreach (float side in (float[])[-.28f, .28f])
        {
            var ring = Shapes.Box(box.MidX + side * box.Width, box.Top, box.Width * .06f, band * .56f);
            Piece.Draw(canvas, ring, Material.Gold, ring.Width / 2, ring.Width / 2);
        }
    }

    /// <summary>A pyramid of coins that stands on the box's lower edge and is as wide as it.</summary>
    public static void DrawHeap(SKCanvas canvas, SKRect box, int rows)
    {
        float step = box.Width / (rows + .5f), radius = step * .72f, rise = (box.Height - 2 * radius) / (rows - 1);
        for (int count = 1; count <= rows; count++)
        {
            for (int coin = 0; coin < count; coin++)
            {
                CoinArt.Draw(canvas,
                    new SKPoint(box.MidX + (coin - (count - 1) / 2f) * step, box.Top + radius + (count - 1) * rise),
                    radius);
            }
        }
    }
}
