using System.Globalization;
using System.Text.RegularExpressions;
using VELKRovav;

namespace Rovav.Play.Tests;

/// <summary>
/// Machines played by the real client against the real server, in a process that can end at any moment.
/// </summary>
public sealed partial class MachineTests : IDisposable
{
    private const string ShowCoins = "tree chips_text";
    private const long StartCoins = 5_000_000;
    private const long Bet = 20_000;

    private readonly string _data = Directory.CreateTempSubdirectory("player-").FullName;

    public void Dispose() => Directory.Delete(_data, recursive: true);

    /// <summary>Wherever the program ends, the series goes on when the player comes back, and is paid once.</summary>
    [Theory]
    [InlineData(7)]
    [InlineData(13)]
    public async Task A_series_that_was_left_is_found_again_and_paid_once(int secondsOfRespins)
    {
        await Play(5, "enter VederErud", "set outcome respin", "click Button_Spin", "run 14", "click button_4",
            $"run {secondsOfRespins}");
        await ExpectPaidOnce(5, "VederErud");
    }

    /// <summary>It goes on by itself after a while, and no press may start it early.</summary>
    [Theory]
    [InlineData("RararIduv", "run 16")]
    [InlineData("ZovarededUruzeruri", "wait start", "run 2", "click start", "run 8")]
    public async Task A_series_that_was_left_goes_on_with_the_spin_button_off(string machine, params string[] start)
    {
        await Play(5, ["enter " + machine, "set outcome respin", "click Button_Spin", .. start]);
        using var session = new Session(PlayOptions.Parse(["--seed", "5", "--data", _data]).Options);
        int frames = 0, flashes = 0;
        session.FramePassed += () =>
        {
            if (OpenMachine.IsAny && ThemeSession.Instance.HasReSpinLeft())
            {
                frames++;
                flashes += OpenMachine.BottomBar?.mButton_Spin is { IsInteractable: true } ? 1 : 0;
            }
        };
        var script = new Script(session);
        script.Run("enter " + machine);
        script.Run("rest");
        Assert.NotEqual(0, frames);
        Assert.Equal(0, flashes);
    }

    /// <summary>
    /// What scatters have won waits behind the horses for a player who left before he had picked one.
    /// </summary>
    [Theory]
    [InlineData("feature", "button_4", "respin_left_count")]
    [InlineData("freespin", "button_5", "current_times")]
    public async Task A_horse_can_be_picked_on_the_next_visit(string outcome, string start, string counter)
    {
        const int seed = 3;
        const string pick = "wait free_spin_choose_shown";
        await Play(seed, "enter ZozaviDeva", "set outcome " + outcome, "click Button_Spin", pick);
        await Play(seed, "click ZozaviDeva", pick, "run 2", "click left_horse_btn", "run 5", "click " + start,
            "wait " + counter, "run 9");
        await ExpectPaidOnce(seed, "ZozaviDeva");
    }

    /// <summary>Those that the player has just picked aren't announced a second time.</summary>
    [Fact]
    public async Task Only_free_spins_won_in_a_free_game_are_announced_as_more()
    {
        await Play(3, "enter ZozaviDeva", "set outcome freespin", "click Button_Spin", "wait free_spin_choose_shown", "run 2",
            "click left_horse_btn", "run 5", "click button_5", "wait current_times", "set outcome freespin",
            "wait free_spin_extra 120", "run 1", "expect times 5");
    }

    private async Task ExpectPaidOnce(int seed, string machine)
    {
        long[] coins = await Play(
            seed, "enter " + machine, "rest 300", "run 3", ShowCoins, "set outcome none", "click Button_Spin",
            "rest", ShowCoins);
        Assert.True(coins[0] > StartCoins, $"The feature has paid nothing: {coins[0]}");
        Assert.Equal(coins[0] - Bet, coins[1]);
    }

    /// <returns>What the player has seen of his coins.</returns>
    private async Task<long[]> Play(int seed, params string[] lines)
    {
        var play = await PlayProcess.Run(["--seed", $"{seed}", "--data", _data, "wait lobby", .. lines]);
        Assert.True(play.HasPassed, play.Output);
        return [.. Coins().Matches(play.Output).Select(match =>
            long.Parse(match.Groups[1].Value, NumberStyles.AllowThousands, CultureInfo.InvariantCulture))];
    }

    [GeneratedRegex("chips_text.*\"([\\d,]+)\"")]
    private static partial Regex Coins();
}
