using System.Text;

namespace VELKNet;

/// <summary>What the message layer goes by; the login reply sets the session and the time-outs.</summary>
public static class Settings
{
    /// <summary>Seconds until a request is sent again.</summary>
    public const double REQUEST_TIMEOUT = 5;

    /// <summary>Idle seconds until the connection sends a heartbeat.</summary>
    public const int EchoIntervalTime = 5;

    private static volatile string? _sessionKey;

    public static string? session_key
    {
        get => _sessionKey;
        set => _sessionKey = value;
    }

    /// <summary>Seconds without a reply until the connection is given up.</summary>
    public static int SocketTimeout { get; set; } = 60;

    /// <summary>Seconds without a reply until requests go over HTTPS.</summary>
    public static int MessageTimeout { get; set; } = 5;

    /// <summary>Starts each reply on the TCP connection.</summary>
    public static byte[] MessageStartFlags { get; } = Encoding.ASCII.GetBytes("####====");
}
