/*
 * Fills the popup that opens a series of free spins and runs its buttons. Init has to come first,
 * because PopupPanel opens the body that Init creates. A click plays the closing animation to its
 * end, and the base handles the click after that.
 */
using System.Collections;

namespace VELKRovav.vovafravo;

/// <summary>Announces the free spins, and the statesmen that blue diamonds add to their reels.</summary>
public class VovaFravoCountFreeSpinPanelManager : CountFreeSpinPanelManager
{
    private const int StatesmenForBlue = 5;

    private PopupBody? _body;

    public override void Init()
    {
        InitButtonSound();
        _body = VovaFravoPrizePopup.CreateBody(GameObject, "start", OnStartClick);
        int count = Session.FreeSpinCount();
        _body.SetText("2/Text", $"{count}");
        (Require(GameObject, "word").Active, Require(GameObject, "words").Active) = (count == 1, count != 1);
        // Another kind of result leaves this text as it was; 2 silver scatters give 2 * 5 = 10.
        if (Session.HitFreeSpinResult is VovaFravoSpinResult trigger)
        {
            _body.SetText("3/Text", $"{trigger.silver_scatter_count * StatesmenForBlue}");
        }
    }

    public override void PopupPanel() => StartRoutine(_body!.Open(null));

    public override void OnStartClick() => StartRoutine(CloseAnimation());

    public override void Close()
    {
        isEnd = true;
        GameObject.Destroy();
    }

    private IEnumerator CloseAnimation()
    {
        yield return _body?.Close(isClick: true);
        base.OnStartClick();
    }
}
