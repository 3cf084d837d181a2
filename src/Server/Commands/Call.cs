using System.Text.Json;
using Rovav.Server.Accounts;
using Rovav.Server.Machines;
using Rovav.Server.Net;

namespace Rovav.Server.Commands;

/// <summary>One request of a signed-in player, with all that answering it needs.</summary>
public sealed record Call(Request Request, Player Player, AccountStore Accounts)
{
    /// <summary>The player's <see cref="OwnTime"/>. All that is kept about him goes by it.</summary>
    public DateTimeOffset Now => Player.Time.Now;

    /// <inheritdoc cref="OwnTime.Today"/>
    public DateOnly Today => Player.Time.Today;

    /// <inheritdoc cref="OwnTime.BoosterTime"/>
    public DateTimeOffset BoosterTime => Player.Time.BoosterTime;

    public required ServerOptions Options { get; init; }

    public required Random Random { get; init; }

    public required Action<string> Log { get; init; }

    public required Action<string> LogFault { get; init; }

    public JsonElement Data => Request.Data;

    /// <summary>The outcome that this process wants the player to get, while it is still to come.</summary>
    public string? Wish { get; init; }

    public Action<WishReport> ReportWish { get; init; } = _ => { };
}
