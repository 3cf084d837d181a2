using System.Collections;

namespace VELKRovav.vorozavada;

/// <summary>
/// A step of the bar or its rewards. It is due when a spin's bonus symbols count, and takes only its routine's time.
/// </summary>
public abstract class RoadStep : BaseFeaturePlayer
{
    protected static VoroZavadaMiniGame Progress => VoroZavadaMiniGame.Instance!;

    protected static CollectionBar? Collection_Bonus => VoroZavadaPlayBarUIController.Instance?.Collection_Bonus;

    protected VoroZavadaSpinResult result => (VoroZavadaSpinResult)spinResult!;

    public override bool IsReady() => spinResult is VoroZavadaSpinResult { Bonus_Count: > 0 }
        && VoroZavadaController.Instance?.GameState == VoroZavadaState.Normal
        && !Session.IsFreeSpin() && !result.HasFreeSpin() && !Session.HasReSpinLeft()
        && VoroZavadaMiniGame.IsOpen;

    public override IEnumerator WaitForSecond()
    {
        yield return null;
    }

    public override AnimationState GetAnimationState() => AnimationState.ThemeFeature;

    public override string GetSoundName() => "";

    public override void PlayAnimation()
    {
    }
}
