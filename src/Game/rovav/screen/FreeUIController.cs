namespace VELKRovav;

/// <summary>The screen of the free game on the newer framework.</summary>
public class FreeUIController : UIController
{
    protected override void OnEnable()
    {
        SpinTotalWinLabel.Instance?.SetLabelCoins(Session.TotalWins);
        AC_EnterFreeGame?.Invoke();
    }

    protected override void OnDisable() => AC_ExitFreeGame?.Invoke();

    // The game doesn't use what follows; the names are given.

    /// <summary>For machines.</summary>
    public static Action<SpinResult?>? Ac_OnLastFree { get; set; }

    /// <summary>For machines.</summary>
    public static Action<SpinResult?>? Ac_OnFirstFree { get; set; }
}
