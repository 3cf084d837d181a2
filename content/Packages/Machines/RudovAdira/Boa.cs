/*
 * Describes a snake as one still limb made of layered shapes, each paired with a style. The layers
 * are painted in list order, from the tail and coils to the head and the eye, so a shape's place
 * in the list decides what it covers. The styles are static and shared, while Whole builds a new
 * motif at each read.
 */
using Rovav.Content.Animation;
using Rovav.Content.Kit;
using static Rovav.Content.Animation.Outlines;

namespace Rovav.Content.Packages.Machines.RudovAdira;

/// <summary>An emerald boa, who rises from her coils.</summary>
internal static class Boa
{
    /// <summary>
    /// The style that Mark copies, so it must be initialised first; a change to its outline colour
    /// reaches the markings too.
    /// </summary>
    private static readonly SolidStyle Scales = new(Material.Of("#18b474") with { Highlight = .45f })
    {
        Bevel = 14,
        OutlineWidth = 2,
        OutlineColor = SKColor.Parse("#02180e"),
    };

    private static readonly SolidStyle Mark =
        Scales with { Face = Material.Of("#ffd82c") with { Highlight = .3f }, Bevel = 5, OutlineWidth = 2.2f };
    private static readonly SolidStyle Ink = new(Material.Ebony) { Bevel = 3, OutlineWidth = 0 };

    /// <summary>
    /// The tongue comes before the head, so its root at x = 54 is hidden under a head that reaches
    /// x = 66. The eye is built from ovals around (26, -44): a black one of 13 by 12, an amber one
    /// of 10.5 by 10 that leaves a thin dark rim, then the slit and a glint. Swapping any of these
    /// would bury the smaller one.
    /// </summary>
    public static Motif Whole => Limb.Still(new SKRect(-82, -70, 86, 84), new Limb("boa",
        (Tapered("M40 60C96 60 98 18 78 10C66 8 62 18 70 22", 26, 24, 18, 11, 0), Scales),
        (Tapered("M30 40C-30 40 -66 18 -46 -16C-36 -34 -18 -40 2 -40", 38, 38, 36, 32, 28), Scales),
        (Oval(-46, 0, 7, 11) + Oval(-34, -24, 9, 7), Mark),
        (Thick("M-36 34Q4 46 44 32", 34), Scales with { Face = Scales.Face.Darker(.06f) }),
        (Oval(-28, 37, 10, 7) + Oval(4, 41, 11, 7) + Oval(36, 35, 10, 7), Mark),
        (Thick("M-54 62Q4 78 58 60", 38), Scales),
        (Oval(-48, 64, 11, 8) + Oval(-14, 70, 12, 8) + Oval(22, 70, 12, 8) + Oval(54, 61, 10, 8), Mark),
        (Tapered("M54 -28Q70 -28 78 -20", 4, 4, 3) + Tapered("M76 -21Q86 -22 92 -28", 3, 2.4f, 0)
            + Tapered("M76 -21Q84 -14 92 -12", 3, 2.4f, 0), Ink with { Face = Material.Ruby }),
        ("M-12 -62C14 -76 58 -62 66 -40C70 -24 46 -14 20 -14C-6 -12 -28 -22 -28 -40C-28 -52 -22 -58 -12 -62Z", Scales),
        ("M64 -34C60 -22 42 -14 20 -14C2 -13 -14 -18 -22 -26C2 -22 40 -20 64 -34Z",
            Scales with { Face = Material.Of("#f4f0b0") with { Highlight = .3f }, Bevel = 6, OutlineWidth = 1.4f }),
        ("M-18 -50C-8 -60 6 -62 14 -58C6 -50 -8 -44 -20 -42Z", Mark),
        (Oval(26, -44, 13, 12), Ink),
        (Oval(26, -44, 10.5f, 10), Ink with { Face = Material.Of("#ffb414") with { Highlight = .6f } }),
        (Oval(27, -44, 3, 8.5f), Ink),
        (Oval(22, -49, 2.6f, 2.6f), Ink with { Face = Material.Pearl.Darker(-.4f), Bevel = 1 }),
        (Tapered("M10 -54Q26 -64 44 -52", 2, 7, 2),
            Scales with { Face = Scales.Face.Darker(.2f), Bevel = 3, OutlineWidth = 1 }),
        (Oval(56, -42, 2.4f, 1.8f), Ink)));
}
