using VELKCom;

namespace VELKRovav;

/// <summary>Frames every winning cell, with no pause between two showings.</summary>
public class BowlLineAnimationPlayer : FramedLinePlayerV1
{
    protected override float TogetherSeconds => Constants.HIT_LINE_PLAYING_TIME;

    protected override float OneLineSeconds => Constants.HIT_LINE_PLAYING_TIME;

    protected override HitFrames CreateFrames(GameObject parent) => HitFrames.OfAnimation(parent, "win");
}
