namespace VELKNet;

/// <summary>Result codes of replies.</summary>
public static class ErrorCode
{
    public const int NETWORKING_CONNECTED = 0;
    public const int ERROR_SERVICE_UNAVAILABLE = 1000;
    public const int ERROR_LOGICAL_EXCEPTION = 20000;

    /// <summary>The session is gone: the client signs in again and the request is sent once more.</summary>
    public const int ERROR_NOT_LOGIN = 20001;
    public const int NETWORKING_CONNECT_FAILED = 100010;
    public const int NETWORKING_DISCONNECTED = 100011;
    public const int NETWORKING_MSG_TIMEOUT = 100020;
}
