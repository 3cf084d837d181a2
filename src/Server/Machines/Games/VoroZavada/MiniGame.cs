namespace Rovav.Server.Machines.Games.VoroZavada;

/// <summary>
/// Three reels that turn until they win. The client's game ends only with a win, so one always comes.
/// </summary>
internal sealed class MiniGame(MiniPrize[] prizes)
{
    private const int Reels = 3;
    private const int Symbols = 7;
    private const int MostMisses = 3;

    private readonly WeightedTable<MiniPrize> _table = new(
        [.. prizes.Select(prize => KeyValuePair.Create(prize, prize.Weight))]);

    public (JsonObject Reply, long Coins) Play(long bet, Random random)
    {
        var spins = new JsonArray();
        for (var misses = random.Next(MostMisses + 1); misses > 0; misses--)
        {
            spins.Add(new JsonArray(Json.Numbers(DrawLine(null, random)), 0, ""));
        }
        var prize = _table.Draw(random);
        spins.Add(new JsonArray(Json.Numbers(DrawLine(prize, random)), prize.Bets, prize.Line));

        // The client's pay table counts in whole hundredths of the bet.
        var coins = (long)(prize.Bets * 100) * (bet / 100);
        return (new() { ["hit_lines"] = spins, ["total_wins"] = coins }, coins);
    }

    /// <param name="prize">Null for a line that wins nothing.</param>
    private int[] DrawLine(MiniPrize? prize, Random random)
    {
        while (true)
        {
            var line = random.GetItems(prize?.Symbols ?? [.. Enumerable.Range(1, Symbols)], Reels);
            if (prizes.FirstOrDefault(each => line.All(each.Symbols.Contains)) == prize)
            {
                return line;
            }
        }
    }
}
