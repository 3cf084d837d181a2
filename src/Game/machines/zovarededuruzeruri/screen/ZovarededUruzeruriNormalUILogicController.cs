/*
 * Ties the base game to the helper that counts a series of respins, to the reels and to the
 * machine's own transition.
 */
using System.Collections;

namespace VELKRovav.zovarededuruzeruri;

/// <summary>The base game, which keeps the counter of a series in step with its spins.</summary>
public class ZovarededUruzeruriNormalUILogicController : TransitionNormalUILogicController
{
    protected override void OnEnable()
    {
        base.OnEnable();
        ZovarededUruzeruriClassicRotationController.Instance?.FitToGame();
        ShowWinningSpin();
    }

    public override void OnRotationStart()
    {
        // The helper hears of the spin before the common start code runs.
        ZovarededUruzeruriHelper.Instance?.OnRotationStart();
        base.OnRotationStart();
    }

    public override void OnResultAnimationFinished(SpinResult? result)
    {
        // The count is brought in line with the result before the base class goes on from it.
        ZovarededUruzeruriHelper.Instance?.ResetRespinCount(result);
        base.OnResultAnimationFinished(result);
    }

    protected override IEnumerator PlayTransition() => ZovarededUruzeruriHelper.PlayFreeSwitchScene();
}
