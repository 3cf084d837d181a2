namespace Rovav.Server.Machines;

/// <summary>
/// What a <c>rovav_spin</c> request asks of the machine. The caller has checked the bet against the level.
/// </summary>
public sealed record SpinRequest(long TotalBets)
{
    public bool IsFreeSpin { get; init; }

    public int FreeSpinId { get; init; }

    /// <summary>The player's level, as the server knows it.</summary>
    public int Level { get; init; } = 1;

    /// <summary>The jackpot meters as the client shows them; only a <see cref="Claim"/>.</summary>
    public JsonNode? JackpotData { get; init; }

    /// <summary>What else the client keeps by itself, an object or an array; only a <see cref="Claim"/>.</summary>
    public JsonNode? Extra { get; init; }

    /// <summary>A tester's conditions; see <see cref="TestConditions"/>.</summary>
    public JsonObject? TestData { get; init; }

    /// <summary>The outcome a play script asks for, by the name of one of <see cref="Machine.Wishes"/>.</summary>
    public string? Outcome { get; init; }
}
