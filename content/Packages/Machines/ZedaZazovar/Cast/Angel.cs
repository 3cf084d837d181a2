/*
 * Builds the angel as a jointed puppet: Limbs holds her drawn parts, Acts the script that moves
 * them, and Build hands both to Character under Key. Limb names tie the pieces together, since the
 * tracks in Acts, the parents given to On and the filter in Bust refer to limbs by those strings,
 * so a renamed limb must be renamed there too. Colours, Curls and Wing stand above Limbs, and
 * Limbs above Bust, because static initialisers run in textual order.
 */
using Rovav.Content.Animation;
using Rovav.Content.Kit;
using static Rovav.Content.Animation.Outlines;
using static Rovav.Content.Packages.Machines.ZedaZazovar.Wardrobe;

namespace Rovav.Content.Packages.Machines.ZedaZazovar;

/// <summary>
/// The angel. She comes down on two wires, plays her harp and beats her pasteboard wings ever faster.
/// </summary>
internal sealed class Angel() : Package("ZedaZazovar")
{
    public const string Key = "rovav__zedazazovar__animation__angel";

    /// <summary>
    /// Key times are fractions of the act's length, so .5 in the 1.8 long start falls at .9. An act
    /// made with like keeps the tracks it does not name: the speed loop takes its note from the mid
    /// loop and its blink from the slow one. The start act therefore sets note.alpha to 0 to
    /// silence the note it would inherit. In the mid loop the note has faded out by 1, which hides
    /// its jump back to the harp when the loop restarts.
    /// </summary>
    private const string Acts = """
        anim tianshi_loop_slow 3.6 loop
          body.move     wave 0,0 0,-12
          body.rotate   wave -2 2
          wing_l.rotate wave -6 10 2
          wing_r.rotate wave 6 -10 2
          gown.rotate   wave -5 5 1 .2
          head.rotate   wave -5 5 1 .1
          eyes.scale    .6:1 .63:1,.1 .66:1
          halo.move     wave 0,0 0,-4 2
          arm_r.rotate  wave -4 9 4
        anim waiting 1 loop like tianshi_loop_slow
          body.move     0:0,-900
        anim tianshi_loop_mid 1.8 loop like tianshi_loop_slow
          body.move     wave 0,4 0,-20 2
          wing_l.rotate wave -12 22 4
          wing_r.rotate wave 12 -22 4
          arm_r.rotate  wave -8 14 6
          note.alpha    0:0 .1:1 .7:1 1:0
          note.move     0:0,0 1:26,-90~out
        anim tianshi_loop_speed 1.8 loop like tianshi_loop_mid
          body.move     0:0,0 .25:-26,-34 .5:0,-50 .75:26,-34 1:0,0
          body.rotate   wave -8 8
          wing_l.rotate wave -16 34 8
          wing_r.rotate wave 16 -34 8
          arm_r.rotate  wave -12 20 10
          mouth.scale   wave 1.05,1.2 1.1,1.6 4
          halo.move     wave 0,0 0,-14 4
        anim tianshi_start 1.8 like tianshi_loop_mid        // is let down from the flies, a little too fast
          body.move     0:0,-470 .5:0,26~in .66:0,-18~out .82:0,8 1:0,0
          body.rotate   0:0 .5:0 .64:-9 .8:6 1:0
          note.alpha    0:0
        """;

    private static readonly SolidStyle Flesh = Skin("#fcd4b4");
    private static readonly SolidStyle Gown = Cloth("#f4f0ff");
    private static readonly SolidStyle Locks = Hair("#f0bc38");
    private static readonly SolidStyle Feathers =
        new(Material.Of("#fffaf4") with { Highlight = .3f }) { Bevel = 7, OutlineWidth = 1.8f };

    /// <summary>
    /// Right-hand curls only; Limbs multiplies X by -1 and 1, so these three entries become six
    /// ovals, the first pair at x -42 and 42.
    /// </summary>
    private static readonly (int X, int Y, int Size)[] Curls = [(42, -46, 14), (50, -68, 16), (46, -92, 17)];

    /// <summary>
    /// The joint is set at the shoulder before Limbs mirrors the wing. The two wings need opposite
    /// angles in Acts to beat together: -6 to 10 on the left goes with 6 to -10 on the right.
    /// </summary>
    private static readonly Limb Wing = new Limb("wing_l",
        ("M-14 -40C-60 -110 -132 -112 -150 -70C-140 -62 -136 -56 -140 -44C-128 -40 -122 -34 -124 -22C-112 -18 -106 "
            + "-12 -106 -2C-92 0 -84 6 -82 16C-54 18 -24 4 -14 -14Z", Feathers),
        ("M-18 -36C-56 -84 -104 -90 -122 -66C-110 -58 -108 -52 -110 -42C-96 -40 -92 -34 -92 -24C-76 -22 -70 -16 -68 "
            + "-6C-46 -6 -26 -14 -18 -24Z", Feathers))
        .On("body", -14, -26);

