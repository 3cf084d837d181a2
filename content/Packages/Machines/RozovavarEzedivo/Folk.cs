/*
 * Builds the limbs of four winter figures from vector outlines drawn around one shared origin,
 * with y growing downwards. Santa, Girl, Boy and Reindeer return a new array on each call, listed
 * from back to front, and Face, Eyes, Mouth and Arm supply the common pieces. Limbs are tied
 * together by parent name: the body has no parent, the head hangs on the body and the features
 * hang on the head. RozovavarEzedivoCast moves these arrays by limb name, while Bust turns one
 * into a still picture.
 */
using Rovav.Content.Animation;
using Rovav.Content.Kit;
using static Rovav.Content.Animation.Outlines;

namespace Rovav.Content.Packages.Machines.RozovavarEzedivo;

/// <summary>
/// Santa, a girl, a boy and a reindeer, from the shoulders up. All have a "body", a "head", "eyes" and a "mouth", and
/// two things that swing: "left" and "right".
/// </summary>
internal static class Folk
{
    /// <summary>
    /// The public styles also colour the standing Santa and the sleigh in RozovavarEzedivoCast, so
    /// a change here shows there too.
    /// </summary>
    public static readonly SolidStyle Red = Cloth(Material.Ruby);
    public static readonly SolidStyle Fur =
        Cloth(Winter.Snow) with { Bevel = 10, OutlineColor = SKColor.Parse("#485888") };
    /// <summary>
    /// Made without Cloth, so the metal keeps its own highlight and reflection.
    /// </summary>
    public static readonly SolidStyle Gold = new(Material.Gold) { Bevel = 5, OutlineWidth = 1.5f };
    public static readonly SolidStyle Black = Cloth(Material.Ebony);
    public static readonly SolidStyle Hide = Cloth(Material.Of("#b06a30"));

    /// <summary>
    /// The curve closes along y 94, which is also the joint of the bodies and the lower edge of
    /// Bust, so the figures end in a flat cut.
    /// </summary>
    private const string Shoulders = "M-80 94Q-78 40 0 40Q78 40 80 94Z";

    private static readonly SolidStyle Skin = Cloth(Material.Of("#ffc8a0")) with { Bevel = 20 };

    /// <summary>
    /// A body passed in replaces the shoulders. It has to be named "body" as well, because the head
    /// and the arm attach to that name, and it should have no parent if the figure is to stand by
    /// itself.
    /// </summary>
    public static Limb[] Santa(Limb? body = null) =>
    [
        body ?? new Limb("body", (Shoulders, Red)).On(null, 0, 94),
        Face(Skin),
        new Limb(
            "beard",
            ("M-54 -10Q-72 14 -58 32Q-64 58 -38 64Q-32 88 0 92Q32 88 38 64Q64 58 58 32Q72 14 54 -10Q44 16 0 12Q-44 16 "
                + "-54 -10Z", Fur)).On("head"),
        Eyes(-14),
        Mouth(28),
        new Limb(
            "whiskers",
            ("M0 10Q-20 2 -42 20Q-24 38 0 22Q24 38 42 20Q20 2 0 10Z", Fur with { Bevel = 6 }),
            (Oval(0, 5, 12, 10), Cloth(Material.Of("#ff8878")) with { OutlineWidth = 1 })).On("head"),
        new Limb(
            "hat",
            ("M-52 -44Q-44 -104 10 -104Q58 -104 74 -56L58 -52Q54 -62 46 -68L52 -44Z", Red),
            (Thick("M-50 -38Q0 -58 50 -38", 24), Fur)).On("head"),
        new Limb("left", (Oval(70, -44, 15, 15), Fur)).On("head", 64, -62),
        Arm(Red, Cloth(Material.Emerald)),
    ];

    public static Limb[] Girl()
    {
        var hair = Cloth(Material.Of("#ffc030"));
        // Drawn once for one side and mirrored under the name "right" for the other. Both stand
        // before the face in the array, so the head covers their roots.
        var plait = new Limb(
            "left",
            ("M-48 -14Q-92 -10 -86 40Q-84 58 -70 66Q-72 40 -52 26Z", hair),
            (Oval(-60, -4, 10, 13), Red)).On("head", -50, -8);
        return
        [
            new Limb("body", (Shoulders, Cloth(Material.Rose)), (Thick("M-40 48Q0 72 40 48", 22), Fur)).On(null, 0, 94),
            plait,
            plait.Mirror("right"),
            Face(Skin),
            new Limb(
                "hair",
                ("M-56 0Q-66 -70 0 -70Q66 -70 56 0Q44 -14 34 -36Q8 -20 -28 -32Q-40 -12 -56 0Z", hair),
                ("M-46 -54Q-30 -106 8 -100Q40 -92 46 -54Z", Cloth(Material.Rose)),
                (Thick("M-46 -50Q0 -70 46 -50", 17), Fur))
                    .With(canvas => Winter.DrawHolly(canvas, new SKPoint(32, -58), 20)).On("head"),
            Eyes(-4),
            Mouth(22),
        ];
    }

