using System.Numerics;
using Rovav.Engine;

namespace VELKRovav.zarudarevov2;

/// <summary>Makes the machine's templates, labels and effects.</summary>
internal static class ZarudArevov2Assets
{
    public const string Keys = "rovav__zarudarevov2__";

    public static GameObject? Create(string prefab, GameObject? parent, string? name = null)
    {
        var created = RovavResourcesLoader.GetGameObject($"{Keys}prefabs__{prefab}")?.Instantiate(parent);
        created?.Name = name ?? prefab;
        return created;
    }

    /// <summary>Plays particles in the middle of an object.</summary>
    /// <param name="seconds">After which they are removed; 0 for those that remove themselves or stay.</param>
    public static GameObject? AddEffect(string name, GameObject? parent, float seconds = 0, Vector2 place = default)
    {
        if (parent == null
            || ParticleManager.AddParticle($"{Keys}particle__{name}", parent!, place, isLocal: true) is not { } effect)
        {
            return null;
        }
        effect.Play();
        if (seconds > 0)
        {
            effect.GameObject.Destroy(seconds);
        }
        return effect.GameObject;
    }

    /// <summary>Sends an ember from a pearl to an object in .3 seconds. The caller removes it.</summary>
    public static GameObject? Fly(ItemImage pearl, GameObject target)
    {
        var ember = AddEffect("collect_line", pearl.Image.GameObject);

        // Under the pearl it would be cut off at the edge of its cell.
        ember?.SetParent(target, keepWorldPlace: true);
        ember?.MoveWorldTo(target.WorldPosition, .3f);
        return ember;
    }

    /// <summary>Lets a pearl burn until its picture changes.</summary>
    public static void Burn(ItemImage? pearl)
    {
        if (pearl is not null)
        {
            SymbolAnimationBuilder.BuildFrameAnimation(pearl)?.Play(2, 0, int.MaxValue);
        }
    }

    /// <summary>Writes what a pearl is worth, in place of what stood on it.</summary>
    public static void DrawPrize(GameObject pearl, BonusFeature feature)
    {
        switch (feature.type)
        {
            case BonusFeature.TotalBet:
                DrawCoins(pearl, feature.GetCoins());
                break;
            case BonusFeature.Jackpot:
                DrawJackpot(pearl, feature.coins);
                break;
            default:
                BonusLabels.Clear(pearl);
                LumexDebug.LogError("featureType Not Define");
                break;
        }
    }

    public static void DrawCoins(GameObject pearl, long coins) =>
        BonusLabels.DrawCoins(pearl, coins, RovavResourcesLoader.GetGameObject(Keys + "prefabs__bonustext"));

    public static void DrawJackpot(GameObject pearl, string tier) =>
        BonusLabels.DrawJackpot(pearl, tier, $"{Keys}symbol__{tier.ToLowerInvariant()}");
}
