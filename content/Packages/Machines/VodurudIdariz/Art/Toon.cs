/*
 * Gives the farm's pictures their palette and their recurring pieces, as pairs of outline text and
 * style that callers splice into a limb. Later pairs lie over earlier ones, so Eyes lists the
 * white, then the pupil, then the glint, and Curls ends with a plain oval that fills the middle of
 * its ring. Eyes mirrors its places by a factor of -1 or 1, but the glint's own shift is not
 * mirrored, so it sits to the left in both pupils. Laugh writes its numbers with the invariant
 * culture, because a decimal comma would break the path text.
 */
using Rovav.Content.Kit;
using static Rovav.Content.Animation.Outlines;

namespace Rovav.Content.Packages.Machines.VodurudIdariz;

/// <summary>The soft, outlined shapes that everybody and everything on the farm is made of.</summary>
internal static class Toon
{
    /// <summary>
    /// The six shades run from the darkest to the lightest, here and in the materials below, so
    /// keep that order when changing a colour.
    /// </summary>
    public static readonly Material White =
        Material.Enamel("#5a5060", "#9a92a0", "#d4d0d8", "#f8f6f4", "#ffffff", "#ffffff");
    public static readonly Material Pink =
        Material.Enamel("#5a1828", "#a84860", "#e4809a", "#ffaebc", "#ffccd2", "#ffe8ea");
    public static readonly Material Tan =
        Material.Enamel("#3c1804", "#7c4010", "#b87028", "#e8a048", "#f8c478", "#ffe4b0");
    public static readonly Material Brown =
        Material.Enamel("#180802", "#381808", "#5c2c10", "#84441c", "#a86434", "#d09460");
    public static readonly Material Straw =
        Material.Enamel("#5a3404", "#9c6808", "#d8a018", "#f8cc3c", "#ffe478", "#fff6c0");
    public static readonly Material Leaf =
        Material.Enamel("#0c2a04", "#1c5408", "#348410", "#58b420", "#8cdc48", "#ccf890");

    /// <summary>
    /// Made through Flat, so it adds no outline or shine of its own to the shape it marks.
    /// </summary>
    public static readonly SolidStyle Ink = Flat(Material.Ebony.Darker(.2f));

    /// <summary>
    /// The with expression copies the material, so the colour passed in keeps its own highlight and
    /// reflection for other users. Small shapes need a smaller bevel than the default, such as 6
    /// for the hub of a wheel.
    /// </summary>
    public static SolidStyle Soft(Material color, float bevel = 14) =>
        new(color with { Highlight = .3f, Reflection = .05f }) { Bevel = bevel, OutlineWidth = 2.5f };

    /// <summary>For markings, which lie on another shape and have no outline.</summary>
    public static SolidStyle Flat(Material color) =>
        new(color with { Highlight = 0, Reflection = 0 }) { Bevel = 1, OutlineWidth = 0 };

    /// <summary>Two eyes at the same distance from the middle.</summary>
    public static (string, SolidStyle)[] Eyes(float x, float y, float radius) =>
    [
        .. ((float[])[-1, 1]).SelectMany(side => ((string, SolidStyle)[])
        [
            (Oval(side * x, y, radius, radius * 1.2f), Flat(White.Darker(-.2f)) with { OutlineWidth = 1.8f }),
            (Oval(side * (x - radius * .18f), y + radius * .14f, radius * .62f, radius * .74f), Ink),
            (Oval(side * (x - radius * .18f) - radius * .22f, y - radius * .18f, radius * .24f, radius * .24f),
                Flat(White.Darker(-.3f))),
        ]),
    ];

    /// <summary>An open mouth with its tongue, hanging from a line.</summary>
    public static (string, SolidStyle)[] Laugh(float y, float half, float depth) =>
    [
        (FormattableString.Invariant($"M{-half} {y} Q0 {y + 4} {half} {y} Q{half * .8f} {y + depth} 0 {y + depth}")
            + FormattableString.Invariant($" Q{-half * .8f} {y + depth} {-half} {y}Z"),
            Flat(Material.Ruby.Darker(.38f)) with { OutlineWidth = 2 }),
        (Oval(0, y + depth * .76f, half * .48f, depth * .22f), Flat(Pink.Darker(.12f))),
    ];

    /// <summary>Curls around an oval and one over its middle: wool, or the head of a cauliflower.</summary>
    public static (string, SolidStyle)[] Curls(
        float x, float y, float radiusX, float radiusY, int count, float size, Material color) =>
    [
        .. Enumerable.Range(0, count).Select(index => MathF.Tau * (index + .5f) / count)
            .Select(angle => (X: x + radiusX * MathF.Sin(angle), Y: y - radiusY * MathF.Cos(angle)))
            .OrderBy(place => place.Y)
            .Select(place => (Oval(place.X, place.Y, size, size), Soft(color, size) with { OutlineWidth = 1.8f })),
        (Oval(x, y, radiusX + size * .1f, radiusY + size * .1f), Flat(color)),
    ];
}
