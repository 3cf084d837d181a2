using System.Text.Json;
using System.Text.Json.Nodes;
using Rovav.Server.Accounts;
using Rovav.Server.Economy;
using Rovav.Server.Net;

namespace Rovav.Server.Commands;

/// <summary>Coins that wait in the inbox.</summary>
public static class InboxCommands
{
    /// <summary>Given once, for connecting the account.</summary>
    public static readonly InboxMessage FacebookGift = new(1, 4, "FACEBOOK GIFT", 1_000_000);

    public static Reply List(Call call) => Reply.Success(new JsonObject
    {
        ["messages"] = new JsonArray([.. call.Player.Inbox.Select(message => new JsonObject
        {
            ["message_id"] = message.Id,
            ["message_type"] = message.Type,
            ["title"] = message.Title,
            ["collected_coins"] = message.Coins,
        })]),
    });

    public static Reply Collect(Call call) => Collect(call, [call.Data.Int("inbox_id")]);

    public static Reply CollectAll(Call call) =>
        call.Data.Member("inbox_ids") is { ValueKind: JsonValueKind.Array } ids
            ? Collect(call, [.. ids.EnumerateArray().Where(id => id.TryGetInt32(out _)).Select(id => id.GetInt32())])
            : Reply.Refusal(ReplyCode.Logical, "No messages were named.");

    private static Reply Collect(Call call, HashSet<int> ids)
    {
        var messages = call.Player.Inbox.FindAll(message => ids.Contains(message.Id));
        if (messages.Count == 0)
        {
            return Reply.Refusal(ReplyCode.Logical, "There is no such message.");
        }

        var coins = messages.Sum(message => message.Coins);
        call.Player.Inbox.RemoveAll(messages.Contains);
        call.Player.Coins += coins;
        return Reply.Success(new JsonObject
        {
            ["coins"] = coins,
            ["collected_coins"] = coins,
            ["inflation_info"] = Levels.InflationInfo(call.Player),
        });
    }
}
