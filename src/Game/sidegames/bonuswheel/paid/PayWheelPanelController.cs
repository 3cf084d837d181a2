using System.Collections;
using System.Text.Json.Nodes;
using VELKPS.timingbonus;
using VELKRovav;

namespace VELKPS.fravowheel;

/// <summary>The paid wheel. It sends no request: its answer comes with the confirmation of the purchase.</summary>
public abstract class PayWheelPanelController : BonusWheelController
{
    private const float OpeningSeconds = 3.6f;

    private static PayWheelPanelController? _instance;

    private Button close_btn = null!;
    private JsonNode? pay_receive_data;
    private bool appear_ani_finished;

    public static PayWheelPanelController? Instance => _instance.OrNull();

    protected static FravoWheelGoods Goods => FravoWheelGoods.GetInstance();

    /// <summary>What the jackpot is multiplied by at the end of the opening.</summary>
    protected abstract float JackpotMultiplier { get; }

    protected override void OnCreate()
    {
        base.OnCreate();
        _instance = this;
        GameObject.SetText("spin_multiplier", BonusFactors.Times(Goods.WheelMultiplier));
        GameObject.SetText("multiplier_value", BonusFactors.Times(Goods.WheelMultiplier));
        GameObject.SetText("price_label", "FOR $" + Goods.Price);
        close_btn = GameObject.Part<Button>("close_btn");
        close_btn.OnClick(CloseBtnEvent);
        spin_btn.OnClick(() =>
        {
            Goods.Buy();
            HideArrow();
        });
        ShowPrizes(Goods.StartMultiplier);
        StartRoutine(Appear());
    }

    /// <summary>Takes the answer to the purchase, and spins as soon as the player can see the wheel.</summary>
    public virtual void SetData(JsonNode? data)
    {
        pay_receive_data = data;
        spin_btn.IsInteractable = false;
        ConfirmClosePanel.Instance?.Close();
        StartRoutine(SpinWhenShown());
    }

    /// <summary>The purchase was not confirmed.</summary>
    public virtual void ErrorClose()
    {
    }

    protected override void OnCollected() => Close();

    private IEnumerator Appear()
    {
        Painter.FadeOutSelf(close_btn, 0);
        spin_btn.IsInteractable = close_btn.Enabled = false;
        yield return Wait.Seconds(OpeningSeconds);
        RaisePrizes(Goods.LastWheelMultiplier, JackpotMultiplier);
        Painter.FadeToSelf(close_btn, 1, .5f);
        spin_btn.IsInteractable = pay_receive_data is null;
        close_btn.Enabled = appear_ani_finished = true;
    }

    private IEnumerator SpinWhenShown()
    {
        yield return Wait.Until(() => appear_ani_finished && ConfirmClosePanel.Instance is null);
        HideArrow();
        Spin(pay_receive_data);
    }

    private void HideArrow() => GameObject.Part("arrow_ani").Active = false;

    private void CloseBtnEvent()
    {
        BaseSoundPlayer.Instance?.PlayButtonClick();
        if (pay_receive_data is not null)
        {
            Close();
        }
        else if (ConfirmClosePanel.Instance is null)
        {
            Art.Create("wheel_confirm_panel", Stage.bg).Add<ConfirmClosePanel>().SetEvent(Close);
        }
    }

    private void Close()
    {
        // A wheel that still turns must not bring its win up on a stage that is leaving.
        StopAllRoutines();
        Enabled = spin_btn.IsInteractable = false;
        Stage.Close(Leave, havePayWheel: true);
    }

    private void Leave()
    {
        close_btn.GameObject.Active = false;
        HideArrow();
        GameObject.Part<Animator>("pay_wheel_ani").SetInteger("finished", 1);
    }
}
