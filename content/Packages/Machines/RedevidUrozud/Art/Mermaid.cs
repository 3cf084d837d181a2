/*
 * Draws a mermaid as a tree of jointed limbs and describes her movements in a text script.
 * Assemble builds the limbs once, when the class is first used, from SVG outlines in one shared
 * coordinate space and from callbacks that paint the details. The script in Acts moves these limbs
 * by name, and Bust reuses them without arms and hands for a still picture. The small Draw methods
 * paint what an outline can't: strands, fin rays, eyes and the face.
 */
using Rovav.Content.Animation;
using Rovav.Content.Kit;
using static Rovav.Content.Animation.Outlines;

namespace Rovav.Content.Packages.Machines.RedevidUrozud;

/// <summary>
/// The lagoon's mermaid, who sits in the shell and blows hearts at bubbles. Her face lies around (0, -112).
/// </summary>
internal static class Mermaid
{
    /// <summary>
    /// A track names a limb and a property, so the part before the dot must match a limb's name in
    /// Assemble. The cues of xin2 depend on each other: the hand stays at the lips until .42, the
    /// mouth is pursed from .28 to .7, and the heart fades in from .36 to .42 and is gone at .74.
    /// Move one and the others must follow.
    /// </summary>
    public const string Acts = """
        anim loop2 4 loop                            // combs the water with her tail
          body.move      wave 0,0 0,-5 2
          body.rotate    wave -1.5 1.5
          head.rotate    wave -4 5 1 .1
          locks.rotate   wave 3 -3 2 .15
          locks.scale    wave 1 1.03,.98 2
          tail.rotate    wave -3 4 2
          shin.rotate    wave -7 8 2 .12
          fluke.rotate   wave -13 15 2 .24
          arm_l.rotate   wave 0 5 2
          arm_r.rotate   wave 0 -6 2 .1
          eyes.scale     .46:1 .475:1,.08 .49:1
        anim loop 2.6 loop like loop2                // the free game: she sways to the music
          body.rotate    wave -4 4
          head.rotate    wave 7 -7
          arm_l.rotate   wave 26 64 2
          arm_r.rotate   wave -64 -26 2
          hand_l.rotate  wave 20 -10 2
          hand_r.rotate  wave 10 -20 2
          mouth.scale    0:1.1,1.25
        anim kan .9 loop like loop2                  // can't take her eyes off the reels
          body.move      wave 0,2 0,-8
          body.rotate    0:0
          head.rotate    wave 3 -3 2
          head.move      0:0,7
          arm_l.rotate   wave 38 44
          arm_r.rotate   wave -38 -44
          hand_l.rotate  0:-150
          hand_r.rotate  0:150
          mouth.scale    0:.62,1.7
          eyes.scale     0:1.1
        anim kan2 2.4 loop like loop2                // waves from a popup
          arm_l.rotate   wave 0 5
          arm_r.rotate   wave -104 -112 2
          hand_r.rotate  wave -46 4 4
          head.rotate    wave -7 3 2
          mouth.scale    0:1.1,1.3
        anim xin2 1.2 like loop2                     // blows a heart
          arm_r.rotate   0:0 .2:-84~out .42:-84 .56:-62~out .8:-60 1:0
          hand_r.rotate  0:0 .2:-186~out .42:-186 .58:-40~out .8:-30 1:0
          head.rotate    0:0 .24:8 .46:-8~out .8:-5 1:0
          mouth.scale    .14:1 .28:.45,.8 .7:.45,.8 .9:1
          eyes.scale     .2:1 .28:1,.1 .44:1,.1 .52:1
          heart.alpha    .36:0 .42:1 .62:1 .74:0
          heart.move     .36:0,0 .76:50,-64~out
          heart.scale    .36:.3 .52:1.15~out .74:1.3
        anim zhuanchang 1.5 loop like loop2          // calls the great bubble
          body.move      wave 0,0 0,-14 2
          arm_l.rotate   wave 128 150 2
          arm_r.rotate   wave -128 -150 2
          hand_l.rotate  wave 14 -14 2
          hand_r.rotate  wave -14 14 2
          head.rotate    wave -5 5 2
          fluke.rotate   wave -24 24 4
          mouth.scale    0:1.15,1.5
        """;

