/*
 * InitPopupupEffect starts the count and a routine that shows the panel, waits for isClick, hides
 * the panel and leaves. The collect button pays the coins to the user's label and sets that flag.
 * Giving up leaves at once, without the closing animation.
 */
using System.Collections;

namespace VELKRovav.duvidazodor;

/// <summary>Counts up what a free game has won, until the player collects it.</summary>
public class DuvidazOdorStatementFreeSpin : StatementFreeSpin
{
    private AddWinCoins? addWinCoins;
    private bool isClick;

    public override void InitPopupupEffect()
    {
        addWinCoins = Require(GameObject, "coins_text").Add<AddWinCoins>();
        addWinCoins.AddCoins(coins, 2.8f, 0);
        StartRoutine(PopupController());
    }

    public override void Open()
    {
        RovavMusicPlayer.Instance?.Stop();
        RovavSoundPlayer.Instance?.PlayCollectFreeSpin();
    }

    public override void OnClickButtonClick()
    {
        addWinCoins.OrNull()?.StopAddCoins();
        CheckCoins();
        UserCoinsLabel.Instance?.AddCoins(coins, 2, 0, false);
        DuvidazOdorAssets.PlaySound("popup_click", bg);
        // PopupController polls this flag, so a press made while the panel is still dropping in is
        // kept and takes effect once it is shown.
        isClick = true;
    }

    protected override void GiveUp()
    {
        base.GiveUp();
        Leave();
    }

    private IEnumerator PopupController()
    {
        yield return ScrollPanel.Show(GameObject);
        yield return Wait.Until(() => isClick);
        yield return ScrollPanel.Hide(GameObject);
        Leave();
    }

    private void Leave()
    {
        isEnd = true;
        GameObject.Destroy();
    }
}
