/*
 * Grows the help frame from nothing and shrinks it again on closing, leaving the pages to
 * PagedPanel.
 */
using System.Numerics;

namespace VELKPS.dailytasks;

/// <summary>Four pages that explain the tasks and the pass.</summary>
public sealed class DailyTaskIntroduce() : PagedPanel("content_", pages: 4)
{
    private const float GrowSeconds = .5f;

    protected override void OnCreate()
    {
        TaskScreens.FitToPage(GameObject);
        var frame = GameObject.Part("bg_frame");
        frame.Scale = Vector2.Zero;
        frame.ScaleTo(1, GrowSeconds, Ease.OutQuad);
        // The buttons are bound after a delay, so a press before that has no effect.
        CallLater(BindButtons, TaskPopup.DeafSeconds);
    }

    protected override void Close() =>
        GameObject.Part("bg_frame").ScaleTo(0, GrowSeconds, Ease.OutQuad).OnDone(GameObject.Destroy);
}
