namespace Rovav.Server.Machines.Games.ZazodezuViduvoz;

/// <summary>
/// Free spins need reels that are full of scatters. The bonus symbols of paid spins feed a collection, which is paid
/// from the server's own count, whatever a claim says or how it is signed.
/// </summary>
public sealed class ZazodezuViduvozMachine(ZazodezuViduvozData data) : Machine(data)
{
    public const string CollectAction = "collect";

    public override Habits Habits => new ZazodezuViduvozHabits(data);

    public override MachineReply Enter(MachineState state, int level = 1)
    {
        var reply = base.Enter(state, level);
        state.Get<CoinCollection>().Write(reply.Data);
        return reply;
    }

    protected override Outcome Evaluate(int[][] grid, Round round)
    {
        var outcome = base.Evaluate(grid, round);
        var share = (outcome.Series?.Steps[0].Landed ?? outcome.Bonuses!).Sum(bonus => bonus.Coins)
            / data.CollectionDivisor;
        if (!round.IsPaidFor || share == 0)
        {
            return outcome;
        }

        var before = round.State.Get<CoinCollection>();
        outcome = outcome with { Own = new CoinCollection { Coins = before.Coins + share, Times = before.Times + 1 } };
        return before.Times + 1 == data.CollectionSpins ? outcome.Featuring(CollectAction) : outcome;
    }

    protected override int CountScatters(int[][] grid, Round round) =>
        grid.Count(column => !column.ContainsAnyExcept(data.Scatters));

    protected override JsonObject Write(PlayedSpin spin)
    {
        var reply = base.Write(spin);
        var results = reply["spin_list"]?.AsArray();
        var first = results?[0]!.AsObject() ?? reply;
        first["hitline_win"] = spin.Outcome.LineCoins;
        spin.State.Get<CoinCollection>().Write(first);

        // The columns turn as wholes, so the client labels the held symbols anew in every respin.
        var held = new List<BonusSymbol>();
        foreach (var (index, step) in (spin.Outcome.Series?.Steps ?? []).Index())
        {
            held.AddRange(step.Landed);
            results![index]!["bonus_features"] = Json.List(held, ReplyWriter.Bonus);
        }

        return reply;
    }

    protected override MachineReply? PlayAction(MachineState state, ActionRequest action, Random random) =>
        action.Name == CollectAction && state.Get<CoinCollection>() is var collection
            && collection.Times >= data.CollectionSpins
            ? new(new() { ["coins"] = collection.Coins }, state with { Own = new CoinCollection() },
                Credit: collection.Coins)
            : null;

    protected override IEnumerable<Wish> ListWishes() =>
    [
        .. base.ListWishes(),
        new("retrigger", (outcome, _) => outcome.WinsFreeSpins) { After = "freespin" },
        new("freerespin", (outcome, _) => outcome is { Series: not null, Coins: > 0 }) { After = "freespin" },
        new("fullscreen",
            (outcome, _) => outcome.Series?.Steps[^1].Grid.Cells(symbol => symbol != data.Series!.Bonus).Any() == false)
        {
            IsLucky = true,
        },
        new(CollectAction,
            (outcome, _) => outcome is { Series: null, WinsFreeSpins: false } && outcome.Has(CollectAction))
        {
            // A spin that counts sets about a twentieth of its bet aside.
            Prepare = (state, bet) => state with
            {
                Own = new CoinCollection { Times = data.CollectionSpins - 1, Coins = bet * data.CollectionSpins / 20 },
            },
        },
    ];
}
