using Rovav.Server.Commands;
using Rovav.Server.Economy;

namespace Rovav.Server.SideGames.DailyTasks;

/// <summary>
/// Begins seasons, days and runs of super tasks when they are due, and deals their tasks. All change at midnight.
/// </summary>
public static class DailyTaskCalendar
{
    private const int SeasonDays = 28;
    private const int SuperDays = 3;
    private const int SuperStars = 60;

    /// <summary>Every super task pays the same, though each asks for more than the one before.</summary>
    private const float SuperDollars = .25f;

    /// <summary>The day's three steps, each with the tasks that it is drawn from.</summary>
    private static readonly (int Stars, float Dollars, (DailyTaskKind Kind, int Size)[] Choices)[] Steps =
    [
        (20, .5f, [(DailyTaskKind.Spins, 30), (DailyTaskKind.Wins, 10)]),
        (30, .75f, [(DailyTaskKind.Bets, 4), (DailyTaskKind.WonCoins, 3), (DailyTaskKind.Spins, 75)]),
        (50, 1,
        [
            (DailyTaskKind.BigWins, 1), (DailyTaskKind.FreeGames, 1), (DailyTaskKind.Levels, 1),
            (DailyTaskKind.Wins, 40),
        ]),
    ];

    public static DailyTaskState Renew(Call call)
    {
        var state = call.Player.StateOf<DailyTaskState>();
        var today = call.Now - call.Now.TimeOfDay;
        if (call.Now >= state.SeasonEnds)
        {
            BeginSeason(call, state, today);
        }

        if (call.Now >= state.DayEnds)
        {
            (state.DayEnds, state.Done) = (today.AddDays(1), 0);
            state.Chain = [.. Steps.Select(step =>
            {
                var (kind, size) = step.Choices[call.Random.Next(step.Choices.Length)];
                return new DailyTask(++state.LastId, kind.Name, Target(call, kind, size), step.Stars, step.Dollars);
            })];
        }

        if (call.Now >= state.SuperEnds)
        {
            var end = today.AddDays(SuperDays);
            (state.SuperEnds, state.SupersDone) = (end < state.SeasonEnds ? end : state.SeasonEnds, 0);
            DealSuper(call, state);
        }

        return state;
    }

    public static void DealSuper(Call call, DailyTaskState state)
    {
        var kind = state.SupersDone % 2 == 0 ? DailyTaskKind.Bets : DailyTaskKind.WonCoins;
        var dollars = 20 + 10 * state.SupersDone;
        state.Super = new(++state.LastId, kind.Name, Target(call, kind, dollars), SuperStars, SuperDollars);
    }

    private static void BeginSeason(Call call, DailyTaskState state, DateTimeOffset today)
    {
        DailyTaskGame.SendRewards(call, state);
        state.Passes = Math.Max(0, state.Passes - 1);
        (state.SeasonId, state.SeasonEnds) = (call.Random.Next(1, int.MaxValue), today.AddDays(SeasonDays));
        (state.Stars, state.Bonuses, state.FreeTaken, state.PaidTaken) = (0, [], [], []);
    }

    /// <param name="size">A count, or dollars for the kinds that count coins.</param>
    private static long Target(Call call, DailyTaskKind kind, int size) =>
        kind == DailyTaskKind.Bets || kind == DailyTaskKind.WonCoins ? size * Levels.PlainDollar(call.Player) : size;
}
