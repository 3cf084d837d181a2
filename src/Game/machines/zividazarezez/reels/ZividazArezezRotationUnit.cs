using System.Collections;
using System.Numerics;

namespace VELKRovav.zividazarezez;

/// <summary>Flames run along both edges of a column that turns faster.</summary>
public class ZividazArezezRotationUnit : ClassicRotationUnit
{
    public override void CalculateX2SpeedFrameScale() => x2SpeedFrameScale = new Vector2(2, 2.1f);

    public override IEnumerator PlaySpeedUpAnimation() => MirroredSpeedUp.Play(this, gap: 9.25f);
}
