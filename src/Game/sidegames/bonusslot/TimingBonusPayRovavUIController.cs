/*
 * Offers a slot spin for money and plays it once it is paid for. The buy button starts the
 * purchase; PurchaseSucceed stores the answer and swaps that button for the spin button, whose
 * press plays the stored answer without another request. Leaving before the purchase first shows
 * RovavConfirmPopup, and the stored answer decides whether the panel then closes.
 */
using System.Collections;
using System.Text.Json.Nodes;
using VELKPS.timingbonus;
using VELKRovav;

namespace VELKPS.fravoslots;

/// <summary>
/// The paid slot. Its answer comes with the confirmation of the purchase, and waits for the spin button.
/// </summary>
public sealed class TimingBonusPayRovavUIController : BonusSlotController
{
    private JsonNode? reveive_data;
    private RovavConfirmPopup? _popup;

    protected override float Factor => FravoRovavConfigData.GetInstance().paid_multiplier;

    protected override string FrameAnimation => "jin";

    /// <summary>
    /// The stored answer doubles as the sign that the spin is bought.
    /// </summary>
    private bool isBuy => reveive_data is not null;

    protected override void OnCreate()
    {
        base.OnCreate();
        // The spin button stays hidden until PurchaseSucceed, as there is no answer to play before
        // that.
        spin_btn.GameObject.Active = false;
        GameObject.SetText("price_text", "$" + TimingBonusRovavGoods.GetInstance().Price);
        GameObject.SetText("paid_multiplier", BonusFactors.Times(Factor));
        GameObject.Part<Button>("pay_btn").OnClick(() =>
        {
            BaseSoundPlayer.Instance?.PlayButtonClick();
            TimingBonusRovavGoods.GetInstance().Buy();
        });
        GameObject.Part<Button>("close_btn").OnClick(() =>
        {
            BaseSoundPlayer.Instance?.PlayButtonClick();
            StartRoutine(CloseBtnEvent());
        });
        var pay_bg = Panel.GameObject.Part("pay_bg");
        pay_bg.Active = true;
        Painter.FadeInSelf(pay_bg, 1, .5f);
        // The blue sky needn't be drawn once the golden one covers it.
        CallLater(nameof(pay_bg), () => pay_bg.Parent!.Get<Image>()!.Enabled = false, .5f);
    }

    public void PurchaseSucceed(JsonNode? data)
    {
        // The answer is stored before the popup is closed, so that CloseBtnEvent finds isBuy true
        // when its wait for the popup ends.
        reveive_data = data;
        _popup.OrNull()?.Close();
        GameObject.Part("pay_btn").Active = false;
        spin_btn.GameObject.Active = true;
    }

    protected override void SenderSpinMessage() => Spin(reveive_data);

    protected override IEnumerator OnCollected()
    {
        yield return Wait.Seconds(1);
        ClosePanel();
    }

    private IEnumerator CloseBtnEvent()
    {
        if (!isBuy)
        {
            _popup = Art.Create("rovav_confirm_panel").Add<RovavConfirmPopup>();
            _popup.Init(Factor, GetJackpot());
            yield return Wait.Until(() => _popup == null);
            // The player may have bought from the popup. The panel must then stay open for the
            // spin; otherwise the popup's end closes the panel too.
            if (isBuy)
            {
                yield break;
            }
        }
        ClosePanel();
    }

    /// <summary>
    /// The popup isn't created under this object, so it has to be removed along with it.
    /// </summary>
    protected override void OnDestroy() => _popup.OrNull()?.GameObject.Destroy();
}
