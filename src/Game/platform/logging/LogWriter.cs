/*
 * Copies the log to a text file for as long as its handler is subscribed to Log.Written.
 * InitWriter picks the path, creates the file if needed and subscribes; Stop unsubscribes, and so
 * does the handler itself once the file is gone or can't be written. Because the handler is called
 * by the log, it must unsubscribe before it logs a problem of its own.
 */
using System.Globalization;
using System.Runtime.InteropServices;
using VELKAssets;

namespace Common;

/// <summary>Appends every line of the log to a file in the storage folder.</summary>
public sealed class LogWriter
{
    private readonly Lock _gate = new();
    private string m_logPath = "";

    private LogWriter()
    {
    }

    public static LogWriter instance { get; } = new();

    public void InitWriter(string logName)
    {
        m_logPath = GetLogPath(logName);
        CreateLogFile();
    }

    /// <summary>Ends the writing; the file stays.</summary>
    public void Stop() => Log.Written -= OnLogCallBack;

    private static string GetLogPath(string logName) =>
        Path.Combine(StorageHelper.persistentDataPath ?? Path.GetTempPath(), logName + ".txt");

    private void CreateLogFile()
    {
        try
        {
            if (!File.Exists(m_logPath))
            {
                File.WriteAllText(m_logPath, "");
                LumexDebug.LogFormat("Create file = {0}", m_logPath);
            }
            // Removing first keeps a second InitWriter from writing each line twice; removing an
            // absent handler does nothing.
            Log.Written -= OnLogCallBack;
            Log.Written += OnLogCallBack;
            // Runs after subscribing, so that these lines reach the file too.
            OutputSystemInfo();
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            LumexDebug.LogErrorFormat("can't Create file = {0},\n{1}", m_logPath, error);
        }
    }

    private void OnLogCallBack(LogLevel type, string condition, Exception? error)
    {
        string name = error is not null ? "Exception" : type == LogLevel.Info ? "Log" : type.ToString();
        // Plain lines need no place.
        string trace = type == LogLevel.Info ? "" : error?.StackTrace ?? Environment.StackTrace + "\n";
        lock (_gate)
        {
            // AppendAllText would create a missing file again; a file deleted during the run ends
            // the writing instead.
            if (!File.Exists(m_logPath))
            {
                // Before the error, which would come back here.
                Stop();
                LumexDebug.LogErrorFormat("not Exists File = {0} ！", m_logPath);
                return;
            }
            try
            {
                File.AppendAllText(m_logPath, $"[{Now()}]{name}：{Secrets.Mask(condition)}\n{trace}\n");
            }
            catch (Exception problem) when (problem is IOException or UnauthorizedAccessException)
            {
                // Logging it would come back here.
                Stop();
            }
        }
    }

    private static string Now() =>
        Time.UtcNow.ToLocalTime().ToString("yyyy-MM-dd HH:mm:ss:ffff", CultureInfo.InvariantCulture);

    private static void OutputSystemInfo()
    {
        LumexDebug.Log($"logger Start, time: [{Now()}], version: {GameManager.Version}.");
        LumexDebug.Log("\n\n");
        string graphics = Renderer.Device is { } device
            ? $" Graphics: {device.Name} vendor: {device.Vendor} {device.Version}"
            : "";
        // The shift by 20 turns bytes into mebibytes: 8,589,934,592 becomes 8192.
        LumexDebug.Log($"{RuntimeInformation.OSDescription} {RuntimeInformation.ProcessArchitecture} "
            + $"{Environment.ProcessorCount} "
            + $"memorySize:{GC.GetGCMemoryInfo().TotalAvailableMemoryBytes >> 20}{graphics}");
    }

    // The game doesn't use what follows; the names are given.

    public string logPath => m_logPath;
}
