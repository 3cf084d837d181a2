/*
 * Draws the buttons, boards, lights and markers of the interface onto a canvas that the caller
 * owns. The methods keep no state between calls and don't depend on each other; each lays out its
 * parts from the size or bounds it is given and paints from back to front. Where one scales the
 * canvas or opens a layer, it restores the canvas before going on.
 */
using Rovav.Content.Kit;

namespace Rovav.Content.House;

/// <summary>Drawings of the interface that all screens share.</summary>
public static class InterfaceArt
{
    /// <summary>
    /// At size 100 the button has radius 44 around (50, 49), and the cross is 34 wide. The centre
    /// sits one unit high, which leaves more room below than above.
    /// </summary>
    public static void DrawClose(SKCanvas canvas, float size)
    {
        var center = new SKPoint(size / 2, size / 2 - 1);
        float radius = size * .44f;
        using var cross = Shapes.FromSvg(
            "M0 16L16 0L50 34L84 0L100 16L66 50L100 84L84 100L50 66L16 100L0 84L34 50Z",
            Shapes.Square(center, size * .17f));
        Button.Draw(canvas, Shapes.Square(center, radius), radius, Material.Ruby, Material.Gold);
        Solid.Draw(canvas, cross, new SolidStyle(Material.Pearl) { Bevel = 3, OutlineWidth = 2 });
    }

    /// <summary>
    /// The frame keeps 8 units free at the sides, 6 above and 12 below, so a size must be well
    /// beyond 16 by 18.
    /// </summary>
    public static void DrawBoard(SKCanvas canvas, SKSize size, BoardStyle style)
    {
        // The corner scrolls and the shadow reach a few units beyond the frame.
        var bounds = SKRect.Create(8, 6, size.Width - 16, size.Height - 18);
        Panel.Draw(canvas, bounds, style.Frame, style.Top, style.Bottom, style.Frame.Enamel.ColorAt(.75f).Fade(.25f));
    }

    /// <summary>A sliding knob in its bed.</summary>
    public static void DrawSwitch(SKCanvas canvas, SKRect bounds, bool isOn)
    {
        float radius = bounds.Height / 2;
        var knob = new SKPoint(isOn ? bounds.Right - radius : bounds.Left + radius, bounds.MidY);
        // The word takes the half that the knob leaves free. With bounds of 100 by 40, "ON" lies
        // from 8 to 54 and the knob from 60.8 to 99.2; "OFF" lies from 46 to 92 and the knob from
        // .8 to 39.2. Bounds narrower than about 2.2 times their height would bring the two
        // together.
        var word = SKRect.Create(isOn ? bounds.Left + radius * .4f : bounds.MidX - radius * .2f,
            bounds.MidY - radius * .34f, bounds.Width / 2 - radius * .2f, radius * .68f);
        Panel.DrawDisplay(canvas, bounds, radius, isOn ? Material.Emerald : Material.Silver, Material.Gold);
        HouseStyle.WhiteText.Draw(canvas, isOn ? "ON" : "OFF", word);
        Button.Draw(canvas, Shapes.Square(knob, radius * .96f), radius, isOn ? Material.Emerald : Material.Ruby,
            Material.Gold);
    }

    /// <summary>A red disc for a number.</summary>
    public static void DrawBadge(SKCanvas canvas, float size)
    {
        using var disc = Shapes.Circle(new SKPoint(size / 2, size / 2 - 1), size * .4f);
        Shadow.Draw(canvas, disc, 2);
        // Bevel and rim grow with the badge, while the outline stays at 1.5 units.
        Solid.Draw(canvas, disc,
            new SolidStyle(Material.Ruby)
            {
                Bevel = size * .12f, OutlineWidth = 1.5f, Rim = Material.Pearl, RimWidth = size * .05f,
            });
    }

    /// <summary>An icon on a soft light.</summary>
    public static void DrawEmblem(SKCanvas canvas, string icon, SKSize size)
    {
        var center = new SKPoint(size.Width / 2, size.Height / 2);
        // Light and icon are measured by the height alone, so a wider size adds empty room at the
        // sides.
        float half = size.Height / 2;
        Rays.Draw(canvas, center, half, 12, new SKColor(0xff, 0xe0, 0x90, 0x60), softness: 2);
        Rays.DrawGlow(canvas, center, half, new SKColor(0xff, 0xe0, 0x90, 0x90));
        Sticker.DrawIcon(canvas, icon, Shapes.Square(center, half * .82f), new SKColor(0xff, 0xcf, 0x5a));
    }

