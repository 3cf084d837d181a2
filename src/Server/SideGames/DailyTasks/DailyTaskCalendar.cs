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

    /// <summary>The first super tasks of each run pay so many <see cref="GiftBet"/>s.</summary>
    private const int SuperBets = 5;

    /// <summary>As many as an ordinary player finishes before the next run.</summary>
    private const int SuperGifts = 2;

    /// <summary>
    /// The share of an ordinary day's bets that the others pay. Each asks for more than the one before and pays no more,
    /// since there may be any number of them.
    /// </summary>
    private const double SuperShare = 0.012;

    /// <summary>
    /// The day's three steps. Each takes a part of the spins that the player usually plays in a day, pays some
    /// <see cref="GiftBet"/>s, and is drawn from some tasks, of which the last fits every player.
    /// </summary>
    private static readonly (int Stars, double Part, double Bets, DailyTaskKind[] Choices)[] Steps =
    [
        (20, 0.15, 0.8, [DailyTaskKind.Wins, DailyTaskKind.Spins]),
        (30, 0.25, 1, [DailyTaskKind.Bets, DailyTaskKind.WonCoins, DailyTaskKind.Spins]),
        (50, 0.35, 2,
            [DailyTaskKind.BigWins, DailyTaskKind.FreeGames, DailyTaskKind.Levels, DailyTaskKind.Wins]),
    ];

    public static DailyTaskState Renew(Call call)
    {
        var state = call.Player.StateOf<DailyTaskState>();
        var today = call.Now - call.Now.TimeOfDay;
        SendDone(call, state, state.Current(), state.DayEnds);
        SendDone(call, state, state.Super, state.SuperEnds);
        if (call.Now >= state.SeasonEnds)
        {
            BeginSeason(call, state, today);
        }

        // The client counts what a series wins when it has been shown, which may be today.
        var series = state.LastWins is { Parts: > 1 } wins ? wins : null;
        if (call.Now >= state.DayEnds)
        {
            Habit.EndDay(call.Player, state);
            (state.DayEnds, state.Done) = (today.AddDays(1), 0);
            var habit = Habit.Of(call.Player, state);
            state.Chain = [.. Steps.Select(step => Deal(call, state, habit, step))];
            state.Current()?.Count(series);
            if (state.Super is { } super && IsBeyond(habit, super, state))
            {
                DealSuper(call, state, series);
            }
        }

        if (call.Now >= state.SuperEnds)
        {
            var end = today.AddDays(SuperDays);
            (state.SuperEnds, state.SupersDone) = (end < state.SeasonEnds ? end : state.SeasonEnds, 0);
            DealSuper(call, state, series);
        }

        return state;
    }

    /// <param name="wins">What the client will count towards it of an earlier spin.</param>
    public static void DealSuper(Call call, DailyTaskState state, DailyTaskSpin? wins = null)
    {
        var habit = Habit.Of(call.Player, state);
        var kind = state.SupersDone % 2 == 0 ? DailyTaskKind.Bets : DailyTaskKind.WonCoins;
        var target = kind.Target(habit, SuperSpins(habit, state));
        var coins = state.SupersDone < SuperGifts
            ? SuperBets * GiftBet(call, habit)
            : SuperShare * habit.Spins * habit.Bet;
        state.Super = new(++state.LastId, kind.Name, target, SuperStars, Dollars(call, coins));
        state.Super.Count(wins);
    }

    /// <summary>
    /// The bet that rewards are measured by where there are only so many a day: as with other gifts, it is the highest of
    /// the player's level, however little he plays. Who plays for hours gets more, also while his bets are a newcomer's.
    /// </summary>
    private static double GiftBet(Call call, Habit habit)
    {
        const double leastDollars = 0.2;
        const int spins = 200;
        return Math.Max(
            BetTables.HighestUsual(call.Player.Level),
            habit.Spins * Math.Max(leastDollars * Levels.OneDollar(call.Player), habit.Bet) / spins);
    }

    private static double SuperSpins(Habit habit, DailyTaskState state) => habit.Spins * (1 + 0.5 * state.SupersDone);

    /// <summary>Whether he bets so much less by now that the super task would take far longer than a new one.</summary>
    private static bool IsBeyond(Habit habit, DailyTask super, DailyTaskState state) =>
        super.Target - super.Seen > DailyTaskKind.Of(super.Kind).Target(habit, 2 * SuperSpins(habit, state));

    private static DailyTask Deal(
        Call call, DailyTaskState state, Habit habit, (int Stars, double Part, double Bets, DailyTaskKind[] Choices) step)
    {
        var spins = step.Part * habit.Spins;
        var choices = Array.FindAll(step.Choices, kind => kind.Target(habit, spins) > 0);
        var kind = choices[call.Random.Next(choices.Length)];
        return new(++state.LastId, kind.Name, kind.Target(habit, spins), step.Stars,
            Dollars(call, step.Bets * GiftBet(call, habit)));
    }

    private static double Dollars(Call call, double coins) =>
        (double)ShortNumber.Cut((long)coins) / Levels.OneDollar(call.Player);

    /// <summary>The client couldn't claim it any more, such as when its last spin was still being shown at midnight.</summary>
    private static void SendDone(Call call, DailyTaskState state, DailyTask? task, DateTimeOffset ends)
    {
        if (call.Now >= ends && task is { IsSurelyDone: true })
        {
            state.Stars += task.Stars;
            call.Player.Send("A FINISHED STAR ERRAND", (long)Math.Round(task.Dollars * Levels.OneDollar(call.Player)));
        }
    }

    private static void BeginSeason(Call call, DailyTaskState state, DateTimeOffset today)
    {
        SeasonPass.SendDue(call, state);
        state.Passes = Math.Max(0, state.Passes - 1);
        (state.SeasonId, state.SeasonEnds) = (call.Random.Next(1, int.MaxValue), today.AddDays(SeasonDays));
        (state.Stars, state.Bonuses, state.FreeTaken, state.PaidTaken) = (0, [], [], []);
    }
}
