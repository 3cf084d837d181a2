using System.Text.Json;
using Microsoft.Data.Sqlite;
using Rovav.Server.Accounts;
using Rovav.Server.Commands;
using Rovav.Server.Machines;
using Rovav.Server.Net;

namespace Rovav.Server;

/// <summary>
/// Answers requests one by one, whichever transport they came by. Each takes well under a millisecond, so two hundred
/// players don't notice each other, and nothing else here needs a lock.
/// </summary>
public sealed class Dispatcher(AccountStore accounts, ServerOptions options, Action<string> log)
{
    /// <summary>A player who changes nothing is saved so often, for his time.</summary>
    private static readonly TimeSpan BetweenSaves = TimeSpan.FromMinutes(1);

    private readonly Lock _turn = new();
    private readonly ReplyCipher _cipher = new(options.CipherKey);
    private readonly Random _random = options.Seed is { } seed ? new Random(seed) : new Random();
    private readonly Action<string> _logFault = options.LogFault ?? log;
    private readonly Dictionary<int, WishReport> _wishes = [];

    /// <summary>For each player his <see cref="OwnTime.BoosterTime"/> when the stopwatch of this run showed zero.</summary>
    private readonly Dictionary<int, DateTimeOffset> _starts = [];

    /// <summary>For each player and command, the seed that requests draw with until one succeeds.</summary>
    private readonly Dictionary<(int Player, string Command), long> _openDraws = [];

    private int _latestPlayer;
    private int _repliesToLose;
    private int _lostReplies;

    /// <inheritdoc cref="GameServer.ReplyLost"/>
    public Func<string, string?, string, bool>? ReplyLost { get; set; }

    public MachineCatalogue Machines => options.Machines;

    /// <summary>The reply's body, or null for something that isn't a request.</summary>
    public byte[]? Answer(ReadOnlySpan<byte> json)
    {
        Request request;
        try
        {
            request = Request.Parse(json);
        }
        catch (JsonException)
        {
            log($"no request: {json.Length} bytes");
            return null;
        }

        if (Answer(request)?.ToBody(request, options.Clock(), _cipher) is not { } body)
        {
            return null;
        }

        if ((Volatile.Read(ref _repliesToLose) > 0 && Interlocked.Decrement(ref _repliesToLose) >= 0)
            || ReplyLost?.Invoke(request.Command, request.Data.Text("action"), request.Identifier) == true)
        {
            Interlocked.Increment(ref _lostReplies);
            return null;
        }
        return body;
    }

    public void LoseReplies(int count) => Volatile.Write(ref _repliesToLose, count);

    public bool HasPlayer => Volatile.Read(ref _latestPlayer) != 0;

    public int LostReplies => Volatile.Read(ref _lostReplies);

    /// <summary>Changes a player from within this process; without an id, the one who signed in last.</summary>
    public void Change(int? userId, Action<Player> change)
    {
        lock (_turn)
        {
            accounts.Atomically(() =>
            {
                var player = Chosen(userId);
                change(player);
                accounts.Save(player);
                return player;
            });
        }
    }

    public void SetSideGame(int? userId, string name, string value) => Change(userId, player =>
        options.SideGames.Set(CallOf(new Request("set", default, null, "", ""), player), name, value));

    public T Read<T>(int? userId, Func<Player, T> read)
    {
        lock (_turn)
        {
            return read(Chosen(userId));
        }
    }

    public void ForgetSessions()
    {
        lock (_turn)
        {
            accounts.ForgetSessions();
        }
    }

    public void Wish(int? userId, string outcome)
    {
        lock (_turn)
        {
            _wishes[Chosen(userId).Id] = new(outcome, WishState.Pending);
        }
    }

    public WishReport? LastWish(int? userId) => Read(userId, player => _wishes.GetValueOrDefault(player.Id));

    private Player Chosen(int? userId) =>
        accounts.Load(userId ?? _latestPlayer)
        ?? throw new InvalidOperationException("There is no such player yet; one must sign in first.");

    private Call CallOf(Request request, Player player)
    {
        if (request.Command == "login")
        {
            _starts.Remove(player.Id);
        }

        var uptime = options.Uptime();
        player.Time = player.Time.Follow(options.Clock(),
            _starts.TryGetValue(player.Id, out var start) ? start + uptime - player.Time.BoosterTime : null);
        _starts[player.Id] = player.Time.BoosterTime - uptime;
        return new(request, player, accounts) { Options = options, Random = _random, Log = log, LogFault = _logFault };
    }

    /// <summary>Null while nothing can be stored: the client asks again, until it can.</summary>
    private Reply? Answer(Request request)
    {
        if (request.Command == "echo")
        {
            return Reply.Success();
        }

        lock (_turn)
        {
            try
            {
                return accounts.Atomically(() => request.Command == "login" ? SignIn(request) : AnswerPlayer(request));
            }
            catch (Exception error)
            {
                // Undone as a whole and not remembered: the client may try again.
                if (error is SqliteException && accounts.Problem is { } problem)
                {
                    log($"{request.Command} waits: {problem}");
                    return null;
                }

                _logFault($"{request.Command} failed: {error}");
                return Reply.Refusal(ReplyCode.Logical, "The request could not be answered.");
            }
        }
    }

    private Reply SignIn(Request request)
    {
        var reply = LoginCommand.Answer(request, accounts, options, out var player);
        if (player is not null)
        {
            var call = CallOf(request, player);
            options.SideGames.SignIn(call);
            accounts.Save(player);
            _latestPlayer = player.Id;
            log($"player {player.Id} signed in");
        }

        return reply;
    }

    private Reply AnswerPlayer(Request request)
    {
        if (accounts.SessionOwner(request.SessionKey) is not { } player)
        {
            return Reply.Refusal(ReplyCode.NotSignedIn, "not logged in");
        }

        if (!CommandTable.All.TryGetValue(request.Command, out var command))
        {
            log($"player {player.Id} sent an unknown command");
            return Reply.Refusal(ReplyCode.Logical, "There is no such command.");
        }

        var latest = player.Time;
        var call = CallOf(request, player);
        var messages = player.SentMessages;
        foreach (var gift in options.SideGames.Gifts)
        {
            gift.Deliver(call);
        }

        if (player.SentMessages > messages || call.Today != latest.Today
            || (player.Time.Clock - latest.Clock).Duration() > BetweenSaves)
        {
            accounts.Save(player);
        }

        if (!command.Changes)
        {
            return command.Answer(call);
        }

        if (accounts.EarlierReply(player.Id, request) is { } earlier)
        {
            // The player may have won elsewhere since.
            if (earlier.Data is JsonObject data && data.ContainsKey("backend_coins"))
            {
                data["backend_coins"] = player.Coins;
            }

            return earlier;
        }

        // Whoever makes his request fail can't have another draw that way: it stays until a reply is kept.
        var draw = (player.Id, request.Command);
        if (!_openDraws.TryGetValue(draw, out var seed))
        {
            _openDraws[draw] = seed = _random.NextInt64();
        }

        var reply = command.Answer(call with
        {
            Random = new Draws(seed),
            Wish = _wishes.GetValueOrDefault(player.Id) is { State: WishState.Pending } wish ? wish.Name : null,
            ReportWish = report => _wishes[player.Id] = report,
        });
        if (reply.Code == ReplyCode.Success)
        {
            reply = InboxCommands.WithNews(reply, call);
            accounts.Save(player);
            accounts.Remember(player.Id, request, reply, options.Clock());
            _openDraws.Remove(draw);
        }

        return reply;
    }
}
