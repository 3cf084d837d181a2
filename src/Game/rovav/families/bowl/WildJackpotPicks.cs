namespace VELKRovav;

/// <summary>
/// The tiers that a pick of coins reveals. The server has named the winner before the first coin is turned.
/// </summary>
public static class WildJackpotPicks
{
    private const int Fewest = 5;
    private const int Most = 9;

    /// <summary>The smallest first.</summary>
    public static IReadOnlyList<JackpotType> Plain { get; } =
        [JackpotType.MINI, JackpotType.MINOR, JackpotType.MAJOR, JackpotType.GRAND];

    /// <summary>What each of the plain tiers is upgraded to.</summary>
    public static IReadOnlyList<JackpotType> Gold { get; } =
        [JackpotType.GOLDMINI, JackpotType.GOLDMINOR, JackpotType.GOLDMAJOR, JackpotType.EXPENSIVE];

    public static bool IsGold(JackpotType type) => Gold.Contains(type);

    /// <summary>From 0 for the mini to 3 for the grand, gold or plain; 0 for any other tier too.</summary>
    public static int RankOf(JackpotType type) => Math.Max(0, FamilyOf(type).ToList().IndexOf(type));

    /// <summary>Five to nine tiers. Only the won one comes three times, and the third time is the last pick.</summary>
    public static List<JackpotType> Draw(JackpotType won)
    {
        int count = Chance.Next(Fewest, Most + 1);
        var family = FamilyOf(won);
        List<JackpotType> picks = [won, won];
        while (picks.Count < count - 1)
        {
            var tier = family[Chance.NextSingle() switch
            {
                < .1f => 3,
                < .3f => 2,
                < .6f => 1,
                _ => 0,
            }];
            if (picks.Count(pick => pick == tier) < 2)
            {
                picks.Add(tier);
            }
        }
        return [.. picks.OrderBy(_ => Chance.NextSingle()), won];
    }

    private static IReadOnlyList<JackpotType> FamilyOf(JackpotType type) => IsGold(type) ? Gold : Plain;
}
