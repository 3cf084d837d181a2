/*
 * Paints the machine's cabinet as a grill, replacing or extending the drawing steps of Cabinet.
 * Fire colours the coals, the vents, the grate's glow and the flames of the sign, so another Fire
 * changes the heat throughout, while Steel stays the same. Each step paints from back to front,
 * and much of the look rests on later pieces hiding the ends of earlier ones. DrawReel and
 * DrawField let the base paint first and then lay the grate on top.
 */
using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Machines.ZividazArezez;

/// <summary>A barrel grill of black iron over glowing coals, with strings of chillies at its sides.</summary>
internal sealed record Smoker(Material Fire, Material Trim, Material Field) : Cabinet(Trim, Field)
{
    public static readonly Material Steel = Material.Iron.Darker(.2f) with { Grain = null, Highlight = .25f };

    /// <summary>
    /// The width of the posts beside the window. The firebox, the trims, the feet and the string of
    /// chillies are all placed by it, so they move along when it changes.
    /// </summary>
    private const float Post = 28;

    public override SKSize Reach => new(76, 60);

    public override Cut Cut => Cuts.Chamfered(11);

    public override void DrawFrame(SKCanvas canvas, SKRect window)
    {
        var firebox = window.Below(40, Post);
        foreach (var post in window.Flanks(Post))
        {
            Tubes.DrawRivetedPlate(canvas, post, Steel);
            // The count comes from the full height and the space from the height less 80: a post
            // 680 high has 20 vents in 600, so 30 each, of which 18 remain after the gaps.
            foreach (var vent in SKRect.Inflate(post, -9, -40).Split(1, (int)(post.Height / 34)))
            {
                DrawVent(canvas, SKRect.Inflate(vent, 0, -6));
            }
        }
        Flames.DrawCoals(canvas, firebox, Fire, 17);
        // A bar stands at each bay's left edge, so the first is on the firebox's own edge. They
        // come after the coals, which glow between them.
        foreach (var bay in firebox.Split((int)(firebox.Width / 44)))
        {
            Piece.Draw(canvas, Shapes.Box(bay.Left, bay.MidY, 6, bay.Height), Steel, 3, 2);
        }
        // These trims cover the seams where the firebox, the posts and the window meet, so they
        // follow all three.
        Piece.Draw(canvas, firebox.Below(9, 8), Trim, 4);
        Piece.Draw(canvas, window.Below(7, Post + 8), Trim, 3.5f);
        Piece.Draw(canvas, window.Above(18, Post + 10), Trim, 8, 8);
        foreach (float x in (float[])[window.Left - Post / 2, window.Right + Post / 2])
        {
            Piece.Draw(canvas, Shapes.Box(x, firebox.MidY + 3, Post + 12, 52), Steel, 6, 8);
            Piece.DrawBall(canvas, new SKPoint(x, firebox.MidY), 9, Trim);
        }
        // Hung last and outside the right post, in front of the frame. It takes half the window's
        // height, and DrawString finds the number of chillies from that.
        Chillies.DrawString(canvas, new SKPoint(window.Right + Post + 8, window.Top - 6), window.Height * .5f);
    }

    /// <summary>The lid above the reels, with its bands, its vents and its chimney.</summary>
    public void DrawLid(SKCanvas canvas, SKRect window)
    {
        // The lid reaches 30 below the window's upper edge and covers the place of DrawFrame's top
        // bar, so whichever of the two is painted later shows there. It is no override: the caller
        // has to ask for it.
        var lid = new SKRect(window.Left - 14, window.Top - 98, window.Right + 14, window.Top + 30);
        var chimney = Shapes.Box(window.Right - 66, lid.Top - 6, 44, 60);
        // The chimney goes down 24 behind the lid, which is painted afterwards and hides its foot.
        Posts.Draw(canvas, chimney, Steel);
        Piece.Draw(canvas, chimney.Above(12, 10), Trim, 5);
        Piece.Draw(canvas, lid, Steel, 46, 62);
        foreach (float x in (float[])[window.Left + 180, window.Right - 130])
        {
            Tubes.DrawRivetedPlate(canvas, new SKRect(x - 13, lid.Top - 3, x + 13, window.Top), Trim);
        }
        for (int slot = 0; slot < 4; slot++)
        {
            // Each slot is 3 shorter than the one before, 40, 37, 34 and 31, about the same middle
            // line, to follow the lid's rounded corner.
            DrawVent(canvas, Shapes.Box(window.Right - 92 + slot * 22, window.Top - 46, 10, 40 - slot * 3));
        }
    }

