/*
 * Defines the miner as a tree of limbs and the script that moves them. Limbs lists the parts in
 * one coordinate space, with On naming a parent and a pivot; Acts addresses them by name, so a
 * limb and its tracks must be renamed together. Both arms turn about the same pivot with the same
 * keys, which keeps both hands on the pickaxe. Spark and chips start from Blow at .26 and .6, when
 * the arms reach the bottom of their swing. Portrait reuses the body and Head without the arms.
 */
using Rovav.Content.Animation;
using Rovav.Content.Kit;
using static Rovav.Content.Animation.Outlines;

namespace Rovav.Content.Packages.Machines.DizeDerur;

/// <summary>He stands in the left gallery and hews a vein of gold out of the rock.</summary>
internal static class Miner
{
    /// <summary>Two blows of the pickaxe, then a look at what has come loose.</summary>
    public const string Acts = """
        anim hengbankuanggong_beijing 3.6 loop
          body.rotate   0:-1 .14:6~out .2:6 .26:-10~in .33:-9 .48:6~out .54:6 .6:-10~in .68:-8 .8:-3 1:-1
          body.scale    .2:1 .26:1.03,.96 .32:1 .54:1 .6:1.03,.96 .66:1 .84:1.012,.985 1:1
          arm.rotate    0:-10 .14:56~out .2:60 .26:-42~in .33:-40 .48:56~out .54:60 .6:-42~in .68:-40 .8:-12 1:-10
          arm_far.rotate 0:-10 .14:56~out .2:60 .26:-42~in .33:-40 .48:56~out .54:60 .6:-42~in .68:-40 .8:-12 1:-10
          head.rotate   0:0 .14:-5~out .26:5~in .48:-5~out .6:5~in .72:4 .8:-7 .92:-7 1:0
          beard.rotate  0:0 .16:-5 .28:9~out .36:-2 .5:-5 .62:9~out .7:-2 .84:3 1:0
          eyes.scale    .24:1 .26:1,.15 .3:1 .58:1 .6:1,.15 .64:1 .86:1 .875:1,.1 .89:1
          brows.move    .74:0,0 .8:0,5 .92:0,5 1:0,0
          light.alpha   0:.7 .14:.5 .26:1 .48:.5 .6:1 .8:.8 1:.7
          spark.alpha   .25:0 .26:1 .34:0 .59:0 .6:1 .68:0
          spark.scale   .25:.3 .3:1.3~out .34:.6 .59:.3 .64:1.3~out .68:.6
          chip_l.alpha  .25:0 .26:1 .37:1 .39:0 .59:0 .6:1 .71:1 .73:0
          chip_l.move   .26:0,0 .32:-16,-52~out .39:-26,34~in .59:0,0~hold .6:0,0 .66:-14,-60~out .73:-22,34~in
          chip_l.rotate .26:0 .39:300 .6:0 .73:300
          chip_r.alpha  .25:0 .26:1 .38:1 .4:0 .59:0 .6:1 .72:1 .74:0
          chip_r.move   .26:0,0 .33:30,-64~out .4:46,40~in .59:0,0~hold .6:0,0 .67:24,-54~out .74:40,40~in
          chip_r.rotate .26:0 .4:-260 .6:0 .74:-260
        """;

    /// <summary>Where the pickaxe strikes.</summary>
    private static readonly SKPoint Blow = new(-80, 84);

    /// <summary>
    /// The bevel of 14 suits the large shape of the head; smaller parts take a copy with a lower
    /// one, such as 6 for the ear.
    /// </summary>
    private static readonly SolidStyle Skin = new(
        Material.Enamel("#5a2410", "#a4552c", "#dc9060", "#f8bc8c", "#ffdcb4", "#fff0dc") with { Highlight = .2f })
    {
        Bevel = 14,
        OutlineWidth = 2,
    };

    private static readonly SolidStyle Shirt =
        new(Material.Lacquer.WithGrain(Grain.Cloth)) { Bevel = 11, OutlineWidth = 2 };
    private static readonly SolidStyle Denim =
        new(Material.Of("#3a66b0").WithGrain(Grain.Cloth)) { Bevel = 12, OutlineWidth = 2 };
    private static readonly SolidStyle Boot = new(Material.Leather) { Bevel = 9, OutlineWidth = 2 };
    private static readonly SolidStyle Beard = new(Material.Of("#c4601c")) { Bevel = 10, OutlineWidth = 2 };
    private static readonly SolidStyle Helmet = new(Material.Amber.Darker(-.08f)) { Bevel = 16, OutlineWidth = 2 };
    private static readonly SolidStyle Brass = new(Material.Brass) { Bevel = 5, OutlineWidth = 1.4f };
    private static readonly SolidStyle White = new(Material.Pearl) { Bevel = 3, OutlineWidth = 1.4f };
    private static readonly SolidStyle Dark = new(Material.Ebony) { Bevel = 2, OutlineWidth = 0 };

