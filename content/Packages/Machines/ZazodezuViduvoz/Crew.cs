/*
 * Builds the captain as a jointed figure from limbs and registers him with two looping acts, and
 * offers still pictures of him and of the alien as motifs. Each limb is a list of shapes with
 * styles, hung on a parent by name, and Acts moves the limbs by the same names. Bust and Whole
 * reuse the limbs of the moving figure, so a change to Captain shows in the stills as well. The
 * styles, Arm and Leg must stay above Captain, because static fields are set from top to bottom.
 */
using Rovav.Content.Animation;
using Rovav.Content.Kit;
using static Rovav.Content.Animation.Outlines;

namespace Rovav.Content.Packages.Machines.ZazodezuViduvoz;

/// <summary>
/// The captain, a cat who floats beside the window and is the wild as well, and the alien who is the best symbol.
/// </summary>
internal sealed class Crew() : Package("ZazodezuViduvoz")
{
    /// <summary>
    /// Other code can refer to the figure by this key; Build registers it under the same one.
    /// </summary>
    public const string CaptainKey = "rovav__zazodezuviduvoz__animation__captain";

    /// <summary>
    /// The notes after the slashes belong to the string and are no C# comments. Limbs without a
    /// line here, such as the pack and the visor, just follow their parents. In drift the eyes shut
    /// to a tenth of their height at .215 and .915, and the right arm waves between .5 and .86.
    /// Only boost names the jets, which start hidden.
    /// </summary>
    private const string Acts = """
        anim drift 7 loop                            // floats, paddles, blinks and waves
          body.move    wave 0,-7 0,7 2
          body.rotate  wave -6 5
          head.rotate  wave 5 -5 1 .15
          tail.rotate  wave -14 12 3
          leg_l.rotate wave -8 12 2
          leg_r.rotate wave -12 8 2 .3
          arm_l.rotate wave -8 10 2
          arm_r.rotate 0:0 .5:0 .56:-24 .61:10 .66:-26 .71:10 .76:-24 .86:0 1:0
          eyes.scale   .2:1 .215:1,.1 .23:1 .9:1 .915:1,.1 .93:1
        anim boost 1.6 loop                          // rides on his jets
          body.move    wave 0,-10 0,2
          body.rotate  wave 6 11
          head.rotate  wave -8 -2
          tail.rotate  wave -20 10 3
          leg_l.rotate wave 0 14 2
          leg_r.rotate wave -14 0 2
          arm_l.rotate wave -34 -56 2
          arm_r.rotate wave 34 56 2
          jets.alpha   wave .8 1 8
          jets.scale   wave 1,.85 1,1.15 8
        """;

    /// <summary>
    /// The base for Orange and Steel and for many single shapes, so its outline colour reaches all
    /// of those.
    /// </summary>
    private static readonly SolidStyle Suit =
        new(Material.Pearl) { Bevel = 12, OutlineWidth = 2, OutlineColor = new(0x18, 0x14, 0x38) };
    private static readonly SolidStyle Orange = Suit with { Face = Material.Amber, Bevel = 6 };
    private static readonly SolidStyle Steel = Suit with { Face = Material.Chrome, Bevel = 5 };
    private static readonly SolidStyle Ink = new(Material.Ebony) { Bevel = 1, OutlineWidth = 0 };
    private static readonly SolidStyle White = new(Material.Pearl.Darker(-.4f)) { Bevel = 1, OutlineWidth = 0 };
    private static readonly SolidStyle Fur = new(Material.Amber.Darker(-.12f)) { Bevel = 16, OutlineWidth = 1.6f };
    private static readonly SolidStyle Pink = new(Material.Rose.Darker(-.2f)) { Bevel = 3, OutlineWidth = 0 };
    private static readonly SolidStyle Skin = new(Material.Emerald.Darker(-.12f)) { Bevel = 18, OutlineWidth = 2 };

    /// <summary>
    /// Drawn for the right side only. The pivot at 32, 16 is where the sleeve starts, so the arm
    /// turns at the shoulder.
    /// </summary>
    private static readonly Limb Arm = new Limb("arm_r",
        (Thick("M32 16Q56 24 68 10", 24), Suit),
        (Oval(75, 2, 14, 14), Orange),
        (Oval(76, 3, 6, 5), Pink)).On("body", 32, 16);

