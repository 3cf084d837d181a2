/*
 * Builds two symbols from named limbs and paints a third, the fan, straight onto a canvas.
 * LuckSign and Snake serve twice: ZirorIvuzaLook draws their limbs at rest for the reels, and
 * Build joins them to the animation scripts for a win. The scripts address limbs by name, so a
 * limb and its lines in the script must be renamed together. DrawFan has no limbs; ZirorIvuza
 * animates its finished picture as a whole.
 */
using Rovav.Content.Animation;
using Rovav.Content.Kit;
using static Rovav.Content.Animation.Outlines;

namespace Rovav.Content.Packages.Machines.ZirorIvuza;

/// <summary>The high symbols that are drawn by hand, and how the luck sign and the snake act when they win.</summary>
internal sealed class Treasures() : Package("ZirorIvuza")
{
    // Hung upside down, the sign says that luck has arrived.
    private const string LuckActs = """
        anim fu 2.9
          square.rotate 0:0 .3:90~back .62:90 .92:180~back
          square.scale  0:1 .15:1.2~out .8:1.2 1:1
          plate.scale   0:1 .15:1.12~out .8:1.12 1:1
          sign.rotate   .08:0 .32:180~back .62:180 .88:360~back
          sign.scale    0:1 .2:1.25 .32:1 .47:1.15 .62:1 .76:1.25 .9:1
        """;

    /// <summary>
    /// The head is attached to the neck and turns against it: at .14 the neck has -14 and the head
    /// 16, at .34 they have 12 and -14. The sums, 2 and -2, keep the head almost level while the
    /// neck sways.
    /// </summary>
    private const string SnakeActs = """
        anim she 2.9
          coil.scale    wave 1 1.05,.95 3
          neck.rotate   0:0 .14:-14 .34:12 .54:-14 .74:12 1:0
          neck.scale    0:1 .14:1,1.16~out .8:1,1.16 1:1
          head.rotate   0:0 .14:16 .34:-14 .54:16 .74:-14 1:0
          tongue.scale  wave 1 .2 6
          tail.rotate   wave 0 22 9
        """;

    private static readonly SolidStyle Scales = new(Material.Emerald) { Bevel = 11, OutlineWidth = 2 };
    private static readonly SolidStyle Gilt = new(Material.Gold) { Bevel = 2, OutlineWidth = 0 };

    protected override bool HasAnimationTable => false;

    /// <summary>The character for good luck, in gold on a red square that stands on its corner.</summary>
    public static Limb[] LuckSign()
    {
        // Bare centre lines, fitted to the letter's box below. They have no body until Thicken
        // gives them a width of 7.
        const string strokes = "M20 4L27 13 M6 28H36Q26 50 4 64 M23 48V98 M29 54L38 63 "
            + "M48 10H96 M55 25H89V44H55Z M48 58H96V96H48Z M72 58V96 M48 77H96";
        var square = Shapes.Box(0, 0, 112, 112);
        var letter = Shapes.Box(0, -1, 68, 68);
        // From tip to tip a 112 square on its corner measures about 158, less a little for the
        // rounded corners, hence the plate's box of 156.
        return
        [
            new Limb("square", square, canvas =>
                Plaque.DrawGlossy(canvas, square, Cuts.Round(7), Material.Gold, 4, Material.Ruby.Darker(.25f))),
            new Limb("plate", Shapes.Box(0, 0, 156, 156), canvas => Layers.Turned(canvas, SKPoint.Empty, 45, () =>
                Plaque.Draw(canvas, square, Cuts.Round(7), Material.Gold, 5,
                    () => Plaque.FillWithRays(canvas, square, Material.Ruby)))),
            new Limb("sign", letter, canvas =>
            {
                using var line = Shapes.FromSvg(strokes, letter);
                using var sign = Shapes.Thicken(line, 7);
                Solid.Draw(canvas, sign,
                    new SolidStyle(Material.PolishedGold) { Bevel = 3, OutlineWidth = 2, Depth = 2 });
            }),
        ];
    }

