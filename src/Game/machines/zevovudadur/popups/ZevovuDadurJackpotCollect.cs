/*
 * Drives a jackpot popup from SetData to the press on its button. CircusPopup animates it and
 * counts the amount up, and isFinish tells the caller when it has closed.
 */
using System.Collections;

namespace VELKRovav.zevovudadur;

/// <summary>Shows one of the three large jackpots. It pays nothing itself: the bingo does.</summary>
public sealed class ZevovuDadurJackpotCollect : Component
{
    public bool isFinish { get; private set; }

    public void SetData(JackpotType jackpotType, long coins)
    {
        var popup = new CircusPopup(GameObject, "coins", "collect", "_" + ZevovuDadurAssets.NameOf(jackpotType));
        var counter = popup.Count(coins, 1);
        MachinePanel.OnPress(GameObject, "collect", () => StartRoutine(Close()));
        ZevovuDadurAssets.PlaySound("jackpot_popup");
        StartRoutine(popup.Open("appear", fadeSeconds: 1.7f));

        IEnumerator Close()
        {
            ZevovuDadurAssets.PlaySound("click", GameObject);
            // The meter is reset on the press, before the closing animation.
            JackPotUIController.instance?.ResetJackpot(jackpotType);
            counter.StopAddCoins();
            ZevovuDadurAssets.PlaySound("popup_close");
            yield return popup.Close();
            // Comes after the animation but before Destroy, so a caller that polls it sees the
            // end.
            isFinish = true;
            GameObject.Destroy();
        }
    }
}
