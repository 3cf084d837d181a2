/*
 * Shows one of two settlement effects, picked by the type given to the constructor, and returns
 * the seconds to wait for it.
 */
using System.Numerics;

namespace VELKRovav;

/// <summary>The bolt from a bonus symbol to the sum, which takes no time, or the burst where it strikes.</summary>
public class LightningAnimationSettlementData(LightningAnimationSettlementData.ParticleSettlementType type)
    : RaraderirUzavCustomAnimationData
{
    private const string Complaint = "1.RaraderirUzav结算特效预制体=[],请检查";

    public enum ParticleSettlementType
    {
        None = 0,
        LightningEffect = 1,
        BurstEffect = 2,
    }

    /// <summary>In the world.</summary>
    public Vector2 StartPos { get; init; }

    /// <summary>In the world.</summary>
    public Vector2 EndPos { get; init; }

    public override float PlayCustomAnim(object? lightningAnimationData)
    {
        switch (type)
        {
            case ParticleSettlementType.BurstEffect:
                // The burst needs only EndPos; a missing template is logged by Show and gives a
                // wait of 0.
                return Show(CurThemeUtility.LightningSettlementEffectPath2, EndPos, 0, Complaint)?.Lifetime ?? 0;
            case ParticleSettlementType.LightningEffect:
                if (Show(CurThemeUtility.LightningSettlementEffectPath1, StartPos, 0, Complaint) is { } bolt)
                {
                    // The bolt appears at StartPos and must exist before it can be aimed at
                    // EndPos.
                    AimedBolt.Aim(bolt.GameObject, EndPos, CurThemeUtility.Lightning_particle_startsize_rate);
                }
                return 0;
            // None and undeclared values end up here: nothing is shown and there's no wait.
            default:
                LumexDebug.LogError("path = null, curType = " + type);
                return 0;
        }
    }
}
