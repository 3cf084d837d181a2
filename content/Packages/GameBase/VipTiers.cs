using Rovav.Content.Kit;

namespace Rovav.Content.Packages.GameBase;

/// <summary>The VIP tiers, and their pictures for other packages' templates. Those are always open.</summary>
internal static class VipTiers
{
    private static readonly Material BlackStone =
        Material.Enamel("#000004", "#0c0c18", "#1c1c30", "#34344e", "#6a6a90", "#c0c0e0");

    /// <summary>By their numbers. The first is that of players without a tier.</summary>
    public static readonly VipTier[] All =
    [
        new("", "MEMBER", Material.Silver, Material.Emerald),
        new("bronze", "BRONZE", Material.Bronze, Material.Bronze),
        new("silver", "SILVER", Material.Silver, Material.Silver),
        new("gold", "GOLD", Material.Gold, Material.Gold),
        new("platinum", "PLATINUM", Material.Silver, Material.Aqua),
        new("velk", "VELK", Material.Gold, Material.Violet),
        new("diamond", "DIAMOND", Material.Gold, Material.Sapphire),
        new("blackdiamond", "BLACK DIAMOND", Material.Gold, BlackStone),
    ];

    /// <summary>From the lowest tier to the highest.</summary>
    public static readonly string[] Names = [.. All[1..].Select(tier => tier.Name)];

    public static Engine.Sprite Badge(string tier) =>
        new("publicbase__texture__vip_icon__" + tier, new(110, 110), () => null);

    /// <summary>The sign of VIP points is a plain member's badge.</summary>
    public static Engine.Sprite Points => Badge("");

    public static void DrawPoints(SKCanvas canvas, SKRect box)
    {
        canvas.Save();
        canvas.Translate(box.Location);
        All[0].DrawBadge(canvas, box.Width);
        canvas.Restore();
    }

    public static Engine.Sprite Title(string tier) =>
        new("publicbase__texture__vip_label__" + tier, new(300, 60), () => null);
}
