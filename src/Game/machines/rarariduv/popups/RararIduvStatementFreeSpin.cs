/*
 * Shows the free game's win, then hands control back through isEnd. Closing starts the figure's
 * exit, the coin count and the fade together, and a second later the panel is marked as ended and
 * destroyed.
 */
using System.Collections;

namespace VELKRovav.rarariduv;

/// <summary>What the free game has won. It is counted onto the player's coins as the panel closes.</summary>
public class RararIduvStatementFreeSpin : FreeSpinEnd
{
    private RararIduvPopupBody? _body;

    public override void Init()
    {
        base.Init();
        GameObject.SetCoins("coins_text", coins);
        _body = new RararIduvPopupBody(GameObject, "tanchuang1");
        StartRoutine(_body.Open());
    }

    public override void Open()
    {
        RovavMusicPlayer.Instance?.Stop();
        RovavSoundPlayer.Instance?.PlayCollectFreeSpin();
    }

    public override void ClosePopup(bool IsClick)
    {
        _body?.Close(IsClick);
        StartRoutine(CloseAnimation());
    }

    private IEnumerator CloseAnimation()
    {
        UserCoinsLabel.Instance?.AddCoins(coins, 2, 0, false);
        Painter.FadeOutSelf(this, 1);
        yield return Wait.Seconds(1);
        // SettlementFreeSpinVovaPombar waits for this flag or for the panel to be gone before it
        // starts the way back to the base game.
        isEnd = true;
        GameObject.Destroy();
    }
}
