/*
 * Defines a jointed figure and two looping acts for it, and registers them as one character. The
 * limbs share one coordinate system with y growing downwards; On names a limb's parent and the
 * point it turns about, so a moving arm carries the staff and the sparks along. The rows of the
 * acts address limbs by name, so a limb renamed in one place has to be renamed in the other. Bust
 * reuses the same limbs for a still picture of the head.
 */
using Rovav.Content.Animation;
using Rovav.Content.Kit;
using Rovav.Content.Packages.Machines.RaraderirUzav;
using static Rovav.Content.Animation.Outlines;
using static Rovav.Content.Packages.Machines.ZarudArevov.Idols;

namespace Rovav.Content.Packages.Machines.ZarudArevov;

/// <summary>The guard of the temple, whose staff calls the storm. His head is the best symbol as well.</summary>
internal sealed class Jackal() : Package("ZarudArevov")
{
    public const string Key = "rovav__zarudarevov__animation__jackal";

    /// <summary>
    /// Times are shares of the act, so .84 of 6 is 5.04. In "guard" the arm turns by -9 while the
    /// staff, its child, turns by 9: the two cancel out and the staff stays upright while it rises
    /// by 16. It lands at .84, and the sparks, starting at .83, reach full strength at .85. The
    /// blink squeezes the eyes to a tenth of their height for a moment.
    /// </summary>
    private const string Acts = """
        anim guard 6 loop                            // looks about, pricks his ears and knocks with his staff
          body.scale   wave 1 1.01,1.015 3
          head.rotate  0:0 .12:-6 .3:-6 .42:5 .56:5 .66:0 1:0
          ear_l.rotate .2:0 .22:-14 .25:0 .27:-10 .3:0
          ear_r.rotate .48:0 .5:14 .53:0
          eyes.scale   .36:1 .375:1,.1 .39:1
          arm.rotate   .7:0 .8:-9 .84:0~in
          staff.move   .7:0,0 .8:0,-16 .84:0,0~in
          staff.rotate .7:0 .8:9 .84:0~in
          sparks.alpha .83:0 .85:1 .97:0
          sparks.scale .83:.4 .97:1.1~out
        anim conjure 3 loop                          // holds the burning staff up
          body.scale   wave 1 1.015,1.02 2
          head.rotate  wave -5 3
          ear_l.rotate wave 0 -8 2
          ear_r.rotate wave 0 8 2
          arm.rotate   wave -4 -12
          staff.rotate wave 2 14
          staff.move   wave 0,-6 0,-18
          sparks.alpha wave .4 1 6
          sparks.scale wave .7 1.05 3
        """;

    /// <summary>
    /// Ear and Limbs read this style as they initialize, so it has to stay above both.
    /// </summary>
    private static readonly SolidStyle Fur = new(
        Material.Enamel("#020208", "#0c0c20", "#1c1c3c", "#30305c", "#585890", "#a8a8e0"))
    {
        Bevel = 12,
        OutlineWidth = 1.6f,
    };

    /// <summary>
    /// Stands apart because Limbs uses it twice: as it is for ear_r, and mirrored under the name
    /// ear_l. A change to the shape changes both ears.
    /// </summary>
    private static readonly Limb Ear = new Limb("ear_r",
        ("M10 -138L22 -208Q46 -178 41 -124Z", Fur with { Bevel = 6, Rim = Material.Gold, RimWidth = 1.5f }),
        ("M21 -146L25 -188Q36 -170 33 -140Z", Gold with { Bevel = 3, OutlineWidth = 0 })).On("head", 26, -134);

