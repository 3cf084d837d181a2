namespace VELKRovav;

/// <summary>The rules of one of a machine's jackpots, all in terms of the bet.</summary>
/// <param name="Divisor">It grows by the bet divided by this, each second.</param>
public sealed record JackpotTier(JackpotType Type, long Divisor, int BaseMultiple, float MaxMultiple)
{
    /// <summary>The lowest total bet that can win it.</summary>
    public long OpensAt { get; init; }

    /// <summary>As the server and the objects on the screen call it.</summary>
    public string Name { get; } = Type.ToString().ToLowerInvariant();
}
