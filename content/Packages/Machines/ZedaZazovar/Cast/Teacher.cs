/*
 * Builds the teacher as a jointed puppet who beats time with a pointer. Limbs draws her parts and
 * hangs them on one another, Acts moves them by name, and Build passes both to Character under
 * Key. The skirt's plaid and the glasses are painted by methods of their own, which Limbs refers
 * to. Bust takes a still portrait from the same parts, so changes to her head or cardigan show
 * there too. Static initialisers run in textual order, which is why the colours and Leg come
 * before Limbs, and Limbs before Bust.
 */
using Rovav.Content.Animation;
using Rovav.Content.Kit;
using static Rovav.Content.Animation.Outlines;
using static Rovav.Content.Packages.Machines.ZedaZazovar.Wardrobe;

namespace Rovav.Content.Packages.Machines.ZedaZazovar;

/// <summary>The teacher, who beats time with her pointer until the whole class would have to dance.</summary>
internal sealed class Teacher() : Package("ZedaZazovar")
{
    public const string Key = "rovav__zedazazovar__animation__teacher";

    /// <summary>
    /// The pointer's beat quickens from act to act: two waves in 3.2 is one per 1.6, four in 1.8 is
    /// one per .45, and eight in 1.8 is one per .225. In the speed loop the spark flashes four
    /// times, a quarter of the loop apart, at .05, .3, .55 and .8. In the start act she has walked
    /// in by .64 and then raps at .72 and .84; spark.alpha peaks at those same times, so the arm
    /// and spark tracks must be moved together.
    /// </summary>
    private const string Acts = """
        anim teacher_loop_slow 3.2 loop
          body.move     wave 0,0 0,-4 2
          head.rotate   wave 5 -6
          eyes.scale    .4:1 .43:1,.1 .46:1
          brows.move    .5:0,0 .56:0,-6 .8:0,-6 .86:0,0
          arm_r.rotate  wave -6 22 2
          arm_l.rotate  wave -3 4 2
        anim waiting 1 loop like teacher_loop_slow
          body.move     0:-900,0
        anim teacher_loop_mid 1.8 loop like teacher_loop_slow
          body.move     wave 0,0 0,-10 4
          skirt.rotate  wave -4 4 2
          arm_r.rotate  wave -6 48 4
          arm_l.rotate  wave -8 14 2
          glasses.move  wave 0,0 0,4 4
        anim teacher_loop_speed 1.8 loop like teacher_loop_mid
          body.move     wave 0,2 0,-26 4
          body.rotate   wave -7 7 2
          skirt.rotate  wave -10 10 4
          leg_l.rotate  wave -10 18 4
          leg_r.rotate  wave 18 -10 4
          arm_r.rotate  wave -8 62 8
          arm_l.rotate  wave 10 74 4
          bun.move      wave 0,0 0,-8 8
          glasses.move  wave 0,0 0,9 8
          mouth.scale   wave 1.05,1.2 1.1,1.6 4
          spark.alpha   0:0 .05:1 .2:0 .3:1 .45:0 .55:1 .7:0 .8:1 .95:0
          spark.scale   0:.3 .2:1.3 .25:.3 .45:1.3 .5:.3 .7:1.3 .75:.3 .95:1.3
        anim teacher_start 1.8 like teacher_loop_slow        // marches in and raps for silence
          body.move     0:-420,0 .08:-380,-6 .16:-330,0 .24:-270,-6 .32:-210,0 .4:-150,-6 .48:-90,0 .56:-40,-6 .64:0,0 1:0,0
          leg_l.rotate  0:-20 .08:20 .16:-20 .24:20 .32:-20 .4:20 .48:-20 .56:16 .64:0 1:0
          leg_r.rotate  0:20 .08:-20 .16:20 .24:-20 .32:20 .4:-20 .48:20 .56:-16 .64:0 1:0
          skirt.rotate  wave -5 5 4
          arm_r.rotate  0:0 .64:-8 .72:46~in .78:0 .84:46~in .9:-4 1:-6
          spark.alpha   .7:0 .72:1 .78:0 .82:0 .84:1 .92:0
        """;

    private static readonly SolidStyle Flesh = Skin("#e8b088");
    private static readonly SolidStyle Cardigan = Cloth("#d8a018");
    private static readonly SolidStyle Skirt = Cloth("#246848");
    private static readonly SolidStyle Locks = Hair("#3c2018");

    /// <summary>
    /// The sock is one unit wider than the leg, 17 against 16, so it wraps round it and no skin
    /// shows at its edges. The hip joint at y 104 lies behind the skirt.
    /// </summary>
    private static readonly Limb Leg = new Limb("leg_l",
        (Thick("M-16 112V152", 16), Flesh with { Face = Material.Of("#d8a078") }),
        (Thick("M-16 140V152", 17), White with { Bevel = 5 }),
        ("M-30 160Q-28 148 -8 150L-6 178H-38Q-48 178 -44 170Z", Cloth("#7a2c1c") with { Bevel = 7 }))
        .On("body", -16, 104);

