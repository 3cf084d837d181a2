using System.Globalization;

namespace Rovav.Server.Machines;

/// <summary>The lists that replies are made of.</summary>
public static class Json
{
    public static JsonArray Numbers(params IEnumerable<int> numbers) => List(numbers, number => number);

    public static JsonArray Grid(int[][] grid) => List(grid, column => Numbers(column));

    public static JsonArray Cells(IEnumerable<(int Column, int Row)> cells) =>
        List(cells, cell => Numbers(cell.Column, cell.Row));

    /// <summary>A member for each bet, such as what a machine keeps for it.</summary>
    public static JsonObject ByBet(IEnumerable<long> bets, Func<long, JsonNode?> write) => new(bets.Select(
        bet => KeyValuePair.Create(bet.ToString(CultureInfo.InvariantCulture), write(bet))));

    public static JsonArray List<T>(IEnumerable<T> items, Func<T, JsonNode?> write) => new([.. items.Select(write)]);
}
