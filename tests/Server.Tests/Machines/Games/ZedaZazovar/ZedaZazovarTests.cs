/*
 * Checks the series and its performers' games, the rule for whole symbols, and the limits on
 * jackpots. Tests of what the client sees read the reply's JSON through Features, which lists the
 * landed symbols with their cell and value; tests of the rules read the machine's outcome
 * directly. Check holds the rules that belong to one performer, and is called for each performer
 * met in a long run of series. The tests in this class draw from one seeded random source per
 * instance.
 */
using System.Text.Json.Nodes;
using Rovav.Server.Machines;

namespace Rovav.Server.Tests.Machines.Games.ZedaZazovar;

/// <summary>What Costume Revue's client takes for granted.</summary>
public sealed class ZedaZazovarTests
{
    private const long Bet = 500_000;
    private const int Blank = -1;
    private const int Wild = 2;

    private readonly Machine _machine = TestMachines.Find("ZedaZazovar");
    private readonly Random _random = new(1);

    [Theory]
    [InlineData("respin")]
    [InlineData("grand")]
    [InlineData("angel")]
    [InlineData("hostess")]
    [InlineData("teacher")]
    [InlineData("multiplier")]
    public void A_series_pays_what_its_lights_its_jackpots_and_its_performers_show(string wish)
    {
        for (var round = 0; round < 20; round++)
        {
            var reply = _machine.Spin(MachineState.Empty, new(Bet) { Outcome = wish }, _random);
            var features = Features(reply);
            var figures = reply.Data["figure_list"]!.AsArray();
            var jackpots = reply.Data["jackpot_list"]!.AsArray();
            // A value that isn't a number is a name, either of a jackpot tier or of a performer. A
            // performer is known by having a board in the machine's data.
            var named = features.Where(feature => !long.TryParse(feature.Value, out _))
                .Select(feature => feature.Value).ToList();
            var performers = named.Where(name => _machine.Data.Boards.ContainsKey(name)).ToList();

            Assert.Equal(performers.Count, figures.Count);
            // Nine symbols bring a grand that no symbol names, so it is added to the expected
            // names. Except drops duplicates as Distinct does, so two symbols of one tier count as
            // one name here, while the sum below counts each win.
            Assert.Equal(
                features.Count == 9 ? [.. named.Except(performers), "grand"] : named.Except(performers),
                jackpots.Select(win => (string?)win!["jackpot_type"]).Distinct());
            // Three sources make up the total: coins on symbols, jackpots, and the spins of each
            // performer's game. Names add 0 in the first sum.
            Assert.Equal(
                features.Sum(feature => long.TryParse(feature.Value, out var coins) ? coins : 0)
                + jackpots.Sum(win => win!.Coins("jackpot_coins"))
                + figures.SelectMany(figure => figure!["spin_list"]!.AsArray()).Sum(spin => spin!.Coins()),
                reply.Data.Coins());

            // Without respins left the client would forget the series when the first performer spins.
            Assert.True((int)reply.Results()[0]["respin_left"]! > 0);
        }
    }

    [Fact]
    public void Each_performer_keeps_to_the_rules_of_her_or_his_game()
    {
        var seen = new HashSet<string>();
        for (var round = 0; round < 300; round++)
        {
            var reply = _machine.Spin(MachineState.Empty, new(Bet) { Outcome = "respin" }, _random);

            // In the order in which the client collects them.
            var performers = Features(reply).OrderBy(feature => feature.Cell).Select(feature => feature.Value)
                .Where(_machine.Data.Boards.ContainsKey);
            // Zip pairs by position, so the sorting by cell above decides which figure is checked
            // against which performer. It stops at the shorter list without failing; that the
            // counts agree is checked in the series test.
            foreach (var (performer, figure) in performers.Zip(reply.Data["figure_list"]!.AsArray()))
            {
                var spins = figure!["spin_list"]!.AsArray();
                Assert.True(figure.Coins() > 0);
                Assert.All(spins,
                    spin => Assert.True(spin!["total_wins"] is not null && spin["hit_lines"] is not null));
                Check(performer, spins);
                seen.Add(performer);
            }
        }
        // All four must have turned up, or the rules of a missing one would pass untested.
        Assert.Equal(4, seen.Count);
    }

