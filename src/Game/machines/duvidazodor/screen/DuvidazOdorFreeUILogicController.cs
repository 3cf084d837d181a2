/*
 * Sets the fish playing each time the free game's screen is enabled, and uses the firecrackers as
 * its transition.
 */
using System.Collections;

namespace VELKRovav.duvidazodor;

public class DuvidazOdorFreeUILogicController : TransitionFreeUILogicController
{
    protected override float StartDelay => .31f;

    protected override void OnEnable()
    {
        base.OnEnable();
        TwinFish.PlayAll();
    }

    protected override IEnumerator PlayTransition() => DuvidazOdorHelper.SwitchScene();
}
