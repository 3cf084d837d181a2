/*
 * Builds a samurai figure that can be animated or used as a still picture. Limbs lists its parts
 * with their shapes, parents and turning points, and Acts describes in text how those parts move.
 * Build joins the two under Key, while Bust and Whole make still pictures from the same limbs, so
 * a change to a limb shows in all of them. The names are the link: a limb that Acts moves, or that
 * another hangs on, must be in Limbs under exactly that name.
 */
using Rovav.Content.Animation;
using Rovav.Content.Kit;
using static Rovav.Content.Animation.Outlines;

namespace Rovav.Content.Packages.Machines.VuvadidOrud;

/// <summary>The lord of the gate, who guards it by day, trains at night and cheers over gold.</summary>
internal sealed class Shogun() : Package("VuvadidOrud")
{
    /// <summary>
    /// Public, so that other code can refer to the animation by the same key that Build registers
    /// it under.
    /// </summary>
    public const string Key = "rovav__vuvadidorud__animation__shogun";

    /// <summary>
    /// Each act gives its length in seconds, and a track names a limb and what changes on it. Times
    /// run from 0 to 1 over the act: in "guard" the first blink lasts from .2 to .23, about .14 of
    /// 4.8 seconds. The sword arm has the same angle at 0 and 1, so the loop closes without a jump.
    /// The acts "like guard" restate only what differs, which is why "train" sets the glint to 0.
    /// Its slash is brightest at .28, just before the arm lands at .3, so these tracks must be
    /// shifted together.
    /// </summary>
    private const string Acts = """
        anim guard 4.8 loop                          // two bars of the base game's music
          body.scale    wave 1 1.015,.985 2
          head.rotate   wave -3 4 1 .1
          arm_l.rotate  wave -3 3 2 .2
          arm_r.rotate  0:-16 .5:-16 .58:-6~smooth .7:-6 .78:-16~smooth 1:-16
          plate_l.rotate wave -2 2 2 .1
          plate_r.rotate wave 2 -2 2 .1
          skirt.rotate  wave -1.5 1.5 2 .2
          eyes.scale    .2:1 .215:1,.1 .23:1 .82:1 .835:1,.1 .85:1
          glint.alpha   .58:0 .64:1 .7:0
          glint.rotate  .58:0 .7:80
        anim train 1.74 loop like guard              // a cut with each bar of the free game's
          body.move     0:0,0 .18:5,-3~out .3:-9,3~in .5:-9,3 .8:0,0~smooth 1:0,0
          body.rotate   0:0 .18:6~out .3:-8~in .5:-8 .8:0~smooth 1:0
          arm_r.rotate  0:-16 .18:-2~out .3:-76~in .5:-72 .8:-16~smooth 1:-16
          arm_l.rotate  0:0 .18:-14 .3:16 .5:14 .8:0 1:0
          head.rotate   0:0 .18:-4 .3:6 .8:0 1:0
          slash.alpha   .2:0 .28:1 .36:.8 .5:0
          slash.rotate  .2:30 .32:-12~out .5:-24
          glint.alpha   0:0
        anim cheer 1.07 loop like guard
          body.move     wave 0,0 0,-20 1
          body.scale    wave 1.04,.95 .97,1.04 1
          arm_r.rotate  wave -4 -24 2
          arm_l.rotate  wave 64 96 2
          plate_l.rotate wave 14 24 2
          mouth.scale   wave 1.1,1.6 1.3,2.6 2
          foot_l.move   wave 0,0 -3,-24 1
          foot_r.move   wave 0,0 3,-24 1
          glint.alpha   .3:0 .5:1 .7:0
          glint.rotate  .3:0 .7:90
        """;

    /// <summary>
    /// The styles below are shared by the limbs, which adjust single values on copies made by
    /// "with". A change here reaches the limbs that take the style over, except for the values they
    /// set themselves.
    /// </summary>
    private static readonly SolidStyle Armour = new(Material.Lacquer) { Bevel = 9, OutlineWidth = 2 };
    private static readonly SolidStyle Gold = new(Material.Gold) { Bevel = 4, OutlineWidth = 1.4f };
    private static readonly SolidStyle Black = new(Material.Ebony.Darker(-.1f)) { Bevel = 8, OutlineWidth = 1.6f };
    private static readonly SolidStyle Cloth = new(Material.Of("#3450b4")) { Bevel = 12, OutlineWidth = 2 };
    private static readonly SolidStyle White = new(Material.Pearl) { Bevel = 4, OutlineWidth = 1.4f };
    private static readonly SolidStyle Steel = new(Material.Chrome) { Bevel = 3, OutlineWidth = 1.6f };
    private static readonly SolidStyle Skin = new(
        Material.Enamel("#5a2410", "#a05830", "#e09c68", "#fcc898", "#ffe0bc", "#fff2e0") with { Highlight = .2f })
    {
        Bevel = 22,
        OutlineWidth = 2,
    };

