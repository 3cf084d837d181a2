using VELKRovav;

namespace VELKPopup.NetError;

/// <summary>Tells that the connection is gone, or why else the server doesn't answer.</summary>
public sealed class NetErrorPop : Component
{
    private const string LostSound = "sounds/error_net_error";
    private const string ConnectedSound = "sounds/net_connected";
    private const float FadeSeconds = .8f;

    private static NetErrorPop? _latest;

    private Action? _retry;
    private bool _isClosing;

    /// <summary>Whether the player is told of any trouble just now.</summary>
    public static bool IsAnyOpen => Scenes.FindComponent<NetErrorPop>() is not null;

    /// <param name="retry">What the button does beside closing.</param>
    public static NetErrorPop? Open(Action? retry = null)
    {
        if (Scenes.Find("TopView") is not { } topView)
        {
            return null;
        }
        var popup = PopupResources.Load("prefabs/lost_net/fab_Lost_net_pop").Instantiate(topView).Add<NetErrorPop>();
        popup._retry = retry;
        return popup;
    }

    /// <summary>The same with other words. It takes the place of one that is still open.</summary>
    public static NetErrorPop? Open(string title, string text, Action? retry = null)
    {
        _latest.OrNull()?.GameObject.Destroy();
        _latest = Open(retry);
        if (_latest is not null)
        {
            _latest.Write("title", title);
            _latest.Write("label", text);
        }
        return _latest;
    }

    public void Close()
    {
        if (_isClosing)
        {
            return;
        }
        _isClosing = true;
        PopupResources.PlaySound(ConnectedSound);
        GameObject.GetInChildren<Animator>().FirstOrDefault()?.SetInteger("popup", 1);
        Painter.FadeOut(GameObject, FadeSeconds);
        GameObject.Destroy(FadeSeconds);
    }

    protected override void OnCreate()
    {
        PopupResources.PlaySound(LostSound);
        if (TransformHelper.GetComponentWithName<Button>(GameObject, "button_5") is { } retry_btn)
        {
            retry_btn.Clicked += OnOkButtonClick;
        }
    }

    private void OnOkButtonClick()
    {
        if (!_isClosing)
        {
            Close();
            _retry?.Invoke();
        }
    }

    private void Write(string name, string value)
    {
        if (TransformHelper.GetComponentWithName<Text>(GameObject, name) is { } text)
        {
            text.Value = value;
        }
    }
}
