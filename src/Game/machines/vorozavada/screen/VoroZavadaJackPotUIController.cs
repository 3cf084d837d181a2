using System.Numerics;

namespace VELKRovav.vorozavada;

/// <summary>The jackpots at the top of the screen, each with a light that runs over it.</summary>
public class VoroZavadaJackPotUIController : JackpotMeterBar
{
    private const float Height = 400;

    protected override void OnCreate()
    {
        base.OnCreate();
        GameObject.Position = new Vector2(0, Height * VoroZavadaPlayingScene.TargetScale());
        foreach (var tier in jackpotInfo?.Tiers ?? [])
        {
            VoroZavadaAssets.Glow(GameObject.Find(tier.Name + "_ani"), tier.Name + "ani");
        }
    }
}
