using Rovav.Server.Commands;

namespace Rovav.Play.Tests;

[Collection(nameof(MashTests))]
public sealed class MashTests
{
    [Fact]
    public Task Whatever_is_pressed_every_machine_comes_to_rest_and_all_agree_about_the_coins() =>
        SeparatePlays.PlayAll(PlayedMachines.Names.Select(name => (name, (string[])
        [
            "--seed", "7", .. SetLevelFor(name), "set coins 9000000000", $"enter {name}", "mash 25",
        ])));

    /// <summary>
    /// Each play also wanders into other machines, so that a few stand for all. Every third is a newcomer's.
    /// </summary>
    [Fact]
    public Task With_all_side_games_on_nothing_hangs_and_all_agree_about_the_coins() =>
        SeparatePlays.PlayAll(PlayedMachines.Names
            .Where((_, index) => PlayedMachines.IsOne || index % 4 == 1)
            .Select((name, index) => (name, (string[])
            [
                "--seed", "5", "--side-games", "all", index % 3 == 2 ? "--guide" : "--gift", $"chaos {name} 200",
            ])));

    /// <summary>Most machines are open to a new player.</summary>
    private static string[] SetLevelFor(string machine) =>
        Configuration.UnlockLevelOf(machine) is > 0 and var level ? [$"set level {level}"] : [];
}
