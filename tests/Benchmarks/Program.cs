/*
 * Runs the benchmarks that the arguments choose and prints one line per result. The size alone
 * needs no game; anything else starts a session with a fixed seed and an offscreen screen, and
 * MeasureGame or MeasureScript collects the figures. The session is disposed before the drawing
 * benchmark runs, whose plain figure then serves as the yardstick for the frame times. A
 * StepFailed during the session's measurements ends the run with exit code 1 and prints no
 * results.
 */
using System.CommandLine;
using Rovav.Benchmarks;
using Rovav.Desktop;
using Rovav.Engine;
using Rovav.Play;
using Rovav.Server.Machines;

var syntax = new RootCommand("Measures the game's speed. Without arguments all, with the worst machine for each figure.")
{
    new Argument<string[]>("WHAT")
    {
        Arity = ArgumentArity.ZeroOrMore,
        Description = """
            MACHINE [OUTCOME ...]: only that machine; "each" stands for all its outcomes
            FILE.play: the frames of a script
            lobby: the way there and the lobby itself
            memory: a visit to all machines
            size: the folder that a player gets, which it publishes first
            """,
    },
}.Parse(args);
// Only help, the version and syntax errors bring an action, since none is set on the command;
// Invoke prints them and gives the exit code.
if (syntax.Action is not null)
{
    return syntax.Invoke();
}

if (args is ["size"])
{
    Console.WriteLine(SizeBenchmark.MeasurePublished());
    return 0;
}

// As the program does: the game's start counts from the start of this process.
EarlyCompiler.Start();
// A script counts only as the sole argument; its own options follow the seed in the list.
string? script = args is [var file] && file.EndsWith(".play", StringComparison.Ordinal) ? file : null;
var session =
    new Session(PlayOptions.Parse(["--seed", "1", .. script is null ? [] : Script.ReadOptions(script)]).Options);
// The server starts while the screen is set up; GameBenchmark.Start passes frames until this task
// is done.
var server = session.StartServerEarly();
var (width, height) = (Screen.Width, Screen.Height);
using var screen = new Offscreen(width, height);
var frames = new FrameMeter(session, screen);
var game = new GameBenchmark(session, frames);
List<Result> results;
try
{
    results = script is null ? MeasureGame() : MeasureScript(script);
}
catch (StepFailed failure)
{
    Console.Error.WriteLine(failure.Message);
    return 1;
}
finally
{
    session.Dispose();
}
// Play may have turned the screen, so the first size is restored before drawing is measured.
Screen.Resize(width, height);
results.AddRange(DrawingBenchmark.Measure(screen).Select(figure => new Result(figure.Name, figure.Value)));
double plain = results.Single(result => result.Name == "plain_drawing_ms").Value;
foreach (var result in results)
{
    // The second underscore matters: "frame_ms_p99" matches and "plain_drawing_ms" doesn't. With
    // plain drawing at 4 ms, a median of 6 is noted as 1.5 x.
    Console.WriteLine(result.Name.Contains("_ms_", StringComparison.Ordinal)
        ? result with { Note = $"({result.Value / plain:0.0} x plain drawing) {result.Note}" }
        : result);
}
return 0;

List<Result> MeasureGame()
{
    var start = game.Start(server);
    // This and "memory" must be tested before the pattern below, which would take them for names
    // of machines.
    if (args is ["lobby"])
    {
        return [.. start, .. game.MeasureLobby()];
    }
    if (args is ["memory"])
    {
        return new MemoryBenchmark(session, frames).Measure();
    }
    // Only an empty list fails this pattern, so the block is the run without arguments.
    if (args is not [var machine, .. var outcomes])
    {
        // The elements below are evaluated in order: the simulation plays in the machine that the
        // celebration leaves open, and the gain in data is read after both.
        double data = SizeBenchmark.MegabytesOf(session.DataFolder);
        return [.. start, .. game.MeasureLobby(), .. MeasureMachines(), .. game.MeasureCelebration(),
            game.MeasureSimulation(), new("data_mb_gained", SizeBenchmark.MegabytesOf(session.DataFolder) - data),
            SizeBenchmark.MeasurePublished()];
    }
    // Nobody chooses a machine in the lobby's first moment.
    session.Run(2);
    var benchmark = new MachineBenchmark(session, frames, machine);
    return benchmark.Measure(outcomes is ["each"] ? benchmark.Outcomes : outcomes, tellsSlowest: true);
}

// The longest frame is usually the one that opens a screen.
List<Result> MeasureScript(string path)
{
    (session.PassFrame, frames.Step) = (frames.Pass, Session.FrameSeconds);
    // The game's start and the way into a scene have figures of their own, and in a short script their frames alone
    // would make the 99th percentile.
    const int settlingFrames = 60;
    var (scene, inScene, isStarted) = ("", 0, false);
    // The right side still sees the previous scene, so a change of scene sets the count back to 0.
    // With 60 settling frames, the 62nd call in a scene is the first to return true, provided that
    // the lobby has been seen once.
    frames.Clear(() =>
    {
        (scene, inScene) = (Scenes.CurrentName, Scenes.CurrentName == scene ? inScene + 1 : 0);
        isStarted |= scene == SceneNames.Lobby;
        return isStarted && inScene > settlingFrames;
    });
    var slowestPanel = new Result("panel_seconds_longest", 0);
    PanelHost.Appeared += (panel, seconds) =>
    {
        if (seconds > slowestPanel.Value)
        {
            slowestPanel = slowestPanel with { Value = seconds, Note = panel.Name };
        }
    };
    new Script(session).Run($"play \"{path}\"");
    Console.Error.WriteLine(string.Join('\n', frames.DescribeSlowest(20)));
    return
    [
        new("frame_ms_median", frames.Milliseconds(.5)), new("frame_ms_p99", frames.Milliseconds(.99)),
        new("frame_ms_longest", frames.Milliseconds(1)), new("frame_alloc_bytes_median", frames.MedianAllocatedBytes),
        slowestPanel,
    ];
}

// Each machine's own figures are printed as they come, since a visit to all takes minutes.
List<Result> MeasureMachines()
{
    var all = new List<Result>();
    foreach (string name in new MachineCatalogue().Names)
    {
        var benchmark = new MachineBenchmark(session, frames, name);
        // Only the first outcome is played as a feature, to keep the round short.
        var own = benchmark.Measure(benchmark.Outcomes.Take(1), tellsSlowest: false);
        Console.Error.WriteLine($"{name,-20} {string.Join("  ", own.Select(result => result with { Note = "" }))}");
        all.AddRange(own);
    }
    // For each figure the highest value wins, as more is worse in all of them: 9 ms on one machine
    // and 14 on another leave 14, with that machine in the note.
    return [.. all.GroupBy(result => result.Name).Select(figure => figure.MaxBy(result => result.Value)!)];
}
