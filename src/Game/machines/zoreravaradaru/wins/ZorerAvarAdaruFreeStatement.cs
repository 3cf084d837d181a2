/*
 * Shows the sum of the free spins in a popup, pays it on the click and changes back to the base
 * game. InitPopupupEffect fills in the texts, Open stops the music and brings the popup up, and
 * OnClickButtonClick adds the coins and starts ChangeScene.
 */
using System.Collections;
using System.Globalization;

namespace VELKRovav.zoreravaradaru;

/// <summary>Tells what the free spins have won, and leads back to the base game behind the flood of gold.</summary>
public class ZorerAvarAdaruFreeStatement : StatementFreeSpin
{
    private const float FadeSeconds = .5f;

    public override void InitPopupupEffect()
    {
        AddPopupEffect(bg!).SetCoins((ulong)coins, "label_win", 6, false);
        popupEffect!.CustomObj(new Dictionary<string, float> { ["collect"] = 5 });
        SetLabelText("free_count", Session.FreeSpinCount().ToString(CultureInfo.InvariantCulture));
    }

    public override void Open()
    {
        RovavMusicPlayer.Instance?.Stop();
        RovavSoundPlayer.Instance?.Play("bigwin");
        popupEffect!.Popup(null);
    }

    public override void OnClickButtonClick()
    {
        popupEffect?.CollectOnClick();
        CheckCoins();
        UserCoinsLabel.Instance?.AddCoins(coins, 2, 0, false);
        RovavSoundPlayer.Instance?.PlayCollectDialogClose();
        StartRoutine(ChangeScene());
    }

    private IEnumerator ChangeScene()
    {
        Painter.FadeOut(this, FadeSeconds, includeInactive: true);
        GoldFlood.Play();
        // OnExitFree has to wait until the gold covers the screen, or the player would see the
        // games being exchanged.
        yield return Wait.Seconds(GoldFlood.CoveredAfter);
        isEnd = true;
        ZorerAvarAdaru.Instance?.OnExitFree();
        GameObject.Destroy(FadeSeconds);
    }
}
