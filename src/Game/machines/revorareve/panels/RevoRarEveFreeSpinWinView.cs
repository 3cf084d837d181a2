/*
 * ShowAnimation returns as soon as the panel is set up; IsShow tells that it is still waiting for
 * the player. The click runs Collect, which pays the coins first and then closes the panel.
 */
using System.Collections;
using VELKCom;

namespace VELKRovav.revorareve;

/// <summary>What the free game has won, until the player collects it.</summary>
public class RevoRarEveFreeSpinWinView : FreeSpinWinView
{
    private const float ClosingSeconds = .5f;

    private LitButton collect_btn = null!;
    private PopupEffect popupEffect = null!;

    public override IEnumerator ShowAnimation()
    {
        IsShow = true;
        GameObject.Part("freespin_count").Get<Text>()!.Value = $"{ThemeSession.Instance.FreeSpinCount()}";
        popupEffect = Props.PopUp(GameObject, coins, haveDollar: true);
        collect_btn = LitButton.AddTo(GameObject, "collect_btn", "jackpot_win", "collect_button", () =>
            StartRoutine(Collect()));
        yield break;
    }

    private IEnumerator Collect()
    {
        // LitButton takes a single click, so the coins are added once.
        UserCoinsLabel.Instance?.AddCoins(coins, 2, 0, false);
        popupEffect.CollectOnClick();
        yield return Wait.Seconds(ClosingSeconds);

        // IsShow turns false half a second after the click, and the panel itself goes another half
        // second later.
        IsShow = false;
        collect_btn.StopLights();
        GameObject.Add<Transition>();
        GameObject.Destroy(ClosingSeconds);
        ZodurAroruRirirez.Instance?.HandleSpecialFreeSpin();
        ZodurAroruRirirez.Instance?.UpdateQuestPercent(.6f);
    }
}
