/*
 * Tests the choice that follows a trigger: zero spins takes the coin series, a positive number
 * exchanges it for free spins. Spin forces a trigger from an empty state, Choose answers it with
 * the id from its reply, and Act sends the same request with a free state and id. Replies carry
 * their own states, so one trigger can be answered in several ways within a test. Further tests
 * limit what forged jackpot meters pay and compare the return of both choices.
 */
using System.Text.Json.Nodes;
using Rovav.Server.Machines;
using Rovav.Server.Machines.Games.ZorerAvarAdaru;

namespace Rovav.Server.Tests.Machines.Games.ZorerAvarAdaru;

public sealed class ZorerAvarAdaruTests
{
    private const long Bet = 264_000;

    private readonly Machine _machine = TestMachines.Find("ZorerAvarAdaru");
    private readonly Random _random = new(1);

    private ZorerAvarAdaruData Data => (ZorerAvarAdaruData)_machine.Data;

    /// <summary>
    /// Counts a series as the player is shown it: gold coins collect the first ones, then green ones collect all.
    /// </summary>
    [Theory]
    [InlineData("respin")]
    [InlineData("green")]
    [InlineData("extra")]
    [InlineData("jackpot")]
    public void A_series_pays_what_its_coins_add_up_to(string wish)
    {
        for (var round = 0; round < 50; round++)
        {
            var trigger = Spin(wish);
            var series = Choose(trigger, 0);
            JsonNode[] results = [.. series.Data["series"]!["spin_list"]!.AsArray().Select(result => result!)];
            // Keeps the sum of the red coins, the running total and the cells held so far. Red
            // coins worth 100 and one gold coin make 200; two green coins then show 200 and 400,
            // and the total ends at 800.
            var (first, total, held) = (0L, 0L, new HashSet<(int, int)>());
            foreach (var (index, result) in results.Index())
            {
                var coins = CoinsOn(result);
                Assert.All(coins, coin => Assert.True(held.Add((coin.Column, coin.Row)), "A coin is listed twice."));
                // Coins are listed only in the result in which they land, but the screen goes on
                // showing them, so it must match all cells gathered so far.
                Assert.Equal(held.Order(), Cells(result, 2));
                Assert.Equal(results.Length - 1 - index, result.Count("respin_left"));
                if (index == 0)
                {
                    first = total = coins.Sum(coin => coin.Value);
                    Assert.All(coins, coin => Assert.Equal("RED", coin.Type));
                    continue;
                }

                // Gold coins must be added before the green ones of the same result, because a
                // green coin is worth the total at its turn, gold included.
                foreach (var coin in coins.Where(coin => coin.Type == "GOLD"))
                {
                    Assert.Equal(first, coin.Value);
                    total += first;
                }

                // Each green coin doubles the total, so the values are right only in this order,
                // by column and then by row.
                foreach (var coin in coins.Where(coin => coin.Type == "GREEN").OrderBy(coin => coin.Column)
                    .ThenBy(coin => coin.Row))
                {
                    Assert.Equal(total, coin.Value);
                    total *= 2;
                }
            }

            // A series has six respins and one more for each result marked so. A full screen of 15
            // cells may end it sooner, and only then is there a jackpot.
            var more = results.Count(result => result["one_more"] is not null);
            Assert.True(held.Count == 15
                || results.Length - 1 == 6 + more, "The respins don't match the cells that bring more.");
            var jackpot = (series.Data["series"]!["bonus_jackpot"] as JsonArray)?[1];
            Assert.Equal(held.Count == 15, jackpot is not null);
            // The trigger itself is credited only the coins of its first screen. Taking the series
            // then credits the full total and the jackpot.
            Assert.Equal(results[0].Coins(), trigger.Credit);
            Assert.Equal(total + ((long?)jackpot ?? 0), series.Credit);
        }
    }

    /// <summary>Two series that begin alike are told alike, whatever they are worth.</summary>
    [Fact]
    public void Nothing_tells_the_series_before_the_choice()
    {
        string[] wishes = ["respin", "green", "extra", "jackpot"];
        foreach (var trigger in wishes.Select(Spin))
        {
            var results = trigger.Results();
            Assert.Equal(7, results.Count);
            // The text is compared as a whole, so one extra member that hinted at the outcome
            // would fail. After the first screen each result repeats its symbols and its count of
            // coins, and only respin_left changes, from 5 down to 0.
            Assert.All(results.Skip(1).Index(), result => Assert.Equal(
                $$"""{"item_list":{{results[0]["item_list"]!.ToJsonString()}},"respin_left":{{5 - result.Index}},"bonus_count":{{Cells(results[0], 2).Count()}}}""",
                result.Item.ToJsonString()));
            Assert.Equal(["respin_id", "respin_count", "bonus_count", "spin_list", "free_spin_id"],
                trigger.Data.Select(member => member.Key));
        }
    }

