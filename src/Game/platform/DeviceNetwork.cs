/*
 * Keeps the network's state in a flag, asked for once at first use and then updated by the
 * system's event, which may come on another thread.
 */
using System.Net.NetworkInformation;

/// <summary>Whether the computer has a network at all.</summary>
public static class DeviceNetwork
{
    private static volatile bool _isReachable = NetworkInterface.GetIsNetworkAvailable();

    static DeviceNetwork() =>
        NetworkChange.NetworkAvailabilityChanged += (_, change) => _isReachable = change.IsAvailable;

    public static bool IsReachable
    {
        get => _isReachable;
        internal set => _isReachable = value;
    }
}
