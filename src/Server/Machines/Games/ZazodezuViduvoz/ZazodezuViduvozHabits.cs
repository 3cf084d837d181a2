namespace Rovav.Server.Machines.Games.ZazodezuViduvoz;

/// <summary>The client claims the collection as soon as it is full.</summary>
public class ZazodezuViduvozHabits(ZazodezuViduvozData data) : Habits
{
    public override ActionRequest? NextAction(MachineState state, long bet, Random random) =>
        state.Get<CoinCollection>().Times >= data.CollectionSpins ? new(ZazodezuViduvozMachine.CollectAction) : null;

    public override long WorthOf(MachineState state) => state.Get<CoinCollection>().Coins;
}
