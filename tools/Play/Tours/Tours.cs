using Rovav.Engine;
using Rovav.Server.Machines;
using VELKRovav;

namespace Rovav.Play;

/// <summary>
/// The command "tour": plays outcomes of one machine, each with a new player, and prints a line for each.
/// </summary>
/// <param name="commands">What each new player is prepared with.</param>
internal sealed class Tours(Session session, string machine, IReadOnlyList<string> commands)
{
    /// <summary>What the process is told that comes back after a kill.</summary>
    public const string ResumeCommand = "resume-tour";

    /// <summary>What the process is told in which another account plays on the same device meanwhile.</summary>
    public const string VisitCommand = "visit-tour";

    private const string Each = "each";

    /// <summary>The stored setting by which the server knows a guest.</summary>
    private const string DeviceKey = "device_id";

    private readonly Server.Machines.Machine _rules = session.Machines.Find(machine)
        ?? throw new StepFailed($"the server has no such machine, only {string.Join(", ", session.Machines.Names)}");

    private int Seed => session.Options.Seed ?? 1;

    /// <param name="outcomes">One, several with commas between them, or each.</param>
    public void Play(string? outcomes, string? sheet)
    {
        Wish[] wishes = outcomes is null or Each ? [.. _rules.Wishes] : [.. outcomes.Split(',').Select(Find)];
        var failures = new List<string>();
        foreach (var wish in wishes)
        {
            string? file = sheet is null ? null
                : Path.ChangeExtension(sheet, null) + (wishes.Length > 1 ? $"-{wish.Name}.png" : ".png");
            try
            {
                Console.WriteLine($"ok      {_rules.Name} {wish.Name}: {Play(wish, file)}");
            }
            catch (StepFailed failure) when (wishes.Length > 1)
            {
                Console.WriteLine($"FAILED  {_rules.Name} {wish.Name}: {failure.Message}");
                failures.Add(wish.Name);
            }
        }
        if (failures.Count > 0)
        {
            throw new StepFailed($"{string.Join(", ", failures)} failed");
        }
    }

    public void Resume(string outcome)
    {
        session.Start();
        var tour = new Tour(session, _rules.Name, Find(outcome));
        tour.Resume();
        tour.Check();
    }

    public void Visit(string outcome)
    {
        session.Start();
        string? owner = Settings.GetString(DeviceKey);
        Settings.SetString(DeviceKey, "visitor");
        var tour = new Tour(session, _rules.Name, Find(outcome));
        tour.Prepare([]);
        tour.Reach();
        tour.PlayOut();
        tour.Check();
        Settings.SetString(DeviceKey, owner ?? throw new StepFailed("the device had no account"));
    }

    private Wish Find(string outcome) => _rules.Wishes.FirstOrDefault(wish => wish.Name == outcome)
        ?? throw new StepFailed(
            $"there is no outcome {outcome}, only {string.Join(", ", _rules.Wishes.Select(wish => wish.Name))}");

    private Tour Begin(Wish wish)
    {
        session.StartAnew(Seed);
        var tour = new Tour(session, _rules.Name, wish);
        tour.Prepare(commands);
        return tour;
    }

    /// <returns>What has happened, in a few words.</returns>
    private string Play(Wish wish, string? sheet)
    {
        var tour = Begin(wish);
        var answers = new LostAnswer();
        answers.Watch(session.LocalServer);
        long before = session.LocalServer.GetCoins();
        long bet = ThemeSession.Instance.TotalBets;
        var pressed = new List<string>();
        tour.Player.Pressing += target => pressed.Add(target.Name);
        double seconds;
        using (sheet is null ? null : new SheetWatcher(session, tour.Player, sheet))
        {
            tour.Reach();
            double reached = Time.RealNow;
            tour.PlayOut();
            seconds = Time.RealNow - reached;
        }
        string report = $"{seconds:0} s, bet {bet:N0}, coins {session.LocalServer.GetCoins() - before:+#,0;-#,0}";
        if (pressed.Count > 0)
        {
            report += ", pressed " + string.Join(' ', pressed.Distinct());
        }
        int requests = answers.Requests;
        tour.PlayAgain();
        tour.Check();
        if (session.Options.HasAutoRuns)
        {
            Begin(wish).PlayInAutoRun(run => run.PlayPast());
            Begin(wish).PlayInAutoRun(run => run.EndAtOnce());
        }
        if (session.Options.Interrupts)
        {
            report += $"; {Interrupt(wish, seconds)}";
        }
        return session.Options.LosesAnswers && requests > 0 ? $"{report}; {Lose(wish, requests)}" : report;
    }

