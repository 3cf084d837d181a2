namespace VELKSDK;

/// <summary>Analytics: what players do, by name. On the desktop the events go to the log.</summary>
public sealed class FireBase : Component
{
    private static FireBase? _instance;

    public static void SetSpinEvent(string id, string themeName) => Send("Spin", id, themeName);

    public static void SetPurchaseEvent(string id, string price) => Send("add_payment_info", id, price);

    public static void SetUserEvent(string id, string type, string place) => Send(type, id, place);

    protected override void OnCreate() => _instance = this;

    private static void Send(string name, params string[] values) =>
        LumexDebug.Log($"analytics {name}: {string.Join(", ", values)}");

    // The game doesn't use what follows; the names are given.

    public static FireBase? Instance => _instance.OrNull();

    public static void SetLevelUpEvent(string id) => Send("level_up", id);
}
