/*
 * Hands the won coins to a popup effect that counts them up; a press of btn_collect plays the
 * click and closes the view half a second later through Close.
 */
namespace VELKRovav.puppygrand;

/// <summary>Counts up what the free spins have won, and waits for the player to collect it.</summary>
public class PuppyGrandFreeSpinWinView : FreeSpinWinView
{
    private const float CloseSeconds = .5f;

    public override void InitFreeSpinWinView(long coins)
    {
        RovavMusicPlayer.Instance?.ChangeMusicVolumn();
        RovavSoundPlayer.Instance?.PlayCollectFreeSpin();
        (this.coins, IsShow) = (coins, true);
        var effect = GameObject.AddPopupEffect();
        effect.SetCoins((ulong)coins, "label_win", 1.8f, haveDollar: true);
        MachinePanel.OnPress(GameObject, "btn_collect", () =>
        {
            CollectOnClick();
            // Called here because effect is local to this method and out of CollectOnClick's
            // reach.
            effect.CollectOnClick();
        });
        effect.Popup(null);
    }

    public void CollectOnClick()
    {
        RovavSoundPlayer.Instance?.PlayButtonClick();
        CallLater(Close, CloseSeconds);
    }
}
