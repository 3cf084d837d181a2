/*
 * Plays the game as a tester: the hidden panel behind the logo, the switch to other servers, the
 * log's contents and the report of a first login. Most tests start a server and the game, wait for
 * the lobby and then press buttons by object name. Replies arrive through callbacks, so a test
 * sends a request, keeps the reply in a local and runs the game until it is filled. The tap test
 * needs no server and works on a button of its own.
 */
using System.Text.Json.Nodes;
using Common;
using Rovav.Engine;
using Rovav.Server;
using VELKFunction.Shop;
using VELKModel;
using VELKNet;
using VELKPurchase;

namespace Rovav.Game.Tests.App;

public class TesterTests : OnlineTest
{
    /// <summary>
    /// xUnit builds a new instance for each test, so the flag is set before any test calls
    /// StartServer.
    /// </summary>
    public TesterTests() => IsTester = true;

    public override void Dispose()
    {
        // The custom unit is static and would outlast the test that chose it, so it goes back to 0
        // before the common cleanup.
        GameConfig.SetUnitcustom(0);
        base.Dispose();
    }

    [Fact]
    public void What_a_tester_chooses_behind_the_logo_comes_with_the_next_spin()
    {
        StartServer();
        StartGame();
        RunUntil(() => Scenes.CurrentName == SceneNames.Lobby);
        Choose("Toggle_respin");
        Assert.True(JsonUtil.GetInt(Spin().Data, "respin_count") > 0);

        Choose("Toggle_unitTest");
        // As a machine's scene does.
        VELKRovav.TestSpinUnitHelper.Instance.InitHelper();
        var scripted = Spin().Data!;
        // A series holds them with its first spin.
        Assert.True(JsonUtil.GetInt(scripted["spin_list"]?[0] ?? scripted, "free_spin_count") > 0);
        ExpectError("Not find theme ");

        // Opens the panel, sets one toggle and confirms. The panel must be gone afterwards, or the
        // next call would find the old one.
        static void Choose(string toggle)
        {
            Press("logo");
            RunUntil(() => Scenes.Find("fab_test_backdoor") is not null);
            Scenes.Find(toggle)!.Get<Toggle>()!.IsOn = true;
            Press("Button_confirm");
            Run();
            Assert.Null(Scenes.Find("fab_test_backdoor"));
        }
    }

    [Fact]
    public async Task A_tester_who_chooses_other_servers_plays_on_with_them()
    {
        StartServer();
        StartGame();
        RunUntil(() => Scenes.CurrentName == SceneNames.Lobby);
        await using var other = await GameServer.StartAsync(new ServerOptions
        {
            CipherKey = CipherKey, Port = FreePort.Find(), HttpPort = FreePort.Find(), HasGuide = false,
            HasFirstWheel = false, Patience = Timeout.InfiniteTimeSpan,
        });
        // In place of the one that leads all sets of servers to the same.
        var package = new MemoryPackage("configuration");
        var configuration = JsonNode.Parse(Assets.Get<TextAsset>("game_test")!.Value)!;
        // Just the port changes in the copied configuration, so the other settings stay as the
        // game had them.
        configuration["remote_port"] = other.Port;
        package.Add("game_test", new TextAsset("game_test", configuration.ToJsonString()));
        Assets.Add(package);

        Press("logo");
        RunUntil(() => Scenes.Find("fab_test_backdoor") is not null);
        Press("Button_test");
        Press("Button_confirm");
        Run();
        Assert.Equal(ServerHelper.Test, ServerHelper.GetServerName());
        // The lobby is still the current scene right after confirming. Waiting for the loading
        // scene first keeps the next wait from ending at once in the old lobby.
        RunUntil(() => Scenes.CurrentName == SceneNames.LoadingGame);
        RunUntil(() => Scenes.CurrentName == SceneNames.Lobby);
        Assert.Equal(other.Port, GameConfig.remote_port);
        // This balance is set on the second server alone, so reading it back shows which server
        // answered the profile request.
        other.SetCoins(12_345);
        ReceiveMessage? profile = null;
        MessageSender.Instance.Profile(reply => profile = reply);
        RunUntil(() => profile is not null);

        Assert.Equal(12_345, JsonUtil.GetLong(profile!.Data!["personal_info"], "coins"));
        // The first server's last reply may have come while the game began anew.
        RemoveErrors("Can't find sent message");
    }

