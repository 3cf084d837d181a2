namespace VELKRovav;

/// <summary>
/// One jackpot at one bet: grows by the second and falls back to its base when it passes its ceiling.
/// </summary>
public class JackpotMeter
{
    private readonly int _wobble;

    /// <param name="tier">How far it grows, and how fast.</param>
    public JackpotMeter(long bet, JackpotTier tier)
    {
        BaseValue = bet * tier.BaseMultiple;
        if (tier.IsFixed)
        {
            MaxValue = BaseValue;
            return;
        }
        _wobble = tier.Wobble;
        StepValue = bet / tier.Divisor;
        // In single precision, which is off by some coins at high bets. The server counts alike and pays no more.
        MaxValue = Round(bet * tier.MaxMultiple);
        // Machines don't all begin at the same amount.
        IncreaseValue = (long)(Chance.NextSingle() * (MaxValue - BaseValue) * tier.StartShare);
    }

    public long BaseValue { get; set; }

    public long MaxValue { get; set; }

    /// <summary>Coins a second.</summary>
    public long StepValue { get; set; }

    public long IncreaseValue { get; set; }

    /// <summary>Seconds that haven't made a whole coin yet.</summary>
    public float temp_time { get; private set; }

    public long GetValue() => BaseValue + IncreaseValue;

    /// <param name="time">Seconds since the last call; -1 puts it back to its base.</param>
    public virtual void SetIncreaseValue(float time)
    {
        if (time == -1)
        {
            IncreaseValue = 0;
            return;
        }
        temp_time += time;
        long grown = Round(StepValue * temp_time) + (_wobble == 0 ? 0 : Chance.Next(-_wobble, _wobble + 1));
        if (grown >= 1)
        {
            IncreaseValue += grown;
            temp_time = 0;
        }
        if (GetValue() > MaxValue)
        {
            IncreaseValue = 0;
        }
    }

    private static long Round(float value) => (long)MathF.Round(value, MidpointRounding.ToEven);
}
