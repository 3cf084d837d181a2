/*
 * Collects the coins of a single message. The press sends its id, and CollectResponse books the
 * sum the server reports, not the one shown on the row, then flies the coins and closes the row.
 * Subclasses can read the sum from another member by overriding PaidKey.
 */
using BestQuillo.numbers;
using VELKFunction.FlyCoins;
using VELKNet;
using VELKRovav;

namespace VELKFunction.Lobby.Inbox;

/// <summary>Coins to be collected.</summary>
public class InboxItemSysCollect : InboxItemController
{
    /// <summary>The member of the reply that tells the coins.</summary>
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
                // The reload builds new rows, which brings back a working button in place of the
                // one the press disabled.
                ReloadInbox();
            }
            return;
        }
        InflationInfo.UpdateInfo(JsonUtil.GetJsonData(message.Data, "inflation_info"));
        // Paid, whether or not the player still looks at the inbox.
        Prize.Give(JsonUtil.GetLong(message.Data, PaidKey), this);
        if (this != null)
        {
            Prize.Fly(this, button.GameObject);
            // Close also takes away the loading image that the press opened.
            Close(1.5f);
        }
    }
}
