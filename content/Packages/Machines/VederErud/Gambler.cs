/*
 * Defines a jointed penguin once and uses it both as an animated character and as still pictures.
 * Limbs holds outlines with their styles, joined by parent names and pivots; Acts moves those
 * limbs, addressing them by the same names. Build registers both under Key, by which a scene asks
 * for the character and one of its acts. The still motifs crop Limbs or JokerLimbs to different
 * rectangles. Static fields are filled in textual order, so styles, Foot and Arm must precede
 * Limbs, and Limbs and Cap must precede JokerLimbs.
 */
using Rovav.Content.Animation;
using Rovav.Content.Kit;
using static Rovav.Content.Animation.Outlines;

namespace Rovav.Content.Packages.Machines.VederErud;

/// <summary>The high roller himself: a penguin in tails who flips a chip and looks over his glasses.</summary>
internal sealed class Gambler() : Package("VederErud")
{
    /// <summary>
    /// Scenes pass this key to Actor, so it has to be the one that Build registers.
    /// </summary>
    public const string Key = "rovav__vedererud__animation__gambler";

    /// <summary>
    /// The name before the dot must be that of a limb. In flip the second toss is the first with .5
    /// added to its times: the chip leaves, peaks and lands at .12, .24 and .36, then at .62, .74
    /// and .86. The right arm and the spin of the chip follow the same shift, so retime the three
    /// tracks together. The glasses slide down between .42 and .58, while the chip is at rest. In
    /// dance and cheer the arms wave, so the chip is hidden with alpha 0 and the glasses stay in
    /// place.
    /// </summary>
    private const string Acts = """
        anim flip 3.81 loop                          // two bars of the base game's music
          body.rotate   wave -2 2 2
          body.scale    wave 1.015,.985 .99,1.01 4
          head.rotate   wave 3 -4 2 .1
          hat.rotate    wave -2 2 2 .2
          arm_l.rotate  wave -5 7 2 .3
          arm_r.rotate  0:0 .08:12 .14:-26~out .2:0 .34:0 .38:9 .44:0 .58:12 .64:-26~out .7:0 .84:0 .88:9 .94:0
          chip.move     .12:0,0 .24:4,-92~out .36:0,0~in .62:0,0 .74:4,-92~out .86:0,0~in
          chip.scale    .12:1 .15:.1,1 .18:1 .21:.1,1 .24:1 .27:.1,1 .3:1 .33:.1,1 .36:1 .62:1 .65:.1,1 .68:1 .71:.1,1 .74:1 .77:.1,1 .8:1 .83:.1,1 .86:1
          glasses.move  .42:0,0 .46:0,11 .54:0,11 .58:0,0
        anim dance 2.93 loop like flip
          body.move     wave -9,0 9,0 2
          body.rotate   wave 8 -8 2
          head.rotate   wave -9 9 2
          arm_l.rotate  wave 20 66 4
          arm_r.rotate  wave -20 -66 4 .5
          foot_l.rotate wave 0 20 2
          foot_r.rotate wave 0 -20 2 .5
          hat.move      wave 0,0 0,-14 4
          chip.alpha    0:0
          glasses.move  0:0,0
        anim cheer 1.82 loop like flip
          body.move     wave 0,0 0,-24 2
          body.scale    wave 1.05,.94 .97,1.04 2
          arm_l.rotate  wave 60 100 2
          arm_r.rotate  wave -60 -100 2
          hat.move      wave 0,0 0,-40 2 .08
          chip.alpha    0:0
          glasses.move  0:0,0
        """;

    private static readonly SolidStyle Coat = new(Material.Enamel("#040414", "#0a0a2a", "#16164a", "#262872", "#4a4ea0", "#9aa0e0"))
    {
        Bevel = 22,
        OutlineWidth = 2,
    };

    /// <summary>
    /// These styles are shared by many outlines. A limb that needs another bevel or face makes its
    /// own copy through with, which leaves the shared one as it is.
    /// </summary>
    private static readonly SolidStyle White = new(Material.Pearl) { Bevel = 14, OutlineWidth = 1.2f };
    private static readonly SolidStyle Velvet = new(Material.Ruby) { Bevel = 7, OutlineWidth = 1.6f };
    private static readonly SolidStyle Gold = new(Material.Gold) { Bevel = 4, OutlineWidth = 1.4f };
    private static readonly SolidStyle Orange = new(Material.Amber) { Bevel = 8, OutlineWidth = 1.8f };
    private static readonly SolidStyle Ink = new(Material.Ebony) { Bevel = 3, OutlineWidth = 1 };

