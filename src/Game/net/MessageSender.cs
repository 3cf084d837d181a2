/*
 * Builds the data of the client's requests and hands it to MessageManager under the server's
 * command names. Methods with a fixed set of members go through the private Push, which assembles
 * the JSON object; those whose data has an optional member or comes ready from the caller use
 * MessageManager.Push directly. Login differs: GetRegisterData only returns the data, and
 * NetworkingManager.Register sends it. A reply goes to the request's callback or, where that is
 * null, to the listener of its command.
 */
using System.Text.Json.Nodes;
using VELKCommon;
using VELKModel;

namespace VELKNet;

/// <summary>Every request that the client can make: one method per command of the server.</summary>
public sealed partial class MessageSender
{
    /// <summary>Tells <see cref="UserEvent"/> that no duration was measured.</summary>
    public const float NoTime = -100;

    public static MessageSender Instance { get; } = new();

    /// <summary>
    /// Looked up at each use instead of being kept, so a changed questID in the theme manager takes
    /// effect with the next request.
    /// </summary>
    private static int QuestID => ThemeManager.GetInstance().questID;

    /// <summary>The data of "login"; the network manager sends it.</summary>
    public JsonObject GetRegisterData() => new()
    {
        ["packagename"] = JsonUtil.Strip(GameManager.PackName),
        ["app_version"] = JsonUtil.Strip(GameManager.Version),
        ["install_url"] = JsonUtil.Strip(GameManager.InstallReferrer),
        ["keychain_id"] = JsonUtil.Strip(GameManager.KeyChainID),
        ["deviceid"] = JsonUtil.Strip(GameManager.DeviceID),
        ["kivo_deviceid"] = JsonUtil.Strip(GameManager.Kivo_DeviceID),
        ["fb_id"] = JsonUtil.Strip(GameManager.DeviceFbId),
        ["softwareversion"] = JsonUtil.Strip(GameManager.DeviceSystem),
        ["phonetype"] = JsonUtil.Strip(GameManager.DeviceModel),
        ["language"] = JsonUtil.Strip(GameManager.DeviceLanguage),
        ["country"] = JsonUtil.Strip(GameManager.DeviceCountry),
        ["comefrom"] = JsonUtil.Strip(GameManager.Comefrom),
        ["abc"] = 1,
        ["bcd"] = 1,
        ["login_type"] = JsonUtil.Strip(GameManager.LoginType),
        ["guest_user_id"] = JsonUtil.Strip(GameManager.GuestUserId),
        ["apple_id"] = JsonUtil.Strip(GameManager.AppleId),
        ["guest_id"] = JsonUtil.Strip(GameManager.GuestId),
        ["time_zone"] = TimeUtils.GetCurrentTimeZone(),
        ["local_ip"] = JsonUtil.Strip(GameManager.GetIP(GameManager.ADDRESSFAM.IPv4)),
    };

    public void All_Config(MessageCallback? callback) => Push("all_config", callback);

    public void Profile(MessageCallback? callback) => Push("get_profile", callback);

    public void Promotion(MessageCallback? callback) => Push("get_promotion_list", callback);

    public void Email_Bind(string email, MessageCallback? callback) => Push("email_bind", callback, ("email", email));

    public void FCM(string token, MessageCallback? callback) =>
        Push("bind_fcm", callback, ("deviceflag", token), ("devicechannel", "android"));

    /// <summary>
    /// SentMessage.IsReport doesn't list this command, so unlike "user_event" it counts as a
    /// request that needs its answer, although no callback is given.
    /// </summary>
    public void NewUserSteps(int state) => Push("new_user_steps", null, ("current_step", state));

    /// <param name="time">Seconds, or <see cref="NoTime"/>.</param>
    public void UserEvent(string event_str, float time = NoTime)
    {
        var data = new JsonObject { ["event"] = event_str };
        // An exact comparison of floats works here, because the default argument is the very same
        // constant. Without a measured time the member is left out, not sent as -100.
        if (time != NoTime)
        {
            // Widening to double shows in the JSON text: 0.1f is written as 0.10000000149011612.
            data["taking_times"] = (double)time;
        }
        MessageManager.Push("user_event", data);
    }

    /// <summary>
    /// Shares the command "user_event" with UserEvent but has no "event" member. Without an
    /// exception "except" is an empty string, so the member is there in both cases.
    /// </summary>
    public void Fronts_Error(string scene, string error, Exception? e = null) =>
        Push("user_event", null, ("scene", scene), ("error", error), ("except", e?.ToString() ?? ""));

    public void SendCoinsError(JsonNode data) => MessageManager.Push("coins_error", data);

    private static void Push(string cmd, MessageCallback? callback, params (string Name, JsonNode? Value)[] members)
    {
        // Without members the data stays null, which SentMessage writes into the envelope as an
        // empty string, not as {}. The loop below then has no turns, so its data! can't meet null.
        JsonObject? data = members.Length == 0 ? null : [];
        foreach (var (name, value) in members)
        {
            // A node can have one parent only, and the caller may keep his.
            data![name] = value?.Parent is null ? value : value.DeepClone();
        }
        MessageManager.Push(cmd, data, callback);
    }

    /// <summary>
    /// Values stay JSON strings even if they look like numbers: "5" becomes "5" in quotes, not 5.
    /// </summary>
    private static JsonObject ToJson(IReadOnlyDictionary<string, string> texts)
    {
        var json = new JsonObject();
        foreach (var (name, value) in texts)
        {
            json[name] = value;
        }
        return json;
    }

    // The game doesn't use what follows; the names are given.

    public static MessageSender getInstance() => Instance;

    public void EnterLobby(MessageCallback? callback) => Push("enter_lobby", callback);

    /// <summary>
    /// A null id or name isn't left out; it is sent as a JSON null.
    /// </summary>
    public void FaceBook(string? fbId, string? fbName, MessageCallback? callback) =>
        Push("facebook_bind", callback, ("facebook_id", fbId), ("facebook_name", fbName));

    public void Send_user_Comefrom(JsonNode install_data, MessageCallback? callback) =>
        MessageManager.Push("set_user_comefrom", install_data, callback);

    /// <summary>
    /// The node is passed on as it is, without the check for a parent that the private Push makes,
    /// and the command isn't checked against any list.
    /// </summary>
    public void SendExtraData(string cmd, JsonNode? data, MessageCallback? callback) =>
        MessageManager.Push(cmd, data, callback);
}
