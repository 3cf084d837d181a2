/*
 * Checks that a running game gets over lost servers, sessions and networks without losing the
 * player or any coins. The tests stop and restart the server, make it forget its sessions, or flip
 * the device's network, and then step the game on with Loop.Frame or RunUntil until it has
 * recovered. Requests are made through MessageSender, whose callbacks set a local reply that the
 * loop waits for.
 */
using Rovav.Engine;
using VELKModel;
using VELKNet;

namespace Rovav.Game.Tests.App;

public class OutageTests : OnlineTest
{
    [Fact]
    public void A_server_that_comes_back_after_a_minute_finds_the_same_player_and_answers_what_waited()
    {
        StartServer();
        StartGame();
        RunUntil(() => Scenes.CurrentName == SceneNames.Lobby);
        int player = UserData.user.Id;
        long coins = UserData.user.Coins;

        // The game keeps trying the addresses it knows, so the new server has to take over the
        // same ports.
        var (port, httpPort) = (Server.Port, Server.HttpPort);
        StopServer();
        ReceiveMessage? reply = null;
        MessageSender.Instance.Profile(message => reply = message);
        for (int second = 0; second < 60; second++)
        {
            Loop.Frame(1);
        }
        // After a minute of game time the request is still pending: it hasn't been answered with a
        // failure either.
        Assert.Null(reply);

        StartServer(port, httpPort);
        RunUntil(() => reply is not null, 30);
        Assert.True(reply!.IsSucceed());
        Assert.Equal(player, JsonUtil.GetInt(reply.Data!["personal_info"], "user_id"));
        Assert.Equal(coins, JsonUtil.GetLong(reply.Data!["personal_info"], "coins"));
        ForgetLines();
    }

    [Fact]
    public void A_server_that_goes_while_the_game_loads_is_waited_for()
    {
        StartServer();
        StartGame();
        // Stops the server at the point where the asset loader is ready but the lobby hasn't been
        // reached.
        RunUntil(() => Velk.addressable.AddressableLoader.Initialized);
        var (port, httpPort) = (Server.Port, Server.HttpPort);
        StopServer();
        for (int second = 0; second < 60; second++)
        {
            Loop.Frame(1);
        }
        Assert.Equal(SceneNames.LoadingGame, Scenes.CurrentName);

        StartServer(port, httpPort);
        RunUntil(() => Scenes.CurrentName == SceneNames.Lobby, 60);
        // The label is passed as the message too, so a failure names the one that isn't open.
        Assert.All((string[])["Lobby", "GameBase", "Icon"], label => Assert.True(Assets.IsOpen(label), label));
        ForgetLines();
    }

    [Fact]
    public void A_session_lost_in_the_middle_of_play_costs_no_coin_and_pays_none_twice()
    {
        StartServer();
        StartGame();
        RunUntil(() => Scenes.CurrentName == SceneNames.Lobby);
        long coins = Server.GetCoins();
        for (int video = 1; video <= 3; video++)
        {
            // The session is lost twice a round, before the video is asked for and again before it
            // is told as watched, so both requests have to recover.
            Server.ForgetSessions();
            ReceiveMessage? reply = null;
            MessageSender.Instance.Advertise(_ =>
            {
                Server.ForgetSessions();
                MessageSender.Instance.AdvertiseWatched(message => reply = message);
            });
            RunUntil(() => reply is not null, 30);
            Assert.True(reply!.IsSucceed());
            // Checked after each video: a lost reward would leave the sum too low, a repeated one
            // too high. After the second it must be the start plus two rewards.
            Assert.Equal(coins + video * UserData.gameConf!.ad_reward, Server.GetCoins());
        }
        ForgetLines();
    }

    [Fact]
    public void Another_network_means_another_connection_but_the_same_session()
    {
        StartServer();
        StartGame();
        RunUntil(() => Scenes.CurrentName == SceneNames.Lobby && TcpClient.Connector!.IsConnected());
        string? session = VELKNet.Settings.session_key;
        // Kept because TcpClient.Connector may be another object once the game reconnects.
        var before = TcpClient.Connector;
        DeviceNetwork.IsReachable = !DeviceNetwork.IsReachable;
        RunUntil(() => !before!.IsConnected());

        // Meanwhile requests take the other way.
        ReceiveMessage? reply = null;
        MessageSender.Instance.Profile(message => reply = message);
        RunUntil(() => reply is not null);
        Assert.Equal(SendProtocols.HTTPS, reply!.Protocol);
        Assert.Equal(session, VELKNet.Settings.session_key);
        // The switch is static, so it is put back for the tests that follow.
        DeviceNetwork.IsReachable = !DeviceNetwork.IsReachable;
        ExpectError("Network Environment Changed, Close Socket!");
        ForgetLines();
    }

    [Fact]
    public void Signing_in_with_an_account_starts_anew()
    {
        StartServer();
        StartGame();
        RunUntil(() => Scenes.CurrentName == SceneNames.Lobby);
        int guest = UserData.user.Id;
        new GameObject("signIn").Add<VELKCom.FBLoginScript>().OnLoginClick();
        Scenes.FindComponent<VELKCom.AccountDialog>()!.AcceptButton!.Click();
        // The lobby is still the current scene at this point; waiting for it alone would succeed
        // at once, before the restart.
        RunUntil(() => Scenes.CurrentName == SceneNames.LoadingGame);
        RunUntil(() => Scenes.CurrentName == SceneNames.Lobby);

        Assert.Equal(GameManager.Facebook, GameManager.LoginType);
        Assert.Equal($"{guest}", GameManager.GuestUserId);
        Assert.True(UserData.user.Coins > 0);
        // Loading the game again must not leave a second manager.
        Assert.Single(Scenes.FindComponents<GameManager>());
        RemoveErrors("Game Quit");
        RemoveErrors("loding_quan");
    }
}
