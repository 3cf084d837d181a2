/*
 * Describes a frog on a branch as one still limb of layered shapes with their styles. Shapes are
 * painted in list order, and that order makes the pose: hind legs, body, branch, head, eyes, then
 * the front legs and toes. Much of it is drawn as a right half that Both mirrors across x = 0.
 */
using Rovav.Content.Animation;
using Rovav.Content.Kit;
using static Rovav.Content.Animation.Outlines;

namespace Rovav.Content.Packages.Machines.RudovAdira;

/// <summary>A tree frog with red eyes, who holds on to a branch.</summary>
internal static class Frog
{
    /// <summary>
    /// Belly and Toes are copied from this style, so it must stay above them, and its outline
    /// colour passes on to Toes.
    /// </summary>
    private static readonly SolidStyle Skin = new(Material.Of("#58c81c") with { Highlight = .5f })
    {
        Bevel = 18,
        OutlineWidth = 2,
        OutlineColor = SKColor.Parse("#042008"),
    };

    private static readonly SolidStyle Belly =
        Skin with { Face = Material.Of("#f4f0b8") with { Highlight = .3f }, Bevel = 12, OutlineWidth = 0 };
    private static readonly SolidStyle Toes =
        Skin with { Face = Material.Of("#ff8418"), Bevel = 6, OutlineWidth = 1.6f };
    private static readonly SolidStyle Ink = new(Material.Ebony) { Bevel = 2, OutlineWidth = 0 };
    private static readonly SolidStyle Glint = new(Material.Pearl.Darker(-.4f)) { Bevel = 1, OutlineWidth = 0 };

    /// <summary>
    /// The branch covers the lower body but comes before the front legs and toes, which is why the
    /// frog seems to hold it. The glints are placed one by one instead of mirrored, so that the
    /// light falls from one side: with the eyes at x -40 and 40, the large glints sit 8 to the left
    /// of each, at -48 and 32, and the small ones 6 to the right, at -34 and 46.
    /// </summary>
    public static Motif Whole => Limb.Still(new SKRect(-84, -74, 84, 88), new Limb("frog",
        (Both("M34 30 C40 -2 76 -2 82 24 C86 48 62 66 36 60Z"), Skin with { Face = Skin.Face.Darker(.12f) }),
        (Both(Tapered("M78 18Q66 22 58 36", 7, 6, 0) + Tapered("M84 34Q72 36 64 48", 7, 6, 0)),
            Ink with { Face = Material.Sapphire }),
        (Both("M0 -10 C34 -10 50 16 46 44 C42 66 20 72 0 72Z"), Skin),
        (Both("M0 14 C24 14 36 28 32 48 C28 64 14 68 0 68Z"), Belly),
        (Tapered("M-110 66 Q-30 58 0 66 T110 62", 20, 24, 21, 24, 20),
            new(Material.Wood) { Bevel = 10, OutlineWidth = 1.8f }),
        (Both("M0 -42 C30 -46 70 -26 74 2 C74 28 36 38 0 38Z"), Skin),
        (Both("M0 16 C30 18 56 12 73 0 C74 26 36 37 0 37Z"), Belly),
        (Tapered("M-70 -2 C-56 16 -24 20 0 18 C24 20 56 16 70 -2", 1, 5, 4, 5, 1),
            Ink with { Face = Material.Emerald.Darker(.4f) }),
        (Oval(-8, -10, 2.4f, 1.8f) + Oval(8, -10, 2.4f, 1.8f), Ink),
        (Oval(-50, 2, 7, 4) + Oval(50, 2, 7, 4),
            Skin with { Face = Material.Of("#a8f040"), Bevel = 4, OutlineWidth = 0 }),
        (Oval(-40, -38, 29, 28) + Oval(40, -38, 29, 28), Skin),
        (Oval(-41, -38, 22, 22) + Oval(41, -38, 22, 22),
            Ink with { Face = Material.Of("#f01808") with { Highlight = .6f }, Bevel = 12, OutlineWidth = 1.8f }),
        (Oval(-39, -38, 6.5f, 16) + Oval(39, -38, 6.5f, 16), Ink),
        (Oval(-48, -47, 5, 6) + Oval(32, -47, 5, 6) + Oval(-34, -28, 2.4f, 3) + Oval(46, -28, 2.4f, 3), Glint),
        (Both(Thick("M34 34Q54 44 40 62", 14)), Skin with { Bevel = 7 }),
        (Both(Thick("M24 70L40 60L56 70M40 60V76", 7)), Toes),
        (Both(Oval(22, 71, 8, 7) + Oval(40, 77, 8, 7) + Oval(58, 71, 8, 7)), Toes)));
}
