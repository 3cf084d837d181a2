using System.Net;
using System.Net.Sockets;

namespace VELKNet;

/// <summary>The game server's addresses, taken in turn. Used by the connecting thread only.</summary>
public static class AddressManager
{
    private static int index = -1;

    public static IReadOnlyList<IPEndPoint> DnsEndPoints { get; private set; } = [];

    /// <summary>Takes an address or looks a name up.</summary>
    public static void RefreshIPEndPoints(string host, int port)
    {
        DnsEndPoints = [];
        index = -1;
        try
        {
            var addresses = IPAddress.TryParse(host, out var literal) ? [literal] : Dns.GetHostAddresses(host);
            DnsEndPoints = [.. addresses.Select(address => new IPEndPoint(address, port))];
        }
        catch (Exception error) when (error is SocketException or ArgumentException)
        {
            Logger.Exception(error);
        }
    }

    /// <summary>Null while no address is known.</summary>
    public static IPEndPoint? GetIPEndPoint()
    {
        var known = DnsEndPoints;
        return known.Count == 0 ? null : known[++index % known.Count];
    }
}
