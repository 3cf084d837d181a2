using Rovav.Engine;
using Rovav.Game.Tests.Machines;
using Rovav.Server.Machines;
using VELKAssets;
using VELKCom;
using VELKCommon;
using VELKModel;
using VELKRovav;

namespace Rovav.Game.Tests.Slots;

/// <summary>
/// The test double of the older framework, with the whole client and a real server. The play tests do the same with
/// every machine of the catalogue.
/// </summary>
public class PlayedMachineTests : OnlineTest
{
    /// <summary>For a longer run set ROVAV_SPINS, for other presses ROVAV_SEED.</summary>
    private static readonly int Spins = ReadNumber("ROVAV_SPINS", 25);

    private static readonly int Seed = ReadNumber("ROVAV_SEED", 7);

    [Fact]
    public void Whatever_is_pressed_the_machine_comes_to_rest_and_all_agree_about_the_coins()
    {
        const string name = "RezaVidor";
        MachineTypes.Register(typeof(PlayedMachineTests).Assembly);
        var machines = new MachineCatalogue();
        machines.Add(File.ReadAllText(Path.Combine(AppContext.BaseDirectory, "Machines", "RezaVidor.json")));
        StartServer(machines: machines);
        StartGame();
        RunUntil(() => Scenes.CurrentName == SceneNames.Lobby);
        // The older machine comes as a file of its own, which is here already.
        FileUtils.SaveFile(
            XXTEAEncrypt.Encrypt(PackageFile.Write([]), Constants.PASSWORD = CipherKey),
            new Theme(name).GetLocalPath() + ".bytes");
        Server.SetCoins(1_000_000_000_000_000);
        ThemeManager.GetInstance().EnterTheme(new Theme(name), ThemeManager.EnterThemeType.LobbyButton);
        RunUntil(() => OpenMachine.IsAtRest);
        // The server's coins were changed behind the client's back, and the older machine has no pay table.
        ForgetLines();

        var player = new RandomPlayer(Seed, () => Server.LoseReplies(1));
        long last = UserData.user.Spin_times + Spins;
        for (int rests = 1; UserData.user.Spin_times < last; rests++)
        {
            for (int act = 0; act < 40; act++)
            {
                player.Act();
            }
            RandomPlayer.ComeToRest();
            Assert.Equal(Server.GetCoins(), UserData.user.Coins);
            Assert.Equal(UserData.user.Coins, UserCoinsLabel.Instance!.GetLabelCoins());
            if (rests % 5 == 0)
            {
                TopBarUIController.Instance!.HomeOnClick();
                RandomPlayer.WaitFor(() => Scenes.CurrentName == SceneNames.Lobby);
                ThemeManager.GetInstance().EnterTheme(new Theme(name), ThemeManager.EnterThemeType.LobbyButton);
                RandomPlayer.WaitFor(() => OpenMachine.IsAtRest);
            }
        }
        // The double has no package.
        RemoveErrors("PayTable");
        RemoveErrors("Cache Error");
        // A message that was sent again may be answered twice.
        RemoveErrors("Can't find sent message");
    }

    private static int ReadNumber(string variable, int otherwise) =>
        int.TryParse(Environment.GetEnvironmentVariable(variable), out int number) ? number : otherwise;
}
