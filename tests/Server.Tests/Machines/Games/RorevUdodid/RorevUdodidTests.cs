/*
 * Follows the player's journey along a map, where pigs fill a bar, a full bar opens a wheel or a
 * bank, and boosters won on the wheels go into the bank's free game. Some tests play whole rounds
 * through a client model, others build a Journey directly with Spun and AfterWheel to reach a
 * given point. Between them they check which bets count, that claims sent by the client have no
 * effect, and that asking again for a granted game does not create a second one.
 */
using System.Text.Json.Nodes;
using Rovav.Server.Machines;
using Rovav.Server.Machines.Games.RorevUdodid;

namespace Rovav.Server.Tests.Machines.Games.RorevUdodid;

public class RorevUdodidTests
{
    private const long Bet = 500_000;

    private readonly Machine _machine = TestMachines.Find("RorevUdodid");
    private readonly Random _random = new(3);

    [Fact]
    public void Each_pig_of_a_free_game_pays_what_the_pigs_that_won_it_carried()
    {
        var client = ClientModel.For(_machine, Bet);
        client.PlayRound("freespin");

        var trigger = client.Replies[0].Data;
        var carried = trigger["bonus_features"]!.AsArray().Sum(pig => (decimal)pig![3]!) * Bet;
        // The pigs of the trigger itself pay nothing; their worth is only carried into the free
        // game.
        Assert.Equal(trigger.Coins("hit_line_wins"), trigger.Coins());
        var spins = client.Replies[1..^1];
        Assert.Contains(spins, spin => spin.Data.Count("bonus_count") > 0);
        // If the trigger's pigs carry 3 bets together, each later pig pays 1,500,000, and two on
        // one board pay 3,000,000.
        Assert.All(spins, spin => Assert.Equal(spin.Data.Grid().CountOf(0) * carried, spin.Data.Coins("bonus_wins")));
    }

    /// <summary>
    /// The least bet that counts is above 10,000 and at most 20,000 at level 9, above 80,000 at
    /// level 10 and above 400,000 at level 20.
    /// </summary>
    [Theory]
    [InlineData(9, 20_000, true)]
    [InlineData(9, 10_000, false)]
    [InlineData(10, 80_000, false)]
    [InlineData(19, 100_000, true)]
    [InlineData(20, 400_000, false)]
    public void Pigs_count_from_the_bet_that_the_level_asks_for(int level, long bet, bool count)
    {
        var reply = _machine.Spin(MachineState.Empty, new(bet) { Level = level, Outcome = "freespin" }, _random);

        Assert.Equal(count ? reply.Data.Count("bonus_count") : 0, reply.State.Get<Journey>().Pigs);
    }

    [Fact]
    public void Only_the_first_bar_is_partly_filled()
    {
        var first = _machine.Enter(MachineState.Empty);
        Assert.Equal(45, first.Data["map"]!.Count("pigs"));

        // The 45 pigs given at the start and these 25 reach the bar's 70. The bar after it must
        // begin at 0.
        var later = first.State with { Own = first.State.Get<Journey>().Spun(Bet, 25, 70).AfterWheel(hasWon: false) };
        Assert.Equal(0, _machine.Enter(MachineState.Parse(later.ToJson())).Data["map"]!.Count("pigs"));
    }

    [Fact]
    public void Who_bets_too_low_for_the_first_bar_soon_has_a_free_game_and_no_second_one_for_it()
    {
        // The first wait is judged by its longest case, as a promise to the new player, and the
        // second by its average, as ordinary luck.
        var waits = Enumerable.Range(0, 500).Select(_ =>
        {
            var state = _machine.Enter(MachineState.Empty).State;
            var spins = 1;
            // The spin happens in the loop's condition and the counter starts at 1, so the spin
            // that wins the game is counted as well.
            for (; (state = _machine.Spin(state, new(10_000), _random).State).FreeGames.Count == 0; spins++);
            var later = 1;
            state = state with { FreeGames = [] };
            for (; (state = _machine.Spin(state, new(10_000), _random).State).FreeGames.Count == 0; later++);
            return (First: spins, Later: later);
        }).ToArray();

        Assert.InRange(waits.Max(wait => wait.First), 15, 45);
        Assert.InRange(waits.Average(wait => wait.Later), 45, 85);
    }

    [Fact]
    public void The_map_offers_its_boosters_in_order_and_starts_again_after_the_last_bank()
    {
        var client = ClientModel.For(_machine, Bet);
        List<string> stops = [];
        List<string> won = [];
        // Nineteen stops cover four sections, with 3, 4, 5 and 6 stops including their banks, and
        // the first stop of the next lap.
        while (stops.Count < 19)
        {
            client.PlayRound();
            foreach (var answer in client.Replies.Select(reply => reply.Data))
            {
                if (answer["wheel_info"] is JsonArray wheel)
                {
                    stops.Add($"{wheel[0]![0]}");
                    // Segment 0 holds the booster on offer, so only a hit there counts as won;
                    // other segments just pay their coins.
                    won.AddRange(answer.Count("hit_index") == 0 ? [stops[^1]] : []);
                    Assert.Equal((long)wheel[answer.Count("hit_index")]![1]!, answer.Coins("coins"));
                }
                else if (answer["extra"] is { } extra)
                {
                    stops.Add("|");
                    // A bank must list exactly the boosters won since the bank before it, in the
                    // order of winning.
                    Assert.Equal(won, extra["conditions"]!.AsArray().Select(name => $"{name}"));
                    won.Clear();
                }
            }
        }

        Assert.Equal(
            "5-extra 20-scatter | 5-extra 20-scatter add_col | 5-extra 20-scatter add_col add_row | "
            + "5-extra 20-scatter add_col add_row 100-pigs | 5-extra",
            string.Join(' ', stops));
    }

