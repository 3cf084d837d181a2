/*
 * Registers a badge and a title picture for each tier, under the keys that VipTiers.Badge and
 * VipTiers.Title build again for other templates.
 */
namespace Rovav.Content.Packages.GameBase;

/// <summary>Badges and names of the VIP tiers.</summary>
internal sealed class Vip() : Package("GameBase")
{
    /// <summary>
    /// VipTiers.Badge repeats this size as a literal, so change both together.
    /// </summary>
    private const float BadgeSize = 110;

    protected override void Build()
    {
        foreach (var tier in VipTiers.All)
        {
            Sprite("publicbase__texture__vip_icon__" + tier.Name, BadgeSize, BadgeSize,
                canvas => tier.DrawBadge(canvas, BadgeSize));
            Sprite("publicbase__texture__vip_label__" + tier.Name, 300, 60,
                canvas => tier.DrawTitle(canvas, new SKRect(14, 12, 286, 46)));
        }
    }
}
