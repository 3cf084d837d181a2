using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Machines;

/// <summary>Where one jackpot stands. The methods arrange any tiers, the greatest first.</summary>
/// <param name="Tier">The name of the text that the game writes the amount into, such as "grand".</param>
public sealed record JackpotPlate(string Tier, Spot Spot)
{
    public static readonly string[] FourTiers = ["grand", "major", "minor", "mini"];

    public string Word { get; init; } = Tier.ToUpperInvariant();

    public Material Color { get; init; } = ColorOf(Tier);

    /// <summary>The same in every machine, so that players know a tier by its colour.</summary>
    public static Material ColorOf(string tier) => tier switch
    {
        "grand" => Material.Ruby,
        "major" => Material.Violet,
        "minor" => Material.Sapphire,
        "mini" => Material.Emerald,
        "mega" => Material.Rose,
        "maxi" => Material.Aqua,
        _ => Material.Amber,
    };

    /// <summary>One below the other, filling an area.</summary>
    public static JackpotPlate[] Column(Spot area, float gap, params IReadOnlyList<string> tiers)
    {
        float step = (area.Height + gap) / tiers.Count;
        return [.. tiers.Select((tier, index) => new JackpotPlate(
            tier, area with { Y = area.Y - (index - (tiers.Count - 1) / 2f) * step, Height = step - gap }))];
    }

    /// <summary>From left to right, filling an area.</summary>
    public static JackpotPlate[] Row(Spot area, float gap, params IReadOnlyList<string> tiers)
    {
        float step = (area.Width + gap) / tiers.Count;
        return [.. tiers.Select((tier, index) => new JackpotPlate(
            tier, area with { X = area.X + (index - (tiers.Count - 1) / 2f) * step, Width = step - gap }))];
    }

    /// <summary>
    /// In rows of two that leave the middle free for a title or a character; an odd one stands alone on top.
    /// </summary>
    /// <param name="middle">The width that stays free.</param>
    public static JackpotPlate[] Pairs(Spot area, float middle, float gap, params IReadOnlyList<string> tiers)
    {
        int alone = tiers.Count % 2;
        var rows = Column(area, gap, [.. tiers.Where((_, index) => index < alone || index % 2 == alone)]);
        return [.. rows.SelectMany((row, index) => index < alone
            ? [row with { Spot = row.Spot with { Width = area.Width * .56f } }]
            : Row(row.Spot, middle, row.Tier, tiers[2 * index + 1 - alone]))];
    }
}
