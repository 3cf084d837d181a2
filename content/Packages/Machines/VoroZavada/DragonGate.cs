/*
 * Draws one half of the closing wall and holds the clip that moves both halves with the head,
 * rays, word and ingots between them. DrawHalf paints from back to front: slab, waves, shade,
 * border, gate, clouds and the golden edge. The clip flips the right half with a scale of -1, so
 * whatever touches Half.Right must meet its own mirror image there. The -70 of the rays and the
 * head repeats Rise as plain text, and the two must change together.
 */
using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Machines.VoroZavada;

/// <summary>What comes between two games: a jade wall closes, and the dragon around its gate looks out.</summary>
internal static class DragonGate
{
    /// <summary>
    /// The width fits the moves in Clips. Shut, the centres stand at -189 and 189, so the halves
    /// overlap by 2 and show no seam; open, at -570 and 570, their inner edges are 380 from the
    /// middle.
    /// </summary>
    public static readonly SKRect Half = SKRect.Create(380, 1620);

    /// <summary>Where the dragon's ring has its middle, above the middle of the screen.</summary>
    private const float Rise = 70;
    /// <summary>
    /// The radius of the line along which the body runs. It must stay well under the half's width
    /// of 380, or the outer edge would cut the body off.
    /// </summary>
    private const float Ring = 284;

    // The halves meet after .38 of the time and part after .66.
    public const string Clips = """
        part left   half
        part right  half
        part rays   rays add @0,-70
        part head   head @0,-70
        part word   word @0,330
        part shine  word add @0,330
        part one    ingot @-190,494
        part two    ingot @190,494
        part three  ingot @0,506
        anim shut 3
          left.move    0:-570,0 .38:-189,0~out .66:-189,0 1:-570,0~in
          right.move   0:570,0 .38:189,0~out .66:189,0 1:570,0~in
          right.scale  0:-1,1
          rays.scale   .3:0 .42:2.3~out .64:2.5 .74:0~in
          rays.rotate  0:0 1:70~linear
          rays.tint    0:#ffe080
          head.scale   .26:0 .4:1.2~out .46:1 .54:1.1 .64:1.04 .74:0~in
          head.rotate  .4:0 .47:-6 .55:6 .63:0
          word.scale   .34:0 .45:1.14~out .5:1 .64:1.03 .72:0~in
          shine.scale  .34:0 .45:1.14~out .5:1 .64:1.03 .72:0~in
          shine.alpha  .4:0 .48:.7 .58:0
          one.move     .3:-160,-1500 .42:0,0~in .45:0,-26~out .48:0,0~in
          one.rotate   .3:-90 .42:-8
          one.scale    .64:1 .73:0~in
          two.move     .34:160,-1500 .46:0,0~in .49:0,-26~out .52:0,0~in
          two.rotate   .34:90 .46:8
          two.scale    .65:1 .74:0~in
          three.move   .38:0,-1500 .5:0,0~in .53:0,-26~out .56:0,0~in
          three.scale  0:1.2 .66:1.2 .75:0~in
        """;

    /// <summary>The left half; the right one is its mirror image.</summary>
    public static void DrawHalf(SKCanvas canvas)
    {
        // The stone comes from the machine's own cabinet, so the theme must keep a JadeWall there
        // or this cast throws.
        var wall = (JadeWall)VoroZavadaLook.Base.Cabinet;
        float middle = Half.MidY - Rise;
        // The slab is 20 larger on each side, which puts its embossed edge outside the picture.
        using var slab = Shapes.Rectangle(Half.Shrink(-20));
        Emboss.Draw(canvas, slab, wall.Stone.Darker(.1f), 4);
        JadeWall.DrawWaves(canvas, Half, Material.Gold.ColorAt(.62f).Fade(.5f), 38);
        // Clear at the gate and darker with distance, so the eye goes to the middle.
        using var depth = Paints.RadialGradient(
            new SKPoint(Half.Right, middle), 860, SKColor.Parse("#00001c14"), SKColor.Parse("#30001c14"),
            SKColor.Parse("#e0001410"));
        canvas.DrawRect(Half, depth);

        var band = new SKRect(18, 0, 62, Half.Bottom);
        Piece.Draw(canvas, band, wall.Stone.Darker(.2f), 7, 3);
        wall.DrawFret(canvas, band.Shrink(11));
        foreach (float x in (float[])[band.Left - 5, band.Right + 5])
        {
            Piece.Draw(canvas, Shapes.Box(x, Half.MidY, 8, Half.Height), Material.Gold, 3, 2);
        }

        // The gate itself: a round field of lacquer with the dragon's body around it.
        var center = new SKPoint(Half.Right, middle);
        // A radius of 292 reaches past the body's line at 284, so no gap shows between the field
        // and the ring.
        using var field = Shapes.Circle(center, Ring + 8);
        using var lacquer = Paints.RadialGradient(
            center, Ring + 8, SKColor.Parse("#ffe890"), SKColor.Parse("#f0a020"), SKColor.Parse("#8c3808"),
            SKColor.Parse("#401004"));
        canvas.DrawPath(field, lacquer);
        Piece.Sink(canvas, field, 16);
        // The arc runs from 380,456 to 380,1024 by way of the left side, because its sweep flag is
        // 0. The mirrored half completes the ring.
        string around = FormattableString.Invariant(
            $"M{center.X} {middle - Ring}A{Ring} {Ring} 0 0 0 {center.X} {middle + Ring}");
        Serpent.Hide.DrawBody(canvas, around, 88, 88);

        foreach (var (x, y, width) in (ReadOnlySpan<(float, float, float)>)
            [(146, 330, 190), (300, 212, 220), (300, 1440, 260), (120, 1330, 190)])
        {
            Treasures.DrawCloud(canvas, Shapes.Box(x, y, width, width * .48f));
        }
        // The strip starts 7 before the seam and runs 20 past it, so its far edge is out of sight
        // and the two halves join into one golden bar.
        Piece.Draw(canvas, Half with { Left = Half.Right - 7, Right = Half.Right + 20 }, Material.Gold, 3);
    }
}
