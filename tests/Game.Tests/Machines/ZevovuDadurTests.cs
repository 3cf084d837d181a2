/*
 * Checks boards of 25 cells, one for each bet: their lines, how balloons fill them, and how they
 * are stored, damaged or replaced by the server. Chances makes the contents of a new board
 * predictable, and NewVisit makes a manager that has to find earlier boards in storage. Files go
 * to a temporary folder of the test's own, which the constructor sets as the root and Dispose
 * removes. The last theory covers the separate record of an unfinished bingo.
 */
using System.Text.Json.Nodes;
using Rovav.Engine;
using Rovav.Game.Tests.Slots;
using VELKAssets;
using VELKRovav;
using VELKRovav.zevovudadur;

namespace Rovav.Game.Tests.Machines;

public sealed class ZevovuDadurTests : GameTest
{
    private const long Bet = 500_000;
    private const string BoardFile = "ZevovuDadur/Bingo_500000";

    private readonly string _folder = Directory.CreateTempSubdirectory("rovav-boards-").FullName;

    public ZevovuDadurTests() => StorageHelper.SetRoots(_folder);

    public override void Dispose()
    {
        // The roots are reset before the folder is deleted, so that StorageHelper no longer points
        // to it.
        StorageHelper.SetRoots();
        Directory.Delete(_folder, true);
        base.Dispose();
    }

    /// <summary>
    /// Ids run along the rows, five to a row, and the centre, 12, counts as filled: 10, 11, 13 and
    /// 14 complete row 2. In the third case row 1 lacks 9 and the diagonal 0, 6, 12, 18, 24 lacks
    /// 0. In the last one row 0 and column 0 both lack cell 0, which is told once.
    /// </summary>
    [Theory]
    [InlineData(new int[0], new int[0], new int[0])]
    [InlineData(new[] { 10, 11, 13, 14 }, new[] { 2 }, new int[0])]
    [InlineData(new[] { 5, 6, 7, 8, 18, 24 }, new int[0], new[] { 9, 0 })]
    [InlineData(new[] { 1, 2, 3, 4, 5, 10, 15, 20 }, new int[0], new[] { 0 })]
    public void Lines_are_full_or_lack_one_cell(int[] filled, int[] lines, int[] gaps)
    {
        var board = new ZevovuDadurData(Bet);
        Array.ForEach(filled, id => board.Add(id, JackpotType.NONE, 1));

        Assert.Equal(lines, board.GetHitLineNo());
        Assert.Equal(gaps, board.GetMissingBonusID());
    }

    /// <summary>
    /// Column 2, row 1 is id 1 * 5 + 2 = 7, which holds a jackpot already, so the major turns into
    /// coins. They spread to 2, 6 and 8 but not to 12, the centre. Cell 7 keeps its MINI and gets
    /// coins beside it.
    /// </summary>
    [Fact]
    public void Balloons_spread_past_the_centre_and_a_second_jackpot_becomes_coins()
    {
        var board = new ZevovuDadurData(Bet);
        board.Add(7, JackpotType.MINI, 0);

        var replaced = ZevovuDadurSpinResult.ReplaceBonusFeature(new(new Position(2, 1), "major", "0"), board);
        ZevovuDadurSpinResult.AddBonusData([replaced], board, spreads: true);

        Assert.Equal([2, 6, 7, 8], board.FilledIds);
        Assert.Equal(JackpotType.MINI, board.CellList[7].jackpotType);
        Assert.All(board.FilledIds, id => Assert.InRange(board.CellList[id].coins, 2 * Bet, 10 * Bet));
    }

    /// <summary>
    /// A number is a multiple of the bet: 2.5 * 500,000 = 1,250,000. A count of 99 is cut to 24,
    /// the cells without the centre.
    /// </summary>
    [Theory]
    [InlineData("2.5", 3, JackpotType.NONE, 1_250_000)]
    [InlineData("mega", 99, JackpotType.MEGA, 0)]
    public void A_new_board_is_filled_by_its_own_bet_and_never_in_the_centre(
        string type, int count, JackpotType tier, long coins)
    {
        var board = Chances(count, type).CreateBoard(Bet);

        Assert.Equal(Math.Min(count, 24), board.FilledIds.Count());
        Assert.DoesNotContain(12, board.FilledIds);
        Assert.All(board.FilledIds, id => Assert.Equal(new(tier, coins), board.CellList[id]));
    }

