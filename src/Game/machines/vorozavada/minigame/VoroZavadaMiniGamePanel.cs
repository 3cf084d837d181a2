namespace VELKRovav.vorozavada;

/// <summary>
/// What the mini game has won; collecting it counts it onto the player's coins. The panel stays until the game behind it
/// has changed.
/// </summary>
public class VoroZavadaMiniGamePanel : MachinePanel
{
    private const float CountSeconds = 2.7f;
    private const float CoinsSeconds = 2;
    private const float CloseSeconds = .3f;

    public void InitMiniSpinWinView(long coins)
    {
        RovavMusicPlayer.Instance?.SetMusicVolumn();
        VoroZavadaAssets.PlaySound("minigame_end_panel");
        var effect = AddPopupEffect(Require(GameObject, "bg"));
        effect.SetCoins((ulong)coins, "label_win", CountSeconds, haveDollar: false);
        effect.Popup(null);
        OnPress(GameObject, "collect", () =>
        {
            RovavSoundPlayer.Instance?.PlayButtonClick();
            CallLater(End, CloseSeconds);
            UserCoinsLabel.Instance?.AddCoins(coins, CoinsSeconds, 0, false);
            SpinTotalWinLabel.Instance?.ShowPaid(coins);
            effect.CollectOnClick();
        });
    }

    private void End() => isEnd = true;
}
