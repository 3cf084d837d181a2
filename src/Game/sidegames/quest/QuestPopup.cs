using Rovav.Engine;
using VELKPS;

/// <summary>
/// A popup of the quest. Its part "ani_main" opens by itself over a shade, which is the root's picture.
/// </summary>
public abstract class QuestPopup : Component
{
    private const float FadeSeconds = .3f;

    protected static ZevurOvodaData Data => ZevurOvodaData.Instance;

    /// <summary>Its buttons must do nothing any more.</summary>
    protected bool IsClosing { get; private set; }

    protected virtual GameObject Root => GameObject;

    /// <summary>The shade goes on keeping touches from what lies below until the popup is destroyed.</summary>
    protected void PlayClosing()
    {
        IsClosing = true;
        Root.Part<Animator>("ani_main").SetInteger("popup", 1);
        Root.Get<Image>()!.FadeTo(0, FadeSeconds);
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
