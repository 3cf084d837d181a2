using Rovav.Server.Commands;
using Rovav.Server.SideGames.Quest;

namespace Rovav.Server.SideGames.DailyTasks;

/// <summary>What the daily tasks count of a spin.</summary>
/// <param name="HasFreeGame">It has won a free game, or is part of one, which an action may have granted.</param>
/// <param name="Levels">The levels that it has brought.</param>
public sealed record DailyTaskSpin(CountedSpin Coins, bool HasFreeGame, int Levels)
{
    private const int BigWinRatio = 10;

    public bool IsBigWin => Coins.IsBigWin || (Coins.Bet > 0 && Coins.AllCoins >= BigWinRatio * Coins.Bet);

    public static DailyTaskSpin Read(Call call, HeardSpin spin)
    {
        var machine = call.Options.Machines.Find(spin.Machine)!;
        var isFree = spin.Charge == 0;
        return new(
            CountedSpin.Read(spin, machine.Data, isFree),
            isFree || (int?)spin.FirstResult["free_spin_id"] > 0,
            call.Player.Level - spin.LevelBefore);
    }
}