    /// <summary>
    /// Kept apart from Limbs because Portrait needs it with the body alone. Later limbs cover
    /// earlier ones: the beard lies over the chin, the nose over the moustache and the helmet over
    /// the top of the head. The parts hang on "head", so a nod takes them along.
    /// </summary>
    private static readonly Limb[] Head =
    [
        new Limb("head",
            (Oval(34, -64, 11, 13), Skin with { Bevel = 6 }),
            ("M-42 -92 H34 Q44 -60 26 -36 Q-6 -14 -36 -38 Q-48 -60 -42 -92Z", Skin)).With(DrawCheeks)
            .On("body", 0, -34),
        new Limb("eyes",
            (Oval(-27, -72, 8, 9) + Oval(2, -72, 9, 10), White),
            (Oval(-29, -71, 4, 5.5f) + Oval(-1, -71, 4.5f, 6), Dark)).On("head"),
        new Limb("beard",
            ("M38 -70 Q48 -34 26 -6 L20 -12 Q10 10 -6 14 L-8 4 Q-24 10 -36 -2 L-34 -10 Q-52 -24 -46 -50 Q-30 -38 -14 "
                + "-42 Q14 -38 24 -56 L28 -72Z", Beard),
            ("M-14 -48 Q2 -58 16 -44 Q24 -36 30 -40 Q26 -24 8 -26 Q-6 -28 -14 -38 Q-22 -28 -36 -28 Q-50 -28 -52 -42 "
                + "Q-44 -38 -38 -44 Q-28 -56 -14 -48Z", Beard with { Face = Material.Of("#dc7c2c"), Bevel = 7 }))
            .On("head", 0, -52),
        new Limb("nose", (Oval(-16, -56, 13, 11), Skin with { Face = Material.Of("#f49c74"), Bevel = 9 })).On("head"),
        new Limb("brows",
            (Thick("M-36 -84 L-20 -82", 7) + Thick("M-8 -83 Q2 -90 14 -84", 7),
                Beard with { Bevel = 3, OutlineWidth = 1.4f })).On("head"),
        new Limb("helmet",
            ("M-46 -86 Q-50 -132 -2 -134 Q46 -132 46 -86Z", Helmet),
            ("M-10 -136 H6 Q12 -112 12 -86 H-16 Q-16 -112 -10 -136Z", Helmet with { Bevel = 6 }),
            ("M-62 -84 Q-58 -94 -42 -94 H42 Q54 -92 54 -84 Q50 -76 0 -78 Q-56 -74 -62 -84Z", Helmet with { Bevel = 7 }),
            (Oval(-28, -108, 15, 16), Brass),
            (Oval(-30, -108, 10, 11),
                new(Material.Cream) { Bevel = 4, OutlineWidth = 1, Glow = SKColor.Parse("#fff0a0") }))
            .On("head", 0, -84),
    ];

    /// <summary>
    /// Serves twice: Limbs places a copy 44 further left and 3 higher as the far leg, and lists it
    /// first so that it lies behind.
    /// </summary>
    private static readonly Limb Leg = new Limb("leg_near",
        ("M0 40 H44 Q46 74 38 104 H4 Q-4 76 0 40Z", Denim),
        ("M-2 98 H42 L42 130 H-22 Q-28 112 -2 108Z", Boot),
        (Thick("M-20 129 H40", 6), Boot with { Face = Material.Ebony, Bevel = 2 })).On(null, 20, 110);

