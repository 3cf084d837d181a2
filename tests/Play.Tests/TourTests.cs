namespace Rovav.Play.Tests;

/// <summary>Every machine that players can reach. There is no list: a released machine is played.</summary>
[Collection(nameof(TourTests))]
public sealed class TourTests
{
    [Fact]
    public Task Every_machine_passes_its_tours() => SeparatePlays.PlayAll(PlayedMachines.Names
        .OrderByDescending(name => PlayedMachines.GetWishes(name).Count())
        .Select(name => (name, (string[])["--interrupt", $"tour {name}"])));

    [Fact]
    public Task A_series_pauses_a_run_of_auto_spins_on_every_machine() => SeparatePlays.PlayAll(PlayedMachines.Names
        .Where(name => PlayedMachines.GetWishes(name).Any(wish => wish.Name == "respin"))
        .Select(name => (name, (string[])["--auto-runs", $"tour {name} respin"])));

    /// <summary>One machine for each way in which something is kept on the player's computer.</summary>
    [Theory]
    [InlineData("--other-bet")]
    [InlineData("--other-account")]
    public Task What_a_player_has_left_waits_for_him(string option) => SeparatePlays.PlayAll(
        ((string[])["ZevovuDadur wheel,superfree", "Zevi respin,freerespin", "ZovarededUruzeruri respin,jackpot"])
            .Select(tour => (tour, (string[])["--interrupt", option, $"tour {tour}"])));

    /// <summary>A pick game, a mini game, coins for free spins, a choice and a series.</summary>
    [Theory]
    [InlineData("0")]
    [InlineData("1")]
    public Task An_answer_that_comes_late_or_never_costs_nothing(string seed) => SeparatePlays.PlayAll(
        ((string[])
        [
            "RararIduv pick", "VoroZavada minigame", "ZirorIvuza balance", "ZorerAvarAdaru freespin",
            "ZovarededUruzeruri respin",
        ])
        .Select(tour => (tour, (string[])["--lost", "--seed", seed, $"tour {tour}"])));
}
