using Rovav.Server.Machines.Games.Awards;

namespace Rovav.Server.Machines.Games.ZozaviDeva;

/// <summary>
/// A series that scatters have won is no free game: the player starts it with a free request of its own.
/// </summary>
public sealed class ZozaviDevaMachine(AwardData data) : AwardMachine(data)
{
    private readonly WeightedTable<FreeSpinAward> _freeSpinAwards = Table(data.Awards.Where(award => !award.IsSeries));

    protected override Round? Begin(MachineState state, SpinRequest request, Random random) =>
        state.FindFreeGame(request.FreeSpinId) is { Count: FreeSpinAward.SeriesCount } award
            ? new(request, state.Without(award), null, random) { SelectedBet = award.Bet, IsPaidFor = false }
            : base.Begin(state, request, random);

    protected override Outcome Draw(Round round) =>
        round.IsPaidFor || round.Game is not null ? base.Draw(round) : OpenSeries(Data.Series!.Trigger, round);

    /// <summary>
    /// A series has no total in which the win of this spin could be paid, so only a spin without one wins it.
    /// </summary>
    protected override WeightedTable<FreeSpinAward> AwardsFor(Outcome outcome) =>
        outcome.Coins > 0 ? _freeSpinAwards : base.AwardsFor(outcome);
}
