using Rovav.Server.Accounts;

namespace Rovav.Server.Economy;

/// <summary>Experience, levels and what a level is worth.</summary>
public static class Levels
{
    private const int DollarCoins = 375_000;

    /// <summary>Five of the highest bets that a beginner can place: a level should feel like a win.</summary>
    private const long LeastReward = 100_000;

    /// <summary>What a level gives back of the bets that led to it. The first ones, which cost little, give back more.</summary>
    private const double RewardShare = 0.01;

    /// <summary>From here on a player gains levels for months.</summary>
    private const double EndOfRichLevels = 40;

    /// <summary>VIP points for each new level. Twenty levels lead to the first tier without a purchase.</summary>
    private const int VipPoints = 5;

    /// <summary>The dollars in place of an hour of double experience that the player can't use.</summary>
    public const decimal BoostWorth = .5m;

    /// <summary>However high the bet, a level takes so many spins; only the first two pass faster.</summary>
    private const int FewestSpins = 30;

    private const int FewestOfFirstLevel = 10;

    private const int EndOfFirstLevels = 15;

    /// <summary>Where a daily player is after three weeks, some time after the last new bet.</summary>
    private const double LevelOfGrowth = 900;

    /// <summary>Some thirty to fifty spins a level, at the bets a player of that level plays.</summary>
    public static long ExperienceFor(int level) => 100 * (long)(20 * Math.Pow(level, 1.5));

    /// <summary>
    /// What the next level pays if he goes on with his bet: about a third of it, or more where his bets are low.
    /// </summary>
    public static long NextReward(Player player)
    {
        var gain = Math.Min(player.LastBet / 100, MostExperience(player.Level)) * BoostOf(player);
        var spins = gain == 0 ? 0 : Math.Ceiling((ExperienceFor(player.Level) - player.Experience) / (double)gain);
        return RewardFor(player.Level, player.LevelBets + spins * player.LastBet);
    }

    /// <summary>
    /// Coin prizes grow with the bets on offer, though more slowly. The first levels pass within half an hour, and what was
    /// bought or given there must still be worth something afterwards. The last new bet comes at level 700, so later on
    /// prizes grow with the levels alone.
    /// </summary>
    public static int Inflation(int level) =>
        (int)(Math.Pow(BetTables.HighestUsual(Math.Max(level, EndOfFirstLevels)) / 20_000.0, 0.7)
            * Math.Sqrt(Math.Max(1, level / LevelOfGrowth)));

    /// <summary>
    /// Multiplies what he gets once a day. On the first levels a dollar is worth many bets, so that what is bought keeps its
    /// worth. Who plays little stays there for days, and gifts of that size would pile up.
    /// </summary>
    public static float GiftShare(Player player) => player.Level < EndOfFirstLevels ? .25f : 1;

    /// <summary>The coins that one dollar is worth to the player, worked out as the client does.</summary>
    public static long OneDollar(Player player) =>
        (long)(Vip.CoinFactor(player) * (float)DollarCoins * (float)Inflation(player.Level));

    /// <summary>The coins of a dollar at the player's level, without what his VIP level adds.</summary>
    public static long PlainDollar(Player player) => (long)DollarCoins * Inflation(player.Level);

    /// <summary>Gives the player the coins that so many dollars are worth to him, and returns them.</summary>
    public static long Pay(Player player, double dollars)
    {
        var coins = (long)Math.Round(dollars * OneDollar(player));
        player.Coins += coins;
        return coins;
    }

    /// <summary>
    /// Lets experience count double for so many hours more, and returns the seconds that are left of that.
    /// </summary>
    public static long Boost(Player player, double hours)
    {
        var now = player.Time.BoosterTime;
        player.BoostEnds = (player.BoostEnds > now ? player.BoostEnds : now).AddHours(hours);
        return (long)Math.Ceiling((player.BoostEnds - now).TotalSeconds);
    }

    /// <summary>How many times his experience counts now.</summary>
    public static int BoostOf(Player player) => player.Time.BoosterTime < player.BoostEnds ? 2 : 1;

    public static JsonObject InflationInfo(Player player) => new()
    {
        ["normal_level_inflation"] = Inflation(player.Level),
        ["vip_level_inflation"] = Vip.CoinFactor(player),
        ["base_one_dollar_coins"] = DollarCoins,
        ["shop_one_dollar_coins"] = OneDollar(player),
    };

    public static JsonObject ExperienceInfo(Player player) => new()
    {
        ["level"] = player.Level,
        ["exp"] = player.Experience,
        ["levelup_exp"] = ExperienceFor(player.Level),
    };

    /// <summary>What one spin brings at most, without a boost.</summary>
    public static long MostExperience(int level) =>
        ExperienceFor(level) / Math.Min(FewestSpins, FewestOfFirstLevel * level);

    /// <summary>Adds a bet's experience; pays and describes the levels it brought, or returns null.</summary>
    public static JsonObject? Gain(Player player, long bet, int boost)
    {
        player.Experience += Math.Min(bet / 100, MostExperience(player.Level)) * boost;
        player.LevelBets += bet;
        long rewards = 0;
        var vipPoints = 0;
        while (player.Experience >= ExperienceFor(player.Level))
        {
            player.Experience -= ExperienceFor(player.Level);
            rewards += RewardFor(player.Level, player.LevelBets);
            player.LevelBets = 0;
            vipPoints += VipPoints;
            player.Level++;
        }

        if (rewards == 0)
        {
            return null;
        }

        player.Coins += rewards;
        Vip.Gain(player, vipPoints);
        return new JsonObject
        {
            ["level"] = player.Level,
            ["rewards"] = rewards,
            ["vippoints"] = vipPoints,
            ["vip_level"] = player.VipLevel,
            ["vip_points"] = player.VipPoints,
            ["next_level_up_coins"] = NextReward(player),
            ["lev_inflation"] = Inflation(player.Level),
            ["inflation_info"] = InflationInfo(player),
        };
    }

    private static long RewardFor(int level, double bets) =>
        Math.Max(LeastReward, (long)(bets * RewardShare * Math.Max(1, EndOfRichLevels / level)));
}
