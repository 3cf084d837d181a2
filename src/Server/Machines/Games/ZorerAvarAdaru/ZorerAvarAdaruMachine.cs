/*
 * Handles a choice between a coin series and free spins, with jackpots whose meters the client
 * keeps itself. Evaluate extends the base result: a free spin pays its coins through PayGold, a
 * paid spin that wins a series stores an OpenChoice in Progress, and any other paid spin with a
 * wild may draw a jackpot. Write shows that series without its results, and PlayAction later pays
 * it or swaps it for a free game. If no answer comes, Settle collects the series. Progress carries
 * the major's growth and the open choice from one request to the next.
 */
namespace Rovav.Server.Machines.Games.ZorerAvarAdaru;

/// <summary>
/// Ways on five reels. Six coins win a series, which the player may exchange for free spins in which each coin pays
/// what those six are worth. Any wild of a paid spin may burst the bowl.
/// </summary>
public sealed class ZorerAvarAdaruMachine : Machine
{
    public const string Choice = "choose_free_spin";
    public const string Major = "major";
    public const string Grand = "grand";

    private const int Wild = 1;
    private const string FreeGame = "freespin";
    private const string Collecting = "collect";
    private const string Pick = "pick";
    private const string CoinValue = "first_bonus_wins";
    private const string AllCoins = "free_bonus_wins";

    private readonly ZorerAvarAdaruData _data;

    public ZorerAvarAdaruMachine(ZorerAvarAdaruData data)
        : base(data)
    {
        _data = data;
        SeriesRules = new CoinSeries(data, Win);
    }

    public override Habits Habits => new ZorerAvarAdaruHabits(_data);

    public override MachineReply Enter(MachineState state, int level = 1)
    {
        // The amounts are read from the state that the base returns, not from the one passed in.
        // For the grand this is the cap on its growth, which is the full GrandGrowth as long as it
        // was never won.
        var entry = base.Enter(state, level);

        // The client keeps both amounts by itself, and may have missed that one was won.
        entry.Data["jackpot_growth"] = new JsonObject
        {
            [Major] = entry.State.Get<Progress>().MajorGrowth,
            [Grand] = GrandGrowth(entry.State),
        };
        return entry;
    }

    /// <summary>The client can't offer an open choice again, so the series is paid.</summary>
    public override (MachineState State, long Coins) Settle(MachineState state)
    {
        // The series is collected first, and the base then settles what remains of that state. If
        // nothing can be collected, the state stays as it is and adds 0 coins.
        var (next, coins) = state.Series is { } open ? Books.CollectSeries(state, open.Id) ?? (state, 0) : (state, 0);
        (next, var freeCoins) = base.Settle(next);
        return (next, coins + freeCoins);
    }

    protected override Outcome Evaluate(int[][] grid, Round round)
    {
        var outcome = base.Evaluate(grid, round);
        // Each spin, free ones too, adds a hundredth of its bet to the major: a bet of 1000 adds
        // 10 coins. It also drops any earlier choice.
        var own = round.State.Get<Progress>().Grown(round.Bet) with { Choice = null };
        if (round.Game is { } game)
        {
            return PayGold(outcome with { Own = own, Bonuses = null }, game);
        }

        if (outcome.Series is { } series)
        {
            var first = series.Steps[0].Landed.Sum(coin => coin.Coins);
            // The full reply is built now, while the round is at hand, and kept for PlayAction to
            // reveal.
            var told = WriteAll(new(outcome, round, round.State, 0, 0, 0));
            // The first step is the screen that won the series, so five steps make four respins.
            return outcome with { Own = own with { Choice = new(round.Bet, first, series.Steps.Count - 1, told) } };
        }

        outcome = outcome with { Own = own };
        // The bowl is drawn only if a wild is on the grid; without one no random number is used
        // up.
        if (grid.CountOf(Wild) == 0 || _data.LevelOf(round.Bet).Bowl.Draw(round, Jackpots) is not { } tier)
        {
            return outcome;
        }

        var win = Win(tier, round);
        // Only the major keeps its growth in Progress, so only it is set back here, together with
        // what this spin added.
        return (tier == Major ? outcome with { Own = own with { MajorGrowth = 0 } } : outcome)
            .Winning(win, null)
            .Featuring(Pick)
            .Writing(reply => reply["wild_jackpot"] = Pair(win));
    }

    protected override MachineReply? PlayAction(MachineState state, ActionRequest action, Random random)
    {
        if (action.Name != Choice || state is not { Series: { Coins: > 0 } series }
            || state.Get<Progress>() is not { Choice: { } choice } own)
        {
            return null;
        }

        var spins = action.Params.Member("free_spin_count").Number();
        // A missing number is null and matches neither side, so it is refused. Only 0 or the exact
        // configured count passes.
        if (action.Params.Member("free_spin_id").Number() != series.Id || (spins != 0 && spins != _data.FreeGame.Spins))
        {
            return MachineReply.Refuse(state, "There is no such choice.");
        }

        own = own with { Choice = null };
        if (spins == 0)
        {
            var (paid, coins) = Books.CollectSeries(state, series.Id)!.Value;
            // The respins feed the major only now: four at a bet of 1000 add 40 coins. The reply
            // is cloned because a JSON node can have only one parent, and the stored one must stay
            // free.
            return new(
                new JsonObject { ["total_wins"] = coins, ["series"] = choice.Series?.DeepClone() },
                paid with { Own = own.Grown(choice.Bet, choice.Respins) },
                Credit: coins);
        }

        // The game starts with the first coins already won. Extra holds what one coin pays, which
        // stays fixed, and the running total, which starts at the same amount.
        var game = Books.NewFreeGame(choice.Bet, _data.FreeGame.Spins, random) with
        {
            Wins = choice.FirstCoins,
            Extra = new JsonObject { [CoinValue] = choice.FirstCoins, [AllCoins] = choice.FirstCoins },
        };
        var answer = new JsonObject
        {
            ["free_spin_id"] = game.Id,
            ["free_spin_count"] = game.Count,
            [CoinValue] = choice.FirstCoins,
            ["total_wins"] = choice.FirstCoins,
        };
        // The series must go as the game comes, or Settle could still collect it as well.
        return new(answer, (state with { Series = null, Own = own }).With(game));
    }

