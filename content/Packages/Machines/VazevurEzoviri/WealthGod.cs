/*
 * Draws the god of wealth from jointed limbs and animates him in two sizes. Limbs is the one
 * source of his shape: Build turns it into the large and the small character, and Portrait and
 * Whole make still pictures of it with different frames. The clips move the limbs by name, so a
 * renamed limb must be renamed in the clips too. Popups show the large figure cheering, and the
 * reels have the small one idling beside them.
 */
using Rovav.Content.Animation;
using Rovav.Content.Kit;
using static Rovav.Content.Animation.Outlines;

namespace Rovav.Content.Packages.Machines.VazevurEzoviri;

/// <summary>The god of wealth, who rocks with laughter and holds up an ingot.</summary>
internal sealed class WealthGod() : Package("VazevurEzoviri")
{
    /// <summary>
    /// The keys under which Build makes the characters and other code asks for them with Actor. The
    /// small one is derived, so a change here changes both.
    /// </summary>
    public const string Large = "rovav__vazevurezoviri__animation__caishen";
    public const string Small = Large + "_small";

    // His robe never moves, since a picture that stands still costs far less to draw.
    private const string Acts = """
        anim idle 3.6 loop
          head.rotate   wave -4 4
          wing_l.rotate wave -7 7 2 .2
          wing_r.rotate wave 7 -7 2 .2
          ingot.move    wave 0,0 0,-3 2
        anim cheer 1.2 loop
          head.rotate   wave -7 7
          beard.rotate  wave 5 -5 1 .15
          wing_l.rotate wave -14 14 2 .2
          wing_r.rotate wave 14 -14 2 .2
          arm_l.rotate  wave 0 -10 2
          arm_r.rotate  wave 0 10 2
          ingot.move    wave 0,0 0,-22 2
          ingot.scale   wave 1 1.1 2
        """;

    private static readonly SolidStyle Skin = new(
        Material.Enamel("#5a2410", "#a05830", "#e09c68", "#fcc898", "#ffe0bc", "#fff2e0") with { Highlight = .2f })
    {
        // Suits the broad face. Smaller parts made of skin set their own: 12 for the hands, 9 for
        // the ears and the nose.
        Bevel = 26,
        OutlineWidth = 2,
    };

    private static readonly SolidStyle Robe =
        new(Festival.Vermilion with { Highlight = .3f }) { Bevel = 24, OutlineWidth = 2 };

    /// <summary>
    /// Jade and other trims are copies of this style, so it must be set before them, and its bevel
    /// and outline carry over to them.
    /// </summary>
    private static readonly SolidStyle Gold = new(Material.Gold) { Bevel = 6, OutlineWidth = 1.5f };
    private static readonly SolidStyle Jade = Gold with { Face = Material.Jade };
    private static readonly SolidStyle Hair =
        new(Material.Ebony with { Highlight = .3f }) { Bevel = 6, OutlineWidth = 1 };

    protected override bool HasAnimationTable => false;

    /// <summary>
    /// The frame is 190 square around y -78, so it spans -173 to 17 and shows the head and the
    /// beard but not the feet. The limbs are built anew on each read.
    /// </summary>
    public static Motif Portrait => Limb.Still(Shapes.Box(0, -78, 190, 190), Limbs());

    public static Motif Whole => Limb.Still(Shapes.Box(0, 0, 370, 370), Limbs());

    protected override void Build()
    {
        Character(Large, Acts, Limbs());
        // The same clips serve both sizes. Scaling each limb by .38 keeps its name, which is what
        // the clips look for.
        Character(Small, Acts, [.. Limbs().Select(limb => limb.Placed(.38f, 0, 0))]);
    }

