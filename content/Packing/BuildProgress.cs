using System.Diagnostics;

namespace Rovav.Content.Packing;

/// <summary>Tells, every two seconds at most, what is being made and how far the work is.</summary>
internal sealed class BuildProgress(int total, TextWriter output)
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
                output.WriteLine($"content: {_done * 100 / total,3} % ({_done} of {total}), {label}");
            }
        }
    }
}
