using System.Text.Json.Nodes;

namespace VELKRovav;

/// <summary>Wilds on winning lines that stand on top of each other and are shown as one.</summary>
/// <param name="Count">2 or 3.</param>
/// <param name="PosId">The row of the upper one.</param>
public sealed record WildAnimationData(int Column, int Count, int PosId)
{
    /// <param name="json">A result's "wild_in_line": for each line the cells of its wilds.</param>
    public static List<Position> ReadCells(JsonNode? json) => json is JsonArray lines
        ? [.. lines.OfType<JsonArray>().SelectMany(line => line.OfType<JsonNode>())
            .Select(cell => SpinResultUtil.ParsePosition(0, cell))]
        : [];

    /// <summary>None unless three wilds fill the column or two stand on top of each other.</summary>
    public static WildAnimationData? Find(IEnumerable<Position> wilds, int column) =>
        wilds.Where(cell => cell.Column == column).Select(cell => cell.Row).ToArray() switch
        {
            { Length: 3 } => new(column, 3, 0),
            [var first, var second] when Math.Abs(first - second) == 1 => new(column, 2, Math.Min(first, second)),
            _ => null,
        };
}
