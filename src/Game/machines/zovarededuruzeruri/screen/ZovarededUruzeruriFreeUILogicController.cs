using System.Collections;

namespace VELKRovav.zovarededuruzeruri;

/// <summary>The free game, which keeps the counter of a series in step with its spins.</summary>
public class ZovarededUruzeruriFreeUILogicController : TransitionFreeUILogicController
{
    protected override float StartDelay => 1.5f;

    protected override void OnEnable()
    {
        base.OnEnable();
        ZovarededUruzeruriClassicRotationController.Instance?.FitToGame();
    }

    public override void OnRotationStart()
    {
        ZovarededUruzeruriHelper.Instance?.OnRotationStart();
        base.OnRotationStart();
    }

    public override void OnResultAnimationFinished(SpinResult? result)
    {
        ZovarededUruzeruriHelper.Instance?.ResetRespinCount(result);
        base.OnResultAnimationFinished(result);
    }

    public override void SwitchNormalScene()
    {
        ZovarededUruzeruriHelper.Instance?.DestroyRespinRemainingBar();

        // The base game draws it, on columns of its own.
        var hit = Session.HitFreeSpinResult;
        Session.HitFreeSpinResult = null;
        base.SwitchNormalScene();
        Session.HitFreeSpinResult = hit;
    }

    protected override IEnumerator PlayTransition() => ZovarededUruzeruriHelper.PlayFreeSwitchScene();
}
