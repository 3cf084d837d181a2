/*
 * Builds the heads of the witch and the cat as lists of limbs, and the act in which either one
 * looks around and laughs. The outlines of a head share one coordinate space, and its other limbs
 * name the head as their parent, so a turn of the head takes eyes, jaw and hat along. Cheer moves
 * head, hat, jaw and eyes by name, and since both heads use these names, one script fits both.
 * Face turns such a list into a still motif. The public styles are shared with the bodies that
 * carry these heads.
 */
using Rovav.Content.Animation;
using Rovav.Content.Kit;
using static Rovav.Content.Animation.Outlines;

namespace Rovav.Content.Packages.Machines.ZerorIzide;

/// <summary>
/// The heads of the witch and her cat, each about 200 units wide, for characters and for symbols that act.
/// </summary>
internal static class Coven
{
    /// <summary>
    /// The six colours of a ramp run from the darkest to the lightest. Soft passes them on in that
    /// order, so a new ramp has to keep it.
    /// </summary>
    public static readonly SolidStyle Skin = Soft("#4a1c14", "#a05a3c", "#dc9468", "#f8c498", "#ffe0c0", "#fff4e4");
    public static readonly SolidStyle Hat = Soft("#12041e", "#2c0e48", "#4c1c78", "#7434a8", "#a468d4", "#dcb8f4");
    public static readonly SolidStyle Fur = Soft("#4a1800", "#9c4408", "#dc7818", "#fca43c", "#ffcc80", "#fff0d0");
    public static readonly SolidStyle White = new(Material.Cream) { Bevel = 9, OutlineWidth = 1.5f };
    public static readonly SolidStyle Ribbon = new(Material.Emerald) { Bevel = 5, OutlineWidth = 2 };

    private static readonly SolidStyle Hair =
        Soft("#3c0600", "#881c04", "#cc4010", "#f87028", "#ffa860", "#ffe0b8") with { Bevel = 14 };
    private static readonly SolidStyle Ink = new(Material.Ebony.Darker(.3f)) { Bevel = 1, OutlineWidth = 0 };
    private static readonly SolidStyle Lips = new(Material.Ruby) { Bevel = 4, OutlineWidth = 1.5f };
    private static readonly SolidStyle Blush = new(Material.Rose.Darker(-.14f)) { Bevel = 3, OutlineWidth = 0 };

    /// <summary>
    /// The two hair limbs lead the list because Witch cuts it at index 2 and puts the body between
    /// hair and face. Another order or count would send the wrong limb behind the dress. A call
    /// makes new limbs, so a caller may ask for the list twice.
    /// </summary>
    public static Limb[] WitchHead() =>
    [
        new Limb("hair_l",
            ("M-26 -40 C-84 -44 -104 6 -88 40 C-112 50 -100 86 -76 82 C-70 97 -46 93 -44 76 L-30 20Z", Hair))
            .On("head", -40, -30),
        new Limb("hair_r",
            ("M26 -40 C84 -44 104 6 88 40 C112 50 100 86 76 82 C70 97 46 93 44 76 L30 20Z", Hair))
            .On("head", 40, -30),
        new Limb("head",
            (Both("M0 -50 C44 -50 62 -22 60 12 C58 44 30 80 0 82Z"), Skin),
            (Both(Oval(40, 34, 11, 7)), Blush),
            ("M-64 10 C-74 -34 -40 -54 -4 -50 C-6 -22 -34 -10 -64 10Z", Hair),
            ("M64 10 C76 -30 50 -54 -6 -50 C6 -26 40 -16 64 10Z", Hair),
            ("M-7 30 Q0 12 7 30 Q0 38 -7 30Z", Skin with { Bevel = 4, OutlineWidth = 1.5f })).On(null, 0, 74),
        Eyes("#40c83c", 26, 8, 14, 15),
        new Limb("brows",
            (Thick("M-40 -10 Q-28 -20 -13 -12 M40 -10 Q28 -20 13 -12", 4), Ink)).On("head"),
        new Limb("jaw",
            ("M-22 48 Q0 58 22 48 Q18 70 0 71 Q-18 70 -22 48Z", Lips),
            ("M-17 51 Q0 58 17 51 Q10 59 0 59 Q-10 59 -17 51Z", White with { Bevel = 2, OutlineWidth = 0 }))
            .On("head", 0, 50),
        new Limb("hat",
            (Oval(0, -44, 104, 19), Hat),
            ("M-58 -48 C-54 -92 -28 -122 16 -124 C64 -126 98 -112 104 -84 C84 -92 66 -84 60 -72 Q55 -60 58 -48 Q0 -34 "
                + "-58 -48Z", Hat),
            ("M-59 -50 Q-58 -64 -55 -72 Q0 -56 59 -70 Q56 -58 58 -50 Q0 -34 -59 -50Z",
                new(Material.Amber) { Bevel = 4, OutlineWidth = 2 }),
            ("M-13 -65 H13 V-42 H-13Z M-6 -59 V-48 H6 V-59Z",
                new(Material.PolishedGold) { Bevel = 4, OutlineWidth = 1.5f })).On("head", 0, -46),
    ];