    /// <summary>
    /// Gives the limbs from back to front: the wings of the hat come first, and the ingot lies
    /// before everything. What a limb hangs on is given by name and need not come earlier, as the
    /// wings show, which hang on the later head. Shapes use the coordinates of the whole figure,
    /// with y downwards.
    /// </summary>
    private static Limb[] Limbs()
    {
        // The joint at -50,-128 is where the gold band starts, so the wing swings from the point
        // where it meets the hat. The right wing is its mirror image, and a change here changes
        // both.
        var wing = new Limb("wing_l",
            (Thick("M-50 -128 Q-78 -142 -100 -134", 7), Gold),
            (Oval(-114, -134, 24, 17), Gold),
            (Oval(-114, -134, 13, 8), Gold with { Face = Festival.Vermilion })).On("head", -50, -128);
        // Sleeve, trim and hand are one limb and swing together about the shoulder. The right arm
        // is mirrored from it.
        var arm = new Limb("arm_l",
            ("M-70 -14 Q-128 10 -130 84 Q-122 138 -70 128 L-46 70 Q-78 50 -70 -14Z", Robe),
            (Thick("M-56 62 Q-76 90 -72 124", 15), Gold),
            (Oval(-44, 88, 20, 18), Skin with { Bevel = 12 })).On("body", -80, 0);
        return
        [
            wing,
            wing.Mirror("wing_r"),
            new Limb("body",
                (Oval(-42, 172, 34, 13), Hair), (Oval(42, 172, 34, 13), Hair),
                ("M-56 -30 H56 Q108 20 106 160 Q0 184 -106 160 Q-108 20 -56 -30Z", Robe),
                ("M-105 136 Q0 160 105 136 L106 160 Q0 184 -106 160Z", Gold with { Face = Festival.Teal }),
                (Thick("M-104 136 Q0 160 104 136", 7), Gold),
                (Thick("M-58 -22 Q0 52 58 -22", 17), Gold),
                (Oval(0, 146, 19, 19), Jade with { Rim = Material.Gold, RimWidth = 4 })),
            arm,
            arm.Mirror("arm_r"),
            new Limb("head",
                (Oval(-64, -62, 13, 25), Skin with { Bevel = 9 }), (Oval(64, -62, 13, 25), Skin with { Bevel = 9 }),
                ("M-54 -112 H54 Q76 -50 48 -16 Q0 10 -48 -16 Q-76 -50 -54 -112Z", Skin),
                (Oval(0, -162, 32, 22), Robe with { Bevel = 14 }),
                ("M-60 -108 Q-66 -160 0 -162 Q66 -160 60 -108Z", Robe with { Bevel = 16 }),
                ("M-64 -122 Q0 -138 64 -122 L62 -100 Q0 -114 -62 -100Z", Gold),
                (Oval(0, -128, 14, 16), Jade with { Rim = Material.Gold, RimWidth = 4 }),
                (Oval(0, -184, 9, 9), Gold)).With(DrawFace).On("body", 0, -14),
            new Limb("beard",
                ("M-16 -14 Q0 -8 16 -14 Q18 20 0 48 Q-18 20 -16 -14Z", Hair),
                ("M0 -50 Q-34 -58 -44 -28 Q-50 -6 -40 14 Q-34 -38 0 -41Z", Hair),
                ("M0 -50 Q34 -58 44 -28 Q50 -6 40 14 Q34 -38 0 -41Z", Hair),
                (Oval(0, -57, 12, 10), Skin with { Bevel = 9, OutlineWidth = .8f })).On("head", 0, -50),
            new Limb(
                "ingot", Shapes.Box(0, 68, 116, 76), canvas => Festival.DrawIngot(canvas, Shapes.Box(0, 68, 116, 76)))
                .On("body"),
        ];
    }

    /// <summary>
    /// Painted onto the head limb, so the features rock with it. The beard and the nose belong to a
    /// later limb and swing by themselves.
    /// </summary>
    private static void DrawFace(SKCanvas canvas)
    {
        using var ink = Paints.Stroke(SKColor.Parse("#2c0c04"), 4);
        using var blush = Paints.Soft(SKColor.Parse("#90ff5040"), 7);
        using var mouth = Shapes.FromSvg("M-22 -41 H22 Q18 -17 0 -17 Q-18 -17 -22 -41Z");
        using var throat = Paints.Fill(SKColor.Parse("#801018"));
        using var teeth = Paints.Fill(SKColors.White);
        // The side is the sign of x, so one set of numbers draws both halves: an eye runs from 14
        // to 41 on one side and from -14 to -41 on the other.
        foreach (int side in (int[])[-1, 1])
        {
            using var eye = Shapes.FromSvg($"M{side * 14} -72 Q{side * 27} -86 {side * 41} -71");
            using var brow =
                Shapes.FromSvg($"M{side * 11} -90 Q{side * 32} -108 {side * 52} -84 Q{side * 32} -96 {side * 11} -90Z");
            canvas.DrawCircle(side * 42, -54, 13, blush);
            canvas.DrawPath(eye, ink);
            canvas.DrawPath(brow, ink);
        }
        canvas.DrawPath(mouth, throat);
        // The teeth go over the throat. They span -41 to -33, so their top meets the upper lip at
        // -41, and at 32 wide they stay within the 44 of the mouth.
        canvas.DrawRoundRect(Shapes.Box(0, -37, 32, 8), 3, 3, teeth);
    }
}
