using System.Collections;

namespace VELKRovav.zividazarezez;

/// <summary>The base game. It also lies beneath a resumed pick, and takes no spin then.</summary>
public class ZividazArezezNormalUILogicController : NormalUILogicController
{
    public override IEnumerator ActionChain() => Session.EnterFreeSpin() ? SetButtonState() : base.ActionChain();

    public override void ShowSliderBar()
    {
        if (!Session.EnterFreeSpin())
        {
            base.ShowSliderBar();
        }
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        ZividazArezezSuperBonusController.Instance?.UpdateProcess(0);
    }

    private IEnumerator SetButtonState()
    {
        SetActionState(false);
        yield return null;
        BottomBar?.SetAutoSpin(false);
        BottomBar?.RefreshButton(SpinBtnState.SPIN_DISABLE);
    }
}
