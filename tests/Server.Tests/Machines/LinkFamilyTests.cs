/*
 * Holds several machines to the shape of reply that their clients can show. The long test carries
 * one state through 5,000 spins for each machine and hands the replies to CheckScreen and, where
 * there is a series, to CheckSeries, which replays it result by result. Two shorter tests check
 * that a scripted outcome or a tester's wish is met.
 */
using System.Text.Json.Nodes;
using Rovav.Server.Machines;

namespace Rovav.Server.Tests.Machines;

/// <summary>What the clients of the first three machines, and of the two test doubles, take for granted.</summary>
public class LinkFamilyTests
{
    private const int Wild = 1;
    private const int Bonus = 2;
    private const int Door = 12;

    public static TheoryData<string> Machines => ["VederErud", "VuvadidOrud", "ZozaviDeva", "RezaVidor", "DuviZarov"];

    [Theory]
    [MemberData(nameof(Machines))]
    public void Replies_keep_to_what_the_client_expects(string name)
    {
        var machine = TestMachines.Find(name);
        var random = new Random(11);
        var state = MachineState.Empty;
        for (var spin = 0; spin < 5_000; spin++)
        {
            var game = state.FreeGames.FirstOrDefault(game => !game.IsFinished);
            // A free game that still waits for a choice is given the first option before it is
            // spun.
            if (game?.Choices > 0)
            {
                state = machine.Choose(state, game.Id, 0).State;
            }

            var request = new SpinRequest(200_000)
            {
                IsFreeSpin = game is not null,
                FreeSpinId = game?.Id ?? 0,
                Outcome = spin % 50 == 0 ? "respin" : null,
            };
            // A free game that is open is played on with its own id, and every fiftieth spin asks
            // for a series, so that series come up often enough to be checked.
            var reply = machine.Spin(state, request, random);
            state = reply.State;

            CheckScreen(machine, reply, isFree: game is not null);
            if (reply.Data["spin_list"] is JsonArray series)
            {
                CheckSeries(machine, reply.Data, series);
            }
        }
    }

    [Theory]
    [InlineData("VederErud", "freespin", "free_spin_count")]
    [InlineData("VederErud", "respin", "spin_list")]
    [InlineData("VuvadidOrud", "jackpot", "jackpot_list")]
    [InlineData("VederErud", "grand", "spin_list")]
    [InlineData("ZozaviDeva", "bigwin", "hit_lines")]
    [InlineData("RezaVidor", "freespin", "choose_free_spin")]
    public void Scripts_get_the_outcome_they_ask_for(string name, string outcome, string member)
    {
        var request = new SpinRequest(200_000) { Outcome = outcome };
        var data = TestMachines.Find(name).Spin(MachineState.Empty, request, new Random(4)).Data;
        Assert.True(data.ContainsKey(member));
        // The member alone does not prove these two outcomes, as any series has a spin_list and
        // any line win has hit_lines. They must also name the grand or win at least ten times the
        // bet.
        Assert.True(outcome != "grand" || data.ToJsonString().Contains("\"grand\"", StringComparison.Ordinal));
        Assert.True(outcome != "bigwin" || (double)data["win_ratio"]! >= 10);
    }

    [Fact]
    public void Testers_get_the_members_they_ask_for()
    {
        var wish = JsonNode.Parse("""{"respin_count":{"$gt":5},"jackpot_type":"minor","choose_free_spin":{}}""")!
            .AsObject();
        var request = new SpinRequest(100_000) { TestData = wish };
        var data = TestMachines.Find("VuvadidOrud").Spin(MachineState.Empty, request, new Random(4)).Data;
        Assert.True(data.Count("respin_count") > 5);
        Assert.Contains(data["jackpot_list"]!.AsArray(), win => (string?)win!["jackpot_type"] == "minor");
    }

