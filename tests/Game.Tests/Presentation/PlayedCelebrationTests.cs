/*
 * Plays spins with chosen outcomes through the whole client and a server, and looks at the state
 * in which the celebrations leave the game. Enter has to come first: it starts both sides and
 * opens a machine. Spin then fixes the outcome and presses the button, and SpinWithoutWin returns
 * a picture of the screen for comparison.
 */
using Rovav.Engine;
using Rovav.Game.Tests.Machines;
using VELKModel;
using VELKRovav;

namespace Rovav.Game.Tests.Presentation;

/// <summary>What follows a spin, with the whole client and a real server.</summary>
public class PlayedCelebrationTests : OnlineTest
{
    [Theory]
    [InlineData("VederErud", "bigwin")]
    [InlineData("VederErud", "freespin")]
    [InlineData("VuvadidOrud", "jackpot")]
    [InlineData("ZozaviDeva", "freespin")]
    public void A_lost_connection_stops_no_celebration_and_costs_no_coin(string machine, string outcome)
    {
        Enter(machine);
        var before = SpinWithoutWin();
        Spin(outcome);
        RunUntil(() => !AnimationChainV2.Instance!.WithoutAni());
        Play(1);

        // Read before the stop, because the client goes on looking for the server at these ports.
        // The new server uses the same data folder and so finds the player's account.
        var (port, httpPort) = (Server.Port, Server.HttpPort);
        StopServer();
        Play(40);
        StartServer(port, httpPort);
        RandomPlayer.ComeToRest();

        long coins = Server.GetCoins(UserData.user.Id);
        // The server's account, the client's user and the label on the screen must all agree.
        Assert.Equal(coins, UserData.user.Coins);
        Assert.Equal(coins, UserCoinsLabel.Instance!.GetLabelCoins());
        Assert.Equal(before, SpinWithoutWin());
        ForgetLines();
    }

    [Theory]
    [InlineData("VederErud")]
    [InlineData("VuvadidOrud")]
    public void While_the_scatters_play_there_is_no_spin(string machine)
    {
        Enter(machine);
        Spin("freespin");
        RunUntil(() => AnimationChain.GetInstance()!.animationState == AnimationState.FreeSpinHit);
        Play(.1f);
        Assert.Equal(SpinBtnState.SPIN_DISABLE, BottomBarUIControllerV2.Instance!.GetCurrentBtnState());
    }

    private void Enter(string machine)
    {
        StartServer();
        StartGame();
        RunUntil(() => Scenes.CurrentName == SceneNames.Lobby);
        ThemeManager.GetInstance().EnterTheme(new Theme(machine), ThemeManager.EnterThemeType.LobbyButton);
        RunUntil(() => OpenMachine.IsAtRest);
        // On a busy computer the lobby opens before its lights are there.
        ForgetLines();
    }

    private void Spin(string outcome)
    {
        // The outcome must be set before the press, which sends off the spin.
        Server.SetNextOutcome(outcome, UserData.user.Id);
        UIController.Instance!.SpinOnClick();
    }

    /// <returns>What can be seen after it, besides the reels.</returns>
    private List<string> SpinWithoutWin()
    {
        Spin("none");
        Play(1);
        RandomPlayer.ComeToRest();
        return [.. Scenes.AllRoots.SelectMany(All).Select(item => item.Name).Order()];

        // Inactive objects, those scaled to nothing and the one with the NormalUIController are
        // skipped together with their children. Names are sorted but not made unique, so a
        // leftover copy shows up as one name too many.
        static IEnumerable<GameObject> All(GameObject item) =>
            item.Active && item.Scale != default && item.Get<NormalUIController>() is null
                ? item.Children.SelectMany(All).Prepend(item) : [];
    }
}