    /// <summary>
    /// Both feet come from this left one; Limbs mirrors it for the right. It has no parent, so the
    /// body can bob and lean without dragging the feet along. It must be declared above Limbs,
    /// which reads it while the static fields are being set.
    /// </summary>
    private static readonly Limb Foot = new Limb("foot_l",
        ("M-54 96 H-4 L-10 142 H-52Z", Cloth),
        ("M-48 134 H-14 L-17 168 H-46Z", Black),
        (Thick("M-40 138 V160M-31 138 V160M-22 138 V160", 4), Gold with { OutlineWidth = .6f }),
        ("M-50 164 H-14 Q-10 180 -20 182 H-58 Q-66 178 -50 164Z", White)).On(null, -28, 110);

    /// <summary>Rows of scales, laced with gold; it covers the upper arm.</summary>
    private static readonly Limb Plate = new Limb("plate_l",
        ("M-42 -34 Q-78 -40 -92 -20 L-108 34 L-62 42 L-44 -6Z", Armour),
        (Thick("M-98 2 L-56 10M-103 19 L-59 27", 4), Gold with { OutlineWidth = .8f }),
        (Thick("M-108 33 L-62 41", 7), Gold)).On("body", -52, -24);

    /// <summary>
    /// All shapes share one set of coordinates, with y growing downwards, and the second argument
    /// of On is the joint in those coordinates, such as the shoulder at (-54, -16). The order is
    /// from back to front: the slash lies behind everything, each plate covers its arm, and the
    /// helmet closes over the head. Every parent is listed before the limbs that hang on it. The
    /// slash and the glint start hidden and are brought in by the acts. The glint hangs on "arm_r"
    /// near the tip of the blade, so it follows the sword.
    /// </summary>
    private static readonly Limb[] Limbs =
    [
        new Limb("slash", new SKRect(-150, -150, 60, 90), DrawSlash).On(null, 40, 20).Hidden(),
        Foot,
        Foot.Mirror("foot_r"),
        new Limb("body",
            ("M-46 -34 H46 Q62 14 52 66 H-52 Q-62 14 -46 -34Z", Armour with { Bevel = 18 }),
            (Thick("M-55 2 Q0 12 55 2M-56 22 Q0 32 56 22M-54 42 Q0 52 54 42", 4.5f), Gold with { OutlineWidth = .8f }),
            ("M-42 -36 L0 18 L42 -36 L26 -42 L0 -8 L-26 -42Z", White),
            (Oval(0, 27, 15, 15), Gold),
            (Oval(0, 27, 7, 7), Black with { Bevel = 3 })).On(null, 0, 120),
        new Limb("skirt",
            ("M-52 58 L-22 58 L-26 114 L-74 108Z", Armour), ("M52 58 L22 58 L26 114 L74 108Z", Armour),
            ("M-24 58 H24 L28 118 H-28Z", Armour),
            (Thick("M-69 88 L-26 93M69 88 L26 93M-25 96 H25M-60 72 L-24 76M60 72 L24 76M-23 78 H23", 4),
                Gold with { OutlineWidth = .8f }),
            (Thick("M-74 107 L-30 113M74 107 L30 113M-28 117 H28", 7), Gold),
            (Thick("M-54 58 Q0 68 54 58", 15), Cloth with { Bevel = 7 })).On("body", 0, 58),
        new Limb("arm_l",
            (Thick("M-56 -14 Q-92 20 -74 54", 28), Cloth),
            (Thick("M-86 30 L-72 56", 25), Black),
            (Oval(-62, 64, 16, 15), Skin with { Bevel = 11 })).On("body", -54, -16),
        Plate,
        new Limb("arm_r",
            (Tapered("M97 4 Q108 -90 150 -184", 14, 14, 13, 11, 2), Steel),
            (Thick("M85 58 L96 4", 13), Black with { Bevel = 5 }),
            (Thick("M82 -1 L116 7", 9), Gold),
            (Thick("M56 -14 Q96 4 88 30", 28), Cloth),
            (Thick("M92 12 L90 28", 25), Black),
            (Oval(89, 36, 17, 16), Skin with { Bevel = 11 })).On("body", 54, -16),
        Plate.Mirror("plate_r"),
        new Limb("glint", new SKRect(110, -200, 170, -140), canvas =>
            Rays.DrawSparkle(canvas, new SKPoint(140, -170), 30)).On("arm_r").Hidden(),
        new Limb("head",
            ("M-56 -106 Q-104 -84 -100 -34 Q-54 -22 0 -22 Q54 -22 100 -34 Q104 -84 56 -106Z", Armour),
            (Thick("M-93 -64 Q0 -46 93 -64", 4), Gold with { OutlineWidth = .8f }),
            (Thick("M-99 -37 Q0 -18 99 -37", 7), Gold),
            ("M-50 -112 H50 Q64 -56 40 -26 Q0 -2 -40 -26 Q-64 -56 -50 -112Z", Skin)).With(DrawFace).On("body", 0, -24),
        new Limb("mouth", ("M-11 -38 Q0 -42 11 -38 Q8 -28 0 -28 Q-8 -28 -11 -38Z",
            new(Material.Lacquer.Darker(.3f)) { Bevel = 2, OutlineWidth = 1 })).On("head", 0, -38),
        new Limb("beard",
            ("M0 -52 Q-24 -58 -40 -34 Q-20 -40 0 -43 Q20 -40 40 -34 Q24 -58 0 -52Z", Black with { Bevel = 5 }),
            ("M-13 -22 Q0 -28 13 -22 Q12 0 0 16 Q-12 0 -13 -22Z", Black with { Bevel = 6 })).On("head", 0, -40),
        new Limb("eyes",
            (Oval(-21, -72, 11, 10) + Oval(21, -72, 11, 10), White with { OutlineWidth = 1.8f }),
            (Oval(-18, -71, 6, 7) + Oval(18, -71, 6, 7), Black with { Bevel = 2, OutlineWidth = 0 }),
            (Oval(-20, -74, 2.2f, 2.2f) + Oval(16, -74, 2.2f, 2.2f), White with { Bevel = 1, OutlineWidth = 0 }))
            .On("head"),
        new Limb("brows",
            (Both("M7 -83 Q26 -101 46 -88 Q30 -90 10 -74Z"), Black with { Bevel = 4 })).On("head"),
        new Limb("helmet",
            ("M-60 -100 Q-68 -168 0 -172 Q68 -168 60 -100 Q0 -122 -60 -100Z", Black with { Bevel = 20 }),
            (Thick("M0 -171 V-116M-30 -165 Q-38 -138 -35 -112M30 -165 Q38 -138 35 -112", 3.5f),
                Gold with { OutlineWidth = .8f }),
            (Oval(0, -173, 9, 6), Gold),
            ("M-54 -104 Q-86 -126 -102 -104 Q-100 -78 -66 -74Z", Armour with { Rim = Material.Gold, RimWidth = 4 }),
            ("M54 -104 Q86 -126 102 -104 Q100 -78 66 -74Z", Armour with { Rim = Material.Gold, RimWidth = 4 }),
            ("M-68 -96 Q0 -134 68 -96 L64 -84 Q0 -112 -64 -84Z", Gold with { Bevel = 6 }),
            (Both("M0 -110 L14 -132 Q46 -160 46 -222 L74 -206 Q76 -150 40 -118 Q24 -106 0 -104Z"),
                Gold with { Bevel = 6 }),
            (Oval(0, -122, 17, 17), Gold with { Bevel = 7 }),
            (Oval(0, -122, 9, 9), Armour with { Bevel = 5, OutlineWidth = 1 })).On("head"),
    ];

