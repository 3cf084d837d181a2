using System.Collections;
using System.Numerics;
using VELKModel;
using static VELKRovav.zovarededuruzeruri.ZovarededUruzeruriSymbols;

namespace VELKRovav.zovarededuruzeruri;

/// <summary>
/// What the machine's parts share: the state of a series, its bars above the reels, popups and transitions.
/// </summary>
public class ZovarededUruzeruriHelper : Component
{
    public const string Prefix = "rovav__zovarededuruzeruri__";

    private const string Path_respin_win = "respin_win_bar";

    /// <summary>How high the bars stand above the middle of the reels.</summary>
    private const float BarY = 263;
    private const int BarOrder = 20;
    private const int PopupOrder = 80;
    private const int CoverOrder = 90;

    /// <summary>Seconds until a transition covers the screen.</summary>
    private const float CoverSeconds = 1.5f;

    private GameObject? speedUp_dark_panel;

    public static ZovarededUruzeruriHelper? Instance { get => field.OrNull(); private set; }

    public ZovarededUruzeruriLabels Labels { get; private set; } = null!;

    public RespinCounter Counter { get; private set; } = null!;

    /// <summary>The spin that started the present series; the columns show it again afterwards.</summary>
    public SpinResult? respinHitResult { get; set; }

    /// <summary>What the series has gathered, by column and then by row.</summary>
    public List<BonusFeature> BonusFeatureList { get; private set; } = [];

    private GameObject? ReMaining { get => field.OrNull(); set; }

    private static ThemeSession Session => ThemeSession.Instance;

    private static GameObject? Plane => PlayBarUIController.Instance?.basePanel;

    private static string HitInFreeKey => MachineName + "_HitInFree" + StoredRespin.GetKeyEnding(MachineName);

    private static string MachineName => ThemeManager.current_theme?.Name ?? "";

    public static void Play(string sound) => RovavSoundPlayer.Instance?.Play(sound);

    public static GameObject? Create(string prefab, GameObject? parent) =>
        RovavResourcesLoader.GetGameObject($"{Prefix}prefabs__{prefab}")?.Instantiate(parent);

    /// <summary>Every headlamp on the reels.</summary>
    public static List<ItemImage> GetAllBonus() => RotationController.Instance is { } reels
        ? [.. reels.FindItemImageList(BONUS_ID), .. reels.FindItemImageList(BONUS_ID_2)]
        : [];

    /// <summary>A popup over the reels. Its two figures come up and then go on moving.</summary>
    public static GameObject? OpenPopup(string prefab, string ground, string front)
    {
        var popup = Create(prefab, Plane?.Parent);
        if (popup is not null)
        {
            Dress(popup, ground, front);
        }
        return popup;
    }

    /// <inheritdoc cref="OpenPopup"/>
    public static void Dress(GameObject popup, string ground, string front)
    {
        UGUIOrder.AddUGUIOrder(popup).SetOrder(PopupOrder);
        var body = popup.Part("bg");
        body.Scale = DynamicAdaptation.GetScaleUniform(body, fixWidth: false);
        foreach (var (part, animation) in (ReadOnlySpan<(string, string)>)[("bg_ani", ground), ("popup_ani", front)])
        {
            SpineAnimation.CreateSpineItem(animation, body.Part(part), loop: false)?.AddAnimation(0,
                animation + "_loop", true);
        }
    }

    /// <summary>Lets a popup's front act, such as when it is pressed.</summary>
    public static void Act(GameObject popup, string animation) =>
        popup.Find("popup_ani")?.GetInChildren<Figure>().FirstOrDefault()?.SetAnimation(0, animation, false);

    /// <summary>Ends when the screen is covered. The cover then leaves by itself.</summary>
    public static IEnumerator PlayFreeSwitchScene() => PlaySwitchScene("zc", 3, "free_switch_scene");

    /// <inheritdoc cref="PlayFreeSwitchScene"/>
    public static IEnumerator PlayRespinSwitchScene() => PlaySwitchScene("zc_respin", 2, "respin_switch_scene");

    /// <summary>A spin starts, before the session knows whether it is a respin.</summary>
    public void OnRotationStart()
    {
        if (Session.IsInRespin())
        {
            Counter.CountDown();
            // On a source of its own, since the reels click as they start.
            RovavSoundPlayer.Instance?.Play("respin_count_reduce", GameObject);
        }
    }

