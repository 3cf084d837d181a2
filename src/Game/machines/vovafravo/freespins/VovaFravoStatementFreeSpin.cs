/*
 * Shows the win of the free spins as a sum that climbs in a popup. InitPopupupEffect has to run
 * before Open, which needs the body it creates. A click books the coins on the user's label and
 * closes the popup, and isEnd is set only when the closing animation is over.
 */
using System.Collections;

namespace VELKRovav.vovafravo;

/// <summary>Counts up what the free spins have won.</summary>
public class VovaFravoStatementFreeSpin : StatementFreeSpin
{
    private PopupBody? _body;
    private AddWinCoins? addWinCoins;

    public override void InitPopupupEffect()
    {
        // The base has hooked the button up already.
        _body = VovaFravoPrizePopup.CreateBody(GameObject, "collect", () => { }, click: null);
        addWinCoins = bg!.Part("Text").Add<AddWinCoins>();
        addWinCoins.AddCoins(coins, 4, 0);
    }

    public override void Open()
    {
        RovavMusicPlayer.Instance?.Stop();
        RovavSoundPlayer.Instance?.PlayCollectFreeSpin();
        StartRoutine(_body!.Open(null));
    }

    public override void OnClickButtonClick()
    {
        RovavSoundPlayer.Instance?.PlayButtonClick();
        CheckCoins();
        UserCoinsLabel.Instance?.AddCoins(coins, 2, 0, false);
        // The player may click while the sum is still climbing.
        addWinCoins?.StopAddCoins();
        StartRoutine(CloseAnimation());
    }

    private IEnumerator CloseAnimation()
    {
        yield return _body?.Close(isClick: true);
        isEnd = true;
        VovaFravoAssets.Play("normal_click");
        GameObject.Destroy();
    }
}
