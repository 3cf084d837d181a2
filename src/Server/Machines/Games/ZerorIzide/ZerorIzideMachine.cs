namespace Rovav.Server.Machines.Games.ZerorIzide;

/// <summary>
/// Hex Fizz: bubbles rise a row with each spin and make the cells under them wild. A wand under a bubble bursts it. The
/// bubbles that the client sends along are never read. Lines count their rows from the top, but columns are sent with
/// their lowest symbol first.
/// </summary>
public sealed class ZerorIzideMachine(ZerorIzideData data) : Machine(data)
{
    private const int Wild = 1;
    private const int Wand = 2;
    private const string Blows = "bubble";
    private const string BlowsBig = "bigbubble";
    private const string Bursts = "burst";

    private readonly WeightedTable<string> _picks = new(data.Picks);
    private readonly WeightedTable<int> _blown = new(data.Blown);
    private readonly WeightedTable<int> _blownInFreeSpins = new(data.BlownInFreeSpins);
    private readonly WeightedTable<string> _inside = new(data.Inside);

    /// <summary>Tells the bubbles as well, for a client whose own copies have fallen behind.</summary>
    public override MachineReply Enter(MachineState state, int level = 1)
    {
        var reply = base.Enter(state, level);
        var kept = reply.State.Get<Cauldron>();
        reply.Data["bubbles_by_bet"] = Json.ByBet(kept.Base.Keys, bet => Describe(kept.At(bet, isFree: false)));
        reply.Data["free_bubbles_by_bet"] = Json.ByBet(kept.Free.Keys, bet => Describe(kept.At(bet, isFree: true)));
        return reply;
    }

    protected override Outcome Evaluate(int[][] grid, Round round)
    {
        var risen = Rise(round);
        return Settle(grid, risen, Blow(risen, round), round);
    }

    protected override IEnumerable<Wish> ListWishes() =>
    [
        .. base.ListWishes().Select(wish =>
            wish.IsLucky ? wish with { Build = round => Hit(wish.Name, round) }
            : wish.Name == "none" ? wish with { Prepare = WithoutBubbles }
            : wish),
        .. new[] { Blows, BlowsBig, Bursts }.Select(feature => new Wish(
            feature, (outcome, _) => outcome.Has(feature) && !outcome.WinsFreeSpins && outcome.Jackpots.IsEmpty)),
        new("retrigger", (outcome, _) => outcome.WinsFreeSpins) { After = "freespin" },
    ];

    /// <summary>Wilds on the first reels win whatever else lands, so a spin without a win may need them gone.</summary>
    private static MachineState WithoutBubbles(MachineState state, long bet) =>
        state with { Own = state.Get<Cauldron>().With(bet, false, []) };

    private static JsonArray Describe(IEnumerable<Bubble> bubbles) =>
        Json.List(bubbles, bubble => new JsonArray(bubble.X, bubble.Y, bubble.Size, bubble.Inside));

    /// <summary>The kept bubbles, a row higher. Those of the top row are gone.</summary>
    private static Bubble[] Rise(Round round) =>
    [
        .. round.State.Get<Cauldron>().At(round.SelectedBet, round.Game is not null)
            .Where(bubble => bubble.Y < Bubble.Rows - 1)
            .Select(bubble => bubble with { Y = bubble.Y + 1 }),
    ];

    /// <summary>
    /// New bubbles for the lowest row. They never overlap, and only one bubble at a time holds a jackpot.
    /// </summary>
    private List<Bubble> Blow(Bubble[] risen, Round round)
    {
        var random = round.Random;
        var fresh = new List<Bubble>();
        for (var left = (round.Game is null ? _blown : _blownInFreeSpins).Draw(random); left > 0; left--)
        {
            var size = random.Next(data.BigOneIn) == 0 ? 2 : 1;
            var bubble = new Bubble(random.Next(Bubble.Columns + 1 - size), 0, size, _inside.Draw(random));
            if (risen.Concat(fresh).Any(other => other.Cells().Intersect(bubble.Cells()).Any()))
            {
                continue;
            }

            fresh.Add(risen.Concat(fresh)
                .Any(other => other.HasJackpot()) ? bubble with { Inside = Bubble.Air } : bubble);
        }

        return fresh;
    }

