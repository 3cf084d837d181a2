using Rovav.Engine;
using Rovav.Server.Machines;
using VELKModel;
using VELKRovav;

namespace Rovav.Play;

/// <summary>
/// The command "chaos": everything at once. Presses whatever a press would reach and the keys that the game knows, in
/// the lobby, on the machine and in the side games, while replies, connections and sessions get lost and the clock
/// jumps. Again and again it lets the game come to rest, where all must agree about the coins. It also ends the game as
/// a kill would, and goes on in a new process.
/// </summary>
internal sealed class ChaosPlay(Session session, string name)
{
    /// <summary>What the process is told that comes back after a kill.</summary>
    public const string ResumeCommand = "resume-chaos";

    private const int PressesBetweenRests = 40;

    /// <summary>After so many presses in the lobby he goes back to the machine.</summary>
    private const int PressesInLobby = 30;

    private const int PressesForAKill = 400;
    private const int PressesForAKey = 20;
    private const int LastActs = 40;

    /// <summary>Those at which the side games have something new.</summary>
    private static readonly int[] Levels = [12, 21, 33, 60];

    /// <summary>Pressed far more often than their number would let them be.</summary>
    private static readonly string[] SpinButtons =
        ["Button_Spin", "Button_Spin", "Button_Spin", "Button_FastStop", "Button_FastStop", "view_spin_btn", "Button_AutoStop"];

    /// <summary>What the side games' next draws may bring.</summary>
    private static readonly (string Name, string[] Values)[] Luck =
    [
        ("draw", ["hit", "chestcoins", "chestballs", "chestextra", "power", "powerchest", "second"]),
        ("drop", ["single", "pack", "top", "album"]),
        ("exchange", ["coins", "pack", "wild"]),
        ("topwin", ["small", "medium", "large", "cards", "vip", "boost"]),
        ("levelup", ["1", "2"]),
    ];

    /// <summary>The player travels, sets his clock, or lets the game wait for days.</summary>
    private static readonly int[] JumpHours = [-365 * 24, -20 * 24, -1, 1, 24, 24, 7 * 24, 365 * 24];

    /// <summary>His own, since what its player is told here would mislead him on the next machine.</summary>
    private readonly Machine _machine = new(session);

    private readonly int _seed = session.Options.Seed ?? 1;
    /// <summary>Else all machines would begin with the same walk through the lobby.</summary>
    private readonly Random _random = new(name.Aggregate(session.Options.Seed ?? 1, (hash, letter) => unchecked(hash * 31 + letter)));
    private readonly Dictionary<string, int> _presses = [];
    private readonly Queue<string> _acts = new();
    private readonly int _earlierComplaints = session.Complaints;
    private int _pressesInLobby;

    private static bool IsInMachine => OpenMachine.Reels is not null;

    /// <summary>
    /// Begins with a new player who has some of everything, or with one who has just come and is guided.
    /// </summary>
    public void Play(int presses)
    {
        var script = new Script(session);
        string[] lines = session.Options.HasGuide ? [] :
        [
            $"set level {Levels[_random.Next(Levels.Length)]}", "set coins 9000000000", "set balls 100", "set cards duplicates",
            "set wildcards 3", "set topspins 3", "set silver 0", "set gold 0", "set levelupbombs 10000",
        ];
        Tell(() =>
        {
            Array.ForEach(lines, script.Run);
            PlayOn(presses);
        });
    }

    public void Resume(int presses) => Tell(() => PlayOn(presses));

    private void PlayOn(int presses)
    {
        // Where a reply was lost, a task, a gift or the day's bonus may be claimed too early or twice. The server pays
        // it once.
        session.Refusals.AddRange(
        [
            "no more videos today", "\"cmd\":\"mission_normal_task_finished\"", "\"cmd\":\"mission_super_task_finished\"",
            "\"cmd\":\"collect_level_up_bombs\"", "Cmd: collect_level_up_bombs", "was already collected today",
            // The clock has jumped past the end of a season while its board was open.
            "This card is out of date.",
            // A long press has offered auto spins in place of the wished spin, and the bet is lower by now.
            " needs a bet of ",
        ]);
        _machine.WaitForLobby();
        _machine.Player.Guide = new PatientTour();
        _pressesInLobby = _random.Next(PressesInLobby);
        _machine.Player.Pressing += target => Note($"answer {target}");
        for (int press = 1; press <= presses; press++)
        {
            if (_random.Next(PressesForAKill) == 0)
            {
                ComeBackAfterKill(presses - press);
                return;
            }
            Act();
            CheckComplaints();
            if (press % PressesBetweenRests == 0)
            {
                Rest();
            }
        }
        Rest();
    }

