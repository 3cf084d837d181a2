namespace VELKRovav;

/// <summary>A machine's panel: it opens by itself before its first frame, and fades away when it is closed.</summary>
public abstract class MachinePanel : Component, IPanelPop
{
    private const float FadeSeconds = .5f;
    private const float CloseSeconds = 1;

    public bool isEnd { get; set; }

    /// <summary>Lets the panel pop in.</summary>
    protected VELKCom.PopupEffect? popupEffect { get; set; }

    protected static ThemeSession Session => ThemeSession.Instance;

    protected override void OnStart()
    {
        Init();
        Open();
    }

    /// <summary>Finds its parts.</summary>
    public virtual void Init()
    {
    }

    public virtual void Open()
    {
    }

    public virtual void Close()
    {
        isEnd = true;
        Painter.FadeOut(this, FadeSeconds, false);
        CallLater(LetTouchesThrough, FadeSeconds);
        GameObject.Destroy(CloseSeconds);
    }

    /// <summary>A part that the panel can't do without.</summary>
    public static GameObject Require(GameObject parent, string name) => parent.Find(name)
        ?? throw new InvalidOperationException($"The panel {parent} has no {name}.");

    /// <summary>A button that can be pressed once.</summary>
    public static Button OnPress(GameObject parent, string name, Action press)
    {
        var button = Require(parent, name).Get<Button>()
            ?? throw new InvalidOperationException($"{name} is no button.");
        button.Clicked += () =>
        {
            button.IsInteractable = false;
            press();
        };
        return button;
    }

    /// <summary>The body pops in at a size that fits the screen.</summary>
    protected VELKCom.PopupEffect AddPopupEffect(GameObject body) =>
        popupEffect = VELKCom.PopupEffect.AddTo(body);

    /// <summary>It has faded, but is still there for those who wait for its end.</summary>
    private void LetTouchesThrough() => GameObject.GetOrAdd<CanvasGroup>().CatchesTouches = false;
}
