/*
 * Coins from the inbox that bring their own words: the label shows the server's description, and
 * 1500 coins read "$1,500 free coins".
 */
using System.Globalization;

namespace VELKFunction.Lobby.Inbox;

/// <summary>Coins with a text of their own.</summary>
public sealed class InboxItemDescription : InboxItemSysCollect
{
    protected override string PaidKey => "collected_coins";

    protected override void OnStart()
    {
        base.OnStart();
        // A missing or empty description leaves the label as the base class set it.
        if (JsonUtil.GetString(current_data.fullData, "description", "") is { Length: > 0 } description)
        {
            SetText("Label_description", description);
        }
    }

    protected override string GetLabelCoins() => string.Create(CultureInfo.InvariantCulture, $"${coins:N0} free coins");
}
