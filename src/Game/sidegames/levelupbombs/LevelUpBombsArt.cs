using System.Numerics;
using VELKAss;

namespace VELKRovav.levelupbombs;

/// <summary>The promotion's parts of the package that all screens share.</summary>
internal static class LevelUpBombsArt
{
    /// <param name="parent">The scene's top view if none is given.</param>
    public static GameObject? Create(string prefab, GameObject? parent = null) =>
        ResourcesLoaderPool.GameBase?.GetGameObject("publicbase__prefabs__" + prefab) is { } template
            ? PanelHost.Open(template, parent ?? Scenes.Find("TopView"))
            : null;

    public static GameObject Particle(string name, GameObject parent, Vector2 place = default)
    {
        var template = ResourcesLoaderPool.GameBase!.GetGameObject("publicbase__particles__prefabs__" + name)!;
        return ParticleManager.AddParticle(template, parent, place).GameObject;
    }

    public static SoundClip? GetSound(string name) =>
        ResourcesLoaderPool.GameBase?.GetAudioClip("publicbase__sounds__bombs_" + name);

    /// <summary>Lets a figure play over and over in the place of an object's own picture.</summary>
    public static void Animate(GameObject parent, string animation) =>
        SpineAnimation.PublicBaseCreateSpineItem(animation, parent, true);
}
