/*
 * Builds the air hostess as a jointed puppet, with a small plane that circles her in the fastest
 * loop. Acts scripts the movements by limb name, Limbs draws the parts and joins them to their
 * parents, and Build passes both to Character under Key. Leg and Arm are drawn for the left side
 * and mirrored for the right, so a change to either shows on both sides. They must stand above
 * Limbs, and Limbs above Bust, because static initialisers run in textual order.
 */
using Rovav.Content.Animation;
using Rovav.Content.Kit;
using static Rovav.Content.Animation.Outlines;
using static Rovav.Content.Packages.Machines.ZedaZazovar.Wardrobe;

namespace Rovav.Content.Packages.Machines.ZedaZazovar;

/// <summary>The air hostess, who shows the way to the exits: slowly, briskly, and at last in a whirl.</summary>
internal sealed class Hostess() : Package("ZedaZazovar")
{
    public const string Key = "rovav__zedazazovar__animation__hostess";

    /// <summary>
    /// The slow loop points with one arm at a time: the left is held at 58 from .18 to .42, the
    /// right at -58 from .68 to .92, and the head turns along with them. In the speed loop the
    /// plane crosses to the right by .5, then at .51 drops to a lower path and flips to scale -1 in
    /// one jump, so it flies back facing left. In the start act she covers 420 in eight steps of
    /// .08 and stands at .64; the salute is up at .74, once she has stopped.
    /// </summary>
    private const string Acts = """
        anim kongjie_loop_slow 3.2 loop
          body.move     wave 0,0 0,-4 2
          head.rotate   0:0 .2:-8 .45:-8 .55:8 .8:8 1:0
          eyes.scale    .47:1 .5:1,.1 .53:1
          arm_l.rotate  0:0 .18:58~out .42:58 .55:0 1:0
          arm_r.rotate  0:0 .5:0 .68:-58~out .92:-58 1:0
          scarf.rotate  wave -7 7 2
        anim waiting 1 loop like kongjie_loop_slow
          body.move     0:-900,0
        anim kongjie_loop_mid 1.8 loop like kongjie_loop_slow
          body.move     wave 0,0 0,-9 4
          arm_l.rotate  0:20 .2:84~out .45:84 .6:20 1:20
          arm_r.rotate  0:-20 .45:-20 .65:-84~out .9:-84 1:-20
          scarf.rotate  wave -14 14 4
        anim kongjie_loop_speed 1.8 loop like kongjie_loop_mid
          body.move     wave 0,2 0,-22 4
          body.rotate   wave -5 5 2
          leg_l.rotate  wave -12 16 4
          leg_r.rotate  wave 16 -12 4
          arm_l.rotate  wave 60 112 4
          arm_r.rotate  wave -112 -60 4
          plane.alpha   0:1                           // turns out of sight, behind the curtain and the reels
          plane.move    0:-260,-95 .5:260,-115 .51:260,30~hold 1:-260,50
          plane.scale   0:1 .51:-1,1~hold 1:-1,1
          plane.rotate  0:-4
          mouth.scale   wave 1.05,1.2 1.1,1.5 4
        anim kongjie_start 1.8 like kongjie_loop_slow       // strides in and salutes
          body.move     0:-420,0 .08:-380,-7 .16:-330,0 .24:-270,-7 .32:-210,0 .4:-150,-7 .48:-90,0 .56:-40,-7 .64:0,0 1:0,0
          leg_l.rotate  wave -24 24 4
          leg_r.rotate  wave 24 -24 4
          leg_l.rotate  0:-24 .08:24 .16:-24 .24:24 .32:-24 .4:24 .48:-24 .56:20 .64:0 1:0
          leg_r.rotate  0:24 .08:-24 .16:24 .24:-24 .32:24 .4:-24 .48:24 .56:-20 .64:0 1:0
          head.rotate   0:0
          arm_l.rotate  0:0
          arm_r.rotate  .62:0 .74:-142~back .92:-142 1:0
        """;

    private static readonly SolidStyle Flesh = Skin("#f8c49c");
    private static readonly SolidStyle Uniform = Cloth("#1478a8");
    private static readonly SolidStyle Locks = Hair("#6a2c14");
    private static readonly SolidStyle Scarf = Cloth("#f06030");

    /// <summary>
    /// The leg begins at y 84, above the skirt's hem at about 96, so the skirt hides the joint
    /// while the leg swings.
    /// </summary>
    private static readonly Limb Leg = new Limb("leg_l",
        (Thick("M-17 84V152", 17), Flesh with { Face = Material.Of("#e8b090") }),
        ("M-30 160Q-28 148 -10 150L-6 168L-8 180H-13L-14 172L-38 180Q-50 180 -46 172Z",
            Cloth("#e04828") with { Bevel = 6 }))
        .On("body", -17, 78);

