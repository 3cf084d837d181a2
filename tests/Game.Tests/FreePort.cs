using System.Net;
using System.Net.Sockets;

namespace Rovav.Game.Tests;

internal static class FreePort
{
    /// <summary>Systems give programs that ask for any port higher ones, so a server that stops finds it free again.</summary>
    private const int Lowest = 20_000, Highest = 32_000;

    public static int Find()
    {
        while (true)
        {
            using var probe = new TcpListener(IPAddress.Loopback, Random.Shared.Next(Lowest, Highest));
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
