/*
 * Evaluates each spin on plain symbols first, then shows some scatters and wilds in gold and picks
 * the plain or gold branch from that shown grid. Winning scatters open a choice of free games, or
 * add spins when a free game is already running. PlayAction closes the choice with one of the
 * data's offers. The game's Extra carries the gold flag from the spin to that choice, and its
 * Board afterwards tells which offer is being played.
 */
namespace Rovav.Server.Machines.Games.VadavIdeza;

/// <summary>
/// Ways on five reels. A way of scatters wins a choice between more spins and more rows, and any wild may burst the
/// bowl. Scatters and wilds can land in gold, which gives the choice more rows and the bowl higher jackpots.
/// </summary>
public sealed class VadavIdezaMachine(VadavIdezaData data) : Machine(data)
{
    public const string Choice = "choose_free_spin";

    private const int Scatter = 0;
    private const int Wild = 1;
    /// <summary>
    /// Added to a symbol to show it in gold: scatter 0 becomes 30 and wild 1 becomes 31.
    /// </summary>
    private const int GoldShift = 30;
    private const int GoldChoice = -1;
    private const string Gold = "gold";
    private const string Golden = "golden";
    private const string Collecting = "collect";
    private const string PlainJackpot = "jackpot";
    private const string GoldJackpot = "goldjackpot";

    /// <summary>
    /// No spins are given, so this player sends 0 and PlayAction draws the offer.
    /// </summary>
    public override Habits Habits => new VadavIdezaHabits();

    protected override Outcome Evaluate(int[][] grid, Round round)
    {
        // Only symbols 0 and 1 draw a random number here. The base call below still gets the
        // unshifted grid, so gold has no effect on the ways.
        var shown =
            grid.Map((_, _, symbol) => symbol <= Wild && round.Random.NextDouble() < data.GoldShare
                ? symbol + GoldShift
                : symbol);
        var outcome = base.Evaluate(grid, round) with { Grid = shown };
        if (outcome.Lines.Any(way => way.Symbol == Scatter))
        {
            outcome = round.Game is { } game
                ? outcome with { FreeSpins = OfferOf(game).MoreSpins }
                : WithChoice(outcome);
        }

        // The unshifted grid counts plain and gold wilds alike.
        return grid.CountOf(Wild) > 0 ? ThrowIntoBowl(outcome, round) : outcome;
    }

    /// <summary>The rows come from the machine's own table; those that the request names are never read.</summary>
    protected override MachineReply? PlayAction(MachineState state, ActionRequest action, Random random)
    {
        if (action.Name != Choice || !state.FreeGames.Any(game => game.Choices > 0))
        {
            return null;
        }

        var spins = action.Params.Member("free_spin_count").Number();
        // Zero draws evenly among the offers; a number that matches none gives null and is refused
        // below.
        var offer = spins == 0
            ? data.Offers[random.Next(data.Offers.Length)]
            : data.Offers.FirstOrDefault(each => each.Spins == spins);
        // The earlier check found some open choice, but the id may name another game, so this one
        // must be open too.
        if (offer is null
            || state.FindFreeGame(action.Params.Member("free_spin_id").Number()) is not { Choices: > 0 } open)
        {
            return MachineReply.Refuse(state, "There is no such choice.");
        }

        var isGold = open.Extra.Member(Golden).IsSet();
        var board = isGold ? offer.GoldBoard : offer.Board;
        var rows = data.Boards[board].Rows;
        // Extra is built anew, so the gold flag has to be written again beside the rows.
        var extra = Describe(isGold);
        extra["rows"] = rows;
        return new(
            new JsonObject { ["free_spin_count"] = offer.Spins, ["rows"] = rows },
            state.With(open.Chosen(offer.Spins) with { Board = board, Extra = extra }));
    }

    protected override IEnumerable<Wish> ListWishes() =>
    [
        .. base.ListWishes().Where(wish => !wish.Name.StartsWith(Gold, StringComparison.Ordinal)),
        new("freespin", (outcome, _) => outcome.Choices > 0 && !outcome.Has(Gold) && outcome.Jackpots.IsEmpty),
        Wish.Feature(Gold),
        new("retrigger", (outcome, _) => outcome.FreeSpins > 0) { After = "freespin" },
        new(Collecting, (outcome, _) => outcome.Has(Collecting) && !outcome.WinsFreeSpins),
        Wish.Feature(PlainJackpot) with { IsLucky = true },
        Wish.Feature(GoldJackpot) with { IsLucky = true },
        new("freejackpot", (outcome, _) => !outcome.Jackpots.IsEmpty) { After = Gold, IsLucky = true },
    ];

    private static JsonObject Describe(bool isGold) => new() { [Golden] = isGold ? "true" : "false" };

    /// <summary>The scatter on the first reel decides whether the choice is a gold one.</summary>
    private static Outcome WithChoice(Outcome outcome)
    {
        // Symbol 30 occurs only in the shown grid, so Evaluate must put that into the outcome
        // before this call.
        var isGold = outcome.Grid[0].Contains(Scatter + GoldShift);
        outcome = outcome with { Choices = 1, ChangeGame = game => game with { Extra = Describe(isGold) } };
        return isGold ? outcome.Featuring(Gold).Writing(reply => reply[Choice] = GoldChoice) : outcome;
    }

    private Outcome ThrowIntoBowl(Outcome outcome, Round round)
    {
        // A single gold wild is enough for the gold bowl, even among plain ones.
        var isGold = outcome.Grid.CountOf(Wild + GoldShift) > 0;
        return (isGold ? data.GoldBowl : data.Bowl).Draw(round, Jackpots) is { } tier
            ? outcome.Winning(WinOf(tier, round)).Featuring(isGold ? GoldJackpot : PlainJackpot)
                .Writing(reply => reply["jackpot"] = tier)
            : outcome.Featuring(Collecting);
    }

    /// <summary>A gold jackpot is worth what its plain form shows and that one's base once more.</summary>
    private JackpotWin WinOf(string tier, Round round)
    {
        if (!tier.StartsWith(Gold, StringComparison.Ordinal))
        {
            return Jackpots.Win(tier, round);
        }
        // Cutting the prefix gives the plain tier. If its base is 1,000 and its highest value
        // 1,500, the bounds for the gold one are 2,000 and 2,500.
        var (plain, bet) = (tier[Gold.Length..], round.SelectedBet);
        var least = Jackpots[plain].BaseAt(bet);
        var most = least + Jackpots.Highest(plain, bet, round.State);
        return new(tier, round.Request.JackpotData.Member(tier).Within(2 * least, most));
    }

    /// <summary>
    /// Throws if no offer names the game's board; if several do, the first one counts.
    /// </summary>
    private Offer OfferOf(FreeGame game) =>
        data.Offers.First(offer => game.Board == offer.Board || game.Board == offer.GoldBoard);
}
