/*
 * Turns one message of the server's list into what the inbox needs to show it. The constructor
 * reads the fields, looks up the row's class and prefab in Views by the message type, and settles
 * once whether the message can be shown. InboxController drops those that aren't effective and
 * builds rows from component and resource_name for the rest.
 */
using System.Text.Json.Nodes;
using VELKAdv;
using VELKModel;

namespace VELKFunction.Lobby.Inbox;

/// <summary>A message in the inbox.</summary>
public sealed class InboxData
{
    /// <summary>
    /// Stands in for a missing message_id and makes the message ineffective.
    /// </summary>
    private const int NoMessage = -1000;

    /// <summary>
    /// A type needs an entry here to be shown. Types may share a prefab and differ only in class,
    /// as Vip does with the coin messages.
    /// </summary>
    private static readonly Dictionary<InboxType, InboxItemResource> Views = new()
    {
        [InboxType.Advertisement] = new(typeof(InboxItemAdvertisement), "item_watch_video"),
        [InboxType.FaceBook] = new(typeof(InboxItemFackbook), "item_connect_facebook"),
        [InboxType.SysCollect] = new(typeof(InboxItemSysCollect), "item_free_coins"),
        [InboxType.Gift] = new(typeof(InboxItemSysCollect), "item_free_coins"),
        [InboxType.Feedback] = new(typeof(InboxItemSysCollect), "item_free_coins"),
        [InboxType.Vip] = new(typeof(InboxItemVip), "item_free_coins"),
    };

    public InboxData(JsonNode data)
    {
        fullData = data;
        message_id = JsonUtil.GetInt(data, "message_id", NoMessage);
        // The cast accepts any number. An unknown type such as 9 finds no view, so component stays
        // null and effective becomes false.
        type = (InboxType)JsonUtil.GetInt(data, "message_type");
        coins = JsonUtil.GetLong(data, "collected_coins");
        title = JsonUtil.GetString(data, "title", "");
        IsToRead = JsonUtil.GetInt(data, "is_to_read") == 1;
        if (Views.TryGetValue(type, out var view))
        {
            component = view.component;
            resource_name = InboxController.Folder + view.resource_name;
        }
        // Decided at construction and not updated later, so a video that becomes ready afterwards
        // needs a new list. The invitation is hidden once the account is connected.
        effective = message_id != NoMessage && component is not null && type switch
        {
            InboxType.Advertisement => AdvertisePlayer.GetInstance().IsReady(),
            InboxType.FaceBook => !UserData.faceBook.IsBinded(),
            _ => true,
        };
    }

    public enum InboxType
    {
        Advertisement = 1,
        FaceBook = 2,
        SysCollect = 3,
        Gift = 4,
        Feedback = 5,
        Vip = 6,
    }

    public int message_id { get; }

    public InboxType type { get; }

    public long coins { get; }

    public string title { get; }

    /// <summary>Its words matter more than its coins, so it is collected by itself.</summary>
    public bool IsToRead { get; }

    /// <summary>The class that shows the message; none for unknown types.</summary>
    public Type? component { get; }

    public string resource_name { get; } = "";

    /// <summary>All that the server has sent of it.</summary>
    public JsonNode fullData { get; }

    /// <summary>Whether the message can be shown now.</summary>
    public bool effective { get; }

    private sealed record InboxItemResource(Type component, string resource_name);
}
