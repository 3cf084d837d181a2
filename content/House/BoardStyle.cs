/*
 * Holds the named looks of a board: two background colours and a gold frame each.
 * InterfaceArt.DrawBoard passes them to the panel, and takes a faint tint from the frame's enamel
 * as well.
 */
using Rovav.Content.Kit;

namespace Rovav.Content.House;

/// <summary>The colours of a framed board.</summary>
/// <param name="Name">Part of the picture's key.</param>
public sealed record BoardStyle(string Name, SKColor Top, SKColor Bottom, FrameStyle Frame)
{
    /// <summary>Questions and notices.</summary>
    public static readonly BoardStyle Violet = new(
        "violet", SKColor.Parse("#5a2a9a"), SKColor.Parse("#1c0a3c"), GoldFrame(Material.Violet, Material.Rose));

    /// <summary>Prizes and purchases.</summary>
    public static readonly BoardStyle Ruby = new(
        "ruby", SKColor.Parse("#8a123a"), SKColor.Parse("#2a0518"), GoldFrame(Material.Ruby, Material.Emerald));

    /// <summary>Settings and information.</summary>
    public static readonly BoardStyle Sapphire = new(
        "sapphire", SKColor.Parse("#1a4a9a"), SKColor.Parse("#06143c"), GoldFrame(Material.Sapphire, Material.Amber));

    public static readonly BoardStyle Emerald = new(
        "emerald", SKColor.Parse("#0a6a4a"), SKColor.Parse("#03241c"), GoldFrame(Material.Emerald, Material.Ruby));

    /// <summary>
    /// The styles share the metal, the width and the lamp spacing set here and differ in enamel and
    /// stone, so a change of these numbers reaches all four.
    /// </summary>
    private static FrameStyle GoldFrame(Material enamel, Material stone) =>
        new(Material.Gold, enamel, stone) { Width = 26, LampSpacing = 30 };
}
