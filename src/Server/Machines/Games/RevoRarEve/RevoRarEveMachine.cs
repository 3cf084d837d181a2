/*
 * Counts the symbols of each element on a grid, pays the rungs reached, and turns the wheel that a
 * scatter win opens. Evaluate replaces free spins won outside a free game with a choice;
 * PlayAction later takes that choice, draws the number of spins and perhaps a prize, and adds the
 * prize to the waiting game. Both value a prize through ValueOf and keep LadderGrowth as the
 * machine's own state, so a jackpot won by either starts again from its base value for both.
 */
namespace Rovav.Server.Machines.Games.RevoRarEve;

/// <summary>
/// Three to nine fire or ice symbols pay from the ladder of their element. Scatters win the choice of a wheel, which
/// may stop on a jackpot before it gives the number of free spins.
/// </summary>
public sealed class RevoRarEveMachine(RevoRarEveData data) : Machine(data)
{
    public const string ChooseAction = "choose_free";

    public const int LowestJackpot = 5;

    private const int LowestRung = 3;
    private const int HighestRung = 9;
    private const string Near = "near";

    private readonly WeightedTable<int> _multipliers = new(data.Multipliers);
    private readonly WeightedTable<int> _wheelSpins = new(data.WheelSpins);

    /// <summary>What a wheel stops on first, as "wheel_type" tells it.</summary>
    private enum Landing
    {
        /// <summary>
        /// The client gets these as the numbers 0 to 2, so their order must stay.
        /// </summary>
        FreeSpins,
        Jackpot,
        Multiplied,
    }

    public override Habits Habits => new RevoRarEveHabits(data);

    public override MachineReply Enter(MachineState state, int level = 1)
    {
        var reply = base.Enter(state, level);
        state.Get<LadderGrowth>().Write(reply.Data, data);
        return reply;
    }

    protected override Outcome Evaluate(int[][] grid, Round round)
    {
        var outcome = base.Evaluate(grid, round);
        if (round.Game is null && outcome.WinsFreeSpins)
        {
            // The wheel sets the number of spins later, so none are given yet and one choice is
            // left open. Spins won within a free game skip this and count at once.
            outcome = outcome with { FreeSpins = 0, Choices = 1 };
        }

        // A jackpot pays what stood on it when the spin began. The spin's own growth is cleared with it.
        var before = round.State.Get<LadderGrowth>();
        var after = before.Grown(data.Rungs, round.Bet);
        foreach (var (name, ladder) in data.Ladders)
        {
            var count = grid.CountOf(ladder.Symbols);
            if (!data.Rungs.ContainsKey(count))
            {
                continue;
            }
            var coins = ValueOf(name, count, round.Bet, before, round.Request.JackpotData);
            var member = $"jackpot_{name}_wins";
            outcome = outcome.Writing(reply => reply[$"jackpot_{name}_count"] = count);
            if (count < LowestJackpot)
            {
                outcome = outcome.Winning(member, coins).Featuring(Near);
            }
            else
            {
                outcome = outcome.Winning(new JackpotWin($"{name}_{count}", coins), member).Featuring(name);
                // If this spin raises Added from 500 to 510, at most 500 of growth is paid, but
                // 510 is stored as WonAt, so the next spin finds a growth of 0. Taking it from the
                // state before the spin would leave 10 standing.
                after = after.Won(name, count);
            }
        }
        return outcome with { Own = after };
    }

    /// <summary>
    /// Evaluate pays nothing for a count that has no rung, so a grid with ten or more symbols of
    /// one element is turned down.
    /// </summary>
    protected override bool MayBeDealt(Outcome outcome, Round round) =>
        data.Ladders.Values.All(ladder => outcome.Grid.CountOf(ladder.Symbols) <= HighestRung);

