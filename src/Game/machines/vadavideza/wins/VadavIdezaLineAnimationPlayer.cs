using Rovav.Engine;
using VELKCom;

namespace VELKRovav.vadavideza;

/// <summary>Frames every winning cell, with no pause between two showings.</summary>
public class VadavIdezaLineAnimationPlayer : FramedLinePlayerV1
{
    protected override float TogetherSeconds => Constants.HIT_LINE_PLAYING_TIME;

    protected override float OneLineSeconds => Constants.HIT_LINE_PLAYING_TIME;

    protected override HitFrames CreateFrames(GameObject parent) => HitFrames.OfAnimation(parent, "win");
}
