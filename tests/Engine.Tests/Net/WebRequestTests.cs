/*
 * Sends web requests to small servers that run in the test itself on the loopback address and
 * answer one connection each. A test starts the server, makes the request, waits until the work
 * outside the frames is done, and runs a frame before it reads the result. The default proxy
 * belongs to the whole process, so it is kept before each test and put back after it.
 */
using System.Net;
using System.Net.Sockets;

namespace Rovav.Engine.Tests.Net;

public sealed class WebRequestTests : EngineTest
{
    private readonly IWebProxy _before = HttpClient.DefaultProxy;

    public override void Dispose()
    {
        // Put back first, because the base class throws when an error has been logged.
        HttpClient.DefaultProxy = _before;
        base.Dispose();
    }

    [Theory]
    [InlineData("http://127.0.0.1:{0}/file", "the server")]
    [InlineData("http://localhost:{0}/file", "the server")]
    [InlineData("http://games.example/file", "the proxy")]
    public void Only_the_way_to_other_computers_leads_through_a_proxy(string address, string answer)
    {
        using var server = Answer("the server");
        using var proxy = Answer("the proxy");
        // The proxy is set for all three addresses. The two that name this computer must still get
        // the server's text, while the third is answered by the proxy without its name being
        // looked up here.
        HttpClient.DefaultProxy = new WebProxy("127.0.0.1", PortOf(proxy));

        using var request = WebRequest.Get(string.Format(null, address, PortOf(server)));
        WaitForOutsideWork();
        Run();
        Assert.Equal((answer, null), (request.Text, request.Error));
    }

    [Fact]
    public void An_answer_that_does_not_tell_its_length_may_begin_with_a_few_bytes()
    {
        string[] parts = [new('a', 500), new('b', 300_000)];
        // The empty header leaves out the length, so the end of the connection ends the text. All
        // 300,500 letters have to arrive, though the first part has only 500.
        using var server = Answer("", parts);

        using var request = WebRequest.Get($"http://127.0.0.1:{PortOf(server)}/file");
        WaitForOutsideWork();
        Run();
        Assert.Null(request.Error);
        Assert.Equal(string.Concat(parts), request.Text);
    }

    [Fact]
    public void A_server_that_takes_the_request_and_says_nothing_is_given_up()
    {
        using var server = new TcpListener(IPAddress.Loopback, 0);
        // It listens, so the connection is made, but nothing ever reads or answers. Only the
        // timeout of .2 seconds ends the request, with status 0.
        server.Start();

        using var request = WebRequest.Get($"http://127.0.0.1:{PortOf(server)}/", timeout: .2f);
        WaitForOutsideWork();
        Run();
        Assert.Equal((true, 0), (request.IsNetworkError, request.Status));
    }

    [Fact]
    public void All_that_wait_for_an_answer_hear_of_it_also_behind_one_that_fails()
    {
        using var server = Answer("the server");
        int told = 0;

        using var request = WebRequest.Get($"http://127.0.0.1:{PortOf(server)}/file")
            .OnDone(() => throw new InvalidOperationException("listener"))
            .OnDone(() => told++);
        WaitForOutsideWork();
        Run();
        // The second listener is told although the first one throws, and that error is logged
        // once.
        Assert.Equal((1, 1), (told, Errors.Count));
        Errors.Clear();
    }

    private static int PortOf(TcpListener listener) => ((IPEndPoint)listener.LocalEndpoint).Port;

    /// <summary>
    /// The length counts characters, which equals the bytes sent only as long as the text is plain
    /// ASCII.
    /// </summary>
    private static TcpListener Answer(string text) => Answer($"Content-Length: {text.Length}\r\n", text);

    /// <summary>What follows the header arrives part by part.</summary>
    private static TcpListener Answer(string header, params string[] parts)
    {
        // Port 0 lets the system choose a free one; PortOf reads it after the start.
        var listener = new TcpListener(IPAddress.Loopback, 0);
        listener.Start();
        _ = Task.Run(async () =>
        {
            using var client = await listener.AcceptTcpClientAsync();
            // One read is enough for these short requests; what they ask for is not looked at.
            _ = await client.GetStream().ReadAsync(new byte[4096]);
            await WriteAsync($"HTTP/1.1 200 OK\r\n{header}Connection: close\r\n\r\n");
            foreach (string part in parts)
            {
                await WriteAsync(part);
                // The pause lets the parts arrive one at a time instead of joined together.
                await Task.Delay(100);
            }

            ValueTask WriteAsync(string text) => client.GetStream().WriteAsync(System.Text.Encoding.ASCII.GetBytes(text));
        });
        return listener;
    }
}
