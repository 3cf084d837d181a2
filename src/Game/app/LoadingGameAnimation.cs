/*
 * Fills the named parts of the loading screen once, at creation, with two particle effects and two
 * looping-style Spine figures; nothing is updated afterwards by this component.
 */
using System.Numerics;

namespace VELKMod.Loading;

/// <summary>The traffic behind the loading screen.</summary>
public sealed class LoadingGameAnimation : Component
{
    protected override void OnCreate()
    {
        AddParticles("loading_game/particles/prefabs/guangshu", "light_particle", new Vector2(-34, -60));
        AddFigure("loading_game/animation/loading_game_road_light", "dimian_deng", "light_ani");
        AddParticles("loading_game/particles/prefabs/loading", "speed_particle", new Vector2(0, -47));
        AddFigure("loading_game/animation/loading_game_car", "loding_1", "car_ani");
    }

    /// <summary>
    /// The part named by parent must exist in this object. An effect that couldn't be made comes
    /// back as null and is skipped.
    /// </summary>
    private void AddParticles(string path, string parent, Vector2 place) =>
        ParticleManager.AddParticle(path, GameObject.Part(parent), place, true)?.Play();

    private void AddFigure(string path, string animation, string parent) =>
        SpineAnimation.ResourcesCreateSpineItem(path, animation, GameObject.Part(parent), true);
}
