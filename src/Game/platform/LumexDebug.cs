/*
 * Sends the game's log lines to the engine's log. Log and LogWarning each look at their own switch
 * first, while errors and exceptions skip that check. The Format variants build their text and
 * hand it to the plain methods, so the same switches hold for them.
 */
using System.Globalization;
using Rovav.Engine;

/// <summary>Where the game logs: plain lines and warnings only while switched on, errors always. Main thread.</summary>
public static class LumexDebug
{
    private static bool _logEnable = true;
    private static bool _logWarningEnable = true;

    public static bool LogEnable => _logEnable;

    public static bool LogWarningEnable => _logWarningEnable;

    public static string GetLogSaveKey() => "DebugLogEnable";

    public static string GetLogWarningSaveKey() => "DebugLogWarningEnable";

    /// <summary>
    /// Takes effect at once, and is also stored as 1 or 0 under the key above.
    /// </summary>
    public static void SetLogEnable(bool enable)
    {
        _logEnable = enable;
        Settings.SetInt(GetLogSaveKey(), enable ? 1 : 0);
    }

    public static void SetLogWarningEnable(bool enable)
    {
        _logWarningEnable = enable;
        Settings.SetInt(GetLogWarningSaveKey(), enable ? 1 : 0);
    }

    public static void Log(object? message)
    {
        if (LogEnable)
        {
            // The full name is needed, as Log alone means this method here. Null is logged as an
            // empty line.
            Rovav.Engine.Log.Info(message?.ToString() ?? "");
        }
    }

    /// <summary>
    /// The text is built before the switch is looked at, so the arguments must fit the format even
    /// while logging is off.
    /// </summary>
    public static void LogFormat(string format, params object?[] args) => Log(Format(format, args));

    public static void LogWarning(object? message)
    {
        if (LogWarningEnable)
        {
            Rovav.Engine.Log.Warning(message?.ToString() ?? "");
        }
    }

    public static void LogWarningFormat(string format, params object?[] args) => LogWarning(Format(format, args));

    public static void LogError(object? message) => Rovav.Engine.Log.Error(message?.ToString() ?? "");

    public static void LogErrorFormat(string format, params object?[] args) => LogError(Format(format, args));

    public static void LogException(Exception exception) => Rovav.Engine.Log.Error(exception);

    /// <summary>
    /// Invariant, so that 1.5 reads "1.5" whatever the computer's language.
    /// </summary>
    private static string Format(string format, object?[] args) => string.Format(CultureInfo.InvariantCulture, format, args);
}
