using System.Text.Json.Nodes;

namespace VELKRovav;

public interface IRovavLines
{
    /// <param name="lineNo">From 1.</param>
    List<Position> GetItemPostions(int lineNo);
}

/// <summary>The machine's lines. Without any, every combination of rows is one.</summary>
public class RovavLines : IRovavLines
{
    public RovavLines(JsonNode? spinLines) => _SpinLines = GetSpinLines(spinLines);

    /// <summary>For each line the row in each column.</summary>
    public int[]?[]? _SpinLines { get; }

    public int[]?[]? GetSpinLines(JsonNode? data) => JsonUtil.ParseArray(
        data, (_, line) => JsonUtil.ParseArray(line, (_, row) => (int)JsonUtil.ParseDouble(row, 0)));

    public int[] GetLine(int lineNo) => _SpinLines is null
        ? DecimalToOthers(lineNo - 1, ThemeConfigPool.GetCurrentConfig()!.Rows)
        : _SpinLines[lineNo - 1] ?? [];

    /// <summary>The digits of a number to another base, one for each column.</summary>
    public int[] DecimalToOthers(int value, int scale)
    {
        int[] digits = new int[ThemeConfigPool.GetCurrentConfig()!.Columns];
        for (int column = digits.Length - 1; column >= 0 && value > 0; column--)
        {
            digits[column] = value % scale;
            value /= scale;
        }
        return digits;
    }

    public List<Position> GetItemPostions(int lineNo) =>
        [.. GetLine(lineNo).Select((row, column) => new Position(column, row))];

    // The game doesn't use what follows; the names are given.

    public bool IsAllLine() => _SpinLines is null;

    public int GetRow(int lineNo, int column) => GetLine(lineNo)[column];
}
