using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Machines;

/// <summary>What the moment of a jackpot calls it, and how great it is.</summary>
/// <param name="Tier">The client's name for it.</param>
public sealed record JackpotTitle(string Tier)
{
    /// <summary>What the player reads.</summary>
    public string Word { get; init; } = Tier.ToUpperInvariant();

    /// <summary>As large as the first one and below it, where others say "JACKPOT".</summary>
    public string? SecondWord { get; init; }

    /// <summary>What an upright machine shows above it, larger than above its other jackpots.</summary>
    public Motif? Emblem { get; init; }

    /// <summary>
    /// What is celebrated in the same size: "mini", "minor", "major" or "grand", or "rung" for one below the top of a ladder.
    /// </summary>
    public string Like { get; init; } = Tier;

    /// <summary>Tiers with a name of their own stand between the minor and the grand one.</summary>
    internal JackpotRank Rank => Enum.TryParse(Like, ignoreCase: true, out JackpotRank rank) ? rank : JackpotRank.Major;

    public Material Color { get => field ?? JackpotPlate.ColorOf(Like); init; }

    /// <summary>The jackpots for five to nine symbols on the reels.</summary>
    /// <param name="tier">What stands before the number in the client's name.</param>
    public static IEnumerable<JackpotTitle> Ladder(string tier, string symbols) =>
        Ladder(5, count => new JackpotTitle($"{tier}{count}") { Word = $"{count} {symbols}" });

    /// <summary>Five jackpots, each with the colour of its rung. The last one is like a grand.</summary>
    public static IEnumerable<JackpotTitle> Ladder(int first, Func<int, JackpotTitle> name)
    {
        string[] colors = ["mini", "minor", "major", "mega", "grand"];
        return colors.Select((color, rung) => name(first + rung) with
        {
            Like = color == "grand" ? color : "rung",
            Color = JackpotPlate.ColorOf(color),
        });
    }
}
