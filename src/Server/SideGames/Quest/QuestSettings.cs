using Rovav.Server.Commands;

namespace Rovav.Server.SideGames.Quest;

/// <summary>What a script may set. Those that move the quest on take away the tasks, so set the tasks last.</summary>
public static class QuestSettings
{
    private const int Most = 1000;

    public static IEnumerable<(string Name, Action<Call, string> Set)> All =>
    [
        Setting("difficulty", (_, voyage, value) => voyage.State.Difficulty = ReadDifficulty(value)),
        Setting("questdone", (_, voyage, value) => voyage.GoTo(SettingText.Number(value, 0, Stage.Count - 1))),
        Setting("questmachine", SetMachine),
        Setting("questtasks", (_, voyage, value) => LeaveSpins(voyage, SettingText.Number(value, 1, Most))),
        Setting("queststars", (_, voyage, value) => voyage.State.Stars = SettingText.Number(value, 0, Most)),
        Setting("questboost", (call, voyage, value) =>
            voyage.State.BoosterEnds = call.BoosterTime.AddMinutes(SettingText.Number(value, 0, Most))),
    ];

    private static (string, Action<Call, string>) Setting(string name, Action<Call, Voyage, string> set) =>
        (name, (call, value) => set(call, new Voyage(call).Renew(), value));

    private static Difficulty ReadDifficulty(string text) =>
        Enum.Parse<Difficulty>(text, ignoreCase: true) is var difficulty && Enum.IsDefined(difficulty)
            ? difficulty
            : throw new ArgumentException($"{text} is no difficulty.");

    private static void SetMachine(Call call, Voyage voyage, string name)
    {
        var state = voyage.State;
        state.Machines[state.CurrentStage().Index] =
            call.Options.Machines.Find(name)?.Name ?? throw new ArgumentException($"There is no machine {name}.");
        state.Tasks = [];
    }

    /// <summary>All tasks are done but the first, which becomes one that lacks so many paid spins.</summary>
    private static void LeaveSpins(Voyage voyage, int spins)
    {
        voyage.DealTasks();
        var state = voyage.State;
        var target = Math.Max(spins, TaskRule.Of(TaskType.Spins).Target(state.CurrentStage(), state.Dollar));
        state.Tasks = [new(TaskType.Spins, target, target - spins), .. state.Tasks.Skip(1)
            .Select(task => task.Advanced(task.Target))];
    }
}
