using System.Text.Json.Nodes;

namespace Rovav.Server.Machines;

/// <summary>Writes outcomes and books as the members the client reads.</summary>
public static class ReplyWriter
{
    /// <summary>The data of <c>rovav_enter_theme</c>.</summary>
    public static JsonObject Enter(MachineData machine, MachineState state)
    {
        var data = new JsonObject
        {
            ["theme_name"] = machine.Name,
            ["free_spin_info"] = new JsonArray([.. state.FreeGames.Select(FreeGame)]),
        };
        if (machine.Series is not null)
        {
            data["jackpot_info"] = new JsonObject
            {
                ["jp_min"] = Numbers(machine.Jackpots.Min),
                ["jp_max"] = Numbers(machine.Jackpots.Max),
            };
        }

        return data;
    }

    private static JsonNode FreeGame(FreeGame game) => new JsonObject
    {
        ["id"] = game.Id,
        ["free_spin_count"] = game.Count,
        ["free_spin_left"] = game.Left,
        ["choose_free_spin"] = game.Choices,
        ["total_bets"] = game.Bet,
        ["total_wins"] = game.Wins,
        ["extra_data"] = game.Extra?.DeepClone(),
    };

    /// <summary>The data of <c>rovav_spin</c>: one result, or a whole series around it.</summary>
    public static JsonObject Spin(MachineData machine, LinePays pays, PlayedSpin spin)
    {
        var result = Result(pays, spin.Outcome, spin.Bet, spin.FreeSpinId);
        var reply = spin.Outcome.Series is { } series ? Series(machine, result, series, spin) : result;
        if (machine.Framework == Framework.V1)
        {
            reply["api_version"] = 0;
        }

        return reply;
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

        foreach (var (name, value) in outcome.Extra ?? [])
        {
            result[name] = value?.DeepClone();
        }

        return result;
    }

    private static JsonObject Series(MachineData machine, JsonObject first, Series series, PlayedSpin spin)
    {
        var respins = series.Steps.Count - 1;
        var list = new JsonArray();
        for (var index = 0; index <= respins; index++)
        {
            var step = series.Steps[index];
            var element = index == 0 ? first : new JsonObject { ["item_list"] = Grid(step.Grid) };
            element["respin_left"] = respins - index;
            if (step.Landed.Count > 0)
            {
                element["bonus_features"] = new JsonArray([.. step.Landed.Select(Bonus)]);
            }

            list.Add(element);
        }

        var jackpots = new JsonArray(
            [.. series.Jackpots.Select(win => new JsonObject { ["jackpot_type"] = win.Tier, ["jackpot_coins"] = win.Coins })]);
        var result = new JsonObject
        {
            ["respin_id"] = spin.SeriesId,
            ["respin_count"] = respins,
            ["total_wins"] = series.Coins,
            ["spin_list"] = list,
        };

        if (machine.Framework == Framework.V1)
        {
            // These clients take a series' wins from its results, the jackpots apart from the rest.
            var last = list[^1]!;
            var coins = series.BonusCoins + ((long?)last["total_wins"] ?? 0);
            last["total_wins"] = coins;
            last["win_ratio"] = Ratio(coins, spin.Bet);
            last["jackpot_list"] = jackpots;
        }
        else
        {
            result["jackpot_list"] = jackpots;
        }

        return result;
    }

    private static JsonNode Bonus(BonusSymbol bonus) => new JsonArray(
        bonus.Column,
        bonus.Row,
        bonus.Jackpot is null ? "TB" : "JP",
        bonus.Jackpot ?? bonus.Coins.ToString());

    private static JsonArray Grid(int[][] grid) => new([.. grid.Select(column => Numbers(column))]);

    private static JsonArray Numbers(params int[] numbers) => new([.. numbers.Select(number => (JsonNode)number)]);

    private static double Ratio(long coins, long bet) => Math.Round((double)coins / bet, 4);
}
