using System.Collections;

namespace VELKRovav;

/// <summary>
/// A bar that greys the jackpots that the bet can't win. When one opens or closes, a banner such as "grand_true" or
/// "grand_false" slides out from behind the bar's "bg" and back.
/// </summary>
public class LockingJackpotBar : SteppedJackpotBar
{
    private const string Lock = "lock";
    private const float SlideSeconds = .5f;
    private const float StaySeconds = 1;

    private static readonly Color Grey = Color.White with { R = .2f, G = .2f, B = .2f };

    private readonly Dictionary<GameObject, Routine> _slides = [];

    protected virtual Ease BannerEase => Ease.Linear;

    /// <summary>Colours everything that belongs to a label, and shows its lock or hides it.</summary>
    public virtual void SetGraphcColor(Text label, bool locked)
    {
        var plate = label.GameObject.Parent!;
        foreach (var graphic in plate.GetInChildren<Graphic>(includeHidden: true))
        {
            if (!graphic.GameObject.Name.Contains(Lock, StringComparison.Ordinal))
            {
                graphic.Color = locked ? Grey : Color.White;
            }
        }
        plate.FindChild(Lock)?.Active = locked;
    }

    public void ShowBanner(JackpotTier tier, bool isLocked)
    {
        if (FindBanner(tier, isLocked) is { } banner)
        {
            StopRoutine(_slides.GetValueOrDefault(banner));
            _slides[banner] = StartRoutine(Slide(banner));
        }
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        foreach (var tier in jackpotInfo?.Tiers ?? [])
        {
            FindBanner(tier, isLocked: true)?.Active = false;
            FindBanner(tier, isLocked: false)?.Active = false;
        }
    }

    protected override void ShowLock(JackpotTier tier, Text label, bool isLocked) => SetGraphcColor(label, isLocked);

    /// <summary>A bar whose banners belong to a <see cref="LockingBottomBar"/> overrides this to do nothing.</summary>
    protected override void OnLockChanged(JackpotTier tier, bool isLocked) => ShowBanner(tier, isLocked);

    private GameObject? FindBanner(JackpotTier tier, bool isLocked) =>
        (GameObject.Parent ?? GameObject).Find(tier.Name + (isLocked ? "_false" : "_true"));

    private IEnumerator Slide(GameObject banner)
    {
        banner.Active = true;
        banner.MoveYTo(-((GameObject.Find("bg")?.Size.Y ?? 0) + banner.Size.Y) / 2, SlideSeconds, BannerEase);
        yield return Wait.Seconds(SlideSeconds + StaySeconds);
        banner.MoveYTo(0, SlideSeconds, BannerEase);
        yield return Wait.Seconds(SlideSeconds);
        banner.Active = false;
    }
}
