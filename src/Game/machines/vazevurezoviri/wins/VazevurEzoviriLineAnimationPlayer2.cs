using System.Collections;

namespace VELKRovav.vazevurezoviri;

/// <summary>Shows the lines before a cascade: once, and all together.</summary>
public class VazevurEzoviriLineAnimationPlayer2 : VazevurEzoviriLineAnimationPlayer
{
    protected override float TogetherSeconds => LineSeconds;

    public override IEnumerator ShowHitLinesOneByOne(SpinResult spinResult)
    {
        forever = false;
        yield break;
    }
}
