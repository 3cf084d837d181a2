/*
 * Checks that a failed sign-in shows a popup with its reason, once because the accounts database
 * refuses the player and once because a message can't be read.
 */
using Microsoft.Data.Sqlite;
using Rovav.Engine;
using VELKNet;
using VELKPopup.NetError;

namespace Rovav.Game.Tests.App;

public class SignInTests : OnlineTest
{
    [Fact]
    public void A_refused_sign_in_is_told_and_can_be_tried_again()
    {
        StartServer();
        // The trigger makes each new player's insert fail while the server itself keeps running.
        ChangeAccounts("CREATE TRIGGER refusal BEFORE INSERT ON players BEGIN SELECT RAISE(ABORT, 'no'); END");
        StartGame();
        RunUntil(() => Scenes.FindComponents<NetErrorPop>().Any());
        // Goes on for a while, so that further refusals would have time to open a second popup.
        Play(5);
        var popup = Assert.Single(Scenes.FindComponents<NetErrorPop>());
        Assert.Contains("could not be answered", TransformHelper.GetComponentWithName<Text>(popup.GameObject, "label")!.Value);

        ChangeAccounts("DROP TRIGGER refusal");
        TransformHelper.GetComponentWithName<Button>(popup.GameObject, "button_5")!.Click();
        RunUntil(() => Scenes.CurrentName == SceneNames.Lobby);
        ForgetLines();
    }

    [Fact]
    public void Another_cipher_key_than_the_servers_is_told()
    {
        StartGame(FreePort.Find(), $"http://127.0.0.1:{FreePort.Find()}/");
        // No server was started, so the reason shown below stems from this unreadable message.
        Assert.Throws<InvalidDataException>(() => new ReceiveMessage(new byte[12], SendProtocols.TCP));
        RunUntil(() => Scenes.FindComponents<NetErrorPop>().Any(), seconds: 60);
        var popup = Scenes.FindComponents<NetErrorPop>().First();
        Assert.Contains("another cipher key", TransformHelper.GetComponentWithName<Text>(popup.GameObject, "label")!.Value);
        ForgetLines();
    }

    private void ChangeAccounts(string sql)
    {
        // Without pooling, disposing really closes the connection, and the server's file isn't
        // held open.
        using var accounts = new SqliteConnection($"Data Source={AccountsFile};Pooling=False");
        accounts.Open();
        using var change = accounts.CreateCommand();
        change.CommandText = sql;
        change.ExecuteNonQuery();
    }
}
