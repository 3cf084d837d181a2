/*
 * Holds one shared answer to whether an update is needed. BuildRegisterData fills it from a server
 * reply by comparing version numbers, and LoadingGame then reads IsForceUpdate and IsUpdateTip to
 * choose a popup.
 */
using System.Text.Json.Nodes;

/// <summary>Whether the server still accepts this version, as the login reply tells.</summary>
public sealed class UpdateInfo
{
    private const int Invited = 1;
    private const int Required = 2;

    private static readonly UpdateInfo _instance = new();

    private int need_update;

    public long update_app_coins { get; private set; }

    public string description { get; private set; } = "";

    public string? force_description { get; private set; }

    public string? update_url { get; private set; }

    public static UpdateInfo GetInstance() => _instance;

    public void BuildRegisterData(JsonNode? jsonData)
    {
        // A reply without this part leaves the earlier values as they are.
        if (JsonUtil.GetJsonData(jsonData, "update_info") is not { } info)
        {
            return;
        }
        try
        {
            update_app_coins = JsonUtil.GetLong(info, "update_app_coins");
            var current = Parse(GameManager.Version);
            // A missing version falls back to the running one, which is never older than itself
            // and so asks for nothing.
            var latest = Parse(JsonUtil.GetString(info, "latest_version", GameManager.Version));
            var oldest = Parse(JsonUtil.GetString(info, "oldest_verison", GameManager.Version));
            description = JsonUtil.GetString(info, "description", "Update now and get update bonus!");
            update_url = JsonUtil.GetString(info, "update_url");
            force_description = JsonUtil.GetString(info, "force_description");
            // Running 1.9 with oldest 1.5 and latest 1.10 gives Invited; with oldest 1.10 it gives
            // Required. If neither comparison holds, the earlier value stays. Being last, this
            // line isn't reached when a version can't be parsed.
            need_update = current < oldest ? Required : current < latest ? Invited : need_update;
        }
        catch (Exception error) when (error is FormatException or OverflowException or ArgumentException)
        {
            LumexDebug.LogError(jsonData!.ToJsonString());
            LumexDebug.LogException(error);
        }
    }

    public bool IsUpdateTip() => need_update == Invited;

    public bool IsForceUpdate() => need_update == Required;

    /// <summary>Number by number: 1.10 is newer than 1.9, and 2 is 2.0.</summary>
    private static Version Parse(string text)
    {
        // Three zeros make even a single number long enough: "2" becomes 2.0.0.0. Numbers after
        // the fourth are ignored.
        int[] numbers = [.. text.Split('.').Select(int.Parse), 0, 0, 0];
        return new Version(numbers[0], numbers[1], numbers[2], numbers[3]);
    }

    // The game doesn't use what follows; the names are given.

    public long show_coins { get; private set; }

    public void BuildShowCoins(long coins) => show_coins = coins;

    public void ClearUpdateCoins() => update_app_coins = 0;
}
