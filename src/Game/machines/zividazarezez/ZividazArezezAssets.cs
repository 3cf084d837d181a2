using System.Globalization;
using System.Numerics;

namespace VELKRovav.zividazarezez;

/// <summary>The machine's templates, effects and animations by the ends of their keys.</summary>
internal static class ZividazArezezAssets
{
    public const string Keys = "rovav__zividazarezez__";

    /// <summary>Holds the reels, and the panels that stay between the two bars.</summary>
    public static GameObject? Stage => PlayBarUIController.Instance?.basePanel?.Parent;

    public static GameObject Create(string prefab, GameObject? parent, Vector2 place = default)
    {
        var created = BasePrefabs.New(RovavResourcesLoader.GetGameObject($"{Keys}prefabs__{prefab}"), parent, prefab);
        created.Position = place;
        return created;
    }

    public static GameObject? AddEffect(string name, GameObject parent, Vector2 place = default)
    {
        var effect = ParticleManager.AddParticle($"{Keys}particle__prefabs__{name}", parent, place, isLocal: true);
        effect?.Play();
        return effect?.GameObject;
    }

    /// <summary>Lets a picture play an animation without end.</summary>
    /// <param name="seconds">Of one loop.</param>
    public static void Loop(this Image? image, string animation, float seconds) =>
        SymbolAnimationBuilder.BuildSymbolAnimation(image, animation, removeMask: true)?.Play(seconds, 0, int.MaxValue);

    public static void ShowNumber(this GameObject panel, string label, int number) =>
        panel.Find(label)?.Get<Text>()?.Value = number.ToString(CultureInfo.InvariantCulture);

    public static CanvasGroup SetAlpha(this GameObject target, float alpha)
    {
        var group = target.GetOrAdd<CanvasGroup>();
        group.Alpha = alpha;
        return group;
    }

    public static void SetOrder(this GameObject target, int order) => UGUIOrder.AddUGUIOrder(target).SetOrder(order);
}
