/*
 * Builds the materials and the face from which the performers are drawn. Cloth, Skin and Hair turn
 * a colour into a style, and Face joins such styles with outlines into the limbs head, eyes, brows
 * and mouth. Two of these limbs also call DrawCheeks and DrawEyes, which paint straight on the
 * canvas. The caller has to supply the limb "body" that the head hangs on. Coordinates are fixed
 * numbers, so an outline can't be moved without its neighbours.
 */
using Rovav.Content.Animation;
using Rovav.Content.Kit;
using static Rovav.Content.Animation.Outlines;

namespace Rovav.Content.Packages.Machines.ZedaZazovar;

/// <summary>
/// What the four performers share: cloth, skin and the build of a face. Their faces lie around (0, -112).
/// </summary>
internal static class Wardrobe
{
    public static readonly SolidStyle White = Cloth("#f6f0ea");
    /// <summary>
    /// DrawEyes takes the colour of lids and eye rims from here, so a change of this ink changes
    /// the eyes too.
    /// </summary>
    public static readonly SolidStyle Ink = new(Material.Of("#22141c")) { Bevel = 2, OutlineWidth = 0 };
    public static readonly SolidStyle Braid = new(Material.Gold) { Bevel = 3, OutlineWidth = 1.2f };
    public static readonly SolidStyle Lips = new(Material.Of("#d02c4c")) { Bevel = 3, OutlineWidth = 1 };

    /// <summary>The part of a performer with the face and the hat, for symbols and signs.</summary>
    public static readonly SKRect Portrait = new(-66, -190, 66, -52);

    public static SolidStyle Cloth(string color) =>
        new(Material.Of(color) with { Highlight = .3f, Polish = 10 }) { Bevel = 12, OutlineWidth = 2.2f };

    /// <summary>Its shadows are warm, since common ones would make a face grey.</summary>
    public static SolidStyle Skin(string color)
    {
        // The ramp climbs from dark to light in seven steps. The two darkest lean on a red brown
        // instead of black, the next two on blush, and the following two on cream before pure
        // white.
        var face = SKColor.Parse(color);
        SKColor shadow = new(0x6c, 0x1c, 0x10), blush = new(0xf0, 0x84, 0x60), light = new(0xff, 0xf8, 0xe8);
        return new(new Material
        {
            Ramp =
            [
                Colors.Mix(face, shadow, .85f), Colors.Mix(blush, shadow, .3f), Colors.Mix(face, blush, .6f),
                Colors.Mix(face, blush, .1f), Colors.Mix(face, light, .3f), Colors.Mix(face, light, .62f),
                SKColors.White,
            ],
            Highlight = .22f,
            Polish = 7,
            Reflection = 0,
        })
        {
            // Wide enough for the round of a head. Face lowers it to 6 for the neck and 5 for the
            // ears, which are much narrower.
            Bevel = 15,
            OutlineWidth = 1.8f,
        };
    }

    public static SolidStyle Hair(string color) =>
        new(Material.Of(color) with { Highlight = .5f, Polish = 12 }) { Bevel = 10, OutlineWidth = 2 };

    /// <summary>Head, eyes and mouth, all on the limb "body".</summary>
    public static Limb[] Face(SolidStyle skin, SolidStyle hair, string iris, bool hasLashes = true) =>
    [
        new Limb("head",
            (Thick("M0 -78V-54", 26), skin with { Bevel = 6 }),
            (Oval(-43, -108, 8, 11), skin with { Bevel = 5 }),
            (Oval(43, -108, 8, 11), skin with { Bevel = 5 }),
            ("M0 -158C30 -158 45 -138 44 -108C43 -82 24 -62 0 -62C-24 -62 -43 -82 -44 -108C-45 -138 -30 -158 0 -158Z",
                skin))
            .With(DrawCheeks).On("body", 0, -62),
        new Limb("eyes", new SKRect(-38, -130, 38, -94), canvas => DrawEyes(canvas, SKColor.Parse(iris), hasLashes))
            .On("head"),
        new Limb("brows",
            (Thick("M-27 -131Q-17 -138 -8 -133", 3.6f), hair with { Bevel = 1.5f, OutlineWidth = 0 }),
            (Thick("M27 -131Q17 -138 8 -133", 3.6f), hair with { Bevel = 1.5f, OutlineWidth = 0 })).On("head"),
        new Limb("mouth",
            ("M-15 -84Q0 -79 15 -84C13 -70 -13 -70 -15 -84Z", Lips),
            ("M-11 -82.500Q0 -79 11 -82.500L9 -78.500Q0 -76 -9 -78.500Z", White with { Bevel = 1, OutlineWidth = 0 }))
            .On("head", 0, -80),
    ];

