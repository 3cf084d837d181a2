/*
 * Sets the fish playing and removes special scenery when the normal screen is enabled, with
 * firecrackers as the transition.
 */
using System.Collections;

namespace VELKRovav.duvidazodor;

public class DuvidazOdorNormalUILogicController : TransitionNormalUILogicController
{
    protected override void OnEnable()
    {
        base.OnEnable();
        TwinFish.PlayAll();
        DuvidazOdorHelper.Instance?.DestoryBackgroud();
    }

    protected override IEnumerator PlayTransition() => DuvidazOdorHelper.SwitchScene();
}
