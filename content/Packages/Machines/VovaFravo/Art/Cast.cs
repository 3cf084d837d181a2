/*
 * Keeps the solid styles that several figures share, as ready-made fields and as two factories
 * which take a colour, override its highlight and polish, and set bevel and outline.
 */
using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Machines.VovaFravo;

/// <summary>What the machine's characters and chests are made of.</summary>
internal static class Cast
{
    public static readonly SolidStyle White = new(Material.Pearl) { Bevel = 6, OutlineWidth = 1.8f };
    public static readonly SolidStyle Braid = new(Material.Gold) { Bevel = 3, OutlineWidth = 1.2f };
    public static readonly SolidStyle Dark = new(Material.Ebony) { Bevel = 5, OutlineWidth = 1.2f };
    public static readonly SolidStyle Lips = new(Material.Of("#7a1c1c")) { Bevel = 2, OutlineWidth = 0 };

    /// <summary>
    /// Skin also sets the reflection to 0, while cloth keeps that of its material.
    /// </summary>
    public static SolidStyle Skin(string color) =>
        new(Material.Of(color) with { Highlight = .25f, Polish = 8, Reflection = 0 }) { Bevel = 16, OutlineWidth = 2 };

    public static SolidStyle Cloth(Material color) =>
        new(color with { Highlight = .3f, Polish = 8 }) { Bevel = 10, OutlineWidth = 2.2f };
}
