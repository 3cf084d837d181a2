using BestQuillo.numbers;
using VELKFunction.FlyCoins;
using VELKModel;
using VELKNet;
using VELKPS;
using VELKRovav;

namespace VELKFunction.Lobby.Inbox;

/// <summary>Coins to be collected.</summary>
public class InboxItemSysCollect : InboxItemController
{
    /// <summary>The member of the reply that tells what the counter goes up by.</summary>
    protected virtual string PaidKey => "coins";

    protected override string GetLabelCoins() => TextFormat.Format(coins, startIndex: 8) + " Coins";

    protected override void ButtonOnClick()
    {
        base.ButtonOnClick();
        LoadingImage.Open(removeMask: true, overTime: 20);
        MessageSender.Instance.InBoxCollectCoins(current_data.message_id, CollectResponse);
    }

    private void CollectResponse(ReceiveMessage message)
    {
        if (!message.IsSucceed())
        {
            LumexDebug.LogError("inbox collect coins message error!");
            if (this != null)
            {
                ReloadInbox();
            }
            return;
        }
        InflationInfo.UpdateInfo(JsonUtil.GetJsonData(message.Data, "inflation_info"));
        long paid = JsonUtil.GetLong(message.Data, PaidKey);
        if (paid > 0)
        {
            // Paid, whether or not the player still looks at the inbox.
            UserData.user.AddCoins(coins);
        }
        if (this == null)
        {
            CoinsToShow.Keep(null, paid);
            return;
        }
        if (paid > 0)
        {
            ProductCoins.FlyCoins(button.GameObject.WorldPosition, 20, 1, paid, true);
        }
        Close(1.5f);
    }
}
