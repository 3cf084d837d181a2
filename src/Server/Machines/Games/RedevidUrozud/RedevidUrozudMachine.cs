using System.Collections.Immutable;

namespace Rovav.Server.Machines.Games.RedevidUrozud;

/// <summary>
/// Bubbles rise over the reels and pay for each pearl beneath them, coins on three reels open a game of picks, and
/// every tenth free game is a super game. Columns begin with their lowest symbol.
/// </summary>
/// <remarks>
/// The bubbles stay when the bet changes. So that nobody gathers them cheaply and then raises it, a pearl stays under a
/// bubble that was born at a lower bet only as often as that bet is a part of the present one. All that is shown is
/// paid, and a bubble is never worth more than at its birth.
/// </remarks>
public sealed class RedevidUrozudMachine(RedevidUrozudData data) : Machine(data)
{
    public const int Pearl = 2;
    public const int Coin = 11;

    private const string Super = "super";
    private const int Scatter = 0;
    private const int LeastCoins = 3;

    /// <summary>They pay on lines; the higher ones are the lower symbols.</summary>
    private static readonly int[] Plain = [3, 4, 5, 6, 7, 8, 9, 10];

    private readonly Dictionary<string, WeightedTable<string>> _births =
        data.Bubbles.ToDictionary(board => board.Key, board => new WeightedTable<string>(board.Value));
    private readonly WeightedTable<decimal> _pickPrizes = new(data.PickPrizes);
    private readonly WeightedTable<decimal> _shellPrizes = new(data.ShellPrizes);

    /// <summary>Tells the bubbles as well, for a client whose own copies have fallen behind.</summary>
    public override MachineReply Enter(MachineState state, int level = 1)
    {
        var reply = base.Enter(state, level);
        var own = reply.State.Get<Progress>();
        SuperCycle.Tell(reply, own.Count);
        reply.Data["bubbles"] = new JsonObject(data.Bubbles.Keys.Select(board =>
            KeyValuePair.Create(board, (JsonNode?)Json.List(own.In(board), bubble => bubble.Describe()))));
        return reply;
    }

    /// <summary>The data lists the coin among the scatters only to keep it apart on the strips.</summary>
    protected override int CountScatters(int[][] grid, Round round) => grid.CountOf(Scatter);

    protected override Outcome Evaluate(int[][] grid, Round round)
    {
        var board = BoardNameFor(round);
        var own = round.State.Get<Progress>();
        ImmutableArray<Bubble> bubbles = [.. own.In(board).Select(bubble => bubble.Risen())
            .Where(bubble => !bubble.IsGone())];
        var born = Bear(board, bubbles, round);
        if (born is not null)
        {
            bubbles = bubbles.Add(born);
        }

        grid = Thin(grid, bubbles, round);
        var outcome = Pick(PayPearls(base.Evaluate(grid, round), bubbles, round), round);
        if (born is not null)
        {
            outcome = outcome.Writing(reply => reply["new_bubbles"] = new JsonArray(born.Describe()));
        }

        own = own with { Bubbles = own.Bubbles.SetItem(board, bubbles) };
        if (round.IsPaidFor && outcome.WinsFreeSpins && round.Bet >= data.SuperFrom)
        {
            (outcome, var count) = SuperCycle.Trigger(outcome, round, own.Count, Super);
            own = own with { Count = count };
        }

        return outcome with { Own = own };
    }

    protected override IEnumerable<Wish> ListWishes() =>
    [
        .. base.ListWishes().Select(wish => wish.Name is "freespin" or "none"
            ? wish with { IsMet = (outcome, round) => wish.IsMet(outcome, round) && !outcome.Has("pick") }
            : wish),
        Wish.Feature("bubble"),
        new("pick", (outcome, _) => outcome.Has("pick") && !outcome.Has("shell") && !outcome.WinsFreeSpins),
        new("shell", (outcome, _) => outcome.Has("shell") && !outcome.WinsFreeSpins),
        new("retrigger", (outcome, _) => outcome.WinsFreeSpins) { After = "freespin" },
        new("freepick", (outcome, _) => outcome.Has("pick")) { After = "freespin" },
        Wish.Feature("superfree") with
        {
            LeastBet = data.SuperFrom,
            Prepare = (state, bet) =>
                state with { Own = state.Get<Progress>() with { Count = SuperCycle.Before(bet) } },
        },
    ];

    private static string BoardNameFor(Round round) => round.Game is { } game ? game.Board ?? Board.Free : Board.Base;

