namespace Rovav.Server.Machines.Games.CountedRespins;

/// <summary>
/// A series with as many respins as symbols started it. A pick of boxes may add a few when they run out, and a full
/// board turns a wheel. The picks and the wheel are drawn here; the client only shows them.
/// </summary>
public class CountedRespinRules(CountedRespinsData machine) : HoldAndSpin(machine)
{
    public const string ExtraFeature = "extra";
    public const string WheelFeature = "wheel";
    public const string WheelJackpotFeature = "wheeljackpot";

    /// <summary>
    /// The client's boxes hold 1 to 3 respins in a series of up to this length, and 2 to 4 in a longer one.
    /// </summary>
    private const int ShortSeries = 7;

    private readonly WeightedTable<int> _extras = new(machine.ExtraRespins);
    private readonly WeightedTable<WheelPrize> _wheel =
        new(machine.Wheel.Select(prize => KeyValuePair.Create(prize, prize.Weight)));

    public static IEnumerable<Wish> Wishes =>
    [
        Wish.Feature(ExtraFeature),
        new(WheelFeature,
            (outcome, _) => outcome.Has(WheelFeature) && !outcome.Has(WheelJackpotFeature)) { IsLucky = true },
        Wish.Feature(WheelJackpotFeature) with { IsLucky = true },
    ];

    protected override SeriesRun Begin(int[][] grid, Round round) => new CountedRun(grid, round);

    protected override int FirstRespins(SeriesRun run)
    {
        var (counted, random) = ((CountedRun)run, run.Round.Random);
        counted.Counted = Math.Max(Data.Trigger, run.Held.Count);
        counted.IsRich = random.NextDouble() < machine.RichShare;
        counted.Extra = _extras.Draw(random);
        if (counted.Extra == 1 && counted.Counted >= ShortSeries)
        {
            counted.Extra++;
        }

        return counted.Counted + counted.Extra;
    }

    protected override int RespinsAfter(SeriesRun run) => run.RespinsLeft - 1;

    protected override double LandingIn(SeriesRun run) =>
        Math.Max(base.LandingIn(run), ((CountedRun)run).IsRich ? machine.RichLanding : 0);

    protected override Series Finish(SeriesRun run)
    {
        var counted = (CountedRun)run;
        var extra = run.Steps.Count - 1 > counted.Counted ? counted.Extra : 0;
        var series = base.Finish(run) with
        {
            Features = extra > 0 ? [ExtraFeature] : [],
            Write = reply => reply["random_spins"] = extra,
        };
        return run.IsFull ? WithWheel(series, run.Round) : series;
    }

    private Series WithWheel(Series series, Round round)
    {
        WheelPrize prize;
        do
        {
            prize = _wheel.Draw(round.Random);
        }
        while (prize.Jackpot is not null && !Jackpots.IsOpen(prize.Jackpot, round.SelectedBet));

        var result = new Action<JsonObject>(reply => reply["wheel_result"] = new JsonObject
        {
            [machine.MultiplierMember] = prize.Multiplier,
            ["jackpot"] = prize.Jackpot ?? "",
        });
        series = series with
        {
            BonusCoins = (series.Coins * prize.Multiplier) - series.JackpotCoins,
            Features = [.. series.Features, WheelFeature],
            Write = series.Write + result,
        };
        return prize.Jackpot is null ? series : series with
        {
            Jackpots = [.. series.Jackpots, Jackpots.Win(prize.Jackpot, round)],
            Features = [.. series.Features, WheelJackpotFeature],
        };
    }
}
