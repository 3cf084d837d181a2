using VELKRovav;

namespace VELKPS.dailytasks;

/// <summary>A popup over the page. Its part "ani_main" opens by itself, and its buttons wait for that.</summary>
public abstract class TaskPopup : Component
{
    /// <summary>The time after its opening in which presses do nothing.</summary>
    internal const float DeafSeconds = 1;

    private const int Closed = 100;
    private const float CloseSeconds = .75f;

    public void Close()
    {
        foreach (var button in GameObject.GetInChildren<Button>())
        {
            button.ClearListeners();
        }
        CancelCalls(nameof(OnShown));
        Painter.ClearShade(GameObject);
        PlayClosing(GameObject);
    }

    internal static void PlayClosing(GameObject popup)
    {
        popup.Part<Animator>("ani_main").SetInteger("popup", Closed);
        popup.Destroy(CloseSeconds);
    }

    protected override void OnCreate()
    {
        TaskScreens.FitToPage(GameObject);
        TaskScreens.PlaySound("open", GameObject);
        CallLater(OnShown, DeafSeconds);
    }

    protected abstract void OnShown();
}
