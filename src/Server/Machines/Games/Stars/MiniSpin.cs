namespace Rovav.Server.Machines.Games.Stars;

/// <summary>One spin of a mini game.</summary>
/// <param name="Game">From 1.</param>
/// <param name="Multipliers">One for each reel; it counts only where the reel shows the wild.</param>
public sealed record MiniSpin(int Game, int[] Line, int[] Multipliers, long Coins)
{
    public const int Wild = 1;

    public bool IsJackpot => !Line.AsSpan().ContainsAnyExcept(Wild);

    public string Tier => TierOf(Game);

    public static string TierOf(int game) => $"game_{game}";

    public JsonObject Write(long bet)
    {
        var entry = new JsonObject
        {
            ["game_id"] = Game,
            ["item_list"] = Json.Numbers(Line),
            ["wild_x"] = Json.Numbers(Multipliers),
            ["total_wins"] = Coins,
            ["win_ratio"] = ReplyWriter.Ratio(Coins, bet),
        };
        if (IsJackpot)
        {
            entry["jackpot"] = Tier;
        }
        return entry;
    }
}
