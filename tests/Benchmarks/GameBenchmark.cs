using System.Diagnostics;
using Rovav.Engine;
using Rovav.Game;
using Rovav.Play;
using VELKModel;

namespace Rovav.Benchmarks;

/// <summary>The real game: its start, the lobby, and what all machines share.</summary>
internal sealed class GameBenchmark(Session session, FrameMeter frames)
{
    /// <summary>Any machine would do for the celebration and the simulated play.</summary>
    private const string MachineName = "VederErud";

    private const string Celebration = "bigwin_pop_v2";
    private const int SimulatedSpins = 20;
    private const double LongestWait = 60;
    private const double LobbySeconds = 4;

    private readonly Machine _machine = new(session);

    /// <summary>As the desktop program starts; then the player gets what every outcome needs.</summary>
    public List<Result> Start(Task server)
    {
        session.PassFrame = frames.Pass;
        session.ShowLogo();
        while (!server.IsCompleted)
        {
            frames.Pass();
        }
        session.Start();
        GameProgram.PrepareLobby();
        Wait(() => Scenes.CurrentName == SceneNames.Lobby
            && ThemeManager.GetInstance().GetThemeByName(MachineName) is not null);
        List<Result> results =
        [
            new("lobby_seconds", (DateTime.Now - Process.GetCurrentProcess().StartTime).TotalSeconds),
            new("start_ms_longest", frames.Milliseconds(1)),
        ];
        var script = new Script(session);
        script.Run("set level 101");
        script.Run("set coins 10000000000");
        return results;
    }

    /// <summary>
    /// Frame upon frame, as the machines and plain drawing are measured: after a rest each takes a quarter longer.
    /// </summary>
    public List<Result> MeasureLobby()
    {
        session.Run(LobbySeconds);
        frames.Step = Session.FrameSeconds;
        session.Run(LobbySeconds);
        frames.Clear();
        session.Run(LobbySeconds);
        frames.Step = null;
        return [new("lobby_ms_median", frames.Milliseconds(.5)), new("lobby_ms_p99", frames.Milliseconds(.99))];
    }

    public List<Result> MeasureCelebration()
    {
        frames.Step = Session.FrameSeconds;
        _machine.Enter(MachineName);
        session.LocalServer.SetNextOutcome("superwin");
        _machine.Spin();
        Wait(() => Scenes.Find(Celebration) is not null);
        frames.Clear();
        Wait(() => Scenes.Find(Celebration) is null);
        List<Result> results =
        [
            new("celebration_ms_median", frames.Milliseconds(.5)), new("celebration_ms_p99", frames.Milliseconds(.99)),
        ];
        _machine.Rest(LongestWait);
        using var process = Process.GetCurrentProcess();
        return [.. results, new("memory_mb", process.WorkingSet64 / 1e6)];
    }

    /// <summary>In the machine that is open, with nothing drawn.</summary>
    public Result MeasureSimulation()
    {
        session.PassFrame = null;
        long start = Stopwatch.GetTimestamp();
        double simulated = Time.RealNow;
        for (int spin = 0; spin < SimulatedSpins; spin++)
        {
            _machine.Spin();
            _machine.Rest(Machine.LongestPlay);
        }
        return new("play_speed", (Time.RealNow - simulated) / Stopwatch.GetElapsedTime(start).TotalSeconds);
    }

    private void Wait(Func<bool> condition)
    {
        if (!session.RunUntil(condition, LongestWait))
        {
            throw new StepFailed($"the game stays in {Scenes.CurrentName}");
        }
    }
}
