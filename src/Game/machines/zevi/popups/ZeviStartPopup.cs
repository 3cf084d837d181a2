using System.Collections;

namespace VELKRovav.zevi;

/// <summary>Announces a feature, and waits for the player however long he takes.</summary>
internal sealed class ZeviStartPopup(GameObject popup, string board) : ZeviPopupBody(popup, board, "start")
{
    /// <summary>Ends when the player has pressed and the storm covers the screen. The popup is still there.</summary>
    public IEnumerator Run(string openingSound, string closingSound)
    {
        var start = Button ?? throw new InvalidOperationException($"The popup {Popup} has no button.");
        start.Clicked += () => start.IsInteractable = false;
        yield return Open(openingSound, deaf: .5f);
        yield return Wait.While(() => start.IsInteractable);
        PlayClick();
        Play(closingSound);
        ZeviPlayBarUIController.Instance?.ChangeScene();
        yield return Wait.Seconds(ZeviPlayBarUIController.SecondsUntilCovered);
    }
}