    /// <summary>
    /// Must stay above the styles, because Soft reads it while they are initialized. Further down
    /// it would still be the default color, which is transparent, and the outlines would vanish.
    /// </summary>
    private static readonly SKColor Line = SKColor.Parse("#2c1038");
    private static readonly SolidStyle Skin = Soft("#ffd0b4", 16, .2f);

    /// <summary>Without dark lines, which would cut the limbs at their joints.</summary>
    private static readonly SolidStyle Flesh =
        Skin with { Bevel = 8, OutlineWidth = 1.1f, OutlineColor = SKColor.Parse("#c07868") };
    /// <summary>
    /// Also the base of a darker copy for the locks, so that the hair behind the head stands apart
    /// from the fringe.
    /// </summary>
    private static readonly SolidStyle Hair = Soft("#7c34d0", 11, .6f);
    private static readonly SolidStyle Scales = Soft("#18a8b0", 16, .7f);
    private static readonly SolidStyle Web = Soft("#58e0d0", 7, .6f);
    private static readonly SolidStyle Lips = Soft("#e03468", 3, .5f) with { OutlineWidth = 1 };

    /// <summary>
    /// Must come after the styles, which Assemble reads, and before Bust, which filters this array.
    /// Bust goes by the start of the name, so a new limb called "arm..." or "hand..." would be left
    /// out there too.
    /// </summary>
    public static Limb[] Limbs { get; } = Assemble();

    /// <summary>Her head and shoulders.</summary>
    public static Motif Bust { get; } = Limb.Still(
        new SKRect(-84, -190, 84, -34),
        [.. Limbs.Where(limb => !limb.Name.StartsWith("arm") && !limb.Name.StartsWith("hand"))]);

