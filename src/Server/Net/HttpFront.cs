using System.Net;
using System.Text;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Hosting;
using Microsoft.AspNetCore.Http;
using Microsoft.Extensions.DependencyInjection;
using Microsoft.Extensions.FileProviders;
using Microsoft.Extensions.Hosting;

namespace Rovav.Server.Net;

/// <summary>The HTTP side: requests for which TCP is down, the remote configuration, and content files.</summary>
public sealed class HttpFront
{
    private const string ApiPath = "/api/game";
    private const string TermsPath = "/terms";

    private readonly WebApplication _app;
    private readonly Func<byte[], byte[]?> _answer;
    private readonly int _gamePort;

    private HttpFront(WebApplication app, Func<byte[], byte[]?> answer, int gamePort)
    {
        _app = app;
        _answer = answer;
        _gamePort = gamePort;
    }

    public int Port => new Uri(_app.Urls.First()).Port;

    /// <param name="end">Where to listen; port 0 picks a free one.</param>
    /// <param name="gamePort">The TCP port that the remote configuration names.</param>
    /// <param name="content">The folder of content files, or null.</param>
    /// <param name="answer">Turns a request's JSON into a reply's body; null when it is none.</param>
    public static async Task<HttpFront> StartAsync(
        IPEndPoint end, int gamePort, string? content, Func<byte[], byte[]?> answer, CancellationToken cancel)
    {
        // Empty: no settings from files and variables of whatever process this runs in.
        var builder = WebApplication.CreateEmptyBuilder(new WebApplicationOptions());
        builder.Services.AddRoutingCore();
        builder.Services.AddSingleton<IHostLifetime, ForeignLifetime>();
        builder.WebHost.UseKestrelCore().ConfigureKestrel(kestrel =>
        {
            kestrel.Listen(end);

            // Percent-encoding makes up to three bytes of one.
            kestrel.Limits.MaxRequestBodySize = 3 * TcpFront.LongestRequest;
        });

        var front = new HttpFront(builder.Build(), answer, gamePort);
        front.Map(content);
        await front._app.StartAsync(cancel);
        return front;
    }

    public async Task StopAsync()
    {
        await _app.StopAsync();
        await _app.DisposeAsync();
    }

    private void Map(string? content)
    {
        if (content is not null)
        {
            // The client puts its platform's name before a resource; all platforms share the files.
            _app.Use((context, next) =>
            {
                if (context.Request.Path.StartsWithSegments("/resources/android", out var file))
                {
                    context.Request.Path = "/resources" + file;
                }

                return next();
            });

            // The provider refuses every path that leaves its folder.
            _app.UseStaticFiles(new StaticFileOptions
            {
                FileProvider = new PhysicalFileProvider(Path.GetFullPath(content)),
                ServeUnknownFileTypes = true,
            });
        }

        _app.MapPost(ApiPath, (RequestDelegate)AnswerAsync);
        _app.MapGet("/config/velk_game_prod.txt", (RequestDelegate)WriteConfigurationAsync);
        _app.MapGet(TermsPath, (RequestDelegate)WriteTermsAsync);

        // Error and event reports of the client; it keeps a log of its own.
        _app.MapPost("/api/error/log", (RequestDelegate)TakeReport);
        _app.MapPost("/api/event/{kind}", (RequestDelegate)TakeReport);

        static Task TakeReport(HttpContext context) => Task.CompletedTask;
    }

    /// <summary>The whole body is the percent-encoded envelope, without a field name.</summary>
    private async Task AnswerAsync(HttpContext context)
    {
        using var reader = new StreamReader(context.Request.Body, Encoding.ASCII);
        var envelope = Uri.UnescapeDataString(await reader.ReadToEndAsync(context.RequestAborted));
        if (_answer(Encoding.UTF8.GetBytes(envelope)) is not { } body)
        {
            context.Response.StatusCode = StatusCodes.Status400BadRequest;
            return;
        }

        context.Response.ContentType = "application/octet-stream";
        context.Response.ContentLength = body.Length;
        await context.Response.Body.WriteAsync(body, context.RequestAborted);
    }

    /// <summary>Names this server as the client does, who may reach it through a router.</summary>
    private Task WriteConfigurationAsync(HttpContext context)
    {
        var host = context.Request.Host is { HasValue: true } named ? named : FindOwnAddress(context.Connection);
        var root = $"http://{host}";
        return context.Response.WriteAsync(new JsonObject
        {
            ["http_api"] = root + ApiPath,
            ["remote_host"] = new Uri(root).IdnHost,
            ["remote_port"] = _gamePort,
            ["default_theme"] = "",
            ["resource_path"] = root + "/resources/",
            ["log_server"] = root,
            ["terms_page"] = root + TermsPath,
        }.ToJsonString());
    }

    private static HostString FindOwnAddress(ConnectionInfo connection)
    {
        var address = connection.LocalIpAddress ?? IPAddress.Loopback;
        address = address.IsIPv4MappedToIPv6 ? address.MapToIPv4() : address;
        return new HostString(address.ToString(), connection.LocalPort);
    }

    private static Task WriteTermsAsync(HttpContext context)
    {
        context.Response.ContentType = "text/html; charset=utf-8";
        return context.Response.WriteAsync(DataFile.ReadText("Data/terms.html"));
    }

    /// <summary>The process decides when to end; the host's own lifetime would catch its signals.</summary>
    private sealed class ForeignLifetime : IHostLifetime
    {
        public Task WaitForStartAsync(CancellationToken cancellationToken) => Task.CompletedTask;

        public Task StopAsync(CancellationToken cancellationToken) => Task.CompletedTask;
    }
}