    /// <summary>Jackpots are those of the selected bet in a super game too.</summary>
    private static long PayingBet(Bubble bubble, Round round) => bubble.Bets is null ? round.SelectedBet : round.Bet;

    /// <summary>Bubbles never overlap: one that finds no room isn't born.</summary>
    private Bubble? Bear(string board, ImmutableArray<Bubble> others, Round round)
    {
        var random = round.Random;
        if (round.Wish?.IsLucky == true)
        {
            return Bubble.Born(random.Next(data.Reels.Length), 1, data.Jackpots[random.Next(data.Jackpots.Length)].Name,
                round.SelectedBet);
        }

        if (_births[board].Draw(random).Split(' ') is not [var width, var prize])
        {
            return null;
        }

        var size = int.Parse(width);
        var born = Bubble.Born(size / 2 + random.Next(data.Reels.Length - size + 1), size, prize, 0);
        return others.Any(born.Touches) ? null : born with { Bet = PayingBet(born, round) };
    }

    /// <summary>Takes pearls from under bubbles that were born at a lower bet.</summary>
    private int[][] Thin(int[][] grid, ImmutableArray<Bubble> bubbles, Round round)
    {
        foreach (var (column, row) in grid.Cells(symbol => symbol == Pearl).ToArray())
        {
            if (CoverOf(bubbles, column, row) is { } bubble && bubble.Bet < PayingBet(bubble, round)
                && round.Random.NextDouble() * PayingBet(bubble, round) >= bubble.Bet)
            {
                // The symbol in its place makes no line; where each would make one, it makes the smallest.
                var board = BoardFor(round);
                grid = Plain.Where(symbol => board != Boards[Super] || symbol < Plain[4])
                    .Select(symbol => grid.Map((c, r, old) => (c, r) == (column, row) ? symbol : old))
                    .MinBy(changed => board.Evaluate(changed).Sum(line => line.Reward))!;
            }
        }

        return grid;
    }

    /// <summary>The newest comes first, since only a wish lets bubbles overlap.</summary>
    private static Bubble? CoverOf(ImmutableArray<Bubble> bubbles, int column, int row) =>
        bubbles.LastOrDefault(bubble => bubble.Covers(column, row));

    private Outcome PayPearls(Outcome outcome, ImmutableArray<Bubble> bubbles, Round round)
    {
        if (bubbles.IsEmpty)
        {
            return outcome;
        }

        var hits = new List<(int Column, int Row, string Type, string Reward)>();
        foreach (var (column, row) in outcome.Grid.Cells(symbol => symbol == Pearl))
        {
            if (CoverOf(bubbles, column, row) is not { } bubble)
            {
                continue;
            }

            if (bubble.Bets is { } bets)
            {
                var coins = (long)Math.Round(bets * round.Bet);
                outcome = outcome.Winning(null, coins);
                hits.Add((column, row, "TB", $"{coins}"));
            }
            else
            {
                var jackpot = Jackpots.Win(bubble.Prize, round);
                outcome = outcome.Winning(jackpot, member: null);
                hits.Add((column, row, jackpot.Tier, $"{jackpot.Coins}"));
            }
        }

        return hits.Count == 0 ? outcome : outcome.Featuring("bubble").Writing(reply =>
            reply["bonus_hits"] = Json.List(hits, hit => new JsonArray(hit.Column, hit.Row, hit.Type, hit.Reward)));
    }

    /// <summary>All picks are decided here. A list shorter than their number ends with the shell.</summary>
    private Outcome Pick(Outcome outcome, Round round)
    {
        var coins = outcome.Grid.Count(column => column.Contains(Coin));
        if (coins < LeastCoins)
        {
            return outcome;
        }

        var random = round.Random;
        var picks = data.Picks[coins];
        var hasShell = random.Next(100) < data.Shells;
        var prizes = Enumerable.Range(0, hasShell ? random.Next(1, picks - 1) : picks)
            .Select(_ => ("TB", _pickPrizes.Draw(random))).ToList();
        if (hasShell)
        {
            prizes.Add(("shell", _shellPrizes.Draw(random)));
            outcome = outcome.Featuring("shell");
        }

        var list = prizes.ConvertAll(prize => (Type: prize.Item1, Coins: (long)Math.Round(prize.Item2 * round.Bet)));
        return outcome.Featuring("pick")
            .Winning("pick_wins", list.Sum(prize => prize.Coins), isInRatio: false)
            .Writing(reply =>
            {
                reply["pick_count"] = picks;
                reply["pick_list"] = Json.List(list, prize => new JsonArray(prize.Type, prize.Coins));
            });
    }
}
