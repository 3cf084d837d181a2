/*
 * Lists a player's inbox, pays out its coins and attaches news to replies. Messages stored in
 * Player.Inbox hold coins until a collect request names their ids, while MessagesOf adds side
 * games' invitations and the connect entry anew for each list. Both collect commands end in the
 * private Collect, which takes messages out and credits their coins in one go. News is a separate
 * queue on the player, which WithNews empties into a reply.
 */
using System.Text.Json;
using Rovav.Server.Accounts;
using Rovav.Server.Economy;
using Rovav.Server.Net;

namespace Rovav.Server.Commands;

/// <summary>Coins that wait in the inbox.</summary>
public static class InboxCommands
{
    /// <summary>
    /// LoginCommand finds the gift in the inbox by this id, so no other stored message may use it.
    /// </summary>
    public const int FacebookGiftId = 3;

    /// <summary>What new players find.</summary>
    public static readonly IReadOnlyList<InboxMessage> Welcome =
    [
        new(5, 4, "A GIFT FOR YOUR FIRST DAY", 100_000),
        new(4, 3, "WELCOME TO ROVAV", 250_000),
    ];

    /// <summary>Given once, for connecting the account, and as much as for an e-mail address.</summary>
    public static InboxMessage FacebookGift(Player player) =>
        new(FacebookGiftId, 4, "A GIFT FOR CONNECTING", ProfileCommands.EmailCoins(player));

    /// <summary>The player's own messages, the latest first, and those that always stand below them.</summary>
    public static IReadOnlyList<InboxMessage> MessagesOf(Call call) =>
    [
        .. call.Player.Inbox.AsEnumerable().Reverse(),
        .. call.Options.SideGames.Games.Select(game => game.Invite(call)).OfType<InboxMessage>(),
        .. call.Player.HasFacebook
            ? []
            : (InboxMessage[])[new(2, 2, "CONNECT YOUR ACCOUNT", ProfileCommands.EmailCoins(call.Player))],
    ];

    /// <summary>
    /// Adds to a reply what has happened since the one before. Only to one that is kept, since a lost reply would take its
    /// news along.
    /// </summary>
    public static Reply WithNews(Reply reply, Call call)
    {
        var player = call.Player;
        // A reply without data gets an empty object to carry the news. If its data is some other
        // kind of JSON, the news stays queued for a later reply.
        if (player.News.Count == 0 || (reply.Data ?? new JsonObject()) is not JsonObject data)
        {
            return reply;
        }

        data["news"] = new JsonObject
        {
            ["inboxcount"] = MessagesOf(call).Count,
            ["entries"] = new JsonArray([.. player.News.Select(news => new JsonObject
            {
                ["title"] = news.Title,
                ["text"] = news.Text,
                ["coins"] = news.Coins,
                ["game"] = news.Game,
            })]),
        };
        // The entries above are already built, so clearing the queue doesn't empty them.
        player.News.Clear();
        return reply with { Data = data };
    }

    public static Reply List(Call call)
    {
        // Comes before the list is built, so that whatever it puts in the inbox is already shown.
        call.Options.SideGames.Deliver(call);
        return Reply.Success(new JsonObject
        {
            ["messages"] = new JsonArray([.. MessagesOf(call).Select(message => new JsonObject
            {
                ["message_id"] = message.Id,
                ["message_type"] = message.Type,
                ["title"] = message.Title,
                ["collected_coins"] = message.Coins,
                ["is_to_read"] = message.IsToRead ? 1 : 0,
            })]),
        });
    }

    public static Reply Collect(Call call) => Collect(call, [call.Data.Int("inbox_id")]);

    /// <summary>
    /// OfType drops ids that come out as null. An empty array gets as far as Collect and is refused
    /// there.
    /// </summary>
    public static Reply CollectAll(Call call) =>
        call.Data.Member("inbox_ids") is { ValueKind: JsonValueKind.Array } ids
            ? Collect(call, [.. ids.EnumerateArray().Select(id => id.Int()).OfType<int>()])
            : Reply.Refusal(ReplyCode.Logical, "No messages were named.");

    private static Reply Collect(Call call, HashSet<int> ids)
    {
        // Ids that aren't in the stored inbox are passed over, and repeated ones count once: 5, 4,
        // 4 and 77 from a new player pay 100,000 + 250,000 = 350,000 coins.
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