    private static void CheckScreen(Machine machine, MachineReply reply, bool isFree)
    {
        // The first result is the screen of the spin itself; respins are left to CheckSeries.
        var first = reply.Results()[0];
        var grid = first.Grid();
        Assert.Equal([3, 3, 3, 3, 3], grid.Select(column => column.Length));
        Assert.All(grid, column => Assert.True(column.Count(id => id == 0) <= 1, "Two scatters on one reel."));

        var winsFreeSpins = first.Count("free_spin_count") + first.Count("choose_free_spin") > 0;
        Assert.False(winsFreeSpins && reply.Data.ContainsKey("spin_list"), "Free spins and a series at once.");
        Assert.False(winsFreeSpins && first.Count("free_spin_id") == 0, "Free spins without an id are lost.");
        Assert.Equal(first.Coins("hit_line_wins") + first.Coins("scatter_wins"), first.Coins());

        var wilds = (first["wild_in_line"] as JsonArray ?? []).SelectMany(line => line!.AsArray())
            .Select(cell => ((int)cell![0]!, (int)cell[1]!)).ToList();
        // A wild that helps several lines may be listed only once across all of them.
        Assert.Equal(wilds.Distinct(), wilds);
        Assert.All(wilds, cell => Assert.Equal(Wild, grid[cell.Item1][cell.Item2]));

        var hasDoors = machine.Name == "VuvadidOrud" && grid.Any(column => column.Contains(Door));
        // Works in both directions: doors on the screen need their item, and an item without doors
        // fails as well. For the other machines the item must be missing.
        Assert.Equal(hasDoors, first["door_item"] is not null);
        Assert.True(isFree || !hasDoors, "Doors outside free spins.");
    }

    private static void CheckSeries(Machine machine, JsonObject data, JsonArray series)
    {
        // The first entry is the screen that started the series, so it is not counted as a respin.
        var respins = series.Count - 1;
        Assert.InRange(respins, 1, int.MaxValue);
        Assert.Equal(respins, data.Count("respin_count"));
        Assert.NotEqual(0, data.Count("respin_id"));

        var held = new HashSet<(int, int)>();
        var coins = 0L;
        var tiers = new List<string>();
        var empty = 0;
        for (var index = 0; index <= respins; index++)
        {
            // A series ends after three results in a row without a landing, or with 15 held
            // symbols. Index 1 is let through because even a first screen that is already full is
            // followed by one respin.
            Assert.True(empty < 3 && (held.Count < 15 || index == 1), "The series went on after its end.");
            var result = series[index]!;
            Assert.Equal(respins - index, result.Count("respin_left"));

            var landed = result["bonus_features"] as JsonArray ?? [];
            foreach (var bonus in landed)
            {
                Assert.True(held.Add(((int)bonus![0]!, (int)bonus[1]!)), "A held symbol landed again.");
                // A coin symbol carries its value as text in the fourth place, while the others
                // have the name of their jackpot there.
                if ((string?)bonus[2] == "TB")
                {
                    coins += long.Parse((string)bonus[3]!);
                }
                else
                {
                    tiers.Add((string)bonus[3]!);
                }
            }

            var grid = result.Grid();
            var shown = from column in Enumerable.Range(0, 5)
                        from row in Enumerable.Range(0, 3)
                        where grid[column][row] == Bonus
                        select (column, row);
            // The screen must show exactly the symbols gathered so far, so a held symbol may
            // neither vanish nor appear without being listed.
            Assert.True(held.SetEquals(shown), "The screen and the bonus symbols differ.");
            Assert.True(index == 0 || grid.All(column => column.All(id => id == Bonus || IsOrdinary(id))));
            // Any landing resets the count. If symbols land on respins 1 and 3 and none after, the
            // series ends with respin 6.
            empty = landed.Count > 0 ? 0 : empty + 1;
        }

        Assert.True(empty == 3 || held.Count == 15, "The series ended too early.");
        // The grand is never the prize of a single symbol. It is won by filling the screen, and
        // goes last because the list of jackpots is compared in order.
        Assert.DoesNotContain("grand", tiers);
        if (held.Count == 15)
        {
            tiers.Add("grand");
        }

        // The jackpots are listed either beside the series or in its last result, depending on the
        // machine.
        var jackpots = (data["jackpot_list"] ?? series[^1]!["jackpot_list"])!.AsArray();
        Assert.Equal(tiers, jackpots.Select(win => (string)win!["jackpot_type"]!));
        Assert.Equal(coins + jackpots.Sum(win => win!.Coins("jackpot_coins")), data.Coins());

        bool IsOrdinary(int id) => id != Wild && machine.Data.Pays.ContainsKey(id);
    }
}
