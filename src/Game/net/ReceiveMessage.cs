using System.Globalization;
using System.Text;
using System.Text.Json.Nodes;
using Common;
using VELKCom;
using VELKCommon;

namespace VELKNet;

/// <summary>One reply of the server.</summary>
public sealed class ReceiveMessage
{
    /// <summary>Seconds on the way from which a reply is reported as slow.</summary>
    private const double SlowDelay = 2;

    /// <summary>Never reported as slow.</summary>
    private static readonly string[] excludeCmd = ["rovav_spin", "echo"];

    /// <summary>
    /// Whether the latest reply couldn't be deciphered, as when the game was started with another key than the server.
    /// </summary>
    public static bool IsKeyWrong { get; private set; }

    /// <summary>From a body as it comes over the network: enciphered and compressed.</summary>
    /// <exception cref="InvalidDataException">The body can't be read.</exception>
    public ReceiveMessage(byte[] body, SendProtocols protocol)
    {
        Protocol = protocol;
        byte[]? zipped = XXTEADecrypt.Decrypt(body, Constants.YOU_ARE_BRILLIANT);
        IsKeyWrong = zipped is null;
        Init(Encoding.UTF8.GetString(
            ZipHelper.Decompress(zipped ?? throw new InvalidDataException("The reply can't be deciphered."))));
    }

    public ReceiveMessage(string text, SendProtocols protocol)
    {
        LumexDebug.Log(text);
        Protocol = protocol;
        Init(text);
    }

    public ReceiveMessage(string text, SentMessage request)
    {
        this.request = request;
        Init(text);
    }

    /// <summary>A reply made without the server.</summary>
    public ReceiveMessage(int code, string msg, string cmd, JsonNode? data = null) =>
        (Code, Msg, Cmd, Data) = (code, msg, cmd, data);

    /// <summary>The request it answers.</summary>
    public SentMessage? request { get; set; }

    public SendProtocols Protocol { get; }

    /// <summary>The whole text as it came.</summary>
    public string __msg { get; private set; } = "";

    /// <summary>0 is success; see <see cref="ErrorCode"/>.</summary>
    public int Code { get; set; }

    public string Msg { get; set; } = "";

    public string Identifier { get; set; } = "";

    public string Cmd { get; set; } = "";

    public JsonNode? Data { get; set; }

    /// <summary>Unix seconds; 0 when the server didn't tell.</summary>
    public double Sever_Send_Time { get; set; }

    public bool IsSucceed() => Code == ErrorCode.NETWORKING_CONNECTED;

    public override string ToString() => $"cmd: {Cmd}, code: {Code}, msg: {Msg}, identifier: {Identifier}";

    /// <summary>Hands the reply to the request's callback, else to the listener of its command.</summary>
    public void Callback()
    {
        var receiver = request?.callback ?? MessageHandlers.GetMessageCallback(this);
        if (receiver is null)
        {
            Logger.Warning($"Receive Message Callback is null, {Cmd}, {Identifier}");
            return;
        }
        receiver(this);
    }

    /// <summary>Reports a slow reply to the event collector.</summary>
    public void RecordReceiveTime(double seconds) => ThreadCrossHelper.Instance?.ExecuteOnMainThread(() =>
    {
        if (!excludeCmd.Contains(Cmd))
        {
            Splunk.SendMsg(Splunk.RecieveMsgLog, new Dictionary<string, string>
            {
                ["cmd"] = Cmd,
                ["msg_time"] = Math.Round(seconds, 3).ToString(CultureInfo.InvariantCulture),
            });
        }
    }, 0);

    private void Init(string text)
    {
        __msg = text;
        var json = JsonNode.Parse(text) as JsonObject ?? throw new InvalidDataException("The reply is no JSON object.");
        Code = JsonUtil.ParseInt(json["code"] ?? throw new InvalidDataException("The reply has no code."), 0);
        Cmd = JsonUtil.GetString(json, "cmd", "");
        Msg = JsonUtil.GetString(json, "msg", "");
        Identifier = JsonUtil.GetString(json, "identifier", "");
        Data = json["data"];
        Sever_Send_Time = JsonUtil.GetDouble(json, "server_send_time");
        double serverNow = NetTimeUtils.GetCurServerTimeUnix();
        if (Sever_Send_Time != 0 && serverNow != 0)
        {
            double delay = serverNow - Sever_Send_Time;
            Logger.Info(string.Create(CultureInfo.InvariantCulture, $"cmd:{Cmd},receive time :{delay}"));
            if (delay > SlowDelay)
            {
                RecordReceiveTime(delay);
            }
        }
        string line = $"Recv<{Protocol}>: {Identifier}, {text} ";
        if (IsSucceed())
        {
            Logger.Info(line);
        }
        else
        {
            Logger.Error(line);
        }
    }

    // The game doesn't use what follows; the names are given.

    /// <summary>Whole seconds since the request was made; only identifiers like "cmd_1700000000_2" tell it.</summary>
    public long GetPastTime()
    {
        long now = NetTimeUtils.GetCurrentTimeUnix();
        double made = double.Parse(Identifier.Split('_')[1], CultureInfo.InvariantCulture);
        Logger.Info("TimeUtils.GetCurrentTimeUnix():" + now);
        Logger.Info("Identifier:" + Identifier);
        Logger.Info(string.Create(CultureInfo.InvariantCulture, $"double.Parse(Identifier.Split('_')[1]:{made}"));
        return now - (long)made;
    }
}
