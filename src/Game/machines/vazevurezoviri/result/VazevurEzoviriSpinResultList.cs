using System.Globalization;
using System.Text.Json.Nodes;

namespace VELKRovav.vazevurezoviri;

/// <summary>The lantern bonus of a spin; empty for a spin without one.</summary>
public class VazevurEzoviriSpinResultList : SpinResultList
{
    public const int Respins = 8;

    public VazevurEzoviriSpinResultList(JsonNode data)
        : base(data)
    {
        (Bonus_Totalwins, TotalWins) = (TotalWins, 0);
        SeriesWins = JsonUtil.GetLong(JsonUtil.GetJsonData(data, "bonus_spins"), "total_wins");
    }

    public override long SeriesWins { get; }

    /// <summary>For each respin, what its cells win.</summary>
    public List<LanternWin[]> item_wins { get; } = [];

    /// <summary>For each respin, the three stacks that it leaves.</summary>
    public List<string[][]> jackpots { get; } = [];

    /// <summary>What the whole spin that won the bonus has won, its lines included.</summary>
    public long Bonus_Totalwins { get; }

    /// <summary>A spin with this bonus has no list of jackpots: the cells alone tell which were won.</summary>
    public override IReadOnlyList<JackpotWin> GetJackpots() =>
    [
        .. from win in item_wins.SelectMany(wins => wins)
           where win.IsJackpot
           select new JackpotWin(Enum.Parse<JackpotType>(win.Code, ignoreCase: true), win.Coins),
    ];

    public long GetItemCoins(int index) => item_wins[index].Sum(win => win.Coins);

    /// <summary>All members of a respin but the first are read by their places, whatever they are called.</summary>
    public override void CreateSpinResultsInstance(JsonNode data, JsonNode array, Type type)
    {
        if (JsonUtil.GetJsonData(data, "bonus_spins") is not { } bonus)
        {
            return;
        }
        RespinCount = JsonUtil.GetInt(bonus, "respin_count");
        var entries = bonus["spin_list"]!.AsArray();
        resultList.Add(ReadCells(entries[0]!, Respins));
        foreach (var entry in entries.Select(entry => entry!.AsObject()))
        {
            resultList.Add(ReadCells(entry, int.Parse($"{entry.GetAt(1).Value}", CultureInfo.InvariantCulture)));
            item_wins.Add([.. entry.GetAt(2).Value!.AsArray().Select(LanternWin.Read).OfType<LanternWin>()]);
            jackpots.Add([.. entry.GetAt(3).Value!.AsArray().Select(stack => JsonUtil.GetStringArray(stack!))]);
        }
    }

    private static VazevurEzoviriSpinResult ReadCells(JsonNode entry, int left) => new(
    [
        .. JsonUtil.TransformJArrayToIntArray(entry["item_list"]!).Select(value =>
            new List<Item> { new(RovavResourcesLoader.GetSymbol(VazevurEzoviriSymbols.Firecracker + value)) }),
    ])
    {
        RespinLeft = left,
    };
}
