using Rovav.Server.Commands;
using Rovav.Server.Economy;
using Rovav.Server.SideGames.Bingo;
using Rovav.Server.SideGames.Collection;

namespace Rovav.Server.SideGames.Quest;

/// <summary>Moves a player's quest on: from machine to machine, from phase to phase, and to the next quest.</summary>
public sealed class Voyage(Call call)
{
    public static readonly TimeSpan Length = TimeSpan.FromDays(14);
    public static readonly CardPack BoxPack = CardPack.Top(sure: 1, stars: 4);

    public QuestState State { get; } = call.Player.StateOf<QuestState>();

    /// <summary>The quest hasn't ended, and the player has chosen its difficulty.</summary>
    public bool IsUnderWay => call.Now < State.Ends && State.Difficulty != Difficulty.None;

    /// <summary>Begins a new quest when the last one has ended.</summary>
    public Voyage Renew()
    {
        if (call.Now >= State.Ends)
        {
            TellEnd();
            SendBox();
            (State.Id, State.Ends) = (State.Id + 1, call.Now + Length);
            (State.Difficulty, State.Stars) = (Difficulty.None, 0);
            Appraise();
            GoTo(0);
        }
        else if (!State.Machines.TrueForAll(call.Options.Machines.Contains))
        {
            GoTo(State.Finished);
        }

        return this;
    }

    /// <summary>Rewards and stakes go by the player's present level until the client is told them again.</summary>
    public void Appraise() => (State.Dollar, State.HighestBet) =
        (Levels.OneDollar(call.Player), BetTables.HighestUsual(call.Player.Level));

    /// <summary>His tasks are gone with the quest, in the middle of a machine or while he was away.</summary>
    public void TellEnd()
    {
        if (call.Now >= State.Ends && State.Difficulty != Difficulty.None)
        {
            State.Difficulty = Difficulty.None;
            call.Player.News.Add(new("THE VOYAGE IS OVER", "A new one awaits you", Game: "quest"));
        }
    }

    /// <summary>
    /// Draws new machines, first those that the last phase didn't have. Where there are too few, they repeat.
    /// </summary>
    public void GoTo(int finished)
    {
        string[] names = [.. call.Options.Machines.Names];
        OwnDraws().Shuffle(names);
        string[] open = [.. names.OrderBy(State.Machines.Contains)
            .Where(name => Configuration.UnlockLevelOf(name) <= call.Player.Level
                && call.Options.Machines.Find(name)!.Data.Released)
            .Take(Stage.PerPhase)];
        State.Machines = [.. Enumerable.Range(0, Stage.PerPhase).Select(index => open[index % open.Length])];
        (State.Finished, State.Tasks) = (finished, []);
    }

    /// <summary>Gives the present machine its tasks, unless it has them.</summary>
    public void DealTasks()
    {
        if (State.Tasks.Count == 0)
        {
            var machine = call.Options.Machines.Find(State.CurrentMachine())!;
            var trial = new Trial(machine, machine.BetsAt(call.Player.Level)[^1]);
            State.Tasks = TaskRule.Deal(State.CurrentStage(), trial, State.Dollar, OwnDraws());
        }
    }

    /// <summary>Pays the present machine's reward, which it returns, and moves on.</summary>
    public long FinishMachine()
    {
        var stage = State.CurrentStage();
        var reward = State.CoinsOf(stage.Dollars);
        call.Player.Coins += reward;
        AddStars(stage.Stars);
        (State.Finished, State.Tasks) = (State.Finished + 1, []);
        if (stage.EndsPhase)
        {
            SendBox();
            State.DueBoxDollars = stage.BoxDollars;
            GoTo(State.Finished);
        }

        return reward;
    }

    /// <summary>Empties the box that is due and returns its coins, or 0 without one.</summary>
    public long TakeBox()
    {
        var coins = State.CoinsOf(State.DueBoxDollars);
        State.DueBoxDollars = 0;
        return coins;
    }

    /// <summary>A box that the client can no longer open goes to the inbox, and its cards come with a spin.</summary>
    public void SendBox()
    {
        if (TakeBox() is > 0 and var coins)
        {
            call.Player.Send("FOGBANK ISLES: GOLD BOX", coins);
            CardGrants.Owe(call, BoxPack, "quest");
        }
    }

    /// <summary>How many draws the machines take depends on the catalogue. So a new one changes no other draw.</summary>
    private Random OwnDraws() => new(call.Random.Next());

    /// <summary>The client asks for both games' rankings with one command, so they are one ranking.</summary>
    private void AddStars(int stars)
    {
        var ranking = call.Player.StateOf<BingoState>().Ranking;
        ranking.Renew(call, State.Dollar);
        ranking.Stars += stars;
        State.Stars += stars;
    }
}
