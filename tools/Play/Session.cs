using System.Globalization;
using System.Numerics;
using System.Text.Json.Nodes;
using Rovav.Desktop;
using Rovav.Engine;
using Rovav.Game;
using Rovav.Server;
using Rovav.Server.Machines;
using VELKAss;
using VELKFunction.Lobby;
using VELKFunction.Lobby.DailyLoginBonus;
using VELKModel;
using VELKRovav;

namespace Rovav.Play;

/// <summary>The real client in this process, with a clock of its own and no display.</summary>
public sealed class Session : IDisposable
{
    public const double FrameSeconds = 1 / 60.0;

    /// <summary>
    /// An answer that takes longer than this in real time lets the game's clock, and its time-outs, go on.
    /// </summary>
    private static readonly TimeSpan Patience = TimeSpan.FromMinutes(3);

    /// <summary>A press that is held for longer is no click.</summary>
    private const double ClickSeconds = .1;

    private static readonly TimeSpan PatienceAfterLoss = TimeSpan.FromMilliseconds(2);

    /// <summary>When the same requests are still open after so many waits, theirs are the lost answers.</summary>
    private const int EnoughWaits = 10;

    /// <summary>After so much of its time the client has noticed that a reply was lost.</summary>
    private const double ResendSeconds = VELKNet.Settings.REQUEST_TIMEOUT + .5;

    private const string ClockFile = "play-clock";

    /// <summary>
    /// What the client logs when a reply or a connection was lost on purpose: that it goes another way or signs in again,
    /// and that a request which was sent twice is answered twice.
    /// </summary>
    private static readonly string[] SignsOfLoss =
    [
        "Can't find sent message", "Recv empty data", "Connection Error", "_socket : ", "Networking ReadError", "Networking Msg Timeout",
        "Connection timed out", "Connection reset by peer", "Broken pipe",
        "not logged in", ", https, Error Code:",
    ];

    private readonly List<string> _sounds = [];
    private readonly List<string> _complaints = [];
    private readonly Lazy<MachineCatalogue> _machines = new(() => new MachineCatalogue(withUnreleased: true));
    private int? _seed;
    private SlowFrames? _slowFrames;
    /// <summary>Ends with the session. There is none if the caller has named a folder.</summary>
    private string? _temporaryFolder;
    private readonly Task<string?> _builtInPackage = Task.Run(BuiltInPackage.Find);
    private Task<GameHost>? _starting;
    private GameHost? _host;
    private bool _isLogoShown;
    private bool _hasWaitedInVain;
    private int _replacedReplies;
    private int _lostReplies;
    private double _askedAgainAt;
    private string _lostRequests = "";
    private int _waitsBesideLoss;
    private bool _hasCutOff;
    private TimeSpan _clockBehind;

    public Session(PlayOptions options)
    {
        Options = options;
        LumexDebug.IsVerbose = options.IsVerbose;
        Time.IsSimulated = true;
        Screen.OrientationWanted += Turn;
        Mixer.Played += HearSound;
        Log.Written += Listen;
        Log.ResourceMissing += ReportMissing;
        // Nobody is there to read them.
        WebPage.Opener = _ => { };
        Begin(options.DataFolder, options.Seed);
        if (options.HasPopups)
        {
            _ = new SurprisePopups(this);
        }
    }

    public event Action? FramePassed;

    public PlayOptions Options { get; }

    public string DataFolder { get; private set; } = "";

    /// <summary>
    /// Takes over the frames, with a clock of its own; else each is a sixtieth of a simulated second.
    /// </summary>
    public Action? PassFrame { get; set; }

    /// <summary>Parts of logged lines that are no fault of this play, such as what the server may refuse in it.</summary>
    public List<string> Refusals { get; } = [];

    /// <summary>How many errors and missing resources there have been so far.</summary>
    public int Complaints => _complaints.Count;

    /// <summary>All machines of the local server, also those that aren't released yet.</summary>
    public MachineCatalogue Machines => _machines.Value;

    /// <summary>Null while none runs, or when the game plays against another one.</summary>
    public GameServer? Server => _host?.Server;

    public GameServer LocalServer => Server ?? throw new StepFailed("this needs the local server");

