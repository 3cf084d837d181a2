/*
 * Checks the meters that turn reels gold, the super game at each tenth trigger, and how little a
 * client's claims about either can change. States are built from five-character strings by With,
 * which sets the meters and the trigger count at one bet, and Read turns the same notation into
 * meters for comparison. Runs that are compared use equal seeds, so a difference can come only
 * from the state or the request. The last test simulates a player who raises the bet in a chosen
 * part of the cycle.
 */
using System.Text.Json.Nodes;
using Rovav.Server.Machines;
using Rovav.Server.Machines.Games.GoldFish;

namespace Rovav.Server.Tests.Machines.Games.GoldFish;

/// <summary>
/// Meters are written as five characters: a digit for points, and a, b or c for one to three gold spins.
/// </summary>
public sealed class GoldFishTests
{
    private const long Bet = 10_000;

    private readonly Machine _machine = TestMachines.Find("GoldFish");

    /// <summary>
    /// In the second case the last meter goes from 2 to 3 and fills, and this also renews the gold
    /// reel that had one spin left. In the third nothing fills, so a runs out and c becomes b, and
    /// points on gold reels are lost. In the short case the second meter fills at 1 point and the
    /// third at 2.
    /// </summary>
    [Theory]
    [InlineData("10200", "30010", false, "c0210")]
    [InlineData("a0002", "00001", false, "c000c")]
    [InlineData("ac100", "31100", false, "0b200")]
    [InlineData("00100", "11100", true, "1cc00")]
    public void Meters_fill_renew_and_count_down(string before, string points, bool isShort, string after) =>
        Assert.Equal(Read(after), Meter.Advance(Read(before), [.. points.Select(point => point - '0')], isShort));

    [Fact]
    public void Gold_reels_pay_as_wilds_at_their_own_bet_and_keep_their_symbols()
    {
        // Writing and parsing the state shows as well that gold reels survive being stored.
        var state = MachineState.Parse(With("ccccc").ToJson());
        var reply = _machine.Spin(state, new(Bet), new Random(1)).Data;
        Assert.Equal(_machine.Data.Pays[1][^1] * Bet, reply.Coins("hit_line_wins"));
        Assert.InRange(reply.Grid().CountOf(1), 0, 5);
        // The spin has used one of three gold spins, and the trailing 1 marks the reel as gold.
        Assert.Equal("[2,1]", reply["wild_cols"]![0]!.ToJsonString());
        // Gold belongs to the bet it was earned at, so at double the bet the win stays within 20
        // of the smaller bets.
        Assert.InRange(_machine.Spin(state, new(2 * Bet), new Random(1)).Data.Coins(), 0, 20 * Bet);
        Assert.Equal("[3,1]", _machine.Enter(state).Data["wild_cols_by_bet"]![$"{Bet}"]![4]!.ToJsonString());
    }

    [Fact]
    public void The_average_bet_begins_anew_with_a_super_game()
    {
        var spin = _machine.Play(MachineState.Empty, new(Bet) { Outcome = "superfree" }, new Random(1))!;
        // The count still shows a whole cycle, but the rest of it is back at its defaults, so
        // earlier bets no longer weigh on the next average.
        Assert.Equal(new TriggerCount(SuperCycle.Cycle), spin.State.Get<Progress>().Count);
    }

    /// <summary>
    /// A claim of gold on reels that have none pays like empty meters. A claim of no gold on reels
    /// that have it gives up their wins, yet the meters move on as without a claim.
    /// </summary>
    [Theory]
    [InlineData("01200", "[[3,1],[3,1],[3,1],[3,1],[3,1]]")]
    [InlineData("cb200", "[[0,0],[0,0],[0,0],[0,0],[0,0]]")]
    public void A_claim_neither_turns_a_reel_gold_nor_moves_a_meter(string own, string claim)
    {
        var extra = JsonNode.Parse($$"""{"free_triggers": 0, "wild_cols": {{claim}}}""");
        for (var seed = 0; seed < 100; seed++)
        {
            var claimed = _machine.Spin(With(own), new(Bet) { Extra = extra }, new Random(seed));
            var plain = _machine.Spin(With("00000"), new(Bet), new Random(seed));
            var honest = _machine.Spin(With(own), new(Bet), new Random(seed));
            Assert.Equal(plain.Data.Coins(), claimed.Data.Coins());
            Assert.Equal(honest.Data["wild_cols"]!.ToJsonString(), claimed.Data["wild_cols"]!.ToJsonString());
        }
    }