    /// <summary>
    /// The order runs from back to front, and parents are linked by name and not by place. The arm
    /// with the staff comes before the body, so the body covers the shoulder; the other arm is part
    /// of the body and does not move alone. The points given to On sit at the joints: -48, -28 is
    /// where the arm's outline begins, and -71, -6 is the hand around the staff. The legs have no
    /// parent and stay still while the body breathes about 0, 120.
    /// </summary>
    private static readonly Limb[] Limbs =
    [
        new Limb("legs",
            (Both(Thick("M20 90L23 172", 24)), Fur),
            (Both("M10 168H36L46 188H8Z"), Fur with { Bevel = 6 }),
            (Both(Thick("M13 160H33", 9)), Gold)),
        new Limb("arm", (Thick("M-48 -28L-60 22L-70 -4", 21), Fur), (Thick("M-62 -12L-44 -6", 8), Gold))
            .On("body", -48, -28),
        new Limb("body",
            (Thick("M48 -28L60 24L36 50", 21), Fur),
            (Thick("M45 -4L63 -9", 8), Gold),
            (Both("M0 -52H34Q56 -48 52 -22L30 54H0Z"), Fur with { Bevel = 18 }),
            (Both("M0 48H32L48 122Q24 130 0 130Z"),
                Ivory with { Face = Material.Cream, Bevel = 10, OutlineWidth = 1.6f }),
            (Both("M0 52H9L17 136H0Z"), Lapis with { Rim = Material.Gold, RimWidth = 3 }),
            (Thick("M-30 51Q0 58 30 51", 12), Gold),
            (Oval(0, 55, 8, 8), Red),
            ("M-52 -44Q-46 6 0 8Q46 6 52 -44Z", Turquoise with { Rim = Material.Gold, RimWidth = 3 }),
            ("M-38 -44Q-32 -8 0 -6Q32 -8 38 -44Z", Red with { Rim = Material.Gold, RimWidth = 3 })).On(null, 0, 120),
        Striped("head", Both("M0 -150C30 -152 50 -138 56 -110L62 -52L46 -44L44 -22H24L22 -60H0Z"), 11)
            .On("body", 0, -50),
        Ear,
        Ear.Mirror("ear_l"),
        new Limb("face",
            (Both("M0 -148C24 -148 39 -134 37 -108C35 -90 22 -80 17 -54C15 -40 8 -36 0 -36Z"), Fur),
            (Both("M0 -108Q9 -100 11 -54Q8 -44 0 -44Z"),
                Fur with { Face = Fur.Face.Darker(-.14f), Bevel = 8, OutlineWidth = 0 }),
            (Both(Thick("M7 -116Q20 -132 34 -124M24 -100Q24 -92 19 -86", 3)),
                Gold with { Bevel = 1.5f, OutlineWidth = 0 }),
            ("M-9 -54Q0 -59 9 -54Q7 -43 0 -42Q-7 -43 -9 -54Z", Ink with { Rim = Material.Gold, RimWidth = 1 }),
            ("M0 -150L7 -139L0 -126L-7 -139Z", Red with { Bevel = 3, Rim = Material.Gold, RimWidth = 1.6f }))
            .On("head"),
        new Limb("eyes",
            (Both("M8 -104Q17 -121 33 -116Q26 -101 8 -104Z"),
                Turquoise with { Face = Material.Aqua.Darker(-.25f), Bevel = 2 }),
            (Both(Oval(20, -110, 2.6f, 5)), Ink)).On("face"),
        new Limb("staff",
            (Thick("M-72 -96V186", 7), Gold),
            (Thick("M-72 -104C-92 -124 -84 -142 -72 -142C-60 -142 -52 -124 -72 -104M-86 -100H-58", 7), Gold),
            (Oval(-72, -126, 6, 8), Turquoise),
            (Oval(-71, -6, 12, 13), Fur with { Bevel = 8 })).On("arm", -71, -6),
        new Limb("sparks", Shapes.Square(new SKPoint(-72, -126), 56), canvas =>
            Thunder.DrawStar(canvas, new SKPoint(-72, -126), 6, 48, 6, Thunder.Blue, 3)).On("staff").Hidden(),
    ];

    /// <summary>
    /// Leaves out limbs by their exact names, so renaming staff, legs or arm has to be repeated
    /// here. The frame is a square of 176 units that ends at y = -30, just below the shoulders.
    /// </summary>
    public static Motif Bust =>
        Limb.Still(new SKRect(-88, -206, 88, -30),
            [.. Limbs.Where(limb => limb.Name is not ("staff" or "legs" or "arm"))]);

    protected override bool HasAnimationTable => false;

    protected override void Build() => Character(Key, Acts, Limbs);
}
