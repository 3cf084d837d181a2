/*
 * Runs the real message layer against a ScriptedServer that splits, breaks, delays or withholds
 * its replies. The constructor sets key and address, starts NetworkingManager and waits for the
 * connection, so each test begins online with a server of its own. A test then sets Answer, pushes
 * requests and runs frames until replies reach their receivers. The server works on other threads
 * while receivers run within frames, so the helpers at the end give both sides time. Game time and
 * real time differ: Wait and RunSeconds move the game's clock on, while the limit in RunUntil is
 * real time.
 */
using System.Diagnostics;
using System.Net.Sockets;
using System.Text.Json.Nodes;
using Rovav.Engine;
using VELKCom;
using VELKModel;
using VELKNet;
using VELKRovav;
using TcpClient = VELKNet.TcpClient;

namespace Rovav.Game.Tests.Net;

/// <summary>The message layer against servers that behave badly.</summary>
public class TransportTests : GameTest
{
    private readonly ScriptedServer _server = new();

    public TransportTests()
    {
        // Key, pause and address must be set before NetworkingManager is added, since the
        // connection is made with them. The server reads the same key whenever it builds a frame.
        Constants.YOU_ARE_BRILLIANT = "a key for tests";
        TcpClient.RetryPause = 50;
        // Nothing answers there: only TCP works.
        GameConfig.Init(JsonNode.Parse($$"""
            {"remote_host":"127.0.0.1","remote_port":{{_server.Port}},
             "resource_path":"","log_server":"","http_api":""}
            """)!);
        var host = new GameObject("host");
        // Switched off before it leaves for the next scene.
        host.Add<GameManager>().Enabled = false;
        VELKNet.Settings.session_key = "key";
        host.Add<NetworkingManager>();
        RunUntil(() => TcpClient.Connector?.IsConnected() == true);
    }

    public override void Dispose()
    {
        // The client is stopped before its server goes, so it doesn't take the closing for a lost
        // connection. The pause is static and has to be put back for other tests.
        NetworkingManager.Instance?.Break();
        TcpClient.RetryPause = 5000;
        _server.Dispose();
        RemoveErrors("");
        base.Dispose();
    }

    [Fact]
    public void Replies_in_single_bytes_arrive()
    {
        _server.Answer = (request, connection) =>
        {
            // The reader must collect marker, length and body across many reads, since TCP keeps
            // no message borders.
            foreach (byte part in ScriptedServer.Frame(ScriptedServer.Reply(request)))
            {
                connection.Send([part]);
            }
        };
        Assert.Equal("get_profile", Ask("get_profile").Cmd);
    }

    [Fact]
    public void Two_replies_in_one_packet_after_rubbish_arrive()
    {
        var held = new List<byte>();
        _server.Answer = (request, connection) =>
        {
            held.AddRange(ScriptedServer.Frame(ScriptedServer.Reply(request)));
            // The first request gets nothing until the second is here, so both frames leave in one
            // send.
            if (_server.Requests.Count == 2)
            {
                // The rubbish ends with half a marker, so the stream holds eight # before the
                // ====. A reader that drops everything after a failed match would miss the real
                // start.
                connection.Send([.. "rubbish ####"u8, .. held]);
            }
        };
        var replies = new List<string>();
        MessageManager.Push("first", null, reply => replies.Add(reply.Cmd));
        MessageManager.Push("second", null, reply => replies.Add(reply.Cmd));
        RunUntil(() => replies.Count == 2);
        Assert.Equal(["first", "second"], replies);
    }

    [Fact]
    public void What_a_receiver_asks_for_is_answered_in_the_next_frame_even_by_a_server_that_is_faster()
    {
        int asked = 0, answered = 0;
        MessageManager.Push("first", null, _ =>
        {
            asked = Time.FrameCount;
            MessageManager.Push("second", null, _ => answered = Time.FrameCount);
            // Holds the frame until the second reply can already be here. Even then it has to wait
            // for the next frame, so a receiver isn't called from within another one.
            Assert.True(SpinWait.SpinUntil(() => !OutsideWork.IsAny, TimeSpan.FromMinutes(1)));
        });
        RunUntil(() => answered > 0);
        Assert.Equal(asked + 1, answered);
    }