    private Outcome Settle(int[][] grid, Bubble[] risen, IReadOnlyCollection<Bubble> fresh, Round round)
    {
        Bubble[] bubbles = [.. risen, .. fresh];
        var covered = grid.Map((_, _, symbol) => symbol);
        var burst = Array.FindAll(bubbles, bubble => bubble.Cells().Any(cell => grid[cell.Column][cell.Row] == Wand));
        foreach (var (column, row) in bubbles.SelectMany(
            bubble => burst.Contains(bubble) ? bubble.Splash() : bubble.Cells()))
        {
            covered[column][row] = Wild;
        }

        var (lines, coins) = PayLines(covered, BoardFor(round), round);
        var outcome =
            new Outcome(grid.Flipped()) { Lines = lines, LineCoins = coins, Scatters = CountScatters(grid, round) };
        if (fresh.Count > 0)
        {
            outcome = outcome.Featuring(Blows).Writing(reply => reply["new_bubbles"] = Describe(fresh));
            outcome = fresh.Any(bubble => bubble.Size > 1) ? outcome.Featuring(BlowsBig) : outcome;
        }

        outcome = burst.Length > 0 ? outcome.Featuring(Bursts) : outcome;
        foreach (var bubble in burst.Where(bubble => bubble.HasJackpot()))
        {
            var win = Jackpots.Win(bubble.Inside, round);
            bubbles[Array.IndexOf(bubbles, bubble)] = bubble with { Inside = Bubble.Air };
            outcome = outcome.Winning(win, null).Writing(reply =>
            {
                var amounts = reply["jackpot_info"] as JsonObject ?? [];
                (amounts[win.Tier], reply["jackpot_info"]) = (win.Coins, amounts);
            });
        }

        outcome = outcome with
        {
            Own = round.State.Get<Cauldron>().With(round.SelectedBet, round.Game is not null, bubbles),
        };
        return Reached(data.FreeSpins, outcome.Scatters) is > 0 and var count
            ? DealPicks(outcome, count, round.Random)
            : outcome;
    }

    /// <summary>The client reveals these one by one, until it has used up its picks.</summary>
    private Outcome DealPicks(Outcome outcome, int count, Random random)
    {
        var dealt = new List<(string Kind, int Amount)>();
        for (var left = count; left > 0; left--)
        {
            var pick = _picks.Draw(random);
            dealt.Add(pick[0] == 'P' ? ("P", int.Parse(pick[1..])) : ("F", int.Parse(pick)));
            left += dealt[^1].Kind == "P" ? dealt[^1].Amount : 0;
        }

        return (outcome with { FreeSpins = dealt.Where(pick => pick.Kind == "F").Sum(pick => pick.Amount) })
            .Writing(reply =>
            {
                reply["scatter_count"] = outcome.Scatters;
                reply["pick_result"] = Json.List(dealt, pick => new JsonArray(pick.Kind, pick.Amount));
            });
    }

    /// <summary>Puts a wand under the bubble with the jackpot. If there is none, a new one comes with it.</summary>
    /// <param name="tier">Any, if it is no jackpot's name.</param>
    private Outcome Hit(string tier, Round round)
    {
        var isAny = !data.Inside.ContainsKey(tier);
        var risen = Rise(round);
        var bubble = Array.Find(risen, kept => kept.HasJackpot() && (isAny || kept.Inside == tier));
        Bubble[] fresh = bubble is null
            ? [new(round.Random.Next(Bubble.Columns), 0, 1, isAny ? data.Jackpots[0].Name : tier)]
            : [];
        var cell = (bubble ?? fresh[0]).Cells().First();
        var grid = BoardFor(round).Spin(round.Random)
            .Map((column, row, symbol) => (column, row) == cell ? Wand : symbol);
        return Settle(grid, risen, fresh, round);
    }
}
