/*
 * Plays the free spin at a factor of 1 and then makes way for the paid slot. The spin request is
 * given Spin for the answer and ClosePanel as a way out.
 */
using System.Collections;
using VELKNet;
using VELKPS.timingbonus;

namespace VELKPS.fravoslots;

/// <summary>The free slot. It has no close button: collecting its win leads to the paid one.</summary>
public sealed class TimingBonusFreeRovavUIController : BonusSlotController
{
    protected override float Factor => 1;

    protected override string FrameAnimation => "lan";

    protected override void SenderSpinMessage() => MessageSender.Instance.CollectFravoRovav(
        TimingBonusData.GetInstance().fravoBonusInfo!.id,
        FreeSpinRequest.Await(this, Spin, ClosePanel, _ => LumexDebug.LogError("Request CollectFravoRovav Error")));

    protected override IEnumerator OnCollected()
    {
        yield return Wait.Seconds(3);
        Settlement.Sink();
        GameObject.Part("left_panel").MoveXTo(-1500, .5f, Ease.InQuad);
        GameObject.Part("rotation_panel").MoveXTo(1800, .5f, Ease.InQuad);
        yield return Wait.Seconds(.5f);
        // This must come last, after the panels have slid out: it destroys the object that this
        // controller sits on.
        Panel.ShopPayRovav();
    }
}
