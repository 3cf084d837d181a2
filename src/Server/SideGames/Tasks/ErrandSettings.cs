/*
 * Gives scripts a table of named setters for a player's errands. Each entry goes through Setting,
 * which takes the state that ErrandCalendar.Renew returns for the call and hands it on with the
 * script's text. Tasks are read by Change, plain numbers by SettingText.
 */
using Rovav.Server.Commands;

namespace Rovav.Server.SideGames.Tasks;

/// <summary>What a script may set.</summary>
public static class ErrandSettings
{
    private const int MostStars = 100_000;

    public static IEnumerable<(string Name, Action<Call, string> Set)> All =>
    [
        Setting("task", SetChain),
        Setting("supertask", (state, value) => state.Super = Change(state.Super!, value)),
        Setting("stars", (state, value) => state.Stars = SettingText.Number(value, 0, MostStars)),
        Setting("pass", (state, value) => state.Passes = SettingText.Number(value, 0, 1)),
    ];

    private static (string, Action<Call, string>) Setting(string name, Action<ErrandState, string> set) =>
        (name, (call, value) => set(ErrandCalendar.Renew(call), value));

    /// <summary>Changes the current task and, after each comma, the one that follows.</summary>
    private static void SetChain(ErrandState state, string value)
    {
        // Split gives at least one entry, so once Done equals the chain's length even a single
        // task is refused. With Done 3 and a chain of 5, two tasks replace entries 3 and 4, and
        // three would throw.
        var tasks = value.Split(',');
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
    /// Exactly two words are accepted, and extra spaces, as after a comma, don't matter. Seen goes
    /// back to 0, so that progress on the old task doesn't count for the new one.
    /// </summary>
    private static Errand Change(Errand errand, string text) =>
        text.Split(' ', StringSplitOptions.RemoveEmptyEntries) is [var kind, var target]
            ? errand with
            {
                Kind = ErrandKind.Of(kind).Name,
                Target = SettingText.Number(target, 1, long.MaxValue),
                Seen = 0,
            }
            : throw new ArgumentException("A task is a kind and a target, such as \"spin_min_count 1\".");
}
