using VELKModel;
using VELKRovav;

/// <summary>The panel that shows one jackpot at the end of a respin series. Machines derive their own.</summary>
public class JackPotPlayingController : Component
{
    public long jackpotCoins { get; protected set; }

    public JackpotType jackpotType { get; protected set; }

    public SpinResult? spinResult { get; protected set; }

    /// <summary>The panel has closed.</summary>
    public bool IsCompletesh { get; protected set; }

    public Template? jackpotobject { get; protected set; }

    /// <summary>The open panel.</summary>
    public GameObject? jackPot { get; protected set; }

    public bool isShow { get; protected set; }

    /// <summary>The panel's template among the machine's prefabs.</summary>
    protected virtual string PanelName => "jackpot";

    protected override void OnCreate() => jackpotobject = FindPanel();

    public void SetJackPotData(long jackpotCoins, JackpotType jackpotType, SpinResult? spinResult) =>
        (this.jackpotCoins, this.jackpotType, this.spinResult) = (jackpotCoins, jackpotType, spinResult);

    public virtual void ShowJackPotScene()
    {
        LumexDebug.Log("创建jackpot框");
        isShow = true;
        jackpotobject = FindPanel();
    }

    public virtual void Close()
    {
        JackPotUIController.instance?.ResetJackpot(jackpotType);
        isShow = false;
        jackPot.OrNull()?.Destroy();
        IsCompletesh = true;
        Destroy();
    }

    private Template? FindPanel() => RovavResourcesLoader.GetGameObject(
        $"{ThemeManager.GetInstance().GetThemeResourcesName()}/prefabs/{PanelName}");

    // The game doesn't use what follows; the names are given.

    public virtual void PlayJackPotAn()
    {
    }
}
