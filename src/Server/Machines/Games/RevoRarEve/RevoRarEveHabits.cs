/*
 * Plays the client's part for the two wheels: it fills in the jackpot amounts that
 * RevoRarEveMachine reads from a request, reckoned from the same state and rungs, and answers a
 * waiting wheel choice with a random element.
 */
namespace Rovav.Server.Machines.Games.RevoRarEve;

/// <summary>The client sends both ladders with every request, and picks either wheel.</summary>
public class RevoRarEveHabits(RevoRarEveData data) : Habits
{
    public override SpinRequest Claiming(SpinRequest request, MachineState state) =>
        request with { JackpotData = Ladders(state, request.TotalBets) };

    public override ActionRequest? NextAction(MachineState state, long bet, Random random) =>
        state.FreeGames.FirstOrDefault(game => game.Choices > 0) is { } game
            ? new(RevoRarEveMachine.ChooseAction, new JsonObject
            {
                ["choose_type"] = random.Next(2) == 0 ? "fire" : "ice",
                ["jackpot_info"] = Ladders(state, game.Bet),
                ["free_spin_id"] = game.Id,
            })
            : null;

    /// <summary>What the client says that a jackpot stands at.</summary>
    protected virtual long Shown(long baseValue, long growth) => baseValue + growth;

    private JsonObject Ladders(MachineState state, long bet)
    {
        var growth = state.Get<LadderGrowth>();
        var claims = new JsonObject();
        foreach (var ladder in data.Ladders.Keys)
        {
            // The amounts stand in the order of data.Rungs. The machine finds one by its count
            // minus 3, so the rungs must be listed upwards from 3 without a gap.
            claims["jackpot_" + ladder] = new JsonArray(
                [.. data.Rungs.Select(rung => Shown(rung.Value.BaseAt(bet), growth.Of(ladder, rung.Key)))]);
        }
        return claims;
    }
}
