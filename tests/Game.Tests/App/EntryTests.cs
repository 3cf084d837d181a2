using Rovav.Engine;
using VELKModel;

namespace Rovav.Game.Tests.App;

/// <summary>The way into a machine, and back when it leads nowhere.</summary>
public class EntryTests : OnlineTest
{
    [Fact]
    public void A_machine_whose_file_cannot_be_had_says_so_and_lets_the_player_go_back()
    {
        StartServer();
        StartGame();
        RunUntil(() => Scenes.CurrentName == SceneNames.Lobby);
        ThemeManager.GetInstance().EnterTheme(new Theme("Nowhere"), ThemeManager.EnterThemeType.LobbyButton);

        RunUntil(() => Scenes.Find("label_loading")?.Get<Text>()?.Value.StartsWith("Download fails", StringComparison.Ordinal) == true);
        RunUntil(() => Scenes.Find("Btn_BackLobby") is not null);
        Scenes.Find("Btn_BackLobby")!.Get<Button>()!.Click();
        RunUntil(() => Scenes.CurrentName == SceneNames.Lobby);
        ExpectError("Download fails");
        RemoveErrors("Failed to download");
    }

    [Fact]
    public void A_machine_that_the_server_refuses_leads_back_to_the_lobby()
    {
        StartServer();
        StartGame();
        RunUntil(() => Scenes.CurrentName == SceneNames.Lobby);
        ThemeManager.GetInstance().EnterTheme(new Theme("GoldFish"), ThemeManager.EnterThemeType.LobbyButton);
        RunUntil(() => Scenes.CurrentName == SceneNames.LoadingTheme);
        RunUntil(() => Scenes.CurrentName == SceneNames.Lobby);
        ExpectError("Receive Error Message, cmd: rovav_enter_theme");
        ForgetLines();
    }
}
