/*
 * Defines an animated chilli with a guitar as a set of limbs and a script of three acts. Build
 * joins the two under Key, and the tracks of the script find their limbs by name, so a renamed
 * limb needs the same change in Acts. Bust and Whole make still pictures from the same limbs, so a
 * change to the drawing shows in all of them. The order of the limbs decides what covers what, and
 * also where the bust ends.
 */
using Rovav.Content.Animation;
using Rovav.Content.Kit;
using static Rovav.Content.Animation.Outlines;

namespace Rovav.Content.Packages.Machines.ZozaviDeva;

/// <summary>The plaza's musician: a chilli with a guitar, whose song now and then gets too hot for him.</summary>
internal sealed class Mariachi() : Package("ZozaviDeva")
{
    public const string Key = "rovav__zozavideva__animation__mariachi";

    /// <summary>
    /// Keys are fractions of an act's length, so an act at half the length plays the tracks it
    /// takes over twice as fast. "like" takes the tracks of another act, and those written again
    /// replace them: blaze has to set note.alpha to 0 because the note would otherwise come along
    /// from play. In play the note jumps back to its start between .499 and .5, just when its alpha
    /// is 0. In blaze the flame shows from .25 to .9, while the mouth is wide open and the hat
    /// flies up.
    /// </summary>
    private const string Acts = """
        anim play 3.64 loop                          // two bars of the base game's music
          body.rotate   wave -3 3 2
          body.scale    wave 1.02,.98 .99,1.01 4
          hat.rotate    wave -3 3 2 .2
          guitar.rotate wave 2 -3 2 .1
          strum.rotate  wave -11 11 8
          grip.move     wave 0,0 -9,5 2 .3
          foot_r.rotate wave 0 -16 4
          moustache.scale wave 1 1.05,.92 4
          eyes.scale    .6:1 .625:1,.08 .65:1
          note.alpha    0:0 .1:1 .35:1 .5:0 .6:1 .85:1 1:0
          note.move     0:0,0 .499:-16,-90~out .5:0,0~hold 1:10,-90~out
          note.rotate   wave -14 14 4
        anim cheer 1.82 loop like play
          body.move     wave 0,0 0,-34 2
          body.scale    wave 1.07,.92 .96,1.05 2
          foot_l.move   wave 0,0 -4,-40 2
          foot_r.move   wave 0,0 4,-40 2
          foot_r.rotate wave 0 14 2
          hat.move      wave 0,0 0,-26 2 .08
          guitar.rotate wave -4 -16 2
          mouth.scale   wave 1.1,1.2 1.2,1.6 2
        anim blaze 3.64 loop like cheer              // for the respins
          body.move     wave 0,0 0,-8 8
          body.scale    0:1 .2:1.1,1.02 .3:.96,1.04 .85:.98,1.03 1:1
          body.rotate   0:0 .2:-5 .3:5 .85:4 1:0
          foot_l.move   wave 0,0 0,-14 4
          foot_r.move   wave 0,0 0,-14 4 .5
          hat.move      .25:0,0 .35:0,-44~out .8:0,-36 .92:0,0~in
          guitar.rotate wave 4 10 4
          mouth.scale   0:1 .2:.5 .3:1.1,1.8 .85:1.1,1.7 1:1
          note.alpha    0:0
          flame.alpha   .25:0 .3:1 .8:1 .9:0
          flame.scale   .25:.1 .36:1.05~out .46:.9,1.1 .56:1.08,.92 .66:.92,1.1 .78:1.05,.95 .9:.5
          flame.rotate  wave -5 5 10
        """;

    /// <summary>
    /// The wide bevel suits the large body; small parts in the same skin, such as the nose, take a
    /// copy with a lower one.
    /// </summary>
    private static readonly SolidStyle Skin = new(Material.Ruby) { Bevel = 30 };
    private static readonly SolidStyle Leaf = new(Material.Emerald) { OutlineWidth = 2.5f };
    private static readonly SolidStyle White = new(Material.Pearl) { OutlineWidth = 2 };
    private static readonly SolidStyle Trim = new(Material.Gold) { Bevel = 3, OutlineWidth = 1.2f };
    private static readonly SolidStyle Straw = new(
        Material.Enamel("#5a3000", "#a86a14", "#dc9c2c", "#f8c84c", "#ffe488", "#fff6c8"))
    {
        Bevel = 16,
    };

