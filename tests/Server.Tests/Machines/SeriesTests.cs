/*
 * Checks when a respin series is paid and how its rules can be changed by data. Make takes the
 * data of one machine, sets the payment mode, applies the changes of the test and builds a machine
 * from the result. The tests then compare what the spin credits with what a later collect or entry
 * credits, so that coins are neither lost nor paid twice.
 */
using System.Text.Json;
using System.Text.Json.Nodes;
using Rovav.Server.Machines;

namespace Rovav.Server.Tests.Machines;

public class SeriesTests
{
    private const long Bet = 10_000;

    /// <summary>
    /// The trigger wins lines too. The columns tell what it is credited, and what a collect then pays.
    /// </summary>
    [Theory]
    [InlineData(SeriesPayment.Collect, "lines", "series")]
    [InlineData(SeriesPayment.CollectOrWithGame, "lines", "series")]
    [InlineData(SeriesPayment.CollectWithTrigger, "nothing", "both")]
    [InlineData(SeriesPayment.WithTrigger, "both", "nothing")]
    public void Data_says_when_a_series_is_paid(SeriesPayment payment, string atOnce, string collected)
    {
        var machine = Make(payment);
        // Seeds are tried until a trigger wins on lines too. Without a line win "lines" would
        // equal "nothing" and the cases could not be told apart.
        var spin = Enumerable.Range(0, 1000)
            .Select(seed => machine.Play(MachineState.Empty, new(Bet) { Outcome = "mini" }, new Random(seed))!)
            .First(spin => spin.Outcome.Coins > 0);
        // Attributes take only constants, so the cases name the amounts and this table looks them
        // up once the spin is known.
        var amounts = new Dictionary<string, long>
        {
            ["nothing"] = 0,
            ["lines"] = spin.Outcome.Coins,
            ["series"] = spin.Outcome.Series!.Coins,
            ["both"] = spin.Outcome.AllCoins,
        };
        Assert.Equal(amounts[atOnce], spin.Credit);
        Assert.Equal(amounts[collected], machine.Collect(spin.State, "respin", spin.SeriesId).Credit);

        // A client that counts the replies agrees, in free games too.
        var client = ClientModel.For(machine, Bet);
        for (var round = 0; round < 200; round++)
        {
            client.PlayRound(round % 2 == 0 ? "jackpot" : "freespin");
        }
    }

    [Theory]
    [InlineData(SeriesPayment.CollectOrWithGame)]
    [InlineData(SeriesPayment.WithTrigger)]
    public void Series_of_the_last_free_spin_is_paid_with_its_game_on_entry(SeriesPayment payment)
    {
        var machine = Make(payment);
        // A free game of one spin makes the spin below its last.
        var game = Books.NewFreeGame(Bet, 1, new Random(1));
        var request = new SpinRequest(Bet) { IsFreeSpin = true, FreeSpinId = game.Id, Outcome = "respin" };
        var last = machine.Spin(MachineState.Empty.With(game), request, new Random(1));

        var entered = machine.Enter(last.State);
        var won = last.Results()[0].Coins() + last.Data.Coins();
        // The last spin credits nothing in either mode, even where a series is otherwise paid with
        // its trigger. Entry then pays the line win and the series together and leaves nothing
        // owed.
        Assert.Equal((0, won, 0), (last.Credit, entered.Credit, entered.State.Owed));
    }

    [Fact]
    public void Machine_replaces_the_rules_of_its_series()
    {
        var machine = Make(SeriesPayment.WithTrigger, data =>
        {
            data["class"] = "CountedRespinsMachine";
            data["series"]!["resets"] = false;
            data["series"]!["landing"] = 0.1;
            data["series"]!["listsJackpotPairs"] = true;
            data["series"]!["values"] = new JsonObject { ["10"] = 3 };
            data["series"]!["jackpots"] = new JsonObject { ["mini"] = 1 };
        });
        var reply = machine.Spin(MachineState.Empty, new(Bet) { Outcome = "respin" }, new Random(3));
        var results = reply.Results();
        var (started, held) = (results[0].Count("bonus_count"), results[^1].Count("bonus_count"));
        var jackpots = reply.Data["jackpot_list"]!.AsArray();

        // The checks below need a symbol that lands during the series and at least one jackpot. If
        // the order of random draws changes, this fails first, and another seed has to be found.
        Assert.True(held > started && jackpots.Count > 0, "This seed proves too little.");
        // The counter starts at the number of symbols that began the series and falls to 1
        // although more have landed, since resets is off. With 6 at the start it runs 6, 5, 4, 3,
        // 2, 1.
        Assert.Equal(Enumerable.Range(1, started).Reverse(), results.Skip(1).Select(result => result.Count("counter")));
        Assert.All(jackpots, win => Assert.Equal("""["mini",50000]""", win!.ToJsonString()));
        // A held symbol is worth 2 bets and a mini 5. With 8 held and one of them a mini, that is
        // (7 x 2 + 5) x 10,000 = 190,000.
        Assert.Equal((((held - jackpots.Count) * 2) + (jackpots.Count * 5)) * Bet, reply.Data.Coins());
        Assert.Equal((2, held), (reply.Data.Count("multiplier"), reply.Data.Count("bonus_count")));
        Assert.All([.. results, reply.Data], result => Assert.Equal(1, result.Count("api_version")));
    }

    [Fact]
    public void Bonus_symbols_of_plain_spins_show_values_and_pay_nothing()
    {
        var machine = Make(SeriesPayment.WithTrigger, data => data["series"]!["hasPlainValues"] = true);
        var reply = machine.Spin(MachineState.Empty, new(Bet) { Outcome = "none" }, new Random(1));
        var cells = reply.Data["bonus_features"]!.AsArray().Select(bonus => ((int)bonus![0]!, (int)bonus[1]!));

        // Two empty lists would be equal, so there must be at least one bonus symbol before the
        // positions are compared with those of symbol 2 in the grid.
        Assert.NotEmpty(cells);
        Assert.Equal(reply.Data.Grid().Cells(symbol => symbol == 2), cells);
        Assert.Equal((cells.Count(), 0), (reply.Data.Count("bonus_count"), reply.Credit));
    }

    private static Machine Make(SeriesPayment payment, Action<JsonNode>? change = null)
    {
        // The machine's data may contain comments, which the JSON parser rejects unless told to
        // skip them.
        var withComments = new JsonDocumentOptions { CommentHandling = JsonCommentHandling.Skip };
        var data = JsonNode.Parse(TestMachines.DataOf("DuviZarov"), documentOptions: withComments)!;
        data["apiVersion"] = 1;
        data["series"]!["payment"] = payment.ToString();
        // The change comes last, so a test can also override the values set above.
        change?.Invoke(data);
        return TestMachines.Make(data.ToJsonString());
    }
}
