using Rovav.Engine;
using VELKCom;
using VELKFunction.FlyCoins;

namespace VELKRovav.rorevudodid;

/// <summary>
/// Shows what the wheel has won. The player has those coins already; only the top bar still lacks them.
/// </summary>
public sealed class RorevUdodidWheelCollectPanel : Component
{
    private PopupEffect popupEffect = null!;
    private long coins;

    public bool isCollect { get; private set; }

    public void SetCoins(long coins)
    {
        this.coins = coins;
        var bg = Props.FitBody(GameObject);
        popupEffect = bg.Add<PopupEffect>();
        popupEffect.SetAdaptation(bg.Scale);
        popupEffect.SetCoins((ulong)coins, "coins_text", 2, false);
        popupEffect.Popup(null);
    }

    protected override void OnCreate()
    {
        Props.OnPress(GameObject, "collect", OnClick);
        Props.Play("wheel_end_popup", GameObject);
    }

    private void OnClick(GameObject button)
    {
        ProductCoins.FlyCoins(button.WorldPosition, 20, .5f, coins, userCoinsMoveToTop: true);
        Props.Play("popup_click", button);
        isCollect = true;
        popupEffect.CollectOnClick();
        Props.ClosePanel(GameObject);
    }
}
