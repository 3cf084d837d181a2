/*
 * Starts the desktop game. Start checks the content and the data folder, takes the folder's lock
 * for an attended game, and returns 0 at a regular end or 1 after an exception. Run starts the
 * server on a worker thread while the first thread opens window and sound, and Play then draws
 * frames until the window closes or the loop quits. The server joins in the first frame that finds
 * its start completed, and Run stops it at the end.
 */
using System.Runtime.InteropServices;
using Rovav.Desktop;
using Rovav.Engine;
using Rovav.Game;
using Rovav.Server;

return DesktopOptions.Run(args, Start);

static int Start(DesktopOptions options)
{
    Log.Written += (level, text, _) =>
    {
        if (level != LogLevel.Info)
        {
            Terminal.WriteError(text);
        }
    };
    try
    {
        SystemLibraries.Check();
        Failure.CheckContent();
        Failure.CheckFolder(options.DataFolder);
        // Whoever wants a picture gets it, whatever else is open.
        using var game = options.IsAttended ? OnlyGame.Start(options.DataFolder) : null;
        // An attended start without a lock has called the open game to the front and ends here
        // with 0. An unattended one never asks for the lock, so its null doesn't keep it from
        // running.
        if (game is not null || !options.IsAttended)
        {
            Run(options, game);
        }
        return 0;
    }
    catch (Exception error)
    {
        Failure.Tell(error, options.DataFolder, options.IsAttended);
        return 1;
    }
}

static void Run(DesktopOptions options, OnlyGame? game)
{
    CrashReporter.CatchFatalErrors(options.DataFolder);
    EarlyCompiler.Start();
    // Beside the window, as all of them take their time. SDL wants that one on the program's first thread, which an
    // awaited call might leave.
    var starting = Task.Run(() => GameHost.StartAsync(options.Server, options.DataFolder, server => server with
    {
        MakesTesters = options.IsTester,
        LogFault = line => LumexDebug.LogError($"server: {line}"),
    }));
    var builtInPackage = Task.Run(BuiltInPackage.Find);
    try
    {
        using var window = new GameWindow("Rovav", options.Size.Width, options.Size.Height);
        using var sound = new SoundDevice();
        Play(window, sound, game, starting, builtInPackage, options);
    }
    finally
    {
        // Window and sound are already disposed, as they belong to the try block. Waiting here
        // makes Start hold its lock on the data folder until the server has stopped.
        Stop(starting).GetAwaiter().GetResult();
    }
}

static async Task Stop(Task<GameHost> starting)
{
    // SuppressThrowing is only allowed on a plain Task, hence the cast. If a failed start threw
    // here, it would replace an exception that is already leaving Run.
    await ((Task)starting).ConfigureAwait(ConfigureAwaitOptions.SuppressThrowing);
    if (starting.IsCompletedSuccessfully)
    {
        await starting.Result.DisposeAsync();
    }
}

static void Play(GameWindow window, SoundDevice sound, OnlyGame? game, Task<GameHost> starting,
    Task<string?> builtInPackage, DesktopOptions options)
{
    const double saveInterval = 1;
    Time.SetWallClock(DateTime.UtcNow);
    DeviceInfo.Current = SystemInfo.Read();
    GameProgram.ShowLogo(options.DataFolder, builtInPackage.GetAwaiter().GetResult());
    if (options.IsAttended)
    {
        window.RestoreState();
    }
    using var interrupt = PosixSignalRegistration.Create(PosixSignal.SIGINT, Close);
    using var terminate = PosixSignalRegistration.Create(PosixSignal.SIGTERM, Close);
    using var hangUp = PosixSignalRegistration.Create(PosixSignal.SIGHUP, Close);
    window.ExpectSessionEnd(End);
    window.FocusChanged += hasFocus => MainThread.Post(() => GameManager.OnPause(!hasFocus));
    var clock = new FrameClock();
    double saved = 0;
    window.Held += () =>
    {
        DrawFrame();
        window.Show();
    };
    while (!window.IsClosing && !Loop.IsQuitting)
    {
        window.HandleEvents();
        sound.Follow();
        if (game?.TakeCall() == true)
        {
            window.BringToFront();
        }
        DrawFrame();
        // The picture is taken after the drawing and before Show. The break leads to End, so the
        // settings are saved here too.
        if (options.ShotFile is { } file && Time.RealNow >= options.ShotSeconds)
        {
            window.Save(file);
            break;
        }
        window.Show();
        if (Time.RealNow - saved > saveInterval)
        {
            saved = Time.RealNow;
            window.KeepState();
            // On a worker thread, so that a slow disk doesn't hold up the frame.
            _ = Task.Run(Settings.Save);
        }
    }
    End();

    // Saves by itself instead of relying on the loop, because at the end of the session the loop
    // may not get another turn.
    static void End()
    {
        Loop.Quit();
        Settings.Save();
    }

    void DrawFrame()
    {
        // Until the start has completed, frames are drawn without a server. A failed start counts
        // as completed too: GetResult then throws its exception, which ends the loop and reaches
        // the catch in Start.
        if (!GameProgram.HasServer && starting.IsCompleted)
        {
            GameProgram.UseServer(starting.GetAwaiter().GetResult().Options with { IsDeveloper = options.IsTester });
            GameProgram.PrepareLobby();
        }
        double passed = clock.Next();
        // Before the frame, since an answer in it may tell the server's time: the clock must know by then that the
        // computer has slept. The frame itself adds the seconds that have passed.
        Time.FollowWallClock(clock.Date.AddSeconds(-passed));
        Loop.Play(passed);
        window.Draw();
    }

    static void Close(PosixSignalContext signal)
    {
        // Without this the runtime would end the process after the handler. The handler runs on
        // another thread, so the quitting is posted to the main one, where the loop ends and End
        // saves.
        signal.Cancel = true;
        MainThread.Post(Loop.Quit);
    }
}
