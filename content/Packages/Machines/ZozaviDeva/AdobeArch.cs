/*
 * Paints the cabinet of a machine as an adobe wall around the reel window. The overrides draw the
 * frame, reels, field, sign, plates and symbol tiles, and all measure from the rectangle they are
 * given, so the cabinet fits windows of different sizes. Clay colours the wall and Field the area
 * behind the reels. Within each method later strokes cover earlier ones, so the order of the calls
 * matters.
 */
using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Machines.ZozaviDeva;

/// <summary>
/// A wall of adobe with a curved gable, painted tiles, beams that stick out, and chillies hung up to dry.
/// </summary>
internal sealed record AdobeArch(Material Clay, Material Field) : Cabinet(Material.Cream, Field)
{
    private const float Wall = 54;
    /// <summary>
    /// Serves both as the size of a tile and as the depth of the band around the window. It must
    /// stay below Wall, or no clay is left at the sides; now 54 - 30 = 24 remains.
    /// </summary>
    private const float Tile = 30;

    private static readonly Material[] Glazes = [Material.Sapphire, Material.Amber, Material.Aqua, Material.Ruby];

    /// <summary>
    /// Room for what the frame paints outside the window. The gable's top is about 101 above it,
    /// plus half the coping, and the flowers reach about 83 to the side, so larger ornaments need
    /// larger numbers here.
    /// </summary>
    public override SKSize Reach => new(100, 116);

    public override Cut Cut => Cuts.Arched(26);

    public override void DrawFrame(SKCanvas canvas, SKRect window)
    {
        float left = window.Left - Wall, right = window.Right + Wall, shoulder = window.Top - 44,
            step = window.Width * .14f;
        // An open line: a flat shoulder of 50, a small curve up by 22, the wide arch and the same
        // again mirrored. The arch only comes halfway to its control point, so its top is 22 + 35
        // = 57 above the shoulder.
        string gable = $"M{left} {shoulder}H{left + 50}Q{left + 50} {shoulder - 22} {left + 50 + step} {shoulder - 22}"
            + $"Q{window.MidX} {shoulder - 92} {right - 50 - step} {shoulder - 22}Q{right - 50} {shoulder - 22} {right - 50} {shoulder}H{right}";
        using var coping = Shapes.FromSvg(gable);
        // Continues the gable down both sides and closes it, so wall and coping share the same
        // upper edge.
        using var front = Shapes.FromSvg($"{gable}V{window.Bottom + 40}H{left}Z");
        using var opening = Shapes.Rectangle(window);
        // The window is cut out of the wall, so the clay can't cover the reels.
        using var wall = Shapes.Subtract(front, opening);
        Piece.Draw(canvas, wall, Clay, 8);
        Tubes.Draw(canvas, coping, 13, Material.Cream.WithGrain(Grain.Plaster));
        foreach (var band in (SKRect[])[.. window.Flanks(Tile), window.Above(Tile, Tile), window.Below(Tile, Tile)])
        {
            Walls.DrawTiles(canvas, band, Tile, Material.Cream.Darker(-.08f), Glazes);
        }
        foreach (float x in (float[])[left + 4, right - 4])
        {
            DrawChillies(canvas, new SKPoint(x, window.Top - 6), 9);
            Piece.DrawBall(canvas, new SKPoint(x, window.Top - 12), 13, Material.DarkWood);
            // The flower in the middle comes last and highest, so it lies over the two beside it,
            // and its zero offset picks the rose colour.
            foreach (var (across, up, radius) in (ReadOnlySpan<(float, float, float)>)[(-16, 4, 17),
                (14, -4, 15), (0, 22, 19)])
            {
                var color = across == 0 ? Material.Rose : Material.Amber;
                Garland.DrawBlossom(canvas, new SKPoint(x + across, window.Bottom + 14 - up), radius, color, petals: 9);
            }
        }
    }

    public override void DrawReel(SKCanvas canvas, SKRect reel)
    {
        base.DrawReel(canvas, reel);
        Ornament.Repeat(canvas, "sun", reel, reel.Width / 2, SKColors.White.Fade(.05f));
    }

    public override void DrawField(SKCanvas canvas, SKRect field)
    {
        Piece.Draw(canvas, field, Field.WithGrain(Grain.Plaster).Darker(.38f), 1, 0);
        Rays.Draw(canvas, field.Center(), field.Width * .7f, 22, Field.ColorAt(.34f).Fade(.5f), softness: 1);
    }

    public override void DrawSign(SKCanvas canvas, SKRect box)
    {
        // The peppers come before the planks. Each is 70 wide around a point 18 outside the box,
        // so the planks hide its inner 17 units.
        Ornament.DrawPair(canvas, "chili-pepper", Shapes.Box(box.Left - 18, box.MidY + 6, 70, 80), box.MidX,
            Material.Ruby);
        Walls.DrawPlanks(canvas, box, 34, Material.DarkWood);
    }

    /// <summary>
    /// The negative shrink lets the plate grow by 3 on each side.
    /// </summary>
    public override void DrawPlate(SKCanvas canvas, SKRect box, Material color) =>
        Plaque.DrawDark(canvas, box.Shrink(-3), Cut, Material.Cream.WithGrain(Grain.Plaster), 7, color);

    public override void DrawTile(SKCanvas canvas, SKRect box, Material color, Action picture) =>
        Plaque.Draw(canvas, box, Cuts.Arched(64), Material.Adobe.Darker(-.08f), 10, () =>
        {
            Plaque.FillWithRays(canvas, box, color);
            picture();
        });

    private static void DrawChillies(SKCanvas canvas, SKPoint top, int rows)
    {
        // Goes from the lowest row up, so each row covers the stalks of the one below; pods are 38
        // long but rows only 15 apart.
        for (int row = rows; row > 0; row--)
        {
            // Two pods spread to the sides and the third leans 7 degrees, to one side in odd rows
            // and to the other in even ones. Nine rows make 27 pods.
            foreach (float angle in (ReadOnlySpan<float>)[-26, 26, row % 2 * 14 - 7])
            {
                using var pod = Shapes.Place(
                    "M0 0C.24 0 .2 .6 -.06 1C-.04 .6 -.26 0 0 0Z",
                    top + new SKPoint(-angle * .15f, row * 15 - 8), 38, angle);
                Piece.Draw(canvas, pod, Material.Ruby.Darker(row % 3 * .05f), 4);
            }
        }
    }
}