    /// <summary>
    /// The order is the stacking order: arm_far precedes the body, and the vein follows the arm, so
    /// that the pick sinks into the rock instead of lying on it. The limbs marked Hidden, which are
    /// light, spark and both chips, are the ones with an alpha track in Acts. The light's centre,
    /// (-30, -108), is that of the lamp on the helmet, and the two have to move together. Portrait
    /// looks up "body" with First, which throws if that name is gone.
    /// </summary>
    public static readonly Limb[] Limbs =
    [
        new Limb("arm_far", (Thick("M-14 -14 Q-44 4 -62 -20", 20), Shirt with { Face = Shirt.Face.Darker(.12f) }),
            (Oval(-72, -26, 12, 11), Skin with { Bevel = 8 })).On("body", 10, -14),
        Leg.Placed(1, -44, -3) with { Name = "leg_far" },
        Leg,
        new Limb("body",
            ("M-30 -40 Q4 -54 36 -36 Q56 6 46 52 Q2 66 -42 50 Q-50 4 -30 -40Z", Shirt),
            ("M-30 -4 H20 L46 22 Q52 46 44 66 Q0 78 -42 64 Q-50 40 -44 20Z", Denim),
            (Thick("M20 -2 Q34 -22 30 -40M-28 -2 Q-32 -20 -26 -38", 9), Denim with { Bevel = 4 }),
            (Oval(19, 1, 5.5f, 5.5f) + Oval(-28, 1, 5.5f, 5.5f), Brass with { Bevel = 3 }),
            ("M-24 14 H10 V30 Q-7 42 -24 30Z", Denim with { Bevel = 4, OutlineWidth = 1.4f }),
            (Thick("M-44 50 Q0 64 47 49", 11), Boot with { Bevel = 5 }),
            ("M-14 47 H6 V66 H-14Z", Brass)).On(null, 2, 70),
        new Limb("arm",
            (Thick("M-28 -2 L-118 -56", 11), new(Material.Wood) { Bevel = 4, OutlineWidth = 2 }),
            (Tapered("M-76 -92 Q-128 -62 -128 0", 3, 14, 20, 14, 3),
                new(Material.Chrome) { Bevel = 6, OutlineWidth = 2 }),
            (Thick("M-107 -49 L-117 -55", 19), new(Material.Iron) { Bevel = 5, OutlineWidth = 1.6f }),
            (Thick("M10 -14 Q-14 16 -36 -4", 24), Shirt),
            (Thick("M-32 -1 L-37 -5", 25), Shirt with { Bevel = 6 }),
            (Oval(-48, -13, 14, 13), Skin with { Bevel = 9 })).On("body", 10, -14),
        .. Head,
        new Limb("light", new SKRect(-170, -180, 110, -40), canvas =>
            Rays.DrawGlow(canvas, new SKPoint(-30, -108), 68, SKColor.Parse("#b0ffe8a0"))) { AddsLight = true }
            .On("head").Hidden(),
        new Limb("vein", new SKRect(-134, 68, -34, 134), DrawVein).On(null, -84, 130),
        new Limb("spark", Shapes.Square(Blow, 90), canvas => Rays.DrawSparkle(canvas, Blow, 44))
            .On(null, Blow.X, Blow.Y).Hidden(),
        Chip("chip_l", 7),
        Chip("chip_r", 9),
    ];

    /// <summary>Head and shoulders.</summary>
    public static Motif Portrait =>
        Limb.Still(new SKRect(-66, -140, 62, -4), [Limbs.First(limb => limb.Name == "body"), .. Head]);

    /// <summary>
    /// Both chips start at Blow; their tracks give them different paths and spins. A chip has faded
    /// out by .4 and again by .74, so its way back to the start goes unseen.
    /// </summary>
    private static Limb Chip(string name, float radius) =>
        new Limb(name, Shapes.Square(Blow, 2 * radius), canvas => Explosives.DrawNugget(canvas, Blow, radius, 20))
            .On(null, Blow.X, Blow.Y).Hidden();

    private static void DrawCheeks(SKCanvas canvas)
    {
        using var blush = Paints.Soft(SKColor.Parse("#90ff5030"), 5);
        // The cheek on the right is larger, 8 against 6, because the face is turned to the left.
        canvas.DrawCircle(16, -58, 8, blush);
        canvas.DrawCircle(-36, -58, 6, blush);
    }

    private static void DrawVein(SKCanvas canvas)
    {
        // Fills x -134 to -34 and y 72 to 134, within the bounds given to the limb, and Blow lies
        // near its upper edge. If the vein moves, Blow, the bounds and the nuggets must follow.
        Piece.Draw(canvas, "M2 100L8 48L26 14L52 22L78 6L94 50L99 100Z", SKRect.Create(-134, 72, 100, 62),
            Material.Granite, 7);
        foreach (var (x, y, radius) in (ReadOnlySpan<(float, float, float)>)[(-106, 92, 8), (-84, 94, 11), (-62, 92, 9),
            (-96, 110, 9), (-72, 113, 11), (-118, 116, 6), (-50, 114, 6)])
        {
            // Taking the angle from x turns the seven nuggets differently without a further number
            // in the table: -84 gives -420 degrees, the same as -60.
            Explosives.DrawNugget(canvas, new SKPoint(x, y), radius, x * 5);
        }
    }
}
