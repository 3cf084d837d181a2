using Rovav.Play;
using Rovav.Server.Machines;
using Machine = Rovav.Play.Machine;

namespace Rovav.Benchmarks;

/// <summary>
/// A spin on every machine, without its features, to see what each visit leaves behind in memory and on the disk.
/// </summary>
internal sealed class MemoryBenchmark(Session session, FrameMeter frames)
{
    private readonly Machine _machine = new(session);

    /// <summary>The memory in each machine is printed as it comes; the result is the last one's.</summary>
    public List<Result> Measure()
    {
        frames.Step = 4 * Session.FrameSeconds;
        double memory = 0;
        double data = SizeBenchmark.MegabytesOf(session.DataFolder);
        foreach (string name in new MachineCatalogue().Names)
        {
            _machine.Enter(name);
            _machine.Spin();
            _machine.Rest(Machine.LongestPlay);
            memory = Environment.WorkingSet / 1e6;
            Console.Error.WriteLine($"{name,-20} {memory:0} MB, {GC.GetTotalMemory(false) / 1e6:0} of them managed");
            _machine.Leave();
        }
        return
        [
            new("memory_mb", memory), new("data_mb_gained", SizeBenchmark.MegabytesOf(session.DataFolder) - data),
        ];
    }
}
