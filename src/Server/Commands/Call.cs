using System.Text.Json;
using Rovav.Server.Accounts;
using Rovav.Server.Machines;
using Rovav.Server.Net;

namespace Rovav.Server.Commands;

/// <summary>One request of a signed-in player, with all that answering it needs.</summary>
/// <param name="Clock">What the computer shows, right or wrong.</param>
public sealed record Call(Request Request, Player Player, AccountStore Accounts, DateTimeOffset Clock)
{
    /// <summary>The player's <see cref="OwnTime"/>. All that is kept about him goes by it.</summary>
    public DateTimeOffset Now => Clock + Player.Ahead;

    /// <summary>The client's day is a local one, and this server runs beside it.</summary>
    public DateOnly Today => OwnTime.DayOf(Player, Now);

    public required ServerOptions Options { get; init; }

    public required Random Random { get; init; }

    public required Action<string> Log { get; init; }

    public JsonElement Data => Request.Data;

    /// <summary>The outcome that this process wants the player to get, while it is still to come.</summary>
    public string? Wish { get; init; }

    public Action<WishReport> ReportWish { get; init; } = _ => { };
}
