namespace Rovav.Server.SideGames.Quest;

/// <summary>A kind of task: its words, what a spin adds to it, and its size.</summary>
/// <param name="Text">The client writes the target in place of "%s".</param>
public sealed record TaskRule(TaskType Type, string Text, Func<CountedSpin, long> Count)
{
    /// <summary>
    /// A machine gets one task of each group. The second group is counted in coins, so that the lowest bet is no short
    /// cut. The third is what a machine gives now and then, or never.
    /// </summary>
    private static readonly TaskRule[][] Groups =
    [
        [
            new(TaskType.Spins, "Spin %s times", spin => spin.Bet > 0 ? 1 : 0),
            new(TaskType.Wins, "Win %s times", spin => spin.AllCoins > 0 ? 1 : 0) { Once = "Win once" },
        ],
        [
            new(TaskType.BetCoins, "Bet %s coins", spin => spin.Bet) { StakeShare = 1 },
            new(TaskType.WonCoins, "Win %s coins", spin => spin.AllCoins) { StakeShare = 0.9 },
        ],
        [
            new(TaskType.BigWins, "Hit %s big wins", spin => spin.IsBigWin ? 1 : 0) { Once = "Hit a big win" },
            new(TaskType.Respins, "Play %s respins", spin => spin.Respins) { Once = "Play a respin" },
            new(TaskType.FreeSpins, "Play %s free spins", spin => spin is { IsFree: true, IsSpin: true } ? 1 : 0)
            {
                Once = "Play a free spin",
            },
            new(TaskType.RespinCoins, "Win %s coins in respins", spin => spin.SeriesCoins) { IsInCoins = true },
            new(TaskType.FreeSpinCoins, "Win %s coins in free spins", spin => spin.IsFree ? spin.AllCoins : 0)
            {
                IsInCoins = true,
            },
            new(TaskType.FeatureCoins, "Win %s coins in free spins or respins",
                spin => spin.IsFree ? spin.AllCoins : spin.SeriesCoins)
            {
                IsInCoins = true,
            },
        ],
    ];

    /// <summary>The text for a target of one.</summary>
    private string? Once { get; init; }

    /// <summary>The share of the stage's stake that it asks for; null for what the machine usually gives.</summary>
    private double? StakeShare { get; init; }

    private bool IsInCoins { get; init; }

    public static TaskRule Of(TaskType type) => Groups.SelectMany(group => group).Single(rule => rule.Type == type);

    /// <summary>What the machine hardly gives in the stage's time isn't asked for, but another plain task.</summary>
    public static List<QuestTask> Deal(Stage stage, Trial trial, long dollar, Random random)
    {
        var tasks = new List<QuestTask>();
        foreach (var group in Groups)
        {
            var open = Size(group);
            open = open.Length > 0 ? open : Size(Groups.SelectMany(each => each));
            tasks.Add(random.GetItems(open, 1)[0]);
        }

        return tasks;

        QuestTask[] Size(IEnumerable<TaskRule> rules) =>
        [
            .. rules.Where(rule => tasks.TrueForAll(task => task.Type != rule.Type))
                .Select(rule => new QuestTask(rule.Type, rule.Target(stage, trial, dollar)))
                .Where(task => task.Target > 0),
        ];
    }

    public string Describe(long target) => target == 1 && Once is not null ? Once : Text;

    /// <summary>Nobody has to bet more than half of the highest bet to be done with all tasks at the same time.</summary>
    private long Target(Stage stage, Trial trial, long dollar) =>
        StakeShare is { } share ? ShortNumber.Cut((long)(share * stage.Stake * dollar))
        : IsInCoins ? ShortNumber.Cut(trial.Usual(Count, stage.Spins) / 2)
        : trial.Usual(Count, stage.Spins);
}
