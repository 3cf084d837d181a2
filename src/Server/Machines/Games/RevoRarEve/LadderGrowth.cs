namespace Rovav.Server.Machines.Games.RevoRarEve;

/// <summary>The server's own count of what the jackpots have grown by. There is one amount for all bets.</summary>
public sealed record LadderGrowth
{
    /// <summary>For each rung, the coins that all spins so far have added.</summary>
    public IReadOnlyDictionary<int, long> Added { get; init; } = new Dictionary<int, long>();

    /// <summary>For a jackpot such as "fire_7", where <see cref="Added"/> stood when it was last won.</summary>
    public IReadOnlyDictionary<string, long> WonAt { get; init; } = new Dictionary<string, long>();

    public long Of(string ladder, int count) =>
        Added.GetValueOrDefault(count) - WonAt.GetValueOrDefault($"{ladder}_{count}");

    /// <summary>Tells the client, which may have missed that a jackpot was won.</summary>
    public void Write(JsonObject reply, RevoRarEveData data) => reply["jackpot_growth"] = new JsonObject(
        data.Ladders.Keys.Select(ladder => KeyValuePair.Create(ladder, (JsonNode?)Json.List(
            data.Rungs.Keys.Where(count => count >= RevoRarEveMachine.LowestJackpot).Order(),
            count => Of(ladder, count)))));

    /// <summary>The growth after one more spin.</summary>
    public LadderGrowth Grown(Dictionary<int, Rung> rungs, long bet) => this with
    {
        Added = rungs.ToDictionary(
            rung => rung.Key, rung => Added.GetValueOrDefault(rung.Key) + rung.Value.GrowthAt(bet)),
    };

    public LadderGrowth Won(string ladder, int count) => this with
    {
        WonAt = new Dictionary<string, long>(WonAt) { [$"{ladder}_{count}"] = Added.GetValueOrDefault(count) },
    };
}
