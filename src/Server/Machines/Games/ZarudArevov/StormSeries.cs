namespace Rovav.Server.Machines.Games.ZarudArevov;

/// <summary>
/// A series whose cells the client chooses. The server plays it on a grid that nobody sees, where the last column
/// stands for the three cells that the player marks, and sends only the values.
/// </summary>
public sealed class StormSeries(ZarudArevovData machine) : HoldAndSpin(machine)
{
    private const int Columns = 5;
    private const int Rows = 3;

    /// <summary>Tells only the symbols that are new in a result: each as its undoubled coins and its factor.</summary>
    public static void Write(IReadOnlyList<BonusSymbol> landed, JsonObject result)
    {
        result["bonus_count"] = landed.Count;
        result["double_count"] = landed.Count(IsMarked);
        result["bonus_features"] = Json.List(landed, bonus => new JsonArray(bonus.Coins, IsMarked(bonus) ? 2 : 1));
    }

    /// <summary>The unseen grid of a spin. It fills from the left, so no symbol is on a marked cell yet.</summary>
    public int[][] Deal(int bonuses) =>
        [.. Enumerable.Range(0, Columns * Rows).Select(cell => cell < bonuses ? Data.Bonus : -1).Chunk(Rows)];

    protected override Series Finish(SeriesRun run)
    {
        var marked = run.Held.Where(IsMarked).ToList();
        var isAllDoubled = marked.Count == Rows;
        var coins = run.Held.Concat(isAllDoubled ? run.Held : marked).Sum(bonus => bonus.Coins);
        JackpotWin[] jackpots = machine.JackpotsByCount.TryGetValue(run.Held.Count, out var tier)
            ? [Jackpots.Win(tier, run.Round)]
            : [];
        return new([.. run.Steps.Select(step => Disguise(step, run.Round.Random))], coins, jackpots)
        {
            Features = isAllDoubled ? ["alldouble"] : marked.Count > 0 ? ["double"] : [],
        };
    }

    private static bool IsMarked(BonusSymbol bonus) => bonus.Column == Columns - 1;

    /// <summary>The client lays the bonus symbols over ordinary ones.</summary>
    private SeriesStep Disguise(SeriesStep step, Random random) => step with
    {
        Grid = step.Grid.Map((_, _, _) => Filler(random)),
        Write = result => Write(step.Landed, result),
    };
}
