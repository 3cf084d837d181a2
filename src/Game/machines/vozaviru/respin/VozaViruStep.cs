using System.Collections;

namespace VELKRovav.vozaviru;

/// <summary>A step within a series that begins at once and lasts as long as its routine.</summary>
public abstract class VozaViruStep : BaseFeaturePlayer
{
    protected static VozaViruHelper Helper => VozaViruHelper.Instance!;

    protected static VozaViruPlayBarUIController PlayBar => VozaViruPlayBarUIController.Instance!;

    public override AnimationState GetAnimationState() => AnimationState.RespinInprocess;

    public override string GetSoundName() => "";

    public override IEnumerator WaitForSecond()
    {
        yield break;
    }

    public override void PlayAnimation()
    {
    }
}
