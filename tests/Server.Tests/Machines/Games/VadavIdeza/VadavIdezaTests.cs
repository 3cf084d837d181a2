/*
 * Plays the free-spin cards and jackpots of one machine and checks that a reply follows the
 * server's rules and not the client's claims. A spin with a wished outcome yields a state with an
 * open choice, Choose plays a card on that state, and later spins go on from the state it returns.
 * States are handed on explicitly, so a test can return to an earlier one and try another card.
 * The seeded random source is shared by the calls within a test, so an added or moved draw changes
 * all later results.
 */
using System.Text.Json.Nodes;
using Rovav.Server.Machines;
using Rovav.Server.Machines.Games.VadavIdeza;

namespace Rovav.Server.Tests.Machines.Games.VadavIdeza;

public sealed class VadavIdezaTests
{
    private const long Bet = 10_000;

    private readonly Machine _machine = TestMachines.Find("VadavIdeza");
    private readonly Random _random = new(1);

    [Theory]
    [InlineData("freespin", 1, 3, 6)]
    [InlineData("freespin", 1, 5, 5)]
    [InlineData("freespin", 1, 10, 4)]
    [InlineData("freespin", 1, 15, 3)]
    [InlineData("gold", -1, 3, 8)]
    [InlineData("gold", -1, 5, 6)]
    [InlineData("gold", -1, 10, 5)]
    [InlineData("gold", -1, 15, 4)]
    public void A_choice_gets_the_rows_of_its_card_whatever_it_claims_and_keeps_them(
        string wish, int choice, int spins, int rows)
    {
        var trigger = Spin(wish);
        var id = trigger.Data.Count("free_spin_id");
        Assert.Equal((choice, 0), (trigger.Data.Count("choose_free_spin"), trigger.Credit));
        // The trigger symbol tells the two kinds of free game apart: 30 must stand in the first
        // column for a gold one, 0 for a plain one.
        Assert.Contains(wish == "gold" ? 30 : 0, Columns(trigger)[0]);

        var first = Choose(trigger.State, id, spins);
        // A count of 0 leaves the pick to the machine while the choice is open. Sent after the
        // choice is made, it must bring back the same card, which shows that the first answer was
        // kept.
        var second = Choose(first.State, id, 0);
        Assert.All([first, second],
            reply => Assert.Equal((spins, rows), (reply.Data.Count("free_spin_count"), reply.Data.Count("rows"))));

        // The state goes through JSON and back, so the chosen rows must survive being stored and
        // not just live in memory.
        var state = MachineState.Parse(second.State.ToJson());
        var game = _machine.Enter(state).Data["free_spin_info"]![0]!;
        Assert.Equal((rows, wish == "gold" ? "true" : "false"),
            ((int)game["extra_data"]!["rows"]!, (string?)game["extra_data"]!["golden"]));
        // The free game starts with the coins of its trigger already on its account.
        Assert.Equal(trigger.Data.Coins(), game.Coins());

        var again = _machine.Spin(
            state, new(Bet) { IsFreeSpin = true, FreeSpinId = id, Outcome = "retrigger" }, _random);
        Assert.All(Columns(again), column => Assert.Equal(rows, column.Length));
        // A retrigger adds spins to the running game without opening a new choice, so the card's
        // rows stay in force.
        Assert.Equal((true, 0), (again.Data.Count("free_spin_count") > 0, again.Data.Count("choose_free_spin")));
    }

    [Fact]
    public void A_choice_that_is_not_on_offer_is_refused_and_stays_open()
    {
        var trigger = Spin("freespin");
        var id = trigger.Data.Count("free_spin_id");

        // In turn: a count that no card has, a negative count, the id of another game, and a state
        // without any open choice.
        Assert.All(
            [Choose(trigger.State, id, 100), Choose(trigger.State, id, -1), Choose(trigger.State, id + 1, 3),
                Choose(MachineState.Empty, id, 3)],
            reply => Assert.Equal(MachineReply.Refused, reply.Code));
        // The four refusals did not use up the choice. Each of the 60 picks starts from the same
        // trigger state, and together they must show all four cards and nothing else.
        Assert.Equal([3, 5, 10, 15], Enumerable.Range(0, 60)
            .Select(_ => Choose(trigger.State, id, 0).Data.Count("free_spin_count")).Distinct().Order());
    }

