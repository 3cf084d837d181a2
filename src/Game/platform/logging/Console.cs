/*
 * Collects log lines in memory and shows them in a window that is built at its first use.
 * HandleLog only masks a line and adds it to the list; OnUpdate later writes what is new to the
 * window, and only while that is visible. The position in _next ties the two together, so whatever
 * shortens or redraws the list must move it as well.
 */
namespace Common;

/// <summary>
/// The developers' view of the log, opened with the back-quote key; it writes the log to a file too. Developers get it
/// with the game manager.
/// </summary>
public sealed class Console : Component
{
    private static readonly Dictionary<LogLevel, Color> Colors = new()
    {
        [LogLevel.Info] = Color.White,
        [LogLevel.Warning] = new(1, .92f, .016f),
        [LogLevel.Error] = new(1, 0, 0),
    };

    private readonly Lock _gate = new();
    private readonly List<(LogLevel Type, string Message)> logs = [];
    private ConsoleWindow? _window;

    /// <summary>The next of the logs that the window doesn't show yet.</summary>
    private int _next;

    public string toggleKey { get; set; } = "`";

    public bool restrictLogCount { get; set; }

    public int maxLogs { get; set; } = 99_999_999;

    public string logFile { get; set; } = "consolelog";

    public bool writeLogFile { get; set; } = true;

    /// <summary>Hides a line that is the same as the one before.</summary>
    public bool collapse { get; set; } = true;

    public bool visible
    {
        get => _window.OrNull() is { GameObject.Active: true };
        set
        {
            // The window is kept once built; later changes only switch its object on and off, so
            // its lines stay.
            _window ??= OpenWindow();
            _window.GameObject.Active = value;
        }
    }

    public void Clear()
    {
        lock (_gate)
        {
            logs.Clear();
        }
        // Without the reset, _next would lie past the end of the emptied list and new lines would
        // stay hidden until the count caught up.
        ShowAnew();
    }

    protected override void OnCreate()
    {
        if (writeLogFile)
        {
            // The writer listens to the log by itself, so the file goes on growing while this
            // component is disabled, until OnDestroy stops it.
            LogWriter.instance.InitWriter(logFile);
        }
    }

    protected override void OnEnable()
    {
        Log.Written += HandleLog;
        Keyboard.Typed += OnTyped;
    }

    protected override void OnDisable()
    {
        Log.Written -= HandleLog;
        Keyboard.Typed -= OnTyped;
    }

    protected override void OnUpdate()
    {
        if (!visible)
        {
            return;
        }
        lock (_gate)
        {
            // Skips what the window would drop at once: with 1000 logs and _next at 0, drawing
            // starts at 800.
            _next = Math.Max(_next, logs.Count - ConsoleWindow.MostLines);
            for (; _next < logs.Count; _next++)
            {
                var (type, message) = logs[_next];
                if (!collapse || _next == 0 || message != logs[_next - 1].Message)
                {
                    _window!.Write(message, Colors[type]);
                }
            }
        }
    }

    protected override void OnDestroy()
    {
        LogWriter.instance.Stop();
        _window.OrNull()?.GameObject.Destroy();
    }

    private void OnTyped(string text)
    {
        if (text == toggleKey)
        {
            visible = !visible;
        }
    }

    private void HandleLog(LogLevel type, string message, Exception? error)
    {
        lock (_gate)
        {
            logs.Add((type, Secrets.Mask(message)));
            if (restrictLogCount && logs.Count > maxLogs)
            {
                int surplus = logs.Count - maxLogs;
                logs.RemoveRange(0, surplus);
                // The indexes shift with the removal: if 3 lines go and _next was 10, the same
                // line is now at 7.
                _next = Math.Max(0, _next - surplus);
            }
        }
    }

    private ConsoleWindow OpenWindow()
    {
        var window = ConsoleWindow.Open();
        window.AddButton("Clear", Clear);
        window.AddButton("Close", () => visible = false);
        window.AddToggle("Collapse", collapse, isOn =>
        {
            collapse = isOn;
            // Repeats are judged only when a line is drawn, so a new setting needs a full redraw.
            ShowAnew();
        });
        return window;
    }

    private void ShowAnew()
    {
        _window.OrNull()?.Clear();
        _next = 0;
    }
}
