/*
 * Draws the thunder god from vector limbs and gives him three animations. Body, Arms, Mane and
 * Face all place their shapes in one common coordinate space, so parts fit together without
 * offsets. The order of the list is the order of painting, while On names the limb that a part
 * moves with and the joint it turns about. Acts addresses limbs by name, so a renamed limb needs
 * the same change in that text. Portrait and Whole reuse the limbs as still pictures, without the
 * glare and the sparks.
 */
using Rovav.Content.Animation;
using Rovav.Content.Kit;
using static Rovav.Content.Animation.Outlines;

namespace Rovav.Content.Packages.Machines.Zevi;

/// <summary>
/// The lord of the summit, from the waist up. He weighs a bolt in his hand, and throws it when a feature begins.
/// </summary>
internal sealed class ThunderGod() : Package("Zevi")
{
    // His trunk never moves, since a picture that stands still costs far less to draw.
    private const string Acts = """
        anim zevi_base_loop 4.4 loop
          head.rotate     wave -2.5 2.5
          head.move       wave 0,0 0,-3 2
          beard.rotate    wave 2 -2 1 .15
          brows.move      .3:0,0 .36:0,-4 .5:0,-4 .56:0,0
          eyes.scale      .7:1 .72:1,.1 .74:1
          forearm.rotate  wave -5 5 1 .2
          bolt.rotate     wave 4 -4 2
          sparks.alpha    0:0 .1:0 .12:1 .15:.2 .18:1 .26:0 .6:0 .62:1 .65:.3 .68:.9 .76:0
        anim zevi_respin_loop 2.2 loop like zevi_base_loop
          brows.move      0:0,3
          eyes.scale      0:1
          glare.alpha     wave .6 1 3
          arm.rotate      wave -9 -3
          forearm.rotate  wave -8 8 2
          beard.rotate    wave 3 -3 2
          sparks.alpha    wave .2 1 7
          sparks.scale    0:1 .24:1 .25:-1,1~hold .49:-1,1 .5:1,-1~hold .74:1,-1 .75:-1~hold 1:-1
        anim zevi_zc 1.4
          head.rotate     0:0 .35:7 .55:-8~in 1:0
          head.move       0:0,0 .35:4,-6 .55:-6,8~in 1:0,0
          brows.move      0:0,0 .2:0,4
          beard.scale     .4:1 .55:1.05,1.12 1:1
          glare.alpha     0:0 .2:1
          arm.rotate      0:0 .35:-34~out .55:26~in 1:0
          forearm.rotate  0:0 .35:44~out .55:-96~in 1:0
          bolt.scale      0:1 .35:1.4 .6:2.2
          bolt.move       .5:0,0 .68:-300,-120~in
          bolt.alpha      .58:1 .68:0
          sparks.alpha    0:0 .15:1
        """;

    /// <summary>
    /// One colour for the bolt's glow, the glare in his eyes and the lightning, so that they look
    /// like one power.
    /// </summary>
    private static readonly SKColor Spark = SKColor.Parse("#58c8ff");

    private static readonly Material Flesh =
        Material.Enamel("#4a1c08", "#8a4420", "#c47a48", "#eaa874", "#ffcfa0", "#ffe8d0") with { Highlight = .25f,
            Polish = 6 };

    private static readonly SolidStyle Skin = new(Flesh) { Bevel = 24, OutlineWidth = 2.2f };
    /// <summary>
    /// Takes over Skin but with a flatter bevel and a thin outline from the flesh's own dark end,
    /// so that muscles look like relief on the body and not like separate pieces.
    /// </summary>
    private static readonly SolidStyle Muscle =
        Skin with { Bevel = 14, OutlineWidth = .8f, OutlineColor = Flesh.ColorAt(.2f) };
    private static readonly SolidStyle Gold = new(Material.Gold) { Bevel = 5, OutlineWidth = 1.5f };
    private static readonly SolidStyle Robe =
        new(Material.Violet with { Highlight = .3f }) { Bevel = 12, OutlineWidth = 1.5f };

