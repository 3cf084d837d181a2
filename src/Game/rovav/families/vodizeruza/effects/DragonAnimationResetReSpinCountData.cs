using System.Numerics;

namespace VELKRovav;

/// <summary>The flare on a counter that has gone back to three.</summary>
public class DragonAnimationResetReSpinCountData : VodizeRuzaCustomAnimationData
{
    /// <summary>In seconds.</summary>
    public float awaitTime { get; init; } = .72f;

    /// <summary>In the world.</summary>
    public Vector2 PlayPos { get; init; }

    public override float PlayCustomAnim(object? lightningAnimationData)
    {
        string key = CurThemeUtility.RespinCountEffectPath1;
        if (Show(key, PlayPos, OnTop, $"1.RaraderirUzav旋转次数重置特效预制体=[],请检查 path = [{key}]") is not { } flare)
        {
            return 0;
        }
        RovavSoundPlayer.Instance?.Play("respin_reset");
        flare.GameObject.Destroy(awaitTime);
        return awaitTime;
    }
}
