namespace Rovav.Server.Machines;

/// <summary>
/// What a player's client does beyond spinning and collecting. A machine with claims or actions describes an honest
/// client here; its tests derive a forger from that, or a player who times his bets. The server's state stands in for
/// the client's own copy, so most habits keep nothing themselves.
/// </summary>
public class Habits
{
    /// <summary>The habits for one more player. Those that remember something return a fresh copy.</summary>
    public virtual Habits Begin() => this;

    /// <summary>The bet of the next paid spin.</summary>
    public virtual long NextBet(MachineState state, long usual, Random random) => usual;

    /// <summary>The bet that the client names while it plays what a spin at this bet has won.</summary>
    public virtual long FeatureBet(long bet) => bet;

    /// <summary>
    /// The request with what the client claims in it. The jackpot meters are in it already, by their names.
    /// </summary>
    public virtual SpinRequest Claiming(SpinRequest request, MachineState state) => request;

    /// <summary>The action that the client asks for now, before any further spin or collect; null for none.</summary>
    public virtual ActionRequest? NextAction(MachineState state, long bet, Random random) => null;

    /// <summary>
    /// Whether the player would rather pay for another spin now than go on with what he has won. Honest clients can't.
    /// </summary>
    public virtual bool PutsBy(MachineState state) => false;

    /// <summary>What the machine's own meters and boards are worth when a simulation ends, if that matters.</summary>
    public virtual long WorthOf(MachineState state) => 0;
}
