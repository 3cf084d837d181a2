using Rovav.Server.Economy;

namespace Rovav.Server.Machines;

/// <summary>
/// A slot machine as the server plays it: it draws what a spin shows and has the books kept. It knows no player, no
/// balance and no clock: the same state, request and random source give the same reply. One instance serves all players
/// at once, so it keeps nothing in fields. This file holds the rules that a machine may replace, in the order of a
/// spin; how requests get to them is in "Machine.Requests.cs".
/// </summary>
public partial class Machine
{
    private readonly Dictionary<string, Board> _boards;

    public Machine(MachineData data)
    {
        Data = data;
        Pays = new PayTable(data.Pays, data.Wilds);
        Jackpots = new JackpotTable(data.Jackpots);
        Writer = new ReplyWriter(data);
        SeriesRules = data.Series is null ? null : new HoldAndSpin(data);
        _boards = data.Boards.ToDictionary(board => board.Key, board => new Board(data, board.Value));
        _boards[Board.Base] = new Board(data, new() { Reels = data.Reels });
        _boards.TryAdd(
            Board.Free,
            data.FreeReels is null ? _boards[Board.Base] : new Board(data, new() { Reels = data.FreeReels }));
        _wishes = new(() => new(ListWishes().Where(wish => !data.WithoutWishes.Contains(wish.Name))));
    }

    public string Name => Data.Name;

    public MachineData Data { get; }

    public JackpotTable Jackpots { get; }

    /// <summary>How an honest client plays this machine, for the simulation and the tests.</summary>
    public virtual Habits Habits => new();

    protected PayTable Pays { get; }

    protected ReplyWriter Writer { get; }

    protected IReadOnlyDictionary<string, Board> Boards => _boards;

    /// <summary>A machine whose series has rules of its own sets this in its constructor.</summary>
    protected HoldAndSpin? SeriesRules { get; init; }

    private IReadOnlyList<BetRow> BetRows => Data.Bets ?? BetTables.Named(Data.BetTable);

    /// <summary>The bets that a player of this level chooses from.</summary>
    public long[] BetsAt(int level) => BetRows.Last(row => row.Level <= level).Bets;

    /// <summary>
    /// The client offers one list at a time, but which one depends on the level at which the machine was entered or
    /// last changed lists. So every bet counts that the player has reached in any of them.
    /// </summary>
    public bool Offers(long bet, int level) =>
        (Data.Bets ?? BetTables.Rows).Any(row => row.Level <= level && row.Bets.Contains(bet));

    /// <summary>The lowest level at which so high a bet is on offer.</summary>
    public int LevelFor(long bet) =>
        Math.Max(1, (BetRows.FirstOrDefault(row => row.Bets[^1] >= bet) ?? BetRows[^1]).Level);

    /// <summary>Answers <c>rovav_enter_theme</c>: what the player left unfinished here.</summary>
    public virtual MachineReply Enter(MachineState state, int level = 1)
    {
        var (settled, credit) = Settle(state);
        var data = Writer.Enter(settled);
        if (credit > 0)
        {
            // The client would otherwise find more coins in its account than it knows of, and report a fault.
            data["settled_coins"] = credit;
        }

        return new(data, settled, Credit: credit);
    }

    /// <summary>
    /// Pays what the player has won and won't be shown again. It happens when he leaves; only after a kill it is still to
    /// be done when he comes back.
    /// </summary>
    public virtual (MachineState State, long Coins) Settle(MachineState state) => Books.SettleFreeGames(state);

    /// <summary>
    /// The terms of the spin that is asked for; null when nothing entitles the player to it. No spin can be paid for
    /// while a free game waits: whoever put his free games by could play them all when a meter or an average bet stands
    /// well, and would beat the house.
    /// </summary>
    protected virtual Round? Begin(MachineState state, SpinRequest request, Random random)
    {
        var game = request.IsFreeSpin ? state.FindFreeGame(request.FreeSpinId) : null;
        var isDue = request.IsFreeSpin ? game is { Left: > 0 } : state.FreeGames.All(each => each.IsFinished);
        return isDue ? new(request, state, game, random) : null;
    }

