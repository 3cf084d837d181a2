using System.Globalization;
using Rovav.Benchmarks;

foreach (var (name, value) in DrawingBenchmark.Measure())
{
    Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{name}: {value:0.##}"));
}
