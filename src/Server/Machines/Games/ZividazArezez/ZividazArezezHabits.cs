namespace Rovav.Server.Machines.Games.ZividazArezez;

/// <summary>
/// The player claims more for each jackpot than it can hold. He is then paid exactly what an honest client shows.
/// </summary>
public class ZividazArezezHabits(ZividazArezezData data) : Habits
{
    private readonly JsonObject _claims = new() { ["jackpot"] = Json.List(data.Fires, _ => long.MaxValue) };

    public override SpinRequest Claiming(SpinRequest request, MachineState state) =>
        request with { JackpotData = _claims };

    /// <summary>The top jackpots are won so seldom that most of their growth is still waiting at the end.</summary>
    public override long WorthOf(MachineState state)
    {
        var progress = state.Get<Progress>();
        return progress.Spins.Keys.Sum(bet => data.Fires
            .Where(prize => bet >= prize.Value.OpenFrom)
            .Sum(prize => progress.GrowthOf(bet, prize.Key, prize.Value)));
    }
}
