using System.Net;
using System.Net.Sockets;

namespace Rovav.Game.Tests;

internal static class FreePort
{
    /// <summary>Systems give programs that ask for any port higher ones, so a server that stops finds it free again.</summary>
    private const int Lowest = 20_000, Highest = 32_000;

    /// <summary>Counted on, since a server may ask for its second port before it listens at the first.</summary>
    private static int _next = Random.Shared.Next(Lowest, Highest);

    public static int Find()
    {
        while (true)
        {
            _next = _next < Highest ? _next + 1 : Lowest;
            using var probe = new TcpListener(IPAddress.Loopback, _next);
            try
            {
                probe.Start();
                return ((IPEndPoint)probe.LocalEndpoint).Port;
            }
            catch (SocketException)
            {
                // Somebody else has it.
            }
        }
    }
}
