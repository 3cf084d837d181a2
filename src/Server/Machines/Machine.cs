using System.Text.Json.Nodes;

namespace Rovav.Server.Machines;

/// <summary>
/// A slot machine as the server plays it: it draws what a spin shows and keeps the books of free games and series.
/// It knows no player, no balance and no clock: the same state, request and random source give the same reply.
/// One instance serves all players at once. A machine with a feature of its own overrides <see cref="Evaluate"/>.
/// </summary>
public class Machine
{
    private static readonly int[][] CommonLines = DataFile.Read<int[][]>("Data/lines50.json");

    private readonly LinePays pays;
    private readonly ReelSet reels;
    private readonly ReelSet freeReels;

    public Machine(MachineData data)
    {
        Data = data;
        pays = new LinePays(data.Lines ?? CommonLines, data.Pays, data.Wild);
        reels = new ReelSet(data.Reels, data.Rows, data.Scatter);
        freeReels = data.FreeReels is null ? reels : new ReelSet(data.FreeReels, data.Rows, data.Scatter);
        OrdinarySymbols = [.. data.Pays.Keys.Where(symbol => symbol != data.Wild)];
        HoldAndSpin = data.Series is null ? null : new HoldAndSpin(data.Series, data.Jackpots, OrdinarySymbols);
    }

    public string Name => Data.Name;

    public MachineData Data { get; }

    /// <summary>The outcomes that a play script may ask for.</summary>
    public IReadOnlyList<Wish> Wishes => [.. Wishing.Common(Data.Jackpots)];

    protected int[] OrdinarySymbols { get; }

    protected HoldAndSpin? HoldAndSpin { get; }

    /// <summary>Answers <c>rovav_enter_theme</c>: what the player left unfinished here.</summary>
    public MachineReply Enter(MachineState state)
    {
        var (settled, credit) = Books.SettleFreeGames(state);
        return new(ReplyWriter.Enter(Data, settled), settled, Credit: credit);
    }

    /// <summary>Answers <c>rovav_spin</c>.</summary>
    public MachineReply Spin(MachineState state, SpinRequest request, Random random) =>
        Play(state, request, random) is { } spin
            ? new(ReplyWriter.Spin(Data, pays, spin), spin.State, spin.Charge, spin.Credit) { Wish = Report(request, spin) }
            : MachineReply.Refuse(state, "There is no such free game.");

    /// <summary>Answers <c>collect_spin_coins</c> for a free game ("freespin") or a series ("respin").</summary>
    public MachineReply Collect(MachineState state, string spinType, int id)
    {
        var paid = spinType == "respin" ? Books.CollectSeries(state, id) : Books.CollectFreeGames(state, id);
        return paid is var (next, coins)
            ? new(new JsonObject { ["coins"] = coins }, next, Credit: coins)
            : MachineReply.Refuse(state, "There is nothing to collect.");
    }

    /// <summary>Answers <c>rovav_feature_game</c>: the player picks how many free spins he gets.</summary>
    public MachineReply Choose(MachineState state, int freeSpinId, int pick)
    {
        if (state.FindFreeGame(freeSpinId) is not { } game)
        {
            return MachineReply.Refuse(state, "There is no such free game.");
        }

        // A second pick is answered with what the first one gave.
        if (game.Choices > 0)
        {
            var count = Data.FreeSpinChoices.Contains(pick) ? pick : Data.FreeSpinChoices[0];
            game = game with { Choices = 0, Count = count, Left = count };
        }

        return new(new JsonObject { ["free_spin_count"] = game.Count }, state.With(game));
    }

    /// <summary>Plays a spin without writing the reply; null when nothing entitles the player to it.</summary>
    public virtual PlayedSpin? Play(MachineState state, SpinRequest request, Random random)
    {
        var game = request.IsFreeSpin ? state.FindFreeGame(request.FreeSpinId) : null;
        if (request.IsFreeSpin && game is not { Left: > 0 })
        {
            return null;
        }

        var round = new Round(game?.Bet ?? request.TotalBets, game, request.JackpotData, random)
        {
            Landing = Wishing.LandingFor(request),
        };
        var outcome = Wishing.Draw(() => Draw(round), request, round.Bet, Data.Jackpots);
        return Books.Record(state, outcome, round, Data.Framework, isPaidFor: game is null);
    }

    protected virtual ReelSet ReelsFor(Round round) => round.Game is null ? reels : freeReels;

    /// <summary>What a screen wins.</summary>
    protected virtual Outcome Evaluate(int[][] grid, Round round)
    {
        var scatters = 0;
        var bonuses = 0;
        foreach (var column in grid)
        {
            foreach (var symbol in column)
            {
                scatters += symbol == Data.Scatter ? 1 : 0;
                bonuses += symbol == Data.Series?.Bonus ? 1 : 0;
            }
        }

        var lines = pays.Evaluate(grid);
        var reward = 0L;
        foreach (var win in lines)
        {
            reward += win.Reward;
        }

        var freeSpins = Data.FreeSpins.GetValueOrDefault(scatters);
        var hasChoice = freeSpins > 0 && Data.FreeSpinChoices.Length > 0;
        return new Outcome(grid)
        {
            Lines = lines,
            LineCoins = reward * round.Bet / Data.LineBets,
            Scatters = scatters,
            ScatterCoins = Data.ScatterPays.GetValueOrDefault(scatters) * round.Bet,
            FreeSpins = hasChoice ? 0 : freeSpins,
            Choices = hasChoice ? 1 : 0,
            Series = bonuses >= Data.Series?.Trigger ? HoldAndSpin!.Play(grid, round) : null,
        };
    }

    private WishReport? Report(SpinRequest request, PlayedSpin spin) =>
        request.Outcome is not { } name ? null
        : Wishes.Any(wish => wish.Name == name && wish.IsMet(spin.Outcome, new(spin.Bet, null, null, Random.Shared)))
            ? new(name, WishState.Met)
            : new(name, WishState.Failed, $"{Name} didn't come up with {name} at a bet of {spin.Bet}.");

    private Outcome Draw(Round round)
    {
        while (true)
        {
            var outcome = Evaluate(ReelsFor(round).Spin(round.Random), round);

            // The way back from a series would wipe free spins won by the same spin.
            if (outcome.Series is null || !outcome.WinsFreeSpins)
            {
                return outcome;
            }
        }
    }
}
