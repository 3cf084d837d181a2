using System.Numerics;

namespace VELKRovav;

/// <summary>One of the family's effects, which tells how long to wait for it.</summary>
public abstract class VodizeRuzaCustomAnimationData : CustomAnimationData
{
    /// <summary>Lifts an effect above the panels.</summary>
    public const int OnTop = 200;

    protected static VodizeRuzaThemeUtility CurThemeUtility => VodizeRuzaThemeUtility.Current!;

    /// <summary>Shows particles once, or logs the complaint when their template is missing.</summary>
    /// <param name="place">In the world.</param>
    public static ParticleEffect? Show(string key, Vector2 place, int order, string complaint)
    {
        var template = RovavResourcesLoader.GetGameObject(key);
        if (template is null)
        {
            LumexDebug.LogError(complaint);
        }
        return template is null ? null : EffectRunner.ShowOnce(template, place, order);
    }
}
