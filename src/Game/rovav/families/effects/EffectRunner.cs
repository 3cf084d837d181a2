using System.Collections;
using System.Numerics;

namespace VELKRovav;

/// <summary>Plays effects that know how long they take.</summary>
public static class EffectRunner
{
    /// <summary>
    /// One after another. An effect that fails takes no time and doesn't keep the others from playing.
    /// </summary>
    public static IEnumerator Play(IEnumerable<CustomAnimationData> effects)
    {
        foreach (var effect in effects)
        {
            effect.BeforPlayEvent?.Invoke(effect);
            yield return Wait.Seconds(Start(effect));
            effect.AfterPlayEvent?.Invoke(effect);
        }
    }

    /// <summary>Shows particles over the whole machine, and removes them when the last one has died.</summary>
    /// <param name="place">In the world.</param>
    /// <param name="order">Lifts the effect's drawing orders.</param>
    public static ParticleEffect ShowOnce(Template template, Vector2 place, int order = 0)
    {
        var effect = ParticleManager.AddParticle(template, Scenes.Find("TopView")!, place, isLocal: false, order);
        effect.Play();
        effect.GameObject.Destroy(effect.Lifetime);
        return effect;
    }

    private static float Start(CustomAnimationData effect)
    {
        try
        {
            return effect.PlayCustomAnim(effect);
        }
        catch (Exception error)
        {
            LumexDebug.LogException(error);
            return 0;
        }
    }
}
