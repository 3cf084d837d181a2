using System.Text.Json.Nodes;
using VELKCommon;
using VELKModel;

/// <summary>How long the player was busy with something, such as loading.</summary>
public sealed class UserEvent(string _action, string? url)
{
    public double StartLoadingTime { get; } = TimeUtils.GetCurrentSeconds();

    public string Action { get; } = _action;

    public JsonObject GetData() => new()
    {
        ["package_name"] = GameManager.PackName,
        ["app_version"] = GameManager.Version,
        ["os"] = GameManager.DeviceSystem,
        ["user_id"] = UserData.user.GetUserID(),
        ["scene"] = GameConfig.scene_name,
        ["action"] = Action,
        ["params"] = "",
        ["timing"] = TimeUtils.GetCurrentSeconds() - StartLoadingTime,
    };

    public string UserEventToString() => GetData().ToJsonString();

    // The game doesn't use what follows; the names are given.

    public string? URL { get; } = url;
}
