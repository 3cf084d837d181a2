using VELKModel;

namespace VELKFunction.Lobby.Inbox;

/// <summary>Coins for the player's VIP tier, with its badge.</summary>
public sealed class InboxItemVip : InboxItemSysCollect
{
    protected override void OnStart()
    {
        base.OnStart();
        string tier = UserData.vipData.GetVipName(UserData.vipData.GetVipLevel()).ToLowerInvariant();
        if (icon?.Find("icon_" + tier) is { } badge)
        {
            badge.Active = true;
        }
    }
}