    /// <summary>Turns the chosen wheel. Its prize is paid with the free game.</summary>
    protected override MachineReply? PlayAction(MachineState state, ActionRequest action, Random random)
    {
        if (action.Name != ChooseAction
            || state.FindFreeGame(action.Params.Member("free_spin_id").Number()) is not { Choices: > 0 } game)
        {
            return null;
        }
        var name = action.Params.Member("choose_type")?.ToString() ?? "";
        if (!data.Ladders.TryGetValue(name, out var ladder))
        {
            return MachineReply.Refuse(state, "There is no such wheel.");
        }

        // The spins are drawn whatever the wheel stops on first, so a prize comes on top of them.
        game = game.Chosen(_wheelSpins.Draw(random));
        var (landing, count) = DrawLanding(ladder, game.Bet, random);
        var reply = new JsonObject { ["wheel_type"] = (int)landing, ["free_spin_count"] = game.Count };
        if (landing == Landing.FreeSpins)
        {
            return new(reply, state.With(game));
        }

        var growth = state.Get<LadderGrowth>();
        var coins = ValueOf(name, count, game.Bet, growth, action.Params.Member("jackpot_info"));
        if (landing == Landing.Multiplied)
        {
            var multiplier = _multipliers.Draw(random);
            reply["bonus_multipler"] = multiplier;
            // Multiplied only after ValueOf has held the claim within its bounds, so the
            // multiplier is no part of what the client may claim.
            coins *= multiplier;
        }
        reply["jackpot_count"] = count;
        reply["total_wins"] = coins;
        return new(reply, state.With(game with { Wins = game.Wins + coins }) with { Own = growth.Won(name, count) });
    }

    protected override IEnumerable<Wish> ListWishes()
    {
        var leastBet = data.Rungs[LowestJackpot].OpenFrom;
        return
        [
            .. base.ListWishes(),
            new("retrigger", (outcome, _) => outcome.WinsFreeSpins) { After = "freespin" },
            Stopping("wheel", Landing.Jackpot) with { LeastBet = data.Rungs[7].OpenFrom },
            Stopping("bonus", Landing.Multiplied),
            new("jackpot", (outcome, _) => !outcome.Jackpots.IsEmpty) { LeastBet = leastBet },
            .. data.Ladders.Keys.Select(name => Wish.Feature(name) with { LeastBet = leastBet }),
            new("highest", (outcome, _) => !outcome.Jackpots.IsEmpty)
            {
                LeastBet = data.Rungs[HighestRung].OpenFrom,
                Build = round => Evaluate([[2, 2, 2], [2, 2, 2], [2, 2, 2], [9, 10, 11], [12, 13, 14]], round),
            },
            new("both", (outcome, _) => outcome.Jackpots.Length == 2) { LeastBet = leastBet },
            new(Near, (outcome, _) => outcome.Has(Near) && outcome is { Jackpots.IsEmpty: true, WinsFreeSpins: false }),
        ];
    }

    private static Wish Stopping(string name, Landing landing) =>
        Wish.Answer(name, ChooseAction, answer => (int)answer["wheel_type"]! == (int)landing) with
        {
            After = "freespin",
        };

    private (Landing Landing, int Count) DrawLanding(Ladder ladder, long bet, Random random)
    {
        // Max throws if the bet opens no rung, so at least one must be open at the lowest bet.
        // PrizeChances needs an entry for each rung that can come out highest.
        var highest = data.Rungs.Where(rung => bet >= rung.Value.OpenFrom).Max(rung => rung.Key);
        if (random.NextDouble() >= data.PrizeChances[highest])
        {
            return (Landing.FreeSpins, 0);
        }
        // With 6 as the highest open rung, segments for 7 to 9 are left out, and the others share
        // the whole prize chance by their weights.
        return new WeightedTable<(Landing, int)>(
            [.. Open(Landing.Jackpot, ladder.Jackpots), .. Open(Landing.Multiplied, ladder.Multiplied)]).Draw(random);

        IEnumerable<KeyValuePair<(Landing, int), int>> Open(Landing landing, Dictionary<int, int> weights) => weights
            .Where(segment => segment.Key <= highest)
            .Select(segment => KeyValuePair.Create((landing, segment.Key), segment.Value));
    }

    /// <summary>What the client shows, held between the rung's base value and the growth counted here.</summary>
    private long ValueOf(string ladder, int count, long bet, LadderGrowth growth, JsonNode? claims)
    {
        var rung = data.Rungs[count];
        var least = rung.BaseAt(bet);
        var grown = bet >= rung.OpenFrom ? growth.Of(ladder, count) : 0;
        // Rung 5 is item 2 of the claims. With a base of 1,000 and a growth of 50, a claim of
        // 1,030 is paid as it is and one of 2,000 as 1,050. Below OpenFrom both bounds are 1,000,
        // so the claim changes nothing.
        return claims.Member("jackpot_" + ladder).Item(count - LowestRung).Within(least, least + grown);
    }
}
