/*
 * Turns game state and played spins into the JSON members of a reply, shaped by the machine's
 * data. Spin first writes the triggering screen with Result; if the outcome has a series, that
 * same object becomes the first entry of the series' spin_list. Common members are written before
 * the callbacks of outcome, step and series run, so a callback can still replace or remove them.
 * The writer keeps no state between calls.
 */
namespace Rovav.Server.Machines;

/// <summary>Writes outcomes and books as the members the client reads.</summary>
public sealed class ReplyWriter(MachineData machine)
{
    /// <summary>The data of <c>rovav_enter_theme</c>.</summary>
    public JsonObject Enter(MachineState state)
    {
        var data = new JsonObject
        {
            ["theme_name"] = machine.Name,
            ["free_spin_info"] = Json.List(state.FreeGames, FreeGame),
        };
        if (machine.Jackpots.Length > 0)
        {
            var jackpots = new JackpotTable(machine.Jackpots);
            var info = jackpots.Describe();
            // Growth is left out altogether when there is none to tell, rather than written as an
            // empty object.
            if (jackpots.DescribeGrowth(state) is { Count: > 0 } growth)
            {
                info["jp_growth"] = growth;
            }

            data["jackpot_info"] = info;
        }

        // Written last, so an entry of the machine replaces a common member of the same name. The
        // values are cloned because a JSON node can have only one parent, and these belong to the
        // machine's data.
        foreach (var (name, value) in machine.Entry)
        {
            data[name] = value?.DeepClone();
        }

        return data;
    }

    /// <summary>The data of <c>rovav_spin</c>: one result, or a whole series around it.</summary>
    public JsonObject Spin(PlayedSpin spin)
    {
        var result = Result(spin.Outcome, spin.Round.Bet, spin.FreeSpinId);
        return spin.Outcome.Series is { } series ? Series(result, series, spin) : result;
    }

    /// <summary>One screen with its wins; also for a spin that a machine sends inside another.</summary>
    public JsonObject Result(Outcome outcome, long bet, int freeSpinId = 0)
    {
        var result = Versioned(new() { ["item_list"] = Json.Grid(outcome.Grid) });
        // The two members can differ in what they count: if every win is kept out of the ratio,
        // total_wins is positive while win_ratio is 0.
        if (outcome.Coins > 0)
        {
            result["total_wins"] = outcome.Coins;
            result["win_ratio"] = Ratio(outcome.CelebratedCoins, bet);
        }

        if (outcome.Lines.Count > 0)
        {
            WriteLines(outcome, result);
        }

        if (outcome.ScatterCoins > 0)
        {
            result["scatter_wins"] = outcome.ScatterCoins;
            result["scatter_count"] = outcome.Scatters;
        }

        // Wins that share a member are added up, as a second assignment would replace the first.
        // Those without a member are still in total_wins, but it is left to the machine's callback
        // to write them.
        foreach (var wins in outcome.OtherWins.Where(win => win.Member is not null).GroupBy(win => win.Member!))
        {
            result[wins.Key] = wins.Sum(win => win.Coins);
        }

        if (outcome.Bonuses is { } bonuses)
        {
            result["bonus_features"] = Json.List(bonuses, Bonus);
            result["bonus_count"] = bonuses.Count;
        }

        // An id of 0 stands for a spin outside a free game, and the member is then absent.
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

        // Must stay after all the members above, or the callback would find nothing to change or
        // remove.
        outcome.Write?.Invoke(result);
        return result;
    }

    /// <summary>An entry of <c>bonus_features</c>.</summary>
    public static JsonNode Bonus(BonusSymbol bonus) => new JsonArray(
        bonus.Column,
        bonus.Row,
        bonus.Kind ?? (bonus.Jackpot is null ? "TB" : "JP"),
        bonus.Jackpot ?? bonus.Coins.ToString());

    /// <summary>An entry of <c>jackpot_list</c>.</summary>
    public JsonNode Jackpot(JackpotWin win) => machine.Series?.ListsJackpotPairs == true
        ? new JsonArray(win.Tier, win.Coins)
        : new JsonObject { ["jackpot_type"] = win.Tier, ["jackpot_coins"] = win.Coins };

    /// <summary>A <c>win_ratio</c>.</summary>
    public static double Ratio(long coins, long bet) => Math.Round((double)coins / bet, 4);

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

