/*
 * Runs each machine through the same checks: its wishes come true, client and server agree on
 * coins, malformed claims do no harm and a waiting free game blocks paid spins. ClientModel plays
 * the rounds and makes most of the assertions itself, while NonsenseHabits wraps a machine's own
 * habits for the simulation. The last test compares the catalogue with the released machines and
 * the data files.
 */
using Rovav.Server.Machines;

namespace Rovav.Server.Tests.Machines;

/// <summary>
/// What holds for every machine, whatever its rules. A released one is tested here by being released.
/// </summary>
public class EveryMachineTests
{
    /// <summary>
    /// All have the outer form of JSON but hold wrong types, a negative index, a number too large
    /// for a long, half a surrogate pair or the same name twice.
    /// </summary>
    private static readonly string[] Nonsense =
    [
        "[]", "{}", """[[], {"a": null}, -1, "x", 1e40]""",
        """{"mini": [], "minor": "x", "major": -1, "grand": 1e40, "super": {}, "avg_bet": "", "free_spin_id": [1]}""",
        """{"mini": "\ud800", "grand": {"a": 1, "a": 2}, "avg_bet": "\ud800", "avg_bet": "\ud800", "\ud800": 1}""",
    ];

    public static TheoryData<string> Machines => TestMachines.All;

    [Theory]
    [MemberData(nameof(Machines))]
    public void Every_wish_comes_and_is_paid_as_shown(string name)
    {
        var machine = TestMachines.Find(name);
        foreach (var wish in machine.Wishes)
        {
            // The level must satisfy both the wish and its least bet, so the higher one counts.
            var level = Math.Max(wish.LeastLevel, machine.LevelFor(wish.LeastBet));
            var bet = machine.BetsAt(level).First(bet => bet >= wish.LeastBet);
            // PlayRound fails by itself if the wish hasn't come by the time the machine rests.
            ClientModel.For(machine, bet, level).PlayRound(wish.Name);
        }
    }

    [Theory]
    [MemberData(nameof(Machines))]
    public void Client_and_server_count_the_same_coins(string name)
    {
        var machine = TestMachines.Find(name);
        // Intersect leaves out a feature that the machine doesn't have. "none" is added in any
        // case, so the list is never empty.
        string[] features = [.. machine.Wishes.Select(wish => wish.Name).Intersect(["freespin", "respin"]), "none"];
        var client = ClientModel.For(machine, machine.Data.Expected.Bets[^1]);
        for (var round = 0; round < 1000; round++)
        {
            // Every fifth round asks for a feature in turn, the rest are left to chance. With
            // three features, round 0 asks for "freespin", 5 for "respin", 10 for "none" and 15
            // for "freespin" again.
            client.PlayRound(round % 5 == 0 ? features[round / 5 % features.Length] : null);
        }
    }

    [Theory]
    [MemberData(nameof(Machines))]
    public void Nonsense_in_claims_is_borne(string name)
    {
        var machine = TestMachines.Find(name);
        foreach (var nonsense in Nonsense)
        {
            // The simulation throws when a request fails or is refused.
            var habits = new NonsenseHabits(machine, nonsense);
            Assert.True(Simulation.Play(machine, 4_000, machine.Data.Expected.Bets[^1], habits: habits).Return > 0);
        }

        Assert.NotEqual(0, machine.Act(MachineState.Empty, new("no such action"), new Random(1)).Code);
    }

    [Theory]
    [MemberData(nameof(Machines))]
    public void No_spin_is_paid_for_while_a_free_game_waits(string name)
    {
        var machine = TestMachines.Find(name);
        var spin = new SpinRequest(machine.Data.Expected.Bets[^1]) { Level = 30 };
        var random = new Random(1);
        // The sequence is lazy, so playing stops at the first state with a free game. All attempts
        // share one seeded Random; a new one for each would repeat the same spin.
        if (Enumerable.Range(0, 5_000).Select(_ => Win()).FirstOrDefault(state => state.FreeGames.Count > 0)
            is { } waiting)
        {
            Assert.Equal(MachineReply.Refused, machine.Spin(waiting, spin, random).Code);
        }
        else
        {
            // Having won no free game is fine only for a machine without a wish for one; otherwise
            // the test would pass without testing anything.
            Assert.DoesNotContain(machine.Wishes, wish => wish.Name.Contains("free", StringComparison.Ordinal));
        }

        // Some free games are only chosen after the spin.
        MachineState Win()
        {
            var state = machine.Spin(MachineState.Empty, spin, random).State;
            return machine.Habits.NextAction(state, spin.TotalBets, random) is { } action
                ? machine.Act(state, action, random).State
                : state;
        }
    }

    [Fact]
    public void Only_released_machines_are_on_offer()
    {
        var all = new MachineCatalogue(withUnreleased: true);
        var released = all.All.Where(machine => machine.Data.Released).Select(machine => machine.Name);
        Assert.Equal(released, new MachineCatalogue().Names);

        // The content looks for a machine's data by its name.
        var files = DataFile.List("Machines/Games").Select(Path.GetFileNameWithoutExtension);
        // Both sides are sorted, because only the names matter here and not their order.
        Assert.Equal(all.Names.Order(), files.Order());
    }

    /// <summary>
    /// Plays on honestly, but sends rubbish with its spins, and before each action one with rubbish in it.
    /// </summary>
    private sealed class NonsenseHabits(Machine machine, string nonsense) : Habits
    {
        public override SpinRequest Claiming(SpinRequest request, MachineState state)
        {
            var claims = TestMachines.Claims(nonsense);
            return request with { Extra = claims, JackpotData = claims };
        }

        public override ActionRequest? NextAction(MachineState state, long bet, Random random)
        {
            var action = machine.Habits.NextAction(state, bet, random);
            if (action is not null)
            {
                // The reply's state is dropped, so the honest action returned below still starts
                // from the state before the rubbish. Refusing is allowed, but a negative credit
                // isn't.
                var reply = machine.Act(state, action with { Params = TestMachines.Claims(nonsense) }, random);
                Assert.True(reply.Credit >= 0);
            }

            return action;
        }
    }
}
