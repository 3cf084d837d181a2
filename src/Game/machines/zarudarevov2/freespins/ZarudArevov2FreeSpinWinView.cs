/*
 * Shows the winnings of free spins or of a respin series and pays them out on a click.
 * InitFreeSpinWinView fills the popup and must run first, since ClickFreeSpinEnd uses its coins
 * and popup. IsShow stays true until the payout is done.
 */
using System.Collections;
using VELKCom;

namespace VELKRovav.zarudarevov2;

/// <summary>What a free game has won, until the player collects it.</summary>
public class ZarudArevov2FreeSpinWinView : FreeSpinWinView
{
    private PopupEffect? popupEffect;

    public override void InitFreeSpinWinView(long coins)
    {
        bool isFreeSpin = ThemeSession.Instance.IsFreeSpin();
        RovavMusicPlayer.Instance?.ChangeMusicVolumn();
        if (isFreeSpin)
        {
            RovavSoundPlayer.Instance?.PlayCollectFreeSpin();
        }
        else
        {
            RovavSoundPlayer.Instance?.Play("respin_collect_pop");
        }
        (this.coins, IsShow) = (coins, true);
        popupEffect = GameObject.Part("bg").Add<PopupEffect>();
        popupEffect.SetCoins((ulong)coins, "coin", isFreeSpin ? 2 : 4.5f, haveDollar: true);
        popupEffect.Popup(null);
        var collect = GameObject.Part("collect").Get<Button>()!;
        collect.Clicked += () =>
        {
            // Locked before the routine starts, so that a second click can't pay the coins twice.
            collect.IsInteractable = false;
            StartRoutine(ClickFreeSpinEnd());
        };
    }

    private IEnumerator ClickFreeSpinEnd()
    {
        ZarudArevov2PlayingScene.Instance?.StartTransition();
        popupEffect!.CollectOnClick();
        // Only the popup goes now; this object has to outlive it, because the routine still has to
        // add the coins.
        popupEffect.GameObject.Destroy(.15f);
        yield return Wait.Seconds(1.6f);
        UserCoinsLabel.Instance?.AddCoins(coins, 2, 0, false);
        RegisterBigWinEvent(.5f);
        yield return null;
        IsShow = false;
        GameObject.Destroy();
    }
}
