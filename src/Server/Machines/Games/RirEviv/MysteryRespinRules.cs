/*
 * Adds a mystery symbol to the counted respins. Starts counts it towards the trigger, Begin draws
 * one prize for all of its cells, FirstStep turns them into bonus symbols with that prize, and
 * Finish reports it. The prize travels in the run, so the rules themselves hold nothing of a
 * single series.
 */
using Rovav.Server.Machines.Games.CountedRespins;

namespace Rovav.Server.Machines.Games.RirEviv;

/// <summary>
/// Counted respins that mystery symbols help to start. From the first respin on they are bonus symbols.
/// </summary>
public sealed class MysteryRespinRules(RirEvivData machine) : CountedRespinRules(machine)
{
    public const string MysteryFeature = "mystery";
    public const string MysteryJackpotFeature = "mysteryjackpot";

    private readonly PrizeTable _mysteries = new(machine.MysteryValues, machine.MysteryJackpots);
    private readonly int _mystery = machine.Mystery;

    /// <summary>
    /// With a trigger of 6, four bonus and two mystery symbols are enough.
    /// </summary>
    public override bool Starts(int[][] grid, Round round) => grid.CountOf(Data.Bonus, _mystery) >= Data.Trigger;

    /// <summary>
    /// Column and row are 0 here only until FirstStep gives each mystery cell a copy of the prize
    /// with its own place.
    /// </summary>
    protected override SeriesRun Begin(int[][] grid, Round round) => new MysteryRun(grid, round)
    {
        Prize = grid.CountOf(_mystery) > 0 ? DrawPrize(_mysteries, 0, 0, round) : null,
    };

    protected override SeriesStep FirstStep(SeriesRun run)
    {
        var step = base.FirstStep(run);
        if (((MysteryRun)run).Prize is not { } prize)
        {
            return step;
        }

        var revealed = run.Grid.Cells(symbol => symbol == _mystery)
            .Select(cell => prize with { Column = cell.Column, Row = cell.Row });
        return new(run.Grid.Map((_, _, symbol) => symbol == _mystery ? Data.Bonus : symbol),
            [.. step.Landed, .. revealed]);
    }

    protected override Series Finish(SeriesRun run)
    {
        var series = base.Finish(run);
        if (((MysteryRun)run).Prize is not { } prize)
        {
            return series;
        }

        // A mystery jackpot carries both features, so whoever looks for a plain mystery prize must
        // rule out the second.
        string[] features = prize.Jackpot is null ? [MysteryFeature] : [MysteryFeature, MysteryJackpotFeature];
        return series with
        {
            Features = [.. series.Features, .. features],
            Write = series.Write
                + (reply => reply["mystery_bonus"] = new JsonArray(prize.Jackpot ?? "TB", prize.Coins / run.Round.Bet)),
        };
    }

    /// <summary>
    /// FirstStep and Finish cast their run to this type, which holds because Begin creates no
    /// other.
    /// </summary>
    private sealed class MysteryRun(int[][] grid, Round round) : CountedRun(grid, round)
    {
        /// <summary>What every mystery symbol turns into; null when there is none.</summary>
        public BonusSymbol? Prize { get; init; }
    }
}
