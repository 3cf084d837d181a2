using System.Text.Json.Nodes;

namespace Rovav.Server.Machines;

/// <summary>
/// A machine whose scatters win one of several awards, drawn at once though the player seems to choose: free spins
/// with wilds added to the reels, or a hold-and-spin series that he starts with a free request of its own.
/// </summary>
public sealed class ZozaviDevaMachine : Machine
{
    private readonly WeightedTable<FreeSpinAward> awards;
    private readonly WeightedTable<FreeSpinAward> freeSpinAwards;
    private readonly Dictionary<int, ReelSet> reelsByWilds;

    public ZozaviDevaMachine(MachineData data)
        : base(data)
    {
        awards = Table(data.Awards);
        freeSpinAwards = Table(data.Awards.Where(award => !award.IsSeries));
        reelsByWilds = data.Awards.Select(award => award.Wilds).Distinct()
            .ToDictionary(wilds => wilds, wilds => new ReelSet(ReelsWith(wilds), data.Rows, data.Scatter));

        IEnumerable<string> ReelsWith(int wilds) => (data.FreeReels ?? data.Reels)
            .Select((reel, column) => column == 0 ? reel : $"{reel} {data.Wild}:{wilds}");

        static WeightedTable<FreeSpinAward> Table(IEnumerable<FreeSpinAward> awards) =>
            new(awards.Select(award => KeyValuePair.Create(award, award.Weight)));
    }

    public override PlayedSpin? Play(MachineState state, SpinRequest request, Random random)
    {
        if (state.FindFreeGame(request.FreeSpinId) is not { Count: FreeSpinAward.SeriesCount } award)
        {
            return base.Play(state, request, random);
        }

        var round = new Round(award.Bet, null, request.JackpotData, random) { Landing = Wishing.LandingFor(request) };
        var outcome = Wishing.Draw(() => StartSeries(round), request, round.Bet, Data.Jackpots);
        return Books.Record(state.Without(award), outcome, round, Data.Framework, isPaidFor: false);
    }

    protected override ReelSet ReelsFor(Round round) =>
        round.Game is null ? base.ReelsFor(round) : reelsByWilds[WildsOf(round.Game)];

    protected override Outcome Evaluate(int[][] grid, Round round)
    {
        var outcome = base.Evaluate(grid, round);
        if (outcome.FreeSpins == 0)
        {
            return outcome;
        }

        if (round.Game is not null)
        {
            return outcome with { Extra = new JsonObject { ["wild_count"] = WildsOf(round.Game) } };
        }

        // A series has no total in which the win of this spin could be paid, so only a spin without one wins it.
        var award = (outcome.Coins > 0 ? freeSpinAwards : awards).Draw(round.Random);
        return outcome with
        {
            FreeSpins = award.Spins,
            Extra = new JsonObject { ["wild_count"] = award.Wilds },
            KeptWithFreeGame = new JsonObject { ["free_spin_count"] = award.Spins, ["wild_count"] = award.Wilds },
        };
    }

    private static int WildsOf(FreeGame game) => (int)game.Extra!["wild_count"]!;

    private Outcome StartSeries(Round round)
    {
        var grid = HoldAndSpin!.Open(Data.Reels.Length, Data.Rows, round.Random);
        return new Outcome(grid) { Series = HoldAndSpin.Play(grid, round) };
    }
}
