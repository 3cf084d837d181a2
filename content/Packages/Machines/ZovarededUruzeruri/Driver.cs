/*
 * Draws the driver's bust as a single still limb made of stacked shapes. Bust lists them from the
 * back to the front, from the coat and scarf over the face and beard to the cap and goggles, so
 * moving an entry changes what covers what. The styles above it set the common materials, and a
 * shape that differs changes just a few values of one.
 */
using Rovav.Content.Animation;
using Rovav.Content.Kit;
using static Rovav.Content.Animation.Outlines;

namespace Rovav.Content.Packages.Machines.ZovarededUruzeruri;

/// <summary>The old engine driver, with goggles on his cap.</summary>
internal static class Driver
{
    private static readonly SolidStyle Skin =
        new(Material.Of("#e0a070") with { Highlight = .3f }) { Bevel = 14, OutlineWidth = 2 };
    private static readonly SolidStyle Cloth = new(Material.Sapphire.Darker(.16f)) { Bevel = 9, OutlineWidth = 2 };
    private static readonly SolidStyle Hair =
        new(Material.Of("#8c98a8") with { Highlight = .2f }) { Bevel = 8, OutlineWidth = 1.6f };
    /// <summary>
    /// Has no outline of its own, so shapes that need one, such as the eyes' whites, set it
    /// themselves.
    /// </summary>
    private static readonly SolidStyle Ink = new(Material.Ebony) { Bevel = 1, OutlineWidth = 0 };

    /// <summary>
    /// The drawing is mirrored around x = 0, so a shape moved on one side needs its twin moved too.
    /// The frame is 140 square and smaller than the shapes, which reach from -94 at the cap to 84
    /// at the shoulders.
    /// </summary>
    public static Motif Bust => Limb.Still(new SKRect(-70, -84, 70, 56), new Limb("driver",
        ("M-84 84Q-70 34 -28 32H28Q70 34 84 84Z", Cloth),
        ("M-38 34Q0 62 38 34L26 58Q0 74 -26 58Z", Cloth with { Face = Material.Ruby }),
        (Oval(-46, -14, 10, 14) + Oval(46, -14, 10, 14), Skin with { Bevel = 5 }),
        ("M-44 -34Q0 -48 44 -34Q52 24 0 44Q-52 24 -44 -34Z", Skin),
        ("M-46 -8C-44 40 -24 62 0 66C24 62 44 40 46 -8Q34 10 18 8Q0 2 -18 8Q-34 10 -46 -8Z", Hair),
        ("M-30 12Q-16 0 0 8Q16 0 30 12Q16 26 0 18Q-16 26 -30 12Z", Hair with { Face = Material.Of("#b4c0cc") }),
        (Oval(0, -2, 11, 9), Skin with { Bevel = 6, Face = Material.Of("#e88868") }),
        (Oval(-19, -17, 7.5f, 8) + Oval(19, -17, 7.5f, 8),
            Ink with { Face = Material.Pearl.Darker(-.3f), OutlineWidth = 1.2f }),
        (Oval(-18, -16, 4, 5) + Oval(18, -16, 4, 5), Ink),
        (Thick("M-29 -28Q-19 -34 -10 -28M29 -28Q19 -34 10 -28", 6), Hair with { Bevel = 3, OutlineWidth = 1 }),
        ("M-50 -36Q-56 -92 0 -94Q56 -92 50 -36Q0 -52 -50 -36Z", Cloth),
        ("M-56 -34Q0 -60 56 -34Q58 -24 48 -26Q0 -44 -48 -26Q-58 -24 -56 -34Z",
            Ink with { Bevel = 5, OutlineWidth = 1.6f }),
        (Thick("M-50 -58Q0 -72 50 -58", 8), Ink with { Face = Material.Leather, Bevel = 3 }),
        (Oval(-20, -64, 17, 15) + Oval(20, -64, 17, 15), Cloth with { Face = Material.PolishedGold, Bevel = 5 }),
        (Oval(-20, -64, 10.5f, 9) + Oval(20, -64, 10.5f, 9), Ink with { Face = Material.Aqua, Bevel = 3 })));
}
