/*
 * Defines a dragon: the styles of its parts, the limbs of a head seen from the front, and the hide
 * of its body. Static members are initialised in the order they stand, so Scarlet must come before
 * Skin, and the styles and Whisker before Head and Hide, which read them. In Head the limb "face"
 * is the root, with a null parent, and the other limbs name it as theirs. Portrait turns the limbs
 * into a still picture, and DrawRising joins it to a body and a tuft drawn by Hide.
 */
using Rovav.Content.Animation;
using Rovav.Content.Kit;
using static Rovav.Content.Animation.Outlines;

namespace Rovav.Content.Packages.Machines.VoroZavada;

/// <summary>The parts of a dragon. Its head looks at the player, and its body follows any line.</summary>
internal static class Serpent
{
    /// <summary>
    /// Also the source of the darker throat and the snout, which Head derives with Darker, so a
    /// change of these colours carries through the whole dragon.
    /// </summary>
    public static readonly Material Scarlet =
        Material.Enamel(
            "#240004", "#640408", "#a00c0c", "#d01c10", "#f04418", "#ff9850") with { Highlight = .35f, Reflection = 0 };

    public static readonly SolidStyle Gold = new(Material.Gold) { Bevel = 5, OutlineWidth = 1.4f };
    /// <summary>
    /// The base for most red parts. Head changes single values of it using "with", which copies the
    /// style, so the shared one stays as it is.
    /// </summary>
    public static readonly SolidStyle Skin = new(
        Scarlet) { Bevel = 14, Rim = Material.Gold, RimWidth = 1.8f, OutlineWidth = 1.4f };
    /// <summary>
    /// The mane takes this style for its curls in turn with an emerald copy: curls 0, 2 and 4 are
    /// emerald, 1, 3 and 5 keep the aqua.
    /// </summary>
    public static readonly SolidStyle Hair = new(
        Material.Aqua) { Bevel = 6, Rim = Material.Gold, RimWidth = 1.4f, OutlineWidth = 1.2f };
    public static readonly SolidStyle Ivory = new(Material.Pearl) { Bevel = 3, OutlineWidth = 1 };

    /// <summary>
    /// Has no outline and hardly any bevel, so pupils and nostrils stay flat. The throat and the
    /// iris borrow it with another face and a deeper bevel.
    /// </summary>
    private static readonly SolidStyle Ink = new(Material.Ebony) { Bevel = 1, OutlineWidth = 0 };

    /// <summary>
    /// The pivot (38, 22) is the very point where the curve starts, so the whisker turns about its
    /// root on the face. It is a limb of its own, and Head adds a mirrored copy under another name,
    /// so each side can be moved alone. The widths run from 8 at the root to 1.5 at the tip. The
    /// paired parts in Head instead stay in one limb, and their outlines are given for x of 0 or
    /// more.
    /// </summary>
    private static readonly Limb Whisker = new Limb(
        "whisker_r", (Tapered("M38 22C78 4 84 62 118 60S152 22 134 8", 8, 6, 4, 1.5f), Gold with { Bevel = 3 })).On(
            "face", 38, 22);