    public static Limb[] Snake(MachineTheme theme)
    {
        // With cells of 168 by 158 the tile is 158 by 148, which leaves 5 free on each side.
        var tile = Shapes.Box(0, 0, ZirorIvuzaLook.Cells.CellWidth - 10, ZirorIvuzaLook.Cells.CellHeight - 10);
        var dark = new SolidStyle(Material.Ebony.Darker(.3f)) { Bevel = 1, OutlineWidth = 0 };
        // The order runs from back to front: the head hides the root of the tongue, and the coil
        // hides the lower ends of neck and tail. For those two, the point given to On is where
        // their path begins. Each spot on the coil becomes a diamond 12 wide and 8 high: (0, 57)
        // spans -6 to 6 and 53 to 61.
        return
        [
            new Limb("tile", tile, canvas => theme.Cabinet.DrawTile(canvas, tile, Material.Amber, () => { })),
            new Limb("tail", (Thick("M44 44 Q66 36 58 10", 10), Scales),
                (Oval(57, 7, 6, 8), Gilt with { OutlineWidth = 1.5f })).On(null, 44, 44),
            new Limb("neck",
                (Thick("M4 30 C40 14 36 -6 18 -16 C8 -22 8 -30 6 -36", 23), Scales),
                (Thick("M4 22 C28 10 26 -2 12 -10", 6), Gilt)).On(null, 4, 30),
            new Limb("coil",
                [
                    (Thick("M-42 46 Q0 60 42 46", 26), Scales),
                    (Thick("M-32 26 Q-2 40 26 28", 23), Scales),
                    .. ((SKPoint[])[new(-38, 50), new(-19, 55), new(0, 57), new(19, 55), new(38, 50), new(-24, 29),
                        new(-4, 33), new(16, 31)])
                        .Select(spot => (FormattableString.Invariant($"M{spot.X - 6} {spot.Y}l6 -4l6 4l-6 4Z"), Gilt)),
                ]).On(null, 0, 62),
            new Limb("tongue",
                (Thick("M-36 -29 L-50 -25 L-58 -29 M-50 -25 L-56 -18", 3.5f),
                    new(Material.Ruby) { Bevel = 1, OutlineWidth = 1 }))
                .On("head", -36, -29),
            new Limb("head",
                ("M24 -40 C22 -62 -6 -64 -20 -54 C-30 -48 -42 -44 -41 -33 C-38 -20 -14 -18 2 -19 C16 -20 25 -28 24 "
                    + "-40Z", Scales),
                (Thick("M-38 -30 Q-16 -24 -2 -31", 2), dark),
                (Oval(-6, -45, 9, 9), Gilt with { Bevel = 5, OutlineWidth = 1.5f }),
                (Oval(-7, -45, 3.5f, 7), dark),
                (Oval(-31, -40, 1.6f, 1.6f), dark)).On("neck", 8, -28),
        ];
    }

    /// <summary>Pleated silk with plum blossom, around a symbol's square.</summary>
    public static void DrawFan(SKCanvas canvas)
    {
        const int pleats = 12;
        const float spread = 126;
        var pin = new SKPoint(90, 128);
        using var silk = Shapes.Ring(pin, 100, 38);
        // 270 degrees points straight up, so the fan opens from 207 to 333. The slice reaches 104,
        // beyond the silk's 100, so that the ring alone shapes the outer edge.
        using var open = Shapes.Slice(pin, 104, 270 - spread / 2, spread);
        Drapes.DrawTassel(canvas, pin, 46, Material.Ruby);
        // Steps of two give seven sticks, 21 degrees apart, with the first and last on the fan's
        // edges. The silk comes later and covers their upper ends.
        for (int rib = 0; rib <= pleats; rib += 2)
        {
            using var stick = Shapes.Sag(pin,
                pin.Around(60, float.DegreesToRadians(270 - spread / 2 + rib * spread / pleats)), 0);
            Tubes.Draw(canvas, stick, 6, Material.Gold);
        }
        using var leaf = silk.Op(open, SKPathOp.Intersect);
        Solid.Draw(canvas, leaf, new SolidStyle(Material.Rose) { Rim = Material.Gold, RimWidth = 3.5f, Bevel = 3 });
        using var shade = Paints.Fill(SKColor.Parse("#48500028"));
        Layers.Clipped(canvas, leaf, () =>
        {
            // Every second pleat is darkened, from 207 to 217.5 degrees, then from 228 to 238.5
            // and so on, which makes the silk look folded.
            for (int pleat = 0; pleat < pleats; pleat += 2)
            {
                using var fold = Shapes.Slice(pin, 104, 270 - spread / 2 + pleat * spread / pleats, spread / pleats);
                canvas.DrawPath(fold, shade);
            }
        });
        // The blossoms must stay on the silk: the one that reaches farthest ends at 76 + 16 = 92,
        // inside 100.
        foreach (var (angle, distance, radius) in (ReadOnlySpan<(float, float, float)>)[(228, 72, 14), (254, 62, 10),
            (274, 76, 16), (298, 62, 10), (316, 76, 12)])
        {
            Garland.DrawBlossom(canvas, pin.Around(distance, float.DegreesToRadians(angle)), radius, Material.Pearl);
        }
        Piece.DrawBall(canvas, pin, 9, Material.Jade);
    }

    protected override void Build()
    {
        // The scripts' names, fu and she, are those that ZirorIvuza enters as the winning
        // animations of symbols 2 and 3.
        Character("rovav__zirorivuza__animation__fu", LuckActs, LuckSign());
        Character("rovav__zirorivuza__animation__she", SnakeActs, Snake(ZirorIvuzaLook.Base));
    }
}
