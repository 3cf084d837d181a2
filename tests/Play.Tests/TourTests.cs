namespace Rovav.Play.Tests;

/// <summary>Every machine that players can reach. There is no list: a released machine is played.</summary>
[Collection(nameof(TourTests))]
public sealed class TourTests(SeparatePlays plays) : IClassFixture<SeparatePlays>
{
    [Fact]
    public Task Every_machine_passes_its_tours() => plays.PlayAll(PlayedMachines.Names.Select(name =>
        (name, (string[])["--interrupt", $"tour {name}"], 3 * PlayedMachines.GetWishes(name).Count())));
}
