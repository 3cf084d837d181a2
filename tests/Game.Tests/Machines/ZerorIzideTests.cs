/*
 * Checks two kinds of state that are kept as JSON text in Settings: the bubbles, stored by mode
 * and bet, and the board of picks. The tests write a text or a reply, let the manager or the
 * loading methods work on it, and compare the new text or the objects. The bet of 1000, set in the
 * constructor, is part of the bubbles' keys.
 */
using System.Text.Json.Nodes;
using Rovav.Engine;
using Rovav.Game.Tests.Slots;
using VELKRovav;
using VELKRovav.zerorizide;

namespace Rovav.Game.Tests.Machines;

/// <summary>How Hex Fizz keeps its bubbles and its pick board.</summary>
public class ZerorIzideTests : GameTest
{
    private const string Plain = "[[3,3,3,3,3,3],[3,3,3,3,3,3],[3,3,3,2,3,3],[3,3,3,3,3,3],[3,3,3,3,3,3]]";
    private const string Board = "zerorizide_freebubbledata";

    public ZerorIzideTests()
    {
        TestMachine.Open(rows: 6);
        ThemeSession.Instance.TotalBets = 1000;
    }

    /// <summary>
    /// A bubble's y counts from the bottom, a cell's row from the top: with six rows, y 3 is row 2.
    /// Size 2 reaches one column to the right and one row up, and cells off the reels are left out.
    /// A burst adds the ring around it, for size 2 without the corners, which is why 2,3 is missing
    /// in the third case.
    /// </summary>
    [Theory]
    [InlineData(2, 3, 1, false, "2,2")]
    [InlineData(2, 3, 1, true, "1,1 1,2 1,3 2,1 2,2 2,3 3,1 3,2 3,3")]
    [InlineData(0, 0, 2, true, "0,3 0,4 0,5 1,3 1,4 1,5 2,4 2,5")]
    [InlineData(3, 5, 2, false, "3,0 4,0")]
    public void Bubbles_turn_the_cells_under_them_wild_and_burst_ones_those_around(
        int x, int y, int size, bool isBurst, string cells) =>
        Assert.Equal(cells, string.Join(' ', new ZerorIzideBubble(x, y, size, -1, 0).GetWildCells(isBurst)
            .OrderBy(cell => (cell.Column, cell.Row)).Select(cell => $"{cell.Column},{cell.Row}")));

    /// <summary>
    /// A stored bubble moves up by one y: 2 becomes 3, 1 becomes 2, and the one at 5 leaves the six
    /// rows. The jackpot in column 2, where Plain has its only 2, ends with the mark 1. New bubbles
    /// come last, with MAJOR stored as 2 and TB as -1.
    /// </summary>
    [Fact]
    public void A_jackpot_is_marked_as_won_by_the_spin_that_reaches_it()
    {
        Settings.SetString("zerorizide_bubblesdatanormal1000", "[[2,2,1,3,0],[0,5,1,-1,0],[4,1,1,0,0]]");
        var manager = new GameObject("machine").Add<ZerorIzideBubbleManager>();

        manager.UpdateBubbleSaveData(
            Read($$""" "item_list":{{Plain}},"new_bubbles":[["1",0,2,"MAJOR"],[3,0,1,"TB"]] """));

        Assert.Equal(
            "[[2,3,1,3,1],[4,2,1,0,0],[1,0,2,2,0],[3,0,1,-1,0]]",
            Settings.GetString("zerorizide_bubblesdatanormal1000"));
    }

    [Fact]
    public void The_servers_bubbles_replace_those_of_the_device()
    {
        Settings.SetString("zerorizide_bubblesdatanormal1000", "[[2,2,1,3,0]]");
        Settings.SetString("zerorizide_bubblesdatafree1000", "[[2,2,1,3,0]]");
        // This has to be set before the manager is added, which takes it over. The empty free part
        // clears the stored free bubbles too.
        ThemeSession.Instance.EnterThemeData = JsonNode.Parse(
            """{"bubbles_by_bet":{"1000":[[0,4,2,"major"],[1,0,1,"TB"]]},"free_bubbles_by_bet":{}}""");

        var shown = new GameObject("machine").Add<ZerorIzideBubbleManager>().magicBubbleData.bubbles;

        Assert.Equal([new(0, 4, 2, 2, 0), new(1, 0, 1, -1, 0)], shown);
        Assert.Empty(new ZerorIzideBubbleData("free", 1000).bubbles);
    }

    /// <summary>
    /// A list that can be read loses only its bad entries: here column 9, an entry of two numbers,
    /// and size 3.
    /// </summary>
    [Theory]
    [InlineData("[[2,3,1,-1,0],[9,0,1,-1,0],[1,1],[0,0,3,-1,0]]", 1)]
    [InlineData("""[["a"]]""", 0)]
    [InlineData("null", 0)]
    [InlineData("[null]", 0)]
    [InlineData("[[2,3", 0)]
    public void Damaged_bubbles_are_dropped(string stored, int count)
    {
        Settings.SetString("zerorizide_bubblesdatafree1000", stored);

        Assert.Equal(count, new ZerorIzideBubbleData("free", 1000).bubbles.Count);
    }

    [Fact]
    public void A_pick_board_outlives_a_restart_after_every_pick()
    {
        ZerorIzideFreeSpinChooseData.Begin(Read($$"""
            "item_list":{{Plain}},"scatter_count":3,"free_spin_count":6,
            "pick_result":[["F",2],["P","1"],["F",1],["F",1],["F",1],["F",1]]
            """));
        Assert.Equal(5, ZerorIzideFreeSpinChooseData.Load().pickcount);

        // Each round loads and saves anew, as after a restart. pickleft counts the picks made; the
        // P among them raised pickcount from 5 to 6, and the four F gave 2 + 1 + 1 + 1 = 5 free
        // spins. The sixth pick uses up the board.
        for (int picks = 1; picks <= 5; picks++)
        {
            ZerorIzideFreeSpinChooseData.Load().Pick(out _).Save();
        }
        Assert.Equal("""{"pickdata":[["F","1"]],"freecount":5,"pickleft":5,"pickcount":6}""",
            Settings.GetString(Board));

        ZerorIzideFreeSpinChooseData.Load().Pick(out _).Save();
        Assert.False(ZerorIzideFreeSpinChooseData.IsPending);
    }

    /// <summary>
    /// One award without its amount spoils the whole board, just as broken JSON does.
    /// </summary>
    [Theory]
    [InlineData("")]
    [InlineData("[1]")]
    [InlineData("""{"pickdata":[["F"]],"pickcount":5}""")]
    [InlineData("""{"pickdata":[7],"pickcount":5}""")]
    [InlineData("""{"pickdata":[null],"pickcount":5}""")]
    [InlineData("{\"pickda")]
    public void A_damaged_pick_board_counts_as_finished(string stored)
    {
        Settings.SetString(Board, stored);

        Assert.True(ZerorIzideFreeSpinChooseData.Load().IsFinished);
    }

    private static ZerorIzideSpinResult Read(string members) => new(JsonNode.Parse("{" + members + "}")!);
}
