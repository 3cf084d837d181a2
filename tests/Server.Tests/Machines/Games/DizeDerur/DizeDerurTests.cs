/*
 * Checks that the blocks which a client draws over the bombs fit the grid, and that their prizes
 * add up to the wins. Both tests wish for a kind of series, play 30 rounds from the empty state
 * with one seeded generator, and read the blocks and bombs back from the reply. The first test
 * compares each step with the one before it, while the second needs just the last step, where the
 * final blocks carry the prizes.
 */
using System.Text.Json.Nodes;
using Rovav.Server.Machines;
using Rovav.Server.Machines.Games.DizeDerur;

namespace Rovav.Server.Tests.Machines.Games.DizeDerur;

/// <summary>What the client of Boom Mine takes for granted.</summary>
public class DizeDerurTests
{
    private const long Bet = 200_000;
    private const int Bomb = 2;

    private readonly Machine _machine = TestMachines.Find("DizeDerur");

    /// <summary>The client has no picture for a wide block of one row, and can't take a block apart.</summary>
    [Theory]
    [InlineData("respin")]
    [InlineData("block")]
    [InlineData("jackpot")]
    [InlineData("grand")]
    public void Blocks_cover_all_bombs_and_only_grow(string wish)
    {
        var random = new Random(5);
        for (var round = 0; round < 30; round++)
        {
            var steps = Spin(wish, random)["spin_list"]!.AsArray();
            // A series has 7 steps unless bombs fill all 15 cells.
            Assert.True(steps.Count == 7 || FindBombs(steps[^1]!).Count == 15);
            List<BombBlock> before = [];
            foreach (var step in steps)
            {
                var blocks = ReadBlocks(step!);
                var bombs = FindBombs(step!);
                // Equal totals, with each bomb in exactly one block, mean that blocks neither
                // overlap nor cover a cell without a bomb.
                Assert.Equal(bombs.Count, blocks.Sum(block => block.Area));
                Assert.Equal((int)step!["bonus_count"]!, bombs.Count);
                Assert.All(bombs, bomb => Assert.Single(blocks, block => block.Contains(bomb)));
                // A block 2 wide and 1 high fails, while 1 by 1 and 1 wide by 3 high pass.
                Assert.All(blocks, block => Assert.True(block.Height > 1 || block.Width == 1));
                // Each earlier block must lie whole within one new block, so blocks may grow or
                // merge but not split. The first step has nothing to compare with.
                Assert.All(before, old => Assert.Single(blocks, block => block.Contains(old)));
                before = blocks;
            }
        }
    }

    [Theory]
    [InlineData("respin")]
    [InlineData("jackpot")]
    public void The_prizes_that_the_blocks_hide_are_what_the_series_pays(string wish)
    {
        var random = new Random(6);
        for (var round = 0; round < 30; round++)
        {
            var data = Spin(wish, random);
            // Splits the blocks by kind: TB prizes make up bonus_wins and the others jackpot_wins.
            // A kind that is absent yields an empty group, which sums to 0.
            var prizes = data["spin_list"]!.AsArray()[^1]!["bonus_blocks"]!.AsArray()
                .ToLookup(block => (string)block![4]! == "TB", block => (long)block![5]!);
            Assert.All(prizes.SelectMany(prize => prize), coins => Assert.True(coins > 0));
            Assert.Equal(prizes[true].Sum(), (long)data["bonus_wins"]!);
            Assert.Equal(prizes[false].Sum(), (long)data["jackpot_wins"]!);
            Assert.Equal(prizes.Sum(prize => prize.Sum()), (long)data["total_wins"]!);
        }
    }

    private static List<BombBlock> ReadBlocks(JsonNode step) =>
    [
        .. step["bonus_blocks"]!.AsArray()
            .Select(block => new BombBlock((int)block![0]!, (int)block[1]!, (int)block[2]!, (int)block[3]!)),
    ];

    /// <summary>
    /// The grid is a list of columns, so the outer index is the column and the inner one the row,
    /// in the order that a block's first two numbers use.
    /// </summary>
    private static List<(int Column, int Row)> FindBombs(JsonNode step) =>
    [
        .. from column in step.Grid().Index()
           from cell in column.Item.Index()
           where cell.Item == Bomb
           select (column.Index, cell.Index),
    ];

    private JsonObject Spin(string wish, Random random) => _machine.Spin(
        MachineState.Empty,
        new SpinRequest(Bet) { Outcome = wish, JackpotData = _machine.Jackpots.At(.37, Bet) }, random).Data;
}
