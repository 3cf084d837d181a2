/*
 * Builds the cactus cook from limbs that hang on one another by name, and holds the acts that move
 * them. Stem draws the fleshy parts with their grooves and spines; Arm bends one for either side,
 * and the plain cacti are made of them too. Limbs joins the trunk, the head, the fork with its
 * burning chilli and a hidden breath, and the still pictures of the cook are taken from that list.
 * The acts address limbs by name, so a renamed limb needs the same change there, in the calls of
 * On and in the filter of Bust.
 */
using Rovav.Content.Animation;
using Rovav.Content.Kit;
using static Rovav.Content.Animation.Outlines;

namespace Rovav.Content.Packages.Machines.ZividazArezez;

/// <summary>The cactus who tends the grill. He is the wild as well.</summary>
internal static class Cook
{
    /// <summary>Each lasts four bars of its game's music.</summary>
    public const string Acts = """
        anim grill 9.23 loop                         // he turns a chilli on his fork, tastes it and regrets it
          body.rotate      wave -2 2 4
          body.scale       wave 1.02,.98 1 8
          arm_l.rotate     wave -8 6 4
          arm_r.rotate     0:0 .12:10 .25:-4 .37:10 .5:0 .58:-34 .64:-34 .7:14~out .9:14 1:0
          eyes.scale       .2:1 .21:1,.1 .22:1 .64:1 .68:1.35 .88:1.35 .93:1
          moustache.scale  .58:1 .6:1.1,.8 .62:1 .64:1.1,.8 .68:1.2 .88:1.2 .93:1
          hat.move         .66:0,0 .7:0,-30~out .86:0,-22 .92:0,0~in
          hat.rotate       .66:0 .72:-12 .78:8 .84:-8 .92:0
          breath.alpha     .67:0 .69:1 .86:1 .9:0
          breath.scale     .67:.1 .71:1.1~out .74:.9 .77:1.15 .8:.9 .83:1.1 .9:.2
        anim dance 6.49 loop
          body.rotate      wave -7 7 8
          body.scale       wave 1.05,.94 .98,1.03 16
          arm_l.rotate     wave -26 10 8
          arm_r.rotate     wave -10 26 8
          hat.move         wave 0,0 0,-16 16
          hat.rotate       wave 7 -7 8
          moustache.rotate wave -8 8 8
        """;

    /// <summary>
    /// Static initialisers run from top to bottom. Rib and Stem read Skin, Trunk and Head read the
    /// styles, and Limbs spreads Trunk and Head, so none of them may move above what it reads: it
    /// would find a value that isn't set yet.
    /// </summary>
    public static readonly SolidStyle Skin = new(Material.Of("#3cb43c") with { Highlight = .35f })
    {
        Bevel = 26,
        OutlineColor = SKColor.Parse("#06240c"),
    };

    private static readonly SolidStyle Rib = new(Skin.Face.Darker(.2f)) { Bevel = 1, OutlineWidth = 0 };
    private static readonly SolidStyle White = new(Material.Pearl.Darker(-.2f)) { Bevel = 5, OutlineWidth = 2 };
    private static readonly SolidStyle Black = new(Material.Ebony) { Bevel = 5, OutlineWidth = 0 };
    private static readonly SolidStyle Felt = new(Material.Of("#e0a050") with { Highlight = .25f }) { Bevel = 14 };
    private static readonly SolidStyle Cloth =
        new(Material.Ruby with { Highlight = .3f }) { Bevel = 7, OutlineWidth = 2 };

    /// <summary>
    /// The arms name the body as their parent although it comes after them in the list. The clothes
    /// and the chilli on them are painted as part of the body's own picture, so they follow it
    /// without a track in the acts.
    /// </summary>
    public static Limb[] Trunk { get; } =
    [
        Arm("arm_l", -1),
        Arm("arm_r", 1),
        Stem("body", "M0 -70V130", 124, 34).On(null, 0, 190).With(canvas => new Limb(
            "clothes",
            ("M-44 56H44L58 96V176Q0 196 -58 176V96Z", White with { Face = Material.Cream, Bevel = 9 }),
            ("M-64 14Q0 38 64 14L62 34Q30 48 6 84Q-24 50 -62 34Z", Cloth)).Draw(canvas))
            .With(canvas => Chillies.Hot.Turned(30).Draw(canvas, Shapes.Box(0, 134, 70, 78))),
    ];

    /// <summary>
    /// All these shapes are laid out in the body's coordinates and hang on it, so they sway along
    /// with it and the acts need only add what the face and the hat do by themselves.
    /// </summary>
    public static Limb[] Head { get; } =
    [
        new Limb(
            "mouth", ("M-24 -14H24Q20 14 0 14Q-20 14 -24 -14Z", Black with { Face = Material.Lacquer.Darker(.25f) }),
            ("M-18 -12H18L15 -1H-15Z", White with { Bevel = 2, OutlineWidth = 0 })).On("body"),
        new Limb("eyes", (Oval(-22, -58, 19, 22), White), (Oval(22, -58, 19, 22), White),
            (Oval(-17, -55, 9, 11), Black), (Oval(19, -55, 9, 11), Black)).On("body"),
        new Limb("moustache",
            ("M0 -32C-18 -44 -36 -26 -52 -24Q-66 -24 -70 -38C-78 -6 -30 0 0 -18"
                + "C30 0 78 -6 70 -38Q66 -24 52 -24C36 -26 18 -44 0 -32Z",
                Black with { Face = Material.Of("#5a2c14"), OutlineWidth = 2 })).On("body"),
        new Limb("hat",
            ("M-54 -100C-56 -140 -44 -176 -24 -176Q-10 -176 0 -166Q10 -176 24 -176C44 -176 56 -140 54 -100Z", Felt),
            (Thick("M-48 -116Q0 -104 48 -116", 15), Cloth with { Face = Material.Aqua }),
            ("M-116 -132C-96 -104 -50 -108 0 -104C50 -108 96 -104 116 -132"
                + "C126 -92 70 -80 0 -80C-70 -80 -126 -92 -116 -132Z",
                Felt with { Bevel = 9 })).On("body", 0, -90),
    ];