    private static readonly SolidStyle Wood = new(Material.Amber) { Rim = Material.Pearl, RimWidth = 3 };
    private static readonly SolidStyle Dark = new(
        Material.Enamel("#0a0402", "#160a06", "#24120a", "#382014", "#543422", "#7a5840"))
    {
        Bevel = 4,
        OutlineWidth = 1.2f,
    };

    protected override bool HasAnimationTable => false;

    /// <summary>
    /// Stops at the first limb named "arm", so arms, guitar, note and flame are left out. A limb
    /// placed before "arm" in the list joins the bust. The feet are taken too, but start at y 90,
    /// below the frame's edge at 40.
    /// </summary>
    public static Motif Bust => Limb.Still(
        new SKRect(-120, -206, 120, 40), [.. Limbs().TakeWhile(limb => limb.Name != "arm")]);

    public static Motif Whole => Limb.Still(new SKRect(-150, -206, 170, 194), Limbs());

    protected override void Build() => Character(Key, Acts, Limbs());

    /// <summary>
    /// Listed from back to front: feet behind the body, then face and hat, then the guitar between
    /// the two arms. On names the limb that carries this one and the point it turns around. The
    /// grip hangs on the guitar and not on the arm, so that the hand stays with the neck when the
    /// guitar tilts.
    /// </summary>
    private static Limb[] Limbs()
    {
        // Has no parent, so the feet stay on the ground while the body sways and need their own
        // move tracks to jump. The right foot is its mirror image.
        var foot = new Limb("foot_l",
            (Thick("M-24 90 L-30 160", 15), Leaf),
            ("M-46 146 H-14 L-10 192 H-26 L-28 186 Q-56 196 -84 188 Q-82 172 -48 168Z", Dark with { Bevel = 9 }),
            (Thick("M-46 148 H-14", 6), Trim)).On(null, -22, 186);
        return
        [
            foot,
            foot.Mirror("foot_r"),
            new Limb("body",
                ("M0 -118 C52 -118 70 -84 68 -30 C66 40 52 100 84 128 Q96 138 86 142 C10 158 -68 90 -68 -30 C-70 -84 "
                    + "-52 -118 0 -118Z", Skin))
                .On(null, 0, 130),
            new Limb("eyes",
                (Oval(-21, -62, 17, 21), White), (Oval(21, -62, 17, 21), White),
                (Oval(-21, -59, 8, 10), Dark), (Oval(15, -59, 8, 10), Dark)).With(DrawGlints).On("body"),
            new Limb("mouth",
                ("M-22 -22 H22 Q20 8 0 8 Q-20 8 -22 -22Z", Dark),
                (Oval(0, 1, 10, 5), new(Material.Rose) { OutlineWidth = 0 })).On("body", 0, -22),
            new Limb("moustache",
                ("M0 -38 C-22 -50 -40 -24 -60 -28 Q-72 -32 -70 -46 C-92 -14 -36 0 0 -22 C36 0 92 -14 70 -46 Q72 -32 "
                    + "60 -28 C40 -24 22 -50 0 -38Z", Dark),
                (Oval(0, -40, 10, 8), Skin with { Bevel = 8, OutlineWidth = 1.2f })).On("body"),
            Hat().On("body", 0, -100),
            new Limb("arm", (Thick("M58 14 Q104 66 108 16", 16), Leaf)).On("body", 58, 14),
            Guitar().On("body", -10, 74),
            new Limb("grip", (Oval(104, 16, 14, 16), White)).On("guitar"),
            new Limb("strum", (Thick("M-62 6 Q-116 40 -52 70", 16), Leaf), (Oval(-42, 72, 16, 14), White))
                .On("body", -66, 8),
            new Limb("note", (Oval(112, -40, 10, 8), Trim), (Thick("M120 -42 V-76 Q124 -64 134 -60", 5), Trim))
                .On("body"),
            Flame().Mirror("flame").On("body", 6, -4).Hidden(),
        ];
    }

