using Rovav.Server.Machines;

namespace Rovav.Server.SideGames;

/// <summary>A spin as the side games hear of it.</summary>
/// <param name="Charge">The coins that it cost: 0 for a free spin.</param>
/// <param name="LevelBefore">The player's level before the spin's experience was added.</param>
/// <param name="Reply">The reply's data, to read the outcome from and to add to.</param>
public sealed record HeardSpin(string Machine, long Charge, int LevelBefore, JsonObject Reply)
{
    /// <summary>The bet by which its wins are measured, also where it cost nothing.</summary>
    public long Bet { get; init; } = Charge;

    /// <summary>The free game that it has ended, with all that has been won there; null for other spins.</summary>
    public FreeGame? EndedGame { get; init; }

    /// <summary>The coins of a dollar before the spin's experience was added, as the client knows them when it counts.</summary>
    public long DollarBefore { get; init; }

    public static HeardSpin Of(string machine, int levelBefore, SpinRequest request, MachineReply reply)
    {
        var game = request.IsFreeSpin ? reply.State.FindFreeGame(request.FreeSpinId) : null;
        return new(machine, reply.Charge, levelBefore, reply.Data)
        {
            Bet = reply.Bet,
            EndedGame = game is { IsFinished: true } ? game : null,
        };
    }

    /// <summary>
    /// The result that the client shows first. Members that it reads from a result belong here, since it doesn't look
    /// for them at the top of a series.
    /// </summary>
    public JsonObject FirstResult => Reply["spin_list"] is JsonArray and [JsonObject first, ..] ? first : Reply;
}