    [Fact]
    public void A_forger_gets_the_servers_game_and_gets_it_once()
    {
        // These claims name a huge bet, another place on the map and unearned boosters; none of
        // them may show in the answers.
        var claims = JsonNode.Parse(
            """{"avg_bet": 9e12, "index": 17, "free_index": 4, "conditions": ["add_row", "100-pigs"]}""");
        MachineReply Ask(MachineState state, string action) => _machine.Act(state, new(action, claims), _random);
        // An action is accepted only where the journey stands: neither at the start, and no wheel
        // at a bank.
        Assert.NotEqual(0, Ask(MachineState.Empty, "super_free").Code);
        Assert.NotEqual(0, Ask(MachineState.Empty, "wheel").Code);
        var atBank = _machine.Spin(MachineState.Empty, new(Bet) { Outcome = "superfree" }, _random).State;
        Assert.NotEqual(0, Ask(atBank, "wheel").Code);

        var granted = Ask(atBank, "super_free");
        // The bank pays 1.8 bets for each pig, here 1.8 * 500,000.
        Assert.Equal("""{"conditions":["20-scatter"],"bonus_wins":900000}""", granted.Data["extra"]!.ToJsonString());

        // The answer was lost and the player has spun on: the game that he asks for again is the same one.
        var again = Ask(_machine.Spin(granted.State, new(Bet) { Outcome = "none" }, _random).State, "super_free");
        var game = Assert.Single(again.State.FreeGames);
        Assert.Equal(granted.Data.Count("free_spin_id"), game.Id);

        var begun = _machine.Spin(again.State, new(Bet) { IsFreeSpin = true, FreeSpinId = game.Id }, _random).State;
        // Asking once more after a spin must not give that spin back.
        Assert.Equal(game.Left - 1, Assert.Single(Ask(begun, "super_free").State.FreeGames).Left);
    }

    [Theory]
    [InlineData(100_000)]
    [InlineData(9_000_000_000)]
    public void Safes_and_banks_pay_by_the_bets_that_filled_the_bar(long claimed)
    {
        MachineReply Ask(int point, string action)
        {
            // The bar fills with 40 + 30 pigs and moves the journey on to the wanted point. The
            // average is taken over the spins, not weighted by pigs: (200,000 + 100,000) / 2 =
            // 150,000.
            var journey = new Journey { Point = point - 1 }.Spun(200_000, 40, 70).Spun(100_000, 30, 70);
            return _machine.Act(
                MachineState.Empty with { Own = journey }, new(action, new JsonObject { ["avg_bet"] = claimed }), _random);
        }

        Assert.Equal(3 * 150_000, (long)Ask(1, "wheel").Data["wheel_info"]![0]![1]!);
        Assert.Equal(1.8m * 150_000, (long)Ask(3, "super_free").Data["extra"]!["bonus_wins"]!);
    }

    [Fact]
    public void Betting_high_on_boosters_that_are_won_does_not_beat_the_house() =>
        Assert.InRange(Simulation.Play(_machine, 1_000_000, 200_000, habits: new Timer()).Return, 0, 0.96);

    [Theory]
    [InlineData("wheel")]
    [InlineData("superfree")]
    public void A_feature_that_is_put_off_gathers_no_pigs_for_the_next_bar(string feature)
    {
        var waiting = _machine.Spin(MachineState.Empty, new(Bet) { Outcome = feature }, _random).State;

        var later = _machine.Spin(waiting, new(Bet) { Outcome = "collect" }, _random).State;

        // While a feature waits, its bar is already full, so the pigs of later spins leave the
        // journey as it was.
        Assert.Equal(waiting.Get<Journey>(), later.Get<Journey>());
        Assert.Equal(1, _machine.Enter(later).Data["map"]!.Count("is_waiting"));
    }

    [Fact]
    public void High_bets_that_are_given_up_after_a_missed_booster_do_not_count_at_the_bank()
    {
        var missed = new Journey().Spun(20_000_000, 70, 70).AfterWheel(hasWon: false);

        // If the missed section's bet were kept, the average would be 10,010,000.
        Assert.Equal(20_000, missed.Spun(20_000, 70, 70).Section.AverageBet);
    }

    /// <summary>Bets the least that counts until the two best boosters are won, and then far more.</summary>
    private sealed class Timer : RorevUdodidHabits
    {
        public override long NextBet(MachineState state, long usual, Random random) =>
            state.Get<Journey>().Won.HasFlag(Boosters.HundredPigs | Boosters.Row) ? 20_000_000 : 20_000;
    }
}
