/*
 * Downloads machine files and packages over real local HTTP and checks the retries, the change
 * between servers and what is left on disk. One listener plays both servers, told apart by the
 * paths main/ and second/. It answers in a background task, refusing as many requests as the test
 * has set and noting the paths asked for. RunUntil joins the two worlds: it waits for outside work
 * before it lets each frame pass. Failures and file contents must therefore be set before a
 * download starts.
 */
using System.Net;
using System.Text.Json.Nodes;
using Rovav.Engine;
using VELKAss.Download;
using VELKAssets;
using VELKCom;
using VELKCommon;
using VELKMod;
using VELKModel;

namespace Rovav.Game.Tests.Infra;

/// <summary>Files from two small servers, which fail as often as the test wants.</summary>
public class DownloadTests : GameTest
{
    private readonly string _folder = Directory.CreateTempSubdirectory("rovav-download-").FullName;
    private readonly HttpListener _server = new();
    /// <summary>
    /// Paths in the order of the requests, refused ones included. The server's task writes it and
    /// the tests read it once the downloads have ended.
    /// </summary>
    private readonly List<string> _asked = [];
    private readonly string _address;
    private readonly Component _runner;
    /// <summary>
    /// How many of the coming requests are refused. It goes on below zero, which means the same as
    /// zero.
    /// </summary>
    private int _failures;
    private byte[] _file = [1, 2, 3];

    public DownloadTests()
    {
        _address = $"http://127.0.0.1:{FreePort.Find()}/";
        _runner = new GameObject().Add<Runner>();
        _server.Prefixes.Add(_address);
        _server.Start();
        // Not awaited: the task ends by itself when Dispose closes the listener.
        _ = Task.Run(Serve);
        StorageHelper.SetRoots(_folder);
        Assets.Add(new MemoryPackage("lists")
            .Add("resources", new TextAsset("resources", "[]"))
            .Add("streamingassets", new TextAsset("streamingassets", "[]")));
        // Nobody is expected at port 1, so the game's own events find no server and log the errors
        // that Dispose takes out.
        GameConfig.Init(new JsonObject
        {
            ["remote_host"] = "127.0.0.1",
            ["remote_port"] = 1,
            ["log_server"] = "http://127.0.0.1:1",
            ["resource_path"] = _address + "main/",
            ["backup_resource_path"] = _address + "second/",
        });
    }

    /// <summary>
    /// The server closes first, so that no request is still served, and the storage leaves the
    /// folder before it is deleted.
    /// </summary>
    public override void Dispose()
    {
        _server.Close();
        Assets.Release("lists");
        StorageHelper.SetRoots();
        Directory.Delete(_folder, true);
        // Events for the server, which isn't there.
        RemoveErrors("No TCP connection");
        base.Dispose();
    }

    /// <summary>
    /// The three names begin alike, so removing by the beginning of a name would also take the
    /// second machine and the scene. Just the first may go, and the new file lies outside the
    /// listed folder.
    /// </summary>
    [Fact]
    public void A_machine_replaces_only_its_own_old_file()
    {
        foreach (string name in (string[])["zarudarevov", "zarudarevov2", "zarudarevovscene"])
        {
            FileUtils.SaveFile([1], $"android/rovav/{name}.bytes");
        }
        var theme = new Theme("ZarudArevov");
        Result? result = null;
        _runner.StartRoutine(new AssetsDownloader().Download(theme, (ended, _) => result = ended));
        RunUntil(() => result is not null);
        Assert.Equal(Result.Succeed, result);
        Assert.True(FileUtils.IsStorageFile(theme.GetLocalPath() + ".bytes"));
        Assert.Equal(["zarudarevov2.bytes", "zarudarevovscene.bytes"],
            Directory.GetFiles(Path.Combine(_folder, "android", "rovav")).Select(Path.GetFileName).Order());
    }

    /// <summary>
    /// The stored file can't be read with the game's key while the served one can. The proof is
    /// that the loader finishes in time and that no error is left in the log for the base class to
    /// find.
    /// </summary>
    [Fact]
    public void A_machines_file_that_another_server_has_enciphered_is_fetched_anew()
    {
        _file = XXTEAEncrypt.Encrypt(File.ReadAllBytes(BuiltContent.BuiltInPackage), Constants.PASSWORD);
        var theme = new Theme("ZarudArevov");
        FileUtils.SaveFile(XXTEAEncrypt.Encrypt([1, 2, 3, 4, 5], "another key"), theme.GetLocalPath() + ".bytes");
        var loader = new VELKRovav.ThemeAssetsLoader(theme);
        _runner.StartRoutine(loader.LoadAll());
        RunUntil(loader.IsFinished);
        Assets.Release(theme.GetLocalPath());
    }

