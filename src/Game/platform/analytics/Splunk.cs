/*
 * SendMsg turns an event into JSON on the caller's thread and puts it in syncQueue; the thread
 * started by Init takes the texts out one at a time and posts them. OnDestroy cancels _stop, whose
 * token both Take and a running post receive. Token must be set before that thread starts, as it
 * is read once, while Collector is read for each post.
 */
using System.Globalization;
using System.Text;
using System.Text.Json.Nodes;
using Common;
using VELKModel;

/// <summary>
/// Posts diagnostic events to a remote collector, from a thread of its own. Runs only where a scene carries it.
/// </summary>
public sealed class Splunk : MonoSingleton<Splunk>
{
    public const string RecieveMsgLog = "N_R_M";

    private readonly SyncQueue<string> syncQueue = new(200);
    private readonly CancellationTokenSource _stop = new();

    /// <summary>The collector's address and the token that opens it.</summary>
    public static Uri? Collector { get; set; }

    public static string Token { get; set; } = "";

    /// <summary>
    /// Without an instance nothing happens: the event isn't even built.
    /// </summary>
    public static void SendMsg(string stepName, IDictionary<string, string> dic) =>
        Instance?.syncQueue.Enqueue(CombinatePostData(stepName, dic));

    internal static string CombinatePostData(string stepName, IDictionary<string, string> dic)
    {
        // The three entries below are set after those of dic, so they replace any of the same
        // name.
        var data = new JsonObject(dic.Select(entry => KeyValuePair.Create(entry.Key, (JsonNode?)entry.Value)))
        {
            ["user_id"] = UserData.user.GetUserID().ToString(CultureInfo.InvariantCulture),
            ["version"] = GameManager.Version,
            ["name"] = stepName,
        };
        bool isTest = PlatformHelper.GetPlatformHelper().Platform() != 0 || UserData.user.isTester;
        return new JsonObject { ["event"] = data, ["sourcetype"] = isTest ? "test" : "velk_client" }.ToJsonString();
    }

    /// <summary>
    /// A background thread doesn't keep the process alive when the game exits.
    /// </summary>
    protected override void Init() => new Thread(Send) { Name = "event collector", IsBackground = true }.Start();

    protected override void OnDestroy()
    {
        _stop.Cancel();
        base.OnDestroy();
    }

    private void Send()
    {
        using var client = new HttpClient();
        client.DefaultRequestHeaders.TryAddWithoutValidation("Authorization", "Splunk " + Token);
        // A null from Take ends the loop, and with it the thread.
        while (syncQueue.Take(_stop.Token) is { } body)
        {
            try
            {
                using var content = new StringContent(body, Encoding.UTF8, "application/json");
                client.PostAsync(Collector, content, _stop.Token).GetAwaiter().GetResult().Dispose();
                VELKNet.Logger.Info("splunk msg send : " + body);
            }
            catch (Exception error) when (error is HttpRequestException or OperationCanceledException
                or InvalidOperationException)
            {
                // The event is dropped, not put back, and the loop goes on. A null Collector also
                // ends here, as PostAsync then throws InvalidOperationException.
                VELKNet.Logger.Warning("splunk msg failed : " + error.Message);
            }
        }
    }

    // The game doesn't use what follows; the names are given.

    public const string LoadingGameError = "E_L_G";
    public const string LoadingThemeError = "E_L_T";
    public const string ResourceLoadLog = "N_R_L";
    public const string NetWorkERROR = "E_N_C";
    public const string NetWork = "N_N_C";
    public const string LoadingThemeDone = "N_L_T";
}
