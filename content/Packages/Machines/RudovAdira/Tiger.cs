/*
 * Draws the tiger from the front with two limbs, a neck and a face, which are built once. Portrait
 * shows both and Head the face alone, and since they share one View, the face has the same size
 * and place in either. Most outlines describe only the right half, from x = 0 outwards, and Both
 * adds the mirrored left half. The styles stand above the limbs that read them and must stay
 * there.
 */
using Rovav.Content.Animation;
using Rovav.Content.Kit;
using static Rovav.Content.Animation.Outlines;

namespace Rovav.Content.Packages.Machines.RudovAdira;

/// <summary>The tiger of the undergrowth, who growls at the thunder.</summary>
internal static class Tiger
{
    /// <summary>
    /// White and the neck's darker fur are copies of this style, so a new outline colour here
    /// reaches them too.
    /// </summary>
    private static readonly SolidStyle Fur = new(
        Material.Matte(Grain.Plaster, "#3c0c02", "#8c2c04", "#d85c08", "#fc8c1c", "#ffb850", "#ffe8b0"))
    {
        Bevel = 16,
        OutlineWidth = 2,
        OutlineColor = SKColor.Parse("#180602"),
    };

    /// <summary>
    /// Has no outline, so that the markings melt into the fur. The muzzle, which has to stand out,
    /// sets a width of its own.
    /// </summary>
    private static readonly SolidStyle White =
        Fur with { Face = Material.Of("#f8ecdc") with { Highlight = .2f }, Bevel = 9, OutlineWidth = 0 };
    private static readonly SolidStyle Ink = new(Material.Ebony) { Bevel = 3, OutlineWidth = 0 };
    private static readonly SolidStyle Tooth = new(Material.Pearl.Darker(-.2f)) { Bevel = 3, OutlineWidth = .8f };

    /// <summary>
    /// The neck reaches x = 104 and y = 90, well past this frame's 80 and 74. That is why Portrait
    /// needs a surround that cuts it off.
    /// </summary>
    private static readonly SKRect View = new(-80, -84, 80, 74);

    /// <summary>
    /// Darker than the face, which covers its upper part in Portrait. The stripes start at the
    /// outer edge and narrow to a point, as their last width is 0.
    /// </summary>
    private static readonly Limb Neck = new("neck",
        (Both("M0 -20 L58 -40 L84 -10 L76 -8 L98 22 L86 22 L104 54 L90 54 L98 90 H0Z"),
            Fur with { Face = Fur.Face.Darker(.16f) }),
        (string.Concat(((string[])["M104 26Q90 24 76 30", "M106 52Q88 46 70 54", "M94 76Q80 68 60 74"])
            .Select(line => Both(Tapered(line, 9, 8, 0)))), Ink));

