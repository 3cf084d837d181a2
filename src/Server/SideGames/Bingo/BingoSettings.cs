/*
 * Maps setting names to actions that parse a text and change a player's bingo state directly,
 * without the checks that a client's request meets. Each action goes through Setting, which renews
 * the season before the change is made. Values out of range are refused by the parsers.
 */
using System.Globalization;
using Rovav.Server.Commands;

namespace Rovav.Server.SideGames.Bingo;

/// <summary>What a script may set.</summary>
public static class BingoSettings
{
    private const int Most = 1000;

    public static IEnumerable<(string Name, Action<Call, string> Set)> All =>
    [
        Setting("balls", (_, state, value) => state.Balls = SettingText.Number(value, 0, Most)),
        Setting("charge", (_, state, value) => state.Charge = Share(value)),
        Setting("bingolevel", (call, state, value) => state.Deal(SettingText.Number(value, 1, Most), 1, call.Random)),
        Setting("bingocard", (call, state, value) =>
            state.Deal(state.Level, SettingText.Number(value, 1, state.Level), call.Random)),
        Setting("bingostars", (_, state, value) => state.Ranking.Stars = SettingText.Number(value, 0, Most)),
        Setting("draw", (_, state, value) => Wish(state, Enum.Parse<DrawWish>(value, ignoreCase: true))),
    ];

    private static (string, Action<Call, string>) Setting(string name, Action<Call, BingoState, string> set) =>
        (name, (call, value) => set(call, Season.Renew(call, call.Player.StateOf<BingoState>()), value));

    /// <summary>
    /// For a line, all but one of its cells are marked at once. An open board shows that only when it opens anew.
    /// </summary>
    private static void Wish(BingoState state, DrawWish wish)
    {
        state.Wish = wish;
        var card = state.Card;
        if (wish == DrawWish.Line && !card.HasBingo())
        {
            // Picks the line with the fewest chests on its open cells, then the fewest open cells.
            // Without a bingo, each line has at least one. On a fresh card, a line through the
            // centre has four open: three get marked, one stays.
            var open = Card.Lines
                .Select(line => line.Where(position => !card.IsMarked(position)).ToArray())
                .OrderBy(line => line.Except(card.PlainPositions()).Count()).ThenBy(line => line.Length)
                .First();
            // A chest on a marked cell would be due, and ReadBall refuses to draw until it is
            // opened.
            card.Chests.RemoveAll(chest => open.Contains(chest.Position));
            card.Drawn.AddRange(open[1..].Select(position => card.Numbers[position]));
        }
    }

    /// <summary>
    /// NaN fails the comparisons too, and a comma is never read as the decimal point.
    /// </summary>
    private static double Share(string text) => double.Parse(text, CultureInfo.InvariantCulture) is >= 0
        and < 1 and var share
        ? share
        : throw new ArgumentException($"{text} is no share from 0 to below 1.");
}
