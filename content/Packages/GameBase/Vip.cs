using Rovav.Content.Art;
using Rovav.Content.Kit;

namespace Rovav.Content.Packages.GameBase;

/// <summary>Badges and names of the VIP tiers.</summary>
internal sealed class Vip() : Package("GameBase")
{
    private const float BadgeSize = 110;

    private static readonly Material BlackStone =
        Material.Enamel("#000004", "#0c0c18", "#1c1c30", "#34344e", "#6a6a90", "#c0c0e0");

    /// <summary>Players without a tier have an empty name.</summary>
    private static readonly (string Name, string Title, Material Ring, Material Stone)[] Tiers =
    [
        ("", "MEMBER", Material.Silver, Material.Emerald),
        ("bronze", "BRONZE", Material.Bronze, Material.Amber),
        ("silver", "SILVER", Material.Silver, Material.Sapphire),
        ("gold", "GOLD", Material.Gold, Material.Ruby),
        ("platinum", "PLATINUM", Material.Silver, Material.Pearl),
        ("velk", "VELK", Material.Gold, Material.Violet),
        ("diamond", "DIAMOND", Material.Gold, Material.Aqua),
        ("blackdiamond", "BLACK DIAMOND", Material.Gold, BlackStone),
    ];

    protected override void Build()
    {
        foreach (var (name, title, ring, stone) in Tiers)
        {
            Sprite("publicbase__texture__vip_icon__" + name, BadgeSize, BadgeSize,
                canvas => DrawBadge(canvas, ring, stone));
            Sprite("publicbase__texture__vip_label__" + name, 300, 60, canvas =>
                new Lettering(Fonts.Lilita, new SolidStyle(ring) { Bevel = 9, OutlineWidth = 7 })
                    .Draw(canvas, title, new SKRect(14, 12, 286, 46)));
        }
    }

    private static void DrawBadge(SKCanvas canvas, Material ring, Material stone)
    {
        var center = new SKPoint(BadgeSize / 2, BadgeSize / 2);
        Medallion.Draw(canvas, center, BadgeSize * .44f, ring, stone);
        Gem.Draw(canvas, center, BadgeSize * .25f, 8, stone);
    }
}
