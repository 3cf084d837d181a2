/*
 * Tells EventSource.Process which handler an AntNetEvent goes to; a kind without an entry in its
 * table only leaves a warning.
 */
namespace VELKNet;

public enum EventType
{
    TCP_CONNECTED = 0,
    TCP_CONNECT_ERROR = 1,
    TCP_MESSAGE = 2,
    TCP_CLOSE = 3,
    TCP_MESSAGE_TIMEOUT = 4,
    HTTP_MESSAGE_TIMEOUT = 5,
    HTTP_MESSAGE = 6,
    HTTP_MESSAGE_ERROR = 7,
    ReceiveError = 8,

    /// <summary>A request was given up.</summary>
    TotallyTimeout = 9,
    HTTP_CONNECTED = 10,
    NetworkStateChange = 11,
    Error_Not_Login = 12,
}
