/*
 * Evaluates a grid in layers on top of the base class: first the jackpot symbols, then the mini
 * games of the stars, and last the count that leads to a super game. Each layer takes the outcome
 * so far and returns an extended one, so a later win can see which jackpots the spin has already
 * won. The count lives in the player's state as Progress, and a spin hands back its new value
 * within the outcome.
 */
namespace Rovav.Server.Machines.Games.Stars;

/// <summary>
/// Three stars or more win a spin of a mini game each, three jackpot symbols or more pay anywhere, and every tenth free
/// game is a super game. The client takes over the server's count of free games, so its own is never read.
/// </summary>
public class StarsMachine : Machine
{
    private const int FirstStar = 4;
    private const int LeastStars = 3;
    private const int LeastForJackpot = 5;
    private const int MostJackpotSymbols = 9;
    private static readonly int[] JackpotSymbols = [1, 2];

    private readonly StarsData _data;
    private readonly MiniGame[] _miniGames;

    public StarsMachine(StarsData data)
        : base(data)
    {
        _data = data;
        // The index is the reel whose stars start the game, while the game's own number is one
        // higher.
        _miniGames = [.. data.MiniGames.Select((_, index) => new MiniGame(data, index + 1))];
    }

    public override MachineReply Enter(MachineState state, int level = 1)
    {
        var reply = base.Enter(state, level);
        // The fixed pays come before the jackpots' least amounts, so the list follows the number
        // of symbols only if the data lists both in rising order.
        reply.Data["jackpot_info"] = Minimums(_data.RapidPays.Values.Concat(MinimumsOf("rapid_fire_")));
        reply.Data["classic_info"] = Minimums(MinimumsOf("game_"));
        reply.Data["jackpot_growth"] = Jackpots.DescribeSpins(state);
        SuperCycle.Tell(reply, state.Get<Progress>().Count);
        return reply;

        IEnumerable<int> MinimumsOf(string ladder) =>
            Jackpots.Tiers.Where(
                tier => tier.Name.StartsWith(ladder, StringComparison.Ordinal)).Select(tier => (int)tier.Min);

        static JsonObject Minimums(IEnumerable<int> multiples) => new() { ["jp_min"] = Json.Numbers(multiples) };
    }

    /// <summary>A super game plays for the jackpots of the bet that it pays at, and starts those anew.</summary>
    protected override Round? Begin(MachineState state, SpinRequest request, Random random) =>
        base.Begin(state, request, random) is { } round ? round with { SelectedBet = round.Bet } : null;

    protected override Outcome Evaluate(int[][] grid, Round round)
    {
        var outcome = PayStars(PayJackpotSymbols(base.Evaluate(grid, round), round), round);
        // A round that isn't paid for leaves the count alone, even when it wins free spins.
        return round.IsPaidFor && outcome.WinsFreeSpins ? LightMark(outcome, round) : outcome;
    }

    /// <summary>
    /// There is no tier above nine symbols, so a grid with ten or more isn't dealt.
    /// </summary>
    protected override bool MayBeDealt(Outcome outcome, Round round) =>
        outcome.Grid.CountOf(JackpotSymbols) <= MostJackpotSymbols;

    /// <summary>Whether a jackpot pays its growth on top of its base amount.</summary>
    protected virtual bool PaysGrowth(string tier, Round round) => Jackpots.IsOpen(tier, round.Bet);

    protected override IEnumerable<Wish> ListWishes()
    {
        // At this bet at least one jackpot is open, but not necessarily all of them.
        var leastBet = Jackpots.Tiers.Min(tier => tier.OpenFrom);
        // The pattern matches only when minigame is the sole feature, which keeps out spins that
        // also win a jackpot or pay for jackpot symbols.
        var miniGame = new Wish(
            "minigame",
            (outcome, _) => outcome.Features is ["minigame"] && !outcome.WinsFreeSpins && outcome.Coins > 0);
        // The grid of the wish highest has nine jackpot symbols on its first three reels. The
        // other two hold neither jackpot symbols nor stars, so no mini game joins in.
        return
        [
            // The wins that are asked for by their size are those of the lines.
            .. base.ListWishes().Where(wish => !wish.IsLucky).Select(wish =>
                wish with { IsMet = (outcome, round) => wish.IsMet(outcome, round) && outcome.OtherWins.IsEmpty }),
            Wish.Feature("superfree") with { Prepare = BeforeSuperGame },
            new("retrigger", (outcome, _) => outcome.WinsFreeSpins) { After = "freespin" },
            miniGame,
            miniGame with { Name = "freeminigame", After = "freespin" },
            Wish.Feature("classic") with { LeastBet = leastBet },
            Wish.Feature("rapid"),
            Wish.Feature("jackpot") with { LeastBet = leastBet },
            CommonWishes.Jackpot(Jackpots.Tiers.Single(tier => tier.Name == $"rapid_fire_{MostJackpotSymbols}")) with
            {
                Name = "highest",
                Build = round => Evaluate([[1, 1, 1], [1, 1, 1], [1, 1, 1], [13, 14, 15], [16, 17, 18]], round),
            },
        ];
    }

