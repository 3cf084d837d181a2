/*
 * Checks the server's web side: packages and resources from a content folder, and a configuration
 * that tells the client where to find them. The constructor lays out a small folder with a file
 * beside it that must stay out of reach, and each test starts its own server on it. Two tests
 * write their requests to a socket by hand, because the exact path or Host header matters there.
 */
using System.Net;
using System.Net.Http.Headers;
using System.Net.Sockets;
using System.Text;
using System.Text.Json.Nodes;

namespace Rovav.Server.Tests;

public sealed class ContentTests : IDisposable
{
    private readonly DirectoryInfo _root = Directory.CreateTempSubdirectory("rovav-content-");
    private readonly string _content;

    public ContentTests()
    {
        _content = _root.CreateSubdirectory("content").FullName;
        // It lies beside the content folder and not in it. Three steps up from resources/loading,
        // for example, would lead to it.
        File.WriteAllText(Path.Combine(_root.FullName, "secret.txt"), "secret");
        Write("packages/index.json", """{"packages":[]}""");
        Write("packages/lobby.pack", "0123456789");
        Write("resources/loading/loading_demo.jpg", "picture");
    }

    public void Dispose() => _root.Delete(recursive: true);

    [Fact]
    public async Task Packages_and_files_are_handed_out_whole_or_in_parts()
    {
        await using var server = await StartAsync();
        using var http = new HttpClient { BaseAddress = server.HttpAddress };
        Assert.Equal("""{"packages":[]}""", await http.GetStringAsync("packages/index.json"));

        // The client puts its platform's name between the root it was given and the file.
        var config = JsonNode.Parse(await http.GetStringAsync("config/velk_game_prod.txt"))!;
        // On the disk there is no android folder, so the server has to find the file without that
        // part of the path.
        var picture = config["resource_path"] + "android/loading/loading_demo.jpg";
        Assert.Equal("picture", await http.GetStringAsync(picture));
        // This is the game's own port, not the one that answers HTTP.
        Assert.Equal(server.Port, (int)config["remote_port"]!);
        Assert.True(IPAddress.TryParse((string?)config["remote_host"], out _));
        Assert.Contains("Coins have no worth", await http.GetStringAsync((string?)config["terms_page"]));

        using var request = new HttpRequestMessage(HttpMethod.Get, "packages/lobby.pack");
        // From byte 4 to the end: of the ten digits, the last six come back.
        request.Headers.Range = new RangeHeaderValue(4, null);
        using var rest = await http.SendAsync(request);
        Assert.Equal(HttpStatusCode.PartialContent, rest.StatusCode);
        Assert.Equal("456789", await rest.Content.ReadAsStringAsync());
    }

    /// <summary>
    /// The cases climb with plain dots, encoded slashes, encoded dots and an encoded backslash, and
    /// the last one tries an absolute path after a double slash.
    /// </summary>
    [Theory]
    [InlineData("/packages/../secret.txt")]
    [InlineData("/packages/..%2fsecret.txt")]
    [InlineData("/resources/%2e%2e/%2e%2e/secret.txt")]
    [InlineData("/resources/loading/..%2f..%2f..%2fsecret.txt")]
    [InlineData("/resources/..%5csecret.txt")]
    [InlineData("/packages//etc/hostname")]
    public async Task No_path_leaves_the_folder(string path)
    {
        await using var server = await StartAsync();

        // A socket, since HTTP clients tidy such paths up before they send them.
        using var tcp = new TcpClient("127.0.0.1", server.HttpPort);
        // Asking for the connection to be closed lets ReadToEndAsync come to an end.
        var request = $"GET {path} HTTP/1.1\r\nHost: localhost\r\nConnection: close\r\n\r\n";
        await tcp.GetStream().WriteAsync(Encoding.ASCII.GetBytes(request));
        using var reader = new StreamReader(tcp.GetStream());
        // Either 400 or 404 will do, as long as no file is handed out.
        Assert.Matches("^HTTP/1.1 40[04] ", await reader.ReadToEndAsync());
    }

    /// <param name="host">What the client calls the server, which may be a router's address; or nothing.</param>
    [Theory]
    [InlineData("Host: games.example:8080", "http://games.example:8080/", "games.example")]
    [InlineData("Host: games.example", "http://games.example/", "games.example")]
    [InlineData("Host: [2001:db8::1]:8080", "http://[2001:db8::1]:8080/", "2001:db8::1")]
    [InlineData("Host: xn--bcher-kva.example", "http://xn--bcher-kva.example/", "xn--bcher-kva.example")]
    [InlineData("Host:", "http://127.0.0.1:{0}/", "127.0.0.1")]
    public async Task The_configuration_leads_back_to_where_the_client_found_it(string host, string root, string name)
    {
        await using var server = await StartAsync();
        using var tcp = new TcpClient("127.0.0.1", server.HttpPort);
        // HTTP/1.0 ends the connection after the reply, so it can be read to its end. The header
        // is inserted as it stands, which allows the case with an empty Host.
        var request = $"GET /config/velk_game_prod.txt HTTP/1.0\r\n{host}\r\n\r\n";
        await tcp.GetStream().WriteAsync(Encoding.ASCII.GetBytes(request));
        using var reader = new StreamReader(tcp.GetStream());
        var reply = await reader.ReadToEndAsync();
        // The reply still has its headers, so the JSON is taken from the first brace on.
        var config = JsonNode.Parse(reply[reply.IndexOf('{', StringComparison.Ordinal)..])!;
        // Only the case without a host has a place for the port; there the address of the
        // connection is used. The port appears in the root just when the client named one, and an
        // IPv6 address keeps its brackets there but loses them in remote_host.
        Assert.Equal(string.Format(null, root, server.HttpPort) + "resources/", (string?)config["resource_path"]);
        Assert.Equal(name, (string?)config["remote_host"]);
    }

    private void Write(string file, string text)
    {
        // The folders between are created first, since WriteAllText doesn't do that.
        var path = Path.Combine(_content, file);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllText(path, text);
    }

    private Task<GameServer> StartAsync() =>
        TestServer.StartAsync(options => options with { ContentDirectory = _content });
}