    public static Limb[] Boy() =>
    [
        new Limb(
            "body",
            (Shoulders, Cloth(Material.Emerald)),
            (Thick("M-40 48Q0 70 40 48", 20), Red),
            (Thick("M24 60L30 84", 18), Red)).On(null, 0, 94),
        new Limb("ears", (Oval(-54, 2, 11, 13), Skin), (Oval(54, 2, 11, 13), Skin)).On("head"),
        Face(Skin),
        new Limb(
            "hat",
            ("M-54 -12L-50 -44H50L54 -12L40 -28L30 -20L16 -32L2 -22L-14 -32L-28 -20L-40 -28Z", Hide with { Bevel = 5 }),
            ("M-52 -44Q-48 -92 0 -92Q48 -92 52 -44Z", Cloth(Material.Sapphire)),
            (Thick("M-48 -42Q0 -56 48 -42", 19), Cloth(Material.Amber))).On("head"),
        new Limb("left", (Oval(0, -96, 15, 14), Fur)).On("head", 0, -80),
        Eyes(-4),
        Mouth(22),
        Arm(Cloth(Material.Emerald), Red).With(canvas => Piece.DrawBall(canvas, new SKPoint(-76, 16), 13, Winter.Snow)),
    ];

    public static Limb[] Reindeer()
    {
        // The antler and the ear form one limb, so they swing together around the joint at (-26,
        // -36).
        var antler = new Limb(
            "left",
            (Thick("M-22 -46Q-34 -76 -60 -98M-34 -70Q-54 -66 -72 -72M-42 -80Q-32 -92 -32 -104", 11),
                Cloth(Material.Cream)),
            ("M-38 -34Q-66 -58 -90 -36Q-68 -10 -40 -18Z", Hide)).On("head", -26, -36);
        // The body has to stay first: the sleigh skips one limb to get the animal without its
        // shoulders. The head is made here instead of by Face, which would add a blush, but keeps
        // the same name and joint.
        return
        [
            new Limb(
                "body",
                ("M-52 94Q-44 30 0 30Q44 30 52 94Z", Hide),
                (Thick("M-40 64Q0 84 40 64", 13), Red),
                (Oval(0, 82, 11, 11), Gold)).On(null, 0, 94),
            antler,
            antler.Mirror("right"),
            new Limb(
                "head", (Oval(0, -10, 46, 48), Hide), (Oval(0, 26, 42, 32), Cloth(Material.Cream))).On("body", 0, 44),
            Eyes(-20),
            Mouth(36),
            new Limb(
                "nose",
                (Oval(0, 12, 18, 15), new(Material.Ruby) { Bevel = 14, OutlineWidth = 1.5f,
                    Glow = SKColor.Parse("#ff4030") })).On("head"),
        ];
    }

    public static Motif Bust(Limb[] limbs) => Limb.Still(new SKRect(-92, -104, 92, 94), limbs);

    /// <summary>
    /// Dims the highlight and removes the reflection so that the material looks like matt fabric;
    /// callers adjust single values of the result using "with".
    /// </summary>
    private static SolidStyle Cloth(Material face) =>
        new(face with { Highlight = .15f, Reflection = 0 }) { Bevel = 14, OutlineWidth = 2 };

    /// <summary>
    /// The blush is painted as part of the head limb, so it follows the head's movements. The small
    /// middle oval tints the nose; on Santa the nose drawn with the whiskers covers it.
    /// </summary>
    private static Limb Face(SolidStyle skin) => new Limb("head", (Oval(0, -4, 54, 52), skin)).With(canvas =>
    {
        using var blush = Paints.Soft(SKColor.Parse("#b0ff6868"), 4);
        canvas.DrawOval(-34, 12, 12, 8, blush);
        canvas.DrawOval(34, 12, 12, 8, blush);
        canvas.DrawOval(0, 10, 5, 4, blush);
    }).On("body", 0, 44);

    private static Limb Eyes(float y) => new Limb("eyes", Shapes.Box(0, y, 66, 26), canvas =>
    {
        using var white = Paints.Fill(SKColors.White);
        using var iris = Paints.Fill(SKColor.Parse("#2860a8"));
        using var pupil = Paints.Fill(SKColor.Parse("#140c18"));
        foreach (float x in (float[])[-21, 21])
        {
            // The layers go from large to small. The dark oval is one unit larger than the white
            // one and so leaves an outline. Multiplying by .94 moves the iris from 21 to 19.74,
            // towards the nose on both sides, while the glint is shifted left in both eyes.
            canvas.DrawOval(x, y - 1, 11.5f, 13, pupil);
            canvas.DrawOval(x, y, 10.5f, 12, white);
            canvas.DrawCircle(x * .94f, y + 1, 8.5f, iris);
            canvas.DrawCircle(x * .94f, y + 1, 5.5f, pupil);
            canvas.DrawCircle(x * .94f - 3, y - 3, 3, white);
        }
    }).On("head");

    /// <summary>
    /// The height y is the upper lip and also the joint, so scaling opens the mouth downwards. For
    /// y 22 the mouth reaches 39 and the tongue lies between 30 and 38. Pass whole numbers: a
    /// fraction would enter the path text with the decimal separator of the current culture.
    /// </summary>
    private static Limb Mouth(float y) => new Limb(
        "mouth",
        ($"M-16 {y}H16Q14 {y + 17} 0 {y + 17}Q-14 {y + 17} -16 {y}Z",
            new(Material.Ruby.Darker(.36f)) { Bevel = 2, OutlineWidth = 1 }),
        (Oval(0, y + 12, 8, 4), new(Material.Of("#ff8090")) { Bevel = 2, OutlineWidth = 0 })).On("head", 0, y);

    /// <summary>Raised to wave.</summary>
    private static Limb Arm(SolidStyle sleeve, SolidStyle mitten) => new Limb(
        "right",
        (Thick("M-58 78Q-76 68 -76 50", 26), sleeve),
        (Oval(-76, 28, 15, 17), mitten),
        (Oval(-62, 32, 6, 8), mitten),
        (Thick("M-87 45H-65", 11), Fur)).On("body", -56, 78);
}
