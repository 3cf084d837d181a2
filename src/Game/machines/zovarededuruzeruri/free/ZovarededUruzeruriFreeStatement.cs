/*
 * Shows the coins of a free game and counts them up after a short wait. A click puts the full sum
 * on the label before the base class handles it, and a closed popup stays for another second.
 */
using System.Collections;

namespace VELKRovav.zovarededuruzeruri;

/// <summary>What a free game has won.</summary>
public class ZovarededUruzeruriFreeStatement : StatementFreeSpin
{
    private const float CountSeconds = 2.7f;
    private const float CloseSeconds = 1;

    private AddWinCoins? addWinCoins;

    public override void InitPopupupEffect()
    {
        ZovarededUruzeruriHelper.Dress(GameObject, "fg_bg", "collect_respin");
        addWinCoins = Require(GameObject, "label_win").Add<AddWinCoins>();
        StartRoutine(PlayPopup());
    }

    public override void Open()
    {
        RovavMusicPlayer.Instance?.Stop();
        RovavSoundPlayer.Instance?.PlayCollectFreeSpin();
    }

    public override void OnClickButtonClick()
    {
        addWinCoins?.SetLabelCoins(coins);
        base.OnClickButtonClick();
    }

    public override void Close()
    {
        isEnd = true;
        GameObject.Destroy(CloseSeconds);
    }

    private IEnumerator PlayPopup()
    {
        yield return Wait.Seconds(.3f);
        // The object outlives Close by CloseSeconds, so this point can be reached with the popup
        // already ended; no count may start then.
        if (!isEnd)
        {
            addWinCoins!.AddCoins(coins, CountSeconds, 0);
        }
    }
}
