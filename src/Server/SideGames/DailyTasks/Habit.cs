using Rovav.Server.Accounts;
using Rovav.Server.Economy;

namespace Rovav.Server.SideGames.DailyTasks;

/// <summary>How a player usually plays. His tasks and their rewards are measured by it, not by his level.</summary>
/// <param name="Spins">In a day.</param>
/// <param name="Levels">What a spin brings on the way to the next level, as a share.</param>
public sealed record Habit(int Spins, long Bet, double Levels)
{
    private const int SpinsOfNewcomer = 100;
    private const int Fewest = 50;
    private const int Most = 400;
    private const long LowestBet = 10_000;

    public static Habit Of(Player player, DailyTaskState state)
    {
        // Before his first spin he is taken for a careful player.
        var bet = player.UsualBet > 0
            ? player.UsualBet
            : Math.Clamp(player.Coins / 100, LowestBet, BetTables.Highest(player.Level));
        var experience = Math.Min(bet / 100, Economy.Levels.MostExperience(player.Level));
        return new(
            (int)Math.Clamp(Math.Max(Usual(state), player.Spins - state.SpinsBeforeToday), Fewest, Most),
            bet,
            (double)experience / Economy.Levels.ExperienceFor(player.Level));
    }

    /// <summary>A day has ended. Days without play don't count.</summary>
    public static void EndDay(Player player, DailyTaskState state)
    {
        var spins = Math.Min(Most, player.Spins - state.SpinsBeforeToday);
        if (spins > 0)
        {
            (state.UsualSpins, state.SpinsBeforeToday) = ((Usual(state) + spins) / 2, player.Spins);
        }
    }

    private static long Usual(DailyTaskState state) => state.UsualSpins > 0 ? state.UsualSpins : SpinsOfNewcomer;
}
