/// <summary>
/// Takes the loading scenes' events. None leaves the computer; the server hears of loading times itself.
/// </summary>
public sealed class UserEventHandler : Component
{
    private static UserEventHandler? _instance;
    private readonly Queue<UserEvent> EventList = new();

    public static UserEventHandler? Instance => _instance.OrNull();

    public void Send(UserEvent e) => LumexDebug.Log(e.UserEventToString());

    protected override void OnCreate() => _instance = this;

    protected override void OnUpdate() => EventList.TryDequeue(out _);

    // The game doesn't use what follows; the names are given.

    public void AddEvent(UserEvent e) => EventList.Enqueue(e);
}
