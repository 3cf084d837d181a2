/*
 * Draws the macaw from two limbs, a tail and a body, which are built once and shared by both
 * motifs. Bust shows the body in a frame that ends at the breast, and Whole puts the tail behind
 * it in a taller frame. The wing comes from Feathers, whose shapes are spread into the body's list
 * between the trunk and the head. The styles build on each other and the limbs read them, so the
 * fields must keep their order.
 */
using Rovav.Content.Animation;
using Rovav.Content.Kit;
using static Rovav.Content.Animation.Outlines;

namespace Rovav.Content.Packages.Machines.RudovAdira;

/// <summary>A scarlet macaw, who looks to the left.</summary>
internal static class Macaw
{
    private static readonly SolidStyle Scarlet = new(Material.Of("#d40c08") with { Highlight = .12f })
    {
        Bevel = 16,
        OutlineWidth = 1.8f,
        OutlineColor = SKColor.Parse("#1c0206"),
    };

    /// <summary>
    /// Gold, Green and Blue start from this style, so its bevel and thin outline are theirs too.
    /// </summary>
    private static readonly SolidStyle Plume = Scarlet with { Bevel = 6, OutlineWidth = 1.3f };
    private static readonly SolidStyle Gold = Plume with { Face = Material.Of("#ffc414") with { Highlight = .35f } };
    private static readonly SolidStyle Green = Plume with { Face = Material.Of("#30b848") with { Highlight = .35f } };
    private static readonly SolidStyle Blue = Plume with { Face = Material.Of("#1c6cf0") with { Highlight = .35f } };
    private static readonly SolidStyle Bare =
        Scarlet with { Face = Material.Of("#fff4e8") with { Highlight = .2f }, Bevel = 8, OutlineWidth = 1 };
    private static readonly SolidStyle Ink = new(Material.Ebony) { Bevel = 3, OutlineWidth = 0 };

    private static readonly Limb Tail = new("tail",
        (Tapered("M36 70 Q44 130 30 190", 22, 20, 14, 2), Scarlet),
        (Tapered("M50 70 Q60 120 50 170", 18, 18, 12, 2), Blue),
        (Tapered("M24 74 Q28 120 18 160", 16, 16, 10, 2), Plume));

    /// <summary>
    /// Shapes lie in the order of the list. The eye is a stack of discs that shrink from a radius
    /// of 10 to 8, about 4.5 and 2, so moving one of them up or down the list would hide another.
    /// The upper beak comes after the lower one and covers its root.
    /// </summary>
    private static readonly Limb Body = new("macaw",
    [
        ("M-6 -64 C32 -68 56 -40 58 -6 C60 24 66 54 52 92 C40 112 4 112 -16 92 C-40 66 -34 26 -38 0 C-44 -32 "
            + "-34 -58 -6 -64Z",
            Scarlet),
        .. Feathers(),
        (string.Concat(((string[])
            [
                "M20 -54Q34 -50 36 -38", "M34 -36Q46 -30 46 -16", "M16 -38Q28 -34 30 -22", "M26 -18Q38 -12 38 0",
                "M-22 22Q-14 32 -2 28", "M-24 44Q-16 54 -4 50", "M-6 34Q2 44 12 40", "M-22 66Q-14 76 -2 72",
                "M-4 56Q4 66 14 62",
            ]).Select(line => Tapered(line, 0, 3.4f, 0))),
                Plume with { Face = Scarlet.Face.Darker(.2f), Bevel = 2, OutlineWidth = 0 }),
        ("M12 8C14 -12 46 -18 62 0C72 12 72 26 68 32C48 24 26 24 14 30C10 24 10 16 12 8Z", Scarlet with { Bevel = 12 }),
        ("M-40 -32 C-28 -46 2 -46 8 -26 C10 -4 -8 10 -28 10 C-38 4 -46 -16 -40 -32Z", Bare),
        (Tapered("M-30 -4Q-12 0 2 -10", 1, 2.4f, 1) + Tapered("M-30 2Q-14 6 -2 -2", 1, 2.4f, 1)
            + Tapered("M-34 -10Q-26 -6 -20 -8", 1, 2.4f, 1), Ink with { Face = Material.Ruby, Bevel = 1 }),
        (Oval(-14, -24, 10, 10), Ink),
        (Oval(-14, -24, 8, 8), Ink with { Face = Material.Of("#ffd020") with { Highlight = .5f } }),
        (Oval(-15, -24, 4.4f, 4.6f), Ink),
        (Oval(-17, -27, 2, 2), Ink with { Face = Material.Pearl.Darker(-.4f), Bevel = 1 }),
        ("M-36 2 C-52 4 -62 12 -58 24 C-46 30 -32 20 -28 6Z", Ink with { Bevel = 7, OutlineWidth = 1.4f }),
        ("M-34 -40 C-66 -46 -92 -18 -78 30 C-72 18 -62 8 -46 6 C-34 6 -28 2 -28 -6 C-34 -16 -36 -28 -34 -40Z",
            Scarlet with { Face = Material.Of("#fff0d0") with { Highlight = .4f }, Bevel = 14 }),
        ("M-82 -2 C-84 10 -82 20 -78 30 C-72 18 -64 10 -54 7 C-64 6 -74 4 -82 -2Z", Ink with { Bevel = 6 }),
        (Oval(-42, -30, 3, 2), Ink),
    ]);

    /// <summary>Head and breast.</summary>
    public static Motif Bust => Limb.Still(new SKRect(-84, -72, 74, 70), Body);

    /// <summary>With its long tail.</summary>
    public static Motif Whole => Limb.Still(new SKRect(-84, -70, 74, 192), Tail, Body);

    /// <summary>
    /// Runs once, while Body is set. It gives 13 shapes: the wing's ground, then three rows of four
    /// feathers.
    /// </summary>
    private static IEnumerable<(string Outline, SolidStyle Style)> Feathers()
    {
        yield return ("M18 10 C44 -2 72 20 76 56 C78 84 70 104 58 118 C36 108 12 70 18 10Z", Blue with { Bevel = 10 });
        // The lowest row comes first. The rows are 17 apart and a feather is 38 long, so each
        // higher row covers the upper 21 units of the one below, like tiles on a roof.
        foreach (var (row, style) in ((SolidStyle[])[Blue, Green, Gold]).Index())
        {
            // Counts down so that the feather nearest the breast is painted last. The feathers are
            // 18 wide but only 12 apart, and each one overlaps its right-hand neighbour by 6.
            for (int feather = 3; feather >= 0; feather--)
            {
                // The first blue feather, row 0 and feather 3, lands at (51, 61), and the last
                // golden one, row 2 and feather 0, at (12, 18). Each row shifts a little to the
                // left, and each feather sits 3 lower than the one before it on the left.
                float x = 15 + feather * 12 - row * 1.5f, y = 52 - row * 17 + feather * 3;
                yield return ($"M{x} {y}h18v20q-1 14 -7 18q-11 -8 -11 -18Z", style);
            }
        }
    }
}
