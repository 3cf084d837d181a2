namespace Rovav.Server.Machines.Games.Awards;

/// <summary>
/// Scatters win one of several awards, drawn at once though the player seems to choose: free spins with wilds added to
/// the reels, or a hold-and-spin series. How that series is started and paid is up to the machine.
/// </summary>
public abstract class AwardMachine : Machine
{
    private readonly WeightedTable<FreeSpinAward> _awards;
    private readonly Dictionary<int, Board> _boardsByWilds;

    protected AwardMachine(AwardData data)
        : base(data)
    {
        _awards = Table(data.Awards);
        _boardsByWilds = data.Awards.Select(award => award.Wilds).Distinct()
            .ToDictionary(wilds => wilds, wilds => new Board(data, new() { Reels = [.. ReelsWith(wilds)] }));

        IEnumerable<string> ReelsWith(int wilds) => (data.FreeReels ?? data.Reels)
            .Select((reel, column) => column == 0 ? reel : $"{reel} {Pays.Wild}:{wilds}");
    }

    protected static WeightedTable<FreeSpinAward> Table(IEnumerable<FreeSpinAward> awards) =>
        new(awards.Select(award => KeyValuePair.Create(award, award.Weight)));

    /// <summary>What the scatters of this paid spin may win.</summary>
    protected virtual WeightedTable<FreeSpinAward> AwardsFor(Outcome outcome) => _awards;

    /// <summary>A spin that starts a series with so many bonus symbols, and wins nothing else.</summary>
    protected Outcome OpenSeries(int bonuses, Round round)
    {
        var grid = SeriesRules!.Open(Data.Reels.Length, Data.Rows, bonuses, round.Random);
        return new Outcome(grid) { Series = SeriesRules.Play(grid, round) };
    }

    protected override Board BoardFor(Round round) =>
        round.Game is null ? base.BoardFor(round) : _boardsByWilds[WildsOf(round.Game)];

    protected override Outcome Evaluate(int[][] grid, Round round)
    {
        var outcome = base.Evaluate(grid, round);
        if (outcome.FreeSpins == 0)
        {
            return outcome;
        }

        if (round.Game is not null)
        {
            return outcome.Writing(reply => reply["wild_count"] = WildsOf(round.Game));
        }

        var award = AwardsFor(outcome).Draw(round.Random);
        return outcome.Writing(reply => reply["wild_count"] = award.Wilds) with
        {
            FreeSpins = award.Spins,
            ChangeGame = game => game with
            {
                Extra = new JsonObject { ["free_spin_count"] = award.Spins, ["wild_count"] = award.Wilds },
            },
        };
    }

    protected override IEnumerable<Wish> ListWishes() =>
    [
        .. base.ListWishes(),
        new("freespin", (outcome, _) => outcome.FreeSpins > FreeSpinAward.SeriesCount),
        new("feature", (outcome, _) => outcome.FreeSpins == FreeSpinAward.SeriesCount),
    ];

    private static int WildsOf(FreeGame game) => (int)game.Extra!["wild_count"]!;
}