    private void Act()
    {
        _pressesInLobby = IsInMachine ? 0 : _pressesInLobby + 1;
        if (_pressesInLobby > PressesInLobby)
        {
            EnterMachine();
            return;
        }
        Disturb();
        if (_random.Next(PressesForAKey) == 0)
        {
            var key = _random.Next(3) == 0 ? Key.Enter : Key.Escape;
            Note($"(key {key})");
            session.PressKey(key);
        }
        else if (IsInMachine && _random.Next(2) == 0)
        {
            PressSpin();
        }
        else
        {
            PressAnything();
        }
        session.Run(Session.FrameSeconds + _random.NextDouble() * (_random.Next(8) == 0 ? 4 : .6));
    }

    private void PressSpin()
    {
        string button = SpinButtons[_random.Next(SpinButtons.Length)];
        if (Machine.Reach(button) is { } pixel)
        {
            if (button == "Button_Spin" && OpenMachine.IsAtRest && _random.Next(4) == 0)
            {
                Wish();
            }
            Note(button);
            session.Press(pixel, _random.Next(12) == 0 ? 1.2 : .05);
        }
    }

    /// <summary>Whatever can be pressed, except for the button that ends the game for good.</summary>
    private static IEnumerable<(GameObject Target, string Path)> FindOffers() => Player.FindAllPressable()
        .Where(target => target.Name != "leave_btn").Select(target => (target, target.ToString()));

    /// <summary>The seldomer something was pressed, the sooner it is.</summary>
    private void PressAnything()
    {
        var offers = FindOffers().ToList();
        if (offers.Count == 0)
        {
            return;
        }
        var (chosen, path) = offers.MaxBy(offer => _random.NextDouble() / (1 + _presses.GetValueOrDefault(offer.Path)));
        _presses[path] = _presses.GetValueOrDefault(path) + 1;
        Note(path);
        session.Press(ObjectFinder.Aim(chosen)!.Value, _random.Next(20) == 0 ? 1.2 : .05);
    }

    private void Disturb()
    {
        var server = session.LocalServer;
        switch (_random.Next(200))
        {
            case < 4:
                Note("(lose a reply)");
                server.LoseReplies(1);
                break;
            case < 5:
                Note("(lose the connection)");
                session.HangUp();
                break;
            case < 6:
                Note("(forget the session)");
                session.ForgetSession();
                break;
            case < 8:
                int hours = JumpHours[_random.Next(JumpHours.Length)];
                Note($"(the clock jumps by {hours} hours)");
                session.Clock += TimeSpan.FromHours(hours);
                break;
            case < 16:
                var (luck, values) = Luck[_random.Next(Luck.Length)];
                string value = values[_random.Next(values.Length)];
                Note($"(set {luck} {value})");
                server.SetSideGame(luck, value);
                break;
        }
    }

    /// <summary>One of the outcomes that need no preparation.</summary>
    private void Wish()
    {
        string open = ThemeManager.current_theme?.Name ?? name;
        long bet = ThemeSession.Instance.TotalBets;
        Wish[] wishes =
        [
            .. session.Machines.Find(open)?.Wishes.Where(wish => wish is { After: null, Action: null, Prepare: null, Settings.Count: 0 }
                && wish.LeastBet <= bet && wish.LeastLevel <= UserData.user.Level) ?? [],
        ];
        if (wishes.Length > 0)
        {
            string wish = wishes[_random.Next(wishes.Length)].Name;
            Note($"(set outcome {wish})");
            session.LocalServer.SetNextOutcome(wish, machine: open);
        }
    }

    private void EnterMachine()
    {
        if (RestInLobby())
        {
            string open = ChooseMachine();
            Note($"(enter {open})");
            _machine.Enter(open);
        }
        _pressesInLobby = 0;
    }

    /// <summary>The wanted machine, or another while a new player can't go there yet.</summary>
    private string ChooseMachine()
    {
        string[] open =
        [
            .. Scenes.Find(Machine.LobbyList)!.Children.Where(icon => icon.IsVisible).Select(icon => icon.Name)
                .Where(icon => ThemeManager.GetInstance().GetThemeByName(icon)?.UnlockLevel <= UserData.user.Level),
        ];
        return Scenes.FindComponent<GuideMask>() is not null
            ? Scenes.Find(Machine.LobbyList)!.Children.First(icon => ObjectFinder.FindPressPoint(icon) is not null).Name
            : open.Contains(name) ? name : open[_random.Next(open.Length)];
    }

