/*
 * Builds the conjuror as a jointed puppet whose tricks are limbs that stay hidden until an act
 * shows them. Build passes the script in Acts and the parts in Limbs to Character under Key. The
 * script finds its limbs by name, and On and the filter in Bust use the same names, so these
 * strings must change together. Several tricks depend on the order of Limbs as well as on timing,
 * because the hat, the arm and the smoke have to cover what lies behind them. Bust reuses the
 * limbs for a still portrait and must stay below them, as static initialisers run in textual
 * order.
 */
using Rovav.Content.Animation;
using Rovav.Content.Kit;
using static Rovav.Content.Animation.Outlines;
using static Rovav.Content.Packages.Machines.ZedaZazovar.Wardrobe;

namespace Rovav.Content.Packages.Machines.ZedaZazovar;

/// <summary>The conjuror. He fans his cards, finds a rabbit under his hat, and lets two doves go.</summary>
internal sealed class Conjuror() : Package("ZedaZazovar")
{
    public const string Key = "rovav__zedazazovar__animation__conjuror";

    /// <summary>
    /// The second and third tricks and the entrance build on loop_1, so loop_2 and start hold the
    /// four card tracks at 0 to keep the inherited fan closed. In loop_2 the rabbit is down at .86
    /// and gone at .88, before the hat lands at .9; changing one track means checking the other. In
    /// loop_3 the second dove repeats the first one's fade and wingbeat .15 later, which is .39 of
    /// the 2.6 long act. In start the body stays at scale 0 until .28, while the smoke is already
    /// thick, and the smoke has cleared by .8.
    /// </summary>
    private const string Acts = """
        anim loop_1 2.6 loop                                 // fans the cards
          body.move     wave 0,0 0,-4 2
          cape.rotate   wave -3 3 2
          head.rotate   wave -5 5
          eyes.scale    .5:1 .53:1,.1 .56:1
          arm_r.rotate  wave -12 14 2
          card_1.rotate 0:0 .15:34~back .75:34 .9:0
          card_2.rotate 0:0 .15:11~back .75:11 .9:0
          card_3.rotate 0:0 .15:-11~back .75:-11 .9:0
          card_4.rotate 0:0 .15:-34~back .75:-34 .9:0
          glint.alpha   .15:0 .2:1 .4:0
          glint.scale   .15:.2 .4:1.3
        anim waiting 1 loop like loop_1
          body.scale    0:0
        anim loop_2 2.6 loop like loop_1                     // the hat rises, and there is the rabbit
          hat.move      0:0,0 .2:0,-64~out .78:0,-64 .9:0,0~in
          hat.rotate    0:0 .2:-12 .4:-8 .6:-14 .78:-10 .9:0
          rabbit.alpha  .04:0 .08:1 .84:1 .88:0
          rabbit.move   .04:0,40 .24:0,0~back .74:0,0 .86:0,40~in
          rabbit.scale  wave 1 1.06,.95 5
          brows.move    .2:0,0 .26:0,-8 .75:0,-8 .8:0,0
          card_1.rotate 0:0
          card_2.rotate 0:0
          card_3.rotate 0:0
          card_4.rotate 0:0
          arm_r.rotate  0:0 .1:-30 .2:8~back .8:8 1:0
        anim loop_3 2.6 loop like loop_1                     // two doves fly off
          hat.rotate    0:0 .08:-24~out .5:-24 .62:0
          dove_1.alpha  .05:0 .08:1 .6:1 .7:0
          dove_1.move   .05:0,40 .3:-60,-60~out .7:-190,-190
          dove_1.scale  .05:.3 .14:1 .2:1,.6 .26:1 .32:1,.6 .38:1 .44:1,.6 .5:1 .56:1,.6 .62:1
          dove_2.alpha  .2:0 .23:1 .75:1 .85:0
          dove_2.move   .2:0,40 .45:50,-80~out .85:170,-200
          dove_2.scale  .2:.3 .29:1 .35:1,.6 .41:1 .47:1,.6 .53:1 .59:1,.6 .65:1 .71:1,.6 .77:1
          body.rotate   0:0 .1:-5 .6:-5 .75:0
          arm_r.rotate  0:0 .08:-44~out .5:-44 .7:0
          mouth.scale   0:1 .1:1.1,1.5 .6:1.1,1.5 .75:1
        anim start 1.6 like loop_1                           // out of a puff of smoke
          body.move     0:0,0
          body.scale    0:0 .28:0 .5:1.1~out .6:.97 .7:1
          smoke.alpha   0:0 .05:1 .4:.9 .8:0
          smoke.scale   0:.2 .3:1.1~out .8:1.5
          smoke.rotate  0:0 .8:16
          arm_r.rotate  .5:-70 .75:10~back 1:0
          cape.rotate   .3:-14 .6:12 .8:-4 1:0
          card_1.rotate 0:0
          card_2.rotate 0:0
          card_3.rotate 0:0
          card_4.rotate 0:0
          glint.alpha   .6:0 .72:1 1:0
        """;