    [Theory]
    [InlineData("jackpot", false)]
    [InlineData("goldjackpot", true)]
    public void A_jackpot_has_its_wild_on_the_screen_and_a_forged_meter_pays_the_limit(string wish, bool isGold)
    {
        // Claims the largest possible meter for each tier, so the payout can only be right if the
        // machine caps it at the tier's Max.
        var forged = new JsonObject(
            _machine.Jackpots.Tiers.Select(tier => KeyValuePair.Create(tier.Name, (JsonNode?)long.MaxValue)));
        for (var round = 0; round < 100; round++)
        {
            var reply = Spin(wish, forged);
            var tier = (string)reply.Data["jackpot"]!;
            var symbols = Columns(reply).SelectMany(column => column).ToList();

            // Symbol 31 must be on the screen exactly when the tier is a gold one, and "explosion"
            // counts as gold although its name lacks the prefix.
            Assert.Equal((isGold, isGold),
                (symbols.Contains(31), tier == "explosion" || tier.StartsWith("gold", StringComparison.Ordinal)));
            Assert.True(isGold || symbols.Contains(1));
            Assert.Equal(_machine.Jackpots[tier].Max * Bet, reply.Data.Coins("jackpot_wins"));
            Assert.Equal(reply.Data.Coins("hit_line_wins") + reply.Data.Coins("jackpot_wins"), reply.Data.Coins());
        }
    }

    [Fact]
    public void A_gold_jackpot_has_no_more_than_its_plain_form_has_grown_since_that_was_won()
    {
        var forged = new JsonObject { ["goldmini"] = long.MaxValue, ["goldminor"] = long.MaxValue };
        var state = MachineState.Empty with { Now = 1000 };
        // Both plain tiers are reset at the state's time of 1000, so their gold forms have had no
        // time to grow and may pay only 10 and 20 bets, whatever the meters claim.
        state = _machine.Jackpots.Reset(_machine.Jackpots.Reset(state, "mini", Bet), "minor", Bet);
        var paid = Enumerable.Range(0, 100)
            .Select(_ => _machine.Spin(state, new(Bet) { Outcome = "goldjackpot", JackpotData = forged }, _random).Data)
            .ToLookup(reply => (string)reply["jackpot"]!, reply => reply.Coins("jackpot_wins"));
        // Single fails on an empty group as well as on two different amounts, so both tiers must
        // come up within the 100 spins.
        Assert.Equal((10 * Bet, 20 * Bet), (paid["goldmini"].Distinct().Single(), paid["goldminor"].Distinct().Single()));
    }

    /// <summary>
    /// The second number is the expected win of a whole free game in bets, with a tenth of
    /// tolerance: for 27, each card must average between 24.3 and 29.7.
    /// </summary>
    [Theory]
    [InlineData("freespin", 27)]
    [InlineData("gold", 43)]
    public void The_four_cards_win_about_the_same_by_their_ways(string wish, double bets)
    {
        const int games = 6000;
        var trigger = Spin(wish);
        var id = trigger.Data.Count("free_spin_id");
        foreach (var spins in (int[])[3, 5, 10, 15])
        {
            var (start, won) = (Choose(trigger.State, id, spins).State, 0L);
            for (var game = 0; game < games; game++)
            {
                // Play returns null once the game has no spins left, which ends the loop.
                // Retriggered spins are therefore counted too, while the trigger's own win is not.
                for (var state = start; _machine.Play(state, new(Bet) { IsFreeSpin = true, FreeSpinId = id },
                    _random) is { } spin; state = spin.State)
                {
                    won += spin.Outcome.LineCoins;
                }
            }

            Assert.InRange((double)won / games / Bet, bets * .9, bets * 1.1);
        }
    }

    private static int[][] Columns(MachineReply reply) =>
        [.. reply.Data["item_list"]!.AsArray()
            .Select(column => column!.AsArray().Select(symbol => (int)symbol!).ToArray())];

    private MachineReply Spin(string wish, JsonNode? meters = null) =>
        _machine.Spin(MachineState.Empty, new(Bet) { Outcome = wish, JackpotData = meters }, _random);

    /// <summary>
    /// The claimed 8 rows are right only for the gold card of 3 spins, so the other cards show that
    /// the machine ignores the claim.
    /// </summary>
    private MachineReply Choose(MachineState state, int id, int spins) => _machine.Act(
        state, new(VadavIdezaMachine.Choice,
            new JsonObject { ["free_spin_id"] = id, ["free_spin_count"] = spins, ["rows"] = 8 }), _random);
}
