using System.Collections;
using VELKPS.timingbonus;
using VELKRovav;

namespace VELKPS.fravowheel;

/// <summary>Repeats the paid wheel's offer to a player who is about to leave it.</summary>
public sealed class ConfirmClosePanel : Component
{
    private static ConfirmClosePanel? _instance;

    private Button spin_now_btn = null!;
    private Button close_btn = null!;
    private Action? action;
    private bool IsClose;
    private Routine? _closing;

    public static ConfirmClosePanel? Instance => _instance.OrNull();

    protected override void OnCreate()
    {
        _instance = this;
        var goods = FravoWheelGoods.GetInstance();
        GameObject.SetText("multiplier_value", BonusFactors.Times(goods.WheelMultiplier));
        GameObject.SetText(
            "coins_text", BonusFactors.Amount(FravoWheelJackpotUIController.Instance?.GetJackpotValue() ?? 0));
        GameObject.SetText("price_text", "$" + goods.Price);
        (spin_now_btn, close_btn) = (GameObject.Part<Button>("spin_btn"), GameObject.Part<Button>("close_btn"));
        spin_now_btn.OnClick(goods.Buy);
        close_btn.OnClick(() =>
        {
            BaseSoundPlayer.Instance?.PlayButtonClick();
            Close();
            IsClose = true;
        });
        SetButtons(false);
        CallLater(nameof(SetButtons), () => SetButtons(true), .67f);
    }

    /// <param name="action">Runs when the player has declined and the popup has gone.</param>
    public void SetEvent(Action action) => this.action = action;

    /// <summary>Closes without the action, even if the player has just declined: a purchase has come through.</summary>
    public void Close()
    {
        IsClose = false;
        _closing ??= StartRoutine(Leave());
    }

    private void SetButtons(bool isOn) => spin_now_btn.Enabled = close_btn.Enabled = isOn && _closing is null;

    private IEnumerator Leave()
    {
        SetButtons(false);
        GameObject.Part<Animator>("bg_animation").SetInteger("popup", 1);
        Painter.FadeOutSelf(GameObject, .5f);
        yield return Wait.Seconds(.5f);
        if (IsClose)
        {
            action?.Invoke();
        }
        GameObject.Destroy();
    }
}
