/*
 * Checks work that goes on outside the frames, such as web requests. WaitForOutsideWork lets it
 * finish, and the next frame hands over its result.
 */
using System.Net.Sockets;

namespace Rovav.Engine.Tests.Core;

public sealed class OutsideWorkTests : EngineTest
{
    [Fact]
    public void A_request_ends_whatever_error_its_sending_meets()
    {
        // Port 0 lets the system choose a free one. Since somebody listens there, the error has to
        // come from the content and not from a refused connection.
        using var listener = new TcpListener(System.Net.IPAddress.Loopback, 0);
        listener.Start();
        using var request = WebRequest.Post($"http://{listener.LocalEndpoint}/", new BrokenContent());

        WaitForOutsideWork();
        Run();
        Assert.True(request.IsDone);
        Assert.True(request.IsNetworkError);
    }

    [Fact]
    public void A_new_world_neither_waits_for_old_work_nor_gets_its_result()
    {
        var results = new List<string>();
        var old = OutsideWork.Begin("old");
        // Reset drops the old work, so its end later has no effect. A second end of the present
        // work is ignored as well.
        Loop.Reset();
        Assert.False(OutsideWork.IsAny);

        var present = OutsideWork.Begin("present");
        old.End(() => results.Add("old"));
        Assert.Equal("present", OutsideWork.Names);

        present.End(() => results.Add("present"));
        present.End(() => results.Add("again"));
        Run();
        Assert.Equal(["present"], results);
    }

    /// <summary>
    /// Fails both when asked for its length and when sent, with an error that isn't an
    /// HttpRequestException.
    /// </summary>
    private sealed class BrokenContent : HttpContent
    {
        protected override Task SerializeToStreamAsync(Stream stream, System.Net.TransportContext? context) =>
            throw new SocketException((int)SocketError.NotConnected);

        protected override bool TryComputeLength(out long length) =>
            throw new SocketException((int)SocketError.NotConnected);
    }
}
