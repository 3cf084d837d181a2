using System.Text.Json.Nodes;

namespace Rovav.Server.Machines;

/// <summary>
/// A slot machine as the server plays it: it draws what a spin shows and keeps the books of free games and series.
/// It knows no player, no balance and no clock: the same state, request and random source give the same reply.
/// One instance serves all players at once. A machine with a feature of its own overrides <see cref="Draw"/>.
/// </summary>
public class Machine
{
    private static readonly int[][] CommonLines = EmbeddedData.Read<int[][]>("lines50.json");

    private readonly LinePays pays;
    private readonly ReelSet reels;
    private readonly ReelSet freeReels;

    public Machine(MachineData data)
    {
        Data = data;
        pays = new LinePays(data.Lines ?? CommonLines, data.Pays, data.Wild);
        reels = new ReelSet(data.Reels);
        freeReels = data.FreeReels is null ? reels : new ReelSet(data.FreeReels);
        if (data.Series is not null)
        {
            HoldAndSpin = new HoldAndSpin(data.Series, [.. data.Pays.Keys.Where(symbol => symbol != data.Wild)]);
        }
    }

    public string Name => Data.Name;

    public MachineData Data { get; }

    protected HoldAndSpin? HoldAndSpin { get; }

    /// <summary>The data of <c>rovav_enter_theme</c>: what the player left unfinished here.</summary>
    public MachineReply Enter(MachineState state)
    {
        var (settled, credit) = SettleFreeGames(state);
        var data = new JsonObject
        {
            ["theme_name"] = Name,
            ["free_spin_info"] = new JsonArray([.. settled.FreeGames.Select(ReplyWriter.FreeGame)]),
        };
        if (Data.Jackpots is { } jackpots)
        {
            data["jackpot_info"] = ReplyWriter.Jackpots(jackpots);
        }

        return new(data, settled, Credit: credit);
    }

    public virtual MachineReply Spin(MachineState state, SpinRequest request, Random random)
    {
        if (!request.IsFreeSpin)
        {
            // Whatever was never collected is paid now, at the latest.
            var (settled, credit) = Settle(state);
            var round = StartRound(request.TotalBets, null, request, random);
            return Book(settled, Wishes.Draw(() => Draw(round), request, round), round, round.Bet, credit);
        }

        if (state.FindFreeGame(request.FreeSpinId) is not { Left: > 0 } game)
        {
            return MachineReply.Refuse(state, "There is no such free game.");
        }

        var free = StartRound(game.Bet, game, request, random);
        return Book(state with { Series = null }, Wishes.Draw(() => Draw(free), request, free), free);
    }

