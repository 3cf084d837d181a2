namespace VELKRovav.zaradevavivere;

/// <summary>Counts up what all mini games have won, or the jackpot of one of them.</summary>
public class ZaraDeVavivereMiniGameCollect : ZaraDeVavivereSweepingPanel
{
    protected override void OnCreate() => RovavSoundPlayer.Instance?.Play("mini_game_end_panel", GameObject);

    /// <summary>The total. The label of the spin's win has counted each mini spin already.</summary>
    public void Show()
    {
        var miniGames = ZaraDeVavivereMiniGameController.Instance!;
        Sweep("title", "collect_title", 1.5f, 2);
        Show(miniGames.MiniGameTotalWin, () =>
        {
            RovavSoundPlayer.Instance?.PlayButtonClick();
            miniGames.BackToNormalGame();
        });
    }

    /// <summary>A jackpot, which starts anew when it is collected.</summary>
    public void Show(ZaraDeVavivereJackpotWin jackpotWin) => Show(
        jackpotWin.jackpot_coins,
        () => ZaraDeVavivereJackpotUIController.Instance?.ResetJackpot(jackpotWin.jackpot_type));

    private void Show(long coins, Action collect)
    {
        var effect = ZaraDeVavivereHelper.PopUp(GameObject, coins);
        MachinePanel.OnPress(GameObject, "Btn_collect", () =>
        {
            effect.CollectOnClick();
            collect();
            CollectPanel.Close(GameObject);
        });
        Sweep("label_bar", "label_frame", 1.7f, 2);
        Sweep("Btn_collect", "button", 1.8f, 2.5f);
    }
}