    /// <summary>
    /// Hung on no other limb, so the feet stay on the ground while the body sways and hops.
    /// </summary>
    private static readonly Limb Foot = new Limb("foot_l",
        ("M-38 132 Q-24 126 -14 138 L-8 158 Q-22 166 -34 160 Q-48 170 -62 158 Q-60 142 -38 132Z", Orange))
        .On(null, -30, 136);

    /// <summary>
    /// Drawn for the left side and mirrored for the right. A change to the sleeve or the cuff
    /// therefore shows on both arms.
    /// </summary>
    private static readonly Limb Arm = new Limb("arm_l",
        ("M-50 -22 Q-96 6 -104 74 Q-100 92 -86 84 Q-62 54 -46 30Z", Coat with { Bevel = 14 }),
        (Thick("M-103 66 L-84 78", 8), White with { Bevel = 4 })).On("body", -52, -12);

    /// <summary>
    /// Listed from back to front: feet and left arm, body, head, glasses, hat, then the right arm
    /// and the chip. Glasses and hat hang on the head and follow it, as the head follows the body.
    /// Outlines joined by a plus share one style. The lights in the eyes are not mirrored: the eyes
    /// are at -21 and 21, the lights at -24 and 18, both 3 to the left, as if lit from one side.
    /// </summary>
    private static readonly Limb[] Limbs =
    [
        Foot,
        Foot.Mirror("foot_r"),
        Arm,
        new Limb("body",
            ("M0 -40 C52 -40 78 16 78 70 C78 122 46 148 0 148 C-46 148 -78 122 -78 70 C-78 16 -52 -40 0 -40Z", Coat),
            ("M0 -34 C34 -30 52 24 52 76 C52 118 30 140 0 140 C-30 140 -52 118 -52 76 C-52 24 -34 -30 0 -34Z", White),
            ("M0 52 L-50 28 Q-58 92 -46 112 L0 134 L46 112 Q58 92 50 28Z", Velvet with { Bevel = 10 }),
            (Oval(0, 74, 5, 5) + Oval(0, 96, 5, 5) + Oval(0, 117, 5, 5), Gold with { Bevel = 2 }),
            (Thick("M14 88 Q34 104 48 82", 4), Gold with { OutlineWidth = .8f }),
            ("M0 2 L-32 -14 Q-38 6 -32 22Z M0 2 L32 -14 Q38 6 32 22Z", Velvet with { Face = Material.Violet }),
            (Oval(0, 4, 8, 9), Gold)).On(null, 0, 140),
        new Limb("head",
            (Oval(0, -72, 60, 54), Coat),
            ("M0 -84 C-14 -112 -50 -100 -48 -66 C-46 -38 -24 -24 0 -24 C24 -24 46 -38 48 -66 C50 -100 14 -112 0 -84Z",
                White),
            (Oval(-21, -72, 9, 11) + Oval(21, -72, 9, 11), Ink),
            (Oval(-24, -76, 3, 3) + Oval(18, -76, 3, 3), White with { Bevel = 1, OutlineWidth = 0 }),
            ("M-18 -58 Q0 -68 18 -58 Q12 -36 0 -32 Q-12 -36 -18 -58Z", Orange),
            (Thick("M-14 -52 Q0 -44 14 -52", 2.4f), Ink with { OutlineWidth = 0 })).On("body", 0, -30),
        new Limb("glasses",
            (Thick("M-54 -80 H54", 5), Gold),
            ("M-46 -84 H-6 Q-4 -58 -24 -57 Q-46 -58 -46 -84Z", Ink with { Rim = Material.Gold, RimWidth = 3.5f }),
            ("M46 -84 H6 Q4 -58 24 -57 Q46 -58 46 -84Z", Ink with { Rim = Material.Gold, RimWidth = 3.5f }))
            .With(DrawGlints).On("head"),
        new Limb("hat",
            ("M-42 -112 L-48 -194 Q0 -208 48 -194 L42 -112Z", Coat with { Face = Material.Violet, Bevel = 16 }),
            ("M-45 -132 Q0 -118 45 -132 L43 -112 H-43Z", Gold),
            ("M-78 -118 Q0 -90 78 -118 Q82 -98 52 -94 Q0 -86 -52 -94 Q-82 -98 -78 -118Z",
                Coat with { Face = Material.Violet, Bevel = 9 }),
            ("M0 -138 L9 -124 L0 -110 L-9 -124Z", Velvet with { Bevel = 4 })).On("head", 0, -110),
        Arm.Mirror("arm_r"),
        new Limb("chip", new SKRect(76, 38, 124, 86), canvas =>
        {
            // The centre of the limb's rectangle, which spans 48 each way, so a radius of 22
            // leaves a margin of 2. The chip lies at the right hand but hangs on the body, which
            // lets it fly while the arm swings back.
            var middle = new SKPoint(100, 62);
            FeatureArt.DrawValuePlate(canvas, middle, 22, Material.Gold, Material.Ruby);
            CoinArt.Draw(canvas, middle, 13);
        }).On("body"),
    ];

