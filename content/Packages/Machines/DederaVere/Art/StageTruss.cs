/*
 * Draws the machine's surroundings as a stage: lit truss towers at the sides, a bridge with lamps
 * above and a flaming edge below. DrawFrame paints the three around a window, towers first, so
 * that the stage and the bridge cover their ends. The three are also public and static and work
 * from the window alone, so a caller can give each a different window. The remaining overrides
 * dress the field, the sign, the plates and the tiles in the same materials.
 */
using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Machines.DederaVere;

/// <summary>
/// A lighting truss on the edge of a stage. The respins raise its top, so towers, stage and bridge can be drawn apart.
/// </summary>
internal sealed record StageTruss() : Cabinet(Material.Chrome, Material.Violet.Darker(.14f))
{
    /// <summary>
    /// The thickness shared by towers and bridge. The corner plates and the overhang of the stage
    /// are derived from it, so they follow when it changes.
    /// </summary>
    public const float Beam = 38;

    /// <summary>
    /// One entry for every two lamps on the bridge, from left to right, with the ends matching the
    /// blue and pink towers.
    /// </summary>
    private static readonly Material[] Lights = [Material.Sapphire, Material.Amber, Material.Rose];

    public override SKSize Reach => new(70, 96);

    public override Cut Cut => Cuts.Chamfered(10);

    public override void DrawFrame(SKCanvas canvas, SKRect window)
    {
        DrawTowers(canvas, window);
        DrawStage(canvas, window);
        DrawBridge(canvas, window);
    }

    /// <summary>
    /// Blue light runs up the left one and pink light up the right one, as the outer reels are coloured.
    /// </summary>
    public static void DrawTowers(SKCanvas canvas, SKRect window)
    {
        // Zip pairs by position, so this relies on Flanks giving the left strip first.
        foreach (var (tower, light) in window.Flanks(Beam).Zip([Material.Sapphire, Material.Rose]))
        {
            DrawLitTruss(canvas, tower, light);
        }
    }

    /// <summary>A studded black edge, painted with flames.</summary>
    public static void DrawStage(SKCanvas canvas, SKRect window)
    {
        // The stage runs 18 past the outer side of the towers, and the chrome lip 4 further still.
        var edge = window.Below(80, Beam + 18);
        Piece.Draw(canvas, edge, Amplifier.Vinyl, 6, 5);
        Piece.Draw(canvas, window.Below(8, Beam + 22), Material.Chrome, 3);
        Vapour.DrawFlames(canvas, new SKRect(edge.Left + 4, edge.Top + 14, edge.Right - 4, edge.Bottom - 3),
            Material.Lacquer.Darker(.1f));
        // The cast drops the fraction, so bays are never narrower than 26: an edge 1000 wide gets
        // 38 studs, about 26.3 apart. They come after the flames to stay on top.
        foreach (var place in (edge with { Top = edge.Bottom - 16 }).Split((int)(edge.Width / 26)))
        {
            Piece.DrawBall(canvas, place.Center(), 3.5f, Material.Chrome);
        }
    }

    public static void DrawBridge(SKCanvas canvas, SKRect window)
    {
        var bridge = window.Above(Beam);
        DrawLitTruss(canvas, bridge, Material.Ruby);
        // Each plate is 44 wide, and growing it by 3 above and below makes the 38 of the bridge 44
        // high as well, so it is a square that hides the joint with the tower.
        foreach (var corner in bridge.Flanks(Beam + 6, -3))
        {
            Tubes.DrawRivetedPlate(canvas, SKRect.Inflate(corner, 0, 3), Material.Silver);
        }
        // Six bays share three colours: index / 2 gives 0, 0, 1, 1, 2, 2. More than six bays would
        // run past the end of Lights.
        foreach (var (index, bay) in bridge.Split(6).Index())
        {
            DrawLamp(canvas, new SKPoint(bay.MidX, bay.MidY - 6), Lights[index / 2]);
        }
    }

    /// <summary>The cloth of a loudspeaker.</summary>
    public override void DrawField(SKCanvas canvas, SKRect field)
    {
        base.DrawField(canvas, field);
        Amplifier.DrawMesh(canvas, field, 12, .22f);
    }

    /// <summary>The head of an amplifier between two bat's wings.</summary>
    public override void DrawSign(SKCanvas canvas, SKRect box)
    {
        const string wing = "M100 30Q60 -6 0 0Q20 26 10 56Q34 44 40 80Q60 62 70 100Q84 80 100 90Z";
        float top = box.Top - 22, bottom = box.Bottom - 2;
        using var left = Shapes.Stretch(wing, new SKRect(box.Left - 54, top, box.Left + 14, bottom));
        // The copy is mirrored about the middle of the box. With a box from 100 to 300, the left
        // wing spans 46 to 114 and the right one 286 to 354. The plaque is drawn last and covers
        // the 14 by which each wing reaches in.
        using var right = Shapes.Transform(left, SKMatrix.CreateScale(-1, 1, box.MidX, 0));
        Piece.Draw(canvas, left, Material.Ruby, 7);
        Piece.Draw(canvas, right, Material.Ruby, 7);
        Plaque.DrawDark(canvas, box, Cut, Trim, 5, Material.Ebony);
    }

    public override void DrawPlate(SKCanvas canvas, SKRect box, Material color)
    {
        // A negative shrink grows the box, so the vinyl shows as a border of 4 around the plaque.
        Piece.Draw(canvas, box.Shrink(-4), Amplifier.Vinyl, 4, 7);
        Plaque.DrawDark(canvas, box, Cut, Trim, 3.5f, color);
        foreach (var corner in box.Shrink(1).Corners())
        {
            Piece.DrawBall(canvas, corner, 3.5f, Material.Gold);
        }
    }

    /// <summary>A poster with fire at its foot.</summary>
    public override void DrawTile(SKCanvas canvas, SKRect box, Material color, Action picture) =>
        Plaque.Draw(canvas, box, Cuts.Chamfered(box.Height * .13f), Trim, 7, () =>
        {
            Plaque.FillWithRays(canvas, box, color);
            // The fire takes the lower half and runs 10 past the sides and the foot, so its ends
            // fall outside the tile. The picture comes last, in front of it.
            Vapour.DrawFlames(canvas, box.Shrink(-10) with { Top = box.MidY }, color);
            picture();
        });

    private static void DrawLitTruss(SKCanvas canvas, SKRect box, Material light)
    {
        // The light lies under the truss and shows between its bars. The glow is inset by 13 on
        // each side, which leaves a core of 12 in a beam of 38, so a box must be wider than 26.
        using var dark = Paints.Fill(light.ColorAt(.08f));
        using var glow = Paints.Soft(light.ColorAt(.6f), 5);
        canvas.DrawRect(box.Shrink(2), dark);
        canvas.DrawRect(box.Shrink(13), glow);
        Posts.DrawTruss(canvas, box, Material.Silver);
    }

    private static void DrawLamp(SKCanvas canvas, SKPoint middle, Material light)
    {
        // Built from back to front: black housing, chrome-rimmed lens, then the light over both.
        Piece.DrawBall(canvas, middle, 21, Material.Ebony);
        Plaque.DrawGlossy(canvas, Shapes.Square(middle, 17), Cuts.Oval, Material.Chrome, 3, light);
        Rays.DrawGlow(canvas, middle, 32, light.ColorAt(.5f));
        Rays.DrawSparkle(canvas, middle, 10);
    }
}
