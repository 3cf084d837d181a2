using System.Numerics;
using VELKFunction.Shop;
using VELKNet;
using VELKRovav;

namespace VELKPS.dailytasks;

/// <summary>The page, with one tab for the tasks and one for the season pass. An open machine waits for it.</summary>
public sealed class DailyTaskUIManager : Component
{
    private const float AppearSeconds = .26f;

    /// <summary>Below the bonus wheel, which has a low order in the lobby.</summary>
    private const int LobbyOrder = 200;

    private static DailyTaskUIManager? _instance;

    private GameObject t_spindash = null!;
    private GameObject t_spinpass = null!;
    private GameObject? t_current;
    private bool _isClosing;

    public static DailyTaskUIManager? Instance => _instance.OrNull();

    public GameObject bg { get; private set; } = null!;

    /// <summary>A tab reads the model whenever it is shown.</summary>
    public void OnChangePanel(GameObject t_panel)
    {
        t_current?.Active = false;
        t_current = t_panel;
        t_panel.Active = true;
        CheckBtnState();
    }

    /// <summary>Shows a model that has replaced the one before.</summary>
    public void Refresh() => OnChangePanel(t_current!);

    public void OpenIntroduce() => TaskScreens.Create("introduce", GameObject).Add<DailyTaskIntroduce>();

    public void OnPaidSucceed()
    {
        if (t_current == t_spinpass)
        {
            t_spinpass.Get<DailyTaskSpinPass>()!.UnlockSpinPass();
        }
    }

    public void Close()
    {
        if (_isClosing)
        {
            return;
        }
        _isClosing = true;
        Get<Canvas>()!.HidesBackdrop = false;
        Get<Image>()!.Color = Color.Clear;
        bg.Get<Image>()!.FadeTo(0, .3f);
        bg.FindChild("top")!.ScaleTo(0, .26f, Ease.OutQuad);
        bg.FindChild("middle")!.ScaleTo(0, .33f, Ease.OutQuad).OnDone(GameObject.Destroy);
    }

    protected override void OnCreate()
    {
        _instance = this;
        MessageSender.Instance.UserEvent("spindash.open");
        Add<MachineHold>();
        if (Scenes.CurrentName == SceneNames.Lobby)
        {
            Get<Canvas>()!.SortingOrder = LobbyOrder;
        }
        bg = GameObject.Part("bg");
        Appear();
        (t_spindash, t_spinpass) = (GameObject.Part("spin_dash"), GameObject.Part("spin_pass"));
        t_spindash.Add<DailyTaskSpinDash>();
        t_spinpass.Add<DailyTaskSpinPass>();
        OnChangePanel(t_spindash);
        LivePrices.Show(GameObject, () => DailyTaskManager.Instance?.RenewRewards());
        TaskScreens.CountDown(GameObject.Part<Text>("totaltime"), TimeType.SeasonTime);
        SideGameMusic.Play(TaskScreens.GetSound("bgm"), GameObject);
        CallLater(OnShown, AppearSeconds);
    }

    protected override void OnDestroy() => MessageSender.Instance.UserEvent("spindash.close");

    private void Appear()
    {
        if (DynamicAdaptation.IsVertical())
        {
            bg.Scale = DynamicAdaptation.GetScaleUniform(bg, false);
        }
        else
        {
            DynamicAdaptation.AdaptTriads(bg);
        }
        var (scenery, middle) = (bg.Get<Image>()!, bg.FindChild("middle")!);
        scenery.Color = scenery.Color with { A = 0 };
        scenery.FadeTo(1, AppearSeconds);
        var scale = middle.Scale;
        middle.Scale = Vector2.Zero;
        middle.ScaleTo(scale, AppearSeconds, Ease.OutQuad);
        Painter.FadeIn(bg.FindChild("top")!, 1, AppearSeconds);
    }

    private void OnShown()
    {
        // The root's own picture fills what the scenery leaves free, as it does while a wheel turns the window.
        Get<Image>()!.Color = Get<Image>()!.Color with { A = 1 };
        Get<Canvas>()!.HidesBackdrop = true;
        GameObject.Bind("spin_dash_btn", () => OnChangePanel(t_spindash));
        GameObject.Bind("spin_pass_btn", () => OnChangePanel(t_spinpass));
        GameObject.Bind("introduce_btn", OpenIntroduce);
        GameObject.Bind("close_btn", Close);
    }

    /// <summary>The one button that shows leads to the other tab.</summary>
    private void CheckBtnState()
    {
        GameObject.Part("spin_dash_btn").Active = t_current == t_spinpass;
        GameObject.Part("spin_pass_btn").Active = t_current == t_spindash;
    }
}