    /// <summary>
    /// Turns at 18, 62, the top of the trouser leg, which is the hip.
    /// </summary>
    private static readonly Limb Leg = new Limb("leg_r",
        (Thick("M18 62L26 90", 27), Suit),
        ("M11 92Q26 84 42 90Q54 100 48 110Q30 116 14 112Z", Orange)).On("body", 18, 62);

    /// <summary>
    /// Listed from back to front: jets, tail and pack lie behind the body, and eyes and visor over
    /// the head. Parents are given by name, so a limb may come before the one it hangs on. The body
    /// has no parent and carries all the others, directly or through the head. Within a limb, later
    /// shapes cover earlier ones.
    /// </summary>
    private static readonly Limb[] Captain =
    [
        new Limb("jets", new SKRect(-70, 50, 70, 140), canvas =>
        {
            // One jet under each pipe of the pack. The glow reaches 46 + 24 = 70 to either side,
            // just the edge of the limb's rectangle, so a larger one needs more room there.
            foreach (float x in (float[])[-46, 46])
            {
                Rays.DrawGlow(canvas, new SKPoint(x, 84), 24, SKColor.Parse("#40d8ff"));
                Piece.Draw(canvas, "M0 0H100Q90 50 50 100Q10 50 0 0Z", Shapes.Box(x, 96, 20, 70),
                    Material.Aqua.Darker(-.3f));
            }
        }).On("body", 0, 62).Hidden(),
        new Limb("tail", (Thick("M-20 62C-56 84 -84 70 -78 44", 13), Fur with { Bevel = 6 })).On("body", -20, 62),
        new Limb("pack", (Thick("M-44 10V52", 25), Steel), (Thick("M44 10V52", 25), Steel)).On("body"),
        Leg,
        Leg.Mirror("leg_l"),
        Arm,
        Arm.Mirror("arm_l"),
        new Limb("body",
            ("M-32 0H32Q46 40 36 66Q0 86 -36 66Q-46 40 -32 0Z", Suit with { Bevel = 18 }),
            (Thick("M-35 60Q0 72 35 60", 9), Orange),
            ("M-19 24H19V48H-19Z", Suit with { Face = Material.Sapphire, Bevel = 3 }),
            (Oval(-9, 36, 5, 5), Orange with { Face = Material.Gold, OutlineWidth = 1 }),
            (Oval(9, 36, 5, 5), Orange with { Face = Material.Ruby, OutlineWidth = 1 })).On(null, 0, 30),
        new Limb("head",
            (Thick("M-34 8Q0 20 34 8", 13), Orange),
            (Thick("M-66 -56V-36", 16), Orange),
            (Thick("M66 -56V-36", 16), Orange),
            (Oval(0, -50, 66, 62), Suit with { Bevel = 9 }),
            (Oval(0, -49, 56, 52), Suit with { Face = Material.Sapphire.Darker(.25f), Bevel = 2 }),
            ("M-40 -52L-38 -88Q-22 -84 -12 -70H12Q22 -84 38 -88L40 -52Q50 -38 42 -24Q28 -4 0 -4Q-28 -4 -42 -24Q-50 "
                + "-38 -40 -52Z", Fur),
            ("M-33 -64L-33 -80Q-25 -76 -20 -69ZM33 -64L33 -80Q25 -76 20 -69Z", Pink),
            ("M-3 -69H3L0 -55ZM-12 -68H-7L-8 -58ZM12 -68H7L8 -58Z", Ink with { Face = Material.Lacquer }),
            ("M0 -33C-22 -40 -28 -10 0 -8C28 -10 22 -40 0 -33Z",
                White with { Face = Material.Cream.Darker(-.15f), Bevel = 6 }),
            ("M-7 -21Q0 -6 7 -21Z", Pink with { Face = Material.Ruby }),
            (Thick("M-13 -24Q-6 -16 0 -25Q6 -16 13 -24", 2.2f), Ink),
            ("M-6 -33H6L0 -25Z", Pink with { Face = Material.Rose }),
            (Thick("M-24 -26L-46 -30M-24 -21L-43 -17M24 -26L46 -30M24 -21L43 -17", 1.5f), White)).On("body", 0, 4),
        new Limb("eyes",
            (Oval(-19, -45, 10.5f, 12) + Oval(19, -45, 10.5f, 12), Skin with { Bevel = 3, OutlineWidth = 1.6f }),
            (Oval(-18, -45, 6.5f, 9) + Oval(18, -45, 6.5f, 9), Ink),
            (Oval(-21, -50, 3.2f, 3.2f) + Oval(15, -50, 3.2f, 3.2f), White)).On("head"),
        new Limb("visor", new SKRect(-60, -104, 60, 4), canvas =>
        {
            // Two arcs of light on the helmet's glass. Angles run clockwise from the right, so 186
            // to 212 lies at the left and 246 to 282 across the top. The paint is released when
            // the drawing ends.
            using var glint = Paints.Stroke(SKColors.White.Fade(.6f), 4);
            canvas.DrawArc(new SKRect(-50, -95, 50, -3), 186, 26, false, glint);
            canvas.DrawArc(new SKRect(-50, -95, 50, -3), 246, 36, false, glint);
        }).On("head"),
    ];

