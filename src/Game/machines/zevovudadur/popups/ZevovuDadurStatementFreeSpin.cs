/*
 * Shows the total of a finished free game, and pays it to the coin label when the player collects.
 * InitPopupupEffect completes the sum that Leave later pays.
 */
using System.Collections;

namespace VELKRovav.zevovudadur;

/// <summary>Counts up what a free game has won, its bingos included.</summary>
public class ZevovuDadurStatementFreeSpin : StatementFreeSpin
{
    private CircusPopup? _popup;
    private AddWinCoins? addWinCoins;

    /// <summary>
    /// Asks the controller, because the helper's super state has ended with the last spin.
    /// </summary>
    private static bool IsSuper => ZevovuDadurFreeUILogicController.IsSuperGame;

    public override void InitPopupupEffect()
    {
        // Added before the count starts, so that the number shown and the coins paid in Leave are
        // the same.
        coins += ZevovuDadurHelper.Shared.free_Bingo_reward;
        _popup = new CircusPopup(GameObject, "coins", "collect", IsSuper ? "4" : "");
        addWinCoins = _popup.Count(coins, IsSuper ? 3.3f : 1.3f);
        StartRoutine(_popup.Open("apper", fadeSeconds: 1.7f));
    }

    public override void Open()
    {
        RovavMusicPlayer.Instance?.Stop();
        ZevovuDadurAssets.PlaySound(IsSuper ? "super_free_spin_end" : "free_spin_end");
    }

    public override void OnClickButtonClick() => StartRoutine(Leave());

    private IEnumerator Leave()
    {
        ZevovuDadurAssets.PlaySound("click", GameObject);
        CheckCoins();
        UserCoinsLabel.Instance?.AddCoins(coins, 2, 0, false);
        ZevovuDadurAssets.PlaySound("popup_close");
        addWinCoins?.StopAddCoins();
        yield return _popup?.Close();
        // Reported only once the popup has closed.
        isEnd = true;
        RovavSoundPlayer.Instance?.PlayCollectDialogClose();
        GameObject.Destroy();
    }
}
