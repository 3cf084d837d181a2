/*
 * Sets the scene of a free game, tells the record of a super game's start and of later spin
 * results, and sends a stop press to the mini games while they play.
 */
namespace VELKRovav.rozovavarezedivo;

/// <summary>The free game. A super one is played under the northern lights, at the average bet.</summary>
public class RozovavarEzedivoFreeUIController : FreeUIController
{
    private static RozovavarEzedivoRecord Record => RozovavarEzedivoHelper.Instance!.spinRecord;

    protected override void OnStart()
    {
        InitBGImage();
        ChridtmasJackpotPlaybarUIController.Instance!.SetSuperActivity(true);
        GameObject.Part("superbg").Active = Record.IsSuperGame;
        if (Record.IsSuperGame)
        {
            Record.EnterSuperGame();
        }
        // Comes after EnterSuperGame, so that the bar is refreshed with the bet that a super game
        // brings.
        JackPotUIController.instance?.RefreshJackpotBarOnBetChange();
        RovavMusicPlayer.Instance?.PlayFreeBGM();
    }

    public override void OnSpinResult(SpinResult? result) => Record.ClearAfterSuperGame();

    public override void DoFastStop() => RozovavarEzedivoMiniGameController.StopMiniGamesOr(base.DoFastStop);
}
