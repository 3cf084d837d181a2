using System.Text.Json;
using Rovav.Server.Accounts;
using Rovav.Server.Net;

namespace Rovav.Server.Commands;

/// <summary>Signs a player in; the first time, the account is made.</summary>
public static class LoginCommand
{
    /// <summary>Seconds without any reply after which the client reconnects.</summary>
    private const int ConnectionTimeout = 60;

    /// <summary>Seconds without a reply after which the client turns to HTTP.</summary>
    private const int MessageTimeout = 5;

    /// <summary>The step of the new player's guide from which on the lobby no longer shows it.</summary>
    private const int StepsWithoutGuide = 20;

    public static Reply Answer(Request request, AccountStore accounts, ServerOptions options, out Player? player)
    {
        player = null;
        if (DeviceOf(request) is not { } device)
        {
            // All such players would share one account.
            return Reply.Refusal(ReplyCode.Logical, "The login names no device.");
        }

        var now = options.Clock();
        player = Identify(request.Data, device, accounts, options, now);
        if (accounts.EarlierReply(player.Id, request) is { Data: JsonObject first })
        {
            first["session_key"] = accounts.OpenSession(player.Id, request.SessionKey);
            return Reply.Success(first);
        }

        var data = new JsonObject
        {
            ["user_id"] = player.Id,
            ["login_times"] = player.Logins,
            ["first_login"] = player.LastLogin.Date != now.Date ? 1 : 0,
            ["first_theme"] = "",
            ["questionnaire"] = 0,
            ["tcp_connection_timeout"] = ConnectionTimeout,
            ["tcp_message_timeout"] = MessageTimeout,
        };
        if (options.UpdateInfo is { } update)
        {
            data["update_info"] = update.DeepClone();
        }

        if (player.Inbox.Find(message => message.Id == InboxCommands.FacebookGiftId) is { } gift)
        {
            data["fb_inbox"] = new JsonObject { ["id"] = gift.Id, ["coins"] = gift.Coins };
        }

        player.IsTester |= options.MakesTesters;
        player.Logins++;
        player.LastLogin = now;
        accounts.Save(player);

        // The key is added afterwards: it is kept nowhere in the clear.
        accounts.Remember(player.Id, request, Reply.Success(data), now);
        data["session_key"] = accounts.OpenSession(player.Id, request.SessionKey);
        return Reply.Success(data);
    }

    private static string? DeviceOf(Request request)
    {
        string?[] names =
        [
            request.Data.Text("guest_id"), request.Data.Text("deviceid"), request.Data.Text("kivo_deviceid"),
            request.DeviceId, request.Data.Text("keychain_id"),
        ];
        return names.FirstOrDefault(name => !string.IsNullOrEmpty(name));
    }

    /// <summary>
    /// Nobody here can check who owns a Facebook account, so its id only counts together with the device. The first
    /// sign-in with one takes the guest's account along.
    /// </summary>
    private static Player Identify(
        JsonElement data, string device, AccountStore accounts, ServerOptions options, DateTimeOffset now)
    {
        var guest = $"guest:{device}";
        if (data.Text("login_type") != "FB" || data.Text("fb_id") is not { Length: > 0 } facebook)
        {
            return accounts.Find(guest) ?? Recognise() ?? Create(guest);
        }

        var identity = $"facebook:{facebook}:{device}";
        if (accounts.Find(identity) is { } known)
        {
            return known;
        }

        // A second id on a computer of the player's own is his, too: the first was lost with his settings.
        var player = accounts.Find(guest) is { } owner && (options.IsPersonal || !owner.HasFacebook)
            ? owner
            : Create(identity);
        if (!player.HasFacebook)
        {
            player.HasFacebook = true;
            player.Inbox.Add(InboxCommands.FacebookGift(player));
            accounts.Save(player);
        }

        accounts.Bind(identity, player.Id);
        return player;

        Player? Recognise()
        {
            var latest = options.IsPersonal ? accounts.FindLatest() : null;
            if (latest is not null)
            {
                accounts.Bind(guest, latest.Id);
            }

            return latest;
        }

        Player Create(string name)
        {
            var time = new OwnTime().Follow(now, null);
            var created = accounts.Create(new Player
            {
                Created = time.Now,
                Time = time,
                Coins = options.StartCoins,
                Inbox = [.. InboxCommands.Welcome],
                Steps = options.HasGuide && options.Machines.Find(Configuration.GuideMachine) is not null
                    ? 0
                    : StepsWithoutGuide,
            });
            accounts.Bind(name, created.Id);
            return created;
        }
    }
}
