using System.Text.Json.Nodes;
using Rovav.Engine;
using VELKModel;
using VELKRovav;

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

        RunUntil(() =>
            Scenes.Find("label_loading")?.Get<Text>() is { } label
                && label.Value.StartsWith("Download fails", StringComparison.Ordinal));
        RunUntil(() => Scenes.Find("Btn_BackLobby") is not null);
        Scenes.Find("Btn_BackLobby")!.Get<Button>()!.Click();
        RunUntil(() => Scenes.CurrentName == SceneNames.Lobby);
        ExpectError("Download fails");
        RemoveErrors("Failed to download");
    }

    [Fact]
    public void A_configured_machine_opens_without_the_lobby()
    {
        // Not there yet, which the machine must not take for an answer.
        RovavResourcesLoader.ClearOnExitTheme();
        Assert.Null(RovavResourcesLoader.GetAnimationSpine("lan"));
        StartServer();
        StartGame();
        GameConfigHelper.RemoteAddress = "http://127.0.0.1:1/";
        var config = JsonNode.Parse(Settings.GetString("server_address")!)!;
        config["default_theme"] = "VederErud";
        Settings.SetString("SERVER_CONFIGproduction", config.ToJsonString());
        var scenes = new List<string>();
        RunUntil(() =>
        {
            if (scenes.LastOrDefault() != Scenes.CurrentName)
            {
                scenes.Add(Scenes.CurrentName!);
            }
            return OpenMachine.IsAtRest;
        });
        Assert.Equal([SceneNames.Logo, SceneNames.Start, SceneNames.LoadingTheme, "vedererud_scene"], scenes[1..]);
        // The machine asks before the player is signed in, and again afterwards.
        RemoveErrors("\"code\":20001");
        config["default_theme"] = "";
        GameConfig.Init(config);
    }

    [Fact]
    public void A_machine_that_the_server_refuses_leads_back_to_the_lobby()
    {
        StartServer();
        StartGame();
        RunUntil(() => Scenes.CurrentName == SceneNames.Lobby);

        // Whoever goes back while a machine loads doesn't meet its picture before the next one.
        var machines = ThemeManager.GetInstance();
        ThemeListBtnManager.Enter(machines.GetThemeByName("VederErud")!, ThemeManager.EnterThemeType.LobbyButton);
        RunUntil(() => ThemeLoadingConfig.Instance!.IsComplete);
        RunUntil(() => Scenes.CurrentName == SceneNames.LoadingTheme);
        Assert.Null(ThemeLoadingConfig.Instance!.loading_bg);
        Scenes.Load(SceneNames.LoadingLobby);
        RunUntil(() => Scenes.CurrentName == SceneNames.Lobby);

        // A family has a package, as a machine does, but the server offers nothing of its name.
        machines.EnterTheme(new Theme("BaseThunderStorm"), ThemeManager.EnterThemeType.LobbyButton);
        RunUntil(() => Scenes.CurrentName == SceneNames.LoadingTheme);
        RunUntil(() => Scenes.CurrentName == SceneNames.Lobby);
        ExpectError("Receive Error Message, cmd: rovav_enter_theme");
        ForgetLines();
    }
}
