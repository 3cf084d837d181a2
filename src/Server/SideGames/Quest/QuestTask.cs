/*
 * Counts towards a target and stops there: 18 of 20 plus 5 is 20.
 */
namespace Rovav.Server.SideGames.Quest;

public sealed record QuestTask(TaskType Type, long Target, long Done = 0)
{
    public bool IsDone() => Done >= Target;

    public QuestTask Advanced(long amount) => this with { Done = Math.Min(Target, Done + amount) };
}
