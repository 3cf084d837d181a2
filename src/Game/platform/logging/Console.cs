using Rovav.Engine;

namespace Common;

/// <summary>
/// The developers' view of the log, opened with the back-quote key; it writes the log to a file too. Developers get it
/// with the game manager.
/// </summary>
public sealed class Console : Component
{
    private const string windowTitle = "Console";
    private const int Order = 9400;
    private const float margin = 20;
    private const int ShownLines = 200;

    private static readonly Dictionary<LogLevel, string> Marks = new()
    {
        [LogLevel.Info] = "",
        [LogLevel.Warning] = "! ",
        [LogLevel.Error] = "!! ",
    };

    private readonly Lock _gate = new();
    private readonly List<(LogLevel Type, string Message)> logs = [];
    private GameObject? _window;
    private Text? _lines;
    private bool _isChanged;

    public string toggleKey { get; set; } = "`";

    public bool restrictLogCount { get; set; }

    public int maxLogs { get; set; } = 99_999_999;

    public string logFile { get; set; } = "consolelog";

    public bool writeLogFile { get; set; } = true;

    /// <summary>Hides a line that is the same as the one before.</summary>
    public bool collapse { get; set; } = true;

    public bool visible
    {
        get => _window is { Active: true };
        set
        {
            _window ??= BuildWindow();
            _window.Active = value;
        }
    }

    /// <summary>What the window shows.</summary>
    internal string[] ShownMessages
    {
        get
        {
            lock (_gate)
            {
                return [.. logs
                    .Where((entry, index) => !collapse || index == 0 || entry.Message != logs[index - 1].Message)
                    .Select(entry => Marks[entry.Type] + entry.Message)];
            }
        }
    }

    public void Clear()
    {
        lock (_gate)
        {
            logs.Clear();
            _isChanged = true;
        }
    }

    protected override void OnCreate()
    {
        if (writeLogFile)
        {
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
        if (visible && _isChanged)
        {
            _isChanged = false;
            _lines!.Value = string.Join('\n', ShownMessages.TakeLast(ShownLines));
        }
    }

    protected override void OnDestroy()
    {
        LogWriter.instance.Stop();
        _window?.Destroy();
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
                logs.RemoveRange(0, logs.Count - maxLogs);
            }
            _isChanged = true;
        }
    }

    private GameObject BuildWindow()
    {
        var window = new GameObject(windowTitle).Stretch(margin);
        window.KeepAcrossScenes();
        var canvas = window.Add<Canvas>();
        (canvas.OwnOrder, canvas.SortingOrder) = (true, Order);
        window.Add<Image>().Color = new Color(0, 0, 0, .8f);
        _lines = new GameObject("lines", window).Stretch(10).Add<Text>();
        (_lines.FontSize, _lines.Alignment, _lines.IsTouchable) = (20, TextAlignment.BottomLeft, false);
        AddButton(window, "Clear", 0, Clear);
        AddButton(window, "Close", 1, () => visible = false);
        AddButton(window, "Collapse", 2, () => (collapse, _isChanged) = (!collapse, true));
        return window;
    }

    private static void AddButton(GameObject window, string name, int index, Action click)
    {
        var button = new GameObject(name, window)
        {
            AnchorMin = System.Numerics.Vector2.One,
            AnchorMax = System.Numerics.Vector2.One,
            AnchoredPosition = new System.Numerics.Vector2(-70 - 130 * index, -24),
            Size = new System.Numerics.Vector2(120, 36),
        };
        button.Add<Image>().Color = new Color(1, 1, 1, .2f);
        button.Add<Button>().Clicked += click;
        var text = new GameObject("text", button).Stretch().Add<Text>();
        (text.Value, text.FontSize, text.IsTouchable) = (name, 20, false);
    }
}
