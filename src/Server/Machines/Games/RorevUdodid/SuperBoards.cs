/*
 * Turns a set of boosters into a board by choosing its rows, reels, lines and extra pigs, and
 * keeps the result for later games with the same set.
 */
using System.Collections.Concurrent;

namespace Rovav.Server.Machines.Games.RorevUdodid;

/// <summary>The board of a super game for each set of boosters, laid out when it is first played.</summary>
internal sealed class SuperBoards(RorevUdodidData data)
{
    private const int OptionalReel = 4;

    private readonly ConcurrentDictionary<Boosters, Board> _boards = new();

    /// <summary>
    /// FiveSpins changes nothing on the board, so sets that differ only in it share one entry.
    /// </summary>
    public Board this[Boosters boosters] => _boards.GetOrAdd(boosters & ~Boosters.FiveSpins, Build);

    private Board Build(Boosters boosters)
    {
        var rows = boosters.HasFlag(Boosters.Row) ? 4 : 3;
        var reels = data.Super.Reels.Where((_, reel) => reel != OptionalReel || boosters.HasFlag(Boosters.Column))
            .ToArray();
        var pigs =
            (boosters.HasFlag(Boosters.TwentyPigs) ? 20 : 0) + (boosters.HasFlag(Boosters.HundredPigs) ? 100 : 0);
        // Adding the column before dividing shares out the remainder: 20 pigs on six reels make 3,
        // 3, 3, 3, 4 and 4.
        return new(data, new()
        {
            Rows = rows,
            Reels = [.. reels.Select((reel, column) => $"{reel} 0:{(pigs + column) / reels.Length}/2")],
            Lines = [.. data.Super.Lines[rows].Select(line => line[..reels.Length].Select(row => row - '0').ToArray())],
        });
    }
}