    [Fact]
    public void A_connection_cut_in_the_middle_of_a_reply_is_made_again_and_the_request_with_it()
    {
        _server.Answer = (request, connection) =>
        {
            byte[] frame = ScriptedServer.Frame(ScriptedServer.Reply(request));
            // Only the first connection is cut. The repeated request comes over the second and
            // gets a whole frame.
            if (_server.Connections == 1)
            {
                connection.Send(frame.AsSpan(0, frame.Length / 2));
                connection.Shutdown(SocketShutdown.Both);
            }
            else
            {
                connection.Send(frame);
            }
        };
        var reply = Ask("get_profile");
        // The repeat keeps its identifier, which lets a server recognise it as the same request.
        Assert.Equal((string?)_server.Requests.First()["identifier"], reply.Identifier);
        Assert.Equal(2, _server.Connections);
    }

    [Fact]
    public void Broken_replies_cost_neither_the_connection_nor_the_request()
    {
        _server.Answer = (request, connection) =>
        {
            if (_server.Requests.Count == 1)
            {
                // Marker and length are right, but the four bytes of body can't be decrypted. The
                // reader knows where the frame ends, so it can drop it and stay connected.
                connection.Send([.. "####===="u8, 0, 0, 0, 4, 1, 2, 3, 4]);
            }
            else
            {
                connection.Send(ScriptedServer.Frame(ScriptedServer.Reply(request)));
            }
        };
        Ask("get_profile");
        Assert.Equal(1, _server.Connections);
        ExpectError("Read Message Error");
    }

    [Fact]
    public void A_length_that_no_reply_has_ends_the_connection_at_once()
    {
        _server.Answer = (request, connection) =>
            connection.Send(_server.Connections == 1
                ? [.. "####===="u8, 0x7f, 0xff, 0xff, 0xff]
                : ScriptedServer.Frame(ScriptedServer.Reply(request)));
        Ask("get_profile");
        Assert.Equal(2, _server.Connections);
    }

    [Fact]
    public void A_lost_session_signs_in_again_and_repeats_the_request_with_the_new_key()
    {
        MessageHandlers.AddListener("login", reply =>
            VELKNet.Settings.session_key = JsonUtil.GetString(reply.Data, "session_key"));
        _server.Answer = (request, connection) => connection.Send(ScriptedServer.Frame((string?)request["cmd"] switch
        {
            "login" => ScriptedServer.Reply(request, data: new JsonObject { ["session_key"] = "new" }),
            _ when (string?)request["session_key"] == "key" => ScriptedServer.Reply(request, ErrorCode.ERROR_NOT_LOGIN),
            _ => ScriptedServer.Reply(request),
        }));
        int count = 0;
        MessageManager.Push("collect", new JsonObject { ["coins"] = 5 }, _ => count++);
        RunUntil(() => count > 0);
        // Leaves time for a surplus repeat to show itself, as it would raise count above 1.
        RunSeconds(10);
        Assert.Equal(1, count);
        Assert.Single(_server.Requests.Where(request => (string?)request["cmd"] == "collect")
            .Select(request => (string?)request["identifier"]).Distinct());
    }

    [Fact]
    public void Silence_is_asked_again_every_five_seconds_until_it_ends_but_reports_are_given_up()
    {
        _server.Answer = (_, _) => { };
        int answers = 0;
        MessageManager.Push("collect_checkin_bonus", new JsonObject { ["coins"] = 5 }, _ => answers++);
        MessageManager.Push("user_event", new JsonObject { ["event"] = "focus" });
        // At one request every five seconds, 130 seconds make about 26. Two requests that never
        // gave up would come to about 52, so the upper limit of 50 shows that the report stopped.
        Wait(130);
        // The last ones may still be on their way.
        RunUntil(() => _server.Requests.Count >= 30);
        Assert.Equal((true, false),
            (MessageManager.IsWaitingFor("collect_checkin_bonus"), MessageManager.IsWaitingFor("user_event")));
        Assert.True(_server.Requests.Count <= 50);
        ExpectError("Msg Timeout user_event");

        _server.Answer = (request, connection) => connection.Send(ScriptedServer.Frame(ScriptedServer.Reply(request)));
        RunUntil(() => answers > 0);
        RunSeconds(12);
        Assert.Equal(1, answers);
        // Dozens of requests came in, but with one identifier for each of the two pushes.
        Assert.Equal(2, _server.Requests.Select(request => (string?)request["identifier"]).Distinct().Count());
    }

