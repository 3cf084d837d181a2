/*
 * Shows the sum that the mini games won and leaves when its button is pressed. Init fades the
 * workshop out and starts RemoveBoard, which enables the button only once the board is gone.
 * CloseAnimation destroys the popup at its end, and the feature's ShowEnd waits for just that.
 */
using System.Collections;

namespace VELKRovav.rozovavarezedivo;

/// <summary>Tells what the mini games have won, and takes their board away behind it.</summary>
public class RozovavarEzedivoMiniGameEndPop : FreeSpinEnd
{
    private const int LongAmount = 16;
    private const float CloseSeconds = 1;

    private static ChridtmasJackpotPlaybarUIController PlayBar => ChridtmasJackpotPlaybarUIController.Instance!;

    public override void Init()
    {
        PlayBar.ShowWorkshop(false);
        StartRoutine(RemoveBoard());
        bg = ShadedPopup.Open(GameObject, from: .3f);
        mBtnConllect = Require(bg, "button_4").Get<Button>()!;
        mBtnConllect.IsInteractable = false;
        label_win = Require(bg, "text_3").Get<Text>()!;
        coins = RozovavarEzedivoSpinResult.Last?.mini_game_win ?? 0;
        ShadedPopup.ShowCoins(label_win, coins, LongAmount);
        RovavSoundPlayer.Instance?.Play("classicend", GameObject);
    }

    /// <summary>The amount is only a part of the total, so there is nothing to check it against.</summary>
    public override void OnClick()
    {
        IsClosing = true;
        ClosePopup(true);
    }

    public override void ClosePopup(bool IsClick) => StartRoutine(CloseAnimation());

    private IEnumerator RemoveBoard()
    {
        // One second lets the board's half-second fade finish. It also lets Init go on and set
        // mBtnConllect, which this routine uses later.
        yield return Wait.Seconds(1);
        PlayBar.mingameObject?.Destroy();
        // The feature's GetSomethingType answers null while a board exists, so the button stays
        // locked until it is gone.
        yield return Wait.While(() => PlayBar.mingameObject is not null);
        mBtnConllect?.IsInteractable = true;
    }

    private IEnumerator CloseAnimation()
    {
        RovavSoundPlayer.Instance?.Stop(GameObject);
        RovavSoundPlayer.Instance?.Play("freespinbutton", mBtnConllect?.GameObject);
        ShadedPopup.Close(GameObject, CloseSeconds);
        yield return null;
        RovavSoundPlayer.Instance?.Play("freespinpopclose", GameObject);
        yield return Wait.Seconds(CloseSeconds);
        isEnd = true;
        GameObject.Destroy();
    }
}
