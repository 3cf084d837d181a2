namespace VELKRovav.puppygrand;

/// <summary>What one stripe shows at one bet.</summary>
/// <param name="jackpot">"minor" or "major"; none for a stripe of coins.</param>
/// <param name="value_base">In total bets.</param>
/// <param name="value_growth">The coins that raises have added.</param>
public sealed record PuppyGrandStripeData(string? jackpot, int value_base, long value_growth, long totalBets)
{
    public string assetsColor => jackpot ?? value_base switch
    {
        > 9 => "red",
        > 5 => "yellow",
        < 4 => "blue",
        _ => "green",
    };

    public string assetsName => "jackpot_tiao_" + assetsColor;

    public long Coins => value_base * totalBets + value_growth;

    public bool IsJackpot() => jackpot is not null;
}
