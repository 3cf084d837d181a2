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

    /// <summary>
    /// The share of an ordinary day's bets that a super task pays. Each asks for more than the one before and pays no more,
    /// since there may be any number of them.
    /// </summary>
    private const double SuperShare = 0.02;

    /// <summary>Who bets less than so many dollars a spin is paid as if he did.</summary>
    private const double LeastBet = 0.7;

    /// <summary>
    /// The day's three steps. Each takes a part of the spins that the player usually plays in a day, pays a share of what he
    /// usually bets in a day, and is drawn from some tasks, of which the last fits every player. The last step pays most:
    /// in equal parts, none would be felt.
    /// </summary>
    private static readonly (int Stars, double Part, double Share, DailyTaskKind[] Choices)[] Steps =
    [
        (20, 0.15, 0.002, [DailyTaskKind.Wins, DailyTaskKind.Spins]),
        (30, 0.25, 0.004, [DailyTaskKind.Bets, DailyTaskKind.WonCoins, DailyTaskKind.Spins]),
        (50, 0.35, 0.014,
            [DailyTaskKind.BigWins, DailyTaskKind.FreeGames, DailyTaskKind.Levels, DailyTaskKind.Wins]),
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
            Habit.EndDay(call.Player, state);
            (state.DayEnds, state.Done) = (today.AddDays(1), 0);
            var habit = Habit.Of(call.Player, state);
            state.Chain = [.. Steps.Select(step => Deal(call, state, habit, step))];

            // Who has left a series is shown it today, and only then the client counts what it wins.
            if (state.LastWins is { Parts: > 1 } left)
            {
                DailyTaskGame.Count(state.Current(), left);
            }

            if (state.Super is { } super && IsBeyond(habit, super, state))
            {
                DealSuper(call, state);
            }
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
        var habit = Habit.Of(call.Player, state);
        var kind = state.SupersDone % 2 == 0 ? DailyTaskKind.Bets : DailyTaskKind.WonCoins;
        var target = kind.Target(habit, SuperSpins(habit, state));
        var bet = state.SupersDone == 0 ? PaidBet(call, habit) : habit.Bet;
        state.Super = new(++state.LastId, kind.Name, target, SuperStars,
            Dollars(call, SuperShare * habit.Spins * bet));
    }

    /// <summary>Only for tasks that can't be repeated at will.</summary>
    private static double PaidBet(Call call, Habit habit) =>
        Math.Max(LeastBet * Levels.OneDollar(call.Player), habit.Bet);

    private static double SuperSpins(Habit habit, DailyTaskState state) => habit.Spins * (1 + 0.5 * state.SupersDone);

    /// <summary>Whether he bets so much less by now that the super task would take far longer than a new one.</summary>
    private static bool IsBeyond(Habit habit, DailyTask super, DailyTaskState state) =>
        super.Target - super.Seen > DailyTaskKind.Of(super.Kind).Target(habit, 2 * SuperSpins(habit, state));

    private static DailyTask Deal(
        Call call, DailyTaskState state, Habit habit, (int Stars, double Part, double Share, DailyTaskKind[] Choices) step)
    {
        var spins = step.Part * habit.Spins;
        var choices = Array.FindAll(step.Choices, kind => kind.Target(habit, spins) > 0);
        var kind = choices[call.Random.Next(choices.Length)];
        var coins = step.Share * habit.Spins * PaidBet(call, habit);
        return new(++state.LastId, kind.Name, kind.Target(habit, spins), step.Stars, Dollars(call, coins));
    }

    private static float Dollars(Call call, double coins) =>
        (float)((double)ShortNumber.Cut((long)coins) / Levels.OneDollar(call.Player));

    private static void BeginSeason(Call call, DailyTaskState state, DateTimeOffset today)
    {
        DailyTaskGame.SendRewards(call, state);
        state.Passes = Math.Max(0, state.Passes - 1);
        (state.SeasonId, state.SeasonEnds) = (call.Random.Next(1, int.MaxValue), today.AddDays(SeasonDays));
        (state.Stars, state.Bonuses, state.FreeTaken, state.PaidTaken) = (0, [], [], []);
    }
}
