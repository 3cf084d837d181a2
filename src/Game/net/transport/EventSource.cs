using System.Collections.Concurrent;
using VELKFunction.Lobby;

namespace VELKNet;

/// <summary>
/// The way from the transports to the main thread: any thread adds, the main thread drains once per frame.
/// </summary>
public static class EventSource
{
    private static readonly ConcurrentQueue<AntNetEvent> protocolEvents = new();

    private static readonly Dictionary<EventType, Action<AntNetEvent>> Handlers = new()
    {
        [EventType.TCP_CONNECTED] = _ => NetworkingManager.Instance?.OnNetWorkConnected(),
        [EventType.HTTP_CONNECTED] = _ => NetworkingManager.Instance?.OnNetWorkConnected(),
        [EventType.TCP_MESSAGE] = Deliver,
        [EventType.HTTP_MESSAGE] = Deliver,
        [EventType.TotallyTimeout] = GiveUp,
        [EventType.NetworkStateChange] = _ =>
            TcpClient.Connector?.Close("Network Environment Changed, Close Socket!"),
        [EventType.Error_Not_Login] = _ => NetworkingManager.Instance?.Register(),
        [EventType.TCP_CONNECT_ERROR] = _ => { },
        [EventType.TCP_CLOSE] = _ => { },
        [EventType.HTTP_MESSAGE_ERROR] = _ => { },
    };

    public static void Add(AntNetEvent netEvent) => protocolEvents.Enqueue(netEvent);

    /// <summary>
    /// An error in a receiver ends it for this frame; what is behind follows in the next. So does the reply to what a
    /// receiver asks for, however fast it comes: a play would else go another way while the computer is busy.
    /// </summary>
    public static void Process()
    {
        for (int left = protocolEvents.Count; left > 0 && protocolEvents.TryDequeue(out var netEvent); left--)
        {
            if (Handlers.TryGetValue(netEvent.eventType, out var handle))
            {
                handle(netEvent);
            }
            else
            {
                Logger.Warning($"Not Handled Event! {netEvent.eventType}");
            }
        }
    }

    internal static void Clear() => protocolEvents.Clear();

    private static void Deliver(AntNetEvent netEvent)
    {
        // First, so that the receiver can send the same request again. One that was sent twice may be answered twice.
        if (MessageManager.RemoveMsg(netEvent.sentMessage))
        {
            // The inbox's list may show what the news tells of.
            NewsTeller.Hear(netEvent.receiveMessage!.Data);
            netEvent.receiveMessage.Callback();
        }
    }

    private static void GiveUp(AntNetEvent netEvent)
    {
        Logger.Error($"Msg Timeout {netEvent.sentMessage!.Cmd} ");
        MessageManager.RemoveMsg(netEvent.sentMessage);
    }
}
