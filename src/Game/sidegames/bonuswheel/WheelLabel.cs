using System.Globalization;

namespace VELKPS.fravowheel;

/// <summary>Writes an amount short enough for a segment: 999, 1.23K, 1500K, 12.35M.</summary>
public static class WheelLabel
{
    public static string Format(float value, int decimalCount)
    {
        // A product in single precision may be a fraction off, whose digits would count: 900,000.1 became 0.9M.
        double number = Math.Round(
            double.Parse(value.ToString("G7", CultureInfo.InvariantCulture), CultureInfo.InvariantCulture));
        string text = number.ToString("G15", CultureInfo.InvariantCulture);
        return text.Length switch
        {
            < 4 => text,
            <= 7 => Calculation(number, 1e3, text.Length == 7 ? 0 : decimalCount) + "K",
            <= 10 => Calculation(number, 1e6, text.Length == 10 ? 0 : decimalCount) + "M",
            <= 13 => Calculation(number, 1e9, text.Length == 13 ? 0 : decimalCount) + "B",
            _ => Calculation(number, 1e12, decimalCount) + "T",
        };
    }

    private static string Calculation(double dividend, double divisor, int decimalCount)
    {
        double rounded = Math.Round(dividend / divisor, decimalCount);
        return (rounded >= 100 ? Math.Truncate(rounded) : rounded).ToString(CultureInfo.InvariantCulture);
    }
}
