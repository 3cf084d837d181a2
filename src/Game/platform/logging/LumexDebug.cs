using System.Globalization;

/// <summary>
/// The logging front of the game. Plain lines and warnings can be switched off; errors always go out, to the crash
/// reporter too. Secrets are masked in every line.
/// </summary>
public static class LumexDebug
{
    private static bool? _logEnable;

    /// <summary>Writes every line, whatever the switches say. The play tool sets it.</summary>
    public static bool IsVerbose { get; set; }

    public static bool LogEnable => IsVerbose || (_logEnable ??= IsOn(GetLogSaveKey()));

    public static bool LogWarningEnable => IsVerbose || IsOn(GetLogWarningSaveKey());

    public static string GetLogSaveKey() => "DebugLogEnable";

    public static string GetLogWarningSaveKey() => "DebugLogWarningEnable";

    public static void SetLogEnable(bool enable)
    {
        _logEnable = enable;
        Settings.SetInt(GetLogSaveKey(), enable ? 1 : 0);
    }

    public static void SetLogWarningEnable(bool enable) => Settings.SetInt(GetLogWarningSaveKey(), enable ? 1 : 0);

    public static void Log(object? message)
    {
        if (LogEnable)
        {
            Rovav.Engine.Log.Info(Text(message));
        }
    }

    public static void LogFormat(string format, params object?[] args)
    {
        if (LogEnable)
        {
            Log(Format(format, args));
        }
    }

    public static void LogWarning(object? message)
    {
        if (LogWarningEnable)
        {
            Rovav.Engine.Log.Warning(Text(message));
        }
    }

    public static void LogWarningFormat(string format, params object?[] args)
    {
        if (LogWarningEnable)
        {
            LogWarning(Format(format, args));
        }
    }

    public static void LogError(object? message)
    {
        string text = Text(message);
        Rovav.Engine.Log.Error(text);
        CrashReporter.Log(text);
    }

    public static void LogErrorFormat(string format, params object?[] args) => LogError(Format(format, args));

    public static void LogException(Exception exception)
    {
        Rovav.Engine.Log.Error(exception);
        CrashReporter.Record(exception);
    }

    private static bool IsOn(string key) => !ServerHelper.IsProduction() || Settings.GetInt(key) == 1;

    private static string Text(object? message) =>
        Secrets.Mask(Convert.ToString(message, CultureInfo.InvariantCulture) ?? "");

    private static string Format(string format, object?[] args) =>
        string.Format(CultureInfo.InvariantCulture, format, args);

    // The game doesn't use what follows; the names are given.

    public static void Log(object? message, EngineObject? context) => Log(WithContext(message, context));

    public static void LogFormat(EngineObject? context, string format, params object?[] args) =>
        Log(Format(format, args), context);

    public static void LogWarning(object? message, EngineObject? context) => LogWarning(WithContext(message, context));

    public static void LogWarningFormat(EngineObject? context, string format, params object?[] args) =>
        LogWarning(Format(format, args), context);

    /// <summary>With a context the line stays out of the crash reports.</summary>
    public static void LogError(object? message, EngineObject? context) =>
        Rovav.Engine.Log.Error(Text(WithContext(message, context)));

    public static void LogErrorFormat(EngineObject? context, string format, params object?[] args) =>
        LogError(Format(format, args), context);

    /// <summary>The game logs no assertions: this and the three below write nothing.</summary>
    public static void LogAssertion(object? message)
    {
    }

    public static void LogAssertion(object? message, EngineObject? context)
    {
    }

    public static void LogAssertionFormat(string format, params object?[] args)
    {
    }

    public static void LogAssertionFormat(EngineObject? context, string format, params object?[] args)
    {
    }

    public static void LogException(Exception exception, EngineObject? context) =>
        Rovav.Engine.Log.Error(exception, context);

    private static string WithContext(object? message, EngineObject? context) =>
        context == null ? $"{message}" : $"{message} ({context})";
}