    [Fact]
    public void Only_symbols_that_stand_whole_in_the_window_win_or_are_held()
    {
        var halfStops = 0;
        for (var spin = 0; spin < 5000; spin++)
        {
            var outcome = _machine.Play(MachineState.Empty, new(Bet), _random)!.Outcome;
            // Read it as (row == 1) == (the middle isn't blank). With a symbol in the middle, row
            // 1 alone is whole; with a blank there, rows 0 and 2 are.
            bool IsWhole(int column, int row) => row == 1 == (outcome.Grid[column][1] != Blank);

            Assert.All(outcome.Lines.SelectMany(line => line.Cells),
                cell => Assert.True(IsWhole(cell.Column, cell.Row)));
            // The landed symbols stand in the first step if the spin starts a series, and in
            // Bonuses if it doesn't.
            Assert.All(
                outcome.Series?.Steps[0].Landed ?? outcome.Bonuses!,
                bonus => Assert.True(IsWhole(bonus.Column, bonus.Row) && outcome.Grid[bonus.Column][bonus.Row] == 6));
            // Three whole bonus symbols start a series, two don't.
            Assert.Equal(outcome.Series is not null, (outcome.Series?.Steps[0].Landed ?? outcome.Bonuses!).Count > 2);
            halfStops += outcome.Grid.Count(column => column[1] == Blank);
        }
        // About 1.5 columns a spin must stop with a blank in the middle, which shows that both
        // kinds of stop were tested and neither is rare.
        Assert.InRange(halfStops, 7000, 8000);
    }

    [Fact]
    public void A_forged_meter_raises_no_jackpot_above_its_ceiling_and_a_low_bet_wins_no_grand()
    {
        var forged =
            new JsonObject { ["mini"] = long.MaxValue, ["minor"] = "9e17", ["major"] = -5, ["grand"] = long.MaxValue };
        foreach (var bet in (long[])[Bet, 10_000])
        {
            for (var round = 0; round < 50; round++)
            {
                var request = new SpinRequest(bet) { Outcome = "jackpot", JackpotData = forged };
                // The claims are huge, text and negative, so both ends of the range are put to the
                // test.
                Assert.All(_machine.Play(MachineState.Empty, request, _random)!.Outcome.AllJackpots, win =>
                {
                    var tier = _machine.Jackpots[win.Tier];
                    Assert.InRange(win.Coins, bet * tier.Min, bet * tier.Max!.Value);
                    // At the bet of 10,000 a tier that opens at a higher bet must not be among the
                    // wins.
                    Assert.True(bet >= tier.OpenFrom);
                });
            }
        }
    }

    private static void Check(string performer, JsonArray spins)
    {
        switch (performer)
        {
            case "angel":
                // Up to two spins may pass without a win. From the first win on, the second column
                // stays as it is and every spin but the last must win. For wins of 0, 300, 200, 0
                // the first is 1, the last three spins share the column, and the final 0 is
                // allowed.
                var first = spins.TakeWhile(spin => spin!.Coins() == 0).Count();
                Assert.InRange(first, 0, 2);
                Assert.All(spins.Skip(first), spin => Assert.Equal(Column(spins[first], 1), Column(spin, 1)));
                Assert.All(spins.Skip(first).SkipLast(1), spin => Assert.True(spin!.Coins() > 0));
                break;
            case "teacher":
                // Each listed position must show a wild in that same spin's grid.
                Assert.All(spins, spin => Assert.All(spin!["wild_position"]!.AsArray(), cell =>
                    Assert.Equal(Wild, (int)spin["item_list"]![(int)cell![0]!]![(int)cell[1]!]!)));
                break;
            case "conjuror":
                // One multiplier is drawn for the whole game, so all spins must carry the same.
                Assert.Contains((int)spins[0]!["multiplier"]!, (int[])[5, 10, 15, 20, 25, 30]);
                Assert.Single(spins.Select(spin => (int)spin!["multiplier"]!).Distinct());
                break;
        }
    }

    private static string Column(JsonNode? spin, int column) => spin!["item_list"]![column]!.ToJsonString();

    /// <summary>
    /// Column * 10 + row gives one number that sorts by column first, then by row: column 2, row 1
    /// is 21.
    /// </summary>
    private static List<(int Cell, string Value)> Features(MachineReply reply) =>
    [
        .. reply.Results().SelectMany(result => result["bonus_features"] as JsonArray ?? [])
            .Select(entry => (((int)entry![0]! * 10) + (int)entry[1]!, $"{entry[3]}")),
    ];
}
