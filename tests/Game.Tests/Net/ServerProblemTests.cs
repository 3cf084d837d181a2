using Rovav.Engine;
using VELKNet;
using VELKPopup.NetError;

namespace Rovav.Game.Tests.Net;

public class ServerProblemTests : OnlineTest
{
    [Fact]
    public void A_problem_is_told_until_it_is_solved()
    {
        StartServer();
        StartGame();
        RunUntil(() => Scenes.CurrentName == SceneNames.Lobby);
        string? problem = "The disk is full.";
        NetworkingManager.FindProblem = () => problem;
        for (int time = 0; time < 2; time++)
        {
            Play(12);
            var popup = Assert.Single(Scenes.FindComponents<NetErrorPop>());
            TransformHelper.GetComponentWithName<Button>(popup.GameObject, "button_5")!.Click();
            Play(2);
            Assert.Empty(Scenes.FindComponents<NetErrorPop>());
        }
        Play(12);
        problem = null;
        Play(2);
        Assert.Empty(Scenes.FindComponents<NetErrorPop>());
    }
}
