/*
 * Counts the bonus symbols of an evaluated grid against two thresholds: RaiseFrom raises one
 * random coin stripe of the player's ring at this bet, and BoardFrom also plays a board. Evaluate
 * reads the ring from the state, lets Correcting compare it with the client's claim, raises it and
 * stores it in Own. When a board opens, PlayBoard pays the raised ring and a plain one is stored,
 * so raises last until the next board at that bet.
 */
namespace Rovav.Server.Machines.Games.PuppyGrand;

/// <summary>
/// Ribbon Pup: bonus symbols raise a stripe of the ring, and more of them open a board that pays the stripes it hits.
/// Raises are kept and paid at the bet that won them, so changing the bet gains nothing.
/// </summary>
public sealed class PuppyGrandMachine(PuppyGrandData data) : Machine(data)
{
    private const int Bonus = 2;
    private const double LuckyLanding = 0.3;

    private readonly WeightedTable<int> _raises = new(data.Raises);

    public override Habits Habits => new Honest();

    /// <summary>Tells the raises as well, for a client whose own copies have fallen behind.</summary>
    public override MachineReply Enter(MachineState state, int level = 1)
    {
        var reply = base.Enter(state, level);
        var kept = reply.State.Get<KeptRings>();
        reply.Data["stripe_raises_by_bet"] = Json.ByBet(kept.ByBet.Keys, bet => DescribeRaises(kept.At(bet)));
        return reply;
    }

    protected override Outcome Evaluate(int[][] grid, Round round)
    {
        var outcome = base.Evaluate(grid, round);
        var bonuses = grid.CountOf(Bonus);
        var kept = round.State.Get<KeptRings>();
        var opensBoard = bonuses >= data.BoardFrom;
        // Only a spin that opens the board pays raises, so only then is the ring cut to the claim.
        // Stripe 3 has 25 in the table; with a raise of 10, a claim of 30 leaves a raise of 5.
        var ring = opensBoard ? kept.At(round.Bet).HeldTo(round.Request.Extra) : kept.At(round.Bet);
        // Must come before the new raise, which the reply tells separately as bonus_increase;
        // otherwise a client that is up to date would look wrong.
        outcome = Correcting(outcome, ring, round.Request.Extra);
        if (bonuses < data.RaiseFrom)
        {
            return outcome;
        }

        var stripe = Ring.CoinStripes[round.Random.Next(Ring.CoinStripes.Length)];
        var bets = _raises.Draw(round.Random);
        ring = ring.Raised(stripe, bets);
        outcome = outcome.Featuring("raise").Writing(reply => reply["bonus_increase"] = Json.Numbers(stripe, bets));
        // The raise of this very spin is added after the cut, so the board pays it in full.
        // Storing Plain drops this bet's entry and leaves the other bets alone.
        return opensBoard
            ? PlayBoard(outcome, ring, round) with { Own = kept.With(round.Bet, Ring.Plain) }
            : outcome with { Own = kept.With(round.Bet, ring) };
    }

    protected override IEnumerable<Wish> ListWishes() =>
    [
        .. base.ListWishes().Select(wish => wish.IsLucky ? wish : WithoutBonus(wish)),
        new("raise", (outcome, _) => outcome.Has("raise") && !outcome.Has("respin") && !outcome.WinsFreeSpins),
        new("respin", (outcome, _) => outcome.Has("respin") && outcome.Jackpots.IsEmpty && !outcome.WinsFreeSpins),
        new("smallrespin", (outcome, round) =>
            outcome.Has("respin") && outcome.LineCoins > 0 && outcome.Coins < 10 * round.Bet),
        Jackpot("jackpot", "minor", "major"),
        Jackpot("minor", "minor"),
        Jackpot("major", "major"),
        new("retrigger", (outcome, _) => outcome.WinsFreeSpins) { After = "freespin" },
        new("freerespin", (outcome, _) => outcome.Has("respin")) { After = "freespin" },
    ];

    /// <summary>
    /// A board always comes with a raise, so this one test keeps both away from the ordinary
    /// wishes.
    /// </summary>
    private static Wish WithoutBonus(Wish wish) =>
        wish with { IsMet = (outcome, round) => !outcome.Has("raise") && wish.IsMet(outcome, round) };

    /// <summary>
    /// Every jackpot won must be among the tiers: a minor and a major together meet "jackpot" but
    /// neither single wish, and a grand meets none.
    /// </summary>
    private static Wish Jackpot(string name, params string[] tiers) =>
        new(name, (outcome, _) => !outcome.Jackpots.IsEmpty && outcome.Jackpots.All(win => tiers.Contains(win.Tier)));

    /// <summary>Tells a client whose ring differs which raises this spin begins with.</summary>
    private static Outcome Correcting(Outcome outcome, Ring ring, JsonNode? claim) => outcome.Writing(reply =>
    {
        if (!ring.IsShownBy(claim))
        {
            reply["stripe_raises"] = DescribeRaises(ring);
        }
    });

    /// <summary>
    /// Holds only the bets gained, while a claim holds whole values.
    /// </summary>
    private static JsonObject DescribeRaises(Ring ring) =>
        new(ring.Raises.Select(raise => KeyValuePair.Create($"{raise.Key}", (JsonNode?)raise.Value)));

    private Outcome PlayBoard(Outcome outcome, Ring ring, Round round)
    {
        var board = FireBoard.Draw(round.Wish?.IsLucky == true ? LuckyLanding : data.Landing, round.Random);
        foreach (var stripe in board.Hits)
        {
            // With a bet of 200 and a raise of 2, stripe 3 pays (25 + 2) * 200 = 5,400 coins.
            outcome = Ring.JackpotOf(stripe) is { } tier
                ? outcome.Winning(Jackpots.Win(tier, round), member: null)
                : outcome.Winning(null, ring.ValueOf(stripe) * round.Bet);
        }

        // The grand is paid on top of the ten stripes.
        if (board.IsFull)
        {
            outcome = outcome.Winning(Jackpots.Win("grand", round), member: null);
        }

        var jackpots = outcome.Jackpots;
        return outcome.Featuring("respin").Writing(reply =>
        {
            // A respin without hits is written as an empty list, so the client can still play it.
            reply["bonus_features"] = Json.List(board.Respins, hits => Json.List(hits, stripe => stripe));
            reply["wheel_index"] = board.FirstStripe;
            reply["jackpot_list"] = Json.List(jackpots, Writer.Jackpot);
        });
    }

    private sealed class Honest : Habits
    {
        public override SpinRequest Claiming(SpinRequest request, MachineState state) =>
            request with { Extra = state.Get<KeptRings>().At(request.TotalBets).ToClaim() };
    }
}
