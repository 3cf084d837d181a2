/*
 * Builds one scripted play for each listed machine and hands them all to SeparatePlays.
 */
using Rovav.Server.Commands;

namespace Rovav.Play.Tests;

[Collection(nameof(MashTests))]
public sealed class MashTests(SeparatePlays plays) : IClassFixture<SeparatePlays>
{
    /// <summary>
    /// SlowIf gets true for every third machine, at index 2, 5, 8 and so on, while the level is
    /// raised only where a machine needs it.
    /// </summary>
    [Fact]
    public Task Whatever_is_pressed_every_machine_comes_to_rest_and_all_agree_about_the_coins() =>
        plays.PlayAll(PlayedMachines.Names.Select((name, index) => ($"presses on {name}", (string[])
        [
            .. PlayedMachines.SlowIf(index % 3 == 2), "--seed", "7", .. SetLevelFor(name), "set coins 9000000000",
            $"enter {name}", "mash 25",
        ], 8)));

    /// <summary>Most machines are open to a new player.</summary>
    private static string[] SetLevelFor(string machine) =>
        Configuration.UnlockLevelOf(machine) is > 0 and var level ? [$"set level {level}"] : [];
}
