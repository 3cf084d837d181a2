using System.Globalization;
using System.Text.Json.Nodes;

namespace VELKRovav.vadavideza;

public class VadavIdezaSpinResult : SpinResult
{
    private const int GoldChoice = -1;

    public VadavIdezaSpinResult(JsonNode data)
        : base(data)
    {
        jackpot_Win = ReadJackpot(data);
        if (ChooseFreeSpin == GoldChoice)
        {
            (ChooseFreeSpin, HitGoldFree) = (1, true);
        }
    }

    public VadavIdezaSpinResult(List<List<Item>> itemList)
        : base(itemList)
    {
    }

    /// <summary>What the bowl pays. Its coins are part of the spin's total.</summary>
    public JackpotWin? jackpot_Win { get; }

    /// <summary>The spin has won the choice with more rows.</summary>
    public bool HitGoldFree { get; }

    public override IEnumerable<JackpotWin> GetOwnJackpots() => jackpot_Win is { } win ? [win] : [];

    /// <summary>A jackpot that can't be read gets no pick; the spin's total still pays it.</summary>
    public static JackpotWin? ReadJackpot(JsonNode data)
    {
        string name = JsonUtil.GetString(data, "jackpot", "");
        if (name == "")
        {
            return null;
        }
        var tier = name.Equals(VadavIdezaJackpotInfo.Explosion, StringComparison.OrdinalIgnoreCase)
            ? JackpotType.EXPENSIVE
            : Enum.GetValues<JackpotType>().FirstOrDefault(
                type => name.Equals(type.ToString(), StringComparison.OrdinalIgnoreCase), JackpotType.NONE);
        if (tier != JackpotType.NONE
            && long.TryParse(JsonUtil.GetString(data, "jackpot_wins", ""), CultureInfo.InvariantCulture,
                out long coins))
        {
            return new JackpotWin(tier, coins);
        }
        LumexDebug.LogWarning("The jackpot of a spin can't be read: " + name);
        return null;
    }
}
