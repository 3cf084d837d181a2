/*
 * Shows the wheel's coins in a popup and, at the press of the collect button, lets them fly and
 * closes; the wheel's controller waits for isCollect before it slides away.
 */
using VELKCom;
using VELKFunction.FlyCoins;

namespace VELKRovav.rorevudodid;

/// <summary>
/// Shows what the wheel has won. The player has those coins already; <see cref="RorevUdodidHelper"/> holds their prize.
/// </summary>
public sealed class RorevUdodidWheelCollectPanel : Component
{
    private PopupEffect popupEffect = null!;

    public bool isCollect { get; private set; }

    /// <summary>
    /// Call this before the player can press collect, since OnClick uses the popupEffect that is
    /// made here.
    /// </summary>
    public void SetCoins(long coins)
    {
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
        Prize.Fly(RorevUdodidHelper.Instance!, button, seconds: .5f);
        Props.Play("popup_click", button);
        isCollect = true;
        popupEffect.CollectOnClick();
        Props.ClosePanel(GameObject);
    }
}
