using System.Numerics;

namespace VELKRovav;

/// <summary>The flash on a counter that has gone back to three.</summary>
public class LightningAnimationResetReSpinCountData : RaraderirUzavCustomAnimationData
{
    /// <summary>In the world.</summary>
    public Vector2 PlayPos { get; init; }

    public override float PlayCustomAnim(object? lightningAnimationData)
    {
        string key = CurThemeUtility.RespinCountEffectPath1;
        return Show(key, PlayPos, OnTop, $"1.RaraderirUzav旋转次数重置特效预制体=[],请检查 path = [{key}]")?.Lifetime ?? 0;
    }
}
