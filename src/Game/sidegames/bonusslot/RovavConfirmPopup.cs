/*
 * Shows the paid slot's multiplier, jackpot and price once more, with a button to buy and one to
 * leave. The paid slot's controller creates it, calls Init and waits until it is gone. Buying
 * leaves it open; a successful purchase closes it through PurchaseSucceed.
 */
using System.Collections;
using System.Globalization;
using System.Numerics;
using VELKFunction.Lobby;
using VELKPS.timingbonus;
using VELKRovav;

namespace VELKPS.fravoslots;

/// <summary>Repeats the paid slot's offer to a player who is about to leave it.</summary>
public sealed class RovavConfirmPopup : LobbyPanel
{
    private const int Order = 250;
    private const string Loop = "laohuji_tanchuang_loop";

    private Figure? bg_sg;
    private Routine? _closing;

    protected override GameObject Body => GameObject.Part("bg");

    protected override void OnCreate()
    {
        UGUIOrder.AddUGUIOrder(GameObject).SetOrder(Order);
        Body.Scale = DynamicAdaptation.GetScaleUniform(Body, false);
        StartRoutine(PlayBgAnimation());
    }

    public void Init(float multiplier, long jackpot)
    {
        GameObject.SetText("multiplier_text", BonusFactors.Times(multiplier));
        GameObject.SetText("coins_text", BonusFactors.Amount(jackpot));
        // Long amounts are shrunk to fit, by the digits of the plain number: 12 or fewer keep full
        // size, 13 give .9, and 14 or more give .8.
        GameObject.Part("coins_text").Scale =
            new Vector2(
                jackpot.ToString(CultureInfo.InvariantCulture).Length switch { > 13 => .8f, 13 => .9f, _ => 1 });
        GameObject.SetText("price_text", "$" + TimingBonusRovavGoods.GetInstance().Price);
    }

    /// <summary>
    /// Both the close button and a finished purchase may call this, so the stored routine keeps the
    /// popup from closing twice. It also blocks the buy button from then on.
    /// </summary>
    public void Close() => _closing ??= StartRoutine(PopOut());

    private IEnumerator PlayBgAnimation()
    {
        var content = GameObject.Part("content");
        Painter.FadeOut(content, 0);
        bg_sg = SpineAnimation.FravoRovavCreateSpineItem("laohuji_tanchuang_appear",
            GameObject.Part("bg_animation"), false);
        bg_sg?.AddAnimation(0, Loop, true);
        BonusAssets.Slot.PlaySound("open", GameObject);
        // The content stays hidden while the background appears, and the handlers are attached
        // only after this wait, so earlier presses do nothing.
        yield return Wait.Seconds(.83f);
        Painter.FadeTo(content, 1, .17f);
        GameObject.Part<Button>("spin_btn").OnClick(OnSpinBtnEvent);
        GameObject.Part<Button>("close_btn").OnClick(Close);
    }

    private void OnSpinBtnEvent()
    {
        if (_closing is null)
        {
            bg_sg?.SetAnimation(0, "laohuji_tanchuang_dianji", false);
            bg_sg?.AddAnimation(0, Loop, true);
            TimingBonusRovavGoods.GetInstance().Buy();
        }
    }
}
