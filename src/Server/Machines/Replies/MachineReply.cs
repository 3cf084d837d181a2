namespace Rovav.Server.Machines;

/// <summary>
/// A machine's answer to one request: the reply's <c>data</c>, the coins that move, and the state to keep.
/// What belongs to the account (<c>backend_coins</c>, <c>spintimes</c>, <c>exp_info</c>, <c>level_up_info</c>)
/// is for the caller to add to <see cref="Data"/>.
/// </summary>
/// <param name="Charge">Coins to take from the balance; without them, refuse the spin and drop this reply.</param>
/// <param name="Credit">Coins to add to the balance. Wins still to be collected are not in it.</param>
public sealed record MachineReply(JsonObject Data, MachineState State, long Charge = 0, long Credit = 0)
{
    /// <summary>The code with which a collect or a spin that nothing entitles to is refused.</summary>
    public const int Refused = 100301;

    public int Code { get; init; }

    public string Message { get; init; } = "success";

    /// <summary>The bet at which a spin has paid, also one that cost nothing; 0 for other requests.</summary>
    public long Bet { get; init; }

    /// <summary>What this request made of the outcome that was wished for; null leaves the wish waiting.</summary>
    public WishReport? Wish { get; init; }

    public static MachineReply Refuse(MachineState state, string message) =>
        new([], state) { Code = Refused, Message = message };
}
