/*
 * Draws the two-carp symbol as three layers, ripple, pond and pair, and scripts how they appear,
 * turn and celebrate. The script's tracks find the layers by name, so a layer and its tracks must
 * be renamed together. The pair layer is one fish drawn twice by DrawFish, which places its shapes
 * by angle on a circle around the origin and gets its fins from DrawFin. Pair freezes the same
 * layers into a still picture.
 */
using Rovav.Content.Animation;
using Rovav.Content.Kit;
using static System.FormattableString;
using static Rovav.Content.Animation.Outlines;

namespace Rovav.Content.Packages.Machines.DuvidazOdor;

/// <summary>
/// Two carp that chase each other around a pearl of dark water, on which a value stands. They fit a cell.
/// </summary>
internal static class Koi
{
    /// <summary>
    /// Whole turns hide the joins: the loop ends at -360 and the win at -1080, which is three
    /// turns, both the same pose as the 0 on which the appearance ends and the loop begins. Scales
    /// come back to 1 and the ripple to alpha 0 for the same reason.
    /// </summary>
    public const string Acts = """
        anim duvidazodor_item_shuangyu_appear .8
          pond.scale   0:1 .25:1.16~out .55:.95 .8:1
          pair.scale   0:.9 .3:1.2~out .6:.96 .85:1
          pair.rotate  0:-240 1:0~out
          ripple.alpha 0:0 .2:1 .8:0
          ripple.scale .1:.4 .8:1.25~out
        anim duvidazodor_item_shuangyu_loop 7 loop
          pair.rotate  0:0 1:-360~linear
        anim duvidazodor_item_shuangyu_win 2
          pair.rotate  0:0 1:-1080
          pair.scale   0:1 .15:1.16 .3:1.02 .5:1.16 .65:1.02 .85:1.12 1:1
          pond.scale   0:1 .15:1.1 .3:1 .5:1.1 .65:1 .85:1.08 1:1
          ripple.alpha 0:0 .1:1 .45:0 .5:0 .6:1 .95:0
          ripple.scale 0:.5 .45:1.3~out .5:.5~hold .95:1.3~out
        """;

    private const float Way = 39;

    /// <summary>Measured from the middle of the cell.</summary>
    public static Limb[] Limbs { get; } =
    [
        new Limb("ripple", Shapes.Box(0, 0, 140, 140), canvas =>
        {
            // The stroke reaches 61 from the middle (58 plus half of 6), which leaves 9 of the
            // box's 70 units for the blur.
            using var ring = Paints.Soften(Paints.Stroke(SKColor.Parse("#c0f8ff"), 6), 2);
            canvas.DrawCircle(0, 0, 58, ring);
        })
        {
            IsHidden = true,
            AddsLight = true,
        },
        new Limb("pond", Shapes.Box(0, 0, 112, 112), canvas =>
        {
            using var water = Paints.RadialGradient(SKPoint.Empty, 54, SKColor.Parse("#0a2c50"),
                SKColor.Parse("#0c4470"), SKColor.Parse("#30b8d8"));
            using var ring = Shapes.Ring(SKPoint.Empty, 57, 52);
            canvas.DrawCircle(0, 0, 54, water);
            Piece.Draw(canvas, ring, Material.Gold, 2.5f);
        }),
        new Limb("pair", Shapes.Box(0, 0, 118, 118), canvas =>
        {
            DrawFish(canvas, Glaze.Vermilion, Material.Pearl);
            // The half turn puts the second fish on the lower half, nose to tail with the first.
            // It stays in force, so anything drawn after it here would be upside down too.
            canvas.RotateDegrees(180);
            DrawFish(canvas, Glaze.Yellow, Glaze.Vermilion);
        }),
    ];

    /// <summary>For the pay table, popups and the lobby.</summary>
    public static Motif Pair => Limb.Still(new SKRect(-59, -59, 59, 59), Limbs);

    /// <summary>One fish, bent around the upper half of the circle with its nose to the right.</summary>
    private static void DrawFish(SKCanvas canvas, Material scales, Material patches)
    {
        SKPoint At(float degrees, float radius = Way) => SKPoint.Empty.Around(radius, float.DegreesToRadians(degrees));
        string Arc(float from, float to)
        {
            // The flags ask for the shorter arc towards growing angles, so the span must stay
            // below 180 degrees; the body's, from -172 to -18, is 154. Invariant keeps decimal
            // commas out of the path.
            var (start, end) = (At(from), At(to));
            return Invariant($"M{start.X} {start.Y}A{Way} {Way} 0 0 1 {end.X} {end.Y}");
        }
        void Fin(float degrees, float radius, float size, float turn) =>
            DrawFin(canvas, At(degrees, radius), size, degrees + turn, scales);

        // Fins come first so that the body covers their roots. The turn is added to the angle of
        // the place: -168 - 70 and -168 - 112 both point down, away from the nose, and make the
        // two lobes of the tail.
        Fin(-168, Way + 1, 22, -70);
        Fin(-168, Way + 1, 22, -112);
        Fin(-62, Way + 9, 17, -40);
        Fin(-70, Way - 9, 15, -140);
        using var body = Shapes.FromSvg(Tapered(Arc(-172, -18), 3, 12, 20, 24, 24, 20, 8));
        Solid.Draw(canvas, body, new SolidStyle(scales) { Bevel = 9, OutlineWidth = 1.8f });
        // The patches lie off the spine by 3 to 6 units, so without the clip they could spill over
        // the back or belly.
        Layers.Clipped(canvas, body, () =>
        {
            foreach (var (degrees, radius, size) in (ReadOnlySpan<(float, float, float)>)[(-58, Way + 6, 9),
                (-96, Way - 3, 8), (-128, Way + 4, 6)])
            {
                using var patch = Paints.Fill(patches.ColorAt(.62f).Fade(.9f));
                canvas.DrawOval(At(degrees, radius), new SKSize(size, size * .8f), patch);
            }
        });
        using var black = Paints.Fill(SKColors.Black);
        using var white = Paints.Fill(SKColors.White);
        canvas.DrawCircle(At(-30, Way + 5), 3.4f, white);
        // One degree further on than the white, so the fish looks ahead.
        canvas.DrawCircle(At(-29, Way + 5), 2.2f, black);
    }

    private static void DrawFin(SKCanvas canvas, SKPoint root, float length, float degrees, Material scales)
    {
        using var fin = Shapes.Place("M0 0C.3 -.5 .8 -.5 1 -.3C.86 -.1 .9 .1 1 .3C.8 .4 .3 .3 0 0Z", root,
            length, degrees);
        Solid.Draw(canvas, fin, new SolidStyle(scales with { Highlight = .3f }) { Bevel = 3, OutlineWidth = 1.2f });
    }
}