    /// <summary>A low heap of coins, brighter in the middle.</summary>
    public static void DrawCoinHeap(SKCanvas canvas, SKSize size)
    {
        var center = new SKPoint(size.Width / 2, size.Height * .5f);
        canvas.Save();
        // Widens the round glow to the proportions of the picture; the coins are drawn after
        // Restore and stay round.
        canvas.Scale(size.Width / size.Height, 1, center.X, center.Y);
        Rays.DrawGlow(canvas, center, size.Height * .5f, new SKColor(0xff, 0xd0, 0x60, 0xb0));
        canvas.Restore();
        (float Row, int Count)[] rows = [(-.2f, 3), (0, 6), (.2f, 7)];
        // The rows run from top to bottom, so that each lower one overlaps the one above it.
        foreach (var (row, count) in rows)
        {
            for (int i = 0; i < count; i++)
            {
                // Centres the row: 3 coins stand at -1, 0 and 1 steps, 6 at -2.5 to 2.5. The sag
                // then lowers the outer coins, at most by .035 of the height for the row of 7.
                float x = (i - (count - 1) / 2f) * size.Width * .118f;
                float sag = MathF.Abs(x) / size.Width * size.Height * .1f;
                CoinArt.Draw(canvas, new SKPoint(center.X + x, center.Y + row * size.Height + sag), size.Height * .18f);
            }
        }
    }

    /// <summary>A ring of beads that fade out behind the first one.</summary>
    public static void DrawSpinner(SKCanvas canvas, float size)
    {
        const int beads = 10;
        var center = new SKPoint(size / 2, size / 2);
        for (int i = 0; i < beads; i++)
        {
            // Runs from .1 for the first bead to 1 for the last, which is therefore the largest
            // and the most opaque.
            float share = (i + 1f) / beads;
            var place = center.Around(size * .38f, i * MathF.Tau / beads);
            using var bead = Shapes.Circle(place, size * (.03f + .055f * share));
            using var layer = Paints.Fill(SKColors.White.Fade(share));
            // A layer for each bead fades its body and outline as one piece.
            canvas.SaveLayer(layer);
            Solid.Draw(canvas, bead, new SolidStyle(Material.Gold) { Bevel = size * .05f, OutlineWidth = 1.5f });
            canvas.Restore();
        }
    }

    /// <summary>The filling of a progress bar.</summary>
    public static void DrawProgress(SKCanvas canvas, SKSize size, Material material)
    {
        var bounds = SKRect.Create(1, 1, size.Width - 2, size.Height - 2);
        using var bar = Shapes.RoundRectangle(bounds, bounds.Height / 2);
        using var gloss = Paints.VerticalGradient(0, size.Height * .5f, SKColors.White.Fade(.55f),
            SKColors.White.Fade(.05f));
        Emboss.Draw(canvas, bar, material, size.Height * .3f);
        // Lies over the embossed bar, set in by 6 units at the sides; a bar of 12 units or less in
        // width leaves no room for it.
        canvas.DrawRoundRect(SKRect.Create(6, 3, size.Width - 12, size.Height * .4f), size.Height * .2f,
            size.Height * .2f, gloss);
    }

    /// <summary>Light on the glass over a display.</summary>
    public static void DrawShine(SKCanvas canvas, SKSize size)
    {
        float radius = size.Height * .22f;
        using var light = Paints.VerticalGradient(0, size.Height * .5f, SKColors.White.Fade(.4f),
            SKColors.White.Fade(.04f));
        // The radius is .22 of the height but the strip only .4 high, so Skia reduces it to .2 and
        // the ends become half circles.
        canvas.DrawRoundRect(SKRect.Create(radius, 4, size.Width - 2 * radius, size.Height * .4f), radius,
            radius, light);
    }

    /// <summary>A round burst of light behind a prize.</summary>
    public static void DrawRays(SKCanvas canvas, float size, Material color)
    {
        var center = new SKPoint(size / 2, size / 2);
        // The rays reach the edge of the picture, while the glow ends at .42 of the size.
        Rays.Draw(canvas, center, size / 2, 24, color.ColorAt(.75f).Fade(.7f), softness: 3);
        Rays.DrawGlow(canvas, center, size * .42f, color.ColorAt(.7f).Fade(.7f));
    }

    /// <summary>Laid over a button-shaped choice: a shade, or a bright ring.</summary>
    public static void DrawChoice(SKCanvas canvas, SKSize size, bool isChosen)
    {
        // Leaves 6 units at the sides, 4 above and 12 below. The ring needs them, as its stroke of
        // 7 reaches 3.5 beyond the bounds before it is softened.
        var bounds = SKRect.Create(6, 4, size.Width - 12, size.Height - 16);
        float radius = bounds.Height / 2;
        using var shade = Paints.Fill(SKColors.Black.Fade(.45f));
        using var light = Paints.Soften(Paints.Stroke(new SKColor(0xff, 0xf0, 0xa0), 7), 2);
        canvas.DrawRoundRect(bounds, radius, radius, isChosen ? light : shade);
    }
}
