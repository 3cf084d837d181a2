using System.Numerics;

namespace VELKRovav.zevovudadur;

/// <summary>The machine's templates, effects, figures and sounds by the ends of their keys.</summary>
internal static class ZevovuDadurAssets
{
    public const int PopupOrder = 80;

    private const string Prefabs = "rovav__zevovudadur__prefabs__";
    private const string Effects = "rovav__zevovudadur__particle__prefabs__";

    /// <summary>Holds the reels, the board and the bars above them.</summary>
    public static GameObject Plane => PlayBarUIController.Instance!.basePanel!;

    public static GameObject Create(string prefab, GameObject parent) =>
        BasePrefabs.New(RovavResourcesLoader.GetGameObject(Prefabs + prefab), parent, prefab);

    /// <summary>Opens a popup over the whole machine.</summary>
    public static GameObject CreatePopup(string prefab)
    {
        var popup = Create(prefab, Plane.Parent!).InOrder(PopupOrder);
        var body = popup.Child("bg");
        body.Scale = DynamicAdaptation.GetScaleUniform(body, fixWidth: false);
        return popup;
    }

    public static GameObject Child(this GameObject parent, string name) =>
        parent.Find(name) ?? throw new InvalidOperationException($"{parent} has no {name}.");

    public static GameObject InOrder(this GameObject target, int order)
    {
        UGUIOrder.AddUGUIOrder(target).SetOrder(order);
        return target;
    }

    /// <param name="seconds">After which it is destroyed; with none it lasts as long as its parent.</param>
    public static GameObject? AddEffect(this GameObject parent, string name, float? seconds = 2)
    {
        var effect = ParticleManager.AddParticle(Effects + name, parent, Vector2.Zero, isLocal: true);
        effect?.Play();
        if (seconds is { } life)
        {
            effect?.GameObject.Destroy(life);
        }
        return effect?.GameObject;
    }

    /// <summary>A figure in place of the object's own picture.</summary>
    /// <param name="loop">Follows the animation, over and over.</param>
    public static Figure? Act(this GameObject host, string animation, string? loop = null)
    {
        var figure = SpineAnimation.CreateSpineItem(animation, host, loop: false, removeMask: true);
        figure.SwitchTo(animation, loop);
        return figure;
    }

    public static void SwitchTo(this Figure? figure, string animation, string? loop = null)
    {
        figure.OrNull()?.SetAnimation(0, animation, false);
        if (loop is not null)
        {
            figure.OrNull()?.AddAnimation(0, loop, true);
        }
    }

    /// <summary>A new object that only carries a figure.</summary>
    public static GameObject AddActor(this GameObject parent, string animation, bool loops = false)
    {
        var host = new GameObject(animation, parent);
        SpineAnimation.CreateSpineItem(animation, host, loops, removeMask: true);
        return host;
    }

    public static void PlaySound(string sound) => RovavSoundPlayer.Instance?.Play(sound);

    /// <summary>Plays on the object's own source, so that the next sound doesn't cut it off.</summary>
    public static void PlaySound(string sound, GameObject source) => RovavSoundPlayer.Instance?.Play(sound, source);

    public static string NameOf(JackpotType tier) => tier.ToString().ToLowerInvariant();
}
