using System.Text.Json;
using System.Text.Json.Serialization;

namespace Rovav.Server.Accounts;

/// <summary>What the server keeps about a player, apart from the state of each machine.</summary>
public sealed class Player
{
    /// <summary>The ids below belong to the messages that everybody gets.</summary>
    private const int FirstPersonalId = 100;

    public int Id { get; set; }

    public DateTimeOffset Created { get; set; }

    /// <summary>Sign-ins so far; a resent one doesn't count.</summary>
    public int Logins { get; set; }

    /// <summary>By the computer's clock.</summary>
    public DateTimeOffset LastLogin { get; set; }

    /// <summary>The furthest step of the new player's guide.</summary>
    public int Steps { get; set; }

    public long Coins { get; set; }

    public int Level { get; set; } = 1;

    /// <summary>Experience gained since the last level-up.</summary>
    public long Experience { get; set; }

    /// <summary>What he has bet since then.</summary>
    public long LevelBets { get; set; }

    /// <summary>The <see cref="OwnTime.BoosterTime"/> until which experience counts double.</summary>
    public DateTimeOffset BoostEnds { get; set; }

    /// <summary>Counts paid spins. It is part of each spin's identifier, so it must rise with every one.</summary>
    public long Spins { get; set; }

    /// <summary>0 before the first, and in older accounts before the next.</summary>
    public long LastBet { get; set; }

    /// <summary>What he bets on average, where the latest spins count most; 0 before the first.</summary>
    public long UsualBet { get; set; }

    public int VipLevel { get; set; }

    /// <summary>Points earned within the VIP level.</summary>
    public int VipPoints { get; set; }

    /// <summary>All other times that are kept about him are his own, too.</summary>
    public OwnTime Time { get; set; } = new();

    public string? Email { get; set; }

    public bool HasFacebook { get; set; }

    /// <summary>May ask for outcomes; only the process that runs the server makes somebody one.</summary>
    public bool IsTester { get; set; }

    public List<Order> Orders { get; set; } = [];

    /// <summary>When he bought each offer last, by what the store calls it.</summary>
    public Dictionary<string, DateTimeOffset> TakenOffers { get; set; } = [];

    public List<InboxMessage> Inbox { get; set; } = [];

    /// <summary>Messages sent to him so far, so that no two have the same id.</summary>
    public int SentMessages { get; set; }

    /// <summary>What the next reply will tell him.</summary>
    public List<News> News { get; set; } = [];

    /// <summary>By <see cref="IPlayerState.Key"/>. Each stays JSON until it is asked for.</summary>
    [JsonInclude]
    private Dictionary<string, object> States { get; set; } = [];

    /// <summary>What a side game or a gift keeps about him; a new one the first time. Changes to it are saved with him.</summary>
    public T StateOf<T>()
        where T : class, IPlayerState, new()
    {
        var state = States.GetValueOrDefault(T.Key) switch
        {
            T known => known,
            JsonElement stored => stored.Deserialize<T>()!,
            _ => new T(),
        };
        States[T.Key] = state;
        return state;
    }

    /// <summary>A message with an id of its own, which isn't in his inbox yet.</summary>
    public InboxMessage Write(string title, long coins, int type = InboxMessage.FreeCoins) =>
        new(FirstPersonalId + SentMessages++, type, title, coins);

    /// <summary>Sends coins to his inbox, and lets the next reply tell of them.</summary>
    /// <param name="news">What has brought them; the title if there is no more to say.</param>
    public void Send(string title, long coins, int type = InboxMessage.FreeCoins, string? news = null)
    {
        Inbox.Add(Write(title, coins, type));
        News.Add(new(news ?? title, Coins: coins));
    }
}
