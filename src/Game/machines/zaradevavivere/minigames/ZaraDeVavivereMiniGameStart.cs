/*
 * Plays the announcement when created and keeps the spins of each game until the start button
 * hands them to ZaraDeVavivereMiniGameController and closes the panel. SetMiniGameCount has to
 * come before the press, since EnterMiniGame reads the first game's count and would fail on the
 * empty default.
 */
namespace VELKRovav.zaradevavivere;

/// <summary>Announces the mini games; its button enters them.</summary>
public class ZaraDeVavivereMiniGameStart : ZaraDeVavivereSweepingPanel
{
    private int[] mini_game_count = [];

    protected override void OnCreate()
    {
        MachinePanel.OnPress(GameObject, "Btn_start", StartOnClick);
        ZaraDeVavivereHelper.PopUp(GameObject);
        RovavSoundPlayer.Instance?.Play("mini_game_start_click", GameObject);
        Sweep("title", "start_title", 1.5f, 2);
        Sweep("Btn_start", "button", 1.8f, 2.5f);
    }

    public void SetMiniGameCount(int[] mini_game_count) => this.mini_game_count = mini_game_count;

    public void StartOnClick()
    {
        ZaraDeVavivereMiniGameController.Instance!.EnterMiniGame(mini_game_count);
        CollectPanel.Close(GameObject);
    }
}