    /// <summary>
    /// The nine studs follow the curve of the brim: place 0 is at y -101, and places -4 and 4 are
    /// at x -104 and 104, raised by 16 * 1.05 = 16.8. Comparing the remainder with 0 also works for
    /// negative places, where an odd one gives -1.
    /// </summary>
    private static Limb Hat() => new("hat",
    [
        ("M-52 -116 C-44 -170 -30 -204 0 -204 C30 -204 44 -170 52 -116Z", Straw),
        (Thick("M-42 -142 Q0 -130 42 -142", 13), Leaf with { OutlineWidth = 1.5f }),
        ("M-132 -140 Q0 -104 132 -140 C138 -100 70 -84 0 -84 C-70 -84 -138 -100 -132 -140Z", Straw),
        (Thick("M-132 -138 Q0 -102 132 -138", 9), Trim with { Face = Material.Aqua }),
        .. Enumerable.Range(-4, 9).Select(place => (
            Oval(place * 26, -101 - place * place * 1.05f, 6, 6),
            Trim with { Face = place % 2 == 0 ? Material.Rose : Material.Emerald })),
    ]);

    /// <summary>
    /// The neck must pass near (104, 16), where the hand of the grip limb is drawn, and the last
    /// bar is the bridge that holds the strings.
    /// </summary>
    private static Limb Guitar() => new Limb("guitar",
        ("M-84 110 C-100 72 -66 46 -36 52 C-22 54 -18 36 4 36 C38 38 50 82 24 98 C10 106 2 104 -6 118 C-24 146 -70 "
            + "144 -84 110Z", Wood),
        (Thick("M10 64 L122 6", 15), Dark),
        (Thick("M122 6 L142 -4", 21), Wood with { Rim = null }),
        (Oval(-12, 76, 15, 15), Dark with { Rim = Material.Aqua, RimWidth = 4 }),
        (Thick("M-62 86 L-48 112", 8), Dark)).With(DrawStrings);

    /// <summary>
    /// Drawn to the left and mirrored by the caller, so its root at x -6 lands on 6, the point the
    /// limb turns around in front of the mouth. The smaller gold flame lies on the amber one.
    /// </summary>
    private static Limb Flame() => new("flame",
        ("M-6 -4 C-50 -20 -80 -76 -150 -78 Q-132 -64 -130 -54 Q-170 -62 -200 -34 Q-172 -34 -162 -22 Q-190 -10 -196 20 "
            + "Q-166 6 -148 14 Q-156 28 -152 44 C-100 20 -60 14 -6 -4Z",
            new(Material.Amber) { Bevel = 14, OutlineWidth = 2, OutlineColor = SKColor.Parse("#d02008") }),
        ("M-10 -4 C-50 -14 -76 -46 -122 -44 Q-110 -34 -110 -28 Q-136 -28 -152 -12 Q-128 -10 -118 -4 Q-124 4 -122 16 "
            + "C-84 6 -50 6 -10 -4Z",
            new(Material.Gold) { Bevel = 12, OutlineWidth = 0 }));

    /// <summary>
    /// Each glint is 3 left of and 4 above the centre of its pupil, at (-21, -59) and (15, -59), so
    /// it must move with the pupils.
    /// </summary>
    private static void DrawGlints(SKCanvas canvas)
    {
        using var white = Paints.Fill(SKColors.White);
        canvas.DrawCircle(-24, -63, 3, white);
        canvas.DrawCircle(12, -63, 3, white);
    }

    private static void DrawStrings(SKCanvas canvas)
    {
        using var gut = Paints.Stroke(SKColor.Parse("#fff0c0"), 1);
        foreach (float side in (float[])[-1, 0, 1])
        {
            // The middle string starts at (-55, 99), the centre of the bridge. The others are
            // shifted by (3, 6) there but by only (2, 4) at the head, so the strings draw closer
            // together along the neck.
            canvas.DrawLine(-55 + 3 * side, 99 + 6 * side, 124 + 2 * side, 5 + 4 * side, gut);
        }
    }
}
