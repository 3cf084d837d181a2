namespace VELKRovav;

/// <summary>The rules of a jackpot that grows with each paid spin.</summary>
/// <param name="Type">Its name is a part of the stored key.</param>
/// <param name="BaseMultiple">Of the bet.</param>
/// <param name="Rate">Coins that a spin adds for each whole 10,000 of its bet.</param>
public sealed record SpinJackpotTier<TType>(TType Type, int BaseMultiple, int Rate)
    where TType : struct, Enum
{
    /// <summary>The lowest total bet that can win it.</summary>
    public long OpensAt { get; init; }

    /// <summary>The multiple of the bet that the server is told below that bet.</summary>
    public int LockedMultiple { get; init; }
}
