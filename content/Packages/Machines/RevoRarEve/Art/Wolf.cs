/*
 * Builds a wolf's head as a still motif from SVG outlines, each paired with a bevelled style. Bust
 * lists them from back to front: mane, ears, face, eyes, and the muzzle with its nose at the end.
 * Outlines are given for the right half and mirrored by Both. The irises are placed one by one
 * instead, because each takes its colour and glow from a different element.
 */
using Rovav.Content.Animation;
using Rovav.Content.Kit;
using static Rovav.Content.Animation.Outlines;

namespace Rovav.Content.Packages.Machines.RevoRarEve;

/// <summary>The wolf between the two lands: one of his eyes burns, and the other one is of ice.</summary>
internal static class Wolf
{
    private static readonly SolidStyle Fur = new(
        Material.Enamel("#141828", "#3c4660", "#747f9c", "#acb6cc", "#dce4f0", "#ffffff") with { Highlight = .35f })
    {
        Bevel = 15,
        Profile = BevelProfile.Chiselled,
        OutlineWidth = 1.8f,
        OutlineColor = SKColor.Parse("#0c1020"),
    };

    /// <summary>
    /// Derived from Fur, as is Pale, so a change to its bevel, profile or outline colour reaches
    /// them too.
    /// </summary>
    private static readonly SolidStyle Dark = Fur with { Face = Fur.Face.Darker(.26f) };
    /// <summary>
    /// A negative amount makes Darker lighten.
    /// </summary>
    private static readonly SolidStyle Pale = Fur with { Face = Fur.Face.Darker(-.22f), OutlineWidth = 1.2f };
    private static readonly SolidStyle Ink = new(Material.Ebony) { Bevel = 3, OutlineWidth = 0 };

    /// <summary>
    /// The dark tufts come first, are longer than the others (118 against 100) and stand at angles
    /// between theirs, so that their tips show behind: 100 lies midway between 88 and 112.
    /// </summary>
    public static Motif Bust => Limb.Still(new SKRect(-84, -100, 84, 79), new Limb("wolf",
    [
        .. Mane(Dark, 118, 100, 124, 148, 172),
        .. Mane(Fur, 100, 88, 112, 136, 160, 180),
        (Both("M10 -46L36 -102L70 -30L52 -14Z"), Fur),
        (Both("M27 -48L39 -82L57 -36Z"), Dark with { Face = Material.Of("#5c3c58"), Bevel = 8, OutlineWidth = 1 }),
        (Both("M0 -62L26 -54L52 -34L62 -10L82 12L66 16L72 36L52 38L36 58L0 66Z"), Fur),
        (Both("M14 6L36 -2L58 4L70 13L56 17L60 32L44 34L30 52L0 58V14Z"), Pale),
        (Both("M0 -60L13 -50L16 -24L9 6L0 10Z"), Dark with { Bevel = 8, OutlineWidth = 0 }),
        (Both("M7 -2L46 -26L42 -8L26 0L12 2Z"), Ink),
        (Oval(-30, -11, 9, 7), Ink with { Face = Element.Fire.Bright.Darker(-.2f), Glow = Element.Fire.Glow }),
        (Oval(30, -11, 9, 7), Ink with { Face = Element.Ice.Bright.Darker(-.2f), Glow = Element.Ice.Glow }),
        (Both(Oval(28, -11, 2.6f, 5.5f)), Ink),
        (Both("M5 -12L20 -30L54 -38L47 -21L26 -15L9 0Z"), Dark with { Bevel = 7 }),
        (Both("M0 40L26 38L20 56L8 64H0Z"), Ink with { Face = Material.Lacquer.Darker(.3f), OutlineWidth = 1.2f }),
        (Both("M12 40L23 38L18 58Z"), Pale with { Face = Material.Pearl.Darker(-.3f), Bevel = 3 }),
        (Both("M0 2L13 6L18 20L33 28L30 40L16 46L0 42Z"), Pale with { Bevel = 11 }),
        (Both("M0 10L14 11L17 19L8 30H0Z"), Ink with { Bevel = 6 }),
    ]));

    /// <summary>Tufts around the head.</summary>
    /// <param name="angles">Degrees clockwise from upright; each has its mirror image.</param>
    private static IEnumerable<(string, SolidStyle)> Mane(SolidStyle style, float length, params float[] angles) =>
        angles.Select(angle =>
        {
            // Leaves the lambda as path text, since the path itself is disposed on return.
            using var tuft = Shapes.Place("M-.2 0L-.17 -.55L0 -1L.17 -.55L.2 0Z", new SKPoint(0, 0), length, angle);
            return (Both(tuft.ToSvgPathData()), style);
        });
}
