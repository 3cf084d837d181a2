/*
 * Plays the quest without a server, by sending commands through a TestCall to an account store of
 * its own. A test calls FinishMachine until enough machines are finished and then reads Spins,
 * Stakes and Rewards. Within it, a paid spin is followed by PlayOn until no feature, respin or
 * free game is open. The machine's state lives in the account store and is read again after each
 * command. The seed fixes the random numbers.
 */
using System.Text.Json.Nodes;
using Rovav.Server.Accounts;
using Rovav.Server.Machines;
using Rovav.Server.SideGames;
using Rovav.Server.SideGames.Quest;

namespace Rovav.Server.Tests.SideGames;

/// <summary>Plays the machine quest with the highest bet and whatever that wins, at one level.</summary>
internal sealed class Voyager : IDisposable
{
    private static readonly ServerOptions Options = new() { CipherKey = "", SideGames = SideGameSet.Only("quest") };

    private readonly AccountStore _accounts = new(null);
    private readonly Random _random;
    private readonly Player _player;
    private readonly TestCall _calls;
    private readonly int _level;
    private string _machine = "";

    public Voyager(int level, Difficulty difficulty, int seed)
    {
        _level = level;
        _random = new Random(seed);
        // A quarter of the largest long pays for any stakes here and leaves room for winnings
        // without overflow.
        _player = _accounts.Create(new Player { Level = level, Coins = long.MaxValue / 4 });
        _calls = new TestCall(_player, Options, _random, _accounts);
        Ask("get_quest_information");
        // Set directly on the state, without the command that a client would use.
        Quest.Difficulty = difficulty;
    }

    public QuestState Quest => _player.StateOf<QuestState>();

    /// <summary>The paid spins so far.</summary>
    public int Spins { get; private set; }

    public double Stakes { get; private set; }

    public double Rewards { get; private set; }

    /// <summary>
    /// Parsed anew at each read, so it shows what the last command stored. It depends on _machine,
    /// which FinishMachine sets first.
    /// </summary>
    private MachineState State => MachineState.Parse(_accounts.MachineState(_player.Id, _machine));

    public void Dispose() => _accounts.Dispose();

    /// <summary>Plays until the present machine is finished, but not for ever.</summary>
    public void FinishMachine(int mostSpins)
    {
        // The limit counts paid spins of this call; free spins and feature actions do not use it
        // up.
        var (finished, last) = (Quest.Finished, Spins + mostSpins);
        _machine = Quest.CurrentMachine();
        var machine = Options.Machines.Find(_machine)!;
        var habits = machine.Habits.Begin();
        var bet = machine.BetsAt(_level)[^1];
        Ask("rovav_enter_theme");
        // The level is put back before each paid spin, because experience would raise it and the
        // bet was chosen for the given level.
        while (Quest.Finished == finished && Spins < last)
        {
            (_player.Level, _player.Experience) = (_level, 0);
            Spins++;
            Stakes += bet;
            Spin(null);
            // The body is empty because PlayOn does one step per call and returns false when
            // nothing is left to play.
            while (PlayOn())
            {
            }
        }

        // Measured around the claim alone, so that Rewards gains the box but none of the machine's
        // own winnings.
        var coins = _player.Coins;
        if (Quest.DueBoxDollars > 0)
        {
            Ask("collect_fronts_bonus", ("action", "COLLECT_QUEST_BONUS"));
        }

        Rewards += _player.Coins - coins;
        Ask("get_quest_information");

        bool PlayOn()
        {
            var state = State;
            if (habits.NextAction(state, habits.FeatureBet(bet), _random) is { } action)
            {
                Ask("rovav_theme_api", ("action", action.Name), ("params", action.Params?.DeepClone()));
            }
            else if (state.Series is { FreeGame: 0, Coins: > 0 } series)
            {
                Ask("collect_spin_coins", ("free_id", series.Id), ("spin_type", "respin"));
            }
            else if (state.FreeGames.OrderBy(game => game.IsFinished).FirstOrDefault() is not { } game)
            {
                // Unfinished games sort first, so finished ones are collected after the others are
                // played; without any game the round is over.
                return false;
            }
            else if (game.IsFinished)
            {
                Ask("collect_spin_coins", ("free_id", game.Id), ("spin_type", "freespin"));
            }
            else
            {
                Spin(game);
            }

            return true;
        }

        void Spin(FreeGame? game)
        {
            // Free spins use the feature's bet, which can differ from the paid one. The JSON parts
            // are cloned below because a node can have only one parent.
            var request = habits.Claiming(
                new(game is null ? bet : habits.FeatureBet(bet)) { JackpotData = machine.Jackpots.At(.5, bet) }, State);
            var reply = Ask("rovav_spin", ("total_bets", request.TotalBets), ("is_free_spin", game is null ? 0 : 1),
                ("free_spin_id", game?.Id ?? 0), ("jackpot_data", request.JackpotData?.DeepClone()),
                ("extra", request.Extra?.DeepClone()));
            // The machine's reward comes with the spin that finishes it; other replies add 0.
            Rewards += (long?)reply["quest"]?["reward_coins"] ?? 0;
        }
    }

    /// <summary>
    /// Sends the quest id and the present machine with each command. A member of the same name
    /// would replace them.
    /// </summary>
    private JsonObject Ask(string command, params (string Name, JsonNode? Value)[] members)
    {
        var data = new JsonObject { ["quest_id"] = Quest.Id, ["theme_name"] = _machine };
        foreach (var (name, value) in members)
        {
            data[name] = value;
        }

        return _calls.Ask(command, data);
    }
}