    /// <summary>
    /// Must stay inside the rectangle that Face gives to the limb "eyes". The tip of a lash reaches
    /// x 34 and half its stroke adds 1.7, while the rectangle ends at 38.
    /// </summary>
    private static void DrawEyes(SKCanvas canvas, SKColor iris, bool hasLashes)
    {
        using var line = Paints.Stroke(Ink.Face.ColorAt(.4f), hasLashes ? 3.4f : 2.4f);
        using var edge = Paints.Stroke(Ink.Face.ColorAt(.4f), 1.3f);
        using var white = Paints.Fill(SKColors.White);
        using var black = Paints.Fill(SKColor.Parse("#1c1018"));
        foreach (int side in (int[])[-1, 1])
        {
            // The white is centred at 17 but iris and pupil at 15.5, so both eyes turn 1.5 units
            // towards the nose.
            var eye = new SKPoint(side * 17, -110);
            using var color = Paints.RadialGradient(
                new SKPoint(side * 15.5f, -106), 9, Colors.Mix(iris, SKColors.White, .45f), iris,
                Colors.Mix(iris, SKColors.Black, .5f));
            // With lashes the lid ends in a flick outwards, from 29 to 34; without them it is a
            // plain, thinner arc.
            using var lid = Shapes.FromSvg(hasLashes
                ? $"M{side * 6} -117Q{side * 17} -127 {side * 29} -116L{side * 34} -121"
                : $"M{side * 7} -118Q{side * 17} -126 {side * 28} -117");
            canvas.DrawOval(eye, new SKSize(10.5f, 12.5f), white);
            canvas.DrawOval(side * 15.5f, -109, 6.8f, 8.4f, color);
            canvas.DrawOval(side * 15.5f, -109, 3.4f, 4.6f, black);
            // The shift of -2.4 isn't mirrored, so the gleam sits left of both pupils, as if from
            // one lamp.
            canvas.DrawOval(side * 15.5f - 2.4f, -112.5f, 2.3f, 2.7f, white);
            canvas.DrawOval(eye, new SKSize(10.5f, 12.5f), edge);
            canvas.DrawPath(lid, line);
        }
    }

    private static void DrawCheeks(SKCanvas canvas)
    {
        // Eight digits begin with the opacity: 68 is 104 of 255, about 41 percent, so the skin
        // shows through.
        using var blush = Paints.Soft(SKColor.Parse("#68f05878"), 5);
        using var nose = Paints.Stroke(SKColor.Parse("#a0a04a38"), 2.4f);
        canvas.DrawOval(-28, -90, 9, 6, blush);
        canvas.DrawOval(28, -90, 9, 6, blush);
        using var line = Shapes.FromSvg("M-4 -94Q0 -90 4 -94");
        canvas.DrawPath(line, nose);

        // Seen only while the eyes are shut.
        using var lids = Shapes.FromSvg("M-27 -109Q-17 -103 -7 -109M27 -109Q17 -103 7 -109");
        // The arcs run from 7 to 27 on either side of the nose. The whites reach from 6.5 to 27.5,
        // so open eyes cover them.
        using var lash = Paints.Stroke(SKColor.Parse("#401820"), 3);
        canvas.DrawPath(lids, lash);
    }
}
