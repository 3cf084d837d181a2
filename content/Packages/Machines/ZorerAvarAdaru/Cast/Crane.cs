/*
 * Builds an animated crane from jointed limbs, whose outlines are SVG paths in one shared set of
 * coordinates. Limbs puts the figure together from Wing, Leg, Feather and Plume, and the Draw
 * methods paint details over the outlines. Build hands the limbs to Character with the text of
 * three looping acts, while Whole and Bust cut still pictures out of the same limbs. The acts find
 * limbs by name, so a limb and its tracks must be renamed together.
 */
using Rovav.Content.Animation;
using Rovav.Content.Kit;
using static Rovav.Content.Animation.Outlines;

namespace Rovav.Content.Packages.Machines.ZorerAvarAdaru;

/// <summary>The grove's cranes, with a red crown and black plumes. They look to the right.</summary>
internal sealed class Crane() : Package("ZorerAvarAdaru")
{
    public const string Key = "rovav__zoreravaradaru__animation__crane";

    /// <summary>
    /// Times are fractions of the act's length: .5 of the 8 given for crane_watches is 4. A shin
    /// hangs on its leg, so turns add up: with the leg at -34 and the shin at 74, the shin stands
    /// at 40. The legs don't hang on the body, so the leap has to lift them with tracks of their
    /// own. In crane_preens a head.scale of -1 flips the head, so that the beak points back at the
    /// wing. Loops end as they began, or the crane would jerk.
    /// </summary>
    private const string Acts = """
        anim crane_watches 8 loop                    // looks into the bowl, then calls
          body.move     wave 0,0 0,-3 4
          wing.rotate   .06:0 .09:7 .12:0 .15:5 .18:0
          neck.rotate   0:0 .22:0 .3:20 .48:20 .56:-9 .74:-9 .84:0
          head.rotate   .22:0 .3:16 .36:8 .42:18 .48:16 .56:-14 .74:-14 .84:0
          jaw.rotate    .57:0 .59:22 .62:0 .64:24 .69:0
          leg_r.rotate  .78:0 .84:-34 .94:-34 1:0
          shin_r.rotate .78:0 .84:74 .94:74 1:0
          eyes.scale    .1:1 .115:1,.1 .13:1 .38:1 .395:1,.1 .41:1 .8:1 .815:1,.1 .83:1
          plumes.rotate wave -3 4 3
        anim crane_preens 9 loop                     // strokes its wing on one leg
          body.move     wave 0,0 0,-3 4 .3
          leg_r.rotate  .04:0 .12:-34 .66:-34 .74:0
          shin_r.rotate .04:0 .12:74 .66:74 .74:0
          neck.rotate   .1:0 .2:-52 .5:-52 .62:0 .8:12 .92:0
          head.scale    .13:1 .18:-1,1 .54:-1,1 .59:1
          head.rotate   .1:0 .2:-24 .25:-14 .3:-28 .35:-14 .4:-28 .5:-18 .62:0 .8:10 .92:0
          wing.rotate   .16:0 .22:16 .27:9 .32:17 .37:9 .42:16 .54:0
          eyes.scale    .2:1 .22:1,.16 .46:1,.16 .48:1 .86:1 .87:1,.1 .88:1
          plumes.rotate wave 4 -3 3
        anim crane_dances 2.4 loop                   // bows, then leaps with its wings spread
          body.move     0:0,0 .2:0,8 .42:0,-22~out .64:0,0~in .72:0,6 .82:0,0
          body.rotate   0:0 .2:9 .42:-9 .64:0
          leg_l.move    .2:0,0 .42:0,-20~out .64:0,0~in
          leg_r.move    .2:0,0 .42:0,-20~out .64:0,0~in
          leg_l.rotate  .2:0 .42:16 .64:0
          leg_r.rotate  .2:0 .42:-30 .64:0
          shin_r.rotate .2:0 .42:60 .64:0
          wing.rotate   0:0 .2:14 .36:104~out .44:84 .52:108 .64:50 .84:0
          wing_far.rotate 0:0 .2:14 .38:150~out .46:126 .54:150 .64:80 .84:0
          wing.scale    .2:1 .38:1.08 .64:1
          neck.rotate   0:0 .2:34 .42:-12 .64:0 .74:12 .84:0
          head.rotate   0:0 .2:14 .42:-20 .64:0
          jaw.rotate    .3:0 .4:24 .56:24 .62:0
          plumes.rotate 0:0 .42:18 .7:-6 1:0
        """;