    private static readonly SolidStyle Hair = new(Material.Pearl with { Highlight = .3f, FaceTone = .68f })
    {
        Bevel = 11,
        OutlineWidth = 1.2f,
        OutlineColor = SKColor.Parse("#4a5480"),
    };

    protected override bool HasAnimationTable => false;

    /// <summary>His head and shoulders, for the wild and the lobby.</summary>
    public static Motif Portrait => Limb.Still(Shapes.Box(0, -82, 220, 220), [Mane(), Body(), .. Face()]);

    /// <summary>All of him.</summary>
    public static Motif Whole => Limb.Still(Shapes.Box(50, -30, 450, 450), [Mane(), .. Arms(), Body(), .. Face()]);

    /// <summary>
    /// The mane comes first, behind everything, and the arms come before the body so that the
    /// shoulders lie under it. Glare and sparks start hidden, and the alpha lines in Acts bring
    /// them out: the sparks in all three animations, the glare only in zevi_respin_loop and
    /// zevi_zc.
    /// </summary>
    protected override void Build() => Character("rovav__zevi__animation__title_man", Acts,
    [
        Mane(),
        .. Arms(),
        Body(),
        .. Face(),
        new Limb("glare", Shapes.Box(0, -122, 100, 60), DrawGlare) { AddsLight = true }.On("head").Hidden(),
        new Limb("sparks", Shapes.Box(186, -118, 170, 190), DrawSparks) { AddsLight = true }.On("bolt").Hidden(),
    ]);

    /// <summary>
    /// Later shapes cover earlier ones: skin, muscles, robe, gold seam and brooch. Only one side of
    /// the chest has its large muscle drawn, as the robe lies over the other. The brooch is two
    /// discs of radius 21 and 11, which leaves a gold ring 10 wide around the stone.
    /// </summary>
    private static Limb Body() => new("body",
        ("M-28 -64 H28 L40 -36 Q112 -28 122 16 Q118 60 92 78 L76 190 H-76 L-92 78 Q-118 60 -122 16 Q-112 -28 -40 -36Z",
            Skin),
        (Oval(-22, 110, 22, 17), Muscle), (Oval(22, 110, 22, 17), Muscle), (Oval(22, 142, 21, 16), Muscle),
        ("M2 4 Q60 -14 96 22 Q100 74 50 84 Q6 88 2 66Z", Muscle with { Bevel = 24 }),
        ("M-50 -40 Q-104 -38 -116 -6 Q-104 110 -84 194 H84 L86 170 Q-10 110 -50 -40Z", Robe),
        ("M-96 -24 Q-80 110 -20 194 H20 Q-60 100 -80 -30Z", Robe with { Face = Robe.Face.Darker(-.06f) }),
        (Thick("M-52 -36 Q-10 110 84 172", 12), Gold),
        (Oval(-82, -14, 21, 21), Gold with { Bevel = 8 }),
        (Oval(-82, -14, 11, 11), Gold with { Face = Material.Aqua, Bevel = 8 }));

