namespace Rovav.Content.Packages.Machines.Stars;

/// <summary>What the ten jackpots of a machine with stars are called when they are won.</summary>
internal static class StarJackpots
{
    /// <param name="symbols">What the machine's jackpot symbols show.</param>
    /// <param name="stars">What the wild of each mini game multiplies by.</param>
    public static IEnumerable<JackpotTitle> Names(string symbols, string[] stars) =>
    [
        .. JackpotTitle.Ladder("super_", symbols),
        .. JackpotTitle.Ladder(1, game => new JackpotTitle($"classic_{game}")
        {
            Word = $"{stars[game - 1].ToUpperInvariant()} STAR",
        }),
    ];
}
