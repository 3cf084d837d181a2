/*
 * Checks how free spins are won and how a player can take coins for the spins he has left. Running
 * builds a state in the middle of a free game and Credit the request to cash it in, so those tests
 * need no spin that triggers a game first. The loops repeat random draws and check them against
 * bounds, and a simulation checks the return of a player who plays his spins.
 */
using System.Text.Json.Nodes;
using Rovav.Server.Machines;
using Rovav.Server.Machines.Games.ZirorIvuza;

namespace Rovav.Server.Tests.Machines.Games.ZirorIvuza;

public sealed class ZirorIvuzaTests
{
    private const long Bet = 300_000;
    private const long LineBet = Bet / 30;
    private const int GameId = 7;
    private const long WonSoFar = 123_456;

    private readonly Machine _machine = TestMachines.Find("ZirorIvuza");
    private readonly Random _random = new(1);

    [Theory]
    [InlineData("freespin", 5, 15)]
    [InlineData("scales", 20, 150)]
    public void Each_line_of_lotus_flowers_wins_five_spins_and_is_sent_as_a_line(string wish, int least, int most)
    {
        for (var spin = 0; spin < 50; spin++)
        {
            var outcome = _machine.Play(MachineState.Empty, new(Bet) { Outcome = wish }, _random)!.Outcome;

            // Five spins for each line mean one to three lines for the first wish and 4 to 30 for
            // the second.
            Assert.InRange(outcome.FreeSpins, least, most);
            Assert.Equal(outcome.FreeSpins, 5 * outcome.Lines.Count(line => line.Symbol == 0));
            Assert.DoesNotContain(1, outcome.Grid[0]);
        }
    }

    [Theory]
    [InlineData(19, 19)]
    [InlineData(25, 25)]
    [InlineData(25, 1_000_000)]
    public void The_credit_follows_the_servers_count_and_ends_the_game(int left, int claimed)
    {
        for (var draw = 0; draw < 50; draw++)
        {
            var reply = _machine.Act(Running(left), Credit(GameId, claimed), _random);

            // For 19 spins at a line bet of 10,000 the coins lie between 1,900,000 and 9,500,000.
            // The bounds follow the server's 25 spins even where the client claims a million.
            Assert.InRange(reply.Data.Coins("left_wins"), left * 10 * LineBet, left * 50 * LineBet);
            Assert.Equal(WonSoFar + reply.Data.Coins("left_wins"), reply.Credit);
            Assert.Equal(reply.Credit, reply.Data.Coins());
            Assert.Empty(reply.State.FreeGames);

            // The repeated request tells the same total but credits nothing.
            var again = _machine.Act(reply.State, Credit(GameId, claimed), _random);
            Assert.Equal((0, reply.Data.Coins()), (again.Credit, again.Data.Coins()));
        }
    }

    [Theory]
    [InlineData(18, GameId)]
    [InlineData(25, GameId + 1)]
    public void Too_few_spins_or_another_game_get_no_credit(int left, int id)
    {
        // Nineteen spins are enough in the test above, so 18 is the highest count that is refused,
        // although the client claims 25. The second case has enough spins but names another game.
        var state = Running(left);

        var reply = _machine.Act(state, Credit(id, 25), _random);

        Assert.Equal((MachineReply.Refused, 0, state), (reply.Code, reply.Credit, reply.State));
    }

    /// <summary>The machine's own habits take the coins, and the tests of all machines simulate those.</summary>
    [Fact]
    public void A_player_who_always_plays_his_spins_gets_the_same_return() =>
        Assert.InRange(Simulation.Play(_machine, 1_000_000, Bet, habits: new Habits()).Return, 0.92, 0.96);

    private static MachineState Running(int left) =>
        MachineState.Empty.With(new FreeGame(GameId, Bet, 30, left, 0, WonSoFar));

    private static ActionRequest Credit(int id, int left) =>
        new(ZirorIvuzaMachine.Credit, new JsonObject { ["free_spin_id"] = id, ["free_spin_left"] = left });
}
