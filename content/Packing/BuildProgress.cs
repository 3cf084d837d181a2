using System.Diagnostics;

namespace Rovav.Content.Packing;

/// <summary>Tells, every two seconds at most, which package is being made and how far the build is.</summary>
internal sealed class BuildProgress(int total)
{
    private static readonly TimeSpan Interval = TimeSpan.FromSeconds(2);

    private readonly Stopwatch _sinceLastLine = Stopwatch.StartNew();
    private readonly Lock _lock = new();
    private int _done;

    public void Advance(string label)
    {
        lock (_lock)
        {
            _done++;
            if (_sinceLastLine.Elapsed >= Interval)
            {
                _sinceLastLine.Restart();
                Console.WriteLine($"content: {_done * 100 / total,3} % ({_done} of {total}), {label}");
            }
        }
    }
}
