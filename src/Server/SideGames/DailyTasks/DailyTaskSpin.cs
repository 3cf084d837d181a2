using Rovav.Server.Commands;
using Rovav.Server.SideGames.Quest;

namespace Rovav.Server.SideGames.DailyTasks;

/// <summary>What the daily tasks count of a spin.</summary>
/// <param name="HasFreeGame">It has won a free game, or is part of one, which an action may have granted.</param>
/// <param name="IsBigWin">
/// A win that cost nothing has no bet to measure it by, so it may be one. A series may also end a free game, whose wins
/// the client then counts as one.
/// </param>
/// <param name="Levels">The levels that it has brought.</param>
/// <param name="Parts">The wins that the client may count: the spin's own and that of a series in its reply.</param>
public sealed record DailyTaskSpin(CountedSpin Coins, bool HasFreeGame, bool IsBigWin, int Levels, int Parts)
{
    private const int BigWinRatio = 10;

    /// <summary>Where replies hold a series.</summary>
    private static readonly string[] SeriesKeys =
        ["spin_list", "respin_result", "bonus_spins", "bonus_results", "mini_game_wins"];

    /// <summary>It has won a free game, and isn't only part of one.</summary>
    public bool WinsFreeGame { get; init; }

    /// <summary>What a choice has brought after the spin.</summary>
    public static DailyTaskSpin Prize(long coins, bool winsFreeGame) => new(
        new(Bet: 0, IsFree: false, Coins: 0, Respins: 0, SeriesCoins: coins, IsBigWin: false),
        winsFreeGame, IsBigWin: coins > 0, Levels: 0, Parts: 1)
    {
        WinsFreeGame = winsFreeGame,
    };

    /// <summary>Without the spin itself, its bet and its levels.</summary>
    public DailyTaskSpin OnlyWins() => this with { Coins = Coins with { Bet = 0 }, Levels = 0 };

    /// <summary>
    /// What the client counts of it for certain. It leaves out most wins of free games, and may take a spin and its series
    /// for one win.
    /// </summary>
    public DailyTaskSpin Least()
    {
        var coins = Coins.Bet > 0 ? Coins : Coins with { Coins = 0, CoinsWithin = 0, SeriesCoins = 0 };
        long[] wins = [coins.Coins - coins.CoinsWithin, coins.CoinsWithin, coins.SeriesCoins];
        return this with
        {
            Coins = coins,
            HasFreeGame = WinsFreeGame,
            IsBigWin = coins.Bet > 0 && wins.Max() >= BigWinRatio * coins.Bet,
            Parts = 1,
        };
    }

    public static DailyTaskSpin Read(Call call, HeardSpin spin)
    {
        var machine = call.Options.Machines.Find(spin.Machine)!;
        var isFree = spin.Charge == 0;
        var coins = CountedSpin.Read(spin, machine.Data, isFree);
        var hasSeries = Array.Exists(SeriesKeys, spin.Reply.ContainsKey);
        var winsFreeGame = !isFree
            && (spin.FirstResult.ContainsKey("free_spin_count") || spin.FirstResult.ContainsKey("choose_free_spin"));
        return new(
            coins,
            isFree || winsFreeGame,
            coins.IsBigWin
                || (coins.Bet > 0 ? coins.AllCoins >= BigWinRatio * coins.Bet : coins.AllCoins > 0 || hasSeries),
            call.Player.Level - spin.LevelBefore,
            hasSeries ? 2 : 1)
        {
            WinsFreeGame = winsFreeGame,
        };
    }
}