    /// <summary>The bars of the grate, lit from below.</summary>
    public override void DrawReel(SKCanvas canvas, SKRect reel)
    {
        base.DrawReel(canvas, reel);
        DrawGrate(canvas, reel, 26);
    }

    public override void DrawField(SKCanvas canvas, SKRect field)
    {
        base.DrawField(canvas, field);
        DrawGrate(canvas, field, 40);
    }

    public override void DrawSign(SKCanvas canvas, SKRect box)
    {
        // Painted before the plaque, which hides the feet of the flames. There is one tongue for
        // each full 34 of width: a sign 340 wide has ten.
        Flames.Draw(
            canvas, new SKRect(box.Left - 26, box.Top - 28, box.Right + 26, box.MidY + 14), Fire, (int)(box.Width / 34),
                .3f, .2f);
        Plaque.DrawDark(canvas, box, Cuts.Pointed(24), Trim, 6, Material.Ebony);
        foreach (int side in (int[])[-1, 1])
        {
            Chillies.Of(side < 0 ? Chillies.Red : Chillies.Green).Turned(-side * 20)
                .Draw(canvas, Shapes.Box(box.MidX + side * (box.Width / 2 + 8), box.MidY + 4, 70, box.Height * 1.05f));
        }
    }

    /// <summary>A cast-iron pan, seen from above.</summary>
    public override void DrawMedallion(SKCanvas canvas, SKPoint center, float radius, Material color)
    {
        using var handle = Shapes.Place("M-.13 0V1.1Q0 1.32 .13 1.1V0Z", center, radius * 1.1f, -58);
        using var rim = Shapes.Ring(center, radius, radius * .86f);
        using var pan =
            Paints.RadialGradient(center, radius, color.ColorAt(.46f), color.ColorAt(.28f), color.ColorAt(.08f));
        // The handle starts at the pan's centre, so it has to come before the disc that covers its
        // root.
        Piece.Draw(canvas, handle, Material.Iron, 6);
        // The disc ends under the rim: with a radius of 50 it reaches 48 and the rim begins at 43,
        // so no gap shows.
        canvas.DrawCircle(center, radius - 2, pan);
        Piece.Draw(canvas, rim, Material.Iron.Darker(-.08f), radius * .07f);
    }

    /// <summary>
    /// Spreads the glow 2 beyond the slot before the slot itself, whose tone climbs from .36 at the
    /// top to .76 at the bottom.
    /// </summary>
    private void DrawVent(SKCanvas canvas, SKRect slot)
    {
        using var glow = Paints.Soft(Fire.ColorAt(.42f), 4);
        using var heat = Paints.VerticalGradient(slot.Top, slot.Bottom, Fire.ColorAt(.36f), Fire.ColorAt(.76f));
        canvas.DrawRoundRect(slot.Shrink(-2), 6, 6, glow);
        canvas.DrawRoundRect(slot, 5, 5, heat);
    }

    private void DrawGrate(SKCanvas canvas, SKRect area, float spacing)
    {
        var heat = Fire.ColorAt(.34f);
        // The glow fills the lowest 150 and has faded to nothing above that, however tall the area
        // is.
        using var glow =
            Paints.VerticalGradient(area.Bottom - 150, area.Bottom, heat.Fade(0), heat.Fade(.14f), heat.Fade(.6f));
        using var bar = Paints.Fill(SKColors.Black.Fade(.22f));
        canvas.DrawRect(area, glow);
        // Rounding down makes the bars stand no closer than asked: a reel 200 wide at 26 gets 7
        // bays of 28.6. An area narrower than the spacing still gets one bar.
        foreach (var bay in area.Split(Math.Max(1, (int)(area.Width / spacing))))
        {
            canvas.DrawRect(Shapes.Box(bay.MidX, bay.MidY, 6, bay.Height), bar);
        }
    }
}
