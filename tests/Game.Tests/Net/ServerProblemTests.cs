/*
 * Plays the whole game against a server that vanishes, and checks when the player is told about
 * network trouble. The tests start server and game, wait for the lobby, cause a problem and count
 * the NetErrorPop components in the scene. Both go through the cycle twice, so that what was
 * closed or solved the first time doesn't silence the second.
 */
using Rovav.Engine;
using VELKNet;
using VELKPopup.NetError;

namespace Rovav.Game.Tests.Net;

public class ServerProblemTests : OnlineTest
{
    [Fact]
    public void A_lost_connection_is_told_in_each_scene_until_it_is_back_or_the_player_has_read_it()
    {
        StartServer();
        StartGame();
        RunUntil(() => Scenes.CurrentName == SceneNames.Lobby);
        for (int time = 0; time < 2; time++)
        {
            // The ports are kept so that the new server stands where the client still looks for
            // the old one.
            var (port, httpPort) = (Server.Port, Server.HttpPort);
            StopServer();
            ReceiveMessage? reply = null;
            MessageSender.Instance.Profile(message => reply = message);
            Play(30);
            Assert.Single(Scenes.FindComponents<NetErrorPop>());
            // The popup was not closed, so the next scene has to show it again. Once closed, it
            // stays away after another load.
            Scenes.Load(SceneNames.Lobby);
            Play(3);
            Close(Assert.Single(Scenes.FindComponents<NetErrorPop>()));
            Scenes.Load(SceneNames.Lobby);
            Play(3);
            Assert.Empty(Scenes.FindComponents<NetErrorPop>());

            StartServer(port, httpPort);
            // The request made during the outage isn't lost: its reply comes once the server is
            // back.
            RunUntil(() => reply is not null, 30);
            Play(2);
            Assert.Empty(Scenes.FindComponents<NetErrorPop>());
        }
        ForgetLines();
    }

    [Fact]
    public void A_problem_is_told_until_it_is_solved()
    {
        StartServer();
        StartGame();
        RunUntil(() => Scenes.CurrentName == SceneNames.Lobby);
        string? problem = "The disk is full.";
        // The lambda reads the variable at each call, so setting it to null below solves the
        // problem.
        NetworkingManager.FindProblem = () => problem;
        for (int time = 0; time < 2; time++)
        {
            Play(12);
            var popup = Assert.Single(Scenes.FindComponents<NetErrorPop>());
            Close(popup);
            Play(2);
            Assert.Empty(Scenes.FindComponents<NetErrorPop>());
        }
        // The popup is left open this time, so it must go by itself when the problem does.
        Play(12);
        problem = null;
        Play(2);
        Assert.Empty(Scenes.FindComponents<NetErrorPop>());
    }

    private static void Close(NetErrorPop popup) =>
        TransformHelper.GetComponentWithName<Button>(popup.GameObject, "button_5")!.Click();
}