    /// <summary>
    /// Painting and movement run in different orders here. The forearm hangs on the arm but is
    /// painted before it, so the upper arm covers the elbow when it bends; the fist comes after the
    /// bolt, so the fingers close around it. Bolt and fist both hang on the forearm and swing with
    /// it. The bolt turns about (186, -118), the hand, which DrawSparks and the sparks' box in
    /// Build repeat, so move them together.
    /// </summary>
    private static Limb[] Arms() =>
    [
        new Limb("left",
            (Thick("M-104 12 L-138 104", 58), Skin),
            (Thick("M-138 108 L-104 176", 48), Skin),
            (Thick("M-152 56 L-100 76", 13), Gold)),
        new Limb("forearm",
            ("M150 14 Q146 -40 170 -100 H202 Q212 -30 198 20 Q172 44 150 14Z", Skin),
            ("M158 -56 Q184 -48 208 -56 L205 -92 H167Z", Gold with { Bevel = 8 }),
            (Oval(186, -72, 7, 7), Gold with { Face = Material.Aqua })).On("arm", 174, 10),
        new Limb("arm", ("M92 -14 Q132 -40 170 -12 Q204 -4 196 26 Q150 58 96 52Z", Skin)).On("body", 104, 14),
        new Limb("bolt",
            ("M262 -226 L186 -168 L206 -156 L150 -104 L170 -94 L112 -12 L204 -84 L184 -98 L238 -146 L218 -160Z",
                new SolidStyle(Material.PolishedGold) { Bevel = 9, OutlineWidth = 1.5f, Glow = Spark })).On(
                    "forearm", 186, -118),
        new Limb("fist",
        [
            (Oval(187, -116, 24, 23), Skin with { Bevel = 14 }),
            .. Enumerable.Range(0, 4).Select(finger =>
                (Thick($"M{184 - finger * 6} {-137 + finger * 10} l20 11", 11), Muscle with { Bevel = 5 })),
        ]).On("forearm"),
    ];

    /// <summary>
    /// Painted behind the body yet fixed to the head, so it follows each nod. The curls go from the
    /// lowest up, so each overlaps the one below. Locks mirrors every entry whose X isn't 0, and
    /// these five give ten curls.
    /// </summary>
    private static Limb Mane() => new Limb("mane",
    [
        ("M-52 -160 Q-96 -110 -72 -44 H72 Q96 -110 52 -160Z", Hair with { Face = Hair.Face.Darker(.2f) }),
        .. Locks((70, -52, 17), (78, -78, 19), (76, -106, 20), (68, -134, 21), (52, -158, 21)),
    ]).On("head");

    /// <summary>
    /// The head turns about the neck at (0, -56), and eyes, brows and beard hang on it and follow.
    /// Each is a limb of its own so that Acts can move it alone: a blink squashes the eyes to a
    /// tenth of their height. Within the head the laurel comes after the hair and the stone after
    /// the laurel, because each lies on the one before.
    /// </summary>
    private static Limb[] Face() =>
    [
        new Limb("head",
        [
            ("M-46 -150 Q0 -180 46 -150 Q56 -100 40 -66 Q0 -40 -40 -66 Q-56 -100 -46 -150Z", Skin),
            .. Locks((52, -118, 12), (48, -140, 15), (34, -170, 20), (13, -178, 20)),
            .. Laurel(),
            (Oval(0, -158, 9, 10), Gold with { Face = Material.Aqua, Rim = Material.Gold, RimWidth = 3 }),
        ]).On("body", 0, -56),
        new Limb("eyes", Shapes.Box(0, -121, 72, 18), DrawEyes).On("head"),
        new Limb("brows",
            ("M-5 -127 Q-22 -146 -47 -134 Q-28 -134 -7 -121Z", Hair with { Bevel = 4 }),
            ("M5 -127 Q22 -146 47 -134 Q28 -134 7 -121Z", Hair with { Bevel = 4 })).On("head"),
        new Limb("beard",
        [
            ("M-50 -106 Q-36 -84 0 -88 Q36 -84 50 -106 Q66 -40 0 26 Q-66 -40 -50 -106Z", Hair),
            .. Locks(
                (0, 12, 14), (14, -8, 15), (28, -30, 15), (0, -30, 16), (41, -54, 14), (14, -52, 15), (47, -80, 12)),
            ("M-13 -78 Q0 -83 13 -78 Q0 -66 -13 -78Z", Muscle with { Face = Material.Lacquer, Bevel = 3 }),
            ("M0 -96 Q-26 -100 -36 -78 Q-40 -68 -50 -66 Q-18 -60 0 -84Z", Hair with { Bevel = 7 }),
            ("M0 -96 Q26 -100 36 -78 Q40 -68 50 -66 Q18 -60 0 -84Z", Hair with { Bevel = 7 }),
            ("M-4 -126 H4 L8 -106 Q16 -98 9 -94 Q0 -88 -9 -94 Q-16 -98 -8 -106Z", Muscle with { Bevel = 7 }),
        ]).On("head", 0, -96),
    ];

