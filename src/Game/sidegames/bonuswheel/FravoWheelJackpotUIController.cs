using VELKPS.timingbonus;

namespace VELKPS.fravowheel;

/// <summary>
/// The wheel's jackpot, which counts up with every look at it and starts again when it reaches its top.
/// It stands still from the moment a spin plays for it until the win has been collected.
/// </summary>
public sealed class FravoWheelJackpotUIController : Component
{
    private static FravoWheelJackpotUIController? _instance;

    private Text jackpot = null!;
    private long base_value;
    private long max_value;
    private long jackpot_increase;
    private bool _isHeld;

    public static FravoWheelJackpotUIController? Instance => _instance.OrNull();

    protected override void OnCreate()
    {
        _instance = this;
        jackpot = GameObject.Part<Text>("jackpot");
        var config = FravoWheelData.GetInstance().fravoWheelConfig;
        (base_value, max_value) = (config?.jackpot_min ?? 0, config?.jackpot_max ?? 0);
        jackpot_increase = (long)(Chance.Between(0, max_value - base_value) * .01f);
    }

    protected override void OnUpdate()
    {
        if (!_isHeld)
        {
            jackpot.Value = BonusFactors.Amount(GetJackpotValue());
        }
    }

    /// <param name="won">What the spin pays if it wins the jackpot, else nothing.</param>
    public void Hold(long? won)
    {
        _isHeld = true;
        if (won is { } coins)
        {
            jackpot.Value = BonusFactors.Amount(coins);
        }
    }

    public void Release() => _isHeld = false;

    public long GetJackpotValue()
    {
        jackpot_increase += Chance.Next(3, 12);
        if (base_value + jackpot_increase >= max_value)
        {
            jackpot_increase = 0;
        }
        return base_value + jackpot_increase;
    }

    public void MultiJackpot(float multi) => (jackpot_increase, base_value, max_value) =
        ((long)(jackpot_increase * multi), (long)(base_value * multi), (long)(max_value * multi));

    /// <summary>
    /// Shows a jackpot that has been won already, as it stood before the paid wheel's own multiplier.
    /// </summary>
    public void SetJackpotValue(long value)
    {
        MultiJackpot(FravoWheelGoods.GetInstance().StartMultiplier);
        jackpot_increase = Math.Max(0, value - base_value);
    }

    public void Close()
    {
        GameObject.Part<Animator>("jackpotbar_ani").SetInteger("jp_finished", 1);
        GameObject.Destroy(1);
    }
}
