using System.Numerics;

namespace VELKRovav.vovafravo;

/// <summary>The machine's templates, effects and sounds by the ends of their keys.</summary>
internal static class VovaFravoAssets
{
    private const string Prefabs = "rovav__vovafravo__prefabs__";
    private const string Effects = "rovav__vovafravo__particles__meijin__prefabs__";

    public static GameObject? TopView => PlayBarUIController.Instance?.TopView;

    /// <param name="parent">The top view when null.</param>
    public static GameObject? Create(string prefab, GameObject? parent = null) =>
        RovavResourcesLoader.GetGameObject(Prefabs + prefab)?.Instantiate(parent ?? TopView);

    /// <param name="seconds">After which it is destroyed; without them it lasts as long as its parent.</param>
    public static GameObject? AddEffect(string name, GameObject? parent, float? seconds = null, Vector2 place = default)
    {
        if (parent == null
            || ParticleManager.AddParticle(Effects + name, parent!, place, isLocal: true) is not { } effect)
        {
            return null;
        }
        effect.Play();
        if (seconds is { } life)
        {
            effect.GameObject.Destroy(life);
        }
        return effect.GameObject;
    }

    /// <summary>An effect that starts over a symbol, to fly from there.</summary>
    public static GameObject? AddSpark(string name, GameObject? parent, ItemImage from, float seconds) =>
        AddEffect(name, parent, seconds, parent?.ToLocal(from.Image.GameObject.WorldPosition) ?? default);

    public static void Play(string sound) => RovavSoundPlayer.Instance?.Play(sound);

    public static void Play(string sound, GameObject? source) => RovavSoundPlayer.Instance?.Play(sound, source);

    public static Figure? AddFigure(this GameObject parent, string animation, bool loop = true) =>
        SpineAnimation.CreateSpineItem(animation, parent, loop, removeMask: true);

    public static void SetOrder(this GameObject target, int order) => UGUIOrder.AddUGUIOrder(target).SetOrder(order);
}