    /// <summary>
    /// Replaces the machine's whole own state, which holds nothing but the count.
    /// </summary>
    private static MachineState BeforeSuperGame(MachineState state, long bet) =>
        state with { Own = new Progress { Count = SuperCycle.Before(bet) } };

    /// <summary>
    /// Reads the count as it was before the spin and puts the new one into the outcome, so an
    /// outcome that is dropped moves nothing.
    /// </summary>
    private static Outcome LightMark(Outcome outcome, Round round)
    {
        var (counted, count) = SuperCycle.Trigger(outcome, round, round.State.Get<Progress>().Count);
        return counted with { Own = new Progress { Count = count } };
    }

    private Outcome PayJackpotSymbols(Outcome outcome, Round round)
    {
        // MayBeDealt judges a finished outcome, so a grid with too many symbols still comes
        // through here; the cap keeps the tier's name among those that exist.
        var count = Math.Min(outcome.Grid.CountOf(JackpotSymbols), MostJackpotSymbols);
        if (count >= LeastForJackpot)
        {
            // Five symbols or more win the tier named after their count, so six win rapid_fire_6.
            outcome = outcome.Featuring("jackpot").Winning(Win($"rapid_fire_{count}", outcome, round));
        }
        else if (_data.RapidPays.TryGetValue(count, out var bets))
        {
            // Smaller counts pay a multiple of the bet if the data lists them; any other count
            // only has its number written to the reply.
            outcome = outcome.Featuring("rapid").Winning("jackpot_wins", bets * round.Bet);
        }
        return outcome.Writing(reply => reply["jackpot_count"] = count);
    }

    private Outcome PayStars(Outcome outcome, Round round)
    {
        var stars = new int[_miniGames.Length];
        for (var column = 0; column < stars.Length; column++)
        {
            // Each reel has its own star, symbol 4 on the first and 5 on the second, and a star
            // counts only on its own reel.
            stars[column] = outcome.Grid[column].AsSpan().Count(FirstStar + column);
        }
        outcome = outcome.Writing(reply => reply["star_counts"] = Json.Numbers(stars));
        // The stars of all reels count together, so two on one reel and one on another are enough.
        // With fewer than three the reply still tells the counts.
        if (stars.Sum() < LeastStars)
        {
            return outcome;
        }

        outcome = outcome.Featuring("minigame");
        var spins = new List<MiniSpin>();
        // Gives one spin for each star, reel by reel: counts of 2, 0, 1, 0, 0 play the first game
        // twice and then the third once.
        foreach (var column in stars.SelectMany((count, column) => Enumerable.Repeat(column, count)))
        {
            var spin = _miniGames[column].Spin(
                round.Bet, Jackpots.IsOpen(MiniSpin.TierOf(column + 1), round.Bet), round.Random);
            if (spin.IsJackpot)
            {
                // Spin returns a jackpot with zero coins, so the amount found here is put into the
                // entry before it is written. Passing the growing outcome lets a second jackpot of
                // the same game see the first.
                var win = Win(spin.Tier, outcome, round);
                outcome = outcome.Featuring("classic").Winning(win, "mini_game_wins");
                spins.Add(spin with { Coins = win.Coins });
            }
            else
            {
                outcome = outcome.Winning("mini_game_wins", spin.Coins);
                spins.Add(spin);
            }
        }
        return outcome.Writing(reply => reply["mini_games"] = Json.List(spins, spin => spin.Write(round.Bet)));
    }

    /// <summary>A jackpot that the same spin has won already is back at its base amount.</summary>
    private JackpotWin Win(string tier, Outcome soFar, Round round)
    {
        // If two spins of the first game both hit game_1, only the first can pay its growth, as
        // the second finds that tier among the jackpots won so far.
        var hasGrown = PaysGrowth(tier, round) && soFar.Jackpots.All(win => win.Tier != tier);
        return Jackpots.Win(tier, round.Bet, hasGrown ? round.Request.JackpotData.Member(tier) : null, round.State);
    }

    public sealed record Progress
    {
        /// <summary>
        /// Starts as a new count and not as null, since Enter and LightMark pass it on without a
        /// check.
        /// </summary>
        public TriggerCount Count { get; init; } = new();
    }
}
