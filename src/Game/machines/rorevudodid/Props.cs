using System.Collections;
using System.Numerics;
using VELKModel;

namespace VELKRovav.rorevudodid;

/// <summary>Puts the machine's pictures, texts, panels and effects on the screen.</summary>
internal static class Props
{
    /// <summary>All keys of the machine's package begin with this.</summary>
    public const string Prefix = "rovav__rorevudodid__";

    private const float FrameDelay = .5f;
    private const float Overshoot = 1.1f;

    /// <summary>Above the map, which may come down behind a cover, and below the bars.</summary>
    private const int CoverOrder = 99;

    /// <summary>Panels open beside the plane of the reels, so that they don't move or shrink with it.</summary>
    public static GameObject? PanelParent => PlayBarUIController.Instance?.basePanel?.Parent;

    public static GameObject Create(string prefab, GameObject? parent) =>
        BasePrefabs.New(RovavResourcesLoader.GetGameObject($"{Prefix}prefabs__{prefab}"), parent, prefab);

    public static GameObject OpenPanel(string prefab) => Create(prefab, PanelParent);

    public static void ClosePanel(GameObject panel, float fade = .3f, float gone = .5f)
    {
        Painter.FadeOut(panel, fade);
        panel.Destroy(gone);
    }

    /// <summary>Shows a picture of the machine in its own size.</summary>
    public static void Show(GameObject? target, string picture)
    {
        if (target?.Get<Image>() is { } image)
        {
            ImageHelper.ReplaceSprite(image, RovavResourcesLoader.GetSprite(Prefix + picture));
            image.SetNativeSize();
        }
    }

    public static GameObject CreateImage(string name, GameObject? parent, string? picture = null)
    {
        var image = RovavPrefabs.NewImage(parent);
        image.GameObject.Name = name;
        if (picture is null)
        {
            image.Color = Color.Clear;
        }
        else
        {
            Show(image.GameObject, picture);
        }
        return image.GameObject;
    }

    /// <summary>An unseen picture as large as the screen, to carry an animation.</summary>
    public static GameObject CreateCover(string animation, string sound)
    {
        var cover = CreateImage(animation + "_cover", PanelParent);
        cover.Scale = DynamicAdaptation.GetScaleVector3FullScreen(cover);
        UGUIOrder.AddUGUIOrder(cover).SetOrder(CoverOrder);
        Play(sound, cover);
        SpineAnimation.CreateSpineItem(animation, cover, loop: false, removeMask: true);
        return cover;
    }

    /// <summary>An amount in its short form, in one of the machine's fonts.</summary>
    public static void CreateText(string name, string font, float size, GameObject parent, long coins)
    {
        var text = BasePrefabs.New(RovavPrefabs.label, parent, name).GetOrAdd<Text>();
        text.Font = RovavResourcesLoader.GetFont($"{ThemeManager.GetInstance().GetThemeResourcesName()}/font/{font}");
        (text.Value, text.FontSize, text.Wrap) = (BonusLabels.GetBet(coins), size, false);
        BonusLabels.FitInto(parent, text);
    }

    public static void SetCoins(GameObject parent, string label, long coins) =>
        parent.Find(label)?.Get<Text>()?.Value = TextFormat.Format(coins);

    /// <param name="seconds">Until it is removed; null leaves it for as long as its parent.</param>
    public static GameObject? AddEffect(string name, GameObject? parent, float? seconds = null, Vector2 place = default)
    {
        string key = $"{Prefix}particles__prefabs__{name}";
        if (parent is null || ParticleManager.AddParticle(key, parent, place, isLocal: true) is not { } effect)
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

    public static void Play(string sound, GameObject? source) => RovavSoundPlayer.Instance?.Play(sound, source);

    /// <summary>A button that takes one press.</summary>
    public static void OnPress(GameObject parent, string name, Action<GameObject> press)
    {
        var button = parent.Part(name).Get<Button>()!;
        button.Clicked += () =>
        {
            button.IsInteractable = false;
            press(button.GameObject);
        };
    }

    /// <summary>The part "bg" of a panel, at the size that fits the screen.</summary>
    public static GameObject FitBody(GameObject panel)
    {
        var bg = panel.Part("bg");
        bg.Scale = DynamicAdaptation.GetScaleUniform(bg, false);
        return bg;
    }

    /// <summary>Lights the lamps around a panel that has just opened.</summary>
    public static IEnumerator CreatePopupFrameAnimation(GameObject target)
    {
        yield return Wait.Seconds(FrameDelay);
        var frame = CreateImage("frame", target);
        frame.Position = new Vector2(0, 11);
        frame.SetAsFirstSibling();
        SpineAnimation.CreateSpineItem("tanchuangkuang", frame, loop: true);
    }

    public static IEnumerator PopupAnimation(GameObject target)
    {
        var scale = target.Scale;
        target.Scale = Vector2.Zero;
        target.ScaleTo(scale * Overshoot, .3f, Ease.OutExpo);
        yield return Wait.Seconds(.3f);
        target.ScaleTo(scale, .2f, Ease.OutExpo);
    }

    public static IEnumerator CloseAnimation(GameObject target)
    {
        target.ScaleTo(target.Scale * Overshoot, .2f, Ease.OutExpo);
        yield return Wait.Seconds(.2f);
        target.ScaleTo(0, .3f, Ease.OutExpo);
    }
}
