namespace VELKRovav.puppygrand;

/// <summary>Holds the raises of the present bet while the machine is open.</summary>
public class PuppyGrandHelper : Component
{
    public const int BonusSymbol = 2;

    public static PuppyGrandHelper? instance { get => field.OrNull(); private set; }

    public PuppyGrandConfig current_rainbowConfig { get; private set; } = null!;

    public void LoadConfig() => current_rainbowConfig = PuppyGrandConfig.Load(ThemeSession.Instance.TotalBets);

    /// <summary>
    /// Stores what a reply does to the raises before any of it is shown, so that leaving in the middle neither loses a
    /// raise nor brings paid ones back.
    /// </summary>
    public void Book(PuppyGrandSpinResult result)
    {
        var ring = PuppyGrandJackpotBackController.Instance;
        if (result.stripeRaises is { } raises)
        {
            current_rainbowConfig.TakeOver(raises);
            ring?.Show(current_rainbowConfig);
        }
        ring?.IsHeld = result.bonusIncrease.IsHit || result.bonusFeature.IsHit;
        current_rainbowConfig.Book(result.bonusIncrease, result.bonusFeature);
    }

    protected override void OnCreate()
    {
        instance = this;
        ThemeSession.Instance.TakeOverEachBet("stripe_raises_by_bet", PuppyGrandConfig.Replace);
        LoadConfig();
    }
}
