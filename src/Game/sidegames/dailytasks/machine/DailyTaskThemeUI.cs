/*
 * Mirrors the task model on a button. RefreshTaskState picks the task to show and sets the
 * pictures, the bar and the text from it. Nothing here watches the model, so a change shows when
 * RefreshTaskState is called again. OnCreate registers the instance and binds the parts if there
 * is season data; OnStart then begins the glow, and a click opens the page through
 * DailyTaskManager.
 */
using System.Collections;
using VELKRovav;

namespace VELKPS.dailytasks;

/// <summary>The button of a machine's bottom bar that shows the current task's progress and opens the page.</summary>
public sealed class DailyTaskThemeUI : Component
{
    private const float FillSeconds = .2f;
    private const float FadeSeconds = .3f;
    private const float TurnSeconds = 2;

    private static DailyTaskThemeUI? _instance;

    private Image process = null!;
    private Text explain = null!;

    public static DailyTaskThemeUI? Instance => _instance.OrNull();

    private static SpinDashMission Dash => TaskScreens.Mission.spin_dash;

    /// <summary>
    /// The super task counts as done when it is absent from the model. One that stands at 100% but
    /// is still there keeps this false.
    /// </summary>
    public static bool IsAllFinished() => Dash.IsNormalAllCompleted() && Dash.super_mission is null;

    /// <summary>The super task shows only when the day's chain is done.</summary>
    public void RefreshTaskState()
    {
        CheckTaskState();
        var task = Dash.GetNormalMissions() ?? Dash.super_mission;
        // With no task left the bar counts as full.
        float share = task?.GetFinishedPercentage() ?? 1;
        if (share != process.FillAmount)
        {
            // Ends an earlier fill first. The new one starts from the amount now shown, so the bar
            // moves on without a jump.
            process.KillTweens();
            Tween.Value(
                process, process.FillAmount, share, FillSeconds, fill => process.FillAmount = fill, Ease.OutQuad);
        }
        if (task is null)
        {
            // With no task there is no percentage to show, so the text counts down to the end of
            // the normal timer instead.
            TaskScreens.CountDown(explain, TimeType.NormalTime);
            return;
        }
        // Removes a countdown left from a time without a task, so that the text can hold the
        // percentage.
        explain.Get<Countdown>()?.DestroyNow();
        explain.Value = TextFormat.Percent(share);
    }

    /// <summary>Without a season the button stays as its template has it, and does nothing.</summary>
    protected override void OnCreate()
    {
        if (DailyTaskManager.Instance?._dailyMissionData is null)
        {
            Destroy();
            return;
        }
        _instance = this;
        process = GameObject.Part<Image>("process");
        explain = GameObject.Part<Text>("explain");
        Get<Button>()!.OnClick(OpenPage);
        RefreshTaskState();
    }

    protected override void OnStart()
    {
        // Skips the glow if OnCreate returned early and didn't register this component.
        if (Instance == this)
        {
            StartRoutine(PlayEffects(GameObject.Part<Image>("light_big")));
        }
    }

    private static void OpenPage()
    {
        // During free spins, or while respins are left, a press does nothing and makes no click
        // sound.
        if (!ThemeSession.Instance.IsFreeSpin() && !ThemeSession.Instance.HasReSpinLeft())
        {
            BaseSoundPlayer.Instance?.PlayButtonClick();
            DailyTaskManager.Instance?.OpenTaskPage();
        }
    }

    private static IEnumerator PlayEffects(Image glow)
    {
        glow.GameObject.Active = true;
        // One round lasts 4 seconds: the fade-out starts at 1.7 and ends at 2.0 together with the
        // turn, and the glow then stays dark for 2 seconds.
        while (true)
        {
            glow.GameObject.Rotation = 0;
            glow.GameObject.RotateTo(-360, TurnSeconds);
            Painter.FadeInSelf(glow, 1, FadeSeconds);
            yield return Wait.Seconds(TurnSeconds - FadeSeconds);
            Painter.FadeOutSelf(glow, FadeSeconds);
            yield return Wait.Seconds(FadeSeconds + TurnSeconds);
        }
    }

    private void CheckTaskState()
    {
        GameObject.Part("gift").Active = !IsAllFinished();
        GameObject.Part("image_completed").Active = IsAllFinished();
    }
}
