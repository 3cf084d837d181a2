using System.Globalization;
using System.Numerics;
using Rovav.Desktop;
using Rovav.Engine;
using Rovav.Game;
using VELKFunction.Lobby.DailyLoginBonus;

namespace Rovav.Play;

/// <summary>The real client in this process, with a clock of its own and no display.</summary>
public sealed class Session : IAsyncDisposable
{
    public const double FrameSeconds = 1 / 60.0;

    /// <summary>An answer that takes longer than this in real time lets the game's clock, and its time-outs, go on.</summary>
    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(30);

    private readonly PlayOptions _options;
    private readonly string _dataFolder;
    private readonly List<string> _sounds = [];
    private Task<GameHost>? _starting;
    private GameHost? _host;
    private bool _isLogoShown;
    private bool _hasWaitedInVain;

    public Session(PlayOptions options)
    {
        _options = options;
        _dataFolder = options.DataFolder ?? Directory.CreateTempSubdirectory("play-").FullName;
        if (options.DataFolder is not null)
        {
            SetClock(Path.Combine(Directory.CreateDirectory(_dataFolder).FullName, "play-visits"));
        }
        if (options.Seed is { } seed)
        {
            Chance.Seed(seed);
        }
        Screen.Resize(options.Width, options.Height);
        Screen.OrientationWanted += Turn;
        Mixer.Played += HearSound;
        Log.Written += Listen;
        Log.ResourceMissing += ReportMissing;
    }

    /// <summary>Takes over the frames, with a clock of its own; else each is a sixtieth of a simulated second.</summary>
    public Action? PassFrame { get; set; }

    /// <summary>Errors and missing resources so far.</summary>
    public int Complaints { get; private set; }

    /// <summary>Null while none runs, or when the game plays against another one.</summary>
    public Server.GameServer? Server => _host?.Server;

    /// <summary>Starts the server and the game when the first command needs them.</summary>
    public async Task Start()
    {
        if (_host is not null)
        {
            return;
        }
        try
        {
            _host = await (_starting ?? StartServer());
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
        if (!_options.HasGift)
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
        GameProgram.ShowLogo(_dataFolder, ContentFolder.FindBuiltInPackage());
    }

    /// <summary>
    /// A player's visits are an hour apart. The server knows requests by their time, and would take those of a second visit
    /// at the same time for repeated ones.
    /// </summary>
    private static void SetClock(string file)
    {
        int visits = File.Exists(file) ? int.Parse(File.ReadAllText(file), CultureInfo.InvariantCulture) : 0;
        File.WriteAllText(file, (visits + 1).ToString(CultureInfo.InvariantCulture));
        Time.SetWallClock(Time.UtcNow.AddHours(visits));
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
            return;
        }
        _hasWaitedInVain = !SpinWait.SpinUntil(HasAllAnswers, _hasWaitedInVain ? TimeSpan.Zero : Patience);
        Loop.Frame(FrameSeconds);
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

    /// <summary>Presses a place, in pixels, for so long.</summary>
    public void Press(Vector2 pixel, double seconds)
    {
        Pointer.Press(pixel.X, pixel.Y);
        Run(seconds);
        Pointer.Release(pixel.X, pixel.Y);
        Frame();
    }

    public async ValueTask DisposeAsync()
    {
        Screen.OrientationWanted -= Turn;
        Mixer.Played -= HearSound;
        Log.Written -= Listen;
        Log.ResourceMissing -= ReportMissing;
        if (_host is not null)
        {
            Loop.Quit();
            Settings.Save();
            await _host.DisposeAsync();
        }
        if (_options.DataFolder is null)
        {
            try
            {
                Directory.Delete(_dataFolder, recursive: true);
            }
            catch (IOException)
            {
                // Something still writes there; the system clears its temporary folder.
            }
        }
    }

    private Task<GameHost> StartServer() => GameHost.StartAsync(_options.Server, _dataFolder, options => options with
    {
        Seed = _options.Seed,
        HasFirstWheel = _options.HasGift,
        HasOffers = _options.HasGift,
        Clock = () => new DateTimeOffset(Time.UtcNow),
        Log = _options.IsVerbose ? line => Console.WriteLine($"server: {line}") : null,
    });

    private static bool HasAllAnswers() => !OutsideWork.IsAny;

    private static void Turn(bool portrait)
    {
        if (portrait != Screen.IsPortrait)
        {
            Screen.Resize(Screen.Height, Screen.Width);
        }
    }

    private void HearSound(AudioSource source, SoundClip clip) => _sounds.Add(clip.Name);

    private void ReportMissing(string key)
    {
        Complaints++;
        Console.WriteLine($"missing resource: {key}");
    }

    private void Listen(LogLevel level, string text, Exception? error)
    {
        if (level == LogLevel.Error)
        {
            Complaints++;
            Console.WriteLine($"error: {text}");
            if (_options.IsVerbose && error is not null)
            {
                Console.WriteLine(error);
            }
        }
        else if (_options.IsVerbose)
        {
            Console.WriteLine($"{Time.RealNow:0.00} {text}");
        }
    }
}