    private bool IsReplyLost => Server?.LostReplies > _replacedReplies;

    public string GetComplaint(int index) => _complaints[index];

    /// <summary>Starts the server and the game when the first command needs them.</summary>
    public void Start()
    {
        if (_host is not null)
        {
            return;
        }
        try
        {
            _host = (_starting ?? Task.Run(StartServer)).GetAwaiter().GetResult();
        }
        catch (IOException error)
        {
            throw new StepFailed($"the game server doesn't start: {error.Message}");
        }
        if (!_isLogoShown)
        {
            ShowLogo();
        }
        GameProgram.UseServer(_host.Options);
        // An earlier session in this process must not take away what a first visit of the lobby shows.
        GameManager.login_lobby = 0;
        // Nor may its quest invite this player: a configuration that names none keeps the last one.
        LobbyInfoData.GetInstance().UpdateData(new JsonObject { ["quest"] = new JsonObject() });
        if (!Options.HasGift)
        {
            DailyLoginBonusData.GetInstance().SetLastOpen();
        }
    }

    /// <summary>Starts the server already, on another thread.</summary>
    public Task StartServerEarly() => _starting = Task.Run(StartServer);

    /// <summary>As the desktop program does while the server starts; <see cref="Start"/> goes on from there.</summary>
    public void ShowLogo()
    {
        _isLogoShown = true;
        GameProgram.ShowLogo(DataFolder, _builtInPackage.GetAwaiter().GetResult());
    }

    /// <summary>Ends the game and its server, and starts both with a new player.</summary>
    public void StartAnew(int seed)
    {
        EndGame();
        ClearData();
        Begin(null, seed);
        Start();
    }

    /// <summary>Copies what a kill would leave on the disk, just after the program's saving of every second.</summary>
    /// <param name="later">When the player comes back by his clock, beside the usual hour.</param>
    public void CopyData(string folder, TimeSpan later = default)
    {
        WaitForAnswers();
        Save(later);
        // The database's shared memory belongs to the running process, and half a file may be gone at any moment.
        foreach (string file in Directory.EnumerateFiles(DataFolder, "*", SearchOption.AllDirectories)
            .Where(file => !file.EndsWith("-shm", StringComparison.Ordinal)
                && !file.Contains(".partial", StringComparison.Ordinal)))
        {
            string copy = Path.Combine(folder, Path.GetRelativePath(DataFolder, file));
            Directory.CreateDirectory(Path.GetDirectoryName(copy)!);
            File.Copy(file, copy);
        }
    }

    /// <summary>The clips that have begun to play since the last call.</summary>
    public string[] TakeSounds()
    {
        string[] sounds = [.. _sounds];
        _sounds.Clear();
        return sounds;
    }

    /// <summary>One frame. The clock holds while a request is on its way.</summary>
    public void Frame()
    {
        if (PassFrame is not null)
        {
            PassFrame();
            FramePassed?.Invoke();
        }
        else
        {
            WaitForAnswers();
            Loop.Play(_slowFrames?.Next() ?? FrameSeconds, FramePassed);
        }
    }

    /// <summary>Holds until all answers have come; the game hears of them in its next frame.</summary>
    public void WaitForAnswers()
    {
        if (HasAllAnswers())
        {
            _hasWaitedInVain = false;
            _waitsBesideLoss = 0;
            _replacedReplies = _lostReplies = Server?.LostReplies ?? 0;
            return;
        }
        _hasWaitedInVain = !WaitUntil(
            () => HasAllAnswers() || IsReplyLost, _hasWaitedInVain ? TimeSpan.Zero : Patience);
        if (IsReplyLost)
        {
            // The client must notice the loss by its clock. Once it has asked again, the second answer is waited for.
            WaitBesideLoss();
            if (LocalServer.LostReplies > _lostReplies)
            {
                (_lostReplies, _askedAgainAt) = (LocalServer.LostReplies, Time.RealNow + ResendSeconds);
            }
            else if (Time.RealNow > _askedAgainAt)
            {
                _replacedReplies = _lostReplies;
            }
        }
    }

