using System.Globalization;
using Rovav.Benchmarks;
using Rovav.Desktop;
using Rovav.Engine;
using Rovav.Play;

// As the program does: the game's start counts from the start of this process.
EarlyCompiler.Start();
var session = new Session(PlayOptions.Parse(["--seed", "1"]).Options);
var server = session.StartServerEarly();
using var screen = new Offscreen(Screen.Width, Screen.Height);
try
{
    Print(GameBenchmark.Measure(session, server, screen));
}
finally
{
    session.Dispose();
}
Print(DrawingBenchmark.Measure(screen));

static void Print(IEnumerable<(string Name, double Value)> figures)
{
    foreach (var (name, value) in figures)
    {
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{name}: {value:0.##}"));
    }
}
