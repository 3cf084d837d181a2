using System.Collections;

namespace VELKRovav.zirorivuza;

/// <summary>What the player chose on the scales.</summary>
public enum CollectType
{
    /// <summary>The spins, or nothing yet.</summary>
    None = 0,
    Collect = 1,
}

/// <summary>Opens the scales and keeps what the player chose.</summary>
public class ZirorIvuzaHelper : ThemeHelper
{
    /// <summary>The scales are offered for so many free spins or more.</summary>
    public const int LeastSpinsToWeigh = 20;

    private const float RestSeconds = .5f;
    private const float DoorSeconds = 2.3f;

    public static new ZirorIvuzaHelper? Instance => ThemeHelper.Instance as ZirorIvuzaHelper;

    public CollectType collectType { get; set; }

    /// <summary>The player has asked for the scales; they come when the present spin has been shown.</summary>
    public bool IsClickFeature { get; set; }

    /// <summary>
    /// Shuts the garden's wall within <see cref="ZirorIvuzaPopup.FadeSeconds"/>. It opens again on the next game.
    /// </summary>
    public void PassDoors()
    {
        if (GetTopViewPrefab("garden_doors")?.Clone(TopView) is { } doors)
        {
            doors.Active = true;
            doors.SetAsLastSibling();
            doors.Add<Transition>();
            doors.Destroy(DoorSeconds);
        }
    }

    /// <summary>Shows the scales until the player has chosen and all that comes of it has been shown.</summary>
    public IEnumerator IEChoosePanel()
    {
        yield return FreeSpinPanel.Show(TopView, "choose_free", typeof(ZirorIvuzaTriggerFree));
        if (ThemeControllerV2.Instance?._themeState?.themeScene == GameType.Normal
            && BottomBarUIControllerV2.Instance is { autoTimes: > 0 } bar)
        {
            bar.InitAutoButton(bar.autoTimes);
        }
        yield return Wait.Seconds(RestSeconds);
    }
}
