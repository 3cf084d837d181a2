using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Machines;

/// <summary>Where one jackpot stands. The methods arrange several, the greatest first.</summary>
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

    /// <summary>
    /// Four on both sides of a title. The two greatest stand outside and are wider, since their amounts are longer.
    /// </summary>
    /// <param name="middle">The width that stays free for the title.</param>
    public static JackpotPlate[] Around(Spot area, float middle, float gap)
    {
        const float outerShare = .565f;
        float half = (area.Width - middle) / 2;
        float outer = 2 * MathF.Round((half - gap) * outerShare / 2), inner = half - gap - outer;
        float outerX = (area.Width - outer) / 2, innerX = (middle + inner) / 2;
        return
        [
            new("grand", area with { X = area.X - outerX, Width = outer }),
            new("major", area with { X = area.X + outerX, Width = outer }),
            new("minor", area with { X = area.X - innerX, Width = inner }),
            new("mini", area with { X = area.X + innerX, Width = inner }),
        ];
    }

    /// <summary>Four, one below the other, each smaller than the one above.</summary>
    public static JackpotPlate[] Steps(Spot area, float gap) =>
        [.. FourTiers.Zip(Divide(area.Height, gap), (tier, part) =>
            new JackpotPlate(tier, area with
            {
                Y = area.Y + area.Height / 2 - part.Middle,
                Width = area.Width * part.Share,
                Height = part.Length,
            }))];

    /// <summary>Four from left to right, each narrower than the one before.</summary>
    public static JackpotPlate[] Narrowing(Spot area, float gap) =>
        [.. FourTiers.Zip(Divide(area.Width, gap), (tier, part) =>
            new JackpotPlate(tier, area with { X = area.X - area.Width / 2 + part.Middle, Width = part.Length }))];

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

    /// <summary>Four parts of a length, smaller and smaller; their middles are measured from its start.</summary>
    private static IEnumerable<(float Middle, float Length, float Share)> Divide(float length, float gap)
    {
        float[] shares = [1, .935f, .87f, .805f];
        float longest = (length - gap * (shares.Length - 1)) / shares.Sum();
        float start = 0;
        foreach (float share in shares)
        {
            yield return (start + longest * share / 2, longest * share, share);
            start += longest * share + gap;
        }
    }
}
