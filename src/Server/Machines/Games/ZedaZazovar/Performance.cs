namespace Rovav.Server.Machines.Games.ZedaZazovar;

/// <summary>One performer's game, spin by spin.</summary>
internal sealed record Performance(IReadOnlyList<Outcome> Spins)
{
    public long Coins { get; } = Spins.Sum(spin => spin.Coins);

    /// <summary>An entry of <c>figure_list</c>.</summary>
    public JsonObject Write(ReplyWriter writer, long bet) => new()
    {
        ["total_wins"] = Coins,
        ["spin_list"] = Json.List(Spins, spin =>
        {
            var result = writer.Result(spin, bet);

            // The client takes the total of the whole game for a last spin that tells none.
            result.TryAdd("total_wins", 0);
            result.TryAdd("win_ratio", 0);
            result.TryAdd("hit_lines", new JsonArray());
            return result;
        }),
    };
}
