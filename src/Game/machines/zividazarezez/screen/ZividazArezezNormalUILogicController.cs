using System.Collections;

namespace VELKRovav.zividazarezez;

/// <summary>The base game. It also lies beneath a resumed pick, and takes no spin then.</summary>
public class ZividazArezezNormalUILogicController : NormalUILogicController
{
    public override IEnumerator ActionChain()
    {
        if (Session.EnterFreeSpin())
        {
            BottomBar?.SetAutoSpin(false);
            SetActionState(false);
            yield break;
        }
        yield return base.ActionChain();
    }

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
}
