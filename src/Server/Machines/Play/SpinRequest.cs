using System.Text.Json.Nodes;

namespace Rovav.Server.Machines;

/// <summary>What a <c>rovav_spin</c> request asks of the machine. The caller has checked the bet against the level.</summary>
public sealed record SpinRequest(long TotalBets)
{
    public bool IsFreeSpin { get; init; }

    public int FreeSpinId { get; init; }

    /// <summary>The jackpot meters as the client shows them; held within the machine's own limits.</summary>
    public JsonObject? JackpotData { get; init; }

    public JsonNode? Extra { get; init; }

    /// <summary>A tester's wish: reply members with the value they must have, or <c>{"$gt": n}</c>.</summary>
    public JsonObject? TestData { get; init; }

    /// <summary>The outcome a play script asks for; see <see cref="Machine.Wishes"/> for the names.</summary>
    public string? Outcome { get; init; }
}
