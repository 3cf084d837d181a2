namespace Rovav.Server.Machines.Games.ZedaZazovar;

/// <summary>
/// Hold and spin whose symbols may also show performers. Their games are played in the order in which the client
/// collects the symbols, column by column from the top.
/// </summary>
internal sealed class RevueSeries(ZedaZazovarData machine, Performers performers, ReplyWriter writer)
    : HoldAndSpin(machine)
{
    /// <summary>What the reply calls a symbol that is worth neither coins nor a jackpot.</summary>
    private const string FigureKind = "FG";

    private readonly WeightedTable<string?> _figures = new(
    [
        .. machine.Performers.Select(performer => KeyValuePair.Create((string?)performer.Key, performer.Value)),
        KeyValuePair.Create((string?)null, machine.Series!.Values.Values.Sum() + machine.Series.Jackpots.Values.Sum()),
    ]);

    /// <summary>An entry of <c>bonus_features</c>, which names whatever isn't coins.</summary>
    public static JsonNode Write(BonusSymbol bonus) => bonus.Kind is { } performer
        ? new JsonArray(bonus.Column, bonus.Row, FigureKind, performer)
        : ReplyWriter.Bonus(bonus);

    protected override BonusSymbol DrawPrize(int column, int row, Round round) =>
        _figures.Draw(round.Random) is { } performer
            ? new(column, row, 0) { Kind = performer }
            : base.DrawPrize(column, row, round);

    protected override SeriesStep FirstStep(SeriesRun run) => Told(base.FirstStep(run));

    protected override SeriesStep Respin(SeriesRun run) => Told(base.Respin(run));

    /// <summary>The last cells are hard to fill, since that wins the grand.</summary>
    protected override double LandingIn(SeriesRun run) =>
        run.Round.Wish?.IsLucky != true && run.Grid.Sum(column => column.Length) - run.Held.Count <= machine.LastCells
            ? machine.LastLanding
            : base.LandingIn(run);

    protected override Series Finish(SeriesRun run)
    {
        var games = run.Held.Where(bonus => bonus.Kind is not null)
            .OrderBy(bonus => (bonus.Column, bonus.Row))
            .Select(bonus => (Performer: bonus.Kind!, Game: performers.Play(bonus.Kind!, run.Round)))
            .ToList();
        var series = base.Finish(run);
        return series with
        {
            BonusCoins = series.BonusCoins + games.Sum(each => each.Game.Coins),
            Features = [.. games.Select(each => each.Performer)],
            Write = reply => reply["figure_list"] = Json.List(games, each => each.Game.Write(writer, run.Round.Bet)),
        };
    }

    private static SeriesStep Told(SeriesStep step) => step with
    {
        Write = result =>
        {
            if (step.Landed.Count > 0)
            {
                result["bonus_features"] = Json.List(step.Landed, Write);
            }
        },
    };
}