    private static readonly SolidStyle Flesh = Skin("#f0bc94");
    private static readonly SolidStyle Tails = Cloth("#30286c");
    private static readonly SolidStyle Lining = Cloth("#c01848");
    private static readonly SolidStyle Locks = Hair("#181420");
    private static readonly SolidStyle Fur =
        new(Material.Of("#fff8f4") with { Highlight = .3f }) { Bevel = 9, OutlineWidth = 1.8f };

    /// <summary>
    /// The leg starts at y 76, behind the coat whose tails reach down to 92, so the top of the
    /// trouser is covered. Limbs mirrors this one for the other side.
    /// </summary>
    private static readonly Limb Leg = new Limb("leg_l",
        (Thick("M-17 76V152", 23), Tails),
        ("M-32 162Q-30 150 -8 152L-5 180H-42Q-52 180 -48 172Z", Cloth("#141018") with { Bevel = 7 }))
        .On("body", -17, 76);

    /// <summary>
    /// Runs from back to front. The rabbit and the doves come before the hat, so that they rise
    /// from behind it, and the cards come before the left arm, so that the glove lies over them.
    /// Body turns and scales about a point near the soles, which lets him grow up from the floor in
    /// the start act. The smoke has no parent: hung on the body, it would shrink to nothing while
    /// the body is at scale 0. It comes last to cover him.
    /// </summary>
    private static readonly Limb[] Limbs =
    [
        new Limb("cape",
            ("M-40 -56C-90 -10 -104 80 -96 148Q-70 134 -50 150Q-24 134 0 150Q24 134 50 150Q70 134 96 148C104 80 90 "
                + "-10 40 -56Z", Lining))
            .On("body", 0, -50),
        new Limb("locks", (Oval(0, -112, 48, 46), Locks)).On("head"),
        Leg,
        Leg.Mirror("leg_r"),
        new Limb("body",
            ("M-40 -54Q0 -70 40 -54Q46 -10 36 40L44 92L14 70H-14L-44 92L-36 40Q-46 -10 -40 -54Z", Tails),
            ("M-18 -60Q0 -66 18 -60L12 30H-12Z", White with { Bevel = 5 }),
            ("M-20 -60L-34 -28L-12 24L-16 -20Z", Cloth("#4c40a0") with { Bevel = 4 }),
            ("M20 -60L34 -28L12 24L16 -20Z", Cloth("#4c40a0") with { Bevel = 4 }),
            ("M0 -50L-20 -60V-40Z", Lining with { Bevel = 4 }), ("M0 -50L20 -60V-40Z", Lining with { Bevel = 4 }),
            (Oval(0, -50, 5, 5), Braid), (Oval(0, -22, 3.4f, 3.4f), Braid), (Oval(0, -4, 3.4f, 3.4f), Braid))
            .On(null, 0, 170),
        .. Face(Flesh, Locks, "#5078c0", hasLashes: false),
        new Limb("moustache",
            ("M0 -90C-10 -96 -20 -86 -30 -92Q-34 -98 -30 -104C-44 -94 -34 -78 -18 -80Q-6 -80 0 -86Q6 -80 18 -80C34 "
                + "-78 44 -94 30 -104Q34 -98 30 -92C20 -86 10 -96 0 -90Z", Locks with { Bevel = 3 }),
            ("M-5 -66Q0 -70 5 -66L0 -50Z", Locks with { Bevel = 3 })).On("head"),
        new Limb("rabbit",
            ("M-22 -178C-36 -226 -26 -244 -16 -240C-6 -234 -6 -206 -8 -186Z", Fur),
            ("M22 -178C36 -226 26 -244 16 -240C6 -234 6 -206 8 -186Z", Fur),
            (Oval(0, -170, 30, 26), Fur),
            (Oval(-10, -176, 4, 5.5f), Ink), (Oval(10, -176, 4, 5.5f), Ink),
            (Oval(0, -165, 5, 3.6f), Lips)).On("head", 0, -150).Hidden(),
        new Limb("dove_1", Dove(1)).On("head", 0, -200).Hidden(),
        new Limb("dove_2", Dove(-1)).On("head", 0, -200).Hidden(),
        new Limb("fringe", ("M-46 -112Q-46 -148 -24 -152H24Q46 -148 46 -112Q36 -138 0 -140Q-36 -138 -46 -112Z", Locks))
            .On("head"),
        new Limb("hat",
            ("M-38 -150L-44 -226Q0 -240 44 -226L38 -150Q0 -160 -38 -150Z", Tails),
            ("M-40 -168Q0 -180 40 -168L38 -150Q0 -160 -38 -150Z", Lining with { Bevel = 5 }),
            ("M-66 -150Q0 -172 66 -150Q60 -136 0 -144Q-60 -136 -66 -150Z", Tails)).On("head", 0, -150),
        Card(4, "#c01848"), Card(3, "#201820"), Card(2, "#c01848"), Card(1, "#201820"),
        new Limb("arm_l", (Thick("M-36 -42Q-68 -16 -66 10", 20), Tails),
            (Thick("M-74 8L-57 11", 7), White with { Bevel = 3 }), (Oval(-66, 22, 11, 11), White))
            .On("body", -34, -44),
        new Limb("arm_r",
            (Thick("M36 -42Q66 -32 74 -58", 20), Tails), (Thick("M66 -62L83 -57", 7), White with { Bevel = 3 }),
            (Thick("M70 -66L106 -118", 7), Cloth("#141018") with { Bevel = 3 }),
            (Thick("M100 -109L107 -119", 8), White with { Bevel = 3 }),
            (Oval(78, -72, 11, 11), White)).On("body", 34, -44),
        new Limb("glint", Shapes.Square(new SKPoint(108, -122), 34), canvas =>
            Rays.DrawSparkle(canvas, new SKPoint(108, -122), 32)) { AddsLight = true }.On("arm_r").Hidden(),
        new Limb("smoke", new SKRect(-150, -170, 150, 180), canvas =>
            Vapour.DrawCloud(canvas, new SKRect(-140, -150, 140, 170), SKColor.Parse("#f0d8ff"),
                SKColor.Parse("#7848b0"))).On(null, 0, 40).Hidden(),
    ];