    /// <summary>
    /// Runs from back to front: wires, wings and back hair first, then gown, body and face, then
    /// fringe, harp and arms. Parents are given by name, so the curls can hang on the head although
    /// Face supplies it further down. The wires hang on the body and so travel with her when she is
    /// let down.
    /// </summary>
    private static readonly Limb[] Limbs =
    [
        new Limb("wires", new SKRect(-40, -620, 40, -30), DrawWires).On("body", 0, -40),
        Wing,
        Wing.Mirror("wing_r"),
        new Limb("curls",
        [
            .. Curls.SelectMany(
                curl => ((int[])[-1, 1]).Select(side => (Oval(side * curl.X, curl.Y, curl.Size, curl.Size), Locks))),
            (Oval(0, -104, 50, 50), Locks),
        ]).On("head", 0, -90),
        new Limb("gown",
            ("M-32 4Q0 -8 32 4C40 60 62 110 52 150Q40 140 30 154Q16 142 2 156Q-14 142 -28 154Q-40 140 -54 148C-62 108 "
                + "-40 60 -32 4Z", Gown),
            (Thick("M-46 134Q0 150 46 134", 5), Braid)).On("body", 0, 4),
        new Limb("body",
            ("M-34 -54Q0 -68 34 -54Q40 -22 30 10Q0 20 -30 10Q-40 -22 -34 -54Z", Gown),
            (Thick("M-29 6Q0 16 29 6", 7), Braid),
            ("M-17 -60Q0 -40 17 -60Q0 -66 -17 -60Z", Flesh with { Bevel = 3, OutlineWidth = 1 })).On(null, 0, -40),
        .. Face(Flesh, Locks, "#3890f0"),
        new Limb("fringe",
            ("M-47 -100C-56 -150 -30 -170 0 -168C30 -170 56 -150 47 -100Q42 -128 24 -136Q14 -128 4 -136Q-10 -126 -22 "
                + "-136Q-42 -126 -47 -100Z", Locks))
            .On("head"),
        new Limb("halo", new SKRect(-42, -204, 42, -176), DrawHalo).On("head"),
        new Limb("harp",
            ("M-50 -34C-30 -50 -8 -40 8 -46L12 -36C-4 -28 -24 -36 -38 -24L-20 42Q-28 52 -38 44Z",
                Braid with { Bevel = 6, OutlineWidth = 2 }),
            ("M2 -38L12 -36Q10 16 -22 46L-30 38Q0 10 2 -38Z", Braid with { Bevel = 5, OutlineWidth = 2 }))
            .With(DrawStrings).On("body", -10, 0),
        new Limb("arm_l", (Thick("M-32 -42Q-60 -10 -40 16", 18), Gown),
            (Oval(-34, 20, 10, 10), Flesh with { Bevel = 6 })).On("body", -32, -44),
        new Limb("arm_r", (Thick("M32 -42Q52 -8 18 4", 18), Gown), (Oval(10, 6, 10, 10), Flesh with { Bevel = 6 }))
            .On("body", 32, -44),
        new Limb("note", (Oval(44, -40, 9, 7), Braid), (Thick("M51 -42V-74Q55 -62 64 -58", 5), Braid))
            .On("body").Hidden(),
    ];

    /// <summary>
    /// Leaves out the parts that belong to the full figure. The frame starts at -206 to take in the
    /// halo, whose box reaches up to -204.
    /// </summary>
    public static Motif Bust { get; } = Limb.Still(
        new SKRect(-70, -206, 70, -52),
        [.. Limbs.Where(limb => limb.Name is not ("wires" or "arm_l" or "arm_r" or "harp" or "gown"))]);

    protected override bool HasAnimationTable => false;

    protected override void Build() => Character(Key, Acts, Limbs);

    private static void DrawWires(SKCanvas canvas)
    {
        using var wire = Paints.Stroke(SKColor.Parse("#c0d8dcf0"), 1.6f);
        canvas.DrawLine(-16, -48, -34, -620, wire);
        canvas.DrawLine(16, -48, 34, -620, wire);
    }

    /// <summary>
    /// Subtracting the inner oval leaves a band 11 wide at the sides and 5.5 at top and bottom,
    /// which makes the ring look tilted. The glow is painted first so that it lies beneath the
    /// gold.
    /// </summary>
    private static void DrawHalo(SKCanvas canvas)
    {
        using var outer = Shapes.FromSvg($"{Oval(0, -190, 40, 12)}");
        using var inner = Shapes.FromSvg($"{Oval(0, -190, 29, 6.5f)}");
        using var ring = Shapes.Subtract(outer, inner);
        using var glow = Paints.Soft(SKColor.Parse("#a0ffe070"), 6);
        canvas.DrawPath(outer, glow);
        Solid.Draw(canvas, ring, Braid);
    }

    private static void DrawStrings(SKCanvas canvas)
    {
        using var gut = Paints.Stroke(SKColor.Parse("#e0fff4c8"), 1.3f);
        // The strings shorten towards the right to follow the slanting frame: the one at x -28
        // ends at y 34, the one at x -4 at 34 - 24 * .7 = 17.2.
        foreach (float x in (float[])[-28, -20, -12, -4])
        {
            canvas.DrawLine(x, -32, x - 4, 34 - (x + 28) * .7f, gut);
        }
    }
}