    /// <summary>Pays a finished free game ("freespin") or series ("respin") from the machine's own books.</summary>
    public MachineReply Collect(MachineState state, string spinType, int id)
    {
        if (spinType == "respin")
        {
            return state.Series is { FreeGame: 0 } series && series.Id == id
                ? Paid(state with { Series = null }, series.Coins)
                : MachineReply.Refuse(state, "There is no such series to collect.");
        }

        // With a choice still open the client names that one, so any of the player's own free games will do.
        var finished = state.FreeGames.Where(game => game.IsFinished).ToList();
        if (finished.Count == 0 || state.FindFreeGame(id) is null)
        {
            return MachineReply.Refuse(state, "There is no such free game to collect.");
        }

        return Paid(WithoutFinishedGames(state), finished.Sum(game => game.Wins));

        static MachineReply Paid(MachineState state, long coins) =>
            new(new JsonObject { ["coins"] = coins }, state, Credit: coins);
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

    /// <summary>What one spin shows and wins.</summary>
    protected virtual Outcome Draw(Round round)
    {
        while (true)
        {
            var grid = (round.Game is null ? reels : freeReels).Spin(Data.Rows, round.Random);
            var outcome = Evaluate(grid, round);

            // The way back from a series would wipe free spins won by the same spin.
            if (outcome.Series is null || !outcome.WinsFreeSpins)
            {
                return outcome;
            }
        }
    }

    protected Outcome Evaluate(int[][] grid, Round round)
    {
        var lines = pays.Evaluate(grid);
        var scatters = grid.Sum(column => column.Count(symbol => symbol == Data.Scatter));
        var freeSpins = Data.FreeSpins.GetValueOrDefault(scatters);
        var hasChoice = freeSpins > 0 && Data.FreeSpinChoices.Length > 0;
        return new Outcome(grid)
        {
            Lines = lines,
            LineCoins = lines.Sum(win => (long)win.Reward) * round.Bet / Data.LineBets,
            Scatters = scatters,
            ScatterCoins = Data.ScatterPays.GetValueOrDefault(scatters) * round.Bet,
            FreeSpins = hasChoice ? 0 : freeSpins,
            Choices = hasChoice ? 1 : 0,
            Series = HoldAndSpin is not null && HoldAndSpin.IsTriggeredBy(grid) ? HoldAndSpin.Play(grid, round) : null,
        };
    }

    /// <summary>What the client is told of a free game it has just won, to keep with it.</summary>
    protected virtual JsonObject? KeepWithFreeGame(Outcome outcome) => null;

    protected Round StartRound(long bet, FreeGame? game, SpinRequest request, Random random) =>
        new(bet, game, Data.Jackpots?.Read(request.JackpotData, bet) ?? [0, 0, 0, 0], random);

    /// <summary>Writes an outcome into the books and answers with it.</summary>
    protected MachineReply Book(MachineState state, Outcome outcome, Round round, long charge = 0, long credit = 0)
    {
        var game = round.Game;
        var coins = outcome.Coins;
        var seriesId = 0;
        if (outcome.Series is { } series)
        {
            seriesId = NewId(round.Random);
            if (Data.Framework == Framework.V1)
            {
                // These clients add jackpots to the balance as they see them, even in free spins.
                coins += series.BonusCoins;
                credit += series.JackpotCoins;
            }
            else
            {
                coins += game is null ? 0 : series.Coins;
                state = state with { Series = new(seriesId, series.Coins, game?.Id ?? 0) };
            }
        }

        if (game is not null)
        {
            game = game with { Left = game.Left - 1, Wins = game.Wins + coins };
            if (outcome.FreeSpins > 0)
            {
                game = game with { Left = game.Left + outcome.FreeSpins, Count = game.Count + outcome.FreeSpins };
            }

            state = state.With(game);
            coins = 0;
        }

        if (outcome.Choices > 0 || (outcome.FreeSpins > 0 && game is null))
        {
            // The win of the spin itself is paid with the free game that it opens.
            game = new(
                NewId(round.Random), round.Bet, outcome.FreeSpins, outcome.FreeSpins, outcome.Choices, coins,
                KeepWithFreeGame(outcome));
            state = state.With(game);
            coins = 0;
        }

        var data = ReplyWriter.Spin(Data, pays, outcome, round.Bet, game?.Id ?? 0, seriesId);
        return new(data, state, charge, credit + coins);
    }

    private static int NewId(Random random) => random.Next(1, int.MaxValue);

    /// <summary>Pays everything that is finished and still open.</summary>
    private static (MachineState State, long Coins) Settle(MachineState state)
    {
        var coins = state.Series is { FreeGame: 0 } series ? series.Coins : 0;
        foreach (var game in state.FreeGames.Where(game => game.IsFinished))
        {
            coins += game.Wins;
        }

        return (WithoutFinishedGames(state) with { Series = null }, coins);
    }

    /// <summary>
    /// Pays free games that ended without their collect. When the last spin of one started a series, the client
    /// shows that series again as one outside free spins and collects it by itself.
    /// </summary>
    private static (MachineState State, long Coins) SettleFreeGames(MachineState state)
    {
        var coins = state.FreeGames.Where(game => game.IsFinished).Sum(game => game.Wins);
        if (state.Series is { FreeGame: not 0 } series && state.FindFreeGame(series.FreeGame) is null or { IsFinished: true })
        {
            coins -= series.Coins;
            state = state with { Series = series with { FreeGame = 0 } };
        }

        return (WithoutFinishedGames(state), coins);
    }

    private static MachineState WithoutFinishedGames(MachineState state) =>
        state.FreeGames.Any(game => game.IsFinished)
            ? state with { FreeGames = [.. state.FreeGames.Where(game => !game.IsFinished)] }
            : state;
}
