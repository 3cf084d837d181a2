/*
 * Draws a horse's head and neck in a bridle as one motionless Motif, from a list of outlines that
 * each carry a style. The list runs from back to front: mane, one ear and neck, then hair over the
 * neck, the head, the eye, the bridle, and last the near ear and the forelock. The parts share a
 * few static styles, and a part that differs takes a changed copy of one.
 */
using Rovav.Content.Animation;
using Rovav.Content.Kit;
using static Rovav.Content.Animation.Outlines;

namespace Rovav.Content.Packages.Machines.ZovarededUruzeruri;

/// <summary>A chestnut horse that races the train, with the wind in its mane and brass on its bridle.</summary>
internal static class Mustang
{
    /// <summary>
    /// Ears, neck, head, muzzle and brow derive from this style. The rear ear and the brow darken
    /// Coat.Face itself, so they follow a new coat colour; the muzzle has its own.
    /// </summary>
    private static readonly SolidStyle Coat = new(
        Material.Matte(Grain.Plaster, "#200802", "#521c08", "#8c3c14", "#bc6028", "#e49050", "#ffd8a8"))
    {
        Bevel = 16,
        OutlineWidth = 1.8f,
        OutlineColor = SKColor.Parse("#140400"),
    };

    /// <summary>
    /// Strands gives this to its even locks and a face darker by .1 to the odd ones. Its count
    /// restarts with each call, so both groups of locks begin light.
    /// </summary>
    private static readonly SolidStyle Hair = new(Material.Of("#f0cc84") with { Highlight = .3f })
    {
        Bevel = 6,
        OutlineWidth = 1.4f,
        OutlineColor = SKColor.Parse("#402008"),
    };

    /// <summary>
    /// No outline, since copies of this style fill spots as small as the glint in the eye, where a
    /// rim would take up much of the shape.
    /// </summary>
    private static readonly SolidStyle Ink = new(Material.Ebony) { Bevel = 3, OutlineWidth = 0 };
    private static readonly SolidStyle Strap = new(Material.Leather.Darker(.2f)) { Bevel = 3, OutlineWidth = 1.2f };
    /// <summary>
    /// The boss on the cheek is a Brass oval of size 9 under a Strap oval of 4.5 with the same
    /// centre, which leaves a ring of brass.
    /// </summary>
    private static readonly SolidStyle Brass = new(Material.PolishedGold) { Bevel = 3, OutlineWidth = 1.2f };

    /// <summary>
    /// Built anew at each read. The frame ends at 88 across and 66 down, while the mane goes on to
    /// 138 and the neck to 100, so the art is larger than its frame. Keep socket, iris, pupil and
    /// glint in this order, as each is smaller than the one before and would vanish under it.
    /// </summary>
    public static Motif Bust => Limb.Still(new SKRect(-70, -106, 88, 66), new Limb("horse",
    [
        .. Strands(
            "M36 -56C66 -92 92 -74 128 -96", "M50 -46C84 -70 100 -50 134 -66", "M60 -28C92 -48 104 -26 136 -38",
            "M68 -8C98 -24 108 0 138 -10", "M74 14C102 0 110 26 138 18", "M78 36C104 26 110 52 136 46",
            "M80 58C104 50 110 76 132 74"),
        ("M36 -74 C34 -88 40 -98 48 -104 C56 -92 56 -74 48 -60Z",
            Coat with { Face = Coat.Face.Darker(.2f), Bevel = 7 }),
        ("M18 -62 C50 -70 78 -34 88 10 C94 40 98 70 98 100 H6 C18 70 12 40 2 20Z", Coat),
        .. Strands(
            "M86 50C70 62 84 84 66 104", "M82 28C62 42 82 64 58 84", "M76 6C54 22 74 42 50 64",
            "M68 -14C46 2 66 20 44 42", "M58 -34C40 -18 58 -2 40 20", "M46 -52C34 -36 50 -24 38 -4"),
        ("M22 -66 C8 -66 -6 -56 -16 -38 C-28 -16 -44 2 -56 18 C-66 28 -70 42 -64 52 C-58 62 -44 62 -38 54 "
            + "C-30 46 -18 44 "
            + "-6 42 C14 44 34 34 38 12 C44 -12 46 -40 38 -56 C34 -64 28 -66 22 -66Z", Coat),
        ("M2 -52 C-8 -44 -16 -30 -24 -16 C-34 0 -46 14 -55 26 C-48 30 -42 26 -36 16 C-24 0 -10 -16 -4 -30 C0 "
            + "-38 4 -46 2 "
            + "-52Z", Hair with { Face = Material.Cream, Bevel = 5, OutlineWidth = 0 }),
        ("M-58 24 C-68 32 -70 44 -64 52 C-58 62 -44 62 -38 54 C-36 44 -44 28 -58 24Z",
            Coat with { Face = Material.Of("#6c4c48"), Bevel = 10, OutlineWidth = 0 }),
        ("M-60 33 C-54 30 -50 36 -53 41 C-57 43 -61 39 -60 33Z", Ink),
        (Tapered("M-62 51 Q-48 52 -38 44", 1, 3, 2), Ink),
        ("M-10 -22 C-4 -34 14 -34 18 -22 C14 -12 -4 -10 -10 -22Z", Ink),
        (Oval(4, -22, 8.5f, 7.5f), Ink with { Face = Material.Of("#7c3408") with { Highlight = .5f } }),
        (Oval(3, -22, 4.5f, 5), Ink),
        (Oval(0, -25, 2.4f, 2.4f), Ink with { Face = Material.Pearl.Darker(-.4f), Bevel = 1 }),
        (Tapered("M-14 -26 Q0 -42 22 -28", 2, 6, 2),
            Coat with { Face = Coat.Face.Darker(.14f), Bevel = 3, OutlineWidth = 0 }),
        (Thick("M-42 0 Q-26 14 -18 43", 7), Strap),
        (Thick("M-24 30 Q10 10 32 -44", 7), Strap),
        (Thick("M-8 -50 Q12 -42 33 -44", 7), Strap),
        (Oval(-24, 30, 9, 9), Brass),
        (Oval(-24, 30, 4.5f, 4.5f), Strap with { OutlineWidth = .8f }),
        (Oval(32, -43, 8, 8), Brass),
        ("M32 -49 L34 -45 L38 -44 L35 -41 L36 -37 L32 -39 L28 -37 L29 -41 L26 -44 L30 -45Z",
            Brass with { Face = Material.Ruby, Bevel = 2, OutlineWidth = .6f }),
        ("M16 -60 C8 -78 12 -92 18 -100 C30 -92 36 -76 32 -58Z", Coat with { Bevel = 8 }),
        ("M19 -64 C15 -76 17 -84 20 -90 C27 -82 29 -72 27 -62Z", Ink with { Face = Material.Of("#5c2418") }),
        (Tapered("M28 -68 C8 -72 -8 -58 -4 -34", 10, 16, 10, 0), Hair),
        (Tapered("M28 -66 C14 -66 6 -54 12 -36", 8, 13, 8, 0), Hair),
    ]));

    /// <summary>Locks of the mane from their roots to their tips, by turns light and dark.</summary>
    private static IEnumerable<(string Outline, SolidStyle Style)> Strands(params IEnumerable<string> lines) =>
        lines.Select((line, index) => (Tapered(line, 14, 25, 17, 0),
            index % 2 == 0 ? Hair : Hair with { Face = Hair.Face.Darker(.1f) }));
}
