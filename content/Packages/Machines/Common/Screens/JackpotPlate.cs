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

    /// <summary>
    /// One below the other, each smaller than the one above: the greatest jackpot has the longest amount, which would
    /// else have the lowest digits.
    /// </summary>
    public static JackpotPlate[] Steps(Spot area, float gap, params IReadOnlyList<string> tiers) =>
        [.. tiers.Zip(Divide(area.Height, gap, gap, tiers.Count), (tier, part) => new JackpotPlate(
            tier, area with
            {
                Y = area.Y + area.Height / 2 - part.Middle,
                Width = area.Width * part.Share,
                Height = part.Length,
            }))];

    /// <summary>From left to right, each narrower than the one before, as in <see cref="Steps"/>.</summary>
    /// <param name="middle">The width that stays free between both halves, such as for a title.</param>
    public static JackpotPlate[] Around(Spot area, float middle, float gap, params IReadOnlyList<string> tiers) =>
        [.. tiers.Zip(Divide(area.Width, middle, gap, tiers.Count), (tier, part) => new JackpotPlate(
            tier, area with { X = area.X - area.Width / 2 + part.Middle, Width = part.Length }))];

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

    /// <summary>Parts of a length that get smaller and smaller; their middles are measured from its start.</summary>
    private static IEnumerable<(float Middle, float Length, float Share)> Divide(
        float length, float middleGap, float gap, int count)
    {
        float[] shares = [.. Enumerable.Range(0, count).Select(index => 1 - .065f * index)];
        float longest = (length - middleGap - gap * (count - 2)) / shares.Sum();
        float start = 0;
        foreach (var (index, share) in shares.Index())
        {
            yield return (start + longest * share / 2, longest * share, share);
            start += longest * share + (index == count / 2 - 1 ? middleGap : gap);
        }
    }
}
