/*
 * Plays the daily wheel against the server, once as the free turn and once as a bought one. The
 * server picks the wedge and the amount, which arrive in UserData.wheelData; the wheel has to stop
 * at that wedge, and the result has to show the wedge's text. The coins are noted before the turn
 * and compared after collecting, both in the game and on the server.
 */
using System.Text.Json.Nodes;
using Rovav.Engine;
using VELKFunction.Lobby.DailyBonus;
using VELKFunction.Lobby.DailyLoginBonus;
using VELKFunction.Lobby.VIPLevelUp;
using VELKModel;
using VELKPurchase;

namespace Rovav.Game.Tests.Lobby;

/// <summary>The wheel that turns for free once a day.</summary>
public sealed class DailyWheelTests : OnlineTest
{
    public DailyWheelTests()
    {
        // Set before the server and the game start, so that the wheel is there on the first entry
        // to the lobby.
        HasWheel = true;
        // The tier of another player, who has signed out since; nobody is congratulated on it before the wheel.
        VIPLevelUpPlayer.RecordLevelData(0, 1);
        StartServer();
        StartGame();
        DailyLoginBonusData.GetInstance().SetLastOpen();
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_wheel_stops_where_the_server_says_and_pays_once(bool skips)
    {
        RunUntil(() => Scenes.Find("spin_btn")?.Get<Button>() is { IsInteractable: true }, 30);
        long coins = UserData.user.Coins;
        var wheel = Scenes.Find("wheel_kuang")!;
        Press("spin_btn");
        if (skips)
        {
            // Skipping has to bring the wheel to its final angle within .1 seconds. The checks
            // below then hold for both cases.
            RunUntil(() => Scenes.Find("skipbtn") is not null);
            Press("skipbtn");
            RunSeconds(.1f);
            Assert.Equal(BonusSpinCtrlBase.GetTargetPosZ(UserData.wheelData.PointIndex), wheel.Rotation);
        }
        RunUntil(() => Scenes.FindComponent<FreeDailyBonusResult>() is not null);
        Assert.Equal(BonusSpinCtrlBase.GetTargetPosZ(UserData.wheelData.PointIndex), wheel.Rotation);

        // What stands at the top is what is paid.
        string shown = wheel.Part($"coin_{UserData.wheelData.PointIndex + 1}").Get<Text>()!.Value;
        // The result gets a second to reach its final figure before it is compared with the wedge.
        // PointIndex starts at 0 and the names at 1, so index 4 is coin_5.
        RunSeconds(1);
        Assert.Equal("$" + shown, Scenes.Find("wheel_wins")!.Get<Text>()!.Value);
        Press("collect");
        RunUntil(() => DailyBonusCtrlBase.Instance is null);
        Assert.Equal(coins + UserData.wheelData.WheelWins, UserData.user.Coins);
        Assert.Equal((UserData.user.Coins, 0), (Server.GetCoins(), UserData.wheelData.GetFreeWheelTimes()));
    }

    [Fact]
    public void A_bought_turn_begins_at_once_and_pays_once()
    {
        RunUntil(() => FreeDailyBonusCtrl.Instance is not null, 30);

        // The purchase leads to the next tier, which makes the prizes richer.
        Server.SetSideGame("vippoints", "60");

        // This player is new, and the server offers the other wheel from the second day on.
        UserData.wheelData.UpdateDailyBonusConfig(new JsonObject
        {
            ["daily_wheel_config"] = Wedges(),
            ["paid_daily_wheel_config"] = Wedges(),
            ["paid_wheel_multiplier"] = 10,
            ["paid_wheel_strategy"] = 1,
        });
        // Closing the free wheel is what brings up the paid one, so the paid settings have to be
        // in place by now.
        FreeDailyBonusCtrl.Instance!.Close();
        RunUntil(() => PaidDailyBonusCtrl.Instance is not null
            && Scenes.Find("spin_btn")!.Get<Button>()!.IsInteractable);
        // Noted before the purchase: the final sum therefore also proves that buying the turn adds
        // no coins besides the win.
        long coins = UserData.user.Coins;
        Press("spin_btn");
        Scenes.FindComponent<StoreDialog>()!.AcceptButton!.Click();
        RunUntil(() => Scenes.FindComponent<PaidDaillyBonusResult>() is not null, 30);
        Assert.Equal(1, UserData.vipData.vip_level);
        // Read only after the result has opened, when the new tier has already changed the prizes
        // on the wheel.
        string shown = Scenes.Find($"coin_{UserData.wheelData.PointIndex + 1}")!.Get<Text>()!.Value;
        Assert.Null(Scenes.Find("fab_loading"));
        RunSeconds(1);
        Assert.Equal("$" + shown, Scenes.Find("win_coins")!.Get<Text>()!.Value);
        Press("collect");
        RunUntil(() => DailyBonusCtrlBase.Instance is null);
        Assert.Equal(coins + UserData.wheelData.WheelWins, UserData.user.Coins);
        Assert.Equal(UserData.user.Coins, Server.GetCoins());

        // Gives 1,000 to 16,000 in steps of 1,000. It builds a new array per call because a
        // JsonNode can have only one parent; one array under both keys would throw.
        static JsonArray Wedges() => [.. Enumerable.Range(1, 16).Select(wedge => (JsonNode)(1000 * wedge))];
    }

    /// <summary>
    /// Does not wait: the button has to be in the scene already, or this throws.
    /// </summary>
    private static void Press(string name) => Scenes.Find(name)!.Get<Button>()!.Click();
}
