/*
 * Enters the free game through the scene switch of VazovevuDizur, with a StartDelay of 1.
 */
using System.Collections;

namespace VELKRovav.vazovevudizur;

public class VazovevuDizurFreeUILogicController : TransitionFreeUILogicController
{
    protected override float StartDelay => 1;

    protected override IEnumerator PlayTransition() => VazovevuDizur.Instance!.FreeSwitchScene();
}
