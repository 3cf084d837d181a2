using Rovav.Engine;
using Rovav.Play;
using Rovav.Server.Machines;
using VELKRovav;
using Machine = Rovav.Play.Machine;

namespace Rovav.Benchmarks;

/// <summary>One machine: entered from the lobby, spun, and played through a feature.</summary>
internal sealed class MachineBenchmark(Session session, FrameMeter frames, string name)
{
    private const int Spins = 3;

    /// <summary>
    /// A feature takes up to three minutes, so only every fourth frame of it is drawn. The few that open a panel then
    /// weigh four times as much in the 99th percentile.
    /// </summary>
    private const double HurriedStep = 4 * Session.FrameSeconds;

    private readonly Machine _machine = new(session);
    private readonly IEnumerable<Wish> _wishes = (session.Machines.Find(name)
        ?? throw new StepFailed($"there is no machine {name}")).Wishes;

    /// <summary>All that the machine can show.</summary>
    public IEnumerable<string> Outcomes => _wishes.Select(wish => wish.Name);

    /// <param name="features">Those of the machine's outcomes that are played and measured as well.</param>
    /// <param name="tellsSlowest">Prints the slowest frames of each, and what took their time.</param>
    public List<Result> Measure(IEnumerable<string> features, bool tellsSlowest)
    {
        List<Result> results = [new("machine_seconds", Enter(), name)];

        // The first spin compiles code, which no later one waits for.
        frames.Step = HurriedStep;
        Spin("none");
        frames.Step = Session.FrameSeconds;
        frames.Clear(() => OpenMachine.Reels?.Status != SpinState.STATUS_IDLE);
        for (int spin = 0; spin < Spins; spin++)
        {
            Spin(spin % 2 == 0 ? "none" : "win");
        }
        results.Add(new("frame_ms_median", frames.Milliseconds(.5), name));
        results.Add(new("frame_ms_p99", frames.Milliseconds(.99), name));
        results.Add(new("frame_alloc_bytes", frames.AllocatedBytes, name));
        results.Add(new("frame_alloc_bytes_median", frames.MedianAllocatedBytes, name));
        TellSlowest("spins");
        foreach (string feature in features)
        {
            results.Add(MeasureFeature(feature));
            TellSlowest(feature);
        }
        frames.Clear();
        _machine.Leave();
        return results;

        void TellSlowest(string what)
        {
            if (tellsSlowest)
            {
                Console.Error.WriteLine($"{name} {what}:\n{string.Join('\n', frames.DescribeSlowest(10))}");
            }
        }
    }

    private Result MeasureFeature(string feature)
    {
        var wish = _wishes.FirstOrDefault(wish => wish.Name == feature)
            ?? throw new StepFailed($"{name} has no outcome {feature}");
        frames.Step = HurriedStep;
        _machine.ChooseBet(Math.Max(wish.LeastBet, ThemeSession.Instance.TotalBets));
        _machine.Player.Guide = MachineTour.For(name, wish.Name);
        frames.Clear();
        Spin(wish.Name);
        return new("feature_ms_p99", frames.Milliseconds(.99), $"{name} {wish.Name}");
    }

    /// <returns>Real seconds from the loading screen, when the machine is on the disk, until it can be
    /// played.</returns>
    private double Enter()
    {
        double? began = null;
        double? opened = null;
        frames.Step = null;
        frames.Clear();
        session.FramePassed += Watch;
        _machine.Enter(name);
        session.FramePassed -= Watch;
        return opened!.Value - began!.Value;

        void Watch()
        {
            began ??= Scenes.CurrentName == SceneNames.Lobby ? null : Time.RealNow;
            opened ??= OpenMachine.IsAtRest ? Time.RealNow : null;
        }
    }

    private void Spin(string outcome)
    {
        if (_wishes.Any(wish => wish.Name == outcome))
        {
            session.LocalServer.SetNextOutcome(outcome);
        }
        _machine.Spin();
        _machine.Rest(Machine.LongestPlay);
    }
}
