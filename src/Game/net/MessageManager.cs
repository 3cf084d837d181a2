using System.Text.Json.Nodes;

namespace VELKNet;

/// <summary>
/// The requests that wait for their reply. An unanswered one is sent again every 5 seconds until it is answered, however
/// long that takes. Only a report is given up after 120.
/// </summary>
public static class MessageManager
{
    /// <summary>Seconds from the request's creation.</summary>
    internal const double GiveUpTime = 120;

    private static readonly Lock _receive_locker = new();
    private static readonly List<SentMessage> waitingForReceiveQueue = [];

    private static double _lastAnswer;

    /// <summary>
    /// Whether a request still waits that the server knew of when it gave the latest reply. Its own reply was lost, and
    /// will come again.
    /// </summary>
    public static bool HasOvertaken { get; private set; }

    /// <summary>How long the player has been waiting for any answer; 0 when nothing is asked.</summary>
    public static double SecondsWithoutAnswer
    {
        get
        {
            lock (_receive_locker)
            {
                return waitingForReceiveQueue.Count == 0
                    ? 0
                    : Time.RealNow - Math.Max(_lastAnswer, waitingForReceiveQueue[0].FirstQueuedAt);
            }
        }
    }

    public static void Push(string cmd, JsonNode? data = null, MessageCallback? callback = null) =>
        Push(new SentMessage(cmd, data, callback));

    /// <summary>
    /// Sends the request, unless the same one is waiting already: then its answer goes to the newer callback, since whoever
    /// asked first may be gone.
    /// </summary>
    public static void Push(SentMessage message)
    {
        lock (_receive_locker)
        {
            if (waitingForReceiveQueue.Find(waiting => waiting.Equals(message)) is { } earlier)
            {
                Logger.Warning("Msg already sent : " + message.Cmd);
                earlier.callback = message.callback;
                return;
            }
            try
            {
                message.Send();
            }
            catch (Exception error)
            {
                Logger.Exception(error);
                throw;
            }
            waitingForReceiveQueue.Add(message);
        }
    }

    public static SentMessage? FindSentMessage(string identifier)
    {
        lock (_receive_locker)
        {
            return waitingForReceiveQueue.Find(waiting => waiting.Identifier == identifier);
        }
    }

    public static bool IsWaitingFor(string cmd)
    {
        lock (_receive_locker)
        {
            return waitingForReceiveQueue.Exists(waiting => waiting.Cmd == cmd);
        }
    }

    /// <summary>
    /// Finds the request of a reply and passes both on to the main thread. False when nobody waits for it any more.
    /// </summary>
    public static bool Answer(ReceiveMessage reply)
    {
        if (FindSentMessage(reply.Identifier) is not { } request)
        {
            return false;
        }
        reply.request = request;
        _lastAnswer = Time.RealNow;
        EventSource.Add(new AntNetEvent(reply switch
        {
            { Code: ErrorCode.ERROR_NOT_LOGIN } => EventType.Error_Not_Login,
            { Protocol: SendProtocols.TCP } => EventType.TCP_MESSAGE,
            _ => EventType.HTTP_MESSAGE,
        }, reply));
        request.IsOnItsWay = false;
        return true;
    }

    /// <summary>False when nobody waits for its reply any more.</summary>
    public static bool RemoveMsg(SentMessage? message)
    {
        if (message is null)
        {
            return false;
        }
        message.IsOnItsWay = false;
        lock (_receive_locker)
        {
            int index = waitingForReceiveQueue.IndexOf(message);
            if (index < 0)
            {
                return false;
            }
            waitingForReceiveQueue.RemoveAt(index);
            HasOvertaken = index > 0
                || waitingForReceiveQueue.Exists(other => other.FirstQueuedAt < message.LastSendAt);
            return true;
        }
    }

    /// <summary>Hands the replies that are still to come to somebody else, since the one who asked is gone.</summary>
    /// <returns>Whether there are any.</returns>
    public static bool Redirect(string cmd, MessageCallback callback)
    {
        lock (_receive_locker)
        {
            var waiting = waitingForReceiveQueue.FindAll(message => message.Cmd == cmd);
            waiting.ForEach(message => message.callback = callback);
            return waiting.Count > 0;
        }
    }

    /// <summary>Sends due requests again and gives up old reports; once per frame.</summary>
    public static void ProcessTimeoutRequests()
    {
        lock (_receive_locker)
        {
            for (int index = 0; index < waitingForReceiveQueue.Count; index++)
            {
                var message = waitingForReceiveQueue[index];
                if (!message.IsRequestTimeout())
                {
                    continue;
                }
                if (!message.IsReport || Time.RealNow - message.FirstQueuedAt < GiveUpTime)
                {
                    message.Send();
                }
                else
                {
                    waitingForReceiveQueue.RemoveAt(index--);
                    EventSource.Add(new AntNetEvent(EventType.TotallyTimeout, message));
                }
            }
        }
    }

    /// <summary>The connection that the replies were to come by is gone.</summary>
    internal static void OnConnectionLost()
    {
        lock (_receive_locker)
        {
            waitingForReceiveQueue.ForEach(message => message.IsOnItsWay = false);
        }
    }

    /// <summary>Forgets all; what one account asked for must not go out with another's key.</summary>
    internal static void Clear()
    {
        OnConnectionLost();
        lock (_receive_locker)
        {
            waitingForReceiveQueue.Clear();
            (_lastAnswer, HasOvertaken) = (0, false);
        }
    }
}
