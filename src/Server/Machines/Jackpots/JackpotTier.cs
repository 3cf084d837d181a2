using System.Text.Json.Serialization;

namespace Rovav.Server.Machines;

/// <summary>One jackpot. Its limits are multiples of the bet, and may have fractions.</summary>
public sealed record JackpotTier
{
    public required string Name { get; init; }

    public required decimal Min { get; init; }

    /// <summary>
    /// The most that a claim can make of it. Without this and without <see cref="Growth"/> it is fixed.
    /// </summary>
    public decimal? Max { get; init; }

    /// <summary>
    /// What each paid spin adds at its own bet, until the jackpot is won. A claim is held to the server's count of
    /// those spins. Leave it out for a meter that grows with time.
    /// </summary>
    public decimal Growth { get; init; }

    /// <summary>
    /// The seconds in which a meter that grows with time gains one bet, as the client has them. A claim is held to the
    /// time since the jackpot was won; without this only to <see cref="Max"/>.
    /// </summary>
    public int SecondsPerBet { get; init; }

    /// <summary>The client counts its ceiling in whole coins; see <see cref="CeilingAt"/>.</summary>
    public bool IsExact { get; init; }

    /// <summary>How far it can grow, in bets.</summary>
    [JsonIgnore]
    public decimal Range => (Max ?? Min) - Min;

    /// <summary>The lowest bet at which it can be won.</summary>
    public long OpenFrom { get; init; }

    /// <summary>What it is worth at least, in coins.</summary>
    public long BaseAt(long bet) => (long)(Min * bet);

    /// <summary>
    /// The coins at which a meter that grows with time starts again. Most clients count them in single precision, which is
    /// off by some coins at high bets. What they show is paid, so they are counted alike here.
    /// </summary>
    public long CeilingAt(long bet)
    {
        var most = Max ?? Min;
        return SecondsPerBet == 0 || IsExact ? (long)(most * bet) : (long)MathF.Round(bet * (float)most);
    }
}
