namespace Rovav.Server.Machines;

/// <summary>
/// Makes every tenth free game a super game. The client takes over the count and the bet from the replies.
/// The triggers of a count are all that the player has ever had; its average begins anew with a super game.
/// </summary>
public static class SuperCycle
{
    public const int Cycle = 10;

    /// <summary>
    /// One trigger short, for a wish. The earlier bets were a little lower, so that the average is none that the player
    /// can choose.
    /// </summary>
    public static TriggerCount Before(long bet) => TriggerCount.Before(Cycle, bet * 37 / 40) with { Spins = Cycle - 1 };

    /// <summary>
    /// Counts a paid spin that wins free spins. The server's average is that of these spins alone. In an average of all
    /// spins a raise would weigh more the sooner the triggers had come, and a player who timed his raises would beat
    /// the house.
    /// </summary>
    /// <param name="board">The super game's reels; with none it has those of the free game.</param>
    /// <param name="claim">The member of the request's "extra" with the client's own average.</param>
    public static (Outcome Outcome, TriggerCount Count) Trigger(
        Outcome outcome, Round round, TriggerCount before, string? board = "super", string claim = "avg_bets")
    {
        var count = before.Spun(round.Bet) with { Triggers = before.Triggers + 1 };
        if (count.Triggers % Cycle != 0)
        {
            return (outcome.Writing(reply => Write(reply, count, null)), count);
        }
        var superBet = round.Request.Extra.Member(claim).AtMost(count.AverageBet);
        outcome = outcome.Featuring("superfree").Writing(reply => Write(reply, count, superBet));
        var change = outcome.ChangeGame ?? (game => game);
        return (
            outcome with { ChangeGame = game => change(game) with { SuperBet = superBet, Board = board } },
            new(count.Triggers));
    }

    /// <summary>Adds the count to the reply to an entry, and the bet of a super game that is waiting.</summary>
    /// <param name="unsettledBet">That of a super game whose spins are over but which still has something to
    /// pay.</param>
    public static void Tell(MachineReply entry, TriggerCount count, long? unsettledBet = null) =>
        Write(entry.Data, count, entry.State.FreeGames.Select(game => game.SuperBet).FirstOrDefault() ?? unsettledBet);

    private static void Write(JsonObject reply, TriggerCount count, long? superBet)
    {
        reply["free_triggers"] = count.Triggers;
        if (superBet is { } bet)
        {
            reply["avg_bet"] = bet;
        }
    }
}
