using System.Numerics;
using VELKCom;

namespace VELKRovav.puppygrand;

/// <summary>The machine's templates, pictures and sounds by the ends of their keys.</summary>
internal static class PuppyGrandAssets
{
    private const string Root = "rovav/puppygrand/";
    private const float CycleSeconds = 3;

    public static GameObject? TopView => PlayBarUIController.Instance?.TopView;

    /// <summary>The reels with their frame.</summary>
    public static GameObject BasePanel => PlayBarUIController.Instance!.basePanel!;

    /// <summary>What the reels and the jackpots are scaled by, so that they take the width of ten stripes.</summary>
    public static float ReelScale => 680 / ThemeConfigPool.GetCurrentConfig()!.UI.view_ports.Width
        * (DynamicAdaptation.IsWiderThanStandard() ? .7f : 1);

    /// <summary>A missing template ends the step that asks for it, and the machine goes on.</summary>
    /// <param name="place">In the world.</param>
    public static GameObject Create(string prefab, GameObject? parent, Vector2? place = null)
    {
        var created = RovavResourcesLoader.GetGameObject(Root + "prefabs/" + prefab)?.Instantiate(parent)
            ?? throw new InvalidOperationException($"The machine has no template {prefab}.");
        created.WorldPosition = place ?? created.WorldPosition;
        return created;
    }

    /// <summary>Makes it over the ring and under everything else of the play bar.</summary>
    public static GameObject CreateOverRing(string prefab, Vector2 place)
    {
        var created = Create(prefab, PlayBarUIController.Instance!.GameObject, place);
        created.SiblingIndex = 1;
        return created;
    }

    public static FontAsset? GetFont(string name) => RovavResourcesLoader.GetFont(Root + "font/" + name);

    public static void Play(string sound) => RovavSoundPlayer.Instance?.Play(sound);

    public static void Play(string sound, GameObject source) => RovavSoundPlayer.Instance?.Play(sound, source);

    public static void Show(this Image image, string picture)
    {
        image.Sprite = image.OverrideSprite = RovavResourcesLoader.GetSprite(Root + picture);
        image.SetNativeSize();
    }

    /// <summary>Plays a sequence of pictures without end, and leaves the image's scale to others.</summary>
    public static void Loop(this Image image, string animation)
    {
        if (SymbolAnimationBuilder.BuildFrameAnimation(image, animation) is { } frames)
        {
            frames.isOriginScale = false;
            frames.Play(CycleSeconds, 0, int.MaxValue);
        }
    }

    public static void PlayParticles(this GameObject effect)
    {
        effect.Active = true;
        ParticleManager.AddParticle(effect, 0).Play();
    }

    /// <summary>The images that are the children of a part.</summary>
    public static Image[] ImagesOf(this GameObject parent, string name) =>
        [.. parent.Part(name).Children.Select(child => child.Get<Image>()!)];

    /// <summary>The effect that opens a panel's first child, without stretching it on a high screen.</summary>
    public static PopupEffect AddPopupEffect(this GameObject panel)
    {
        var body = panel.Children[0];
        var effect = body.Add<PopupEffect>();
        effect.SetAdaptation(BasePanel.Scale);
        return effect;
    }
}
