using Rovav.Server.Machines;

namespace Rovav.Server.SideGames.Quest;

/// <summary>A kind of task: its words, its size and what a spin adds to it.</summary>
/// <param name="Text">The client writes the target in place of "%s".</param>
/// <param name="Target">Gets the stage and the coins of a dollar.</param>
public sealed record TaskRule(TaskType Type, string Text, Func<Stage, long, long> Target, Func<CountedSpin, long> Count)
{
    /// <summary>
    /// A machine gets one task of each group. The second group is counted in coins, so that the lowest bet is no short
    /// cut.
    /// </summary>
    private static readonly TaskRule[][] Groups =
    [
        [
            new(TaskType.Spins, "Spin %s times", Times(30), spin => spin.Bet > 0 ? 1 : 0),
            new(TaskType.Wins, "Win %s times", Times(10), spin => spin.AllCoins > 0 ? 1 : 0),
        ],
        [
            new(TaskType.BetCoins, "Bet %s coins", Share(1), spin => spin.Bet),
            new(TaskType.WonCoins, "Win %s coins", Share(0.9), spin => spin.AllCoins),
        ],
        [
            new(TaskType.BigWins, "Hit %s big wins", (stage, _) => 1 + (long)stage.Size, spin => spin.IsBigWin ? 1 : 0),
            new(TaskType.Respins, "Play %s respins", Times(5), spin => spin.Respins) { Fits = HasSeries },
            new(TaskType.FreeSpins, "Play %s free spins", Times(5),
                spin => spin is { IsFree: true, IsSpin: true } ? 1 : 0) { Fits = HasFreeGames },
            new(TaskType.RespinCoins, "Win %s coins in respins", Share(0.1),
                spin => spin.SeriesCoins) { Fits = HasSeries },
            new(TaskType.FreeSpinCoins, "Win %s coins in free spins", Share(0.1),
                spin => spin.IsFree ? spin.AllCoins : 0)
            {
                Fits = HasFreeGames,
            },
            new(TaskType.FeatureCoins, "Win %s coins in free spins or respins", Share(0.2),
                spin => spin.IsFree ? spin.AllCoins : spin.SeriesCoins)
            {
                Fits = machine => HasSeries(machine) && HasFreeGames(machine),
            },
        ],
    ];

    /// <summary>Whether the machine can fulfil it.</summary>
    private Predicate<MachineData> Fits { get; init; } = _ => true;

    public static TaskRule Of(TaskType type) => Groups.SelectMany(group => group).Single(rule => rule.Type == type);

    public static List<QuestTask> Deal(Stage stage, MachineData machine, long dollar, Random random) => [.. Groups
        .Select(group => random.GetItems(Array.FindAll(group, rule => rule.Fits(machine)), 1)[0])
        .Select(rule => new QuestTask(rule.Type, rule.Target(stage, dollar)))];

    private static bool HasSeries(MachineData machine) => machine.Series is not null;

    private static bool HasFreeGames(MachineData machine) => machine.FreeSpins.Count > 0;

    private static Func<Stage, long, long> Times(int times) =>
        (stage, _) => 5 * (long)Math.Round(times * stage.Size / 5);

    /// <summary>A share of the stage's stake.</summary>
    private static Func<Stage, long, long> Share(double share) =>
        (stage, dollar) => ShortNumber.Cut((long)(share * stage.Stake * dollar));
}
