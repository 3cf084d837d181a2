using Rovav.Content.Animation;
using Rovav.Content.Kit;
using static Rovav.Content.Animation.Outlines;

namespace Rovav.Content.Packages.Machines.ZedaZazovar;

/// <summary>What the four performers share: cloth, skin and the build of a face. Their faces lie around (0, -112).</summary>
internal static class Wardrobe
{
    public static readonly SolidStyle White = Cloth("#f6f0ea");
    public static readonly SolidStyle Ink = new(Material.Of("#22141c")) { Bevel = 2, OutlineWidth = 0 };
    public static readonly SolidStyle Braid = new(Material.Gold) { Bevel = 3, OutlineWidth = 1.2f };
    public static readonly SolidStyle Lips = new(Material.Of("#d02c4c")) { Bevel = 3, OutlineWidth = 1 };

    /// <summary>Of a face and its hat, for symbols and signs.</summary>
    public static readonly SKRect Portrait = new(-66, -190, 66, -52);

    public static SolidStyle Cloth(string color) =>
        new(Material.Of(color) with { Highlight = .3f, Polish = 10 }) { Bevel = 12, OutlineWidth = 2.2f };

    public static SolidStyle Skin(string color) =>
        new(Material.Of(color) with { Highlight = .22f, Polish = 7, Reflection = 0 }) { Bevel = 15, OutlineWidth = 1.8f };

    public static SolidStyle Hair(string color) =>
        new(Material.Of(color) with { Highlight = .5f, Polish = 12 }) { Bevel = 10, OutlineWidth = 2 };

    /// <summary>Head, eyes and mouth, all on the limb "body".</summary>
    public static Limb[] Face(SolidStyle skin, SolidStyle hair, string iris, bool hasLashes = true) =>
    [
        new Limb("head",
            (Thick("M0 -78V-54", 26), skin with { Bevel = 6 }),
            (Oval(-43, -108, 8, 11), skin with { Bevel = 5 }),
            (Oval(43, -108, 8, 11), skin with { Bevel = 5 }),
            ("M0 -158C30 -158 45 -138 44 -108C43 -82 24 -62 0 -62C-24 -62 -43 -82 -44 -108C-45 -138 -30 -158 0 -158Z", skin))
            .With(DrawCheeks).On("body", 0, -62),
        new Limb("eyes",
        [
            .. ((int[])[-1, 1]).SelectMany(side => ((string, SolidStyle)[])
            [
                (Oval(side * 17, -110, 11, 13), White with { Bevel = 1, OutlineWidth = 1.3f }),
                (Oval(side * 15.5f, -109, 6.6f, 8.6f), Ink with { Face = Material.Of(iris), Bevel = 1 }),
                (Oval(side * 15.5f, -108, 3.6f, 5), Ink with { Bevel = 1 }),
                (Oval(side * 16 - 2.5f, -113, 2.4f, 2.8f), White with { Bevel = 1, OutlineWidth = 0 }),
                (hasLashes
                    ? $"M{side * 5} -117Q{side * 18} -130 {side * 31} -119L{side * 34} -124L{side * 29} -114Q{side * 18} -123 {side * 5} -117Z"
                    : $"M{side * 6} -118Q{side * 17} -127 {side * 28} -118Q{side * 17} -122 {side * 6} -118Z", Ink),
            ]),
        ]).On("head"),
        new Limb("brows",
            (Thick("M-27 -131Q-17 -138 -8 -133", 3.6f), hair with { Bevel = 1.5f, OutlineWidth = 0 }),
            (Thick("M27 -131Q17 -138 8 -133", 3.6f), hair with { Bevel = 1.5f, OutlineWidth = 0 })).On("head"),
        new Limb("mouth",
            ("M-15 -84Q0 -79 15 -84C13 -70 -13 -70 -15 -84Z", Lips),
            ("M-11 -82.500Q0 -79 11 -82.500L9 -78.500Q0 -76 -9 -78.500Z", White with { Bevel = 1, OutlineWidth = 0 })).On("head", 0, -80),
    ];

    private static void DrawCheeks(SKCanvas canvas)
    {
        using var blush = Paints.Soft(SKColor.Parse("#68f05878"), 5);
        using var nose = Paints.Stroke(SKColor.Parse("#a0a04a38"), 2.4f);
        canvas.DrawOval(-28, -90, 9, 6, blush);
        canvas.DrawOval(28, -90, 9, 6, blush);
        using var line = Shapes.FromSvg("M-4 -94Q0 -90 4 -94");
        canvas.DrawPath(line, nose);
    }
}
