/*
 * Collects logged errors on whichever thread they occur and posts them to the log server from
 * OnUpdate. Handler files each error under a hash of its text and stack trace in
 * ReceiveStacktraceList, which the lock guards. Once a frame OnUpdate takes that batch and merges
 * it into SendStacktraceList, which keeps the counters for as long as the component lives.
 * OpenSend then decides whether a kind is due, and Post sends it.
 */
using System.Globalization;
using System.Text;
using System.Text.Json.Nodes;
using VELKCom;
using VELKModel;

/// <summary>
/// Tells the log server about errors, each kind a limited number of times. Runs where a scene carries it.
/// </summary>
public sealed class ExceptionHandler : Component
{
    private readonly Lock _gate = new();
    private readonly Dictionary<string, ExceptionInfo> SendStacktraceList = [];
    private Dictionary<string, ExceptionInfo> ReceiveStacktraceList = [];

    /// <summary>Hears the engine's log, on any thread.</summary>
    public void Handler(LogLevel type, string logString, Exception? error)
    {
        // This also keeps the warnings logged below from being collected in their turn.
        if (type != LogLevel.Error)
        {
            return;
        }
        string trace = error?.StackTrace ?? "";
        LumexDebug.LogWarningFormat("{0},--{1},--{2}", logString, trace, type);
        var info = new ExceptionInfo(Secrets.Mask(logString), trace, Time.UtcNow.ToLocalTime()
            .ToString(CultureInfo.InvariantCulture));
        lock (_gate)
        {
            // A repeat within the same batch is dropped here, so an error logged five times
            // between two updates counts once.
            if (!ReceiveStacktraceList.TryAdd(Constants.GetMD5(logString + trace), info))
            {
                return;
            }
        }
        LumexDebug.LogWarningFormat("Handler++ReceiveStacktraceList {0}", logString);
    }

    protected override void OnEnable() => Log.Written += Handler;

    protected override void OnDisable() => Log.Written -= Handler;

    protected override void OnUpdate()
    {
        Dictionary<string, ExceptionInfo> received;
        // The lock covers only the swap for an empty dictionary; logging and posting happen
        // outside it, so other threads hardly wait.
        lock (_gate)
        {
            if (ReceiveStacktraceList.Count == 0)
            {
                return;
            }
            (received, ReceiveStacktraceList) = (ReceiveStacktraceList, []);
        }
        foreach (var (key, info) in received)
        {
            // A known kind keeps its first record, with its first time and counters; the new one
            // is discarded.
            SendStacktraceList.TryAdd(key, info);
            OpenSend(SendStacktraceList[key]);
        }
    }

    private static void OpenSend(ExceptionInfo info)
    {
        info.occurTimes++;
        LumexDebug.LogWarningFormat("OpenSend++++ {0}", info);
        // The first report passes because lastSentTime starts at negative infinity. If the error
        // returns in two more frames before MinOverTime is over, those only raise occurTimes to 3;
        // the next one after it is posted with 4, if MaxSendTimes allows.
        if (Time.RealNow - info.lastSentTime > StackTraceConfine.MinOverTime
            && info.sendTimes < StackTraceConfine.MaxSendTimes)
        {
            LumexDebug.LogWarningFormat("OpenSend------ {0}", info);
            // Counted before the answer is known, so a failed post uses up one of the tries too.
            info.sendTimes++;
            info.lastSentTime = Time.RealNow;
            Post(info);
        }
    }

    private static void Post(ExceptionInfo info)
    {
        string body = new JsonObject
        {
            ["package_name"] = GameManager.PackName,
            ["app_version"] = GameManager.Version,
            ["first_time"] = info.first_time,
            ["user_id"] = UserData.user.GetUserID(),
            ["phone_type"] = GameManager.DeviceModel,
            ["os"] = GameManager.DeviceSystem,
            ["occur_times"] = info.occurTimes,
            ["scene"] = GameConfig.scene_name,
            ["name"] = info.logname,
            ["traceback"] = info.trace,
        }.ToJsonString();
        var content = new ByteArrayContent(Encoding.UTF8.GetBytes(body));
        LumexDebug.LogWarningFormat("sendpost--{0}--,{1}", GameConfig.log_path, content);
        var request = WebRequest.Post(GameConfig.log_path, content);
        request.OnDone(() =>
        {
            LumexDebug.Log("---**");
            LumexDebug.Log("*-*" + (request.Error ?? request.Text));
            request.Dispose();
        });
    }
}
