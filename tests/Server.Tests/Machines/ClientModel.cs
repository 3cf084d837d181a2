using System.Text.Json.Nodes;
using Rovav.Server.Machines;

namespace Rovav.Server.Tests.Machines;

/// <summary>
/// Keeps its coins as the client does, only from what replies show: another way to the same sum. The balance beside it
/// is the server's. A machine whose client counts otherwise has a subclass named after it, such as
/// <see cref="Games.ZozaviDeva.ZozaviDevaClientModel"/>, which is found by that name.
/// </summary>
public class ClientModel(Machine machine, long bet, Random random)
{
    private const int MostRequests = 10_000;

    private int _level;
    private string? _wish;

    public long Coins { get; protected set; }

    public long Balance { get; private set; }

    public MachineState State { get; private set; } = MachineState.Empty;

    /// <summary>The replies of the latest round.</summary>
    public List<MachineReply> Replies { get; } = [];

    /// <summary>What the running free games have shown as won.</summary>
    protected long FreeWins { get; set; }

    protected int FreeSpinsLeft { get; set; }

    /// <summary>Stands for what the machine's own client does about a series.</summary>
    private SeriesPayment Payment => machine.Data.Series?.Payment ?? SeriesPayment.Collect;

    public static ClientModel For(Machine machine, long bet, int leastLevel = 1)
    {
        var type = typeof(ClientModel).Assembly.GetTypes()
            .SingleOrDefault(each => each.Name == machine.Name + "ClientModel");
        var client = (ClientModel)Activator.CreateInstance(type ?? typeof(ClientModel), machine, bet, new Random(7))!;
        client._level = Math.Max(leastLevel, machine.LevelFor(bet));
        client.Ask(machine.Enter(client.State, client._level));
        return client;
    }

    /// <summary>
    /// Plays a paid spin and all that comes of it, until the machine rests and both sides must agree.
    /// </summary>
    public void PlayRound(string? outcome = null)
    {
        _wish = outcome;
        Replies.Clear();
        Spin(null);
        while (PlayOn())
        {
            Assert.True(Replies.Count < MostRequests, "The machine never rests.");
        }

        Assert.True(_wish is null, $"The outcome {_wish} hasn't come.");
        Assert.Equal((Balance, 0, 0), (Coins, State.Owed, FreeSpinsLeft));
    }

    /// <summary>Whether the client asks for this game's spins as free ones.</summary>
    protected virtual bool AsksAsFree(FreeGame game) => true;

    /// <summary>Adds up what the reply to a spin shows.</summary>
    protected virtual void CountSpin(MachineReply reply, bool isFree)
    {
        var results = reply.Results();
        var isSeries = reply.Data.ContainsKey("spin_list");
        var shown = results.Sum(result => result.Coins());
        if (isSeries && Payment != SeriesPayment.InLastResult && (isFree || Payment == SeriesPayment.WithTrigger))
        {
            shown += reply.Data.Coins();
        }

        FreeSpinsLeft += results.Sum(result => result.Count("free_spin_count"));
        if (isFree
            || results.Any(result => result.Count("free_spin_count") != 0 || result.Count("choose_free_spin") != 0))
        {
            FreeWins += shown;
        }
        else if (!isSeries || Payment != SeriesPayment.CollectWithTrigger)
        {
            Coins += shown;
        }

        // Without a version the client takes a result's jackpots for a win of their own.
        Coins += results.Where(result => result.Count("api_version") == 0)
            .SelectMany(result => result["jackpot_list"] as JsonArray ?? [])
            .Sum(win => win is JsonArray pair ? (long)pair[1]! : win!.Coins("jackpot_coins"));
    }

    /// <summary>What the client adds to its coins for an action that pays at once.</summary>
    protected virtual long CoinsOf(ActionRequest action, JsonObject answer) =>
        answer.ContainsKey("total_wins") ? answer.Coins() : answer.Coins("coins");

    /// <summary>Whether the client asks for the coins of a series outside free spins.</summary>
    protected virtual bool CollectsSeries() => Payment is not (SeriesPayment.WithTrigger or SeriesPayment.InLastResult);

    private bool PlayOn()
    {
        if (machine.Habits.NextAction(State, bet, random) is { } action)
        {
            Act(action with { Level = _level, Outcome = _wish });
        }
        else if (State.FreeGames.FirstOrDefault(game => !game.IsFinished) is { } game)
        {
            if (game.Choices > 0)
            {
                var picked = Ask(machine.Choose(State, game.Id, machine.Data.FreeSpinChoices.LastOrDefault()));
                FreeSpinsLeft += picked.Count("free_spin_count");
            }

            Spin(game);
        }
        else if (State.FreeGames is [.., var last])
        {
            Assert.True(FreeWins > 0, "A free game has won nothing.");
            Assert.Equal(FreeWins, Ask(machine.Collect(State, "freespin", last.Id)).Coins("coins"));
            (Coins, FreeWins) = (Coins + FreeWins, 0);
        }
        else
        {
            return false;
        }

        return true;
    }

    private void Spin(FreeGame? game)
    {
        var isFree = game is not null && AsksAsFree(game);
        var request = new SpinRequest(bet)
        {
            IsFreeSpin = isFree,
            FreeSpinId = game?.Id ?? 0,
            Level = _level,
            JackpotData = machine.Jackpots.At(0.5, bet),
            Outcome = _wish,
        };
        var reply = machine.Spin(State, machine.Habits.Claiming(request, State), random);
        var data = Ask(reply);
        Coins -= game is null ? bet : 0;
        FreeSpinsLeft -= game is null ? 0 : 1;
        CountSpin(reply, isFree);

        // The client compares its coins with the server's after every spin.
        Assert.Equal(Balance, Coins);
        if (data.ContainsKey("spin_list") && !isFree && CollectsSeries())
        {
            Assert.Equal(data.Coins(), Ask(machine.Collect(State, "respin", data.Count("respin_id"))).Coins("coins"));
            Coins += data.Coins();
        }
    }

    private void Act(ActionRequest action)
    {
        var reply = machine.Act(State, action, random);
        var answer = Ask(reply);
        Coins += reply.Credit > 0 ? CoinsOf(action, answer) : 0;

        // Every machine tells in its own way what an action has done to the free games, so the server is believed.
        FreeWins = State.FreeGames.Sum(game => game.Wins);
        FreeSpinsLeft = State.FreeGames.Sum(game => game.Left);

        if (machine.Habits.NextAction(State, bet, random)?.Name != action.Name)
        {
            var again = machine.Act(State, action with { Outcome = null }, random);
            Assert.True(again.Credit == 0 && again.State.Owed == State.Owed, $"{action.Name} is paid twice.");
        }
    }

    private JsonObject Ask(MachineReply reply)
    {
        Assert.True(reply.Code == 0, reply.Message);
        Replies.Add(reply);
        Balance += reply.Credit - reply.Charge;
        _wish = reply.Wish is null ? _wish : null;

        // Through the text, as the server keeps it.
        State = MachineState.Parse(reply.State.ToJson());
        return reply.Data;
    }
}
