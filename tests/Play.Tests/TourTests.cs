using Rovav.Server.Machines;

namespace Rovav.Play.Tests;

/// <summary>Every machine that players can reach. There is no list: a released machine is played.</summary>
[Collection(nameof(TourTests))]
public sealed class TourTests
{
    private static readonly MachineCatalogue Machines = new();

    [Fact]
    public Task Every_machine_passes_its_tours() => SeparatePlays.PlayAll(Machines.Names
        .OrderByDescending(name => Machines.Find(name)!.Wishes.Count)
        .Select(name => (name, (string[])["--interrupt", $"tour {name}"])));
}