    /// <summary>
    /// The frame ends at y = 10, so the legs fall outside it, and its top at -222 just takes in the
    /// horns of the helmet. Both arms are dropped, and the sword goes with the right one; the
    /// shoulder plates stay, as they are limbs of their own.
    /// </summary>
    public static Motif Bust => Limb.Still(
        new SKRect(-116, -222, 116, 10), [.. Limbs.Where(limb => limb.Name is not ("arm_l" or "arm_r"))]);

    /// <summary>
    /// The lower edge at 184 leaves room for the soles, which reach down to 182. Like Bust, this
    /// makes a new Motif each time it is read.
    /// </summary>
    public static Motif Whole => Limb.Still(new SKRect(-130, -222, 130, 184), Limbs);

    protected override bool HasAnimationTable => false;

    /// <summary>
    /// The acts and the limbs are handed over together, and the names before the dots in Acts are
    /// matched with the names in Limbs.
    /// </summary>
    protected override void Build() => Character(Key, Acts, Limbs);

    /// <summary>
    /// Drawn as part of the head, so cheeks and nose turn with it. Mouth, beard, eyes and brows are
    /// later limbs and therefore lie on top.
    /// </summary>
    private static void DrawFace(SKCanvas canvas)
    {
        // The first two digits of an eight-digit colour are its opacity: 90 is 144 of 255, a
        // little over half, so the skin shows through the blush.
        using var blush = Paints.Soft(SKColor.Parse("#90ff5040"), 6);
        using var line = Paints.Stroke(SKColor.Parse("#a05830"), 3);
        using var nose = Shapes.FromSvg("M-8 -56 Q0 -50 8 -56");
        canvas.DrawCircle(-36, -54, 10, blush);
        canvas.DrawCircle(36, -54, 10, blush);
        canvas.DrawPath(nose, line);
    }

    /// <summary>The way that the blade has taken.</summary>
    private static void DrawSlash(SKCanvas canvas)
    {
        // The path runs out along one curve and back along another between the same two ends, (52,
        // -140) and (-132, 60), which gives a crescent that tapers to a point at both. It has to
        // stay inside the box given for "slash" in Limbs.
        using var arc = Shapes.FromSvg("M52 -140 Q-60 -150 -112 -66 Q-136 -20 -132 60 Q-150 -40 -104 -100 Q-50 -164 52 -140Z");
        using var light = Paints.Soft(SKColor.Parse("#c0a0e0ff"), 8);
        using var edge = Paints.Fill(SKColors.White);
        // The soft blue goes first and the white covers its middle, so only the blurred rim
        // remains as a glow.
        canvas.DrawPath(arc, light);
        canvas.DrawPath(arc, edge);
    }
}
