/*
 * Holds the looks of the three tiers of big wins as ready-made records. Each tier hands its key,
 * word and beam colour to the constructor and sets the rest through required properties, so the
 * compiler rejects a new tier that leaves one out. Both letterings of a tier come from Letters, so
 * a change there alters all three tiers.
 */
using Rovav.Content.Art;
using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Celebrations;

/// <summary>What one tier of the big wins is made of.</summary>
/// <param name="Name">In the game's keys.</param>
/// <param name="Word">Stands before "WIN".</param>
/// <param name="Light">Of the beams, as #rrggbb.</param>
internal sealed record WinTier(string Name, string Word, string Light)
{
    /// <summary>
    /// The frames step up from tier to tier: the width goes 26, 28, 32 while the lamp spacing falls
    /// 30, 28, 26.
    /// </summary>
    public static readonly WinTier Big = new("big", "BIG", "#ffb040")
    {
        Title = Letters(Material.Gold, Material.Ruby),
        Amount = Letters(Material.Gold, Material.Ruby),
        Frame = new FrameStyle(Material.Gold, Material.Ruby, Material.Emerald) { Width = 26, LampSpacing = 30 },
        Ground = (SKColor.Parse("#a01440"), SKColor.Parse("#2a0518")),
    };

    public static readonly WinTier Mega = new("mega", "MEGA", "#c070ff")
    {
        Title = Letters(Material.Amber, Material.Violet),
        Amount = Letters(Material.Gold, Material.Violet),
        Frame = new FrameStyle(Material.Gold, Material.Violet, Material.Rose) { Width = 28, LampSpacing = 28 },
        Ground = (SKColor.Parse("#6a24b4"), SKColor.Parse("#1a0638")),
    };

    public static readonly WinTier Super = new("super", "SUPER", "#60e0ff")
    {
        Title = Letters(Material.Gold, Material.Sapphire),
        Amount = Letters(Material.Gold, Material.Sapphire),
        Frame = new FrameStyle(Material.Gold, Material.Sapphire, Material.Ruby) { Width = 32, LampSpacing = 26 },
        Ground = (SKColor.Parse("#1a5ad0"), SKColor.Parse("#04103c")),
    };

    public required Lettering Title { get; init; }

    public required Lettering Amount { get; init; }

    public required FrameStyle Frame { get; init; }

    /// <summary>The colours behind the amount, at its top and its bottom.</summary>
    public required (SKColor Top, SKColor Bottom) Ground { get; init; }

    /// <summary>
    /// Only the two materials vary. Rim, bevel, outline, gloss and spacing are fixed here, which
    /// keeps title and amount alike in shape.
    /// </summary>
    private static Lettering Letters(Material face, Material rim) => new(
        Fonts.LuckiestGuy, new SolidStyle(face) { Rim = rim, RimWidth = 7, Bevel = 11, OutlineWidth = 4, Gloss = .35f })
    {
        Spacing = .11f,
    };
}
