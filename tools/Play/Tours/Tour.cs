using System.Globalization;
using Rovav.Engine;
using Rovav.Server;
using Rovav.Server.Economy;
using Rovav.Server.Machines;
using VELKModel;
using VELKRovav;

namespace Rovav.Play;

/// <summary>
/// One play of one outcome, step by step. Each step throws <see cref="StepFailed"/> when something is wrong.
/// </summary>
internal sealed class Tour
{
    /// <summary>High enough for the usual bets, and for no new level to come in between.</summary>
    private const int UsualLevel = 31;

    private const int HighestLevel = 1000;

    /// <summary>For a tour at the highest bet: some months of play.</summary>
    private const int LongPlayedLevel = 400;

    private const int BetsToAfford = 100;

    /// <summary>A wish may take several spins, such as one that fills a meter.</summary>
    private const int MostSpins = 40;

    private const int SpinsAtOtherBet = 10;

    private readonly Session _session;
    private readonly string _name;
    private readonly Wish _wish;
    private readonly Machine _machine;
    private readonly MachineTour _guide;
    private readonly string? _quietOutcome;
    private readonly int _earlierComplaints;
    private Dictionary<string, int> _scenery = [];
    private long _bet;
    private long _otherBet;
    private long _chosenBet;
    private WishReport? _outcome;

    public Tour(Session session, string name, Wish wish)
    {
        (_session, _name, _wish) = (session, name, wish);
        _machine = new Machine(session);
        _machine.Player.Guide = _guide = MachineTour.For(name, wish.Name);
        _quietOutcome =
            session.Machines.Find(name)!.Wishes.FirstOrDefault(each => each.Name == _guide.QuietOutcome)?.Name;
        _earlierComplaints = session.Complaints;
    }

    public Player Player => _machine.Player;

    private GameServer Server => _session.LocalServer;

    /// <summary>A machine reads its settings on entry, and the first play has used them up.</summary>
    private bool CanComeAgain => _wish.Settings.Count == 0;

    private bool IsMet => Server.GetWish() switch
    {
        { State: WishState.Failed } wish => throw new StepFailed($"the server can't give {wish.Name}: {wish.Failure}"),
        var wish => wish?.State == WishState.Met,
    };

    /// <summary>From the start of the game to the resting machine, with all that the outcome needs.</summary>
    public void Prepare(IEnumerable<string> commands)
    {
        var script = new Script(_session);
        bool isHigh = _session.Options.HasHighestBet;
        int level = Math.Max(isHigh ? LongPlayedLevel : UsualLevel, _wish.LeastLevel);
        // Machines offer different lists of bets, of which this one is the longest.
        while (level < HighestLevel && BetTables.Highest(level) < 2 * _wish.LeastBet)
        {
            level += 10;
        }
        long? leaving = null;
        if (_session.Options.HasLevelUp)
        {
            (level, leaving) = FindLeavingBet(level);
        }
        long dearest = leaving ?? (isHigh ? BetTables.Highest(level) : _wish.LeastBet);
        string[] lines = [$"set level {level}", $"set coins {Math.Max(50_000_000, BetsToAfford * dearest)}"];
        Run(script, [.. commands.Where(IsForTheStart), .. lines, .. commands.Where(line => !IsForTheStart(line))]);

        _machine.Enter(_name);
        _machine.ChooseBet(leaving ?? (isHigh
            ? ThemeSession.Instance.TotalBetsList.Max()
            : Math.Max(_wish.LeastBet, ThemeSession.Instance.TotalBets)));
        SpinQuietly();
        _scenery = Scenery.Count(_session);
        _bet = ThemeSession.Instance.TotalBets;
        _otherBet = FindOtherBet();
        if (_wish.Settings.Count > 0)
        {
            StoreSettings();
        }
        if (leaving is not null)
        {
            Server.CompleteLevel();
            if (_session.Options.Seed % 2 != 0)
            {
                SpinQuietly();
            }
        }
    }

    /// <summary>Asks for the outcome, and plays until the server has given it.</summary>
    /// <param name="isOver">Asked again and again; true ends the play early.</param>
    public void Reach(Func<bool>? isOver = null)
    {
        _chosenBet = ThemeSession.Instance.TotalBets;
        Server.SetNextOutcome(_wish.Name, machine: _name);
        for (int spins = 0; !IsMet && isOver?.Invoke() != true; spins++)
        {
            if (spins == MostSpins)
            {
                throw new StepFailed($"it hasn't come in {MostSpins} spins");
            }
            _machine.Spin();
            _machine.Rest(Machine.LongestPlay, () => IsMet || isOver?.Invoke() == true);
        }
        _outcome = Server.GetWish();
        JackpotWatch.CheckOffer(_guide, _outcome);
    }

