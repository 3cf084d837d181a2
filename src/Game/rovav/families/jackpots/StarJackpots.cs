using System.Text.Json.Nodes;

namespace VELKRovav;

/// <summary>
/// The ten jackpots of a machine with stars: "super_5" to "super_9" for so many jackpot symbols, and "classic_1" to
/// "classic_5" for its mini games. Their base amounts come with the entry.
/// </summary>
public abstract class StarJackpots : SpinJackpots<StarJackpotType>
{
    public const int Steps = 5;
    public const int LeastSymbols = 5;

    /// <summary>
    /// The multiples of the bet that a locked jackpot is worth. They also stand in where the entry tells none.
    /// </summary>
    private static readonly int[] FlatMultiples = [10, 25, 50, 100, 5000, 10, 50, 100, 500, 1000];

    /// <summary>Follows the server's growth. A visit builds them once, so that later spins aren't forgotten.</summary>
    /// <param name="rates">Of growth, in the order of the names above.</param>
    /// <param name="opensAt">The lowest bet for each of the five steps of both ladders; none where nothing is
    /// locked.</param>
    protected StarJackpots(string keyPrefix, int[] rates, long[]? opensAt = null)
        : base(keyPrefix, BuildTiers(rates, opensAt)) =>
        FollowServer(ThemeSession.Instance.EnterThemeData, ThemeSession.Instance.AllBets);

    /// <summary>The jackpot of so many symbols; more than nine win the highest.</summary>
    public static StarJackpotType Super(int symbols) =>
        Enum.Parse<StarJackpotType>($"super_{Math.Clamp(symbols, LeastSymbols, LeastSymbols + Steps - 1)}");

    /// <param name="game">From 0.</param>
    public static StarJackpotType Classic(int game) => Enum.Parse<StarJackpotType>($"classic_{game + 1}");

    /// <summary>The mini game, from 0, whose jackpot a reply names. Any unknown name stands for the last.</summary>
    public static int GameOf(string jackpot) =>
        jackpot is ['g', 'a', 'm', 'e', '_', >= '1' and <= '4' and var digit] ? digit - '1' : Steps - 1;

    public override JsonNode GetInfo(long totalBets)
    {
        var info = new JsonObject();
        for (int step = 0; step < Steps; step++)
        {
            info[$"rapid_fire_{LeastSymbols + step}"] = GetRequestValue(Super(LeastSymbols + step), totalBets);
        }
        for (int game = 0; game < Steps; game++)
        {
            info[$"game_{game + 1}"] = GetRequestValue(Classic(game), totalBets);
        }
        return info;
    }

    private static SpinJackpotTier<StarJackpotType>[] BuildTiers(int[] rates, long[]? opensAt) =>
    [
        .. FlatMultiples.Select((flat, index) =>
        {
            int step = index % Steps;
            // The first two amounts of the jackpot symbols are those of three and four, which don't grow.
            var (type, ladder, place) = index < Steps
                ? (Super(LeastSymbols + step), "jackpot_info", step + 2)
                : (Classic(step), "classic_info", step);
            var minimums =
                JsonUtil.GetJsonData(JsonUtil.GetJsonData(ThemeSession.Instance.EnterThemeData, ladder), "jp_min");
            int multiple =
                (minimums as JsonArray)?.ElementAtOrDefault(place) is { } told ? JsonUtil.ParseInt(told, flat) : flat;
            return new SpinJackpotTier<StarJackpotType>(
                type, multiple, rates[index]) { OpensAt = opensAt?[step] ?? 0, LockedMultiple = flat };
        }),
    ];
}
