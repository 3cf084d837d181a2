/// <summary>
/// Keeps what a crash report needs: the player, the scene, the last lines and errors. The desktop program writes it to
/// a file when it dies of an error.
/// </summary>
public static class CrashReporter
{
    private const int MaxLines = 100;

    private static readonly Lock Gate = new();
    private static readonly Queue<string> Lines = new();
    private static readonly SortedDictionary<string, string> Values = [];

    public static void SetUserId(string userId) => SetValue("user", userId);

    public static void SetValue(string name, string value)
    {
        lock (Gate)
        {
            Values[name] = value;
        }
    }

    public static void Log(string text)
    {
        lock (Gate)
        {
            Lines.Enqueue($"{DateTime.UtcNow:HH:mm:ss} {Secrets.Mask(text)}");
            if (Lines.Count > MaxLines)
            {
                Lines.Dequeue();
            }
        }
    }

    /// <summary>An error the game survived.</summary>
    public static void Record(Exception error) => Log(error.ToString());

    public static string BuildReport(Exception? fatal)
    {
        lock (Gate)
        {
            var values = Values.Select(pair => $"{pair.Key}: {pair.Value}");
            return string.Join('\n', [.. values, "", .. Lines, "", Secrets.Mask(fatal?.ToString() ?? "")]);
        }
    }

    /// <summary>Writes a report into the folder for an error that nothing caught.</summary>
    public static void CatchFatalErrors(string folder) => AppDomain.CurrentDomain.UnhandledException += (_, fatal) =>
        Save(folder, fatal.ExceptionObject as Exception);

    /// <returns>The report's file; null when the disk doesn't take it.</returns>
    public static string? Save(string folder, Exception? fatal)
    {
        string file = Path.Combine(folder, $"crash-{DateTime.UtcNow:yyyyMMdd-HHmmss}.txt");
        try
        {
            AtomicFile.Write(file, BuildReport(fatal));
            return file;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            return null;
        }
    }
}
