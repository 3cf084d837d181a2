using System.Runtime.CompilerServices;
using VELKRovav;

namespace Rovav.Play.Tests;

public sealed class LeftMachineTests : PlayTest
{
    /// <summary>One with a scene of its own, one without, and one of the newer framework.</summary>
    [Fact]
    public void Nothing_that_the_game_knew_of_a_machine_stays_in_memory()
    {
        Run("set level 200", "set coins 9000000000");
        WeakReference[] known = [.. Visit("PuppyGrand"), .. Visit("DizeDerur"), .. Visit("VederErud")];

        GC.Collect();
        GC.WaitForPendingFinalizers();
        GC.Collect();
        Assert.DoesNotContain(known, thing => thing.IsAlive);
    }

    // Inlined, it would leave what it has seen on the test's stack.
    [MethodImpl(MethodImplOptions.NoInlining)]
    private WeakReference[] Visit(string machine)
    {
        Run($"enter {machine}", "set outcome none", "click Button_Spin", "rest 60");
        object?[] known =
        [
            MachineVisit.Current, ThemeSession.Instance, ThemeConfigPool.GetCurrentConfig(), OpenMachine.Reels,
            RovavResourcesLoader.ThemeResourcesLoader,
        ];
        Run("click Home", "wait lobby", "run 3");
        return [.. known.Select(thing => new WeakReference(thing))];
    }
}
