using System.Globalization;
using Rovav.Benchmarks;
using Rovav.Engine;

// The game comes first, since its start counts from the start of this process.
using var screen = new Offscreen(Screen.Width, Screen.Height);
foreach (var (name, value) in GameBenchmark.Measure(screen))
{
    Print(name, value);
}
foreach (var (name, value) in DrawingBenchmark.Measure(screen))
{
    Print(name, value);
}

static void Print(string name, double value) =>
    Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{name}: {value:0.##}"));