    /// <summary>
    /// Runs from back to front: the skirt covers the tops of the legs, and the cardigan covers the
    /// skirt's waist. Bun, skirt and glasses are separate limbs so that Acts can make them bounce
    /// and slip on their own. The spark hangs on the right arm and is centred at 112, -152, next to
    /// the pointer's tip at 112, -151, so it follows the pointer; moving the tip means moving the
    /// spark's box and its drawing too.
    /// </summary>
    private static readonly Limb[] Limbs =
    [
        new Limb("bun", (Oval(0, -176, 25, 22), Locks),
            (Thick("M-34 -190L32 -168", 4.5f), Cloth("#e83c50") with { Bevel = 2 })).On("head"),
        new Limb("locks", (Oval(0, -112, 49, 48), Locks)).On("head"),
        Leg,
        Leg.Mirror("leg_r"),
        new Limb("skirt",
            ("M-30 8Q0 -2 30 8Q52 70 60 118Q0 136 -60 118Q-52 70 -30 8Z", Skirt)).With(DrawPlaid).On("body", 0, 8),
        new Limb("body",
            ("M-36 -54Q0 -68 36 -54Q42 -20 33 14Q0 26 -33 14Q-42 -20 -36 -54Z", Cardigan),
            ("M-17 -60L0 -22L17 -60Q0 -68 -17 -60Z", White with { Bevel = 4 }),
            ("M-14 -54L0 -44L14 -54L12 -38L0 -44L-12 -38Z", Cloth("#e83c50") with { Bevel = 4 }),
            (Oval(0, -12, 3.6f, 3.6f), Braid), (Oval(0, 3, 3.6f, 3.6f), Braid)).On(null, 0, 170),
        .. Face(Flesh, Locks, "#98602c"),
        new Limb("fringe",
            ("M-46 -102C-54 -150 -26 -166 0 -166C26 -166 54 -150 46 -102Q42 -134 4 -152Q-40 -134 -46 -102Z", Locks))
            .On("head"),
        new Limb("glasses", new SKRect(-40, -130, 40, -90), DrawGlasses).On("head"),
        new Limb("arm_l",
            (Thick("M-34 -42Q-58 -10 -40 12", 19), Cardigan),
            ("M-64 -22L-26 -12L-32 32L-70 22Z", Cloth("#b82838") with { Bevel = 5 }),
            ("M-60 -14L-34 -7L-36 2L-62 -5Z", Braid with { Bevel = 2, OutlineWidth = .8f }),
            (Oval(-38, 18, 10, 10), Flesh with { Bevel = 6 })).On("body", -32, -44),
        new Limb("arm_r",
            (Thick("M34 -42Q62 -34 72 -62", 19), Cardigan),
            (Thick("M66 -66L112 -150", 5.5f), Cloth("#c88840") with { Bevel = 2 }),
            (Oval(112, -151, 6, 6), Cloth("#e83c50") with { Bevel = 4 }),
            (Oval(74, -72, 10, 10), Flesh with { Bevel = 6 })).On("body", 32, -44),
        new Limb("spark", Shapes.Square(new SKPoint(112, -152), 30), canvas =>
            Rays.DrawSparkle(canvas, new SKPoint(112, -152), 28)) { AddsLight = true }.On("arm_r").Hidden(),
    ];

    /// <summary>
    /// The frame begins at -200 because the bun reaches up to -198.
    /// </summary>
    public static Motif Bust { get; } = Limb.Still(
        new SKRect(-68, -200, 68, -54), [.. Limbs.Where(limb => limb.Name is not ("arm_l" or "arm_r"))]);

    protected override bool HasAnimationTable => false;

    protected override void Build() => Character(Key, Acts, Limbs);

    /// <summary>
    /// Paints the pattern over the plain skirt as part of the same limb, so it swings along. The
    /// clipping outline is the skirt's own drawn slightly smaller, 57 instead of 60 at the hem,
    /// which keeps the stripes off the edge.
    /// </summary>
    private static void DrawPlaid(SKCanvas canvas)
    {
        using var skirt = Shapes.FromSvg("M-28 12Q0 2 28 12Q50 70 57 114Q0 131 -57 114Q-50 70 -28 12Z");
        using var red = Paints.Stroke(SKColor.Parse("#a0e85838"), 5);
        using var pale = Paints.Stroke(SKColor.Parse("#70fff0b0"), 2);
        Layers.Clipped(canvas, skirt, () =>
        {
            // The seven pleats fan out from 9 apart at the top to 19 apart at y 130. Even folds
            // are red and odd ones pale; -3 % 2 is -1 in C#, so negative odd folds come out pale
            // as well.
            for (int fold = -3; fold <= 3; fold++)
            {
                canvas.DrawLine(fold * 9, 0, fold * 19, 130, fold % 2 == 0 ? red : pale);
            }
            // The two bands sag like the hem. With the control point 16 lower, the curve's middle
            // lies 8 below its ends, at 52 and 92.
            foreach (float y in (float[])[44, 84])
            {
                using var hem = Shapes.FromSvg($"M-70 {y}Q0 {y + 16} 70 {y}");
                canvas.DrawPath(hem, red);
            }
        });
    }

    /// <summary>
    /// Both lens rims, the bridge and the side pieces form one path, so a single outline serves two
    /// strokes.
    /// </summary>
    private static void DrawGlasses(SKCanvas canvas)
    {
        using var glass = Paints.Fill(SKColor.Parse("#30c8f0ff"));
        using var shade = Paints.Stroke(SKColor.Parse("#40140c"), 5);
        using var rim = Paints.Stroke(SKColor.Parse("#e83c50"), 3);
        using var wire =
            Shapes.FromSvg(
                $"{Oval(-17, -110, 16, 15)}{Oval(17, -110, 16, 15)}M-2 -112Q0 -115 2 -112M-33 -113L-43 -116M33 -113L43 -116");
        // The dark stroke is 5 wide and the red one on top is 3, which leaves a dark edge of 1 on
        // either side. Drawn the other way round, the red would vanish beneath the dark.
        canvas.DrawPath(wire, shade);
        canvas.DrawPath(wire, rim);
        // The lenses measure 14 by 13 and fit inside the rim, whose inner edge is at 14.5 by 13.5.
        // The tint's alpha is hex 30, 48 of 255, so the eyes show through.
        canvas.DrawOval(-17, -110, 14, 13, glass);
        canvas.DrawOval(17, -110, 14, 13, glass);
    }
}
