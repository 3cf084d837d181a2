using System.Collections;
using System.Net.Http.Headers;
using System.Text;
using VELKModel;

namespace VELKNet;

/// <summary>The way to the server while the TCP connection is down or slow: one POST per request.</summary>
public sealed class HttpClient : Component, IConnector
{
    private const string Escaped = "@&;:<>=?\"'/\\!#%+$,{}|^[]`";

    private static HttpClient? _connector;

    public static HttpClient? Connector => _connector.OrNull();

    public static void Init()
    {
        if (Connector is null)
        {
            _connector = GameManager.Instance!.GameObject.GetOrAdd<HttpClient>();
        }
    }

    public void Send(SentMessage message) => StartRoutine(Post(message));

    public void Break()
    {
        _connector = null;
        Destroy();
    }

    /// <summary>Percent-encodes the envelope; it is the whole body, without a field name.</summary>
    internal static string Encode(string envelope)
    {
        var text = new StringBuilder();
        foreach (byte letter in Encoding.UTF8.GetBytes(envelope))
        {
            bool isPlain = letter is > (byte)' ' and <= (byte)'~' && !Escaped.Contains((char)letter);
            _ = isPlain ? text.Append((char)letter) : text.Append('%').Append(Convert.ToHexStringLower([letter]));
        }
        return text.ToString();
    }

    protected override void OnStart() => CallLater(ReportConnected, 1);

    private void ReportConnected() => EventSource.Add(new AntNetEvent(EventType.HTTP_CONNECTED, "Http Connected!"));

    private static IEnumerator Post(SentMessage message)
    {
        var body = new ByteArrayContent(Encoding.ASCII.GetBytes(Encode(message.ToJson())));
        body.Headers.ContentType = new MediaTypeHeaderValue("application/x-www-form-urlencoded");
        // A server that takes all and answers nothing would else be left with ever more open requests.
        using var request = WebRequest.Post(GameConfig.http_api ?? "", body, (float)MessageManager.GiveUpTime);
        yield return request;
        if (request.Error is not null || request.Status != 200)
        {
            string text =
                $"{message.Cmd}, {message.Identifier}, https, Error Code:{request.Status}, msg: {request.Error}";
            LumexDebug.LogError(text);
            EventSource.Add(new AntNetEvent(EventType.HTTP_MESSAGE_ERROR, text));
            yield break;
        }
        var reply = new ReceiveMessage(request.Bytes, SendProtocols.HTTPS);
        if (!MessageManager.Answer(reply))
        {
            Logger.Error($"Can't find sent message for Receive Msg: {message.Cmd}, {message.Identifier}");
        }
    }

    // The game doesn't use what follows; the names are given.

    public bool IsConnected() => true;
}