    /// <summary>
    /// Outlines and joints use the same coordinates, with y growing downward. The second argument
    /// list of a limb, On, names the parent and the joint: the arm's line ends at (-57, -10), and
    /// there the hand hangs on it.
    /// </summary>
    private static Limb[] Assemble()
    {
        // Only the left arm and hand are drawn; the right ones are mirrored from them at the end
        // of the list.
        var arm = new Limb("arm_l", (Round("M-32 -56Q-51 -38 -57 -10", 21, 18, 16), Flesh)).On("body", -33, -56);
        var hand = new Limb("hand_l",
            (Round("M-57 -10Q-60 14 -46 36", 16, 14, 11), Flesh),
            (Oval(-43, 42, 9, 11), Flesh with { Bevel = 6 }),
            (Thick("M-55 25L-45 30", 5), new SolidStyle(Material.Gold) { Bevel = 2, OutlineWidth = 1 }))
            .On("arm_l", -57, -10);
        // The order is from back to front, not from parent to child: the locks come first, behind
        // everything, although they hang on the head, which comes later. The tail lies under the
        // body, so the girdle covers the joint at the waist. The mirrored hand names arm_r as its
        // parent so that it follows the right arm. The heart starts hidden until xin2 raises its
        // alpha, and its joint (32, -101) is the middle of its box, so it grows from its center.
        return
        [
            new Limb("locks",
                ("M0 -174C46 -176 70 -144 64 -102C60 -62 92 -44 84 -2C80 28 58 36 50 66C36 44 50 14 32 -12H-32C-50 14 "
                    + "-36 44 -54 70C-62 38 -88 30 -86 -4C-84 -42 -58 -62 -64 -102C-70 -144 -46 -176 0 -174Z",
                    Hair with { Face = Hair.Face.Darker(.12f) }))
                .With(canvas => DrawStrands(canvas, "M-58 -96C-50 -60 -80 -40 -76 -4C-74 20 -58 30 -54 54M58 -96C50 "
                    + "-60 80 -40 76 -4C74 20 58 30 52 52M-46 -90C-40 -60 -62 -34 -58 0M46 -90C40 -60 62 -34 58 0"))
                .On("head", 0, -120),
            new Limb("fluke",
                ("M132 48C116 26 84 16 74 -10C104 -14 124 0 133 18C142 0 164 -14 194 -8C182 18 150 26 136 48Z", Web))
                .With(canvas => DrawRays(canvas, new SKPoint(133, 52), "M132 48C116 26 84 16 74 -10C104 -14 124 0 133 "
                    + "18C142 0 164 -14 194 -8C182 18 150 26 136 48Z"))
                .On("shin", 133, 44),
            Scaly("shin", "M62 96C104 100 130 76 133 40", 54, 42, 28, 15).On("tail", 72, 96),
            Scaly("tail", "M0 34C2 76 34 98 80 96", 74, 80, 68, 52).On("body", 0, 40),
            new Limb("body",
                ("M-33 -62C-42 -40 -22 -20 -23 2C-24 18 -38 28 -37 50H37C38 28 24 18 23 2C22 -20 42 -40 33 -62Q0 -74 "
                    + "-33 -62Z", Skin),
                ("M-38 34Q0 50 38 34L41 54Q0 74 -41 54Z", Web with { Bevel = 6 })).With(canvas =>
            {
                foreach (int side in (int[])[-1, 1])
                {
                    Nacre.DrawScallop(canvas, Shapes.Box(side * 15, -33, 32, 25), Nacre.Blush);
                }
                // Nine pearls follow the upper edge of the girdle on a parabola: the middle one
                // lies at y 44, the outer ones at x ±36.8 and y 44 - 16 * .62, about 34.
                for (int pearl = -4; pearl <= 4; pearl++)
                {
                    Nacre.DrawPearl(canvas, new SKPoint(pearl * 9.2f, 44 - pearl * pearl * .62f), 4.4f);
                }
            }).On(null, 0, 90),
            new Limb("head",
                (Thick("M0 -80V-58", 21), Flesh with { Bevel = 3, Face = Skin.Face.Darker(-.1f) }),
                ("M0 -162C32 -162 47 -140 46 -110C45 -84 24 -62 0 -62C-24 -62 -45 -84 -46 -110C-47 -140 -32 -162 0 "
                    + "-162Z", Skin))
                .With(DrawCheeks).On("body", 0, -62),
            new Limb("eyes", new SKRect(-42, -134, 42, -92), DrawEyes).On("head"),
            new Limb("mouth",
                ("M-13 -85Q-6 -83 0 -83Q6 -83 13 -85C12 -70 -12 -70 -13 -85Z", Lips),
                ("M-9 -82.500Q0 -81 9 -82.500L7 -78.500Q0 -77 -7 -78.500Z",
                    new SolidStyle(Material.Pearl) { Bevel = 1, OutlineWidth = 0 })).On("head", 0, -80),
            new Limb("fringe",
                ("M-49 -98C-60 -150 -34 -176 4 -174C42 -172 60 -146 50 -98C48 -124 36 -138 20 -146C4 -128 -26 -122 "
                    + "-40 -124Q-48 -114 -49 -98Z", Hair))
                .With(canvas => DrawStrands(canvas, "M16 -160C0 -142 -24 -134 -42 -132M10 -166C-10 -154 -30 -148 -44 "
                    + "-144M26 -152C40 -142 46 -128 48 -114"))
                .With(canvas =>
                {
                    // The negative sag bends the band upward, over the brow. The scallop and the
                    // pearls are painted after it and so lie on it.
                    using var tiara = Shapes.Sag(new(-40, -150), new(42, -150), -26);
                    Tubes.Draw(canvas, tiara, 5, Material.Gold);
                    Nacre.DrawScallop(canvas, Shapes.Box(0, -180, 34, 28), Nacre.Blush);
                    foreach (float x in (float[])[-27, 28])
                    {
                        Nacre.DrawPearl(canvas, new SKPoint(x, -161), 6);
                    }
                    Nacre.DrawPearl(canvas, new SKPoint(0, -168), 6.5f);
                }).On("head"),
            arm, hand,
            arm.Mirror("arm_r"), hand.Mirror("hand_r", "arm_r"),
            new Limb("heart", new SKRect(14, -118, 50, -84),
                canvas => Nacre.DrawHeart(canvas, new SKRect(14, -118, 50, -84), Material.Rose))
                .On("body", 32, -101).Hidden(),
        ];

        // Makes a part of the tail whose scales are clipped to its outline. The callback keeps
        // only the outline's text and parses it anew at each drawing, so no native path has to
        // outlive a call.
        static Limb Scaly(string name, string line, params float[] widths)
        {
            string outline = Round(line, widths);
            var style = Scales with { OutlineWidth = 1.3f, OutlineColor = SKColor.Parse("#08405c") };
            return new Limb(name, (outline, style)).With(canvas =>
            {
                using var shape = Shapes.FromSvg(outline);
                using var edge = Paints.Stroke(SKColor.Parse("#0c4868").Fade(.55f), 1.7f);
                using var glow = Paints.Stroke(SKColor.Parse("#c8a0ff").Fade(.4f), 1.4f);
                Layers.Clipped(canvas, shape, () =>
                {
                    // The grid has fixed coordinates for both tail and shin, so their scales meet
                    // at the joint when she is at rest. It reaches to about x 170 and y 141; a
                    // limb drawn further out would be bare there.
                    for (int row = 0; row < 14; row++)
                    {
                        // Odd rows start 7 further right, half the spacing of 14, so each scale
                        // sits between two of the row above: row 0 starts at -60, row 1 at -53.
                        for (float x = -60 + row % 2 * 7; x < 170; x += 14)
                        {
                            // Angles run clockwise from the right, so 10 to 170 degrees is the
                            // lower half of the circle, the free edge of a scale.
                            canvas.DrawArc(Shapes.Square(new SKPoint(x, 16 + row * 9), 8), 10, 160, false, edge);
                            canvas.DrawArc(Shapes.Square(new SKPoint(x, 14 + row * 9), 7), 30, 120, false, glow);
                        }
                    }
                });
            });
        }
    }