    /// <summary>Plays on until the machine rests.</summary>
    public void PlayOut()
    {
        bool wasShown = _guide.IsShowing;
        using var watch = new JackpotWatch(_session, _guide, _outcome);
        using var wins = new WinWatch(_session, Player, _guide, _outcome);
        _machine.Rest(Machine.LongestPlay, () =>
        {
            wasShown |= _guide.IsShowing;
            return false;
        });
        wins.Check();
        if (ThemeSession.Instance.TotalBets is var bet && bet != _chosenBet)
        {
            throw new StepFailed($"the player has chosen a bet of {_chosenBet:N0} and stays at {bet:N0}");
        }
        if (!wasShown)
        {
            throw new StepFailed(
                $"the server gave it, but the client never showed it (see {nameof(MachineTour)}.IsShowing)");
        }
    }

    /// <summary>The same outcome comes again on the same visit, and must find nothing of the first one in its way.</summary>
    public void PlayAgain()
    {
        if (CanComeAgain && _guide.ComesTwice)
        {
            Reach();
            PlayOut();
        }
    }

    /// <summary>The outcome comes in a run of auto spins, which a feature pauses.</summary>
    public void PlayInAutoRun(Action<AutoRun> play)
    {
        Server.SetNextOutcome(_wish.Name, machine: _name);
        play(new AutoRun(_session, _machine, () => IsMet, _guide.EndsAutoRun));
        CheckBooks();
    }

    public void PlayFor(double seconds)
    {
        double end = Time.RealNow + seconds;
        PlayUntil(() => Time.RealNow >= end);
    }

    public void PlayUntil(Func<bool> isOver) => _machine.Rest(Machine.LongestPlay, isOver);

    /// <summary>Leaves as soon as the machine allows; false if it allows that only at rest.</summary>
    public bool TryLeave()
    {
        bool hasLeft = false;
        _machine.Rest(Machine.LongestPlay, () => hasLeft = !OpenMachine.IsAtRest && _machine.TryLeave());
        return hasLeft;
    }

    public void Return()
    {
        if (_session.Options.ChangesBet)
        {
            PlayAtOtherBet();
        }
        EnterAgain();
    }

    /// <summary>The machine shows first what was left unfinished, with the jackpots that belong to it.</summary>
    private void EnterAgain()
    {
        // Tiers of a machine's own belong to no series that could go on.
        using var watch = new JackpotWatch(_session, _guide, _outcome is null ? null : _outcome with
        {
            Jackpots = [.. _outcome.Jackpots.Where(win => Enum.TryParse<JackpotType>(win.Tier, ignoreCase: true, out _))],
        });
        _machine.Enter(_name);
    }

    /// <summary>Writes what a kill at this moment would leave behind, for <see cref="Resume"/>.</summary>
    public void Drop(string folder)
    {
        _session.CopyData(folder);
        new TourNotes(Player.Standing, _scenery, _bet, _otherBet, _outcome).Write(folder);
    }

    /// <summary>Comes back to the machine after a kill.</summary>
    public void Resume()
    {
        var notes = TourNotes.Read(_session.DataFolder);
        Player.Standing.UnionWith(notes.Standing);
        (_scenery, _bet, _otherBet, _outcome) = (notes.Scenery, notes.Bet, notes.OtherBet, notes.Outcome);
        Return();
    }

    /// <summary>
    /// All is paid, once, and the machine is as it was: now, after another spin, and on the next visit.
    /// </summary>
    public void Check()
    {
        CheckBooks();
        SpinQuietly(hearsMusic: true);
        var leftovers = Scenery.FindSurplus(Scenery.FindLasting(_session), _scenery);
        if (leftovers.Count > 0)
        {
            // What belongs to the symbols of one spin goes with the next.
            SpinQuietly();
            leftovers = [.. leftovers.Intersect(Scenery.FindLasting(_session))];
        }
        string[] paths = [.. leftovers.Where(target => !IsKept(target)).Select(target => target.ToString())];
        long coins = CheckBooks();

        _machine.Enter(_name);
        if (CheckBooks() != coins)
        {
            throw new StepFailed("the next visit has changed the coins");
        }
        if (paths.Length > 0)
        {
            // What a new visit shows too, such as a lamp that stays lit, is the machine's state.
            var shown = Scenery.Count(_session);
            paths = [.. paths.Distinct()
                .Where(path => shown.GetValueOrDefault(path) <= _scenery.GetValueOrDefault(path))];
        }
        if (paths.Length > 0)
        {
            throw new StepFailed(
                $"left over: {string.Join(", ", paths.Take(3))}{(paths.Length > 3 ? " and more" : "")}");
        }
        if (_session.Complaints > _earlierComplaints)
        {
            throw new StepFailed(_session.GetComplaint(_earlierComplaints));
        }
    }

