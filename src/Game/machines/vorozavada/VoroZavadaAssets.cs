using System.Numerics;

namespace VELKRovav.vorozavada;

/// <summary>Finds and shows what the machine's package brings.</summary>
internal static class VoroZavadaAssets
{
    public const string Prefix = "rovav__vorozavada__";

    /// <summary>Seconds of one run of the lights on the bars and titles.</summary>
    private const float GlowSeconds = 2;

    public static GameObject? Create(string prefab, GameObject? parent, string? name = null, Vector2 place = default)
    {
        var created = RovavResourcesLoader.GetGameObject($"{Prefix}prefabs__{prefab}")?.Instantiate(parent);
        if (created is not null)
        {
            (created.Name, created.Position) = (name ?? prefab, place);
        }
        return created;
    }

    /// <param name="seconds">Until it is destroyed; without them it stays until its last particle has died.</param>
    public static GameObject? AddParticle(string name, GameObject? parent, Vector2 place = default,
        float? seconds = null)
    {
        if (parent == null
            || ParticleManager.AddParticle(
                $"{Prefix}particle__prefab__{name}", parent!, place, isLocal: true) is not { } effect)
        {
            return null;
        }
        effect.Play();
        effect.GameObject.Destroy(seconds ?? effect.Lifetime);
        return effect.GameObject;
    }

    /// <summary>Lets an object's figure play another of its animations.</summary>
    public static void Act(GameObject? actor, string animation, bool loop = false) =>
        VodizeRuzaUI.PlayDragonSpine(actor, animation, loop);

    /// <summary>Plays pictures that add light, at the object's own size.</summary>
    public static void Glow(GameObject? place, string animation, float seconds = GlowSeconds, int loops = int.MaxValue)
    {
        if (place?.Get<Image>() is { } image
            && SymbolAnimationBuilder.BuildFrameAnimation(image, animation) is { } frames)
        {
            image.Material = new Material(MaterialEffect.Additive);
            frames.isNativeSize = false;
            frames.Play(seconds, 0, loops);
        }
    }

    public static void PlaySound(string name) => RovavSoundPlayer.Instance?.Play(name);

    public static void PlaySound(string name, GameObject? source) => RovavSoundPlayer.Instance?.Play(name, source);
}
