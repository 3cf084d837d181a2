namespace VELKNet;

/// <summary>Who gets replies to requests that brought no callback: one listener per command. Main thread.</summary>
public static class MessageHandlers
{
    private static readonly Dictionary<string, MessageCallback> eventTable = [];

    /// <summary>Replaces an earlier listener.</summary>
    public static void AddListener(string eventType, MessageCallback handler) => eventTable[eventType] = handler;

    public static void RemoveListener(string eventType) => eventTable.Remove(eventType);

    public static MessageCallback? GetMessageCallback(ReceiveMessage msg) => eventTable.GetValueOrDefault(msg.Cmd);
}