    [Fact]
    public void The_first_choice_holds_and_is_paid_once()
    {
        var trigger = Spin("respin");
        var first = CoinsOn(trigger.Results()[0]).Sum(coin => coin.Value);

        // Free spins credit nothing at once. The first coins become the start of the free game's
        // winnings and stay owed in the state.
        var free = Choose(trigger, 8);
        Assert.Equal((8, 0), (free.Data.Count("free_spin_count"), free.Credit));
        Assert.Equal((first, first), (free.Data.Coins("first_bonus_wins"), free.Data.Coins()));
        Assert.Equal(first, free.State.Owed);
        // A second answer with the other choice gets the first reply again, without credit and
        // with the same sum owed.
        var second = Act(free.State, trigger.Data.Count("free_spin_id"), 0);
        Assert.Equal((free.Data.ToJsonString(), 0, first),
            (second.Data.ToJsonString(), second.Credit, second.State.Owed));

        var game = _machine.Enter(MachineState.Parse(free.State.ToJson())).Data["free_spin_info"]![0]!;
        Assert.Equal((first, first),
            (game["extra_data"]!.Coins("first_bonus_wins"), game["extra_data"]!.Coins("free_bonus_wins")));

        // Goes back to the state of the trigger and takes the series this time. Asking for eight
        // spins afterwards leaves nothing owed.
        var series = Choose(trigger, 0);
        Assert.False(series.Data.ContainsKey("free_spin_count"));
        Assert.Equal(0, Act(series.State, trigger.Data.Count("free_spin_id"), 8).State.Owed);
    }

    [Fact]
    public void A_senseless_choice_is_refused_and_an_open_one_is_paid_on_leaving_the_next_entry_or_spin()
    {
        var trigger = Spin("respin");
        var id = trigger.Data.Count("free_spin_id");
        var owed = trigger.State.Owed;
        // Refused are an amount that is not on offer, a negative one, the id of another game, and
        // a choice where no trigger is open.
        Assert.All(
            [Act(trigger.State, id, 100), Act(trigger.State, id, -8), Act(trigger.State, id + 1, 8),
                Act(MachineState.Empty, id, 0)],
            reply => Assert.Equal((MachineReply.Refused, 0), (reply.Code, reply.Credit)));

        // The three ways out below each start from the trigger's state, and each pays the owed
        // coins. After an entry or Settle nothing is left to pay, and after an entry the choice
        // can no longer be made.
        var entry = _machine.Enter(trigger.State);
        Assert.Equal((owed, owed, 0), (entry.Credit, entry.Data.Coins("settled_coins"), entry.State.Owed));
        var (left, coins) = _machine.Settle(trigger.State);
        Assert.Equal((owed, 0), (coins, _machine.Enter(left).Credit));
        Assert.Empty(entry.Data["free_spin_info"]!.AsArray());
        Assert.NotEqual(0, Act(entry.State, id, 8).Code);
        Assert.Equal(owed, _machine.Spin(trigger.State, new(Bet) { Outcome = "none" }, _random).Credit);
    }

    [Fact]
    public void Each_gold_coin_of_a_free_spin_pays_the_first_coins_again()
    {
        var trigger = Spin("respin");
        var free = Choose(trigger, 8);
        var (id, each) = (free.Data.Count("free_spin_id"), free.Data.Coins("first_bonus_wins"));
        foreach (var wish in (string[])["collect", "retrigger"])
        {
            // Both wishes start from the state right after the choice, so neither sees the
            // winnings of the other.
            var spin = _machine.Spin(free.State,
                new(Bet) { IsFreeSpin = true, FreeSpinId = id, Outcome = wish }, _random);
            var coins = Cells(spin.Data, 2).Count();

            // Four coins pay four times the first coins and bring four more spins. The game's
            // bonus total is then five times that sum, as it began with the first coins.
            Assert.Equal((each * coins, coins >= 4 ? 4 : 0),
                (spin.Data.Coins("bonus_wins"), spin.Data.Count("free_spin_count")));
            Assert.Equal(each + spin.Data.Coins(), spin.State.Owed);
            Assert.Equal(each * (coins + 1),
                _machine.Enter(spin.State).Data["free_spin_info"]![0]!["extra_data"]!.Coins("free_bonus_wins"));
            Assert.False(spin.Data.ContainsKey("bonus_feature"));
        }
    }

