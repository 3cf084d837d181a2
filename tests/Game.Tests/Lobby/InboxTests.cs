/*
 * Plays the inbox against the test server and checks which messages become rows, what they pay and
 * when they go. The constructor brings the game to a finished lobby and notes the balance, so the
 * tests compare against _coins instead of a fixed sum. Open then shows the inbox, Press clicks a
 * named part, and Rows is polled until the list has changed. Balances are checked against the
 * server as well, since the client could show coins that were never booked.
 */
using System.Text.Json.Nodes;
using Rovav.Engine;
using VELKFunction.Lobby;
using VELKFunction.Lobby.DailyLoginBonus;
using VELKFunction.Lobby.Inbox;
using VELKModel;

namespace Rovav.Game.Tests.Lobby;

/// <summary>Messages that bring coins.</summary>
public sealed class InboxTests : OnlineTest
{
    private readonly long _coins;

    public InboxTests()
    {
        StartServer();
        StartGame();
        // Has to happen before the wait, while the lobby is still being built.
        DailyLoginBonusData.GetInstance().SetLastOpen();
        RunUntil(() => LobbySceneManager.IsIconReady);
        _coins = UserData.user.Coins;
    }

    /// <summary>
    /// Counts only rows whose first child has its full width, so a row that is still being scaled
    /// is left out. The array is built anew on each access, which lets RunUntil poll it.
    /// </summary>
    private static InboxItemController[] Rows =>
        [.. Scenes.Find("TopView")!.GetInChildren<InboxItemController>()
            .Where(row => row.GameObject.Children[0].Scale.X == 1)];

    [Theory]
    [InlineData("""{"message_id":7,"message_type":3,"collected_coins":5}""", typeof(InboxItemSysCollect))]
    [InlineData("""{"message_id":7,"message_type":6}""", typeof(InboxItemVip))]
    [InlineData("""{"message_id":7,"message_type":7}""", null)]
    [InlineData("""{"message_type":3}""", null)]
    public void Only_known_messages_are_shown(string message, Type? view)
    {
        // A null view stands for a message that is not shown, here one of type 7 and one without
        // an id. The component is read only when the data is effective.
        var data = new InboxData(JsonNode.Parse(message)!);
        Assert.Equal(view, data.effective ? data.component : null);
    }

    [Fact]
    public void Messages_are_collected_one_by_one_or_together()
    {
        Open();
        Assert.Equal((5, 5), (Rows.Length, LobbyBottomBarController.InboxMessageCount));
        Press(Rows[0].GameObject, "Btn");
        RunUntil(() => Rows.Length == 4);
        // One message brings 10,000 coins and lowers the count on the bar from 5 to 4.
        Assert.Equal((_coins + 10_000, 4), (UserData.user.Coins, LobbyBottomBarController.InboxMessageCount));
        Press(Rows[0].GameObject, "Btn");
        RunUntil(() => Rows.Length == 3);
        Assert.Null(Scenes.Find("collect_all"));

        // Closing and opening again shows that the two collected messages do not come back: the
        // next one takes the rows from 3 to 2.
        Press(Scenes.Find("inbox_bg")!, "Btn_close");
        RunUntil(() => Scenes.Find("inbox_bg") is null);
        Open();
        Press(Rows[0].GameObject, "Btn");
        RunUntil(() => Rows.Length == 2);
        Assert.Equal(UserData.user.Coins, Server.GetCoins());
    }

    /// <summary>The letter with the gift code stays until its code was read.</summary>
    [Fact]
    public void All_together_are_paid_once()
    {
        Open();
        Press(Scenes.Find("inbox_bg")!, "collect_all");
        RunUntil(() => Scenes.Find("fab_claim_bonus") is not null);
        RunSeconds(1);
        Press(Scenes.Find("fab_claim_bonus")!, "collect");
        RunUntil(() => Scenes.Find("fab_claim_bonus") is null);
        // The 350,000 are measured from the balance before anything was collected, and three rows
        // stay in the list.
        Assert.Equal((_coins + 350_000, 3), (UserData.user.Coins, Rows.Length));
        Assert.Equal(UserData.user.Coins, Server.GetCoins());
    }

    private static void Open()
    {
        // The button works once the package is here.
        RunUntil(() => Assets.GetDownloadSize("Inbox").Result == 0);
        RunSeconds(.2f);
        Press(Scenes.Find("bottom_bar")!, "Btn_inbox");
        // The wait ends with the first row at full width; the second after it gives the others
        // time to follow.
        RunUntil(() => Rows.Length > 0);
        RunSeconds(1);
    }

    private static void Press(GameObject below, string name) => below.Part(name).Get<Button>()!.Click();
}
