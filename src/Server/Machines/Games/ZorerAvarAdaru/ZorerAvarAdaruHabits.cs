namespace Rovav.Server.Machines.Games.ZorerAvarAdaru;

/// <summary>A player who always takes the same side of the choice.</summary>
/// <param name="takesSeries">Or else the free spins.</param>
/// <param name="grandShare">How far his grand has grown, from 0 to 1.</param>
public class ZorerAvarAdaruHabits(ZorerAvarAdaruData data, bool takesSeries = false, double grandShare = .5) : Habits
{
    public override SpinRequest Claiming(SpinRequest request, MachineState state) => request with
    {
        JackpotData = new JsonObject(data.Jackpots.Select(tier => KeyValuePair.Create(
            tier.Name, (JsonNode?)(tier.BaseAt(request.TotalBets) + GrowthOf(tier.Name, state))))),
    };

    public override ActionRequest? NextAction(MachineState state, long bet, Random random) =>
        state.Series is { Coins: > 0 } series
            ? new(ZorerAvarAdaruMachine.Choice, new JsonObject
            {
                ["free_spin_id"] = series.Id,
                ["free_spin_count"] = takesSeries ? 0 : data.FreeGame.Spins,
            })
            : null;

    private long GrowthOf(string tier, MachineState state) => tier switch
    {
        ZorerAvarAdaruMachine.Major => state.Get<Progress>().MajorGrowth,
        ZorerAvarAdaruMachine.Grand => data.GrandBase + (long)(grandShare * data.GrandGrowth),
        _ => 0,
    };
}
