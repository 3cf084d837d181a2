namespace VELKRovav;

/// <summary>The rules of one of a machine's jackpots, all in terms of the bet.</summary>
/// <param name="Divisor">It grows by the bet divided by this, each second; 0 for a jackpot that stands still.</param>
public sealed record JackpotTier(JackpotType Type, long Divisor, int BaseMultiple, float MaxMultiple)
{
    /// <summary>The lowest total bet that can win it.</summary>
    public long OpensAt { get; init; }

    /// <summary>The share of its range within which a meter starts.</summary>
    public float StartShare { get; init; } = .1f;

    /// <summary>Each step of growth is off by up to so many coins, so that the last digits show no pattern.</summary>
    public int Wobble { get; init; }

    public bool IsFixed => Divisor == 0;

    /// <summary>As the objects on the screen call it.</summary>
    public string Name { get; } = Type.ToString().ToLowerInvariant();

    /// <summary>As the server calls it, mostly by the same name.</summary>
    public string ServerName { get => field ?? Name; init; }

    /// <summary>Always the same multiple of the bet.</summary>
    public static JackpotTier Fixed(JackpotType type, int multiple) => new(type, 0, multiple, multiple);
}