    /// <summary>A jester's, with a bell at the end of each horn.</summary>
    private static readonly Limb Cap = new("cap",
        (Tapered("M-4 -104 C-16 -150 -2 -186 34 -184", 70, 56, 36, 8), Horn(Material.Amber)),
        (Tapered("M-34 -100 C-54 -150 -96 -152 -98 -104", 50, 48, 34, 8), Horn(Material.Violet)),
        (Tapered("M34 -100 C54 -150 96 -152 98 -104", 50, 48, 34, 8), Horn(Material.Emerald)),
        ("M-60 -108 Q0 -134 60 -108 L64 -84 L44 -94 L30 -78 L14 -94 L0 -80 L-14 -94 L-30 -78 L-44 -94 L-64 -84Z",
            Gold with { Bevel = 7 }),
        (Oval(-98, -92, 13, 13) + Oval(98, -92, 13, 13) + Oval(44, -184, 13, 13), Gold with { Bevel = 10 }));

    /// <summary>
    /// The brackets matter: without them the pattern would read as not hat, or chip, and the chip
    /// would stay. Cap comes last to lie over the head. It has no parent, which is enough because
    /// these limbs serve still pictures alone.
    /// </summary>
    private static readonly Limb[] JokerLimbs = [.. Limbs.Where(limb => limb.Name is not ("hat" or "chip")), Cap];

    /// <summary>
    /// The lower edge at 16 cuts the figure off above the chip, whose rectangle starts at 38.
    /// </summary>
    public static Motif Bust => Limb.Still(new SKRect(-106, -204, 106, 16), Limbs);

    /// <summary>
    /// Reaches further to the right than to the left, to 126, because the chip extends to 124.
    /// </summary>
    public static Motif Whole => Limb.Still(new SKRect(-106, -204, 126, 164), Limbs);

    /// <summary>In the cap that makes him wild.</summary>
    public static Motif Joker => Limb.Still(new SKRect(-112, -198, 112, 164), JokerLimbs);

    /// <summary>
    /// The rectangle is set by the bells of the cap: those at the sides reach 98 + 13 = 111, and
    /// the top one reaches -184 - 13 = -197. Larger bells would be cropped.
    /// </summary>
    public static Motif JokersHead =>
        Limb.Still(new SKRect(-112, -198, 112, -24),
            [.. JokerLimbs.Where(limb => limb.Name is "head" or "glasses" or "cap")]);

    protected override bool HasAnimationTable => false;

    protected override void Build() => Character(Key, Acts, Limbs);

    private static SolidStyle Horn(Material felt) => new(felt) { Bevel = 14, OutlineWidth = 2 };

    /// <summary>
    /// The second line is the first moved 54 to the right, not its mirror image, so both lenses
    /// catch the light from the same side.
    /// </summary>
    private static void DrawGlints(SKCanvas canvas)
    {
        using var light = Paints.Stroke(SKColors.White.Fade(.7f), 4);
        canvas.DrawLine(-38, -66, -28, -78, light);
        canvas.DrawLine(16, -66, 26, -78, light);
    }
}
