using System.Collections;

namespace VELKRovav.duvidazodor;

/// <summary>Tells how many free spins have been won, and waits for the player to start them.</summary>
public class DuvidazOdorCountFreeSpinPanelManager : CountFreeSpinPanelManager
{
    private bool isClick;

    public override void InitPopupupEffect() => GameObject.ShowNumber("free_count", Session.FreeSpinCount());

    public override void PopupPanel() => StartRoutine(PopupController());

    public override void OnStartClick()
    {
        DuvidazOdorAssets.PlaySound("popup_click", bg);
        isClick = true;
    }

    protected override void GiveUp() => base.OnStartClick();

    private IEnumerator PopupController()
    {
        yield return ScrollPanel.Show(GameObject);
        yield return Wait.Until(() => isClick);
        yield return ScrollPanel.Hide(GameObject);
        base.OnStartClick();
    }
}
