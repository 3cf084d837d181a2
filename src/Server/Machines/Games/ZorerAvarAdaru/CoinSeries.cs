namespace Rovav.Server.Machines.Games.ZorerAvarAdaru;

/// <summary>
/// Six respins. A gold coin is worth all the coins that started the series, a green one all that lie there when its
/// turn comes. Within a respin the gold ones come first.
/// </summary>
/// <param name="win">What a jackpot pays.</param>
public sealed class CoinSeries(ZorerAvarAdaruData data, Func<string, Round, JackpotWin> win) : HoldAndSpin(data)
{
    public const string Green = "green";
    public const string Extra = "extra";

    private const string RedCoin = "RED";
    private const string GoldCoin = "GOLD";
    private const string GreenCoin = "GREEN";

    private readonly Dictionary<long, WeightedTable<int>> _values =
        data.Levels.ToDictionary(level => level.From, level => new WeightedTable<int>(level.Values));

    public override bool Starts(int[][] grid, Round round) => round.Game is null && base.Starts(grid, round);

    protected override SeriesRun Begin(int[][] grid, Round round) => new CoinRun(grid, round);

    protected override SeriesStep Respin(SeriesRun run)
    {
        var step = Spin(run);
        var (random, landed) = (run.Round.Random, new List<BonusSymbol>());
        var (first, all) = (run.Steps[0].Landed.Sum(coin => coin.Coins), run.Held.Sum(coin => coin.Coins));
        var greens = step.Landed.ToLookup(_ => random.NextDouble() < data.GreenShare);
        foreach (var coin in greens[false])
        {
            landed.Add(coin with { Coins = first, Kind = GoldCoin });
            all += first;
        }

        foreach (var coin in greens[true])
        {
            landed.Add(coin with { Coins = all, Kind = GreenCoin });
            all *= 2;
        }

        // A full grid ends the series, so it needs no further respin.
        step = step with { Landed = landed };
        return IsFull(step) || random.NextDouble() >= data.OneMoreChance ? step : AddRespin((CoinRun)run, step);
    }

    protected override int RespinsAfter(SeriesRun run) =>
        Data.Respins + ((CoinRun)run).MoreRespins - (run.Steps.Count - 1);

    protected override BonusSymbol DrawPrize(int column, int row, Round round)
    {
        var multiple = _values[data.LevelOf(round.SelectedBet).From].Draw(round.Random);
        return new(column, row, (long)Math.Round((decimal)round.Bet / data.LineBets * multiple)) { Kind = RedCoin };
    }

    protected override Series Finish(SeriesRun run)
    {
        List<string> features = [];
        if (run.Held.Any(coin => coin.Kind == GreenCoin))
        {
            features.Add(Green);
        }

        if (((CoinRun)run).MoreRespins > 0)
        {
            features.Add(Extra);
        }

        return new(
            run.Steps,
            run.Held.Sum(coin => coin.Coins),
            run.IsFull ? [win(data.LevelOf(run.Round.SelectedBet).FullBoard, run.Round)] : []) { Features = features };
    }

    /// <summary>
    /// The last coin that fills the grid mostly stays away, since the jackpot is much more than the coins.
    /// </summary>
    private SeriesStep Spin(SeriesRun run)
    {
        var step = base.Respin(run);
        while (IsFull(step) && run.Round.Wish?.IsLucky != true && run.Round.Random.NextDouble() >= data.FullBoardShare)
        {
            step = base.Respin(run);
        }

        return step;
    }

    private bool IsFull(SeriesStep step) => step.Grid.All(column => column.All(symbol => symbol == Data.Bonus));

    /// <summary>Any cell that has turned may tell it, also one with a new coin.</summary>
    private SeriesStep AddRespin(CoinRun run, SeriesStep step)
    {
        var turned = run.Grid.Cells(symbol => symbol != Data.Bonus).ToArray();
        var (column, row) = turned[run.Round.Random.Next(turned.Length)];
        run.MoreRespins++;
        return step with { Write = result => result["one_more"] = Json.Numbers(column, row) };
    }
}
