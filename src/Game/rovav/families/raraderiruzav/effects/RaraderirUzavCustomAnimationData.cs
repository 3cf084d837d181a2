using System.Collections;
using System.Numerics;
using VELKRovav;

/// <summary>One of the family's effects, which tells how long to wait for it.</summary>
public abstract class RaraderirUzavCustomAnimationData : CustomAnimationData
{
    /// <summary>Lifts an effect above the panels.</summary>
    protected const int OnTop = 200;

    protected static RaraderirUzavThemeUtility CurThemeUtility => RaraderirUzavThemeUtility.Current!;

    public static IEnumerator PlayCustomAnimation(CustomAnimationData[]? lightningAnimationDatas)
    {
        if (lightningAnimationDatas is not { Length: > 0 })
        {
            LumexDebug.LogError("lightningAnimationDatas == null || lightningAnimationDatas.Length == 0 ,");
        }
        return EffectRunner.Play(lightningAnimationDatas ?? []);
    }

    /// <param name="place">In the world.</param>
    /// <param name="complaint">Logged when the template is missing.</param>
    protected static ParticleEffect? Show(string key, Vector2 place, int order, string complaint)
    {
        if (RovavResourcesLoader.GetGameObject(key) is { } template)
        {
            return EffectRunner.ShowOnce(template, place, order);
        }
        LumexDebug.LogError(complaint);
        return null;
    }
}
