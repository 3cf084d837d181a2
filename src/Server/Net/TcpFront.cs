using System.Buffers;
using System.Buffers.Binary;
using System.Collections.Concurrent;
using System.IO.Pipelines;
using System.Net;
using System.Net.Sockets;

namespace Rovav.Server.Net;

/// <summary>
/// The game protocol over TCP. A request is a big-endian length and that many bytes of JSON; a reply is a marker, a
/// big-endian length and the enciphered body. Each connection is served on its own, in the order of its requests.
/// </summary>
public sealed class TcpFront
{
    /// <summary>More than any honest request; a connection that announces more is closed.</summary>
    public const int LongestRequest = 1 << 20;

    private static readonly byte[] Marker = "####===="u8.ToArray();

    private readonly TcpListener _listener;
    private readonly Func<ReadOnlySequence<byte>, byte[]?> _answer;
    private readonly TimeSpan _patience;
    private readonly Action<string> _log;
    private readonly CancellationTokenSource _stop = new();
    private readonly ConcurrentDictionary<Task, byte> _connections = new();
    private readonly Task _accepting;
    private int _hangUps;

    /// <param name="end">Where to listen; port 0 picks a free one.</param>
    /// <param name="answer">Turns a request's bytes into a reply's body; null sends nothing.</param>
    /// <param name="patience">How long a client may stay silent, or refuse to read, before it is dropped.</param>
    /// <param name="log">Takes one line each time.</param>
    public TcpFront(
        IPEndPoint end, Func<ReadOnlySequence<byte>, byte[]?> answer, TimeSpan patience, Action<string> log)
    {
        _answer = answer;
        _patience = patience;
        _log = log;
        _listener = new TcpListener(end);
        _listener.Start(backlog: 512);
        _accepting = AcceptAsync();
    }

    public int Port => ((IPEndPoint)_listener.LocalEndpoint).Port;

    /// <summary>Carries out the next request, but closes its connection in place of replying.</summary>
    public void HangUp() => Volatile.Write(ref _hangUps, 1);

    public async Task StopAsync()
    {
        await _stop.CancelAsync();
        _listener.Stop();
        await _accepting;
        await Task.WhenAll(_connections.Keys);
    }

    private async Task AcceptAsync()
    {
        while (!_stop.IsCancellationRequested)
        {
            try
            {
                var client = await _listener.AcceptTcpClientAsync(_stop.Token);
                var serving = Task.Run(() => ServeAsync(client));
                _connections.TryAdd(serving, 0);
                _ = serving.ContinueWith(done => _connections.TryRemove(done, out _), TaskScheduler.Default);
            }
            catch (Exception error) when (error is OperationCanceledException or ObjectDisposedException)
            {
                return;
            }
            catch (SocketException error)
            {
                // Out of sockets, or a client that hung up before it was accepted: others may still come.
                _log($"accept failed: {error.SocketErrorCode}");
                await Task.Delay(50);
            }
        }
    }

    private async Task ServeAsync(TcpClient client)
    {
        using var owner = client;
        var stream = client.GetStream();
        var reader = PipeReader.Create(stream);
        try
        {
            client.NoDelay = true;
            while (await ReadAsync(reader) is { IsCompleted: false } read)
            {
                var rest = read.Buffer;
                while (TakeRequest(ref rest) is { } request)
                {
                    var reply = _answer(request);
                    if (Interlocked.Exchange(ref _hangUps, 0) > 0)
                    {
                        return;
                    }

                    if (reply is { } body)
                    {
                        await WriteAsync(stream, body);
                    }
                }

                reader.AdvanceTo(rest.Start, rest.End);
            }
        }
        catch (Exception error) when (error is IOException or OperationCanceledException or InvalidDataException)
        {
            // Connections end in many ways; none concerns the other clients.
            _log($"connection closed: {error.Message}");
        }
        catch (Exception error)
        {
            _log($"connection failed: {error.GetType().Name}");
        }
        finally
        {
            await reader.CompleteAsync();
        }
    }

    private async Task<ReadResult> ReadAsync(PipeReader reader)
    {
        using var limit = CancellationTokenSource.CreateLinkedTokenSource(_stop.Token);
        limit.CancelAfter(_patience);
        return await reader.ReadAsync(limit.Token);
    }

    private async Task WriteAsync(NetworkStream stream, byte[] body)
    {
        var frame = new byte[Marker.Length + 4 + body.Length];
        Marker.CopyTo(frame, 0);
        BinaryPrimitives.WriteInt32BigEndian(frame.AsSpan(Marker.Length), body.Length);
        body.CopyTo(frame, Marker.Length + 4);

        using var limit = CancellationTokenSource.CreateLinkedTokenSource(_stop.Token);
        limit.CancelAfter(_patience);
        await stream.WriteAsync(frame, limit.Token);
    }

    private static ReadOnlySequence<byte>? TakeRequest(ref ReadOnlySequence<byte> held)
    {
        var reader = new SequenceReader<byte>(held);
        if (!reader.TryReadBigEndian(out int length))
        {
            return null;
        }

        if (length is <= 0 or > LongestRequest)
        {
            throw new InvalidDataException($"a request of {length} bytes was announced");
        }

        if (!reader.TryReadExact(length, out var request))
        {
            return null;
        }

        held = held.Slice(reader.Position);
        return request;
    }
}
