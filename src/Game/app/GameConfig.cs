using System.Text.Json.Nodes;

namespace VELKModel;

/// <summary>Where the client's servers are and a few switches for tests, from the configuration file.</summary>
public static class GameConfig
{
    /// <summary>Spins don't carry the member "is_test".</summary>
    public const int NotCustom = -100;

    public static string? http_api { get; private set; }

    public static string remote_host { get; private set; } = "";

    public static int remote_port { get; private set; }

    public static string? payment_callback { get; private set; }

    /// <summary>A machine that the game starts straight into.</summary>
    public static string? default_theme { get; private set; }

    public static string resource_path { get; private set; } = "";

    public static string backup_resource_path { get; private set; } = "";

    public static string? apk_path { get; private set; }

    public static string? apk_name { get; private set; }

    public static string log_server { get; private set; } = "";

    /// <summary>A fixed reply: machines answer their own spins with it.</summary>
    public static JsonNode? custom_spin_result { get; private set; }

    public static int Is_custom { get; private set; } = NotCustom;

    /// <summary>What a developer wants the next spins to be.</summary>
    public static JsonNode? custom_data { get; private set; }

    /// <summary>1 while scripted spin conditions run.</summary>
    public static int unit_custom { get; private set; }

    /// <summary>The current scene's label in reports.</summary>
    public static string scene_name { get; private set; } = "";

    /// <exception cref="InvalidDataException">A required member is missing; nothing was changed.</exception>
    public static void Init(JsonNode data)
    {
        string host = Require("remote_host");
        string resources = Require("resource_path");
        string logs = Require("log_server");
        remote_port = JsonUtil.ParseInt(data["remote_port"] ?? throw Missing("remote_port"), 0);
        remote_host = host;
        http_api = JsonUtil.GetString(data, "http_api");
        payment_callback = JsonUtil.GetString(data, "payment_callback");
        default_theme = JsonUtil.GetString(data, "default_theme");
        resource_path = resources;
        backup_resource_path = JsonUtil.GetString(data, "backup_resource_path", resources);
        log_server = logs;
        if (JsonUtil.GetJsonData(data, "test_spin_result") is { } result)
        {
            custom_spin_result = JsonUtil.Contains(result, "total_wins") ? result : null;
        }
        Is_custom = JsonUtil.GetInt(data, "is_test", NotCustom);
        apk_path = JsonUtil.GetString(data, "apk_path");
        apk_name = JsonUtil.GetString(data, "apk_name");

        string Require(string key) => JsonUtil.GetString(data, key) ?? throw Missing(key);

        static InvalidDataException Missing(string key) => new($"The configuration has no {key}.");
    }

    public static void SetCurScene(string name) => scene_name = name;

    public static string GetResourcePathValue() => resource_path;

    public static string GetResourcePath() => resource_path + "android/";

    public static string GetBackupResourcePath() => backup_resource_path + "android/";

    public static void SetUnitcustom(int data) => unit_custom = data;

    public static void SetcustomData(JsonNode? jsonData) => custom_data = jsonData;

    // The game doesn't use what follows; the names are given.

    public static string log_path => log_server + "/api/error/log";

    public static string event_path => log_server + "/api/event/log";

    public static string event_timing_path => log_server + "/api/event/timing";
}
