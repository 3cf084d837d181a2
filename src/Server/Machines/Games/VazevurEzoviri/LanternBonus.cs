using System.Globalization;

namespace Rovav.Server.Machines.Games.VazevurEzoviri;

/// <summary>Eight respins, in each of which each of three cells may take an item from the stack above it.</summary>
internal sealed class LanternBonus(VazevurEzoviriData machine, JackpotTable jackpots)
{
    private const int Respins = 8;

    private readonly LanternBonusData _data = machine.Lanterns;
    private readonly WeightedTable<int> _values = new(machine.Lanterns.Values);

    /// <summary>What a cell shows, by the numbers that the client reads.</summary>
    private enum Sign
    {
        None = -1,
        Arrow = 1,
        Question = 2,
    }

    /// <summary>The spin with the whole bonus added to it.</summary>
    public Outcome Play(Outcome spin, Round round)
    {
        var stacks = Array.ConvertAll(_data.Stairs, stack => stack.Select(StairItem.Of).ToList());
        var respins = new List<Cell[]>();
        while (respins.Count < Respins)
        {
            respins.Add(Array.ConvertAll(stacks, stack => Spin(stack, round)));
        }

        Cell[] cells = [.. respins.SelectMany(respin => respin)];
        var coins = cells.Sum(cell => cell.Coins);
        var won = cells.Where(cell => cell.Sign != Sign.None && cell.Item.IsJackpot);
        spin = spin.Featuring("respin").Winning(null, coins) with
        {
            Jackpots = [.. won.Select(cell => new JackpotWin(cell.Item.Entry, cell.Coins))],
        };
        return (cells.Any(cell => cell.Item.Lanterns > 1) ? spin.Featuring("merge") : spin).Writing(reply =>
            reply["bonus_spins"] = new JsonObject
            {
                ["total_wins"] = coins,
                ["respin_count"] = Respins,
                ["spin_list"] = Json.List(respins.Index(), respin => Write(respin.Item, Respins - 1 - respin.Index)),
            });
    }

    /// <summary>A prize that leaves from between two lanterns joins those above it to the one below.</summary>
    private static void Remove(List<StairItem> stack, int index)
    {
        var isJoining = !stack[index].IsLantern && index > 0 && stack[index - 1].IsLantern;
        stack.RemoveAt(index);
        while (isJoining && index < stack.Count && stack[index].IsLantern)
        {
            stack[index - 1] = stack[index - 1] with { Lanterns = stack[index - 1].Lanterns + stack[index].Lanterns };
            stack.RemoveAt(index);
        }
    }

    /// <summary>The client reads these members by their places.</summary>
    private static JsonObject Write(Cell[] cells, int left) => new()
    {
        ["item_list"] = Json.Numbers(cells.Select(cell => (int)cell.Sign)),
        ["respin_left"] = left,
        ["item_wins"] = Json.List(cells, cell => cell.Sign == Sign.None
            ? []
            : new JsonArray(cell.Index, cell.Item.Code, cell.Coins, Json.List(cell.Rewards, coins => coins))),
        ["jackpots"] = Json.List(cells, cell => Json.List(cell.Left, item => item.Entry)),
    };

    private Cell Spin(List<StairItem> stack, Round round)
    {
        var (sign, index) = Pick(stack, round.Random);
        if (sign == Sign.None)
        {
            return new(sign, index, default, 0, [], [.. stack]);
        }
        var item = stack[index];
        var rewards = Enumerable.Range(0, item.Lanterns)
            .Select(_ => _values.Draw(round.Random) * round.Bet / machine.LineBets)
            .ToArray();
        var coins = item switch
        {
            { IsLantern: true } => rewards.Sum(),
            { IsJackpot: true } =>
                jackpots.Win(item.Entry, round.Bet, round.Request.JackpotData.Member(item.Entry), round.State).Coins,
            _ => int.Parse(item.Entry, CultureInfo.InvariantCulture) * round.Bet,
        };
        Remove(stack, index);
        return new(sign, index, item, coins, rewards, [.. stack]);
    }

    /// <summary>Each item has a weight of its own, so a jackpot stays rare even when nothing else is left.</summary>
    private (Sign Sign, int Index) Pick(List<StairItem> stack, Random random)
    {
        var choices = new Dictionary<(Sign, int), int>
        {
            [(Sign.None, -1)] = _data.Miss,
            [(Sign.Arrow, 0)] = stack is [{ IsJackpot: false }, ..] ? _data.Arrow : 0,
        };
        foreach (var (index, item) in stack.Index())
        {
            choices[(Sign.Question, index)] = _data.Picks[item.Code];
        }
        return new WeightedTable<(Sign, int)>(choices).Draw(random);
    }

    /// <param name="Rewards">What each of the item's lanterns holds.</param>
    /// <param name="Left">The stack afterwards.</param>
    private sealed record Cell(Sign Sign, int Index, StairItem Item, long Coins, long[] Rewards, StairItem[] Left);
}
