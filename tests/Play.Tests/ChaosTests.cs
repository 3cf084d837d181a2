namespace Rovav.Play.Tests;

[Collection(nameof(ChaosTests))]
public sealed class ChaosTests(SeparatePlays plays) : IClassFixture<SeparatePlays>
{
    /// <summary>
    /// Each play also wanders into other machines, so that a few stand for all. Every third is a newcomer's.
    /// </summary>
    [Fact]
    public Task With_all_side_games_on_nothing_hangs_and_all_agree_about_the_coins() =>
        plays.PlayAll(PlayedMachines.Names
            .Where((_, index) => PlayedMachines.IsOne || index % 4 == 1)
            .Select((name, index) => ($"chaos on {name}", (string[])
            [
                "--seed", "5", "--side-games", "all", index % 3 == 2 ? "--guide" : "--gift", $"chaos {name} 200",
            ], 30)));
}