    [Fact]
    public void A_forged_meter_pays_no_more_than_it_can_have_grown_by()
    {
        const long high = 660_000;
        var forged = new JsonObject
        {
            ["mini"] = long.MaxValue,
            ["minor"] = long.MaxValue,
            ["major"] = long.MaxValue,
            ["grand"] = long.MaxValue,
        };
        var state = MachineState.Empty;
        for (var spin = 0; spin < 10; spin++)
        {
            // Ten paid spins let the major grow by one percent of the bet each, 66,000 coins in
            // all at a bet of 660,000.
            state = _machine.Spin(state, new(high) { Outcome = "none" }, _random).State;
        }

        (string Tier, long Most)[] limits =
        [
            ("mini", 5 * high), ("major", (100 * high) + (10 * high / 100)),
            ("grand", (500 * high) + Data.GrandBase + Data.GrandGrowth),
        ];
        foreach (var (tier, most) in limits)
        {
            MachineReply won;
            do
            {
                // Each try starts from the state after those ten spins, so repeating until the
                // wanted tier comes up does not let the meters grow.
                won = _machine.Spin(state, new(high) { Outcome = "pick", JackpotData = forged }, _random);
            }
            while ((string)won.Data["wild_jackpot"]![0]! != tier);

            Assert.Equal(most, (long)won.Data["wild_jackpot"]![1]!);
            Assert.Equal(won.Data.Coins("hit_line_wins") + most, won.Data.Coins());
            // The winning spin adds its own share only to a major that it did not win: the meter
            // then stands at eleven shares, while a won major is back at 0. The payout holds ten
            // shares, without that of the spin itself.
            Assert.Equal(tier == "major" ? 0 : 11 * high / 100, won.State.Get<Progress>().MajorGrowth);
        }
    }

    /// <summary>It was never won before, and then begins anew.</summary>
    [Fact]
    public void A_grand_pays_no_more_than_it_can_have_grown_by_since_it_was_won()
    {
        const long now = 1_800_000_000;
        const long high = 660_000;
        // A state without an earlier win allows the full GrandGrowth. Right after a win the growth
        // is 0, and when Now is 60 higher it is 120 times GrandPace, so the limit depends on Now
        // and not on the number of spins.
        var full = WinGrand(MachineState.Empty with { Now = now });
        Assert.Equal(Data.GrandGrowth, full.Growth);
        Assert.Equal(0, (long)_machine.Enter(full.State).Data["jackpot_growth"]!["grand"]!);
        Assert.Equal(0, WinGrand(full.State).Growth);
        Assert.Equal(2 * 60 * Data.GrandPace, WinGrand(full.State with { Now = now + 60 }).Growth);

        (long Growth, MachineState State) WinGrand(MachineState state)
        {
            var claim = new JsonObject { ["grand"] = long.MaxValue };
            var won = _machine.Play(state, new(high) { Outcome = "grand", JackpotData = claim }, _random)!;
            // Takes the 500 bets and the base off the prize, so that only the growth is compared.
            // Single also proves that no other jackpot is won besides.
            return (Assert.Single(won.Outcome.AllJackpots).Coins - (500 * high) - Data.GrandBase, won.State);
        }
    }

    [Theory]
    [InlineData(8_000, false, 0)]
    [InlineData(8_000, true, 0)]
    [InlineData(264_000, false, 1)]
    [InlineData(264_000, true, 1)]
    public void Both_sides_of_the_choice_return_about_the_same(long bet, bool takesSeries, double grandShare)
    {
        // The habits hold to one side of the choice for the whole run, so each side must reach the
        // range by itself and cannot be made up for by the other.
        var tally = Simulation.Play(_machine, 2_000_000, bet,
            habits: new ZorerAvarAdaruHabits(Data, takesSeries, grandShare));

        Assert.InRange(tally.Return, .915, .965);
    }

    /// <summary>
    /// Yields the cells by column and then by row, which is also the order of sorted pairs. The
    /// comparisons with held.Order() rely on that.
    /// </summary>
    private static IEnumerable<(int Column, int Row)> Cells(JsonNode result, int symbol) =>
        from column in result["item_list"]!.AsArray().Index()
        from cell in column.Item!.AsArray().Index()
        where (int)cell.Item! == symbol
        select (column.Index, cell.Index);

    /// <summary>
    /// A coin is sent as column, row, type and value, the value as text. A result without coins
    /// gives an empty array.
    /// </summary>
    private static (int Column, int Row, string Type, long Value)[] CoinsOn(JsonNode result) =>
    [
        .. (result["bonus_feature"] as JsonArray ?? []).Select(coin =>
            ((int)coin![0]!, (int)coin[1]!, (string)coin[2]!, long.Parse((string)coin[3]!))),
    ];

    private MachineReply Spin(string wish) => _machine.Spin(MachineState.Empty, new(Bet) { Outcome = wish }, _random);

    private MachineReply Choose(MachineReply trigger, int spins) =>
        Act(trigger.State, trigger.Data.Count("free_spin_id"), spins);

    private MachineReply Act(MachineState state, int id, int spins) => _machine.Act(
        state, new(ZorerAvarAdaruMachine.Choice, new JsonObject { ["free_spin_id"] = id, ["free_spin_count"] = spins }),
        _random);
}