    /// <summary>The first level from this one on whose next one takes a bet away that suits the outcome.</summary>
    private (int Level, long Bet) FindLeavingBet(int level)
    {
        var rules = _session.Machines.Find(_name)!;
        for (; level < HighestLevel; level++)
        {
            long[] leaving = [.. rules.BetsAt(level).Except(rules.BetsAt(level + 1)).Where(bet => bet >= _wish.LeastBet)];
            if (leaving.Length > 0)
            {
                return (level, leaving[0]);
            }
        }
        throw new StepFailed($"no level takes a bet of {_wish.LeastBet:N0} or more away");
    }

    /// <summary>The lowest bet; or for a play at that one, and with every other seed, the highest.</summary>
    private long FindOtherBet()
    {
        long[] bets =
        [
            .. ThemeSession.Instance.TotalBetsList
                .Where(bet => bet != _bet && bet * SpinsAtOtherBet <= UserData.user.Coins),
        ];
        return _session.Options.Seed % 2 == 0 ? bets.Max() : bets.Min();
    }

    /// <summary>
    /// The player has chosen another bet elsewhere. What he had won comes first, and is still celebrated by the bet that
    /// won it. Then the same outcome comes at the other bet, before he goes back to the first.
    /// </summary>
    private void PlayAtOtherBet()
    {
        _machine.WaitForLobby();
        Settings.SetString(TotalBet.GetKey(), _otherBet.ToString(CultureInfo.InvariantCulture));
        _session.FramePassed += CheckBetOfSeries;
        EnterAgain();
        _session.FramePassed -= CheckBetOfSeries;
        CheckBooks();

        _machine.ChooseBet(_otherBet);
        if (_wish.LeastBet <= _otherBet && CanComeAgain)
        {
            Reach();
            PlayOut();
        }
        else
        {
            SpinQuietly();
        }
        CheckBooks();
        _machine.ChooseBet(_bet);
        _machine.Rest(Machine.LongestPlay);
    }

    private void CheckBetOfSeries()
    {
        var game = ThemeSession.Instance;
        if (game.IsInRespin() && game.TotalBets == _otherBet)
        {
            throw new StepFailed($"a series that was won at {_bet:N0} goes on at {_otherBet:N0}");
        }
    }

    private static bool IsForTheStart(string command) =>
        command.Split(' ', StringSplitOptions.RemoveEmptyEntries) is [_, "setting" or "clock", ..];

    private static void Run(Script script, IEnumerable<string> lines)
    {
        foreach (string line in lines)
        {
            script.Run(line);
        }
    }

    private bool IsKept(GameObject? target) => target is not null && (_guide.Keeps(target) || IsKept(target.Parent));

    private void SpinQuietly(bool hearsMusic = false)
    {
        if (_quietOutcome is not null)
        {
            Server.SetNextOutcome(_quietOutcome, machine: _name);
        }
        _machine.Spin();
        if (hearsMusic)
        {
            CheckMusic();
        }
        _machine.Rest(Machine.LongestPlay);
        if (Server.GetWish() is { State: WishState.Failed } wish)
        {
            throw new StepFailed($"no quiet spin (see {nameof(MachineTour)}.QuietOutcome): {wish.Failure}");
        }
    }

    /// <summary>What was shown before may have lowered the music, which must be back by now.</summary>
    private void CheckMusic()
    {
        _session.Run(1);
        if (RovavMusicPlayer.Instance?.GetAudioSource() is not { IsHeard: true })
        {
            throw new StepFailed("no music can be heard a second into the next spin");
        }
    }

    /// <summary>In the lobby, since a machine reads its settings on entry and writes them on leaving.</summary>
    private void StoreSettings()
    {
        long bet = ThemeSession.Instance.TotalBets;
        _machine.Leave();
        foreach (var (key, value) in _wish.Settings)
        {
            string text = Convert.ToString(value, CultureInfo.InvariantCulture)!;
            if (value is float or double)
            {
                Settings.SetFloat(Fill(key), Convert.ToSingle(value, CultureInfo.InvariantCulture));
            }
            else
            {
                Setter.Store(Fill(key), Fill(text), isText: value is string);
            }
        }
        _machine.Enter(_name);
        _machine.ChooseBet(bet);

        string Fill(string text) => text.Replace("{bet}", $"{bet}").Replace("{user}", $"{UserData.user.Id}");
    }

    private long CheckBooks()
    {
        long coins = Coins.Check(_session);
        long owed = Server.GetOwed(_name);
        return owed == 0
            ? coins
            : throw new StepFailed($"the machine rests, but the server still owes {owed:N0} coins");
    }
}