    /// <summary>
    /// The second try starts inside the callback of the first, so the downloader must have put its
    /// state back before it calls: the percentage is already 0 there.
    /// </summary>
    [Fact]
    public void A_failure_may_be_followed_by_the_next_try_at_once()
    {
        _failures = 1;
        var downloader = new AssetsDownloader();
        var results = new List<Result>();
        var theme = new Theme("ZarudArevov");
        _runner.StartRoutine(downloader.Download(theme, OnEnd));
        RunUntil(() => results.Count == 2);
        Assert.Equal([Result.Failed, Result.Succeed], results);
        Assert.StartsWith("/second/android/", _asked[1]);
        ExpectError("Failed to download");

        void OnEnd(Result result, Rovav.Engine.WebRequest request)
        {
            results.Add(result);
            if (result == Result.Failed)
            {
                Assert.Equal(0, downloader.GetDownLoadPercentage());
                downloader.downLoadeStatus = DownLoadStatus.BACKUP;
                _runner.StartRoutine(downloader.Download(theme, OnEnd));
            }
        }
    }

    /// <summary>
    /// An empty manager counts as finished, 1, and so does asking for no item, while a new item
    /// starts at 0. Two refusals lead from main to second and back to main.
    /// </summary>
    [Fact]
    public void Packages_are_fetched_from_both_servers_in_turn()
    {
        _failures = 2;
        var manager = new GameObject().Add<ResDownLoadManager>();
        Assert.Equal((1f, true), (manager.GetDownLoadProcess(), manager.IsEmpty()));
        bool isDone = false;
        var item = manager.AddDownLoadTask(new VELKRovav.ResourcesLoader("rovav/family"), "", false,
            () => isDone = true);
        Assert.Equal((0f, 1f), (manager.GetDownLoadProcess(item), manager.GetDownLoadProcess(null)));
        RunUntil(() => isDone);
        Assert.Equal(["main", "second", "main"], _asked.Select(path => path.Split('/')[1]));
        Assert.Equal((1f, true), (manager.GetDownLoadProcess(), manager.IsEmpty()));
        Assert.True(FileUtils.IsStorageFile("rovav/family"));
        ExpectError("Failed to download");
    }

    /// <summary>
    /// The icon makes two tries. One refusal is made good by the second, while two make it give up:
    /// the badge returns and the holder stays, but the icon can be clicked in either case.
    /// </summary>
    [Theory]
    [InlineData(0, false)]
    [InlineData(1, false)]
    [InlineData(2, true)]
    public void An_icon_shows_its_machine_coming(int failures, bool isGivenUp)
    {
        _failures = failures;
        var icon = new GameObject("icon").Add<Button>();
        // Starts locked, so that becoming clickable marks the end of the download.
        icon.IsInteractable = false;
        var overlay = new GameObject("overlay", icon.GameObject);
        var badge = new GameObject("DownLoadImage", overlay);
        new GameObject("DownLoadBg", overlay);
        var holder = new GameObject("holder", overlay);
        var process = new GameObject("DownLoadProcessBg", holder).Add<GameProcess>();
        process.process_Bar = process.Add<Image>();
        var view = overlay.Add<DownLoadTheme>();
        view.SetTheme(new Theme("ZarudArevov"));
        Assert.True(badge.Active);
        view.StartRoutine(view.StartDownload(null));
        Assert.False(badge.Active);
        RunUntil(() => icon.IsInteractable);
        Assert.Equal(isGivenUp, badge.Active);
        Assert.Equal(isGivenUp, holder.Active);
        // One logged error for a refused try; taking them out also keeps Dispose from failing.
        Assert.Equal(failures, RemoveErrors("Failed to download"));
    }

    private static void RunUntil(Func<bool> condition)
    {
        for (int frame = 0; !condition(); frame++)
        {
            Assert.True(frame < 5000, "It didn't happen in time.");
            // Without this wait, thousands of simulated frames could pass before the real request
            // is answered, and the limit would depend on the computer's speed.
            WaitForOutsideWork();
            Run();
        }
    }

    private async Task Serve()
    {
        while (_server.IsListening)
        {
            HttpListenerContext context;
            try
            {
                context = await _server.GetContextAsync();
            }
            catch (Exception error) when (error is HttpListenerException or ObjectDisposedException)
            {
                return;
            }
            // Noted before the answer is sent, so that the path is there when the download ends.
            _asked.Add(context.Request.Url!.AbsolutePath);
            // Compared before it is lowered: starting at 1, the first request is refused and the
            // second is served.
            bool fails = _failures-- > 0;
            context.Response.StatusCode = fails ? 503 : 200;
            context.Response.Close(fails ? [] : _file, true);
        }
    }

    /// <summary>
    /// Has no behaviour of its own; it gives the tests a component to start routines on.
    /// </summary>
    private sealed class Runner : Component;
}