    /// <summary>
    /// The ears come first, so the head covers their lower ends. The whiskers are pieces of the
    /// head, not a limb of their own, and turn with it. The hat's joint at 30, -58 is the middle of
    /// its brim, so it tips about the place where it sits.
    /// </summary>
    public static Limb[] CatHead() =>
    [
        Ear(),
        Ear().Mirror("ear_r"),
        new Limb("head",
            (Both("M0 -58 C48 -58 82 -28 86 12 C90 44 54 78 0 78Z"), Fur),
            (Both("M5 -58 L14 -58 L9 -26Z M24 -54 L34 -50 L22 -26Z M84 4 L58 12 L86 20Z M80 32 L58 32 L74 46Z"),
                new(Material.Copper.Darker(.12f)) { Bevel = 2, OutlineWidth = 0 }),
            (Both(Oval(17, 46, 22, 17)), White),
            ("M-11 27 H11 Q8 40 0 42 Q-8 40 -11 27Z", Lips),
            (Both(Thick("M36 44 Q70 36 104 42 M36 52 Q70 54 98 66", 2.4f)), White with { Bevel = 1, OutlineWidth = 0 }))
            .On(null, 0, 72),
        Eyes("#38b0ff", 36, 2, 19, 20),
        new Limb("jaw", ("M-14 52 Q0 60 14 52 Q12 74 0 74 Q-12 74 -14 52Z", Lips)).On("head", 0, 54),
        new Limb("hat",
            (Oval(30, -58, 44, 9), Hat with { Bevel = 6 }),
            ("M4 -60 Q20 -84 46 -104 Q50 -80 58 -60 Q30 -52 4 -60Z", Hat with { Bevel = 12 }),
            ("M9 -67 Q32 -60 56 -67 L58 -59 Q30 -51 4 -60Z", new(Material.Emerald) { Bevel = 2, OutlineWidth = 1 }))
            .On("head", 30, -58),
    ];

    /// <summary>It looks around and laughs, for as long as a line is shown.</summary>
    public static string Cheer(string act) => $"""
        anim {act} 2.9
          head.scale   0:1 .08:.92 .2:1.18~out .34:1.08 .5:1.08 .6:1.18~out .86:1.08 1:1
          head.rotate  .1:0 .22:-9 .4:8 .6:-8 .8:7 1:0
          hat.rotate   0:0 .12:10 .22:-14~out .34:0 .52:10 .62:-14~out .74:0
          hat.move     0:0,0 .12:0,4 .22:0,-12~out .34:0,0~in .52:0,4 .62:0,-12~out .74:0,0~in
          jaw.scale    .1:1 .2:1.1,1.5~out .38:1.1,1.5 .46:1,.8 .6:1.1,1.5~out .82:1.1,1.5 .92:1
          eyes.scale   0:1 .08:1,.1 .2:1.1 .44:1.1 .48:1,.1 .54:1.1 .9:1.1 1:1

        """;

    /// <summary>
    /// The frame measures 220 by 224, which has room for the witch's hat: that reaches 104 to the
    /// side and up to -124.
    /// </summary>
    public static Motif Face(Limb[] head) => Limb.Still(new SKRect(-110, -128, 110, 96), head);

    /// <summary>
    /// CatHead mirrors this left ear into ear_r. The joint lies near the root, so a rotation flicks
    /// the tip.
    /// </summary>
    private static Limb Ear() => new Limb("ear_l",
        ("M-78 2 Q-104 -54 -88 -100 Q-44 -84 -20 -48Z", Fur),
        ("M-72 -26 Q-88 -56 -81 -82 Q-56 -70 -44 -52Z", Blush)).On("head", -52, -34);

    /// <summary>
    /// Both eyes are one limb, with the joint midway between them at their own height, so a scale
    /// of 1,.1 shuts them towards their centre line as a blink. The x is the distance of an eye
    /// from the middle of the face; width and height are radii.
    /// </summary>
    private static Limb Eyes(string color, float x, float y, float width, float height) =>
        new Limb("eyes", new SKRect(-x - width, y - height, x + width, y + height), canvas =>
        {
            using var black = Paints.Fill(SKColors.Black);
            using var white = Paints.Fill(SKColors.White);
            foreach (float middle in (float[])[-x, x])
            {
                using var iris = Paints.RadialGradient(new SKPoint(middle, y + 5), width, SKColors.White,
                    SKColor.Parse(color), SKColor.Parse(color));
                // The black oval is 2.2 larger than the white one painted over it, and what
                // remains is the outline.
                canvas.DrawOval(middle, y, width + 2.2f, height + 2.2f, black);
                canvas.DrawOval(middle, y, width, height, white);
                // The factor .94 draws iris and pupil towards the nose: with an x of 26 they sit
                // at 24.44, which is 1.56 inwards on either side.
                canvas.DrawOval(middle * .94f, y + 2, width * .72f, height * .76f, iris);
                canvas.DrawOval(middle * .94f, y + 2, width * .38f, height * .5f, black);
                // The shift is subtracted for both eyes and not mirrored, so both catch the light
                // from the left. It comes last to lie over the pupil.
                canvas.DrawCircle(middle * .94f - width * .26f, y - height * .26f, width * .24f, white);
            }
        }).On("head", 0, y);

    /// <summary>
    /// Bevel and outline are starting values. Hair, sleeves and tail change them by a
    /// with-expression, which makes a copy and leaves the shared style as it is.
    /// </summary>
    private static SolidStyle Soft(params string[] ramp) =>
        new(Material.Enamel(ramp) with { Highlight = .18f, Reflection = 0 }) { Bevel = 20, OutlineWidth = 3 };
}
