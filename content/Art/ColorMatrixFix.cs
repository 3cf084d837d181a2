using System.Globalization;
using System.Text.RegularExpressions;

namespace Rovav.Content.Art;

/// <summary>
/// Works around a fault of Svg.Skia 5.2.3: it hands the last column of an feColorMatrix to Skia in units of
/// 0 to 255, while Skia 4 expects 0 to 1. Inner shadows then fill the whole shape with white. Dividing the
/// column in the SVG text cancels the fault out; remove this class once the library does it right.
/// </summary>
internal static partial class ColorMatrixFix
{
    private const int Columns = 5;

    public static string Apply(string svg) => MatrixValues().Replace(svg, match =>
    {
        var values = match.Value.Split([' ', ',', '\n', '\t'], StringSplitOptions.RemoveEmptyEntries);
        if (values.Length != 4 * Columns)
        {
            return match.Value;
        }
        for (int i = Columns - 1; i < values.Length; i += Columns)
        {
            double offset = double.Parse(values[i], CultureInfo.InvariantCulture) / 255;
            values[i] = offset.ToString("0.########", CultureInfo.InvariantCulture);
        }
        return string.Join(' ', values);
    });

    [GeneratedRegex("""(?<=<feColorMatrix[^>]*values=")[^"]+""")]
    private static partial Regex MatrixValues();
}
