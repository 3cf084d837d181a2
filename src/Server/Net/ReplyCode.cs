namespace Rovav.Server.Net;

public static class ReplyCode
{
    public const int Success = 0;

    /// <summary>A timed bonus was collected too early; the reply carries its true state.</summary>
    public const int TooEarly = 101;

    public const int Unavailable = 1000;

    public const int Logical = 20000;

    /// <summary>The client signs in again and resends the request.</summary>
    public const int NotSignedIn = 20001;
}