    /// <summary>
    /// Sends one spin and runs the game until its callback has filled the reply, which makes the
    /// exchange look synchronous to the tests.
    /// </summary>
    private static ReceiveMessage Spin()
    {
        ReceiveMessage? reply = null;
        MessageSender.Instance.Spin_Mirrel("VederErud", 20_000, 0, UserData.user.Coins, 0, message => reply = message);
        RunUntil(() => reply is not null);
        // Or the next one would count as the same spin, sent twice.
        UserData.user.SpinOneMore(JsonUtil.GetLong(reply!.Data, "spintimes"));
        return reply;
    }

    [Fact]
    public void A_player_needs_ten_quick_taps_and_the_servers_word_to_get_behind_the_logo()
    {
        LumexDebug.SetLogEnable(true);
        var logo = new GameObject("logo").Add<Button>();
        logo.Add<VELKRovav.TestBackdoorBtn>();
        // Ten taps before the user data says is_test must open nothing. The two later rounds of
        // nine, 18 taps in all, must not either, because the count starts again in between; one
        // more tap then makes ten in a row.
        Tap(10);
        UserData.user.UpdateData(JsonNode.Parse("""{"personal_info":{"is_test":1}}"""));
        Tap(9);
        RunUntil(() => Lines.Any(line => line == "重置计时"));
        Tap(9);
        Assert.DoesNotContain("启动后门", Lines);
        Tap(1);
        Assert.Contains("启动后门", Lines);

        void Tap(int times)
        {
            for (int tap = 0; tap < times; tap++)
            {
                logo.Click();
            }
        }
    }

    [Fact]
    public void The_logs_of_a_tester_hold_no_secret()
    {
        StartServer();
        StartGame();
        RunUntil(() => Scenes.CurrentName == SceneNames.Lobby);
        // The real key and token are read while the game runs, because the log is searched for
        // exactly these values.
        string key = VELKNet.Settings.session_key!;
        Purchase.Instance.PurchaseProduct(ShopData.GoodsList[0], "shopping");
        Press("buy");
        string token =
            (string)JsonNode.Parse(Rovav.Engine.Settings.GetString("test_store_pending")!)![0]!["PurchaseToken"]!;
        bool isBound = false;
        MessageSender.Instance.Email_Bind("player@example.org", _ => isBound = true);
        RunUntil(() => isBound && Scenes.Find("collect") is not null);

        string log = string.Join('\n',
            [.. Lines, File.ReadAllText(LogWriter.instance.logPath), CrashReporter.BuildReport(null)]);
        // Finding the purchase check in the log shows that the exchange was logged, so the missing
        // secrets don't come from an empty log. The address is searched by its beginning, which
        // also catches one that is cut short.
        Assert.Contains("google_play_verify", log);
        Assert.All((string[])[key, token, "player@"], secret => Assert.DoesNotContain(secret, log));
    }

    [Fact]
    public void A_new_player_is_told_of_once()
    {
        StartServer();
        StartGame();
        RunUntil(() => Scenes.CurrentName == SceneNames.Lobby);
        Assert.True(GameManager.firstRegister && GameManager.firstLogin);
        GameManager.Restart();
        // Waits for the loading scene first, since the lobby from before the restart may still be
        // current.
        RunUntil(() => Scenes.CurrentName == SceneNames.LoadingGame);
        RunUntil(() => Scenes.CurrentName == SceneNames.Lobby);
        Assert.False(GameManager.firstRegister);
        Assert.Single(Lines, line => line.Contains("attribution: first login", StringComparison.Ordinal));
        ForgetLines();
    }

    private static void Press(string name) => Scenes.Find(name)!.Get<Button>()!.Click();
}
