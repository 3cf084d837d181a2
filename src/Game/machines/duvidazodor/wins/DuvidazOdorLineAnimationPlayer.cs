namespace VELKRovav.duvidazodor;

/// <summary>Sparks run around each winning symbol.</summary>
public class DuvidazOdorLineAnimationPlayer : FramedLinePlayerV1
{
    protected override HitFrames CreateFrames(GameObject parent) =>
        HitFrames.OfParticles(parent, DuvidazOdorAssets.Effects + "zhongxiankuang");
}