    /// <summary>
    /// The shapes lie from back to front: ears, head, white patches, stripes, eyes, mouth, tongue
    /// and teeth, then the muzzle, which hides the roots of the upper teeth, and last the nose and
    /// whiskers. The glints in the eyes are two separate ovals at -29 and 23, each 3 to the left of
    /// its pupil at -26 and 26, so the light comes from one side. Both would put the right one at
    /// 29 and make him squint.
    /// </summary>
    private static readonly Limb Face = new("face",
        (Both("M24 -48 C24 -72 40 -84 56 -80 C74 -74 76 -48 60 -32Z"), Fur),
        (Both("M36 -50 C38 -64 46 -72 56 -68 C66 -62 64 -48 56 -38Z"), Ink with { Bevel = 6 }),
        (Both("M38 -44 L44 -60 L47 -50 L54 -58 L54 -38Z"), White with { Bevel = 3 }),
        (Both("M0 -66 C30 -68 56 -52 64 -26 L78 -6 L70 -5 L84 16 L72 16 L78 38 L62 38 C50 60 26 70 0 70Z"), Fur),
        (Both("M24 18 C36 0 54 -2 68 2 L79 15 L68 16 L74 36 L60 36 C48 56 26 66 0 66Z"), White),
        (Both("M8 -30 C12 -46 36 -48 44 -34 C40 -26 24 -22 12 -18Z"), White with { Bevel = 6 }),
        (string.Concat(((string[])
            [
                "M6 -66Q8 -56 0 -50", "M20 -66Q22 -54 10 -46", "M36 -60Q34 -52 24 -49", "M50 -48Q46 -42 38 -42",
                "M72 -16Q58 -20 48 -12", "M82 4Q66 -2 54 7", "M82 24Q68 16 56 22", "M74 40Q62 32 50 38",
            ]).Select(line => Both(Tapered(line, 6, 7, 0)))), Ink),
        (Tapered("M0 -44V-24", 0, 6, 0), Ink),
        (Both("M0 -26 C8 -24 10 -8 18 10 L0 16Z"),
            Fur with { Face = Material.Of("#ffa83c") with { Highlight = .2f }, Bevel = 8, OutlineWidth = 0 }),
        (Both("M8 -4 Q18 -26 46 -22 Q42 0 24 4 Q12 4 8 -4Z"), Ink),
        (Both("M14 -6 Q22 -20 40 -18 Q37 -3 24 -1 Q16 -1 14 -6Z"),
            Ink with { Face = Material.Of("#b8f020") with { Highlight = .5f } }),
        (Oval(-26, -11, 4.6f, 6.5f) + Oval(26, -11, 4.6f, 6.5f), Ink),
        (Oval(-29, -14, 2.2f, 2.2f) + Oval(23, -14, 2.2f, 2.2f),
            Ink with { Face = Material.Pearl.Darker(-.4f), Bevel = 1 }),
        (Both("M0 36 Q18 44 36 32 C40 54 22 68 0 68Z"),
            Ink with { Face = Material.Lacquer.Darker(.3f), OutlineWidth = 1.6f }),
        (Both("M0 52 C10 46 19 51 17 58 C12 65 5 66 0 66Z"), Ink with { Face = Material.Rose, Bevel = 5 }),
        (Both("M16 38 L30 35 L24 56Z"), Tooth),
        (Both("M2 38 H8 L5 44Z M9 38 H15 L12 44Z"), Tooth with { Bevel = 2 }),
        (Both("M15 66 L23 61 L18 49Z"), Tooth),
        (Both("M0 6 C10 6 16 12 24 16 C40 20 44 34 34 40 C20 47 8 42 0 37Z"),
            White with { Bevel = 12, OutlineWidth = 1.4f }),
        (Both("M0 5 C14 2 22 7 19 14 C15 22 5 26 0 26Z"),
            Ink with { Face = Material.Rose.Darker(.06f), Bevel = 7, OutlineWidth = 1.4f }),
        (Thick("M0 26V37", 2.6f), Ink),
        (Oval(-18, 28, 1.6f, 1.6f) + Oval(18, 28, 1.6f, 1.6f) + Oval(-26, 32, 1.6f, 1.6f) + Oval(26, 32, 1.6f, 1.6f)
            + Oval(-28, 25, 1.6f, 1.6f) + Oval(28, 25, 1.6f, 1.6f), Ink with { Bevel = 1 }),
        (string.Concat(((string[])["M30 25Q56 16 82 22", "M30 31Q58 28 84 38", "M28 36Q54 40 74 54"])
            .Select(line => Both(Tapered(line, 1.8f, 1.6f, 0)))), Tooth with { Bevel = 1, OutlineWidth = 0 }));

    /// <summary>For a frame that cuts off his neck.</summary>
    public static Motif Portrait => Limb.Still(View, Neck, Face);

    /// <summary>
    /// Leaves out the neck, so it can stand free, as it does in the machine's icon and beside the
    /// jackpot.
    /// </summary>
    public static Motif Head => Limb.Still(View, Face);
}
