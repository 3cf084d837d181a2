using System.Collections;
using VELKCom;
using VELKModel;

namespace VELKRovav.revorareve;

/// <summary>Puts the machine's panels, pictures and lights on the screen.</summary>
internal static class Props
{
    /// <summary>The seconds in which a panel counts its coins.</summary>
    private const float CountSeconds = 4;

    private static string Folder => ThemeManager.GetInstance().GetThemeResourcesName();

    public static Template? GetPrefab(string name) => RovavResourcesLoader.GetGameObject($"{Folder}/prefabs/{name}");

    public static GameObject Open(string prefab) =>
        BasePrefabs.New(GetPrefab(prefab), PlayBarUIController.Instance?.TopView, prefab);

    /// <summary>Shows a picture of the machine in its own size.</summary>
    public static void Show(GameObject? target, string picture)
    {
        if (target?.Get<Image>() is { } image)
        {
            image.Sprite = image.OverrideSprite = RovavResourcesLoader.GetSprite($"{Folder}/{picture}");
            image.SetNativeSize();
        }
    }

    /// <param name="coins">What the text "win_coins" counts up to; null for a panel without one.</param>
    public static PopupEffect PopUp(GameObject body, long? coins = null, bool haveDollar = false)
    {
        var effect = body.Add<PopupEffect>();
        if (coins is { } amount)
        {
            effect.SetCoins((ulong)amount, "win_coins", CountSeconds, haveDollar);
        }

        // A whole panel has its shade on it, which must go on covering the screen.
        effect.SetAdaptation(body.Get<Image>() is null ? DynamicAdaptation.GetScaleUniform(body, false) : body.Scale);
        effect.Popup(null);
        return effect;
    }

    /// <summary>Runs a frame animation over a picture.</summary>
    public static ISymbolAnimation? Shine(GameObject? target, string animation, float seconds, int loops)
    {
        var light = SymbolAnimationBuilder.BuildSymbolAnimation(target?.Get<Image>(), animation);
        light?.Play(seconds, 0, loops);
        return light;
    }

    public static void StopShining(GameObject? target) => target?.Get<ISymbolAnimation>()?.Stop();

    /// <summary>Starts one pass of a frame animation in every period, without end.</summary>
    public static IEnumerator KeepShining(GameObject? target, string animation, float seconds, float period,
        float delay = 0)
    {
        if (delay > 0)
        {
            yield return Wait.Seconds(delay);
        }
        while (true)
        {
            Shine(target, animation, seconds, 1);
            yield return Wait.Seconds(period);
        }
    }

    public static void PlayParticle(GameObject effect)
    {
        effect.Active = true;
        ParticleManager.AddParticle(effect, 0).Play();
    }
}
