/*
 * Hosts the bonus slot's two stages in one panel and makes it reachable through Instance. Creation
 * adds the free slot; ShopPayRovav replaces it, either after the free win is collected or at once
 * for a spin already bought. Close ends both cases, and FravoRovavManager waits for the panel to
 * be gone.
 */
using VELKFunction.Lobby;
using VELKPS.timingbonus;
using VELKRovav;

namespace VELKPS.fravoslots;

/// <summary>Holds the free slot and then the paid one.</summary>
public sealed class TimingBonusRovavPanel : LobbyPanel
{
    private const int Order = 203;

    private static TimingBonusRovavPanel? _instance;

    private Routine? _closing;

    public static TimingBonusRovavPanel? Instance => _instance.OrNull();

    /// <summary>None while the free slot shows.</summary>
    public TimingBonusPayRovavUIController? payUIController { get; private set; }

    protected override GameObject Body => GameObject.Part("bg");

    protected override void OnCreate()
    {
        // Set before the free slot is added, because its controller reaches the panel through
        // Instance.
        _instance = this;
        UGUIOrder.AddUGUIOrder(GameObject).SetOrder(Order);
        Body.Scale = DynamicAdaptation.GetScaleUniform(Body, false);
        Body.Part("free_rovav").Add<TimingBonusFreeRovavUIController>();
        Painter.FadeInSelf(Body, 1, .3f);
        Get<Canvas>()!.StillsBackdrop = true;
        CallLater(HideBackdrop, .3f);
        BonusAssets.Slot.PlayMusic(GameObject);
    }

    /// <summary>Puts the paid slot in the place of the free one.</summary>
    public void ShopPayRovav()
    {
        Body.Part("free_rovav").Destroy();
        var pay_rovav = Body.Part("pay_rovav");
        pay_rovav.Active = true;
        payUIController = pay_rovav.Add<TimingBonusPayRovavUIController>();
    }

    public void Close()
    {
        _closing ??= StartRoutine(PopOut());
        HideBackdrop();
    }

    /// <summary>
    /// True while the panel is open, false once it closes. Close sets _closing before calling this,
    /// so even the delayed call from OnCreate can't hide the backdrop again after an early close.
    /// </summary>
    private void HideBackdrop() => Get<Canvas>()!.HidesBackdrop = _closing is null;
}
