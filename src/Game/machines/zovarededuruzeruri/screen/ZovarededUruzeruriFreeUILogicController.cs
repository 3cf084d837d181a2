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
        base.SwitchNormalScene();
    }

    /// <summary>The base game does, on columns of its own.</summary>
    protected override void BringReelsBack()
    {
    }

    protected override IEnumerator PlayTransition() => ZovarededUruzeruriHelper.PlayFreeSwitchScene();
}
