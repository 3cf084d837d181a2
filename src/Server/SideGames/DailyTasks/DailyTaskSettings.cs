/*
 * Lets scripts replace tasks and set stars and passes in a player's DailyTaskState. Each setting
 * goes through Setting, which renews the state before it changes anything.
 */
using Rovav.Server.Commands;

namespace Rovav.Server.SideGames.DailyTasks;

/// <summary>What a script may set.</summary>
public static class DailyTaskSettings
{
    private const int MostStars = 100_000;

    public static IEnumerable<(string Name, Action<Call, string> Set)> All =>
    [
        Setting("task", SetChain),
        Setting("supertask", (state, value) => state.Super = Change(state.Super!, value)),
        Setting("stars", (state, value) => state.Stars = SettingText.Number(value, 0, MostStars)),
        Setting("pass", (state, value) => state.Passes = SettingText.Number(value, 0, 1)),
    ];

    /// <summary>
    /// Renewing afterwards could deal new tasks over the ones just set, or reset the stars with a
    /// new season.
    /// </summary>
    private static (string, Action<Call, string>) Setting(string name, Action<DailyTaskState, string> set) =>
        (name, (call, value) => set(DailyTaskCalendar.Renew(call), value));

    /// <summary>Changes the current task and, after each comma, the one that follows.</summary>
    private static void SetChain(DailyTaskState state, string value)
    {
        var tasks = value.Split(',');
        // With one of three tasks done, two entries fit and a third is refused before anything
        // changes.
        if (state.Done + tasks.Length > state.Chain.Count)
        {
            throw new ArgumentException("The day hasn't so many tasks left.");
        }

        foreach (var (index, task) in tasks.Index())
        {
            state.Chain[state.Done + index] = Change(state.Chain[state.Done + index], task);
        }
    }

    /// <summary>
    /// The copy keeps id, stars and dollars, so the pay stays the same. Both counts start over,
    /// since they measured the former kind.
    /// </summary>
    private static DailyTask Change(DailyTask task, string text) =>
        text.Split(' ', StringSplitOptions.RemoveEmptyEntries) is [var kind, var target]
            ? task with
            {
                Kind = DailyTaskKind.Of(kind).Name,
                Target = SettingText.Number(target, 1, long.MaxValue),
                Seen = 0,
                Sure = 0,
            }
            : throw new ArgumentException("A task is a kind and a target, such as \"spin_min_count 1\".");
}
