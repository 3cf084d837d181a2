namespace Rovav.Play.Tests;

/// <summary>
/// Every machine that players can reach. There is no list: a released machine is played, every third on a slow computer,
/// and every third at a bet that a new level has just taken away.
/// </summary>
[Collection(nameof(TourTests))]
public sealed class TourTests(SeparatePlays plays) : IClassFixture<SeparatePlays>
{
    [Fact]
    public Task Every_machine_passes_its_tours() => plays.PlayAll(PlayedMachines.Names.Select((name, index) => (name, (string[])
        [
            .. index % 3 == 0 ? ["--level-up"] : PlayedMachines.SlowIf(index % 3 == 1), "--interrupt", $"tour {name}",
        ], 3 * PlayedMachines.GetWishes(name).Count())));
}