    /// <summary>Curls that end in a point, each with its twin on the other side.</summary>
    private static IEnumerable<(string, SolidStyle)> Locks(params (float X, float Y, float Radius)[] locks) =>
        from curl in locks
        from side in curl.X == 0 ? (int[])[1] : [-1, 1]
        let r = curl.Radius
        select (
            $"M{side * curl.X} {curl.Y - r} c{side * r * 1.3f} 0 {side * r * 1.4f} {r * 1.9f} {-side * r * .3f} {r * 2.4f} "
            + $"q{side * r * .3f} {-r * .5f} {-side * r * .3f} {-r * .7f} c{-side * r * .7f} {-r * .5f} {-side * r * .4f} {-r * 1.7f} "
            + $"{side * r * .6f} {-r * 1.7f}Z",
            Hair with { Bevel = r * .7f });

    /// <summary>
    /// Two sides, four steps and two leans make 16 leaves. The steps count down so that the leaves
    /// nearer the brow overlap the outer ones. For side 1, step 3 and lean -13 a leaf starts at
    /// (45, -149), runs to a tip 24 across and 13 up, and returns by the same distance, so the
    /// outline closes by itself. The halving of lean is whole-number division: -13 gives -6.
    /// </summary>
    private static IEnumerable<(string, SolidStyle)> Laurel() =>
        from side in (int[])[-1, 1]
        from step in (int[])[3, 2, 1, 0]
        from lean in (int[])[-13, 5]
        select (
            $"M{side * (6 + step * 13)} {-158 + step * step} q{side * 8} {lean - 9} {side * 24} {lean} "
            + $"q{-side * 8} {9 - lean / 2} {-side * 24} {-lean}Z",
            Gold with { Bevel = 4, OutlineWidth = 1 });

    private static void DrawEyes(SKCanvas canvas)
    {
        using var white = Paints.Fill(SKColors.White);
        using var iris = Paints.Fill(SKColor.Parse("#1c8cf0"));
        using var dark = Paints.Fill(SKColor.Parse("#101830"));
        using var lid = Paints.Stroke(SKColor.Parse("#3a1406"), 2);
        // Side flips every x, so both eyes come from one set of numbers. The lid is drawn last
        // because the iris, from -125 to -115 in height, just touches the edge of the eye there.
        foreach (int side in (int[])[-1, 1])
        {
            using var eye = Shapes.FromSvg(
                $"M{side * 10} -118Q{side * 22} -130 {side * 35} -122Q{side * 24} -111 {side * 10} -118Z");
            canvas.DrawPath(eye, white);
            canvas.DrawCircle(side * 22, -120, 5, iris);
            canvas.DrawCircle(side * 22, -120, 2.2f, dark);
            canvas.DrawPath(eye, lid);
        }
    }

    private static void DrawGlare(SKCanvas canvas)
    {
        // The same centres as the pupils in DrawEyes; if the eyes move, these have to follow.
        foreach (var eye in (SKPoint[])[new(-22, -120), new(22, -120)])
        {
            Rays.DrawGlow(canvas, eye, 24, Spark);
            Rays.DrawSparkle(canvas, eye, 17);
        }
    }

    private static void DrawSparks(SKCanvas canvas)
    {
        // The joint at which the bolt hangs on the forearm, so the lightning springs from the
        // fist.
        var hand = new SKPoint(186, -118);
        // Five arcs, 1.3 radians apart, go nearly once around the hand: the last starts at 5.2 of
        // about 6.28. Each ends .4 further round than it starts, which makes them slant. They
        // reach 78 from the hand, within the 85 that the limb's box of 170 allows to each side.
        for (int arc = 0; arc < 5; arc++)
        {
            Neon.DrawLightning(
                canvas, hand.Around(26, arc * 1.3f), hand.Around(78, arc * 1.3f + .4f), Spark, arc, 2.4f);
        }
    }
}
