namespace Rovav.Server.Machines.Games.Zevi;

/// <summary>Hold and spin with two more kinds of bonus symbols, whose prizes are richer and shown later.</summary>
public sealed class ZeviSeries(ZeviData machine) : HoldAndSpin(machine)
{
    public const string Lightning = "lightning";
    public const string Roller = "roller";

    private const string LightningKind = "LK";
    private const string RollerKind = "WB";

    /// <summary>
    /// Enough for a grid full of lightning, and always the same, so that the length gives nothing away.
    /// </summary>
    private const int QueueLength = 20;

    private readonly PrizeTable _lightning = new(machine.Lightning.Values, machine.Lightning.Jackpots);
    private readonly PrizeTable _roller = new(machine.Roller.Values, machine.Roller.Jackpots);

    protected override BonusSymbol DrawPrize(int column, int row, Round round)
    {
        var kind = round.Random.NextDouble();
        return kind < machine.Lightning.Share ? DrawPrize(_lightning, column, row, round) with { Kind = LightningKind }
            : kind < machine.Lightning.Share + machine.Roller.Share
                ? DrawPrize(_roller, column, row, round) with { Kind = RollerKind }
            : base.DrawPrize(column, row, round);
    }

    /// <summary>
    /// The queue is what the lightning symbols have drawn, in their order, and then what others would have.
    /// </summary>
    protected override Series Finish(SeriesRun run)
    {
        List<BonusSymbol> queue = [.. run.Held.Where(bonus => bonus.Kind == LightningKind)];
        List<string> features = queue.Count > 0 ? [Lightning] : [];
        if (run.Held.Any(bonus => bonus.Kind == RollerKind))
        {
            features.Add(Roller);
        }
        while (queue.Count < QueueLength)
        {
            queue.Add(DrawPrize(_lightning, 0, 0, run.Round));
        }
        return base.Finish(run) with
        {
            Features = features,
            Write = reply =>
                reply["lightning_list"] = Json.List(queue, prize => prize.Jackpot ?? prize.Coins.ToString()),
        };
    }
}
