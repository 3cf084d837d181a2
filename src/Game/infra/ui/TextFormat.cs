using System.Globalization;
using System.Numerics;

namespace VELKRovav;

/// <summary>Writes coin amounts that fit their labels: 1.23K, 45.6M, 7B, 2.5T.</summary>
public static class TextFormat
{
    private static readonly (int Digits, string Letter, double Divisor)[] Units =
    [
        (13, "T", 1e12),
        (10, "B", 1e9),
        (7, "M", 1e6),
        (4, "K", 1e3),
    ];

    /// <param name="value">Anything whose text is a number.</param>
    /// <param name="decimalCount">Decimals before a unit letter.</param>
    /// <param name="startIndex">Amounts of this many digits or fewer are written in full.</param>
    public static string Format(object value, bool hasDollar = false, int decimalCount = 2, int startIndex = 0)
    {
        string text = Convert.ToString(value, CultureInfo.InvariantCulture) ?? "";
        double number = double.Parse(text, CultureInfo.InvariantCulture);
        double rounded = Math.Round(number);
        if (!(Math.Abs(rounded) < long.MaxValue))
        {
            throw new InvalidCastException(
                $"parameter \"value\" is not a number, value = {text}, please check input");
        }
        int digits = ((long)rounded).ToString(CultureInfo.InvariantCulture).Length;
        string prefix = hasDollar ? "$" : "";
        foreach (var (unitDigits, letter, divisor) in Units)
        {
            if (digits >= unitDigits && startIndex < unitDigits)
            {
                return prefix + Calculation(number, divisor, decimalCount) + letter;
            }
        }
        return prefix + (number < 10
            ? number.ToString(CultureInfo.InvariantCulture)
            : number.ToString("N0", CultureInfo.InvariantCulture));
    }

    /// <summary>
    /// All short amounts are rounded here, so that one amount reads the same wherever it stands. Decimals, since 1.025
    /// has no exact double and would be rounded down.
    /// </summary>
    public static string Calculation(double dividend, double divisor, int decimalCount) =>
        Math.Round((decimal)dividend / (decimal)divisor, decimalCount, MidpointRounding.AwayFromZero)
            .ToString("0.####", CultureInfo.InvariantCulture);

    /// <summary>At most three digits and a unit letter. Further decimals are cut, not rounded.</summary>
    public static string FormatCoins(long coins)
    {
        string text = Format(coins);
        string[] parts = text[..^1].Split('.');
        if (parts.Length == 1)
        {
            return text;
        }
        char unit = text[^1];
        int keep = 3 - parts[0].Length;
        return keep < 1 ? parts[0] + unit : $"{parts[0]}.{parts[1][..Math.Min(parts[1].Length, keep)]}{unit}";
    }

    /// <summary>Cut to whole hundredths. Rounded first, since 0.29 is stored as a hair less than 29 of them.</summary>
    public static string Percent(float share) => $"{(int)Math.Round(share * 100d, 4)}%";

    /// <summary>A label's scale by the amount's length. The last entry of the list is for 11 digits.</summary>
    public static Vector2 CoinsAdaption(long coins, IReadOnlyList<float> list)
    {
        int digits = coins.ToString(CultureInfo.InvariantCulture).Length;
        int index = list.Count - (12 - digits);
        return digits >= 12 || index < 0 ? Vector2.One : new Vector2(list[index]);
    }
}