    /// <summary>
    /// Other answers may still come. Once it is clear that none will before the client asks again, no frame waits any
    /// more: minutes without an answer would take as long as thousands of waits.
    /// </summary>
    private void WaitBesideLoss()
    {
        bool mayAskAgain = Time.RealNow > _askedAgainAt - .6;
        if (!SpinWait.SpinUntil(() => HasAllAnswers() || (!mayAskAgain && IsLossAlone()), PatienceAfterLoss))
        {
            string open = OutsideWork.Names;
            string[] names = open.Split(", ");
            // Work of other kinds has a name of several words. Of several requests each must have lost its answer.
            bool isLoss = names.Length <= LocalServer.LostReplies - _replacedReplies && !names.Any(name => name.Contains(' '));
            _waitsBesideLoss = isLoss && open == _lostRequests ? _waitsBesideLoss + 1 : 0;
            _lostRequests = open;
        }

        bool IsLossAlone() => _waitsBesideLoss >= EnoughWaits && OutsideWork.Names == _lostRequests;
    }

    /// <summary>Loses the connection in place of the next reply. What the client then logs of it is no fault.</summary>
    public void HangUp()
    {
        _hasCutOff = true;
        LocalServer.HangUp();
    }

    /// <summary>The next request is refused, and the client signs in again.</summary>
    public void ForgetSession()
    {
        _hasCutOff = true;
        LocalServer.ForgetSessions();
    }

    /// <summary>The computer's clock, which the local server reads. The client follows it, but never back.</summary>
    public DateTime Clock
    {
        get => Time.UtcNow - _clockBehind;
        set
        {
            WaitForAnswers();
            Time.FollowWallClock(value);
            _clockBehind = Time.UtcNow - value;
        }
    }

    public void Run(double seconds)
    {
        for (double end = Time.RealNow + seconds - FrameSeconds / 2; Time.RealNow < end;)
        {
            Frame();
        }
    }

    /// <summary>Lets the game go on until something is true; false when it isn't in that time.</summary>
    public bool RunUntil(Func<bool> condition, double longest)
    {
        for (double end = Time.RealNow + longest; !condition(); Frame())
        {
            if (Time.RealNow >= end)
            {
                return false;
            }
        }
        return true;
    }

    /// <summary>Presses a place, in pixels, for some seconds.</summary>
    /// <param name="isSingle">Else a click on a slow computer may become a double one.</param>
    public void Press(Vector2 pixel, double seconds, bool isSingle = false)
    {
        if (seconds < ClickSeconds && _slowFrames is not null)
        {
            _slowFrames.Click(pixel, isSingle);
        }
        else
        {
            Pointer.Press(pixel.X, pixel.Y);
            Run(seconds);
            Pointer.Release(pixel.X, pixel.Y);
        }
        Frame();
    }

    public void PressKey(Key key)
    {
        Keyboard.Press(key);
        Frame();
    }

    public void Dispose()
    {
        EndGame();
        ClearData();
        Screen.OrientationWanted -= Turn;
        Mixer.Played -= HearSound;
        Log.Written -= Listen;
        Log.ResourceMissing -= ReportMissing;
    }

    /// <summary>Leaves nothing behind, unless the caller has named a folder. Also when the play is stopped from outside.</summary>
    public void ClearData()
    {
        try
        {
            if (_temporaryFolder is not null)
            {
                Directory.Delete(_temporaryFolder, recursive: true);
            }
        }
        catch (IOException)
        {
            // Something still writes there; the system clears its temporary folder.
        }
    }

    private void Begin(string? dataFolder, int? seed)
    {
        (_seed, _clockBehind) = (seed, default);
        _slowFrames = Options.IsSlow ? new SlowFrames(seed ?? 1) : null;
        _temporaryFolder = dataFolder is null ? Directory.CreateTempSubdirectory("play-").FullName : null;
        DataFolder = _temporaryFolder ?? Directory.CreateDirectory(dataFolder!).FullName;
        // A player's visits are an hour apart. The server knows requests by their time, and would take those of a
        // second visit at the same time for repeated ones.
        string clock = Path.Combine(DataFolder, ClockFile);
        if (File.Exists(clock))
        {
            long ticks = long.Parse(File.ReadAllText(clock), CultureInfo.InvariantCulture);
            Time.SetWallClock(new DateTime(ticks, DateTimeKind.Utc).AddHours(1));
        }
        if (seed is not null)
        {
            Chance.Seed(seed.Value);
        }
        // The rest of a window of another shape stays black.
        var size = Options.Size;
        var view = Screen.FindView(size.Width, size.Height, portrait: size.Height > size.Width);
        Screen.Resize(view.Width, view.Height);
    }

