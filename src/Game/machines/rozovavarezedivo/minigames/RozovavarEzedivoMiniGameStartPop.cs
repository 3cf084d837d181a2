/*
 * Opens a popup with its button locked. BuildBoard has the board made half a second later and then
 * unlocks the button, so OnStartClick finds a board to show. The press also destroys the popup
 * after two seconds, which ends the wait in the feature's ShowStart.
 */
using System.Collections;

namespace VELKRovav.rozovavarezedivo;

/// <summary>Announces the mini games, whose board is built behind it meanwhile.</summary>
public class RozovavarEzedivoMiniGameStartPop : Component
{
    private const float GoneAfter = 2;

    private Button start_btn = null!;

    protected override void OnCreate()
    {
        start_btn = ShadedPopup.Open(GameObject).Part("button_3").Get<Button>()!;
        start_btn.IsInteractable = false;
        start_btn.Clicked += OnStartClick;
        StartRoutine(BuildBoard());
        RovavSoundPlayer.Instance?.Play("classicpopopen", GameObject);
    }

    public void OnStartClick()
    {
        // Locked again at once, so a second press during those two seconds can't run this twice.
        start_btn.IsInteractable = false;
        RovavSoundPlayer.Instance?.Play("freespinbutton", start_btn.GameObject);
        ShadedPopup.Close(GameObject, 0);
        ChridtmasJackpotPlaybarUIController.Instance!.ShowWorkshop(true);
        CallLater(PlayCloseSound, 0);
        GameObject.Destroy(GoneAfter);
    }

    private IEnumerator BuildBoard()
    {
        yield return Wait.Seconds(.5f);
        ChridtmasJackpotPlaybarUIController.Instance!.SetMingameObject();
        yield return Wait.Seconds(.1f);
        start_btn.IsInteractable = true;
    }

    private void PlayCloseSound() => RovavSoundPlayer.Instance?.Play("freespinpopclose", GameObject);
}
