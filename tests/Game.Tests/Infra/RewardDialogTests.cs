/*
 * Opens the dialogs that pay coins in a game signed in to a started server, presses their buttons
 * and compares balances. The constructor brings the game to the lobby and notes the coins, and the
 * tests measure against that figure. A test then opens a popup, finds its controls by name,
 * clicks, and runs the game on until the answer has arrived. The cases cover a code used twice, a
 * button pressed twice, a gift the server refuses and a popup destroyed before its answer comes.
 */
using Rovav.Engine;
using VELKFunction.FlyCoins;
using VELKFunction.Lobby;
using VELKFunction.Lobby.DailyLoginBonus;
using VELKModel;
using VELKPopup.AdvertisingReward;
using VELKPopup.FacebookReward;
using VELKPopup.Purchase;
using VELKPopup.RedeemCode;
using VELKRovav;

namespace Rovav.Game.Tests.Infra;

/// <summary>Dialogs that pay coins, against the real server: it and the game must agree afterwards.</summary>
public class RewardDialogTests : OnlineTest
{
    /// <summary>
    /// The balance once the lobby is ready. Expected amounts are this figure plus the prize, so
    /// nothing else may pay between the constructor and the check.
    /// </summary>
    private readonly long _coins;

    public RewardDialogTests()
    {
        StartServer();
        StartGame();
        // Counts the daily check-in as already opened, before the lobby comes up; a check-in that
        // was due would put its own popup and coins in the way.
        DailyLoginBonusData.GetInstance().SetLastOpen();
        RunUntil(() => LobbySceneManager.IsIconReady);
        _coins = UserData.user.Coins;
    }

    [Fact]
    public void A_code_pays_once()
    {
        Enter("LUCKY");
        Assert.Contains("Right Code", Scenes.Find("Toast")!.GetInChildren<Text>().Single().Value);
        Enter("LUCKY7");
        RunUntil(() => Scenes.FindComponent<PurchaseSuccessfulPop>() is not null);
        Assert.Equal(_coins + 777_777, UserData.user.Coins);
        Assert.Equal(UserData.user.Coins, Server.GetCoins());

        // The same code again: the server now calls it wrong. RemoveErrors serves as the
        // condition, so it both waits for that message and takes it off the list.
        Enter("LUCKY7");
        RunUntil(() => RemoveErrors("RedeemCode The code is wrong") > 0);
        ExpectError("Recv<TCP>");
        Assert.Equal(_coins + 777_777, UserData.user.Coins);
    }

    [Fact]
    public void A_watched_video_pays_once_however_often_it_is_pressed()
    {
        var popup = AdvertisingWatchedRewardPop.OpenDisplay(10000)!;
        Prize.Give(10000, popup);
        var collect = TransformHelper.GetComponentWithName<Button>(popup.GameObject, "ok_btn")!;
        var amount = TransformHelper.GetComponentWithName<Text>(popup.GameObject, "writting_text")!;
        Assert.Equal("$10,000", amount.Value);
        // Starts the count towards the amount anew: after 1 second the text is still on its way,
        // after 2.2 seconds it reads $10,000.
        popup.SetCoinAndPlay(10000);
        RunSeconds(1);
        Assert.NotEqual("$10,000", amount.Value);
        RunSeconds(1.2f);
        Assert.Equal("$10,000", amount.Value);
        collect.Click();
        collect.Click();
        RunSeconds(2);
        Assert.Equal((_coins + 10000, true), (UserData.user.Coins, popup.IsDestroyed));
    }

    [Fact]
    public void A_refused_gift_pays_nothing()
    {
        // The server has no letter 4711 to pay. The popup must still close and the waiting award
        // fall to 0, with the balance untouched.
        UserData.faceBook.SetFacebookAward(4711, 25000);
        var popup = FacebookReward.OpenDisplay()!;
        Assert.Equal("25,000", TransformHelper.GetComponentWithName<Text>(popup.GameObject, "label_reward")!.Value);
        TransformHelper.GetComponentWithName<Button>(popup.GameObject, "ok_btn")!.Click();
        RunUntil(() => popup.IsDestroyed);
        Assert.Equal((_coins, 0), (UserData.user.Coins, UserData.faceBook.GetFacebookAward()));
        ExpectError("Receive Error, cmd:collect_inbox_2021");
        ExpectError("Recv<TCP>");
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_gift_is_paid_even_when_its_popup_has_gone(bool isGone)
    {
        const long gift = 250_000;
        UserData.faceBook.SetFacebookAward(4, gift);
        var popup = FacebookReward.OpenDisplay()!;
        TransformHelper.GetComponentWithName<Button>(popup.GameObject, "ok_btn")!.Click();
        // The click has already sent the request. Destroying the parent here takes the popup away
        // before the answer, so payment must not depend on the popup being alive.
        if (isGone)
        {
            popup.GameObject.Parent!.DestroyNow();
        }
        RunUntil(() => UserData.user.Coins != _coins);
        RunUntil(() => popup.IsDestroyed);
        Assert.Equal((_coins + gift, _coins + gift, _coins + gift),
            (UserData.user.Coins, Server.GetCoins(), UserCoinsLabel.Instance!.UserCoins));
    }

    private static void Enter(string code)
    {
        var popup = RedeemCode.OpenDisplay()!;
        Run(2);
        TransformHelper.GetComponentWithName<InputField>(popup.GameObject, "InputField")!.Value = code;
        TransformHelper.GetComponentWithName<Button>(popup.GameObject, "redeem")!.Click();
        Run();
    }
}
