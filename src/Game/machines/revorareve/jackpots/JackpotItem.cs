namespace VELKRovav.revorareve;

/// <summary>
/// One jackpot of a ladder: a multiple of the present bet, and what all spins have added at any bet. Both are counted in
/// single precision, which is off by some coins at high bets. The server does the same, so what it pays is what is shown.
/// </summary>
/// <param name="increase_Multiplers">The share of its bet that a spin adds.</param>
/// <param name="tb_multiplier">The base value, in total bets.</param>
public sealed class JackpotItem(float increase_Multiplers, long addValue, float tb_multiplier)
{
    public long AddValue { get; set; } = addValue;

    public long GetBaseValue() => (long)(ThemeSession.Instance.TotalBets * tb_multiplier);

    public long GetCurrentValue() => GetBaseValue() + AddValue;

    public void AddJackpotValue() =>
        AddValue += (long)MathF.Round(increase_Multiplers * ThemeSession.Instance.TotalBets);

    public void Clear() => AddValue = 0;
}
