using System.Globalization;
using System.Text.Json.Nodes;

namespace VELKRovav.zarudarevov2;

/// <summary>A pearl and what it is worth.</summary>
public sealed class BonusFeature
{
    public const string TotalBet = "TOTAL_BET";
    public const string Jackpot = "JACKPOT";

    private const int LastGridRow = 7;

    /// <param name="jsonData">Column, row, "TB" or a jackpot's marker, then the coins or the jackpot's name.</param>
    /// <param name="unLockcount">The open rows of a series, whose rows count from the bottom; -1 outside a
    /// series.</param>
    public BonusFeature(JsonNode jsonData, int unLockcount)
    {
        int row = int.Parse(jsonData[1]!.ToString(), CultureInfo.InvariantCulture);
        position = new Position(
            int.Parse(jsonData[0]!.ToString(), CultureInfo.InvariantCulture),
            unLockcount == -1 ? row : LastGridRow - row);
        type = jsonData[2]?.ToString() == "TB" ? TotalBet : Jackpot;
        coins = jsonData[3]?.ToString() ?? "";
        coins = type == TotalBet ? Converta(coins) : coins;
    }

    /// <summary>Row 0 is the top one.</summary>
    public Position position { get; }

    public string type { get; }

    /// <summary>The amount in digits, or the name of the jackpot.</summary>
    public string coins { get; }

    /// <summary>Writes a number such as 1.5E+7 in plain digits; anything else stays as it is.</summary>
    public static string Converta(string a) =>
        a.Contains('E', StringComparison.OrdinalIgnoreCase)
        && decimal.TryParse(a, NumberStyles.Float, CultureInfo.InvariantCulture, out decimal number)
            ? number.ToString("0.##", CultureInfo.InvariantCulture)
            : a;

    /// <summary>0 for a jackpot, and for what isn't a number: the series must end all the same.</summary>
    public long GetCoins() =>
        long.TryParse(coins, NumberStyles.None, CultureInfo.InvariantCulture, out long number) ? number : 0;

    /// <summary>None for coins.</summary>
    public JackpotType? GetJackpot() =>
        type == Jackpot && Enum.TryParse(coins, ignoreCase: true, out JackpotType tier) ? tier : null;
}
