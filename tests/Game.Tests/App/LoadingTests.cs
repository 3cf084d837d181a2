/*
 * Checks that the game's start copes with bad answers. One test puts a ScriptedServer in place of
 * the real one for messages, while files still come from the real server; the other downloads the
 * server addresses from a path that doesn't exist.
 */
using System.Text.Json.Nodes;
using Rovav.Engine;
using Rovav.Game.Tests.Net;
using VELKModel;

namespace Rovav.Game.Tests.App;

public class LoadingTests : OnlineTest
{
    [Fact]
    public void A_configuration_with_a_part_missing_is_reported_and_asked_for_again()
    {
        StartServer();
        using var scripted = new ScriptedServer();
        scripted.Answer = (request, connection) =>
        {
            var data = new JsonObject { ["session_key"] = "key", ["login_times"] = 1 };
            // The request being answered is already counted, so the first answer lacks the list
            // and the second has it.
            if (CountOf(scripted, "all_config") > 1)
            {
                data["register_sku_ids"] = new JsonArray();
            }
            connection.Send(ScriptedServer.Frame(ScriptedServer.Reply(request, data: data)));
        };
        // The settings are static, and those of an earlier test would hide that the part is
        // missing.
        UserData.gameConf = null;
        StartGame(scripted.Port, Server.HttpAddress.ToString());

        // Without settings that skip it, the sign-in page comes.
        RunUntil(() => Scenes.Find("playGameBtn") is not null, 40);
        Assert.Equal(2, CountOf(scripted, "all_config"));
        // The failure is also reported to the server, as a request whose data names the error.
        Assert.Contains(scripted.Requests, request =>
            request["data"] is JsonObject report && (string?)report["error"] == "all_config.parse");
        ExpectError("Parse AllConfig Error : register_sku_ids");
        ForgetLines();
    }

    [Fact]
    public void An_error_page_does_not_take_the_place_of_the_servers_addresses()
    {
        StartServer();
        StartGame();
        RunUntil(() => Scenes.CurrentName == SceneNames.Lobby);
        string stored = Settings.GetString("SERVER_CONFIGproduction")!;
        GameConfigHelper.RemoteAddress = Server.HttpAddress + "config/nowhere.txt";
        var download = GameManager.Instance!.StartRoutine(GameConfigHelper.DownloadsServerConfig());
        RunUntil(() => download.IsDone);
        // Neither the stored text nor the port in use may change.
        Assert.Equal(stored, Settings.GetString("SERVER_CONFIGproduction"));
        Assert.Equal(Server.Port, GameConfig.remote_port);
    }

    private static int CountOf(ScriptedServer server, string command) =>
        server.Requests.Count(request => (string?)request["cmd"] == command);
}