    /// <summary>
    /// The cards are dropped by their common prefix together with the arm that holds them. The cape
    /// survives the test, since its name does not begin with "card". The top edge at -240 leaves
    /// room for the hat, whose crown curves up to about -233.
    /// </summary>
    public static Motif Bust { get; } = Limb.Still(
        new SKRect(-78, -240, 78, -46),
        [.. Limbs.Where(
            limb => limb.Name is not ("arm_l" or "arm_r") && !limb.Name.StartsWith("card", StringComparison.Ordinal))]);

    protected override bool HasAnimationTable => false;

    /// <summary>
    /// Hands the finished parts and the script over; the names in Acts have to match those in
    /// Limbs, including the card numbers that Card builds into its names.
    /// </summary>
    protected override void Build() => Character(Key, Acts, Limbs);

    /// <summary>They lie on each other in his left hand until he fans them.</summary>
    private static Limb Card(int number, string color) => new Limb($"card_{number}",
        ("M-86 -46H-50Q-46 -46 -46 -42V12Q-46 16 -50 16H-86Q-90 16 -90 12V-42Q-90 -46 -86 -46Z",
            White with { Bevel = 3 }),
        ("M-68 -34C-62 -24 -54 -20 -54 -12C-54 -4 -64 -4 -67 -10L-64 2H-72L-69 -10C-72 -4 -82 -4 -82 -12C-82 -20 -74 "
            + "-24 -68 -34Z",
            Cloth(color) with { Bevel = 3, OutlineWidth = 0 })).On("arm_l", -66, 22);

    /// <summary>
    /// Side must be 1 or -1, as it multiplies the x coordinates and would otherwise stretch the
    /// bird: the outline starts at x 34 for 1 and at -34 for -1. The raised wing is the second
    /// shape, so it lies over the body.
    /// </summary>
    private static (string, SolidStyle)[] Dove(int side) =>
    [
        ($"M{side * 34} -206Q{side * 20} -220 {side * 4} -212Q{side * -22} -206 {side * -40} -220Q{side * -34} -196 {side * -6} -192Q{side * 22} -192 {side * 34} -206Z", Fur with { Bevel = 5 }),
        ($"M{side * 12} -208Q{side * -2} -246 {side * -26} -248Q{side * -20} -220 {side * -8} -204Z",
            Fur with { Bevel = 5 }),
    ];
}