    /// <summary>A tapered line with round ends.</summary>
    private static string Round(string line, params float[] widths)
    {
        // Joins the tapered band with a circle at either end, each as wide as the band is there.
        // For the arm's widths 21, 18 and 16 the radii are 10.5 at the shoulder and 8 at the
        // wrist. At least one width and one point are needed, as the first and last are read. The
        // result is text, so the paths can be disposed here.
        using var way = Shapes.FromSvg(line);
        using var taper = Shapes.FromSvg(Tapered(line, widths));
        using var start = Shapes.Circle(way.Points[0], widths[0] / 2);
        using var end = Shapes.Circle(way.LastPoint, widths[^1] / 2);
        using var half = Shapes.Union(taper, start);
        using var whole = Shapes.Union(half, end);
        return whole.ToSvgPathData();
    }

    /// <summary>
    /// The shared look of her parts; callers change single values of the result using "with".
    /// </summary>
    private static SolidStyle Soft(string color, float bevel, float highlight) =>
        new(Material.Of(color) with { Highlight = highlight, Polish = 10, Reflection = 0 })
        {
            Bevel = bevel,
            OutlineWidth = 2.2f,
            OutlineColor = Line,
        };

    private static void DrawStrands(SKCanvas canvas, string lines)
    {
        // Nothing clips the strands, so their lines must lie within the hair.
        using var strands = Shapes.FromSvg(lines);
        using var light = Paints.Soften(Paints.Stroke(SKColor.Parse("#e0a0ff").Fade(.75f), 3), .7f);
        canvas.DrawPath(strands, light);
    }