    /// <summary>
    /// Splits the wins by the side they start from, while hit_line_wins holds the coins of both
    /// sides together.
    /// </summary>
    private void WriteLines(Outcome outcome, JsonObject result)
    {
        result["hit_line_wins"] = outcome.LineCoins;
        foreach (var side in outcome.Lines.GroupBy(win => win.IsFromRight))
        {
            result[side.Key ? "reverse_hit_lines" : "hit_lines"] = Json.List(side, Line);
        }

        // Each wild is named only once: the client counts them per reel to see whether two or three make a tall one.
        var seen = new HashSet<(int, int)>();
        // The filter has a side effect: Add is true only the first time a cell comes up. The inner
        // ToList makes it run once per win, before the lists are counted. If two wins share their
        // only wild, the first keeps it, and the second's empty list is dropped.
        var wilds = outcome.Lines.Select(win => win.Cells.Where(cell => ShowsWild(cell) && seen.Add(cell)).ToList())
            .Where(cells => cells.Count > 0)
            .ToList();
        if (wilds.Count > 0)
        {
            result["wild_in_line"] = Json.List(wilds, Json.Cells);
        }

        // A win may name cells past the end of the grid or of a column; these count as no wild
        // instead of throwing.
        bool ShowsWild((int Column, int Row) cell) =>
            outcome.Grid.ElementAtOrDefault(cell.Column) is { } column && cell.Row < column.Length
            && machine.Wilds.Contains(column[cell.Row]);
    }

    private static JsonNode Line(LineWin win)
    {
        // The fifth number is 0 unless the win is really multiplied, so a multiplier of 1 is
        // written as 0.
        var entry = Json.Numbers(win.Line, win.Symbol, win.Length, win.Reward, win.Multiplier > 1 ? win.Multiplier : 0);
        // A win by ways has no line from which its place could be told, so its cells follow as a
        // sixth element.
        if (win.Line == LineWin.Ways)
        {
            entry.Add(Json.Cells(win.Cells));
        }

        return entry;
    }

    private JsonObject Series(JsonObject first, Series series, PlayedSpin spin)
    {
        // The first step is the triggering screen and no respin: four steps make three respins,
        // and respin_left runs 3, 2, 1, 0.
        var respins = series.Steps.Count - 1;
        var list = new JsonArray();
        var held = 0;
        foreach (var (index, step) in series.Steps.Index())
        {
            var element = index == 0 ? first : Versioned(new() { ["item_list"] = Json.Grid(step.Grid) });
            element["respin_left"] = respins - index;
            // A running total over the steps: landings of 6, 0 and 2 give 6, 6 and 8. On the first
            // element it replaces any count that Result wrote.
            element["bonus_count"] = held += step.Landed.Count;
            if (step.Landed.Count > 0)
            {
                element["bonus_features"] = Json.List(step.Landed, Bonus);
            }

            step.Write?.Invoke(element);
            list.Add(element);
        }

        var payment = machine.Series?.Payment;
        // The trigger's own wins join the series' total only under this payment and outside a free
        // game; otherwise total_wins covers the series alone.
        var holdsTrigger = payment == SeriesPayment.CollectWithTrigger && spin.Round.Game is null;
        var result = Versioned(new()
        {
            ["respin_id"] = spin.SeriesId,
            ["respin_count"] = respins,
            ["bonus_count"] = held,
            ["total_wins"] = holdsTrigger ? spin.Outcome.AllCoins : series.Coins,
            ["spin_list"] = list,
        });

        // The last element is the one already in the list, so writing to it changes the reply. Its
        // total_wins is then replaced by the coins of the bonus symbols, with jackpots listed
        // beside them, while the outer result keeps its own total.
        var payer = payment == SeriesPayment.InLastResult ? list[^1]! : result;
        payer["jackpot_list"] = Json.List(series.Jackpots, Jackpot);
        if (payer != result)
        {
            payer["total_wins"] = series.BonusCoins;
            payer["win_ratio"] = Ratio(series.BonusCoins, spin.Round.Bet);
        }

        series.Write?.Invoke(result);
        return result;
    }

    /// <summary>
    /// Adds the version to the given object and returns that same object; a machine without a
    /// version gets no member.
    /// </summary>
    private JsonObject Versioned(JsonObject result)
    {
        if (machine.ApiVersion is { } version)
        {
            result["api_version"] = version;
        }

        return result;
    }
}