    /// <summary>
    /// Asking again while the first request is open sends no new one: the identifier stays the
    /// same, and the later receiver takes the place of the earlier. The one reply therefore goes to
    /// exactly one of them.
    /// </summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void What_a_machine_has_asked_for_is_answered_once_however_late(bool asksAgain)
    {
        _server.Answer = (_, _) => { };
        var machine = new GameObject("machine").Add<Image>();
        var (earlier, answers) = (0, new List<string>());
        machine.SendAction("wheel", [], _ => earlier++);
        Wait(130);
        if (asksAgain)
        {
            // As on a second visit, when whoever asked first has gone.
            machine.SendAction("wheel", [], reply => answers.Add(reply.Identifier));
        }

        _server.Answer = (request, connection) => connection.Send(ScriptedServer.Frame(ScriptedServer.Reply(request)));
        RunUntil(() => earlier + answers.Count > 0);
        RunSeconds(12);

        Assert.Equal((asksAgain ? 0 : 1, asksAgain ? 1 : 0), (earlier, answers.Count));
        Assert.Single(_server.Requests.Select(request => (string?)request["identifier"]).Distinct());
    }

    [Fact]
    public void A_machine_asks_again_when_the_server_wants_that_and_hears_of_a_refusal()
    {
        _server.Answer = (request, connection) => connection.Send(ScriptedServer.Frame(ScriptedServer.Reply(
            request, _server.Requests.Count < 3 ? ErrorCode.NETWORKING_MSG_TIMEOUT : ErrorCode.ERROR_LOGICAL_EXCEPTION)));
        var codes = new List<int>();
        new GameObject("machine").Add<Image>().SendAction("wheel", [], reply => codes.Add(reply.Code));

        RunUntil(() => codes.Count > 0);

        Assert.Equal([ErrorCode.ERROR_LOGICAL_EXCEPTION], codes);
        Assert.Equal(3, _server.Requests.Count);
    }

    [Fact]
    public void A_second_reply_to_the_same_request_reaches_nobody()
    {
        _server.Answer = (_, _) => { };
        int count = 0;
        var request = new SentMessage("collect", null, _ => count++);
        MessageManager.Push(request);
        string reply = $$"""{"code":0,"cmd":"collect","identifier":"{{request.Identifier}}"}""";
        // Both are here before the next frame.
        Assert.True(MessageManager.Answer(new ReceiveMessage(reply, SendProtocols.TCP)));
        Assert.True(MessageManager.Answer(new ReceiveMessage(reply, SendProtocols.TCP)));
        RunSeconds(1);
        Assert.Equal(1, count);
    }

    [Fact]
    public void A_restart_takes_no_request_of_the_old_session_along()
    {
        _server.Answer = (_, _) => { };
        MessageManager.Push("collect", new JsonObject { ["coins"] = 5 });
        RunUntil(() => _server.Requests.Count == 1);
        NetworkingManager.Instance!.Break();
        TcpClient.Init();
        RunUntil(() => TcpClient.Connector?.IsConnected() == true);
        RunSeconds(12);
        // The first request is the old collect. After the restart a login is allowed, but
        // collecting again would belong to a session that is over.
        Assert.All(_server.Requests.Skip(1), request => Assert.Equal("login", (string?)request["cmd"]));
    }

    /// <summary>For answers that don't come.</summary>
    private static void Wait(int seconds)
    {
        for (int second = 0; second < seconds; second++)
        {
            Loop.Frame(1);
            // The clock jumps a second per frame, so this short real pause lets the network
            // threads keep up.
            Thread.Sleep(1);
        }
    }

    private ReceiveMessage Ask(string command)
    {
        ReceiveMessage? reply = null;
        // The receiver runs inside a frame, so the reply can only arrive while RunUntil keeps
        // frames going.
        MessageManager.Push(command, null, answer => reply = answer);
        RunUntil(() => reply is not null);
        return reply!;
    }

    /// <summary>
    /// Some replies never come, so each frame waits only so long for them that the clock gives the others time.
    /// </summary>
    private static void RunUntil(Func<bool> condition)
    {
        var frameTime = TimeSpan.FromMilliseconds(10);
        // The condition is checked before each frame, so no frame runs once it holds. The limit of
        // three minutes turns a hang into a failed test.
        for (var patience = Stopwatch.StartNew(); !condition(); Run())
        {
            Assert.True(patience.Elapsed.TotalMinutes < 3, "It didn't happen in time.");
            Thread.Sleep(1);
            // Ends early when no outside work is left and otherwise after 10 milliseconds, so a
            // reply that never comes can't stop the frames that bring the repeat.
            SpinWait.SpinUntil(() => !OutsideWork.IsAny, frameTime);
        }
    }
}
