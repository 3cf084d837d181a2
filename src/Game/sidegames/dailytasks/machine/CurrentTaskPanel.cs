/*
 * Runs one routine that steps through the finished task, its reward and, if there is one, the next
 * task, and then closes the panel. Each step shows its parts, waits for a press or a time limit,
 * and fades the parts out. The steps share the object's children: button_2 serves the first and
 * the last of them. OnCreate prepares the backdrop, and Init starts the routine.
 */
using System.Collections;
using VELKFunction.FlyCoins;

namespace VELKPS.dailytasks;

/// <summary>
/// Tells which task is done, hands over its reward and names the next. Its buttons only shorten the waits.
/// </summary>
public sealed class CurrentTaskPanel : Component
{
    /// <summary>Stands for the super task where a place in the chain is asked for.</summary>
    public const int SuperState = -1;

    private const float FadeSeconds = .2f;
    private const float ReadSeconds = 2;
    private const float CollectSeconds = 5;
    private const float FlightSeconds = 3;

    /// <summary>The titles by the task's place, beginning with <see cref="SuperState"/>.</summary>
    private static readonly string[] Headlines = ["super_dash", "first_spin", "second_spin", "you_ve"];

    private Image dark_bg = null!;

    /// <param name="nextTask">The task to announce, if there is one.</param>
    public void Init(int state, long coins, int stars, DailyTask? nextTask) =>
        StartRoutine(PopupChain(state, coins, stars, nextTask));

    public void Hide()
    {
        dark_bg.FadeTo(0, CompletedTaskPanel.FadeSeconds).SetDelay(.5f);
        TaskPopup.PlayClosing(GameObject);
    }

    protected override void OnCreate()
    {
        TaskScreens.Fit(GameObject, CompletedTaskPanel.PortraitScale);
        dark_bg = Get<Image>()!;
        dark_bg.Color = dark_bg.Color with { A = 0 };
        dark_bg.FadeTo(CompletedTaskPanel.Darkness, CompletedTaskPanel.FadeSeconds);
    }

    private static void FadeIn(params ReadOnlySpan<GameObject> parts)
    {
        foreach (var part in parts)
        {
            var group = part.GetOrAdd<CanvasGroup>();
            // Stops a fade that still runs on this group, so that two tweens don't drive its alpha
            // at once.
            group.KillTweens();
            (part.Active, group.Alpha) = (true, 0);
            group.FadeTo(1, FadeSeconds);
        }
    }

    private static void FadeOut(params ReadOnlySpan<GameObject> parts)
    {
        foreach (var part in parts)
        {
            var group = part.GetOrAdd<CanvasGroup>();
            group.KillTweens();
            // The part is switched off once it is transparent. FadeIn switches it on again, which
            // button_2 needs for its second use.
            group.FadeTo(0, FadeSeconds).OnDone(() => part.Active = false);
        }
    }

    private IEnumerator PopupChain(int state, long coins, int stars, DailyTask? nextTask)
    {
        yield return ShowTaskComplete(state);
        yield return ShowCollectAward(coins, stars);
        if (nextTask is not null)
        {
            yield return ShowNextTask(nextTask, state == SuperState);
        }
        Hide();
    }

    private IEnumerator ShowTaskComplete(int state)
    {
        // Subtracting -1 shifts the state by one: the super task gets index 0 and place 2 in the
        // chain gets index 3. A state outside the table gives null, and the picture stays as it
        // is.
        if (Headlines.ElementAtOrDefault(state - SuperState) is { } headline)
        {
            GameObject.Part<Image>("1_1").Show(headline);
        }
        TaskScreens.PlaySound("done", GameObject);
        yield return WaitForPress("button_2", ReadSeconds);
        FadeOut(GameObject.Part("1_1"), GameObject.Part("button_2"));
        // Lets the headline vanish before the reward takes its place.
        yield return Wait.Seconds(FadeSeconds);
    }

    private IEnumerator ShowCollectAward(long coins, int stars)
    {
        var (row, button) = (GameObject.Part("1_2"), GameObject.Part("button_3"));
        TaskScreens.AddRewards(row, coins, stars, scale: 2);
        FadeIn(row, button);
        TaskScreens.PlaySound("reward", TaskScreens.Particle("caidai", GameObject.Part("bg_frame_1")));
        yield return WaitForPress("button_3", CollectSeconds);
        Prize.Fly(DailyTaskThemeUI.Instance!, button);
        // The row stays in view for the whole flight, since the fade-out comes after this wait.
        yield return Wait.Seconds(FlightSeconds);
        FadeOut(row, button);
        // Shorter than the fade of 0.2 seconds, so the next task starts to appear while the reward
        // is still half visible.
        yield return Wait.Seconds(.1f);
    }

    private IEnumerator ShowNextTask(DailyTask nextTask, bool isSuper)
    {
        var (next, button) = (GameObject.Part("1_3"), GameObject.Part("button_2"));
        next.Get<Image>()!.Show(isSuper ? "go_get_that" : "your_next");
        next.SetText("next_task", nextTask.text);
        FadeIn(next, button);
        yield return WaitForPress("button_2", ReadSeconds);
        FadeOut(next, button);
    }

    /// <summary>
    /// Ends at a press or after the given seconds, whichever comes first. The button accepts
    /// presses just during this wait.
    /// </summary>
    private IEnumerator WaitForPress(string name, float seconds)
    {
        // Each call has a flag of its own, so a press on button_2 in the first step doesn't cut
        // short the last one.
        bool isPressed = false;
        var button = GameObject.Bind(name, () => isPressed = true);
        button.IsInteractable = true;
        double end = Time.RealNow + seconds;
        yield return Wait.Until(() => isPressed || Time.RealNow > end);
        button.IsInteractable = false;
    }
}
