using VELKFunction.Shop;
using VELKModel;
using VELKNet;

namespace VELKFunction.Lobby.VIP;

/// <summary>The lobby's way into the club. It wears the badge of the player's tier.</summary>
public sealed class VipBtn : Component
{
    public Image? image_vip { get; set; }

    public void RefreshVipIcon() => VipPictures.ShowIcon(image_vip!, UserData.vipData.GetVipLevel());

    protected override void OnCreate()
    {
        LivePrices.Show(GameObject, RefreshVipIcon);
        Get<Button>()!.Clicked += () =>
        {
            LoadingImage.Open(false, 20);
            MessageSender.Instance.Profile(UserResponse);
        };
    }

    /// <summary>After a refusal the club opens with what is known.</summary>
    private void UserResponse(ReceiveMessage message)
    {
        if (this == null)
        {
            return;
        }
        if (message.IsSucceed())
        {
            UserData.UpdateData(message.Data);
        }
        VipUI.Open();
        PlatformHelper.GetPlatformHelper().SetUserEvent($"{UserData.user.GetUserID()}", EventParam.VIP_OPEN);
    }

    // The game doesn't use what follows; the names are given.

    public static VipBtn? Instance => Scenes.FindComponent<VipBtn>();
}
