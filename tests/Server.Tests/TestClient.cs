/*
 * Connects to a game server over TCP, sends JSON requests and checks the replies. SendAsync wraps
 * a request with Envelope and Frame, writes it and takes the next frame from ReadAsync as its
 * answer, so requests on one client must follow one another. ReadAsync undoes the cipher and the
 * compression through Decode. LoginAsync fills SessionKey and UserId, which later requests carry.
 */
using System.Buffers.Binary;
using System.IO.Compression;
using System.Net.Sockets;
using System.Text;
using System.Text.Json.Nodes;

namespace Rovav.Server.Tests;

/// <summary>Speaks the protocol from the other side, written apart from the server's code.</summary>
public sealed class TestClient : IDisposable
{
    public const string Key = "a key of which 16 count";

    /// <summary>A reply that is later than this won't come. A busy computer needs seconds for one.</summary>
    public static readonly TimeSpan Patience = TimeSpan.FromMinutes(3);

    private readonly TcpClient _tcp = new();
    private int _requests;

    private TestClient(int port) => _tcp.Connect("127.0.0.1", port);

    public NetworkStream Stream => _tcp.GetStream();

    public string? SessionKey { get; set; }

    public int UserId { get; set; }

    public static TestClient Connect(GameServer server) => new(server.Port);

    public static TestClient Connect(int port) => new(port);

    public static async Task<TestClient> SignInAsync(GameServer server, string device = "device-1")
    {
        var client = Connect(server);
        var reply = await client.LoginAsync(device);
        Assert.Equal(0, (int)reply["code"]!);
        return client;
    }

    public async Task<JsonObject> LoginAsync(string device, string? identifier = null)
    {
        var login = new JsonObject { ["login_type"] = "Guest", ["guest_id"] = device };
        var reply = await SendAsync("login", login, identifier);
        if (reply["data"] is { } data)
        {
            SessionKey = (string?)data["session_key"];
            UserId = (int)data["user_id"]!;
        }

        return reply;
    }

    /// <summary>What the server has told last of what happened meanwhile; any reply may bring it.</summary>
    public JsonNode? News { get; private set; }

    /// <summary>Sends a request and expects its "data" back.</summary>
    public async Task<JsonObject> GetAsync(string command, JsonObject? data = null, string? identifier = null)
    {
        var reply = await SendAsync(command, data, identifier);
        Assert.True((int)reply["code"]! == 0, reply.ToJsonString());
        return reply["data"] as JsonObject ?? [];
    }

    /// <summary>The player is there on so many days. When the clock leaps over them, only one passes for him.</summary>
    public async Task LiveThroughAsync(int days, Action nextDay)
    {
        for (var day = 0; day < days; day++)
        {
            nextDay();
            await GetAsync("get_profile");
        }
    }

    public async Task<JsonObject> SendAsync(string command, JsonObject? data = null, string? identifier = null)
    {
        // The GUID and the counter keep identifiers apart. A test that passes its own can send the
        // same one again.
        identifier ??= $"cmd_{UserId}_{Guid.NewGuid():N}_{++_requests}";
        await Stream.WriteAsync(Frame(Envelope(command, data, identifier)));
        var reply = await ReadAsync();
        Assert.Equal(command, (string?)reply["cmd"]);
        Assert.Equal(identifier, (string?)reply["identifier"]);
        // News is taken out of the data, so that tests see only the command's own answer. The
        // property keeps its last value when a reply brings none.
        if (reply["data"] is JsonObject answer && answer.Remove("news", out var news))
        {
            News = news;
        }

        return reply;
    }

    public string Envelope(string command, JsonObject? data, string identifier)
    {
        // The clone is needed because a JsonNode can have only one parent, and a caller may send
        // the same object again.
        var envelope = new JsonObject { ["cmd"] = command, ["data"] = data is null ? "" : data.DeepClone() };
        if (SessionKey is not null)
        {
            envelope["session_key"] = SessionKey;
        }

        envelope["identifier"] = identifier;
        envelope["app_version"] = "1.0.0";
        envelope["p"] = "TCP";
        return envelope.ToJsonString();
    }

    /// <summary>
    /// The length goes before the text as four bytes, highest first: 300 characters give 00 00 01
    /// 2C. Characters equal bytes here, because ToJsonString escapes what isn't ASCII.
    /// </summary>
    public static byte[] Frame(string envelope)
    {
        var frame = new byte[4 + envelope.Length];
        BinaryPrimitives.WriteInt32BigEndian(frame, envelope.Length);
        Encoding.ASCII.GetBytes(envelope, frame.AsSpan(4));
        return frame;
    }

    public async Task<JsonObject> ReadAsync()
    {
        using var limit = new CancellationTokenSource(Patience);
        var head = new byte[12];
        await Stream.ReadExactlyAsync(head, limit.Token);
        Assert.Equal("####====", Encoding.ASCII.GetString(head, 0, 8));
        var body = new byte[BinaryPrimitives.ReadInt32BigEndian(head.AsSpan(8))];
        await Stream.ReadExactlyAsync(body, limit.Token);
        return Decode(body);
    }

    public static JsonObject Decode(byte[] body)
    {
        using var plain = new GZipStream(new MemoryStream(Decipher(body, Key)), CompressionMode.Decompress);
        return JsonNode.Parse(plain)!.AsObject();
    }

    public void Dispose() => _tcp.Dispose();

    /// <summary>
    /// This is XXTEA deciphering. The data must be whole words of four bytes and not empty, since
    /// its word count is a divisor below.
    /// </summary>
    public static byte[] Decipher(byte[] data, string key)
    {
        var keyBytes = new byte[16];
        // Only 16 bytes of the key count, and a shorter key is filled up with zeros.
        Encoding.UTF8.GetBytes(key).AsSpan(..Math.Min(16, key.Length)).CopyTo(keyBytes);
        var k = Words(keyBytes);
        var v = Words(data);
        var n = v.Length;
        // Fewer words get more rounds: 2 words give 6 + 26 = 32, and 52 give 7. The sum starts at
        // that multiple, wrapping as a uint, and each round takes one step off, so it ends at
        // exactly 0.
        var sum = (uint)(6 + 52 / n) * 0x9E3779B9;
        for (var y = v[0]; sum != 0; sum -= 0x9E3779B9)
        {
            var e = (sum >> 2) & 3;
            for (var p = n - 1; p >= 0; p--)
            {
                // Going from last to first matters, as y carries the word undone just before. For
                // p = 0 the modulo makes z the last word.
                var z = v[(p + n - 1) % n];
                v[p] -= (((z >> 5) ^ (y << 2)) + ((y >> 3) ^ (z << 4))) ^ ((sum ^ y) + (k[(p & 3) ^ e] ^ z));
                y = v[p];
            }
        }

        var plain = new byte[data.Length];
        Buffer.BlockCopy(v, 0, plain, 0, plain.Length);
        // The last word holds the length of the plain data, so the slice drops the padding and
        // that word itself.
        return plain[..(int)v[n - 1]];
    }

    private static uint[] Words(byte[] bytes)
    {
        var words = new uint[bytes.Length / 4];
        Buffer.BlockCopy(bytes, 0, words, 0, bytes.Length);
        return words;
    }
}