    /// <summary>Lets all be shown and answered, and compares the books.</summary>
    private void Rest()
    {
        Note("(rest)");
        session.LocalServer.LoseReplies(0);
        ComeToRest();
        if (CountOwed() > 0)
        {
            // A series whose reply came when he had left the machine is paid beside the next spin.
            Note("(spin for what is owed)");
            _machine.Spin();
            ComeToRest();
        }
        if (CountOwed() is > 0 and var owed)
        {
            throw new StepFailed($"the machine rests, but the server still owes {owed:N0} coins");
        }
        CheckComplaints();
    }

    private long CountOwed() => IsInMachine && ThemeManager.current_theme?.Name is { } open
        ? session.LocalServer.GetOwed(open)
        : 0;

    private void ComeToRest()
    {
        do
        {
            if (IsInMachine)
            {
                _machine.Rest(Machine.LongestPlay, EndAutoSpins);
            }
        }
        while (!IsInMachine && !RestInLobby());
        Coins.Check(session);
    }

    /// <returns>Whether he has left the machine.</returns>
    private bool EndAutoSpins()
    {
        foreach (string button in (string[])["Button_AutoStop", "auto_times_panel"])
        {
            if (Machine.Reach(button) is { } pixel)
            {
                session.Press(pixel, .05);
                break;
            }
        }
        return !IsInMachine;
    }

    /// <summary>Closes whatever covers the lobby's machines. False when that has led into one.</summary>
    private bool RestInLobby()
    {
        const double patience = 300;
        double end = Time.RealNow + patience;
        var pressed = new Dictionary<string, int>();
        for (int calm = 0; calm < 3; session.Run(1))
        {
            if (IsInMachine)
            {
                return false;
            }
            if (IsLobbyFree())
            {
                calm++;
                continue;
            }
            calm = 0;
            if (Time.RealNow > end)
            {
                throw new StepFailed($"the lobby stays covered; {Machine.DescribeState()}");
            }
            var (target, path) = FindOffers()
                .OrderBy(offer => pressed.GetValueOrDefault(offer.Path) - (Player.LeadsBack(offer.Target) ? 3 : 0))
                .ThenBy(_ => _random.Next())
                .FirstOrDefault();
            if (target is not null)
            {
                pressed[path] = pressed.GetValueOrDefault(path) + 1;
                Note($"answer {path}");
                session.Press(ObjectFinder.Aim(target)!.Value, .05);
            }
        }
        return true;
    }

    private static bool IsLobbyFree() =>
        Scenes.Find(Machine.LobbyList)?.Children.Any(icon => icon.IsVisible && ObjectFinder.FindPressPoint(icon) is not null) == true;

    private void CheckComplaints()
    {
        if (session.Complaints > _earlierComplaints)
        {
            throw new StepFailed(session.GetComplaint(_earlierComplaints));
        }
    }

    private void ComeBackAfterKill(int presses)
    {
        int hours = _random.Next(2) == 0 ? 0 : JumpHours[_random.Next(JumpHours.Length)];
        Note($"(kill, and come back {hours} hours later)");
        string folder = Directory.CreateTempSubdirectory("killed-").FullName;
        try
        {
            // Each return comes an hour later by itself.
            session.CopyData(folder, TimeSpan.FromHours(hours < 0 ? hours - 1 : hours));
            string[] arguments =
                [.. session.Options.Arguments, "--seed", $"{_seed + 1000}", "--data", folder, $"{ResumeCommand} {name} {presses}"];
            var process = Task.Run(() => PlayProcess.Run(arguments)).GetAwaiter().GetResult();
            Console.WriteLine(process.Output);
            if (!process.HasPassed)
            {
                throw new StepFailed("after a kill");
            }
        }
        finally
        {
            Directory.Delete(folder, recursive: true);
        }
    }

    private void Note(string act)
    {
        _acts.Enqueue($"{Time.RealNow,9:0.00}  {act}");
        if (_acts.Count > LastActs)
        {
            _acts.Dequeue();
        }
    }

    /// <summary>Says what led to a failure.</summary>
    private void Tell(Action play)
    {
        try
        {
            play();
        }
        catch (Exception)
        {
            Console.WriteLine($"seed {_seed}, {name}; the last acts:\n{string.Join('\n', _acts)}");
            throw;
        }
    }
}
