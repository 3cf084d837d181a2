/*
 * Builds reply JSON from free games, jackpot limits and spin outcomes, without keeping any state.
 * Spin writes the triggering screen first and returns it as it is, or hands it to Series, which
 * makes it the first entry of spin_list. The machine's framework decides whether a version is
 * written and which object carries the wins of a series.
 */
using System.Text.Json.Nodes;

namespace Rovav.Server.Machines;

/// <summary>Writes outcomes and books as the members the client reads.</summary>
public static class ReplyWriter
{
    /// <summary>
    /// Extra is cloned because a JSON node can have only one parent, and the game keeps its own.
    /// </summary>
    public static JsonNode FreeGame(FreeGame game) => new JsonObject
    {
        ["id"] = game.Id,
        ["free_spin_count"] = game.Count,
        ["free_spin_left"] = game.Left,
        ["choose_free_spin"] = game.Choices,
        ["total_bets"] = game.Bet,
        ["total_wins"] = game.Wins,
        ["extra_data"] = game.Extra?.DeepClone(),
    };

    public static JsonObject Jackpots(JackpotData jackpots) => new()
    {
        ["jp_min"] = Numbers(jackpots.Min),
        ["jp_max"] = Numbers(jackpots.Max),
    };

    /// <summary>The data of <c>rovav_spin</c>: one result, or a whole series around it.</summary>
    public static JsonObject Spin(
        MachineData machine, LinePays pays, Outcome outcome, long bet, int freeSpinId, int seriesId)
    {
        var result = Result(pays, outcome, bet, freeSpinId);
        // Set before the series is built, so the first element of a V1 series carries the version
        // as well as the outer result.
        if (machine.Framework == Framework.V1)
        {
            result["api_version"] = 0;
        }

        return outcome.Series is null ? result : Series(machine, result, outcome.Series, bet, seriesId);
    }

    private static JsonObject Result(LinePays pays, Outcome outcome, long bet, int freeSpinId)
    {
        var result = new JsonObject { ["item_list"] = Grid(outcome.Grid) };
        if (outcome.Coins > 0)
        {
            result["total_wins"] = outcome.Coins;
            result["win_ratio"] = Ratio(outcome.Coins, bet);
        }

        if (outcome.Lines.Count > 0)
        {
            result["hit_line_wins"] = outcome.LineCoins;
            // Each entry has five numbers, of which the last is 0 for every win.
            result["hit_lines"] = new JsonArray(
                [.. outcome.Lines.Select(win => Numbers(win.Line, win.Symbol, win.Length, win.Reward, 0))]);
            if (pays.WildsInLines(outcome.Grid, outcome.Lines) is { Count: > 0 } wilds)
            {
                result["wild_in_line"] = new JsonArray(
                    [.. wilds.Select(line => new JsonArray([.. line.Select(cell => Numbers(cell.Column, cell.Row))]))]);
            }
        }

        if (outcome.ScatterCoins > 0)
        {
            result["scatter_wins"] = outcome.ScatterCoins;
            result["scatter_count"] = outcome.Scatters;
        }

        if (freeSpinId != 0)
        {
            result["free_spin_id"] = freeSpinId;
        }

        // The client opens a free game for every count it reads, so counts stand only where they were won.
        if (outcome.FreeSpins > 0)
        {
            result["free_spin_count"] = outcome.FreeSpins;
        }

        if (outcome.Choices > 0)
        {
            result["choose_free_spin"] = outcome.Choices;
        }

        // Comes last, so an extra value replaces a common member of the same name. No extras count
        // as an empty list, and values are cloned so that the outcome keeps its own nodes.
        foreach (var (name, value) in outcome.Extra ?? [])
        {
            result[name] = value?.DeepClone();
        }

        return result;
    }

    private static JsonObject Series(MachineData machine, JsonObject first, Series series, long bet, int seriesId)
    {
        // The triggering screen is step 0, so three steps make two respins and respin_left runs 2,
        // 1, 0.
        var respins = series.Steps.Count - 1;
        var list = new JsonArray();
        for (var index = 0; index <= respins; index++)
        {
            var step = series.Steps[index];
            // Step 0 reuses the finished result with its wins; later steps start with nothing but
            // their grid.
            var element = index == 0 ? first : new JsonObject { ["item_list"] = Grid(step.Grid) };
            element["respin_left"] = respins - index;
            if (step.Landed.Count > 0)
            {
                element["bonus_features"] = new JsonArray([.. step.Landed.Select(Bonus)]);
            }

            list.Add(element);
        }

        // Built once and attached in just one of the branches below, since a node that already has
        // a parent can't be added elsewhere.
        var jackpots = new JsonArray(
            [.. series.Jackpots.Select(win => new JsonObject { ["jackpot_type"] = win.Tier, ["jackpot_coins"] = win.Coins })]);
        var result = new JsonObject
        {
            ["respin_id"] = seriesId,
            ["respin_count"] = respins,
            ["total_wins"] = series.Coins,
            ["spin_list"] = list,
        };

        if (machine.Framework == Framework.V1)
        {
            // These clients take a series' wins from its results, the jackpots apart from the rest.
            var last = list[^1]!;
            // Later elements have no total_wins, which reads as null and counts as 0. Only when
            // the series has a single step is the last element also the first; its own 500 and a
            // bonus of 2000 then make 2500.
            var coins = series.BonusCoins + ((long?)last["total_wins"] ?? 0);
            last["total_wins"] = coins;
            last["win_ratio"] = Ratio(coins, bet);
            last["jackpot_list"] = jackpots;
            result["api_version"] = 0;
        }
        else
        {
            result["jackpot_list"] = jackpots;
        }

        return result;
    }

    /// <summary>
    /// The fourth element is text in either case: the tier's name or the coins as digits.
    /// </summary>
    private static JsonNode Bonus(BonusSymbol bonus) => new JsonArray(
        bonus.Column,
        bonus.Row,
        bonus.Jackpot is null ? "TB" : "JP",
        bonus.Jackpot ?? bonus.Coins.ToString());

    private static JsonArray Grid(int[][] grid) => new([.. grid.Select(column => Numbers(column))]);

    private static JsonArray Numbers(params int[] numbers) => new([.. numbers.Select(number => (JsonNode)number)]);

    /// <summary>
    /// The cast comes before the division, which would otherwise drop the fraction: 250 coins at a
    /// bet of 1000 give 0.25, not 0.
    /// </summary>
    private static double Ratio(long coins, long bet) => Math.Round((double)coins / bet, 4);
}
