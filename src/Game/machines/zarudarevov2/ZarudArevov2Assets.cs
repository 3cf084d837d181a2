using System.Collections;
using System.Numerics;

namespace VELKRovav.zarudarevov2;

/// <summary>Makes the machine's templates, labels and effects.</summary>
internal static class ZarudArevov2Assets
{
    public const string Keys = "rovav__zarudarevov2__";

    private const string Picture = Keys + "symbol__02";

    /// <summary>
    /// What follows the names of a pearl's pictures and animations, and how large its amount is written, by the total
    /// bets that it is worth at least.
    /// </summary>
    private static readonly (double Bets, string Ending, float LabelScale)[] Worths =
        [(3, "_huge", 1.1f), (2, "_large", 1.04f), (1.5, "", .94f), (double.NegativeInfinity, "_small", .82f)];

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
    public static void Burn(ItemImage? pearl) => PlayOnceLanded(pearl, "pearl_burning");

    /// <summary>Repeats one of the animations that pearls have in each size. A pearl that still lands ends that
    /// first.</summary>
    public static void PlayOnceLanded(ItemImage? pearl, string animation)
    {
        if (pearl is null)
        {
            return;
        }
        if (IsLanding(pearl.Image))
        {
            pearl.Image.StartRoutine(PlayAfterLanding(pearl, animation));
        }
        else
        {
            Play(pearl, animation, 2);
        }
    }

    /// <param name="seconds">Of one run; it repeats.</param>
    public static void Play(ItemImage pearl, string animation, float seconds)
    {
        SymbolAnimationBuilder.StopSymbolAnimation(pearl.Image);
        if (FindEnding(pearl.Image) is { } ending)
        {
            SymbolAnimationBuilder.BuildFrameAnimation(pearl.Image, animation + ending)?.Play(seconds, 0, int.MaxValue);
        }
    }

    /// <summary>A pearl of its worth falls onto the reel.</summary>
    public static void Land(ItemImage pearl)
    {
        SymbolAnimationBuilder.StopSymbolAnimation(pearl.Image);
        var symbol = pearl.Item.symbol;
        SymbolAnimationBuilder.BuildSymbolApperAnimation(pearl.Image, symbol.Appear_Animation + FindEnding(pearl.Image),
            symbol.RemoveMask, symbol.Animation_order)?.Play(.5f, 0, 1);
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

    public static void DrawCoins(GameObject pearl, long coins)
    {
        double bets = (double)coins / Math.Max(1, ThemeSession.Instance.TotalBets);
        var worth = Worths.First(worth => bets >= worth.Bets);
        ShowPicture(pearl, worth.Ending);
        BonusLabels.DrawCoins(pearl, coins, RovavResourcesLoader.GetGameObject(Keys + "prefabs__bonustext"))
            ?.GameObject.Scale = new Vector2(worth.LabelScale);
    }

    public static void DrawJackpot(GameObject pearl, string tier)
    {
        ShowPicture(pearl, Worths[0].Ending);
        BonusLabels.DrawJackpot(pearl, tier, $"{Keys}symbol__{tier.ToLowerInvariant()}");
    }

    private static void ShowPicture(GameObject pearl, string ending)
    {
        if (pearl.Get<Image>() is { } image)
        {
            SymbolAnimationBuilder.StopSymbolAnimation(image);
            image.Sprite = image.OverrideSprite = RovavResourcesLoader.GetSprite(Picture + ending);
        }
    }

    /// <summary>None for a picture that shows no pearl.</summary>
    private static string? FindEnding(Image image) =>
        image.Sprite?.Name is { } name && name.StartsWith(Picture, StringComparison.Ordinal)
            ? name[Picture.Length..]
            : null;

    private static bool IsLanding(Image image) => image.Get<SpineAnimation>() is not null;

    private static IEnumerator PlayAfterLanding(ItemImage pearl, string animation)
    {
        yield return Wait.Until(() => !IsLanding(pearl.Image));
        Play(pearl, animation, 2);
    }
}