    /// <summary>
    /// The wide bevel suits the body; neck, head and wing replace it with 14 to 16, being slimmer.
    /// </summary>
    private static readonly SolidStyle White =
        new(Material.Enamel("#4a5468", "#a4b0c0", "#d8dfe6", "#f6f8f8", "#ffffff",
            "#ffffff") with { Highlight = .12f, Reflection = 0 })
        {
            Bevel = 24,
            OutlineWidth = 2.5f,
        };

    private static readonly SolidStyle Black =
        new(Material.Enamel("#08080e", "#14141e", "#20222e", "#343848", "#565c72",
            "#8890a8") with { Highlight = .25f, Reflection = 0 })
        {
            Bevel = 6,
            OutlineWidth = 2,
        };

    private static readonly SolidStyle Red = new(Bamboo.Rope) { Bevel = 7, OutlineWidth = 2 };
    private static readonly SolidStyle Horn = new(Bamboo.Cane) { Bevel = 5, OutlineWidth = 2 };

    /// <summary>For the lobby: all of it.</summary>
    public static Motif Whole => Limb.Still(new SKRect(-128, -190, 142, 118), Limbs());

    /// <summary>For a symbol: head and neck.</summary>
    public static Motif Bust => Limb.Still(new SKRect(-30, -196, 138, -44), Limbs());

    protected override bool HasAnimationTable => false;

    protected override void Build() => Character(Key, Acts, Limbs());

    /// <summary>
    /// Limbs are listed from back to front, not from parent to child: the plumes come before the
    /// body they hang on. The numbers given to On are the joint in the shared coordinates, such as
    /// 54, -142 for the head, which is exactly where the neck's path ends. If an outline moves, its
    /// joint must move too.
    /// </summary>
    private static Limb[] Limbs()
    {
        // One wing serves twice: a renamed copy opens the list, behind the body, and the wing
        // itself closes it, in front. Both hang on the same shoulder.
        var wing = Wing();
        return
        [
            wing with { Name = "wing_far" },
            .. Leg("l", -16),
            .. Leg("r", 12),
            new Limb("plumes", [.. Enumerable.Range(0, 4).Select(index => (Plume(index), Black))])
                .On("body", -46, 20),
            new Limb("neck",
                (Tapered("M30 2 C74 -30 26 -82 54 -142", 58, 38, 27, 23, 22), White with { Bevel = 15 }),
                (Tapered("M62 -28 C70 -52 44 -84 63 -138", 3, 13, 14, 11), Black with { OutlineWidth = 0 }))
                .On("body", 34, 0),
            new Limb("jaw",
                ("M78 -146 Q108 -142 130 -138 Q102 -128 78 -135Z", Horn with { Face = Bamboo.Cane.Darker(.14f) }))
                .On("head", 80, -143),
            new Limb("head",
                ("M76 -164 Q112 -156 142 -141 Q108 -139 76 -142Z", Horn),
                (Oval(58, -152, 28, 25), White with { Bevel = 16 }),
                ("M32 -158 C32 -188 78 -192 86 -160 C72 -171 50 -170 32 -158Z", Red))
                .With(DrawCheek).On("neck", 54, -142),
            new Limb("eyes", Shapes.Box(66, -153, 20, 22), DrawEye).On("head"),
            new Limb("body",
                ("M-76 40 C-80 0 -44 -32 6 -36 C46 -38 66 -12 58 16 C50 48 16 68 -20 66 C-46 66 -68 56 -76 40Z", White))
                .On(null, 0, 56),
            wing,
        ];
    }

