using System.Collections;
using System.Numerics;

namespace VELKRovav.dizederur;

/// <summary>The mine: its bombs, its scenery, and the effects that several steps show.</summary>
public sealed partial class DizeDerur : Component
{
    public const string Prefix = "rovav__dizederur__";
    public const string Effects = Prefix + "particle__prefabs__";
    public const string Respin = Prefix + "base__respin__";
    public const string Path_Gold_text = Prefix + "prefabs__gold_text";
    public const string Path_Press = Prefix + "prefabs__press_btn";
    public const string Path_Sprite_PressPlay = Respin + "respin_start_panel";
    public const string Path_Respin_Remaining = Prefix + "prefabs__respin_remaining";
    public const string Path_Free_Remaining = Prefix + "prefabs__free_remaining";

    public const int Bonus = 2;

    private const int FirstRespins = 6;

    private static DizeDerur? _instance;

    /// <summary>None once its machine's screen is gone.</summary>
    public static DizeDerur? Instance => _instance.OrNull();

    /// <summary>What the columns show again after the series.</summary>
    public SpinResult? respinHitResult { get; private set; }

    /// <summary>The miner at work, in the base game only.</summary>
    public GameObject? light_image { get; private set; }

    private static DizeDerurPlayBarUIController? PlayBar => DizeDerurPlayBarUIController.Instance;

    /// <summary>A figure in an object of its own.</summary>
    /// <param name="seconds">Until it goes; without them the caller removes it.</param>
    public static GameObject ShowFigure(GameObject? parent, string animation, float? seconds = null,
        bool isLooping = false)
    {
        var holder = new GameObject(animation, parent);
        SpineAnimation.CreateSpineItem(animation, holder, isLooping);
        if (seconds is { } time)
        {
            holder.Destroy(time);
        }
        return holder;
    }

    /// <param name="effect">Without the machine's folders.</param>
    public static GameObject? ShowParticles(string effect, GameObject? layer, float seconds, Vector2 place = default)
    {
        if (layer == null
            || ParticleManager.AddParticle(Effects + effect, layer, place, isLocal: true) is not { } particles)
        {
            return null;
        }
        particles.Play();
        particles.GameObject.Destroy(seconds);
        return particles.GameObject;
    }

    public void SetRespinHitResult(SpinResult? spinResult)
    {
        if (ThemeSession.Instance.IsHitRespin())
        {
            respinHitResult = spinResult;
        }
    }

    public void EnterRespin()
    {
        ShowScenery(Prefix + "base__item_respin_bottom", Prefix + "base__respin_bg");
        PlayBar?.InitRespinRemaining(FirstRespins);
        DestroyNormalBgAni();
    }

    public void ExitRespin()
    {
        var layout = ThemeConfigPool.GetCurrentConfig()!.UI;
        ShowScenery(layout.spin_background.Image, layout.Background);
        PlayBar?.SetFreeLeftState(true);
        if (!ThemeSession.Instance.IsFreeSpin())
        {
            InitNormalBackground();
        }
    }

    public void InitNormalBackground()
    {
        DestroyNormalBgAni();
        if (Scenes.Find("theme_bg") is { } background)
        {
            light_image = ShowFigure(background, "hengbankuanggong_beijing", isLooping: true);
        }
    }

    public void DestroyNormalBgAni()
    {
        light_image.OrNull()?.Destroy();
        light_image = null;
    }

    /// <summary>Dust falls where a strip of prizes has come to rest.</summary>
    public static void PlaySmokeParticle()
    {
        ShowParticles("kunpanzhen", PlayBar?.basePanel, 2, new Vector2(0, 214));
        ShowParticles("dingzhen", TopBarUIController.Instance?.GameObject, 2, new Vector2(0, -12));
    }

    /// <summary>Turns from the columns to the cells of a series. It goes on when the screen is covered.</summary>
    public static IEnumerator PlayRespinSwitchScene()
    {
        var cover = ShowFigure(PlayBar?.TopView, "guochang7", 3);
        cover.Add<Transition>();
        RovavSoundPlayer.Instance?.Play("change_scene", cover);
        ShowParticles("zhuanchang", PlayBar?.TopView, 3);
        yield return Wait.Seconds(2.2f);
    }

    /// <summary>
    /// Between the base game and the free game, and back from a series. It goes on when the screen is covered.
    /// </summary>
    public static IEnumerator PlayFreeSwitchScene()
    {
        var cover = ShowParticles("zhuanchang2", PlayBar?.TopView, 3);
        cover?.Add<Transition>();
        RovavSoundPlayer.Instance?.Play("change_scene2", cover);
        yield return Wait.Seconds(1.16f);
    }

    public static IEnumerator ScreeShake(GameObject? parent, float time)
    {
        parent?.Shake(time, 5, vibrato: 30);
        yield return Wait.Seconds(time);
    }

    protected override void OnCreate() => _instance = this;

    protected override void OnDestroy() => _instance = null;

    private static void ShowScenery(string reels, string background)
    {
        foreach (var (part, picture) in ((string, string)[])[("item_bg", reels), ("theme_bg", background)])
        {
            if (Scenes.Find(part)?.Get<Image>() is { } image)
            {
                ImageHelper.ReplaceSprite(image, RovavResourcesLoader.GetSprite(picture));
            }
        }
    }
}
