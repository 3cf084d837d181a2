/*
 * Plays a tour to the re-spin with auto runs switched on, for each machine whose wishes include
 * one named "respin".
 */
namespace Rovav.Play.Tests;

[Collection(nameof(AutoRunTests))]
public sealed class AutoRunTests(SeparatePlays plays) : IClassFixture<SeparatePlays>
{
    [Fact]
    public Task A_series_pauses_a_run_of_auto_spins_on_every_machine() => plays.PlayAll(PlayedMachines.Names
        .Where(name => PlayedMachines.GetWishes(name).Any(wish => wish.Name == "respin"))
        .Select(name => ($"{name} in auto runs", (string[])["--auto-runs", $"tour {name} respin"], 5)));
}
