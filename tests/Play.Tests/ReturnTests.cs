namespace Rovav.Play.Tests;

/// <summary>What a player comes back to, and answers that never reached him.</summary>
[Collection(nameof(ReturnTests))]
public sealed class ReturnTests(SeparatePlays plays) : IClassFixture<SeparatePlays>
{
    /// <summary>One machine for each way in which something is kept on the player's computer.</summary>
    [Fact]
    public Task What_a_player_has_left_waits_for_him() => plays.PlayAll(
        from option in (string[])["--other-bet", "--other-account"]
        from tour in (string[])
        [
            "ZevovuDadur wheel,superfree", "Zevi respin,freerespin", "ZovarededUruzeruri respin,jackpot",
            "RorevUdodid freeandsuper",
        ]
        select ($"{option} {tour}", (string[])["--interrupt", option, $"tour {tour}"], 15));

    /// <summary>A pick game, a mini game, coins for free spins, a choice and a series.</summary>
    [Fact]
    public Task An_answer_that_comes_late_or_never_costs_nothing() => plays.PlayAll(
        from seed in (string[])["0", "1"]
        from tour in (string[])
        [
            "RararIduv pick", "VoroZavada minigame", "ZirorIvuza balance", "ZorerAvarAdaru freespin",
            "ZovarededUruzeruri respin",
        ]
        select ($"--lost --seed {seed} {tour}", (string[])["--lost", "--seed", seed, $"tour {tour}"], 10));
}
