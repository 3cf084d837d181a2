/*
 * Draws a strongbox in layers and holds the clip that opens it. Every measure is a share of the
 * box handed in, so layers drawn separately into equal boxes still fit together. In the clip the
 * shut layer shrinks away by .72 while the open one and the gold grow from .68, so the change has
 * no gap. Draw paints the open box in one go, and DrawShutLid is the lid for the closed state.
 */
using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Machines.ZazodezuViduvoz;

/// <summary>A strongbox of the ship's own make, with gold heaped in it. Its parts fit together in one box.</summary>
internal static class Coffer
{
    /// <summary>
    /// It lands shut, rattles and springs open. The gold's coins leap out from then on, between "gold" and the front.
    /// </summary>
    public const string Clips = """
        part open open
        part gold gold
        part shut shut
        part rays rays add @0,-26
        anim open 2.4
          shut.rotate 0:0 .5:0 .53:-4 .56:4 .59:-4 .62:4 .65:0
          shut.move   0:0,0 .65:0,0 .72:0,-60~out
          shut.scale  0:1 .65:1 .72:1,0~out
          open.scale  0:0 .68:1,0 .76:1,1.12~out .82:1
          open.move   0:0,30 .68:0,30 .76:0,-4~out .82:0,0
          gold.scale  0:0 .68:.8,.2 .77:1.04,1.15~out .84:1
          gold.move   0:0,40 .68:0,40 .77:0,-4~out .84:0,0
          rays.scale  0:0 .68:0 .8:.7~out 1:.6
          rays.alpha  .8:1 1:.55
        """;

    /// <summary>
    /// Goes from back to front: the front must come last, as its upper edge at .72 - .27 = .45 of
    /// the height lies over the foot of the heap.
    /// </summary>
    public static void Draw(SKCanvas canvas, SKRect box, bool hasStar)
    {
        DrawLid(canvas, box);
        DrawGold(canvas, box);
        DrawFront(canvas, box, hasStar);
    }

    /// <summary>Thrown back, so that its inside is seen.</summary>
    public static void DrawLid(SKCanvas canvas, SKRect box)
    {
        Piece.Draw(canvas, "M0 100L4 30L14 0H86L96 30L100 100Z", Part(box, .5f, .19f, .92f, .36f), Material.Pearl,
            Bevel(box));
        Piece.Draw(canvas, Part(box, .5f, .26f, .76f, .28f), Material.Sapphire.Darker(.2f), 2);
    }

    /// <summary>
    /// Reaches from .20 to .48 of the height, a little over the front's edge at .45, so no slit
    /// shows between them.
    /// </summary>
    public static void DrawShutLid(SKCanvas canvas, SKRect box)
    {
        Piece.Draw(canvas, "M0 100L3 34L14 0H86L97 34L100 100Z", Part(box, .5f, .34f, .98f, .28f), Material.Pearl,
            Bevel(box));
        // The bands have the same places and width as those on the front, so they run on from lid
        // to chest.
        foreach (float x in (float[])[.15f, .85f])
        {
            Piece.Draw(canvas, Part(box, x, .35f, .11f, .26f), Material.Amber, Bevel(box) / 2, Bevel(box) / 2);
        }
    }

    public static void DrawGold(SKCanvas canvas, SKRect box)
    {
        // A part without size serves as a point; its centre is the place asked for.
        Rays.DrawGlow(canvas, Part(box, .5f, .36f, 0, 0).Center(), box.Width * .44f, SKColor.Parse("#ffd040"));
        // Rows of 3, 5 and 6 coins, top row first, so that lower coins lie over the ones behind.
        foreach (var (row, count) in (ReadOnlySpan<(int, int)>)[(0, 3), (1, 5), (2, 6)])
        {
            for (int coin = 0; coin < count; coin++)
            {
                // Centres each row on the box: six coins stand at -2.5 to 2.5 steps of .135, from
                // about .16 to .84 of the width.
                var place = Part(box, .5f + (coin - (count - 1) / 2f) * .135f, .22f + row * .09f, 0, 0).Center();
                // Gives each coin a fixed tilt that looks random. The remainder is 0 to 6, so the
                // angle is -36 to 36 degrees: coin 2 of row 1 has 13 % 7 = 6 and turns by 36.
                Layers.Turned(canvas, place, (coin * 5 + row * 3) % 7 * 12 - 36, () =>
                    CoinArt.Draw(canvas, place, box.Width * .09f));
            }
        }
    }

    public static void DrawFront(SKCanvas canvas, SKRect box, bool hasStar)
    {
        float bevel = Bevel(box);
        Piece.Draw(canvas, "M0 0H100L97 74L88 100H12L3 74Z", Part(box, .5f, .72f, .96f, .54f), Material.Pearl, bevel);
        Piece.Draw(canvas, Part(box, .5f, .7f, .5f, .36f), Material.Sapphire, bevel / 2, bevel);
        foreach (float x in (float[])[.15f, .85f])
        {
            Piece.Draw(canvas, Part(box, x, .71f, .11f, .56f), Material.Amber, bevel / 2, bevel / 2);
        }
        // The star is optional and sits on the blue panel, .26 of the box's height in size.
        if (hasStar)
        {
            Heavens.DrawStar(canvas, Shapes.Square(Part(box, .5f, .68f, 0, 0).Center(), box.Height * .26f));
        }
    }

    /// <summary>
    /// Depends on the height alone, so all parts share the same edge in a box of any width.
    /// </summary>
    private static float Bevel(SKRect box) => box.Height * .07f;

    /// <summary>A place and a size as shares of the box.</summary>
    private static SKRect Part(SKRect box, float x, float y, float width, float height) => Shapes.Box(
        box.Left + box.Width * x, box.Top + box.Height * y, box.Width * width, box.Height * height);
}
