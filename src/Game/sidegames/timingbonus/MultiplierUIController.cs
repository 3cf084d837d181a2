/*
 * Draws the multiplier held in MultiplierData as a tier icon and a marker on a bar, with a
 * countdown and a description bubble. OnCreate gives way to the shop's button when there is no
 * period; otherwise it draws the bar and subscribes to spin results. A spin result plays the
 * effects and moves the marker, while OnUpdate redraws when the multiplier drops. Both draw
 * through ShowMultiplier, which keeps the drawn value in _shown so that a drop can be noticed.
 */
using System.Numerics;
using VELKModel;
using VELKPS;
using VELKPS.timingbonus;
using VELKRovav;

/// <summary>
/// The bar of the coin multiplier in a machine: its tier, the way to the next one, and the time that it still lasts.
/// </summary>
public class MultiplierUIController : Component
{
    private const float BubbleSeconds = 3;
    private const float EffectSeconds = 2;
    private const string Badges = "rovav__themebase__slotsbase__texture__multiplier__";
    private const string Sparks = "rovav__themebase__prefabs__particle__prefab__multiplier__multiplier_progress_";

    private static MultiplierUIController? _instance;

    private GameObject progress = null!;
    private GameObject _multiDescribe = null!;
    /// <summary>
    /// The tier at the last spin that was animated. It starts at 1, so a first spin at a higher
    /// tier plays the "max" animation.
    /// </summary>
    private int last_index = 1;
    private float _shown;
    private bool IsShow = true;
    private bool _isPortrait;

    public static MultiplierUIController? Instance => _instance.OrNull();

    private static MultiplierData Data => MultiplierData.GetInstance();

    private float all_width => _isPortrait ? 79.3f : 102.67f;

    /// <summary>The share of the way from the multiplier's tier to the next one.</summary>
    public static float GetProgress(float multiplier) => Math.Clamp(multiplier, 1, 50) switch
    {
        >= 10 and var value => (value - 10) / 40,
        >= 5 and var value => (value - 5) / 5,
        var value => value % 1,
    };

    protected override void OnCreate()
    {
        // An instance that is already registered keeps its place.
        _instance = Instance ?? this;
        if (Data.total_second <= 0)
        {
            GiveWay();
            return;
        }

        // Set before the first drawing, because the bar's width and the icon's key depend on it.
        _isPortrait = DynamicAdaptation.IsVertical();
        (progress, _multiDescribe) = (GameObject.Part("progress"), GameObject.Part("multi_describe"));
        Data.ResetIfEnded();
        ShowMultiplier(0);
        GameObject.SetText("reset_desc_text", Data.reset_days);
        Countdown.Show(GameObject.Part<Text>("time_left"), () => Data.end_second);
        // One key for each day: the day's first bar opens the bubble for 3 seconds, and later ones
        // start with it scaled to nothing.
        string today = $"Multi_Describe_{UserData.user.Today.DayOfYear}";
        if (Settings.Has(today))
        {
            (_multiDescribe.Scale, IsShow) = (default, false);
        }
        else
        {
            Settings.SetInt(today, 1);
            CallLater(ShowOrHideDescribe, BubbleSeconds);
        }
        GameObject.Part<Button>("desc_btn").OnClick(ShowOrHideDescribe);
        ThemeControllerV2.Event_OnSpinResult += OnSpinResult;
    }

    protected override void OnUpdate()
    {
        Data.ResetIfEnded();
        // Only a drop is drawn here, and at once. A rise waits for OnSpinResult, which animates
        // it.
        if (Data.multiplier < _shown)
        {
            ShowMultiplier(0);
        }
    }

    protected override void OnDestroy()
    {
        // Does nothing if OnCreate gave way before it subscribed.
        ThemeControllerV2.Event_OnSpinResult -= OnSpinResult;
        _instance = null;
    }

    public void OnSpinResult(SpinResult? spinResult)
    {
        if (ThemeSession.Instance.IsFreeSpin() || ThemeSession.Instance.IsInRespin() || !GameObject.Active)
        {
            return;
        }
        int tier = BonusFactors.GetTier(Data.multiplier);
        string animation = $"dian_jindutiao_{(tier > last_index ? "max" : "zhang")}_{(_isPortrait ? "shu" : "heng")}";
        SymbolAnimationBuilder.BuildSymbolAnimation(GameObject.Part<Image>("frame"), animation, removeMask: true)
            ?.Play(EffectSeconds, 0, 1);
        // Renewed only after the comparison above. It also follows a fall, so climbing back plays
        // "max" again.
        last_index = tier;
        ParticleManager.AddParticle(Sparks + (_isPortrait ? "v" : "h"), progress)?.GameObject.Destroy(EffectSeconds);
        ShowMultiplier(.5f);
    }

    public void ShowOrHideDescribe()
    {
        // Drops the pending automatic closing. Otherwise a bubble closed by hand would be opened
        // again when that call came.
        CancelCalls(nameof(ShowOrHideDescribe));
        IsShow = !IsShow;
        _multiDescribe.ScaleTo(IsShow ? 1 : 0, .2f, Ease.OutQuad);
        if (IsShow)
        {
            CallLater(ShowOrHideDescribe, BubbleSeconds);
        }
    }

    /// <summary>
    /// A server without periods has no multiplier. The shop's button then takes the middle of the free room.
    /// </summary>
    private void GiveWay()
    {
        var (shop, gift) = (GameObject.Parent!.Part("buy_bar"), GameObject.Parent!.Part("gift_btn"));
        float middle = GameObject.Position.X + GameObject.Part("desc_btn").Position.X;
        // The shop goes half of the way: at 100 with a middle of 40, the shift is (40 - 100) / 2 =
        // -30 and it ends at 70. The gift button gets the same shift, which keeps their distance.
        var shift = new Vector2((middle - shop.Position.X) / 2, 0);
        shop.Position += shift;
        gift.Position += shift;
        GameObject.Active = false;
    }

    /// <param name="seconds">That the marker takes to its place.</param>
    private void ShowMultiplier(float seconds)
    {
        _shown = Data.multiplier;
        var icon = GameObject.Part<Image>("multiplier_icon");
        icon.Sprite = icon.OverrideSprite = RovavResourcesLoader.GetSprite(
            $"{Badges}{(_isPortrait ? "vertical" : "horizonal")}__x{BonusFactors.GetTier(_shown)}");
        // At 7.5 the share is (7.5 - 5) / 5 = 0.5, so in portrait the marker goes to 0.5 * 79.3 =
        // 39.65.
        progress.MoveXTo(GetProgress(_shown) * all_width, seconds, Ease.OutQuad);
    }
}
