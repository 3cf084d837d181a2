/*
 * Carries one piece of news from a transport to the main thread through EventSource; which of the
 * properties are filled depends on the constructor, so a reader must expect null in the others.
 */
namespace VELKNet;

/// <summary>What a transport has to tell the main thread.</summary>
public sealed class AntNetEvent
{
    public AntNetEvent(EventType eventType, string msg) => (this.eventType, this.msg) = (eventType, msg);

    /// <summary>
    /// Takes the request from the reply at this moment; it is null if none is attached yet, and one
    /// attached later doesn't show here.
    /// </summary>
    public AntNetEvent(EventType eventType, ReceiveMessage receiveMessage) =>
        (this.eventType, this.receiveMessage, sentMessage) = (eventType, receiveMessage, receiveMessage.request);

    public AntNetEvent(EventType eventType, SentMessage sentMessage) =>
        (this.eventType, this.sentMessage) = (eventType, sentMessage);

    public EventType eventType { get; }

    public SentMessage? sentMessage { get; }

    public ReceiveMessage? receiveMessage { get; }

    public string? msg { get; }
}
