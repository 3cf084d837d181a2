/*
 * Starts a server and the game, waits for the lobby and checks that the guest is registered, has
 * coins and machines, and arrives within three seconds.
 */
using Rovav.Engine;
using VELKModel;

namespace Rovav.Game.Tests.App;

public class StartTests : OnlineTest
{
    [Fact]
    public void A_guest_reaches_the_lobby_with_coins()
    {
        StartServer();
        StartGame();
        RunUntil(() => Scenes.CurrentName == SceneNames.Lobby);

        Assert.True(GameManager.registered);
        Assert.True(UserData.user.Coins > 0);
        Assert.NotEmpty(ThemeManager.GetInstance().normalList!);
        Assert.True(Time.RealNow < 3, $"The lobby took {Time.RealNow:0.0} seconds.");
    }
}
