using System.Net;

namespace Rovav.Engine;

/// <summary>
/// A request to a web address that a routine can wait for. Answers are told on the main thread. Addresses that begin
/// with file:/// read a local file.
/// </summary>
public sealed class WebRequest : Wait, IDisposable
{
    private static readonly HttpClient Client =
        new(new SocketsHttpHandler { Proxy = new OutwardProxy() }) { Timeout = Timeout.InfiniteTimeSpan };

    private const int MostInAdvance = 64 * 1024 * 1024;
    private const int PartBytes = 64 * 1024;

    private readonly CancellationTokenSource _cancel = new();
    private readonly HttpRequestMessage? _request;
    private readonly OutsideWork _work;
    private Action? _done;

    private WebRequest(HttpMethod method, string address, HttpContent? body, float timeout)
    {
        _work = OutsideWork.Begin($"{method} {address}");
        const string filePrefix = "file:///";
        if (address.StartsWith(filePrefix, StringComparison.OrdinalIgnoreCase))
        {
            // "file:////home" would be read as a host by the framework's address class.
            string path = address[filePrefix.Length..];
            _ = Task.Run(() => ReadFile(Path.IsPathRooted(path) ? path : "/" + path));
            return;
        }
        if (timeout > 0 && !Time.IsSimulated)
        {
            _cancel.CancelAfter(TimeSpan.FromSeconds(timeout));
        }
        try
        {
            _request = new HttpRequestMessage(method, address) { Content = body };
        }
        catch (Exception error) when (error is UriFormatException or ArgumentException)
        {
            _work.End(() => Finish(null, error.Message));
            return;
        }
        _ = Task.Run(SendAsync);
    }

    public bool IsDone { get; private set; }

    /// <summary>0 when no answer came.</summary>
    public int Status { get; private set; }

    /// <summary>No answer at all: refused, lost or too late.</summary>
    public bool IsNetworkError { get; private set; }

    /// <summary>An answer that isn't 2xx.</summary>
    public bool IsHttpError => Status is not 0 and (< 200 or >= 300);

    public string? Error { get; private set; }

    public byte[] Bytes { get; private set; } = [];

    public string Text => System.Text.Encoding.UTF8.GetString(Bytes);

    public long BytesDone { get; private set; }

    public long BytesTotal { get; private set; }

    public float Progress => IsDone ? 1 : BytesTotal <= 0 ? 0 : (float)BytesDone / BytesTotal;

    internal override bool IsOver => IsDone;

    public static WebRequest Get(string address, float timeout = 0) => new(HttpMethod.Get, address, null, timeout);

    public static WebRequest Post(string address, HttpContent body, float timeout = 0) =>
        new(HttpMethod.Post, address, body, timeout);

    public WebRequest OnDone(Action done)
    {
        if (IsDone)
        {
            done();
        }
        else
        {
            _done += done;
        }
        return this;
    }

    /// <summary>Ends it without an answer.</summary>
    public void Dispose()
    {
        _done = null;
        _cancel.Cancel();
        _request?.Dispose();
    }

    private async Task SendAsync()
    {
        try
        {
            using var response = await Client.SendAsync(_request!, HttpCompletionOption.ResponseHeadersRead,
                _cancel.Token);
            BytesTotal = response.Content.Headers.ContentLength ?? 0;
            await using var stream = await response.Content.ReadAsStreamAsync(_cancel.Token);
            // With the length known the answer needs no second copy; but a server can name any length.
            byte[] bytes = new byte[Math.Clamp(BytesTotal, 1024, MostInAdvance)];
            // The connection holds on to what it has last read into, so that must not be the whole answer.
            byte[] part = new byte[PartBytes];
            int count;
            while ((count = await stream.ReadAsync(part, _cancel.Token)) > 0)
            {
                if (BytesDone + count > bytes.Length)
                {
                    Array.Resize(ref bytes, Math.Max(bytes.Length * 2, (int)BytesDone + count));
                }
                part.AsSpan(0, count).CopyTo(bytes.AsSpan((int)BytesDone));
                BytesDone += count;
            }
            if (BytesDone != bytes.Length)
            {
                Array.Resize(ref bytes, (int)BytesDone);
            }
            var status = response.StatusCode;
            _work.End(() => Finish(bytes, null, status));
        }
        catch (Exception error)
        {
            // Any error must end the request. A server that goes just after it has accepted causes a bare socket error.
            _work.End(() => Finish(null, error.Message));
        }
    }

    private void ReadFile(string path)
    {
        try
        {
            byte[] bytes = File.ReadAllBytes(path);
            _work.End(() => Finish(bytes, null, HttpStatusCode.OK));
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException or ArgumentException)
        {
            _work.End(() => Finish(null, error.Message));
        }
    }

    private void Finish(byte[]? bytes, string? error, HttpStatusCode status = 0)
    {
        Bytes = bytes ?? [];
        Error = error;
        Status = (int)status;
        IsNetworkError = bytes is null;
        if (IsHttpError)
        {
            Error = $"HTTP {Status}";
        }
        IsDone = true;
        Guard.Tell(_done);
    }
}
