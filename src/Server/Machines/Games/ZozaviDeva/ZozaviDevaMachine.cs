using System.Text.Json.Nodes;

namespace Rovav.Server.Machines.Games.ZozaviDeva;

/// <summary>
/// Scatters win one of several awards, drawn at once though the player seems to choose: free spins with wilds added to
/// the reels, or a hold-and-spin series that he starts with a free request of its own.
/// </summary>
public sealed class ZozaviDevaMachine : Machine
{
    private readonly WeightedTable<FreeSpinAward> awards;
    private readonly WeightedTable<FreeSpinAward> freeSpinAwards;
    private readonly Dictionary<int, Board> boardsByWilds;

    public ZozaviDevaMachine(ZozaviDevaData data)
        : base(data)
    {
        awards = Table(data.Awards);
        freeSpinAwards = Table(data.Awards.Where(award => !award.IsSeries));
        boardsByWilds = data.Awards.Select(award => award.Wilds).Distinct()
            .ToDictionary(wilds => wilds, wilds => new Board(data, new() { Reels = [.. ReelsWith(wilds)] }));

        IEnumerable<string> ReelsWith(int wilds) => (data.FreeReels ?? data.Reels)
            .Select((reel, column) => column == 0 ? reel : $"{reel} {Pays.Wild}:{wilds}");

        static WeightedTable<FreeSpinAward> Table(IEnumerable<FreeSpinAward> awards) =>
            new(awards.Select(award => KeyValuePair.Create(award, award.Weight)));
    }

    protected override Round? Begin(MachineState state, SpinRequest request, Random random) =>
        state.FindFreeGame(request.FreeSpinId) is { Count: FreeSpinAward.SeriesCount } award
            ? new(request, state.Without(award), null, random) { SelectedBet = award.Bet, IsPaidFor = false }
            : base.Begin(state, request, random);

    protected override Outcome Draw(Round round)
    {
        if (round.IsPaidFor || round.Game is not null)
        {
            return base.Draw(round);
        }

        var grid = SeriesRules!.Open(Data.Reels.Length, Data.Rows, Data.Series!.Trigger, round.Random);
        return new Outcome(grid) { Series = SeriesRules.Play(grid, round) };
    }

    protected override Board BoardFor(Round round) =>
        round.Game is null ? base.BoardFor(round) : boardsByWilds[WildsOf(round.Game)];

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

        // A series has no total in which the win of this spin could be paid, so only a spin without one wins it.
        var award = (outcome.Coins > 0 ? freeSpinAwards : awards).Draw(round.Random);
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
