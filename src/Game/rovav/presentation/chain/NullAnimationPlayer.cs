using System.Collections;

namespace VELKRovav;

/// <summary>Shows nothing and takes one frame.</summary>
public class NullAnimationPlayer : BaseFeaturePlayer
{
    public override IEnumerator Play()
    {
        yield return null;
        Destroy();
    }
}
