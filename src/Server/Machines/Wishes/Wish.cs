namespace Rovav.Server.Machines;

/// <summary>An outcome that a play script may ask a machine for, and what must be prepared for it.</summary>
/// <param name="IsMet">The machine draws again until this holds, so nothing impossible is shown.</param>
public sealed record Wish(string Name, Func<Outcome, Round, bool> IsMet)
{
    /// <summary>The lowest bet at which it can come.</summary>
    public long LeastBet { get; init; }

    public int LeastLevel { get; init; }

    /// <summary>
    /// What the client must have stored before it enters the machine: an int, a float or a string for each key. In keys
    /// and strings, "{bet}" stands for the bet and "{user}" for the player's id.
    /// </summary>
    public IReadOnlyDictionary<string, object> Settings { get; init; } = new Dictionary<string, object>();
}