    private void Save(TimeSpan later = default)
    {
        Settings.Save();
        File.WriteAllText(Path.Combine(DataFolder, ClockFile),
            (Clock + later).Ticks.ToString(CultureInfo.InvariantCulture));
    }

    /// <summary>Leaves an empty world, in which another game can start.</summary>
    private void EndGame()
    {
        if (_host is { } host)
        {
            WaitForAnswers();
            Loop.Quit();
            Save();
            // What objects complain of while their world is taken apart is no fault of the play.
            Log.Written -= Listen;
            Settings.Open(null);
            // The server hears as little of this way out as of a closed window.
            MachineVisit.Current.Spins = null;
            TopBarUIController.Instance?.HomeOnClick();
            WaitForAnswers();
            Loop.Reset();
            // The world's end has taken all listeners away.
            Mixer.Played += HearSound;
            ResourcesLoaderPool.ClearOnEnterTheme();
            Assets.Reset();
            ThemeManager.current_theme = null;
            Log.Written += Listen;
            Task.Run(() => host.DisposeAsync().AsTask()).GetAwaiter().GetResult();
        }
        (_host, _starting, _isLogoShown) = (null, null, false);
    }

    private Task<GameHost> StartServer() => GameHost.StartAsync(Options.Server, DataFolder, options => options with
    {
        Seed = _seed,
        Machines = Machines,
        HasFirstWheel = Options.HasGift,
        HasOffers = Options.HasGift,
        HasGuide = Options.HasGuide,
        SideGames = Options.SideGames,
        // Else the server would take the other account's unknown device for the first player's.
        IsPersonal = !Options.ChangesAccount,
        Clock = () => new DateTimeOffset(Clock).ToLocalTime(),
        Uptime = () => TimeSpan.FromSeconds(Time.RealNow),
        Patience = Timeout.InfiniteTimeSpan,
        Log = Options.IsVerbose ? line => Console.WriteLine($"server: {line}") : null,
    });

    private static bool HasAllAnswers() => !OutsideWork.IsAny;

    /// <summary>Waits in short pieces: while a process is stopped, time passes but no answer can come.</summary>
    private static bool WaitUntil(Func<bool> condition, TimeSpan patience)
    {
        var piece = TimeSpan.FromMilliseconds(100);
        for (var waited = TimeSpan.Zero; waited < patience; waited += piece)
        {
            if (SpinWait.SpinUntil(condition, piece))
            {
                return true;
            }
        }
        return condition();
    }

    private static void Turn(bool portrait)
    {
        if (portrait != Screen.IsPortrait)
        {
            Screen.Resize(Screen.Height, Screen.Width);
        }
    }

    private void HearSound(AudioSource source, SoundClip clip) => _sounds.Add(clip.Name);

    private void ReportMissing(string key) => Complain($"missing resource: {key}");

    private void Listen(LogLevel level, string text, Exception? error)
    {
        bool isLoss = (_hasCutOff || Server?.LostReplies > 0)
            && SignsOfLoss.Any(sign => text.Contains(sign, StringComparison.Ordinal));
        bool isRefusal = Refusals.Exists(refusal => text.Contains(refusal, StringComparison.Ordinal));
        if (level == LogLevel.Error && !isLoss && !isRefusal)
        {
            string? place = error?.StackTrace?.Split('\n').FirstOrDefault(line => line.Contains(":line "));
            Complain($"error: {text} {place?.Trim()}".TrimEnd());
            if (Options.IsVerbose && error is not null)
            {
                Console.WriteLine(error);
            }
        }
        else if (Options.IsVerbose)
        {
            Console.WriteLine($"{Time.RealNow:0.00} {text}");
        }
    }

    /// <summary>An error of every frame is printed once.</summary>
    private void Complain(string line)
    {
        lock (_complaints)
        {
            if (!_complaints.Contains(line))
            {
                Console.WriteLine(line);
            }
            _complaints.Add(line);
        }
    }
}
