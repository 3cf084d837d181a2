/*
 * Repeats the display of all winning ways, round after round, until the forever flag is cleared,
 * which is looked at only between rounds.
 */
using System.Collections;

namespace VELKRovav.rireviv;

/// <summary>Always shows all winning ways together.</summary>
public class RirEvivLineAnimationPlayer : LineAnimationPlayer
{
    public override IEnumerator ShowHitLinesForever(SpinResult spinResult)
    {
        forever = true;
        while (forever)
        {
            yield return ShowAllHitLine(spinResult);
        }
    }
}
