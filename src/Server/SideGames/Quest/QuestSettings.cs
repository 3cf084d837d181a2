/*
 * Pairs each setting's name with an action on the player's quest. Setting renews the quest before
 * the action runs, so that an ended one is replaced first, and only then is the text read. Text
 * that can't be used throws.
 */
using Rovav.Server.Commands;

namespace Rovav.Server.SideGames.Quest;

/// <summary>What a script may set. Those that move the quest on take away the tasks, so set the tasks last.</summary>
public static class QuestSettings
{
    private const int Most = 1000;

    public static IEnumerable<(string Name, Action<Call, string> Set)> All =>
    [
        Setting("difficulty", (_, voyage, value) => voyage.State.Difficulty = Read<Difficulty>(value)),
        Setting("questdone", (_, voyage, value) => voyage.GoTo(SettingText.Number(value, 0, Stage.Count - 1))),
        Setting("questmachine", SetMachine),
        Setting("questtasks", (_, voyage, value) => LeaveSpins(voyage, SettingText.Number(value, 1, Most))),
        Setting("questtask", (_, voyage, value) => LeaveOne(voyage, new(Read<TaskType>(value), Target: 1))),
        Setting("queststars", (_, voyage, value) => voyage.State.Stars = SettingText.Number(value, 0, Most)),
        Setting("questboost", (call, voyage, value) =>
            voyage.State.BoosterEnds = call.BoosterTime.AddMinutes(SettingText.Number(value, 0, Most))),
    ];

    private static (string, Action<Call, string>) Setting(string name, Action<Call, Voyage, string> set) =>
        (name, (call, value) => set(call, new Voyage(call).Renew(), value));

    /// <summary>
    /// Enum.Parse also takes numbers, even those without a member, so IsDefined must refuse the
    /// latter.
    /// </summary>
    private static T Read<T>(string text)
        where T : struct, Enum =>
        Enum.Parse<T>(text, ignoreCase: true) is var value && Enum.IsDefined(value)
            ? value
            : throw new ArgumentException($"{text} is no {typeof(T).Name}.");

    private static void SetMachine(Call call, Voyage voyage, string name)
    {
        var state = voyage.State;
        // An unknown name throws before anything is assigned, so machine and tasks stay as they
        // were.
        state.Machines[state.CurrentStage().Index] =
            call.Options.Machines.Find(name)?.Name ?? throw new ArgumentException($"There is no machine {name}.");
        // Tasks are sized by a trial of their machine, and DealTasks deals only into an empty
        // list.
        state.Tasks = [];
    }

    private static void LeaveSpins(Voyage voyage, int spins)
    {
        // With a stage of 20 spins, 5 gives 15 of 20 done; 30 raises the target to 30 with none
        // done.
        var target = Math.Max(spins, voyage.State.CurrentStage().Spins);
        LeaveOne(voyage, new(TaskType.Spins, target, target - spins));
    }

    /// <summary>All tasks are done but the first, which is this one.</summary>
    private static void LeaveOne(Voyage voyage, QuestTask open)
    {
        // Without dealt tasks there would be no others to mark as done.
        voyage.DealTasks();
        var state = voyage.State;
        // Advancing a task by its whole target finishes it whatever it had, since the count is
        // capped.
        state.Tasks = [open, .. state.Tasks.Skip(1).Select(task => task.Advanced(task.Target))];
    }
}
