using System.Globalization;

namespace Rovav.Server.SideGames.DailyTasks;

/// <summary>
/// One of the seven things that a task may ask for. The client counts them and tells when it is done; the server's own
/// count only keeps a claim from coming early, so it is generous where it can't know what the client has shown.
/// </summary>
/// <param name="Once">The text for a target of one.</param>
/// <param name="Often">The text for other targets, which take the place of {0}.</param>
/// <param name="PerSpin">What a usual spin of the player adds on average.</param>
public sealed record DailyTaskKind(
    string Name, string Once, string Often, Func<Habit, double> PerSpin, Func<DailyTaskSpin, long> Count)
{
    public static readonly DailyTaskKind Spins =
        new("spin_min_count", "Spin once", "Spin {0} times", _ => 1,
            spin => spin.Coins.Bet > 0 ? 1 : 0);

    public static readonly DailyTaskKind Bets =
        new("bet_min_coins", "Place a bet", "Bet {0} coins", habit => habit.Bet,
            spin => spin.Coins.Bet);

    public static readonly DailyTaskKind Wins =
        new("win_total_times", "Win a spin", "Win {0} times", _ => 0.25,
            spin => spin.Coins.AllCoins > 0 ? spin.Parts : 0);

    public static readonly DailyTaskKind WonCoins =
        new("win_total_coins", "Win some coins", "Win {0} coins", habit => 0.8 * habit.Bet,
            spin => spin.Coins.AllCoins);

    public static readonly DailyTaskKind BigWins = new(
        "get_min_big_wins", "Win ten times your bet in one spin", "Hit {0} big wins", _ => 1 / 80.0,
            spin => spin.IsBigWin ? spin.Parts : 0);

    public static readonly DailyTaskKind FreeGames =
        new("trigger_frees", "Win free spins", "Win free spins {0} times", _ => 1 / 100.0,
            spin => spin.HasFreeGame ? 1 : 0);

    public static readonly DailyTaskKind Levels =
        new("level_up", "Reach the next level", "Level up {0} times", habit => habit.Levels,
            spin => spin.Levels);

    private static readonly DailyTaskKind[] All = [Spins, Bets, Wins, WonCoins, BigWins, FreeGames, Levels];

    public static DailyTaskKind Of(string name) =>
        Array.Find(All, kind => kind.Name == name) ?? throw new ArgumentException(
            $"There is no task {name}, only {string.Join(", ", All.Select(kind => kind.Name))}.");

    /// <summary>What so many spins usually bring, as a round number; 0 if that is nothing.</summary>
    public long Target(Habit habit, double spins) => ShortNumber.Cut((long)(spins * PerSpin(habit)));

    public string Describe(long target) => target == 1
        ? Once
        : string.Format(CultureInfo.InvariantCulture, Often, target.ToString("N0", CultureInfo.InvariantCulture));
}
