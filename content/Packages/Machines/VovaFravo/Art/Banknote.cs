/*
 * Draws a slot cabinet in the style of an engraved banknote by overriding the drawing steps of
 * Cabinet. The frame, reels, field, signs, tiles and medallions share the ink given to the
 * constructor, the trim and the patterns of Engraving. Signs and plates both go through
 * DrawEngraved, so they change together. Order matters within each method, as later shapes cover
 * earlier ones.
 */
using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Machines.VovaFravo;

/// <summary>
/// A cabinet like a large banknote: an engraved border with seals at its corners, between two towers of coins.
/// </summary>
internal sealed record Banknote(Material Ink) : Cabinet(Material.Gold, Ink)
{
    /// <summary>
    /// Width of the engraved border. The towers, bands, trims and seals in DrawFrame are all placed
    /// from it.
    /// </summary>
    private const float Border = 20;

    /// <summary>The colour of the lines on the reels.</summary>
    public SKColor Tint { get; init; } = SKColor.Parse("#301a7a4e");

    /// <summary>
    /// Leaves room for the towers, which stand 21 off the window and are 56 wide, 77 in all.
    /// </summary>
    public override SKSize Reach => new(80, 44);

    public override Cut Cut => Cuts.Notched(9);

    public override void DrawFrame(SKCanvas canvas, SKRect window)
    {
        // The towers come first, so that the seals, which reach 14 + 25 = 39 out, lie over their
        // inner edges.
        foreach (var (side, flank) in window.Flanks(56, Border + 1).Index())
        {
            var tower = flank with { Top = flank.Top + 46, Bottom = flank.Bottom + Border + 8 };
            Money.DrawTower(canvas, tower, Material.Gold, side);
            Money.DrawDiamond(canvas, Shapes.Box(tower.MidX, tower.Top - 6, 52, 52),
                side == 0 ? Money.Azure : Money.Topaz);
        }

        using var border = Shapes.Border(window.Shrink(-Border), 2, Border);
        using var ground = Paints.Fill(Ink.ColorAt(.24f));
        // The two trims cover the edges of the ground: this one starts 2 outside it, the inner one
        // 3 outside the window.
        using var outer = Shapes.Border(window.Shrink(-Border - 2), 3, 4);
        using var inner = Shapes.Border(window.Shrink(-3), 1, 4);
        Shadow.Draw(canvas, border, 4);
        canvas.DrawPath(border, ground);
        // The side bands are 15 wide and 3 off the window, which centres them roughly in the 20 of
        // the border.
        foreach (var strip in (SKRect[])[.. window.Flanks(Border - 5, 3), window.Above(Border), window.Below(Border)])
        {
            Engraving.DrawBand(canvas, strip, Ink.ColorAt(.82f));
        }
        Piece.Draw(canvas, outer, Trim, 2);
        Piece.Draw(canvas, inner, Trim, 2);
        // Drawn last, to hide the places where the bands meet. The corners lie 14 outside the
        // window, within the border.
        foreach (var corner in window.Shrink(-Border + 6).Corners())
        {
            Engraving.DrawSeal(canvas, corner, 25, Material.Ruby);
            CoinArt.Draw(canvas, corner, 11);
        }
    }

    public override void DrawReel(SKCanvas canvas, SKRect reel)
    {
        // The base paints the reel's ground and has to go first, or it would cover the waves.
        base.DrawReel(canvas, reel);
        Engraving.DrawWaves(canvas, reel, Tint);
    }

    public override void DrawField(SKCanvas canvas, SKRect field)
    {
        base.DrawField(canvas, field);
        // Taken from the longer side: a field 600 wide gets a radius of 330, so the rosette runs
        // 30 past both ends.
        float radius = Math.Max(field.Width, field.Height) * .55f;
        Engraving.DrawRosette(canvas, field.Center(), radius, Ink.ColorAt(.66f).Fade(.2f), 28, 1.1f);
    }

    public override void DrawSign(SKCanvas canvas, SKRect box)
    {
        // Sticks out 54 on both sides and 16 below. The plate is drawn over it and leaves just the
        // ends and the lower edge in view.
        var ribbon = new SKRect(box.Left - 54, box.Top + box.Height * .16f, box.Right + 54, box.Bottom + 16);
        Ribbon.Draw(canvas, ribbon, Material.Ruby);
        DrawEngraved(canvas, box, Ink, 5);
    }

    public override void DrawPlate(SKCanvas canvas, SKRect box, Material color) => DrawEngraved(canvas, box, color, 4);

    public override void DrawTile(SKCanvas canvas, SKRect box, Material color, Action picture) =>
        Plaque.Draw(canvas, box, Cuts.Notched(15), Trim, 7, () =>
        {
            using var ground = Paints.RadialGradient(
                box.Center(), box.Height * .62f, color.ColorAt(.62f), color.ColorAt(.38f), color.ColorAt(.14f));
            canvas.DrawRect(box, ground);
            Engraving.DrawRosette(canvas, box.Center(), box.Height * .6f, color.ColorAt(.86f).Fade(.45f), 14, 1.4f);
            // Runs after the ground and the rosette, so the symbol lies on top of them.
            picture();
        });

    public override void DrawMedallion(SKCanvas canvas, SKPoint center, float radius, Material color) =>
        Engraving.DrawSeal(canvas, center, radius * 1.06f, color);

    private void DrawEngraved(SKCanvas canvas, SKRect box, Material color, float border) =>
        Plaque.Draw(canvas, box, Cut, Trim, border, () =>
        {
            using var ground = Paints.VerticalGradient(
                box.Top, box.Bottom, color.ColorAt(.36f), color.ColorAt(.17f), color.ColorAt(.1f));
            canvas.DrawRect(box, ground);
            Engraving.DrawWaves(canvas, box, color.ColorAt(.7f).Fade(.16f), 6);
        });
}
