using Rovav.Server.Accounts;

namespace Rovav.Server.SideGames.Quest;

/// <summary>One player's machine quest. Only the booster outlasts its end.</summary>
public sealed class QuestState : IPlayerState
{
    public static string Key => "quest";

    /// <summary>
    /// Rises with every quest. It is 0 before the first, as in the requests of a player who isn't on one.
    /// </summary>
    public int Id { get; set; }

    public DateTimeOffset Ends { get; set; }

    public Difficulty Difficulty { get; set; }

    /// <summary>Machines finished so far. After the last one the map begins again.</summary>
    public int Finished { get; set; }

    public int Stars { get; set; }

    /// <summary>
    /// The coins of a dollar when the client was last told the rewards, so that it is paid what it shows.
    /// </summary>
    public long Dollar { get; set; }

    /// <summary>The highest bet on most machines at that time.</summary>
    public long HighestBet { get; set; }

    /// <summary>The machines of the present phase.</summary>
    public List<string> Machines { get; set; } = [];

    /// <summary>
    /// Empty until the present machine is entered, so that the last machine's free spins count for nothing.
    /// </summary>
    public List<QuestTask> Tasks { get; set; } = [];

    public DateTimeOffset BoosterEnds { get; set; }

    /// <summary>What the box of the last phase holds while it waits to be claimed, and 0 otherwise.</summary>
    public int DueBoxDollars { get; set; }

    public Stage CurrentStage() =>
        new(Finished % Stage.Count, Difficulty)
        {
            IsRepeated = Finished >= Stage.Count,
            HighestBet = (double)HighestBet / Dollar,
        };

    public string CurrentMachine() => Machines[CurrentStage().Index];

    /// <summary>The client shows the same amount and works it out in single precision.</summary>
    public long CoinsOf(float dollars) => (long)(dollars * Dollar);
}
