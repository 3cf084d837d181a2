using System.Net;
using System.Net.Sockets;

namespace Rovav.Engine.Tests.Net;

public sealed class WebRequestTests : EngineTest
{
    private readonly IWebProxy _before = HttpClient.DefaultProxy;

    public override void Dispose()
    {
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
        HttpClient.DefaultProxy = new WebProxy("127.0.0.1", PortOf(proxy));

        using var request = WebRequest.Get(string.Format(null, address, PortOf(server)));
        WaitForOutsideWork();
        Run();
        Assert.Equal((answer, null), (request.Text, request.Error));
    }

    private static int PortOf(TcpListener listener) => ((IPEndPoint)listener.LocalEndpoint).Port;

    private static TcpListener Answer(string text)
    {
        var listener = new TcpListener(IPAddress.Loopback, 0);
        listener.Start();
        _ = Task.Run(async () =>
        {
            using var client = await listener.AcceptTcpClientAsync();
            _ = await client.GetStream().ReadAsync(new byte[4096]);
            await client.GetStream().WriteAsync(System.Text.Encoding.ASCII.GetBytes(
                $"HTTP/1.1 200 OK\r\nContent-Length: {text.Length}\r\nConnection: close\r\n\r\n{text}"));
        });
        return listener;
    }
}
