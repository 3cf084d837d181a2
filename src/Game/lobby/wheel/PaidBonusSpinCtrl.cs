/*
 * Decides whether the paid wheel's button turns the wheel or buys a turn. CheckCanSpin looks for a
 * bought spin and, if there is one, clears the sales parts away and sets canStartSpin, which
 * OnSpinButtonClick reads.
 */
using VELKModel;
using VELKNet;

namespace VELKFunction.Lobby.DailyBonus;

/// <summary>The wheel whose spins are bought; without one the spin button buys it.</summary>
public sealed class PaidBonusSpinCtrl : BonusSpinCtrlBase
{
    private bool canStartSpin;

    protected override void CheckCanSpin()
    {
        if (UserData.wheelData.GetPaidWheelTimes() >= 1)
        {
            BeforeStartSpin();
            Show("spin_wd", true);
            canStartSpin = true;
        }
    }

    protected override void OnSpinButtonClick()
    {
        if (canStartSpin)
        {
            BaseSoundPlayer.Instance?.PlayPaidDaliyBonusSpin();
            StartSpin();
        }
        else
        {
            DailyBonusCtrlBase.BuySpin();
        }
    }

    protected override void SendMessage() => MessageSender.Instance.PaidDailyBonus(DailyBonusResponse);

    /// <summary>
    /// CheckCanSpin calls this before the click, so price, arrows and close button go as soon as a
    /// spin is in hand.
    /// </summary>
    protected override void BeforeStartSpin()
    {
        base.BeforeStartSpin();
        Hide("sale_dollar");
        Hide("infor_di");
        if (GameObject.Find("arrows") is { } arrows)
        {
            arrows.KillTweens();
            arrows.Active = false;
        }
        if (PaidDailyBonusCtrl.Instance?.GameObject.Find("close") is { } close)
        {
            close.Active = false;
        }
    }

    /// <summary>
    /// The count drops here and not at the click, so it stays as it was until this step is reached.
    /// </summary>
    protected override void AfterReceiveMessage() => UserData.wheelData.DecreasePaidTimes();
}