    /// <summary>Black along its hind edge, which shows when it is spread.</summary>
    private static Limb Wing() => new Limb("wing",
    [
        .. Enumerable.Range(0, 6).Select(feather => (Feather(feather), Black)),
        ("M36 -12 C14 -36 -38 -26 -72 4 C-92 22 -104 32 -112 40 C-80 50 -30 50 2 34 C26 22 44 6 36 -12Z",
            White with { Bevel = 14 }),
    ]).With(DrawFeathers).On("body", 26, -8);

    /// <summary>
    /// Feathers fan out along the wing's hind edge, each further back and higher than the last: the
    /// tip of feather 0 is at -82, 84 and that of feather 5 at -127, 39.
    /// </summary>
    private static string Feather(int index) =>
        $"M{-14 - index * 7} {16 + index} Q{-66 - index * 6} {62 - index * 6} {-82 - index * 9} {84 - index * 9} "
        + $"Q{-36 - index * 9} {82 - index * 9} {6 - index * 9} {38 - index * 3}Z";

    /// <summary>
    /// Four plumes start at the same x, 8 apart in height. Their tips go from -124, 66 for the
    /// first to -97, 96 for the last, so they droop more steeply one by one.
    /// </summary>
    private static string Plume(int index) =>
        $"M-44 {4 + index * 8} Q-100 {6 + index * 12} {-124 + index * 9} {66 + index * 10} "
        + $"Q-82 {56 + index * 8} -40 {30 + index * 8}Z";

    /// <summary>
    /// The knee is at y 84, where the thigh's path ends, the shin's begins and the shin's joint
    /// lies, so the leg stays whole when it bends. The side ends up in the limbs' names, and the
    /// acts rely on "l" and "r".
    /// </summary>
    private static Limb[] Leg(string side, int x)
    {
        var skin = Black with { Bevel = 4 };
        return
        [
            new Limb("shin_" + side, (Thick($"M{x} 84 V112 l15 3 M{x} 112 l-14 3", 6.5f), skin))
                .On("leg_" + side, x, 84),
            new Limb("leg_" + side, (Thick($"M{x} 50 V84", 8.5f), skin)).On(null, x, 54),
        ];
    }

    /// <summary>
    /// Two rows of three arcs, in the same coordinates as the wing's outline, so they move with
    /// both wings. The colour's first two digits are its opacity.
    /// </summary>
    private static void DrawFeathers(SKCanvas canvas)
    {
        using var pen = Paints.Stroke(SKColor.Parse("#70a4b0c0"), 2);
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-4, -8), (-26, 0), (-48, 8), (-14, 12), (-38, 20),
            (-62, 24)])
        {
            canvas.DrawArc(Shapes.Box(x, y, 24, 20), 70, 150, false, pen);
        }
    }

    private static void DrawCheek(SKCanvas canvas)
    {
        using var blush = Paints.Soft(SKColor.Parse("#80ff8878"), 3);
        canvas.DrawOval(50, -138, 9, 5, blush);
    }

    /// <summary>
    /// Painted from the largest circle to the smallest, with the ring's dark paint used again for
    /// the pupil. The iris sits 1 to the right of the ring, which turns the gaze that way. The
    /// ring's centre is also that of the limb's box, so the two must be moved together.
    /// </summary>
    private static void DrawEye(SKCanvas canvas)
    {
        using var ring = Paints.Fill(SKColor.Parse("#10101a"));
        using var iris = Paints.Fill(SKColor.Parse("#a85a18"));
        using var white = Paints.Fill(SKColors.White);
        canvas.DrawCircle(66, -153, 9, ring);
        canvas.DrawCircle(67, -152, 6.4f, iris);
        canvas.DrawCircle(67.5f, -152, 4.2f, ring);
        canvas.DrawCircle(64, -156, 3, white);
    }
}
