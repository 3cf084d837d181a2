using Common;

namespace VELKNet;

/// <summary>The message layer's log, for any thread: the lines are written on the main thread a frame later.</summary>
public static class Logger
{
    private const string Prefix = "VelkNet    ";

    public static void Info(string msg) => Post(() => LumexDebug.Log(Prefix + msg));

    public static void Warning(string msg) => Post(() => LumexDebug.LogWarning(Prefix + msg));

    public static void Error(string msg) => Post(() => LumexDebug.LogError(Prefix + msg));

    public static void Exception(Exception e) => Post(() => LumexDebug.LogException(e));

    private static void Post(Action write) => ThreadCrossHelper.Instance?.ExecuteOnMainThread(write);
}
