using VELKPS;
using VELKRovav;

/// <summary>
/// A popup of the quest. Its part "ani_main" opens by itself over the shade of its root.
/// </summary>
public abstract class QuestPopup : Component
{
    protected static ZevurOvodaData Data => ZevurOvodaData.Instance;

    /// <summary>Its buttons must do nothing any more.</summary>
    protected bool IsClosing { get; private set; }

    protected virtual GameObject Root => GameObject;

    protected void PlayClosing()
    {
        IsClosing = true;
        Root.Part<Animator>("ani_main").SetInteger("popup", 1);
        Painter.ClearShade(Root);
    }

    protected void CloseIn(float seconds)
    {
        PlayClosing();
        CallLater(Remove, seconds);
    }

    protected virtual void Remove() => Root.Destroy();

    protected void Listen(string button, Action action) => GameObject.Bind(button, () =>
    {
        if (!IsClosing)
        {
            action();
        }
    });
}
