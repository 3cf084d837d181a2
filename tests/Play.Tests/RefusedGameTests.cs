/*
 * Makes the server's account move on without the game in this process, and checks that the two
 * agree again. The second window is either a plain HTTP client that sends spins with this game's
 * session key, or a direct call or setting that leaves the game's own state behind. The script
 * then plays on, and the tests look at the free game, the coins and the complaints.
 */
using System.Text.Json.Nodes;
using Rovav.Engine;
using VELKModel;
using VELKRovav;

namespace Rovav.Play.Tests;

/// <summary>The same account plays in a second window, so the server refuses what this one goes on with.</summary>
public sealed class RefusedGameTests : PlayTest
{
    public RefusedGameTests()
    {
        Run("set level 31", "set coins 90000000");
    }

    [Theory]
    [InlineData("VederErud")]
    [InlineData("DederaVere")]
    public void A_free_game_that_was_played_elsewhere_ends_and_the_machine_goes_on(string machine)
    {
        Run("enter " + machine, "set outcome freespin", "click Button_Spin", "run 5");
        PlayFreeGameElsewhere();
        int toasts = 0;
        GameObject? last = null;
        // A toast stays for many frames, so it is counted only when it is another object than the
        // last one. Two toasts in a row would give 2 and fail the test.
        Session.FramePassed += () =>
        {
            if (Scenes.Find("Toast") is { } toast && toast != last)
            {
                (last, toasts) = (toast, toasts + 1);
            }
        };

        Run("rest 100", "coins", "set outcome none", "click Button_Spin", "rest", "coins");

        Assert.Equal((false, 1), (ThemeSession.Instance.IsFreeSpin(), toasts));
        // Exactly one complaint may mention Recv: the refusal is expected once, and a second would
        // mean that the game had asked again.
        Assert.Single(Complaints, line => line.Contains("Recv", StringComparison.Ordinal));
    }

    [Theory]
    [InlineData("VederErud")]
    [InlineData("DederaVere")]
    public void A_free_game_that_was_won_elsewhere_is_played_before_the_next_paid_spin(string machine)
    {
        Run("enter " + machine, "set outcome none", "click Button_Spin", "rest", "set outcome freespin");
        using (var window = new HttpClient { BaseAddress = Session.LocalServer.HttpAddress })
        {
            // This is a paid spin, and it uses up the free game outcome that was set on the
            // server. The game here knows nothing of it until its own next spin.
            SpinElsewhere(window, "won elsewhere", freeGame: null);
        }

        Run("click Button_Spin", "run 20");
        // It is noted in the middle of the script, since the free game has to be over again by the
        // end.
        bool isInFreeGame = ThemeSession.Instance.IsFreeSpin();
        Run("rest 200", "coins", "set outcome none", "click Button_Spin", "rest", "coins");

        Assert.Equal((true, false), (isInFreeGame, ThemeSession.Instance.IsFreeSpin()));
        Assert.Single(Complaints, line => line.Contains("Recv", StringComparison.Ordinal));
    }

    [Theory]
    [InlineData("RararIduv")]
    [InlineData("ZovarededUruzeruri")]
    [InlineData("VederErud")]
    public void A_series_that_was_paid_elsewhere_is_not_counted_again(string machine)
    {
        long paid = 0;
        Run("enter " + machine, "set outcome respin", "click Button_Spin", "run 10");
        int series = ThemeSession.Instance.SpinResultList!.RespinID;
        // The series is collected past the game's own flow. The reply adds the coins to the
        // account and to the label alike, so that both hold the sum before the game comes to
        // collect the same series.
        VELKNet.MessageSender.Instance.ColllectSpinCoins(series, "respin", machine, 0, reply =>
        {
            paid = JsonUtil.GetLong(reply.Data, "coins");
            UserData.user.AddCoins(paid);
            UserCoinsLabel.Instance!.AddCoins(paid);
        });

        Run("rest 120", "coins");

        // If nothing had been paid here, counting it twice would go unnoticed.
        Assert.NotEqual(0, paid);
        Assert.Empty(Complaints);
    }

    [Theory]
    [InlineData("VederErud")]
    [InlineData("DederaVere")]
    public void Coins_that_were_spent_elsewhere_end_a_run_of_auto_spins(string machine)
    {
        Run("enter " + machine, "set outcome none", "click Button_Spin", "rest");
        // Only the server's count changes. The game still believes it can pay for the auto spins,
        // and must end with the server's 10.
        Session.LocalServer.SetCoins(10);

        Run("hold Button_Spin 1.2", "run 1", "click Btn_25", "run 20", "coins");

        Assert.Equal(10, UserData.user.Coins);
        Assert.Single(Complaints, line => line.Contains("Recv", StringComparison.Ordinal));
    }

    private void PlayFreeGameElsewhere()
    {
        // The server has to answer each of the 60 requests with success, also those that come
        // after the last free spin, or SpinElsewhere throws.
        const int enough = 60;
        var game = ThemeSession.Instance._FreeSpinInfo.GetCurFreeSpin()!;
        using var window = new HttpClient { BaseAddress = Session.LocalServer.HttpAddress };
        for (int spin = 0; spin < enough; spin++)
        {
            SpinElsewhere(window, $"elsewhere_{spin}", game);
        }
    }

    /// <summary>
    /// Without a free game the request is a paid spin at the machine's present bet, with 0 for both
    /// free spin fields. With one, the bet and the number come from that game.
    /// </summary>
    private void SpinElsewhere(HttpClient window, string identifier, FreeSpin? freeGame)
    {
        var request = new JsonObject
        {
            ["cmd"] = "rovav_spin",
            ["identifier"] = identifier,
            ["session_key"] = VELKNet.Settings.session_key,
            ["data"] = new JsonObject
            {
                ["theme_name"] = ThemeSession.Instance.ThemeName,
                ["total_bets"] = freeGame?.totalBet ?? ThemeSession.Instance.TotalBets,
                ["is_free_spin"] = freeGame is null ? 0 : 1,
                ["free_spin_id"] = freeGame?.Id ?? 0,
            },
        };
        using var content = new StringContent(Uri.EscapeDataString(request.ToJsonString()));
        using var reply = window.Send(new(HttpMethod.Post, "api/game") { Content = content });
        reply.EnsureSuccessStatusCode();
    }
}