    /// <summary>A result has been shown.</summary>
    public void ResetRespinCount(SpinResult? curResult)
    {
        if (curResult is not HoldSpinResult { Bonus_Count: var count })
        {
            return;
        }
        if (Session.FreeSpinCount() == 1)
        {
            Counter.ResetFeatureGameCount(count);
        }
        else
        {
            Counter.ResetRespinCount(count);
        }
    }

    public void ShowRespinRemainingBar()
    {
        ReMaining ??= CreateBar("respin_remaining_bar", nameof(ReMaining));
        ReMaining?.SetAsLastSibling();
        Counter.Label = ReMaining?.Find("remaining_text")?.Get<Text>();
        Counter.Show(RespinCounter.Full);
    }

    public void DestroyRespinRemainingBar() => ReMaining?.Destroy();

    /// <summary>The flash on the counter.</summary>
    public void PlayCustomAnim()
    {
        if (Counter.Label.OrNull() is { } label)
        {
            string key = Prefix + "particles__prefabs__respin_reset";
            var flash = ParticleManager.AddParticle(key, label.GameObject, new Vector2(0, 14), isLocal: true);
            flash?.Play();
            flash?.GameObject.Destroy(2);
        }
    }

    public GameObject? CreateRespinWinPanel() => CreateBar(Path_respin_win, Path_respin_win);

    /// <summary>A cell is counted once.</summary>
    public void AddBonusFeatures(BonusFeature feature) => BonusFeatureList =
    [
        .. BonusFeatureList.Where(held => held.position != feature.position).Append(feature)
            .OrderBy(held => (held.position.Column, held.position.Row)),
    ];

    public void ClearBonusList() => BonusFeatureList = [];

    /// <summary>A stored series is about to play again.</summary>
    public void Resume(SpinResult first)
    {
        respinHitResult = first;
        ShowRespinRemainingBar();
        Counter.ResetRespinCount(((HoldSpinResult)first).Bonus_Count);
    }

    /// <summary>Shades all reels but the one that turns faster, which must be lifted above it.</summary>
    public void CreateSpeedUpDarkPanel()
    {
        if (speedUp_dark_panel.OrNull() is null
            && Create("speedup_dark_panel", PlayBarUIController.Instance?.view_1) is { } shade)
        {
            speedUp_dark_panel = shade;
            Painter.FadeIn(shade, 1, .5f);
        }
        speedUp_dark_panel?.SetAsLastSibling();
    }

    public void DestroySpeedUpDarkPanel()
    {
        speedUp_dark_panel.OrNull()?.Destroy();
        speedUp_dark_panel = null;
    }

    /// <summary>Whether the running series belongs to a free game.</summary>
    public void SetRespinHitInFree(bool state) => Settings.SetInt(HitInFreeKey, state ? 1 : 0);

    /// <inheritdoc cref="SetRespinHitInFree"/>
    public bool GetRespinHitInFree() => Settings.GetInt(HitInFreeKey) == 1;

    protected override void OnCreate()
    {
        Instance = this;
        MachineVisit.Current.LineSeconds = 2;
        Labels = new ZovarededUruzeruriLabels(GameObject);
        Counter = GameObject.Add<RespinCounter>();
        Counter.Refilled += () =>
        {
            PlayCustomAnim();
            Play("reset_bonus_count");
        };
    }

    private static GameObject? CreateBar(string prefab, string name)
    {
        var bar = Create(prefab, Plane);
        if (bar is not null)
        {
            (bar.Name, bar.Position) = (name, new Vector2(0, BarY));
            UGUIOrder.AddUGUIOrder(bar).SetOrder(BarOrder);
        }
        return bar;
    }

    private static IEnumerator PlaySwitchScene(string animation, float seconds, string sound)
    {
        var cover = RovavPrefabs.NewImage(PlayBarUIController.Instance?.TopView).GameObject.Stretch();
        cover.Get<Image>()!.IsTouchable = true;
        cover.Add<Transition>();
        cover.Scale = new Vector2(Math.Max(1, DynamicAdaptation.GetScaleVector3FullScreen(cover).Y));
        UGUIOrder.AddUGUIOrder(cover).SetOrder(CoverOrder);
        SpineAnimation.CreateSpineItem(animation, cover, loop: false, removeMask: true);
        cover.Destroy(seconds);
        // On a source of its own: the popup that has just closed still sounds.
        RovavSoundPlayer.Instance?.Play(sound, PlayBarUIController.Instance?.TopView);
        yield return Wait.Seconds(CoverSeconds);
    }
}