    [Fact]
    public void A_board_is_on_the_disk_at_once_and_a_damaged_one_starts_again()
    {
        var board = new ZevovuDadurData(Bet);
        board.Add(3, JackpotType.MINI, 0);
        board.Add(9, JackpotType.NONE, 1_500_000);
        NewVisit().Save(board);

        byte[] file = File.ReadAllBytes(StorageHelper.GetStorageFullFile(BoardFile)!);
        Assert.StartsWith("0001000000FFFFFFFF01000000000000000601000000", Convert.ToHexString(file));
        Assert.Contains("500000/0-NONE-0/1-NONE-0/2-NONE-0/3-MINI-0/", System.Text.Encoding.UTF8.GetString(file));
        Assert.Equal(board.CellList, NewVisit().GetZevovuDadurData(Bet).CellList);

        // The damaged files are empty, cut short, or have nonsense after their first 22 bytes. The
        // stored board has two filled cells and a new one of NewVisit has one, so a single cell
        // shows that the board began again.
        foreach (byte[] damaged in (byte[][])[[], file[..40], [.. file[..22], 255, 255, 255, 255, 255],
            [.. file[..22], 1, 65, 11]])
        {
            StorageHelper.SaveData(BoardFile, damaged);
            Assert.Single(NewVisit().GetZevovuDadurData(Bet).FilledIds);
        }
    }

    /// <summary>
    /// Without a reply the boards of the device stay. With one, the bet it names gets the server's
    /// cells, and those not listed are empty; the other bet loses its nine cells and starts with
    /// one.
    /// </summary>
    [Fact]
    public void The_servers_boards_replace_those_of_the_device()
    {
        NewVisit().Save(Chances(9, "1").CreateBoard(Bet));
        NewVisit().Save(Chances(9, "1").CreateBoard(2 * Bet));

        NewVisit().TakeOver(null, [Bet, 2 * Bet]);
        Assert.Equal(9, NewVisit().GetZevovuDadurData(Bet).FilledIds.Count());

        var reply = JsonNode.Parse("""{"bingo_boards": {"500000": [["none", 0], ["minor", 70]]}}""");
        Assert.True(NewVisit().TakeOver(reply, [Bet, 2 * Bet]));
        Assert.False(NewVisit().TakeOver(reply));
        Assert.StartsWith("500000/0-NONE-0/1-MINOR-70/2-NONE-0", NewVisit().GetZevovuDadurData(Bet).ToString());
        Assert.Single(NewVisit().GetZevovuDadurData(2 * Bet).FilledIds);
    }

    [Fact]
    public void A_spin_after_a_lost_reply_puts_its_balloons_on_the_servers_board()
    {
        TestMachine.Open("ZevovuDadur");
        ThemeSession.Instance.TotalBets = Bet;
        var helper = new GameObject().Add<ZevovuDadurHelper>();
        helper.Boards.Save(Chances(9, "1").CreateBoard(Bet));

        // The server's board is the one before this spin's balloons: cell 0 holds 30 and the
        // balloon adds 12, so 42 is stored. The nine cells of the device are gone.
        var reply = SpinReply.Result(extra: """
            {"bingo_boards": {"500000": [["none", 30], ["mini", 0]]}, "bonus_features": [[0, 0, "TB", 12]]}
            """);
        helper.TakeOver(new ZevovuDadurSpinResult(reply), reply);

        Assert.Equal([0, 1], helper.GetZevovuDadurData().FilledIds);
        Assert.StartsWith("500000/0-NONE-42/1-MINI-0/", NewVisit().GetZevovuDadurData(Bet).ToString());
    }

    /// <summary>
    /// A record is a tier, an amount and five numbers joined by dashes, so "--1" is a dash followed
    /// by -1. A board may follow after a slash. With too few numbers the whole record falls back to
    /// NONE, 0 and five times -1, and its MINI is lost as well.
    /// </summary>
    [Theory]
    [InlineData("MINI-0-830000-41000-9000-1200-350", "MINI-0-830000-41000-9000-1200-350")]
    [InlineData("NONE-70--1--1--1--1--1", "NONE-70--1--1--1--1--1")]
    [InlineData("NONE-70-1-2-3-4-5/500000/0-MINI-7", "NONE-70-1-2-3-4-5/500000/0-MINI-7")]
    [InlineData("MINI-0-5", "NONE-0--1--1--1--1--1")]
    public void The_record_of_an_unfinished_bingo_is_read_or_dropped(string stored, string read)
    {
        BingoFileStorage.Save("RecoverData", stored);

        Assert.Equal(read, BingoRecoverData.Load().ToString());
    }

    /// <summary>
    /// With a single entry in each list the draw has one outcome, so a test can choose how many
    /// cells are filled and with what.
    /// </summary>
    private static InitBingoData Chances(int count, string type) =>
        new(JsonNode.Parse($$"""{"counts": [[1, {{count}}]], "values": [[1, "{{type}}"]]}"""));

    private static ZevovuDadurBonusManager NewVisit() => new(Chances(1, "0.5"));
}
