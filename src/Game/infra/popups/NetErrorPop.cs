using Rovav.Engine;
using VELKRovav;

namespace VELKPopup.NetError;

/// <summary>Tells that the connection is gone.</summary>
public sealed class NetErrorPop : Component
{
    private const string LostSound = "sounds/error_net_error";
    private const string ConnectedSound = "sounds/net_connected";
    private const float FadeSeconds = .8f;

    public static NetErrorPop? Open() => Scenes.Find("TopView") is { } topView
        ? PopupResources.Load("prefabs/lost_net/fab_Lost_net_pop").Instantiate(topView).Add<NetErrorPop>()
        : null;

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
        PopupResources.PlaySound(ConnectedSound);
        GameObject.GetInChildren<Animator>().FirstOrDefault()?.SetInteger("popup", 1);
        Painter.FadeOut(GameObject, FadeSeconds);
        GameObject.Destroy(FadeSeconds);
    }
}
