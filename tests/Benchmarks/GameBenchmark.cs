using System.Diagnostics;
using Rovav.Engine;
using Rovav.Game;
using Rovav.Play;
using VELKModel;
using VELKRovav;

namespace Rovav.Benchmarks;

/// <summary>The real game: started, a machine entered and spun, with every frame drawn as the window would.</summary>
internal static class GameBenchmark
{
    private const string MachineName = "VederErud";
    private const string Celebration = "bigwin_pop_v2";
    private const int Spins = 8;
    private const int SimulatedSpins = 20;
    private const double LongestWait = 60;
    private const double LobbySeconds = 4;

    public static IEnumerable<(string Name, double Value)> Measure(Session session, Task server, Offscreen screen)
    {
        var frames = new FrameMeter(screen);
        session.PassFrame = frames.Pass;
        session.ShowLogo();
        while (!server.IsCompleted)
        {
            frames.Pass();
        }
        session.Start();
        GameProgram.PrepareLobby();

        Wait(session, () => Scenes.CurrentName == SceneNames.Lobby && ThemeManager.GetInstance().GetThemeByName(MachineName) is not null);
        yield return ("lobby_seconds", (DateTime.Now - Process.GetCurrentProcess().StartTime).TotalSeconds);
        yield return ("start_ms_longest", frames.Milliseconds(1));

        session.Run(LobbySeconds);
        frames.Clear();
        session.Run(LobbySeconds);
        yield return ("lobby_ms_median", frames.Milliseconds(.5));
        yield return ("lobby_ms_p99", frames.Milliseconds(.99));

        double entered = Time.RealNow;
        ThemeManager.GetInstance().EnterTheme(MachineName, ThemeManager.EnterThemeType.LobbyButton);
        Wait(session, () => OpenMachine.IsAtRest);
        yield return ("machine_seconds", Time.RealNow - entered);

        var machine = new Machine(session);
        machine.Rest(LongestWait);
        Spin(session, machine);
        frames.Clear();
        for (int spin = 0; spin < Spins; spin++)
        {
            Spin(session, machine);
        }
        yield return ("frame_ms_median", frames.Milliseconds(.5));
        yield return ("frame_ms_p99", frames.Milliseconds(.99));
        yield return ("frame_alloc_bytes", frames.AllocatedBytes);

        session.Server!.SetNextOutcome("superwin");
        session.Press(ObjectFinder.GetPressable("Button_Spin").Pixel, .05);
        Wait(session, () => Scenes.Find(Celebration) is not null);
        frames.Clear();
        Wait(session, () => Scenes.Find(Celebration) is null);
        yield return ("celebration_ms_median", frames.Milliseconds(.5));
        yield return ("celebration_ms_p99", frames.Milliseconds(.99));
        machine.Rest(LongestWait);
        using var process = Process.GetCurrentProcess();
        yield return ("memory_mb", process.WorkingSet64 / 1e6);

        session.PassFrame = null;
        long start = Stopwatch.GetTimestamp();
        double simulated = Time.RealNow;
        for (int spin = 0; spin < SimulatedSpins; spin++)
        {
            Spin(session, machine);
        }
        yield return ("play_speed", (Time.RealNow - simulated) / Stopwatch.GetElapsedTime(start).TotalSeconds);
    }

    private static void Spin(Session session, Machine machine)
    {
        session.Press(ObjectFinder.GetPressable("Button_Spin").Pixel, .05);
        machine.Rest(LongestWait);
    }

    private static void Wait(Session session, Func<bool> condition)
    {
        if (!session.RunUntil(condition, LongestWait))
        {
            throw new InvalidOperationException($"The game stays in {Scenes.CurrentName}.");
        }
    }
}
