using System.Globalization;

namespace VELKRovav;

/// <summary>
/// A free game on the newer framework that starts its music and counts its spins on the machine's screen.
/// </summary>
public class CountingFreeUIController : FreeUIController
{
    /// <summary>Holds the two numbers.</summary>
    protected virtual (string Bar, string Played, string All) Counter =>
        ("times_left_bar", "current_times", "all_times");

    public override void Init()
    {
        base.Init();
        RefreshFreeTimes(true);
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        StartMusic();
    }

    /// <summary>A machine may begin it later.</summary>
    protected virtual void StartMusic() => RovavMusicPlayer.Instance?.PlayFreeBGM();

    /// <param name="enterFree">No spin runs yet.</param>
    public void RefreshFreeTimes(bool enterFree)
    {
        var (name, played, all) = Counter;
        if (GameObject.Find(name) is { } bar)
        {
            int count = Session.FreeSpinCount();
            int running = enterFree ? 0 : 1;
            SetText(bar, played, count - Session.FreeSpinLeft() + running);
            SetText(bar, all, count);
        }
    }

    public override void OnRotationStart()
    {
        base.OnRotationStart();
        RefreshFreeTimes(false);
    }

    private static void SetText(GameObject bar, string name, int number) =>
        bar.Find(name)?.Get<Text>()?.Value = number.ToString(CultureInfo.InvariantCulture);
}