    /// <summary>
    /// Whoever knew the series could choose the better side. So its respins bring nothing yet; the answer to the choice
    /// tells what they bring. A client that doesn't read that shows them like this, and is paid all the same.
    /// </summary>
    protected override JsonObject Write(PlayedSpin spin)
    {
        if (spin.Outcome.Series is not { Steps: [var first, ..] })
        {
            return WriteAll(spin);
        }

        // The opening screen is repeated with nothing landed, so three respins give four steps.
        // Only the reply changes; the outcome itself keeps its real steps.
        var respins = Enumerable.Repeat(new SeriesStep(first.Grid, []), Data.Series!.Respins);
        return WriteAll(spin with { Outcome = spin.Outcome with { Series = new([first, .. respins], 0, []) } });
    }

    protected override IEnumerable<Wish> ListWishes() =>
    [
        .. base.ListWishes(),
        Wish.Feature(CoinSeries.Green),
        Wish.Feature(CoinSeries.Extra),
        new("jackpot", (outcome, _) => outcome.Series?.Jackpots.Count > 0) { IsLucky = true },
        new(FreeGame, (outcome, _) => outcome.Series is not null),
        new("retrigger", (outcome, _) => outcome.WinsFreeSpins) { After = FreeGame },
        new(Collecting, (outcome, _) => outcome.Has(Collecting) && !outcome.WinsFreeSpins) { After = FreeGame },
        Wish.Feature(Pick) with { IsLucky = true },
    ];

    private static JsonArray Pair(JackpotWin win) => new(win.Tier, win.Coins);

    /// <summary>The series pays only once it has been chosen, so its reply tells no total.</summary>
    private JsonObject WriteAll(PlayedSpin spin)
    {
        var reply = base.Write(spin);
        // A reply without a list of spins is itself the single result.
        foreach (var result in (reply["spin_list"] as JsonArray)?.OfType<JsonObject>() ?? [reply])
        {
            if (result.Remove("bonus_features", out var coins))
            {
                result["bonus_feature"] = coins;
            }
        }

        if (spin.Outcome.Series is { } series)
        {
            reply.Remove("total_wins");
            reply.Remove("jackpot_list");
            reply["free_spin_id"] = spin.SeriesId;
            // Exactly one jackpot is named; with none or several the key is left out.
            if (series.Jackpots is [var win])
            {
                reply["bonus_jackpot"] = Pair(win);
            }
        }

        return reply;
    }

    private Outcome PayGold(Outcome outcome, FreeGame game)
    {
        var coins = outcome.Grid.CountOf(Data.Series!.Bonus);
        if (coins == 0)
        {
            return outcome;
        }

        // With a stored value of 500, three coins pay 1500.
        var won = coins * (game.Extra.Member(CoinValue).Number() ?? 0);
        outcome = outcome.Winning("bonus_wins", won).Featuring(Collecting) with
        {
            FreeSpins = coins >= _data.FreeGame.Trigger ? _data.FreeGame.MoreSpins : 0,
        };
        // Extra is replaced as a whole, so the coin value must be written again, or later coins
        // would pay 0.
        return outcome with
        {
            ChangeGame = changed => changed with
            {
                Extra = new JsonObject
                {
                    [CoinValue] = game.Extra.Member(CoinValue).Number(),
                    [AllCoins] = game.Extra.Member(AllCoins).Number() + won,
                },
            },
        };
    }

    /// <summary>
    /// At a pace of 5, a grand won 60 seconds ago can have gained 2 * 60 * 5 = 600 coins, capped at
    /// GrandGrowth.
    /// </summary>
    private long GrandGrowth(MachineState state) =>
        JackpotTable.MostGained(Grand, _data.GrandPace, _data.GrandGrowth, state);

    /// <summary>The client's meters, held to what they can have grown by.</summary>
    private JackpotWin Win(string tier, Round round)
    {
        var least = Jackpots[tier].BaseAt(round.SelectedBet) + (tier == Grand ? _data.GrandBase : 0);
        var growth = tier switch
        {
            Major => round.State.Get<Progress>().MajorGrowth,
            Grand => GrandGrowth(round.State),
            _ => 0,
        };
        // With a least of 10000 and a growth of 40, a claim of 10100 pays 10040. Tiers other than
        // major and grand have no growth, so they pay their base whatever is claimed. The major's
        // growth comes from the state before this spin.
        return new(tier, round.Request.JackpotData.Member(tier).Within(least, least + growth));
    }
}
