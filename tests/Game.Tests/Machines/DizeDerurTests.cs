/*
 * Checks how bomb blocks are read from JSON, compared, put in order and chosen for a popup, and
 * how their amounts are scaled. Read turns one array into a BonusGroup, and the tests hand such
 * groups to the static methods of the settlement. No machine is opened, as this logic needs
 * nothing but the values passed in.
 */
using System.Text.Json.Nodes;
using VELKRovav;
using VELKRovav.dizederur;

namespace Rovav.Game.Tests.Machines;

/// <summary>The bombs of Boom Mine.</summary>
public class DizeDerurTests
{
    [Fact]
    public void A_block_knows_its_cells_from_the_lowest_row_up()
    {
        // The array holds column, row, height, width, jackpot and coins. Height 2 and width 3 from
        // (1, 0) give columns 1 to 3 in rows 0 and 1. The coins may be a text, as here, or a
        // number.
        var block = Read("[1, 0, 2, 3, \"Grand\", \"500\"]");

        Assert.Equal([new(1, 0), new(2, 0), new(3, 0), new(1, 1), new(2, 1), new(3, 1)], block.elements);
        Assert.Equal((JackpotType.GRAND, 500), (block.jackpotType, block.win_coins));
        Assert.True(block.Contains(new Position(3, 1)));
        Assert.False(block.Contains(new Position(4, 1)));
    }

    /// <summary>So the bomb that a cell has put up is found again in the next result.</summary>
    [Fact]
    public void Bombs_on_the_same_cells_are_equal_whatever_they_are_worth()
    {
        // Equality looks at the cells only, not at jackpot or coins, and the hash has to agree or
        // a lookup would miss the bomb. The last check has the same corner but another width.
        Assert.Equal(new BonusGroup(new Position(2, 1)), Read("[2, 1, 1, 1, \"TB\", 700]"));
        Assert.Equal(new BonusGroup(new Position(2, 1)).GetHashCode(), Read("[2, 1, 1, 1, \"TB\", 700]").GetHashCode());
        Assert.NotEqual(Read("[2, 0, 2, 1, \"TB\", 0]"), Read("[2, 0, 2, 2, \"TB\", 0]"));
    }

    [Fact]
    public void The_smallest_bombs_go_off_first_and_then_those_further_left_and_higher()
    {
        // The coins serve as labels. The two single cells share column 2, so the one in row 2 goes
        // before the one in row 0; then come the blocks of four, column 0 before column 3.
        BonusGroup[] groups =
        [
            Read("[3, 0, 2, 2, \"TB\", 1]"), Read("[0, 0, 2, 2, \"TB\", 2]"), Read("[2, 0, 1, 1, \"TB\", 3]"),
            Read("[2, 2, 1, 1, \"TB\", 4]"),
        ];

        Assert.Equal([4, 3, 2, 1], DizeDerurRespinSettlementPlayer.SortBonusGroup(groups)
            .Select(group => group.win_coins));
    }

    [Fact]
    public void Only_the_largest_bomb_with_a_large_jackpot_gets_a_popup()
    {
        BonusGroup[] groups =
        [
            Read("[0, 0, 2, 2, \"grand\", 1]"), Read("[2, 0, 2, 3, \"major\", 2]"), Read("[2, 2, 1, 1, \"mini\", 3]"),
        ];

        // Size decides before rank: the major covers six cells and beats the grand on four. A mini
        // alone gives null.
        Assert.Equal(groups[1], DizeDerurRespinSettlementPlayer.FindJackpot(groups));
        Assert.Null(DizeDerurRespinSettlementPlayer.FindJackpot(groups[2..]));
    }

    /// <summary>
    /// Width and height both set a limit. At height 2, going from width 3 to 5 adds only .1, while
    /// at height 3 it adds .6.
    /// </summary>
    [Theory]
    [InlineData(1, 3, .4f)]
    [InlineData(3, 2, 1.2f)]
    [InlineData(3, 3, 1.3f)]
    [InlineData(5, 2, 1.3f)]
    [InlineData(5, 3, 1.9f)]
    [InlineData(6, 1, 1)]
    public void An_amount_is_as_large_as_its_picture_allows(int width, int height, float scale) =>
        Assert.Equal(scale, DizeDerur.GetTextScale(width, height));

    [Fact]
    public void Small_prizes_pass_by_most_often()
    {
        var decoys = RewardDecoys.Get(4);

        // The list repeats its entries, so a prize's share of the 44 places says how often it
        // passes: ten for "300" against two for "minor".
        Assert.Equal(44, decoys.Count);
        Assert.Equal(10, decoys.Count(decoy => decoy == "300"));
        Assert.Equal(2, decoys.Count(decoy => decoy == "minor"));
    }

    private static BonusGroup Read(string json) => new(JsonNode.Parse(json)!);
}