    /// <summary>
    /// Turns about the shoulder at -32, -44. The mirrored arm needs the opposite sign in Acts,
    /// which is why 58 on the left matches -58 on the right.
    /// </summary>
    private static readonly Limb Arm = new Limb("arm_l",
        (Thick("M-34 -42Q-58 -8 -54 30", 19), Uniform),
        (Thick("M-61 26L-46 31", 7), Braid),
        (Oval(-54, 44, 10, 12), White),
        (Thick("M-54 46L-53 60", 8), White with { Bevel = 4 })).On("body", -32, -44);

    /// <summary>
    /// Runs from back to front, so the plane passes behind her. It has no parent and therefore
    /// keeps its own course while her body bobs and sways, and it stays hidden outside the speed
    /// loop, which alone sets its alpha. Its five windows sit 11 apart, at x -22, -11, 0, 11 and
    /// 22. The legs come before the body, whose skirt covers their tops.
    /// </summary>
    private static readonly Limb[] Limbs =
    [
        new Limb("plane",
            ("M-46 -4L-60 -36H-45L-24 -8Z", Scarf with { Bevel = 5 }),
            ("M10 -8L-8 -28H4L30 -8Z", Uniform with { Bevel = 4 }),
            ("M-54 -5Q-46 -12 -20 -13H20Q46 -12 54 1Q44 12 18 12H-14Q-42 8 -54 -5Z", White),
            ("M34 -9Q43 -7 48 -2H34Z", Ink),
            (string.Concat(Enumerable.Range(0, 5).Select(window => Oval(-22 + 11 * window, -4, 2.8f, 3.2f))), Ink),
            ("M16 4L-20 30H-5L36 4Z", Uniform with { Bevel = 5 }),
            ("M-34 -2L-56 10H-46L-22 -1Z", Uniform with { Bevel = 3 })).On(null, 0, 0).Hidden(),
        new Limb("bun", (Oval(0, -100, 52, 50), Locks)).On("head", 0, -90),
        Leg,
        Leg.Mirror("leg_r"),
        new Limb("body",
            ("M-38 16Q0 2 38 16Q50 60 40 96Q0 106 -40 96Q-50 60 -38 16Z", Uniform),
            ("M-36 -54Q0 -68 36 -54Q42 -20 32 12Q0 24 -32 12Q-42 -20 -36 -54Z", Uniform),
            (Thick("M-31 10Q0 20 31 10", 8), White with { Bevel = 3 }),
            ("M-13 -60L0 -34L13 -60Q0 -66 -13 -60Z", White with { Bevel = 4 }),
            (Oval(-8, -18, 3.6f, 3.6f), Braid), (Oval(-8, -2, 3.6f, 3.6f), Braid),
            ("M12 -28Q20 -36 30 -32Q24 -28 32 -24Q20 -20 12 -28Z", Braid)).On(null, 0, 170),
        .. Face(Flesh, Locks, "#28a070"),
        new Limb("fringe",
            ("M-46 -104C-54 -150 -30 -168 2 -166C36 -166 54 -146 46 -104Q44 -130 26 -140Q-4 -126 -30 -138Q-44 -128 "
                + "-46 -104Z", Locks))
            .On("head"),
        new Limb("hat",
            ("M-34 -152Q-38 -184 0 -188Q40 -186 36 -154Q0 -168 -34 -152Z", Uniform),
            (Thick("M-33 -156Q0 -170 35 -157", 6), Scarf with { Bevel = 3 }),
            ("M-8 -176Q4 -184 16 -176Q4 -168 -8 -176Z", Braid)).On("head", 0, -160),
        new Limb("scarf",
            ("M-22 -62Q0 -48 24 -62L26 -50Q0 -34 -24 -50Z", Scarf with { Bevel = 5 }),
            ("M14 -52Q36 -50 52 -26Q40 -26 36 -18Q28 -38 10 -42Z", Scarf with { Bevel = 5 })).On("body", 14, -50),
        Arm,
        Arm.Mirror("arm_r"),
    ];

    /// <summary>
    /// Leaves out the arms, which would reach past a head-and-shoulders picture. The test goes by
    /// limb name, so a renamed arm would slip back into the portrait.
    /// </summary>
    public static Motif Bust { get; } =
        Limb.Still(Portrait, [.. Limbs.Where(limb => limb.Name is not ("arm_l" or "arm_r"))]);

    protected override bool HasAnimationTable => false;

    protected override void Build() => Character(Key, Acts, Limbs);
}