    /// <summary>Spins the reels, again for as long as they show what may not be dealt.</summary>
    protected virtual Outcome Draw(Round round)
    {
        while (true)
        {
            var outcome = Evaluate(BoardFor(round).Spin(round.Random), round);
            if (MayBeDealt(outcome, round))
            {
                return outcome;
            }
        }
    }

    protected virtual Board BoardFor(Round round) =>
        _boards[round.Game is { } game ? game.Board ?? Board.Free : Board.Base];

    /// <summary>What a screen wins. Most machines add their features to what this returns.</summary>
    protected virtual Outcome Evaluate(int[][] grid, Round round)
    {
        var scatters = CountScatters(grid, round);
        var freeSpins = Reached(Data.FreeSpins, scatters);
        var hasChoice = freeSpins > 0 && Data.FreeSpinChoices.Length > 0;
        var series = SeriesRules?.Starts(grid, round) == true ? SeriesRules.Play(grid, round) : null;
        var hasValues = series is null && Data.Series?.HasPlainValues == true;
        var (lines, lineCoins) = PayLines(grid, BoardFor(round), round);
        return new Outcome(grid)
        {
            Lines = lines,
            LineCoins = lineCoins,
            Scatters = scatters,
            ScatterCoins = Reached(Data.ScatterPays, scatters) * round.Bet,
            FreeSpins = hasChoice ? 0 : freeSpins,
            Choices = hasChoice ? 1 : 0,
            Series = series,
            Bonuses = hasValues ? SeriesRules!.Land(grid, null, round) : null,
        };
    }

    protected virtual int CountScatters(int[][] grid, Round round) => grid.CountOf(Data.Scatters);

    /// <summary>What a line's reward is multiplied by.</summary>
    protected virtual int MultiplierOf(LineWin win, int[][] grid, Round round) => 1;

    /// <summary>The way back from a series would wipe free spins won by the same spin.</summary>
    protected virtual bool MayBeDealt(Outcome outcome, Round round) => outcome.Series is null || !outcome.WinsFreeSpins;

    /// <summary>
    /// The reply's data. What only some spins have is better added with <see cref="Outcome.Writing"/>.
    /// </summary>
    protected virtual JsonObject Write(PlayedSpin spin) => Writer.Spin(spin);

    /// <summary>
    /// Plays an action: the reply's data, the state after it, and the coins to credit. Null means that none of this
    /// name is due; the client then gets its last answer again, or a refusal. For nonsense, return a refusal yourself.
    /// </summary>
    protected virtual MachineReply? PlayAction(MachineState state, ActionRequest action, Random random) => null;

    /// <summary>
    /// A machine adds its own wishes after these; one of the same name takes the earlier one's place.
    /// </summary>
    protected virtual IEnumerable<Wish> ListWishes() => CommonWishes.For(Data);

    /// <summary>What the lines or ways of a screen win, multipliers included.</summary>
    protected (List<LineWin> Lines, long Coins) PayLines(int[][] grid, Board board, Round round)
    {
        var lines = board.Evaluate(grid);
        var reward = 0L;
        for (var index = 0; index < lines.Count; index++)
        {
            var factor = MultiplierOf(lines[index], grid, round);
            lines[index] = lines[index] with { Reward = lines[index].Reward * factor, Multiplier = factor };
            reward += lines[index].Reward;
        }

        return (lines, reward * round.Bet / Data.LineBets);
    }

    /// <summary>The entry for the highest count that has been reached; 0 below all of them.</summary>
    protected static int Reached(Dictionary<int, int> byCount, int count)
    {
        for (; count > 0; count--)
        {
            if (byCount.TryGetValue(count, out var entry))
            {
                return entry;
            }
        }

        return 0;
    }
}
