using System.Numerics;

namespace VELKRovav;

/// <summary>
/// A dragon from one place to another, or the burst where it arrives, for a settlement of a machine's own.
/// </summary>
public class DragonAnimationSettlementData(DragonAnimationSettlementData.ParticleSettlementType type)
    : VodizeRuzaCustomAnimationData
{
    private const string Complaint = "1.VodizeRuza结算特效预制体=[],请检查";

    public enum ParticleSettlementType
    {
        None = 0,
        DragonEffect = 1,
        BurstEffect = 2,
    }

    /// <summary>In the world.</summary>
    public Vector2 StartPos { get; init; }

    /// <summary>In the world.</summary>
    public Vector2 EndPos { get; init; }

    public override float PlayCustomAnim(object? lightningAnimationData)
    {
        if (type == ParticleSettlementType.None)
        {
            LumexDebug.LogError("path = null, curType = " + type);
            return 0;
        }
        if (type == ParticleSettlementType.BurstEffect)
        {
            return Show(CurThemeUtility.DragonSettlementEffectPath2, EndPos, 0, Complaint)?.Lifetime ?? 0;
        }
        if (Show(CurThemeUtility.DragonSettlementEffectPath1, StartPos, 0, Complaint) is not { } dragon)
        {
            return 0;
        }
        AimedBolt.Aim(dragon.GameObject, EndPos, CurThemeUtility.Dragon_particle_startsize_rate);
        return dragon.Lifetime;
    }
}
