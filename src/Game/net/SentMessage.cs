using System.Buffers.Binary;
using System.Globalization;
using System.Text;
using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace VELKNet;

/// <summary>One request. It keeps its identifier over every resend.</summary>
public sealed class SentMessage
{
    private static readonly JsonSerializerOptions Plain =
        new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    private static int ECHO_COUNT;
    private static int INDEX = 1;

    private string? _dataText;
    private OutsideWork? _journey;

    public SentMessage(string cmd, JsonNode? data = null, MessageCallback? callback = null)
    {
        FirstQueuedAt = Time.RealNow;
        Cmd = cmd;
        Data = data;
        this.callback = callback;
        Identifier = GetIdentifier();
    }

    public string Cmd { get; }

    public string Identifier { get; }

    public JsonNode? Data { get; }

    public MessageCallback? callback { get; internal set; }

    /// <summary>In seconds of the game's real time.</summary>
    public double FirstQueuedAt { get; }

    public double LastSendAt { get; private set; }

    public SentState state { get; private set; }

    public SendProtocols Protocol { get; private set; }

    /// <summary>
    /// Whether nobody waits for its answer. Everything else goes out until it is answered: the server may have moved coins
    /// with it, and whoever asked may have no other way to go on.
    /// </summary>
    internal bool IsReport => Cmd is "user_event" or "loading_time" or "log_transaction" or "coins_error"
        or "enter_lobby" or "bind_fcm" or "set_user_comefrom";

    /// <summary>Whether a reply may come at any moment; simulated clocks hold meanwhile.</summary>
    internal bool IsOnItsWay
    {
        set => Interlocked.Exchange(ref _journey, value ? OutsideWork.Begin(Cmd) : null)?.End();
    }

    private string DataText => _dataText ??= Data?.ToJsonString(Plain) ?? "\"\"";

    /// <summary>Whether both ask for the same, so that one is enough.</summary>
    public bool Equals(SentMessage other)
    {
        if (Cmd != other.Cmd)
        {
            return false;
        }
        return Cmd == "rovav_spin" || Data is null || other.Data is null
            ? Identifier == other.Identifier
            : DataText == other.DataText;
    }

    /// <summary>Sends it once, by TCP if replies are flowing there.</summary>
    public void Send()
    {
        LastSendAt = Time.RealNow;
        state = SentState.requesting;
        if (TcpClient.Connector is { } tcp && tcp.IsMesssageFlow())
        {
            Protocol = SendProtocols.TCP;
            IsOnItsWay = true;
            TcpClient.SendAsync(this);
        }
        else
        {
            if (TcpClient.Connector is { } slow)
            {
                LumexDebug.LogError(slow.GetTcpState());
            }
            Protocol = SendProtocols.HTTPS;
            IsOnItsWay = false;
            HttpClient.Connector?.Send(this);
        }
        Logger.Info($"Send<{Protocol}>: {Identifier}, {ToJson()} ");
    }

    public bool IsRequestTimeout() =>
        state == SentState.requesting && Time.RealNow - LastSendAt > Settings.REQUEST_TIMEOUT;

    /// <summary>The envelope.</summary>
    public string ToJson()
    {
        var text = new StringBuilder("{");
        Add("cmd", Quote(Cmd));
        Add("data", DataText);
        if (Settings.session_key is { } key)
        {
            Add("session_key", Quote(key));
        }
        Add("identifier", Quote(Identifier));
        Add("app_version", Quote(GameManager.Version));
        Add("kivo_deviceid", Quote(GameManager.Kivo_DeviceID));
        Add("p", Quote(Protocol.ToString()));
        return text.Append('}').ToString();

        void Add(string name, string value) =>
            text.Append(text.Length > 1 ? "," : "").Append('"').Append(name).Append("\":").Append(value);
    }

    public override string ToString() => ToJson();

    /// <summary>The TCP frame: the length, most significant byte first, and the envelope in ASCII.</summary>
    public byte[] GetBytes()
    {
        string body = EscapeNonAscii(ToJson());
        byte[] frame = new byte[4 + body.Length];
        BinaryPrimitives.WriteInt32BigEndian(frame, body.Length);
        Encoding.ASCII.GetBytes(body, frame.AsSpan(4));
        return frame;
    }

    private static string Quote(string text) => JsonValue.Create(text).ToJsonString(Plain);

    private static string EscapeNonAscii(string json)
    {
        if (Ascii.IsValid(json))
        {
            return json;
        }
        var text = new StringBuilder();
        foreach (char letter in json)
        {
            _ = letter < 128 ? text.Append(letter) : text.Append(CultureInfo.InvariantCulture, $"\\u{(int)letter:x4}");
        }
        return text.ToString();
    }

    private string GetIdentifier() => Cmd switch
    {
        "echo" => $"echo_{Interlocked.Increment(ref ECHO_COUNT)}",
        "rovav_spin" => JsonUtil.GetString(Data, "Identifier", ""),
        _ => $"cmd_{NetTimeUtils.GetCurrentTimeUnix()}_{Interlocked.Increment(ref INDEX)}",
    };
}