    private static void DrawRays(SKCanvas canvas, SKPoint root, string outline)
    {
        using var shape = Shapes.FromSvg(outline);
        using var ray = Paints.Stroke(SKColor.Parse("#0c6878").Fade(.5f), 1.6f);
        Layers.Clipped(canvas, shape, () =>
        {
            // From π to 2π the rays point upward from the root, where the fin lies; steps of .13
            // give 25 of them. The fin's tips are about 86 away, so a length of 100 reaches past
            // them and the clip trims the rest.
            for (float angle = MathF.PI; angle < MathF.Tau; angle += .13f)
            {
                canvas.DrawLine(root, root.Around(100, angle), ray);
            }
        });
    }

    private static void DrawEyes(SKCanvas canvas)
    {
        using var lash = Paints.Fill(Line);
        using var white = Paints.Fill(SKColors.White);
        using var pupil = Paints.Fill(SKColor.Parse("#100828"));
        foreach (int side in (int[])[-1, 1])
        {
            // The sign mirrors the eye's shape about the nose.
            float x = side * 19;
            using var iris = Paints.VerticalGradient(-124, -98, SKColor.Parse("#0c4890"), SKColor.Parse("#18a0d0"),
                SKColor.Parse("#90f4e8"));
            // The numbers are whole, but the minus sign can depend on the culture, and SVG needs a
            // plain one.
            using var lid = Shapes.FromSvg(FormattableString.Invariant(
                $"M{side * 5} -113Q{side * 14} -132 {side * 31} -122L{side * 41} -129Q{side * 39} -118 {side * 32} -113Q{side * 20} -124 {side * 5} -113Z"));
            // The dark oval is larger than the white one and sits 1 higher, which leaves a rim of
            // 2.5 at the top and only .5 at the bottom.
            canvas.DrawOval(x, -109, 12.5f, 14.5f, lash);
            canvas.DrawOval(x, -108, 11.2f, 13, white);
            // Iris and pupil move 1.5 toward the nose.
            canvas.DrawOval(x - side * 1.5f, -108, 8.6f, 11.4f, iris);
            canvas.DrawOval(x - side * 1.5f, -108, 4, 6, pupil);
            // The highlights don't use the sign: both eyes are lit from the same side.
            canvas.DrawCircle(x - 4, -113.5f, 3.4f, white);
            canvas.DrawCircle(x + 2.6f, -102.5f, 1.8f, white);
            canvas.DrawPath(lid, lash);
        }
    }

    private static void DrawCheeks(SKCanvas canvas)
    {
        using var blush = Paints.Soft(SKColor.Parse("#90ff6890"), 5);
        using var nose = Paints.Stroke(SKColor.Parse("#a0a85048"), 2.2f);
        using var lids = Paints.Stroke(Line, 3);
        using var brows = Paints.Stroke(SKColor.Parse("#5c2098"), 3.4f);
        using var bridge = Shapes.FromSvg("M-3 -94Q0 -91 3 -94");
        // The closed lids belong to the head and lie under the open eyes. When the script squeezes
        // the eyes to about a tenth of their height, as in a blink, these lines come into view.
        using var shut = Shapes.FromSvg("M-30 -108Q-19 -100 -8 -108M30 -108Q19 -100 8 -108");
        using var arches = Shapes.FromSvg("M-32 -134Q-20 -143 -9 -137M32 -134Q20 -143 9 -137");
        canvas.DrawOval(-30, -90, 9, 6, blush);
        canvas.DrawOval(30, -90, 9, 6, blush);
        canvas.DrawPath(bridge, nose);
        canvas.DrawPath(shut, lids);
        canvas.DrawPath(arches, brows);
    }
}