    /// <summary>Around (0, 0), about 250 units wide and high. All hang on the limb "face".</summary>
    public static readonly Limb[] Head =
    [
        new Limb("mane",
        [
            .. ((string[])
            [
                "M20 -40C50 -70 70 -60 92 -92", "M30 -20C70 -50 96 -22 124 -52", "M30 0C74 -14 100 16 130 -10",
                "M30 16C70 24 88 56 122 44", "M24 30C56 56 62 86 98 92", "M14 44C34 76 30 100 60 120",
            ]).Select((curl, index) =>
                (Both(Tapered(curl, 30, 40, 26, 1)), index % 2 == 0 ? Hair with { Face = Material.Emerald } : Hair)),
            (Tapered("M0 -40C-6 -70 8 -84 0 -108", 34, 30, 1), Hair),
        ]).On("face", 0, 0),
        new Limb("antlers",
            (Both(Tapered("M40 -88Q28 -108 34 -128", 12, 10, 3)), Gold),
            (Both(Tapered("M54 -106Q78 -104 94 -118", 12, 9, 3)), Gold),
            (Both(Tapered("M22 -46Q36 -100 74 -138", 20, 16, 12, 4)), Gold),
            (Both("M50 -34Q78 -66 106 -54Q96 -18 58 -12Z"), Skin with { Bevel = 7 }),
            (Both("M62 -28Q78 -50 94 -48Q86 -28 62 -22Z"),
                Gold with { Face = Material.Amber, Bevel = 3, OutlineWidth = 0 })).On("face"),
        new Limb("throat", (Both("M0 20H50Q54 84 26 104H0Z"), Ink with { Face = Scarlet.Darker(.42f), Bevel = 8 }))
            .On("face"),
        new Limb("jaw",
            (Both(Tapered("M12 84Q24 104 20 122", 20, 14, 1)), Ivory),
            (Tapered("M0 84Q-5 112 2 136", 26, 18, 1), Ivory),
            ("M-17 52Q0 44 17 52Q20 74 0 80Q-20 74 -17 52Z", Skin with { Face = Material.Rose, Rim = null, Bevel = 7 }),
            (Both("M20 76L27 52L36 70Z"), Ivory),
            (Both("M1 80L6 68L11 80ZM11 79L15 68L20 78Z"), Ivory with { Bevel = 2 }),
            (Both("M0 78Q36 78 48 38L56 40Q58 80 32 96Q14 104 0 104Z"), Skin with { Bevel = 8 })).On("face", 0, 40),
        new Limb("face",
            (Both("M0 -66C22 -70 48 -60 56 -32C72 -14 74 14 60 36L40 44H0Z"), Skin with { Bevel = 20 }),
            (Both(Tapered("M54 -2Q70 4 78 -10", 12, 9, 1) + Tapered("M56 12Q72 22 82 10", 12, 9, 1)),
                Gold with { Bevel = 3 }),
            (Both("M32 42L40 70L49 40Z"), Ivory),
            (Both("M1 46L6 58L11 44ZM11 44L16 55L22 42ZM22 42L26 53L32 42Z"), Ivory with { Bevel = 2 }),
            (Both("M0 -40Q11 -36 15 -6Q44 -4 57 18Q63 42 44 47Q22 38 0 50Z"),
                Skin with { Face = Scarlet.Darker(-.1f), Bevel = 11 }),
            (Thick("M-9 -24Q0 -30 9 -24M-11 -14Q0 -20 11 -14M-13 -4Q0 -10 13 -4", 3),
                Gold with { Bevel = 1.5f, OutlineWidth = 0 }),
            (Both("M0 3Q10 -2 18 4Q33 2 33 16Q31 28 17 26Q8 34 0 34Z"), Gold with { Bevel = 8 }),
            (Both(Oval(19, 17, 6, 4.5f)), Ink),
            (Oval(0, -52, 9, 11), Hair with { Face = Material.Emerald, RimWidth = 2.5f })).On(null, 0, 20),
        new Limb("eyes",
            (Both("M15 -14Q22 -42 53 -36Q54 -8 15 -14Z"), Ivory with { Face = Material.Cream, OutlineWidth = 2.4f }),
            (Both(Oval(34, -24, 9, 9.5f)), Ink with { Face = Material.Amber, Bevel = 3 }),
            (Both(Oval(34, -24, 3.6f, 7.5f)), Ink),
            (Both(Oval(30, -28, 2, 2)), Ivory with { OutlineWidth = 0, Bevel = 1 })).On("face"),
        new Limb("brows", (Both(Tapered("M11 -22Q24 -48 50 -44Q68 -42 76 -66", 6, 15, 13, 1)), Gold)).On("face"),
        Whisker,
        Whisker.Mirror("whisker_l"),
    ];

    /// <summary>
    /// Makes a new motif at each call from the limbs at rest. The frame is 232 by 248 around the
    /// origin in which the limbs are drawn, so a limb that grows beyond it needs a larger frame.
    /// </summary>
    public static Motif Portrait => Limb.Still(new SKRect(-116, -124, 116, 124), Head);

    /// <summary>
    /// Made once, and shared by the rising dragon here and the pair in the respin title.
    /// </summary>
    public static DragonHide Hide { get; } = new(Skin, Hair, Gold);

    /// <summary>A whole dragon that rises in a high box.</summary>
    public static void DrawRising(SKCanvas canvas, SKRect box)
    {
        canvas.Save();
        canvas.Translate(box.MidX, box.MidY);
        // The dragon is laid out in a space of 140 by 390 around its middle. The smaller ratio
        // wins, so it keeps its shape and fits both ways: a box of 280 by 390 gives min(2, 1) = 1.
        canvas.Scale(Math.Min(box.Width / 140, box.Height / 390));
        // Drawn from back to front: the tuft sits at (18, 150), where the body's line ends, and
        // the head covers the line's start at (0, -110).
        Hide.DrawTuft(canvas, new SKPoint(18, 150), 44, 20);
        Hide.DrawBody(canvas, "M0 -110C70 -70 50 -30 0 -6S-56 56 0 72S30 110 -10 120Q-30 146 18 150", 44, 12);
        Portrait.Draw(canvas, Shapes.Square(new SKPoint(0, -122), 64));
        // Takes back the shift and scale, so the caller's canvas is as it was.
        canvas.Restore();
    }
}