    /// <summary>
    /// The breath is hidden, so still pictures lack it until an act raises its alpha: in the grill
    /// act from .67 to .9 of 9.23 seconds, about 6.2 to 8.3. Its flames are drawn upwards and
    /// turned by 90 degrees, which takes them from y -216..-4 to x 4..216, inside the limb's own
    /// box.
    /// </summary>
    public static Limb[] Limbs { get; } =
    [
        new Limb("fork",
            (Thick("M116 -10L124 -110M112 -128Q110 -106 124 -106Q138 -104 138 -126", 7), White with { Bevel = 3 }))
            .On("arm_r"),
        new Limb("chilli", Shapes.Box(128, -150, 96, 96), canvas =>
            Chillies.Burning(Chillies.Red, Material.Fire).Draw(canvas, Shapes.Box(128, -150, 96, 96))).On("arm_r"),
        .. Trunk,
        .. Head,
        new Limb("breath", new SKRect(0, -50, 220, 50), canvas => Layers.Turned(canvas, default, 90, () =>
            Flames.Draw(canvas, new SKRect(-42, -216, 42, -4), Material.Fire, 3, .2f))).On("body", 4, 0).Hidden(),
    ];

    /// <summary>
    /// The fork and the chilli can be left out by name because no other limb hangs on them.
    /// </summary>
    public static Motif Bust => Limb.Still(
        new SKRect(-110, -200, 110, 20), [.. Limbs.Where(limb => limb.Name is not ("fork" or "chilli"))]);

    public static Motif Whole => Limb.Still(new SKRect(-170, -200, 170, 195), Limbs);

    /// <summary>A plain cactus of his kind.</summary>
    public static Motif Saguaro => Limb.Still(
        new SKRect(-130, -230, 130, 230),
        Stem("left", "M-20 60H-60Q-92 60 -92 26V-70", 52, 0),
        Stem("right", "M20 0H60Q92 0 92 -34V-120", 52, 0),
        Stem("trunk", "M0 -170V190", 88, 22).With(
            canvas => Garland.DrawBlossom(canvas, new(14, -208), 22, Material.Rose)));

    /// <summary>
    /// Here the lines are shorter than they are wide, which makes pads instead of columns: the left
    /// one is about 33 long and 60 wide.
    /// </summary>
    public static Motif PricklyPear => Limb.Still(
        new SKRect(-90, -90, 90, 90),
        Stem("left", "M-34 10L-48 -20", 60, 0),
        Stem("right", "M30 -6L44 -40", 56, 0).With(
            canvas => Garland.DrawBlossom(canvas, new(54, -66), 18, Material.Rose)),
        Stem("foot", "M0 24V46", 80, 18).With(canvas => Garland.DrawBlossom(canvas, new(-58, -46), 15, Material.Gold)));

    /// <summary>
    /// The last term makes the arms uneven: for side -1 the line ends at y 4, for side 1 at y -12,
    /// so the right hand is 16 higher. Both hang on the body near the shoulder, 50 out and 70 down.
    /// </summary>
    private static Limb Arm(string name, int side) =>
        Stem(name, $"M{side * 40} 70H{side * 82}Q{side * 116} 70 {side * 116} 36V{side * -8 - 4}", 52, 0)
            .On("body", side * 50, 70);

    /// <summary>A fleshy stem with spines along its edge.</summary>
    /// <param name="ribs">The distance between its three ribs; 0 for a single one.</param>
    private static Limb Stem(string name, string line, float width, float ribs) =>
        new Limb(name, (Thick(line, width), Skin with { Bevel = width * .3f })).With(canvas =>
        {
            using var middle = Shapes.FromSvg(line);
            // Eight narrower than the stem, so the spines are rooted 4 inside its edge.
            using var edge = Shapes.FromSvg(Thick(line, width - 8));
            using var groove = Paints.Stroke(Rib.Face.ColorAt(.3f).Fade(.6f), 3.5f);
            using var spine = Paints.Stroke(SKColor.Parse("#fff4c0"), 2.2f);
            // With ribs at 0 the three shifts are equal and Distinct leaves one, so the faded
            // groove isn't painted three times over itself.
            foreach (float shift in new[] { -ribs, 0, ribs }.Distinct())
            {
                using var rib = Shapes.Transform(middle, SKMatrix.CreateTranslation(shift, 0));
                canvas.DrawPath(rib, groove);
            }
            using var measure = new SKPathMeasure(edge);
            // The measure follows the first contour of the edge. A length of 300 gives nine pairs
            // of spines, at 10, 44 and so on up to 282.
            for (float along = 10; along < measure.Length; along += 34)
            {
                measure.GetPositionAndTangent(along, out var place, out var way);
                // This is the angle of the tangent turned by a quarter: a way of (1, 0), along the
                // top, gives -90 degrees, which is up. It points outwards as long as the contour
                // runs clockwise on the screen.
                float outward = MathF.Atan2(-way.X, way.Y);
                canvas.DrawLine(place, place.Around(11, outward - .4f), spine);
                canvas.DrawLine(place, place.Around(11, outward + .4f), spine);
            }
        });
}