    /// <summary>
    /// At ten triggers the meters are short and need 2, 1, 2, 1 and 2 points, so stored points are
    /// cut to one below full: 22222 becomes 10101. At eleven they are long again and 2 points stay.
    /// </summary>
    [Theory]
    [InlineData(10, "none", "10101")]
    [InlineData(10, "freespin", "10101")]
    [InlineData(11, "none", "22222")]
    public void Points_put_by_at_another_bet_do_not_fill_the_short_meters(int triggers, string outcome, string after)
    {
        var spin = _machine.Spin(With("22222", triggers), new(Bet) { Outcome = outcome }, new Random(1));
        Assert.Equal(Read(after), spin.State.Get<Progress>().MetersAt(Bet));
    }

    /// <summary>
    /// Nine triggers at 10,000 and the tenth at 110,000 average (90,000 + 110,000) / 10 = 20,000,
    /// twice the usual bet. A higher claim is cut to that, while a lower one of 15,000 is taken as
    /// it is.
    /// </summary>
    [Theory]
    [InlineData(8, 9_000_000, null)]
    [InlineData(9, 9_000_000, 2 * Bet)]
    [InlineData(9, 15_000, 15_000L)]
    public void The_tenth_trigger_is_super_at_the_lower_average(int triggers, long claim, long? superBet)
    {
        var request =
            new SpinRequest(11 * Bet) { Outcome = "freespin", Extra = new JsonObject { ["avg_bet"] = claim } };
        var state = _machine.Spin(With("00000", triggers), request, new Random(1)).State;
        var game = state.FreeGames.Single();
        Assert.Equal((11 * Bet, superBet), (game.Bet, game.SuperBet));

        // Its spins fill the meters of the player's own bet.
        var free = request with { Outcome = null, IsFreeSpin = true, FreeSpinId = game.Id };
        state = _machine.Spin(state, free, new Random(1)).State;
        Assert.Equal([Bet, 11 * Bet], state.Get<Progress>().Meters.Keys.Order());
    }

    /// <summary>
    /// The three ranges cover the cycle between them: its first place, the eight in the middle and
    /// its last.
    /// </summary>
    [Theory]
    [InlineData(0, 0)]
    [InlineData(1, 8)]
    [InlineData(9, 9)]
    public void Raising_the_bet_for_a_part_of_the_cycle_does_not_beat_the_house(int first, int last) =>
        Assert.InRange(Simulation.Play(_machine, 2_000_000, Bet, habits: new Timer(first, last)).Return, 0, 0.98);

    /// <summary>
    /// A digit gives a plain meter with that many points, while c gives a gold one with 'c' - 'a' +
    /// 1 = 3 spins.
    /// </summary>
    private static Meter[] Read(string meters) =>
        [.. meters.Select(each => char.IsDigit(each) ? new Meter(each - '0', false) : new(each - 'a' + 1, true))];

    private static MachineState With(string meters, int triggers = 1) => MachineState.Empty with
    {
        Own = new Progress
        {
            Count = new(triggers, triggers, Bet),
            Meters = new Progress().Meters.Add(Bet, Read(meters)),
        },
    };

    private sealed class Timer(int first, int last) : Habits
    {
        public override long NextBet(MachineState state, long usual, Random random) =>
            state.Get<Progress>().Count.Triggers % 10 is var lights && lights >= first && lights <= last
                ? 200 * usual
                : usual;
    }
}