    /// <summary>
    /// The same seed gives the same play again, so its requests are known now. Each has two seeds, one for either way of
    /// losing its answer.
    /// </summary>
    private string Lose(Wish wish, int requests)
    {
        var answer = new LostAnswer(Seed / 2 % requests);
        bool isKilled = Seed % 2 == 0;
        string folder = Directory.CreateTempSubdirectory("killed-").FullName;
        try
        {
            var tour = Begin(wish);
            answer.Watch(session.LocalServer);
            tour.Reach(() => isKilled && answer.Name is not null);
            if (isKilled)
            {
                tour.PlayUntil(() => answer.Name is not null);
                tour.Drop(folder);
                ComeBack(wish, folder);
                return $"killed before the answer to {answer.Name}";
            }
            tour.PlayOut();
            // The machine may have gone on without it, but its coins are still to come.
            session.RunUntil(() => answer.IsOver, Machine.LongestPlay);
            tour.PlayFor(VELKNet.Settings.REQUEST_TIMEOUT + 1);
            tour.Check();
            return $"the answer to {answer.Name} came late";
        }
        catch (StepFailed failure)
        {
            throw new StepFailed(
                $"{(isKilled ? "killed before" : "without")} the answer to {answer.Name}: {failure.Message}");
        }
        finally
        {
            Directory.Delete(folder, recursive: true);
        }
    }

    /// <summary>The same seed gives the same play again, so its length is known now.</summary>
    private string Interrupt(Wish wish, double seconds)
    {
        var random =
            new Random((_rules.Name + wish.Name).Aggregate(Seed, (hash, letter) => unchecked(hash * 31 + letter)));
        double moment = random.NextDouble() * Math.Max(0, seconds - 1);
        bool wantsToLeave = random.Next(2) == 0;
        string what = "played again";
        string folder = Directory.CreateTempSubdirectory("killed-").FullName;
        string data = folder;
        try
        {
            var tour = Begin(wish);
            tour.Reach();
            tour.PlayFor(moment);
            tour.Drop(folder);
            double dropped = Time.RealNow;
            if (wantsToLeave && tour.TryLeave())
            {
                what = $"left after {moment + Time.RealNow - dropped:0.0} s";
                if (!session.Options.ChangesAccount)
                {
                    tour.Return();
                    tour.Check();
                    return what;
                }
                data = Path.Combine(folder, "left");
                tour.Drop(data);
            }
            else
            {
                what = $"killed after {moment:0.0} s";
            }
            ComeBack(wish, data);
            return what;
        }
        catch (StepFailed failure)
        {
            throw new StepFailed($"{what}: {failure.Message}");
        }
        finally
        {
            Directory.Delete(folder, recursive: true);
        }
    }

    /// <summary>After a kill, perhaps with another player on the same device in between.</summary>
    private void ComeBack(Wish wish, string folder)
    {
        if (session.Options.ChangesAccount)
        {
            RunOn(folder, VisitCommand, wish);
        }
        RunOn(folder, ResumeCommand, wish);
    }

    /// <summary>In a new process, which knows nothing but what is on the disk.</summary>
    private void RunOn(string folder, string command, Wish wish)
    {
        string[] arguments =
        [
            .. session.Options.Arguments, "--seed", $"{Seed + 1}", "--data", folder,
            $"{command} {_rules.Name} {wish.Name}",
        ];
        var process = Task.Run(() => PlayProcess.Run(arguments)).GetAwaiter().GetResult();
        string[] lines = process.Output.Split('\n', StringSplitOptions.RemoveEmptyEntries);
        foreach (string line in process.HasPassed ? lines : lines.SkipLast(1))
        {
            Console.WriteLine(line);
        }
        if (!process.HasPassed)
        {
            throw new StepFailed((command == VisitCommand ? "another account: " : "")
                + lines.LastOrDefault("the game has crashed").Replace(arguments[^1] + ": ", ""));
        }
    }
}
