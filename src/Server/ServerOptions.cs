using System.Net;
using Rovav.Server.Machines;
using Rovav.Server.SideGames;

namespace Rovav.Server;

public sealed record ServerOptions
{
    /// <summary>The TCP port of the game protocol; 0 picks a free one.</summary>
    public int Port { get; init; }

    /// <summary>The HTTP port of the fallback transport, configuration file and packages; 0 picks a free one.</summary>
    public int HttpPort { get; init; }

    public IPAddress Address { get; init; } = IPAddress.Loopback;

    /// <summary>The text whose first 16 bytes encipher the replies; the client needs the same one.</summary>
    public required string CipherKey { get; init; }

    /// <summary>Where the accounts are kept; null keeps them in memory until the server stops.</summary>
    public string? DataDirectory { get; init; }

    /// <summary>
    /// Whether the accounts belong to the player at this computer alone. A device that the server doesn't know is then
    /// his, too: he has lost his settings. Never for a server that others can reach.
    /// </summary>
    public bool IsPersonal { get; init; }

    /// <summary>The built content, with its folders "packages" and "resources". Null hands out none.</summary>
    public string? ContentDirectory { get; init; }

    /// <summary>Makes every outcome repeatable; null draws from the system's random source.</summary>
    public int? Seed { get; init; }

    /// <summary>What new accounts start with.</summary>
    public long StartCoins { get; init; } = 5_000_000;

    /// <summary>The machines on offer; a test adds its own.</summary>
    public MachineCatalogue Machines { get; init; } = new();

    /// <summary>Codes of six characters, and the coins that each player gets for one once.</summary>
    public IReadOnlyDictionary<string, long> RedeemCodes { get; init; } =
        new Dictionary<string, long> { ["LUCKY7"] = 777_777 };

    /// <summary>Whether new players find the daily wheel on their first day already.</summary>
    public bool HasFirstWheel { get; init; } = true;

    /// <summary>Whether new players meet the guide, once its machine is on offer.</summary>
    public bool HasGuide { get; init; } = true;

    /// <summary>Whether the lobby may open with offers.</summary>
    public bool HasOffers { get; init; } = true;

    /// <summary>The side games that are switched on. Without them no spin drops a ball or a card.</summary>
    public SideGameSet SideGames { get; init; } = SideGameSet.All;

    /// <summary>Makes everybody who signs in a tester, who may ask for outcomes with his spins.</summary>
    public bool MakesTesters { get; init; }

    /// <summary>
    /// Which versions of the client are still welcome: "latest_version", "oldest_verison" (spelt so), "description",
    /// "force_description", "update_url". Null lets all of them in.
    /// </summary>
    public JsonObject? UpdateInfo { get; init; }

    /// <summary>The server's clock in its own zone, so that a test or the play tool can run hours in seconds.</summary>
    public Func<DateTimeOffset> Clock { get; init; } = () => DateTimeOffset.Now;

    /// <summary>Time that passes evenly, whatever somebody sets the clock to.</summary>
    public Func<TimeSpan> Uptime { get; init; } = () => TimeSpan.FromMilliseconds(Environment.TickCount64);

    /// <summary>How long a connection may stay silent; clients send a heartbeat after five seconds.</summary>
    public TimeSpan Patience { get; init; } = TimeSpan.FromMinutes(1);

    /// <summary>Takes the server's log lines; null drops them.</summary>
    public Action<string>? Log { get; init; }

    /// <summary>Takes those lines that tell of a fault of the game; null leaves them among the others.</summary>
    public Action<string>? LogFault { get; init; }
}
