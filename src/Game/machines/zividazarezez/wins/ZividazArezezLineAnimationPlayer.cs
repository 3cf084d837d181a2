namespace VELKRovav.zividazarezez;

/// <summary>A burning frame stands around each winning symbol.</summary>
public class ZividazArezezLineAnimationPlayer : FramedLinePlayerV1
{
    protected override HitFrames CreateFrames(GameObject parent) =>
        HitFrames.OfAnimation(parent, "lajiao_zhongxiankuang", seconds: .5f);
}
