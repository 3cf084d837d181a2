using System.Numerics;

namespace VELKRovav;

/// <summary>
/// The counter of a series and the frames of lightning around bonus symbols. The base game and the free game share one,
/// since their logic takes turns on the same object.
/// </summary>
public class RaraderirUzavUI : Component
{
    /// <summary>The height of the reels from which on a frame is the large one.</summary>
    private const float LargeFrame = 447;

    private static readonly Vector2 FrameOffset = new(0, 2);
    private static RaraderirUzavUI? _instance;

    private const float FrameSeconds = .3f;

    private readonly List<GameObject> elects = [];
    private GameObject? View2;
    private GameObject? View4;

    public static RaraderirUzavUI? Instance => _instance.OrNull();

    /// <summary>The series is played as a free game of one spin.</summary>
    public static bool IsFeatureGame => Session.FreeSpinCount() == 1;

    public RespinCounter Counter { get; private set; } = null!;

    /// <summary>The counter's plate.</summary>
    public GameObject? ReMaining { get; private set; }

    /// <summary>The spin that started the present series; the columns show it again afterwards.</summary>
    public SpinResult? result_hitRespin { get; private set; }

    private static ThemeSession Session => ThemeSession.Instance;

    private static RaraderirUzavThemeUtility Utility => RaraderirUzavThemeUtility.Current!;

    /// <summary>A series begins with three respins.</summary>
    public void ShowCounter()
    {
        ReMaining?.Active = true;
        ReMaining?.SetAsLastSibling();
        Counter.Show(RespinCounter.Full);
        PlayCustomAnim();
    }

    public void HideCounter() => ReMaining?.Active = false;

    /// <summary>The flash on the counter.</summary>
    public virtual void PlayCustomAnim()
    {
        var flash =
            new LightningAnimationResetReSpinCountData { PlayPos = Counter.Label?.GameObject.WorldPosition ?? default };
        flash.PlayCustomAnim(flash);
    }

    /// <summary>A spin starts, before the session knows whether it is a respin.</summary>
    public void OnRotationStart()
    {
        bool isRespin = Session.HasReSpinLeft();
        if (isRespin || IsFeatureGame)
        {
            Counter.CountDown();
        }
        if (!isRespin)
        {
            ClearElects();

            // A picked series begins on a grid that shows the scatters' spin, whose values aren't held.
            Utility.ClearBonusList();
        }
    }

    /// <summary>A result has been shown.</summary>
    public virtual void ResetRespinCount(SpinResult? result)
    {
        if (result is not HoldSpinResult { Bonus_Count: var held } || Session.IsLastRespin())
        {
            return;
        }
        if (IsFeatureGame)
        {
            Counter.ResetFeatureGameCount(held);
        }
        else
        {
            Counter.ResetRespinCount(held);
        }
    }

    /// <returns>What the reels show once their layout has changed for this result.</returns>
    public SpinResult? RememberHit(SpinResult? result)
    {
        if (Session.IsHitRespin())
        {
            result_hitRespin = result;
        }
        return Session.IsLastRespin() ? result_hitRespin ?? result : result;
    }

    /// <summary>Only the layout in sight gets frames: all are drawn again when it changes.</summary>
    public virtual void FixedElectrc(IEnumerable<ItemImage> images)
    {
        var growth = new Vector2(1 + Utility.BonusFrameWidthScaleRate, 1 + Utility.BonusFrameHeightScaleRate);
        foreach (var bonus in images)
        {
            var frame = new GameObject("elect", ReelArea.IsGridRotation() ? View4 : View2);
            frame.Size = bonus.Image.GameObject.Size * growth;
            frame.WorldPosition = bonus.Image.GameObject.WorldPosition + FrameOffset;
            string animation = frame.Size.Y >= LargeFrame
                ? Utility.LightningBonusFrameAnimationName_3x3
                : Utility.LightningBonusFrameAnimationName_1x1;
            if (SpineAnimation.CreateSpineItem(animation, frame, loop: true, removeMask: true) is null)
            {
                LumexDebug.LogError("Raraderir uzav 线框未找到，请检查");
                frame.DestroyNow();
                continue;
            }
            elects.Add(frame);
        }
    }

    public virtual void DrawAllFixedElectrc()
    {
        ClearElects();
        FixedElectrc(Utility.GetFixedList());
    }

    public void ClearElects()
    {
        elects.ForEach(frame => frame.OrNull()?.Destroy());
        elects.Clear();
    }

    /// <summary>Lets the frames fade while a panel covers the reels.</summary>
    public void SetFixedActive(bool areShown)
    {
        foreach (var frame in elects.Where(frame => frame != null))
        {
            frame.GetOrAdd<CanvasGroup>().FadeTo(areShown ? 1 : 0, FrameSeconds);
        }
    }

    protected override void OnCreate()
    {
        _instance = this;
        (View2, View4) = (GameObject.Find("View_2"), GameObject.Find("View_4"));
        Counter = GameObject.Add<RespinCounter>();
        Counter.Refilled += () =>
        {
            PlayCustomAnim();
            RovavSoundPlayer.Instance?.Play("respin_reset", GameObject);
        };
    }

    protected override void OnStart()
    {
        ReMaining = Utility.GetPrefab("respin_remaining")?.Instantiate(PlayBarUIController.Instance?.TopView);
        if (ReMaining is not null)
        {
            (ReMaining.Name, ReMaining.Active) = (nameof(ReMaining), false);
            RaraderirUzavHelper.PlaceAtTop(ReMaining.Part("bg"));
            Counter.Label = ReMaining.Find("remaining_text")?.Get<Text>();
        }
    }
}
