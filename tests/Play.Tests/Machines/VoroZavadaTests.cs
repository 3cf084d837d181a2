/*
 * Tests the mini game and the map rewards at their edges: no coins left, a reward that is refused,
 * and a late answer. The constructor enters at a fixed bet, on which the expected sums rest.
 * PlayMiniGame plays on from wherever a test has brought the machine.
 */
using System.Text.Json.Nodes;
using VELKModel;
using VELKRovav;
using VELKRovav.vorozavada;

namespace Rovav.Play.Tests;

/// <summary>Ingot Road's rewards for a player without coins, and when the server doesn't give them.</summary>
public sealed class VoroZavadaTests : PlayTest
{
    private const long Bet = 100_000;

    public VoroZavadaTests()
    {
        Run("set level 31", "set coins 90000000", "enter VoroZavada", $"bet {Bet}");
    }

    [Fact]
    public void A_player_without_coins_plays_the_mini_game_to_its_win()
    {
        // The coins go only after the triggering spin is paid, so the mini game's own spins have
        // to run on nothing.
        Run("set outcome minigame", "click Button_Spin", "wait start", "run 1", "set coins 0", "click start", "run 1");

        Run("click Button_Spin", "run .5");
        Assert.NotEqual(SpinState.STATUS_IDLE, OpenMachine.Reels!.Status);
        PlayMiniGame();

        Run("coins");
        // From 500,000 to 3,000,000 coins; as the purse was empty, all of it is the win.
        Assert.InRange(UserData.user.Coins, 5 * Bet, 30 * Bet);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void A_refused_reward_leads_back_to_the_base_game(int step)
    {
        // Only the client's bar is full, so the server has nothing to give.
        var progress = VoroZavadaMiniGame.Instance!;
        var full = new JsonObject
        {
            ["step"] = step,
            ["count"] = progress.SETTLEMENT,
            ["bet_sum"] = progress.SETTLEMENT * Bet,
        };
        // Refilled on each frame, so that the spin's reply can't put the true progress back before
        // the reward starts. It must stop before play goes on, or the bar would never empty.
        Session.FramePassed += Fill;
        Run("set outcome collect", "click Button_Spin", "wait mapCollect");
        Session.FramePassed -= Fill;
        long coins = UserData.user.Coins;

        PlayMiniGame();

        Assert.Equal((coins, VoroZavadaState.Normal), (UserData.user.Coins, VoroZavadaController.Instance!.GameState));
        Run("coins", "set outcome none", "click Button_Spin", "rest", "coins");
        Assert.Equal(coins - Bet, UserData.user.Coins);

        void Fill() => progress.TakeOver(full);
    }

    [Fact]
    public void A_super_game_whose_answer_is_late_is_played_when_it_comes()
    {
        Run("set outcome superfree", "click Button_Spin", "wait mapCollect");
        Session.LocalServer.LoseReplies(int.MaxValue);
        Run("run 130");
        Assert.False(ThemeSession.Instance.IsFreeSpin());
        Session.LocalServer.LoseReplies(0);

        // Latched on each frame, because the free spins are over again by the time the machine
        // rests.
        bool isPlayed = false;
        Session.FramePassed += () => isPlayed |= ThemeSession.Instance.IsFreeSpin();
        Run("rest", "coins");
        Assert.True(isPlayed);
    }

    /// <summary>Plays to rest, and presses the spin button whenever a mini game waits for it.</summary>
    private void PlayMiniGame()
    {
        var machine = new Machine(Session);
        machine.Player.Guide = MachineTour.For("VoroZavada", "minigame");
        machine.Rest(120);
    }
}