    /// <summary>
    /// Picks limbs by name and keeps the order of Captain, so the body stays behind the head. The
    /// frame is a square of 152; a limb renamed in Captain would silently drop out here.
    /// </summary>
    public static Motif Bust =>
        Limb.Still(new SKRect(-76, -116, 76, 36),
            [.. Captain.Where(limb => limb.Name is "head" or "eyes" or "visor" or "body")]);

    /// <summary>
    /// Takes all the limbs in a frame 200 wide and 236 high.
    /// </summary>
    public static Motif Whole => Limb.Still(new SKRect(-100, -116, 100, 120), Captain);

    /// <summary>
    /// A single limb, as the alien never moves part by part. The feelers come before the head,
    /// which covers their roots. Ovals joined by a plus form one shape with one style, as with the
    /// three eyes, each built up from white, pupil and glint. The frame is a square of 152, like
    /// that of Bust.
    /// </summary>
    public static Motif Alien => Limb.Still(new SKRect(-76, -84, 76, 68), new Limb("alien",
        ("M-58 80Q-52 40 0 40Q52 40 58 80Z", Suit with { Face = Material.Violet }),
        (Thick("M-26 46Q0 60 26 46", 11), Orange with { Face = Material.Gold }),
        (Thick("M-20 -44Q-24 -62 -42 -66", 6), Skin with { Bevel = 3 }),
        (Thick("M20 -44Q24 -62 42 -66", 6), Skin with { Bevel = 3 }),
        (Oval(-46, -66, 9, 9) + Oval(46, -66, 9, 9), Orange with { Face = Material.Gold }),
        ("M-50 -14L-74 -26Q-70 6 -44 12ZM50 -14L74 -26Q70 6 44 12Z", Skin with { Bevel = 6 }),
        ("M0 -52C40 -52 58 -30 54 -4C50 26 24 50 0 50C-24 50 -50 26 -54 -4C-58 -30 -40 -52 0 -52Z", Skin),
        (Oval(-29, -5, 15, 17) + Oval(29, -5, 15, 17) + Oval(0, -27, 13, 14),
            White with { OutlineWidth = 1.8f, Bevel = 5 }),
        (Oval(-26, -3, 8, 10) + Oval(26, -3, 8, 10) + Oval(0, -24, 7, 8), Ink),
        (Oval(-29, -7, 3, 3) + Oval(23, -7, 3, 3) + Oval(-2, -27, 2.6f, 2.6f), White),
        ("M-22 20Q0 27 22 20Q16 41 0 41Q-16 41 -22 20Z", Ink),
        ("M-9 38Q0 28 9 38Q0 42 -9 38Z", Pink),
        ("M-12 23H-4L-8 31ZM12 23H4L8 31Z", White)));

    protected override bool HasAnimationTable => false;

    /// <summary>
    /// Only the captain becomes a moving figure here; the alien is offered as a motif alone.
    /// </summary>
    protected override void Build() => Character(CaptainKey, Acts, Captain);
}
