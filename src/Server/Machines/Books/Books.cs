namespace Rovav.Server.Machines;

/// <summary>
/// Who is owed what. A paid spin pays at once. A spin that wins free spins, and every free spin, pays nothing until
/// the free game is collected. What a client claims to have won is never looked at, and nothing is paid twice.
/// </summary>
public static class Books
{
    /// <summary>Writes down what a spin has won, pays what is due at once and keeps the rest.</summary>
    public static PlayedSpin Record(Outcome outcome, Round round, SeriesPayment payment)
    {
        var game = round.Game;
        var atOnce = 0L;

        // Whatever was never collected is paid now, at the latest. A free spin leaves the other free games alone.
        var (state, settled) = game is null ? Settle(round.State) : (round.State, OpenCoins(round.State));

        var coins = outcome.Coins;
        var seriesId = 0;
        OpenSeries? open = null;
        if (outcome.Series is { } series)
        {
            seriesId = NewId(round.Random);
            (coins, var beside, open) = (payment, game) switch
            {
                (SeriesPayment.InLastResult, _) => (coins + series.BonusCoins, series.JackpotCoins, null),
                (SeriesPayment.WithTrigger, _) or (SeriesPayment.CollectOrWithGame, not null) =>
                    (coins + series.Coins, 0, null),
                (_, not null) => (coins + series.Coins, 0, new(seriesId, series.Coins, game.Id)),
                (SeriesPayment.CollectWithTrigger, _) => (0, 0, new(seriesId, coins + series.Coins)),
                _ => (coins, 0L, new OpenSeries(seriesId, series.Coins)),
            };
            atOnce += beside;
        }

        state = state with { Series = open, Own = outcome.Own ?? state.Own };
        if (game is not null)
        {
            game = game with
            {
                Count = game.Count + outcome.FreeSpins,
                Left = game.Left - 1 + outcome.FreeSpins,
                Wins = game.Wins + coins,
            };
            state = state.With(game);
            coins = 0;
        }

        if (outcome.Choices > 0 || (outcome.FreeSpins > 0 && game is null))
        {
            game = NewFreeGame(round.SelectedBet, outcome.FreeSpins, round.Random) with
            {
                Choices = outcome.Choices,
                Wins = coins,
            };
            coins = 0;
        }

        if (game is not null)
        {
            state = state.With(outcome.ChangeGame?.Invoke(game) ?? game);
        }

        settled += outcome.Arrears;
        return new(outcome, round, state, settled + atOnce + coins, game?.Id ?? 0, seriesId) { Settled = settled };
    }

    /// <summary>A game that has won nothing yet. An action that grants one adds it to the state.</summary>
    public static FreeGame NewFreeGame(long bet, int spins, Random random) =>
        new(NewId(random), bet, spins, spins, 0, 0);

    /// <summary>Pays what an action has won: into the free game that has spins left, or else at once.</summary>
    public static (MachineState State, long Coins) Pay(MachineState state, long coins) =>
        state.FreeGames.FirstOrDefault(game => !game.IsFinished) is { } running
            ? (state.With(running with { Wins = running.Wins + coins }), 0)
            : (state, coins);

    /// <summary>
    /// Pays a series. It stays known until the next spin, with nothing left to pay: a client that missed the reply asks
    /// again.
    /// </summary>
    public static (MachineState State, long Coins)? CollectSeries(MachineState state, int id) =>
        state.Series is { FreeGame: 0 } series && series.Id == id
            ? (state with { Series = series with { Coins = 0 } }, series.Coins)
            : null;

    /// <summary>
    /// Pays the finished free games. With a choice still open the client names that one instead. A series of the last
    /// free spin is paid with them, but stays known: a client that is ended while it shows the series asks for it when
    /// it comes back.
    /// </summary>
    public static (MachineState State, long Coins)? CollectFreeGames(MachineState state, int id) =>
        state.FindFreeGame(id) is not null && state.FreeGames.Any(game => game.IsFinished)
            ? (WithoutFinishedGames(state) with { Series = WithoutGame(state.Series) }, FinishedWins(state))
            : null;

    /// <summary>
    /// Pays free games that ended without their collect. When the last spin of one started a series, the client
    /// shows that series again as one outside free spins and collects it by itself.
    /// </summary>
    public static (MachineState State, long Coins) SettleFreeGames(MachineState state)
    {
        var coins = FinishedWins(state);
        if (state.Series is { } series && state.FindFreeGame(series.FreeGame) is { IsFinished: true })
        {
            coins -= series.Coins;
            state = state with { Series = series with { FreeGame = 0 } };
        }

        return (WithoutFinishedGames(state), coins);
    }

    private static OpenSeries? WithoutGame(OpenSeries? series) =>
        series is { FreeGame: not 0 } ? series with { Coins = 0, FreeGame = 0 } : series;

    /// <summary>What a series outside free spins has still to pay.</summary>
    private static long OpenCoins(MachineState state) => state.Series is { FreeGame: 0 } series ? series.Coins : 0;

    private static (MachineState State, long Coins) Settle(MachineState state) =>
        (WithoutFinishedGames(state), FinishedWins(state) + OpenCoins(state));

    private static long FinishedWins(MachineState state) =>
        state.FreeGames.Count == 0 ? 0 : state.FreeGames.Where(game => game.IsFinished).Sum(game => game.Wins);

    private static MachineState WithoutFinishedGames(MachineState state) =>
        state.FreeGames.Count == 0
            ? state
            : state with { FreeGames = [.. state.FreeGames.Where(game => !game.IsFinished)] };

    /// <summary>
    /// Ids are drawn, not counted, so that a series that another account left on the same device matches none here.
    /// </summary>
    private static int NewId(Random random) => random.Next(1, int.MaxValue);
}
