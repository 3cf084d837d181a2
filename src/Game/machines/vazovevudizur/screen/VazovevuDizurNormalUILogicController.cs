/*
 * Leaves through the same scene switch that the free game uses.
 */
using System.Collections;

namespace VELKRovav.vazovevudizur;

public class VazovevuDizurNormalUILogicController : TransitionNormalUILogicController
{
    protected override IEnumerator PlayTransition() => VazovevuDizur.Instance!.FreeSwitchScene();
}
