/*
 * Plays the server's part for the transport tests on a real local socket. One task accepts
 * connections and starts another for each, which reads requests, records them in Requests and
 * hands them to Answer. A test replaces Answer to send late, broken or no replies, and uses Reply
 * and Frame to build proper ones. Dispose closes the sockets, which is what ends the waiting
 * tasks.
 */
using System.Buffers.Binary;
using System.Collections.Concurrent;
using System.Net;
using System.Net.Sockets;
using System.Text.Json.Nodes;
using VELKCom;
using VELKCommon;

namespace Rovav.Game.Tests.Net;

/// <summary>A server that answers each request as the test says, byte by byte if it wants.</summary>
internal sealed class ScriptedServer : IDisposable
{
    /// <summary>
    /// Port 0 lets the system choose a free one, so servers of different tests don't collide. Port
    /// reads the choice after Start.
    /// </summary>
    private readonly TcpListener _listener = new(IPAddress.Loopback, 0);
    private readonly ConcurrentBag<Socket> _connections = [];

    public ScriptedServer()
    {
        _listener.Start();
        _ = Task.Run(AcceptAsync);
    }

    public int Port => ((IPEndPoint)_listener.LocalEndpoint).Port;

    /// <summary>What came, oldest first.</summary>
    public ConcurrentQueue<JsonNode> Requests { get; } = new();

    /// <summary>
    /// Closed connections stay in the bag, so this counts how often a client has connected so far.
    /// </summary>
    public int Connections => _connections.Count;

    /// <summary>Gets a request and the connection to answer on.</summary>
    public Action<JsonNode, Socket> Answer { get; set; } =
        (request, connection) => connection.Send(Frame(Reply(request)));

    /// <summary>
    /// The casts make new values, because a JSON node can have only one parent and those of the
    /// request already have theirs. For the same reason, data must not belong to another node.
    /// </summary>
    public static JsonObject Reply(JsonNode request, int code = 0, JsonNode? data = null) => new()
    {
        ["code"] = code,
        ["cmd"] = (string?)request["cmd"],
        ["identifier"] = (string?)request["identifier"],
        ["data"] = data ?? new JsonObject(),
    };

    public static byte[] Frame(JsonNode reply)
    {
        // The client undoes this in reverse: decrypt, then unpack. Requests come without the
        // marker and as plain JSON, so Serve reads them differently.
        byte[] body = XXTEAEncrypt.Encrypt(
            ZipHelper.Compress(System.Text.Encoding.UTF8.GetBytes(reply.ToJsonString())), Constants.YOU_ARE_BRILLIANT);
        byte[] length = new byte[4];
        BinaryPrimitives.WriteInt32BigEndian(length, body.Length);
        return [.. "####===="u8, .. length, .. body];
    }

    public void Dispose()
    {
        _listener.Dispose();
        foreach (var connection in _connections)
        {
            connection.Dispose();
        }
    }

    private async Task AcceptAsync()
    {
        try
        {
            while (true)
            {
                var connection = await _listener.AcceptSocketAsync();
                // Small sends leave at once instead of being gathered, which matters to a test
                // that replies byte by byte.
                connection.NoDelay = true;
                _connections.Add(connection);
                _ = Task.Run(() => Serve(connection));
            }
        }
        catch (Exception error) when (error is SocketException or ObjectDisposedException)
        {
            // The test is over.
        }
    }

    private void Serve(Socket connection)
    {
        try
        {
            using var stream = new NetworkStream(connection);
            byte[] length = new byte[4];
            while (true)
            {
                stream.ReadExactly(length);
                byte[] body = new byte[BinaryPrimitives.ReadInt32BigEndian(length)];
                stream.ReadExactly(body);
                var request = JsonNode.Parse(body)!;
                if ((string?)request["cmd"] != "echo")
                {
                    // Recorded before Answer runs, so an answer that looks at Requests.Count
                    // already counts the request in hand. Echoes are answered but not counted.
                    Requests.Enqueue(request);
                }
                // This runs on a task of the connection and not on the test's thread.
                Answer(request, connection);
            }
        }
        catch (Exception error) when (error is IOException or SocketException or ObjectDisposedException)
        {
            // The client or the test has hung up.
        }
    }
}
