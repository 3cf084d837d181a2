/*
 * Picks the configuration text for the current server name, parses it and hands it to GameConfig
 * and Deployment. Production reads the text stored under its own key and falls back to the
 * built-in one; the other servers read their built-in text and then the test settings.
 * SeedStoredConfig and DownloadsServerConfig fill the stored entry, and a finished download runs
 * InitGameConfig again so that the new text takes effect in the same run.
 */
using System.Collections;
using System.Text.Json.Nodes;
using VELKModel;

/// <summary>Chooses and refreshes the configuration of the current set of servers.</summary>
public static class GameConfigHelper
{
    private const string BuiltInProduction = "game_prod";
    private const string BuiltInTest = "game_test";
    private const string BuiltInProductionTest = "game_production_test";
    private const string StoredPrefix = "SERVER_CONFIG";

    /// <summary>The texts that come with the program, one for each set of servers.</summary>
    public static IReadOnlyList<string> BuiltInNames { get; } = [BuiltInProduction, BuiltInTest, BuiltInProductionTest];

    /// <summary>Where production clients fetch their configuration at every start.</summary>
    public static string RemoteAddress { get; set; } = "";

    /// <summary>
    /// Worked out at each access, so it follows the server name of that moment.
    /// </summary>
    private static string StoredKey => StoredPrefix + ServerHelper.GetServerName();

    public static void InitGameConfig()
    {
        if (ServerHelper.GetServerName() == ServerHelper.Production)
        {
            // Text that can't be parsed, or that lacks a member GameConfig.Init requires, throws
            // here and leads to the built-in text.
            try
            {
                Apply(JsonNode.Parse(Settings.GetString(StoredKey, "")!)!);
                LumexDebug.Log("Server Config From Prefs.");
            }
            catch (Exception)
            {
                Apply(ReadBuiltIn(BuiltInProduction));
                LumexDebug.Log("Server Config From Local File.");
            }
            GameConfig.SetcustomData(null);
            return;
        }
        Apply(ReadBuiltIn(ServerHelper.IsTest() ? BuiltInTest : BuiltInProductionTest));
        GameConfig.SetUnitcustom(Settings.GetInt("TestUnit"));
        GameConfig.SetcustomData(JsonNode.Parse(Settings.GetString("TestData", "{}")!));
    }

    /// <summary>Gives the first start something stored to begin with.</summary>
    public static void SeedStoredConfig()
    {
        // Writes only where nothing is stored, so a configuration downloaded in an earlier run is
        // kept.
        if (ServerHelper.IsProduction() && !Settings.Has(StoredKey))
        {
            Settings.SetString(StoredKey, Assets.Get<TextAsset>(BuiltInProduction)?.Value);
        }
    }

    internal static void ForgetStoredConfig()
    {
        // Goes through all three names, because GameProgram gives each of them the same new text.
        // SeedStoredConfig then finds no production entry and stores the new one.
        foreach (string server in (string[])[ServerHelper.Production, ServerHelper.ProductionTest, ServerHelper.Test])
        {
            Settings.Delete(StoredPrefix + server);
        }
    }

    public static IEnumerator DownloadsServerConfig()
    {
        if (!ServerHelper.IsProduction())
        {
            yield break;
        }
        using var request = WebRequest.Get(RemoteAddress);
        yield return request;
        if (request.Error is not null || !IsUsable(request.Text))
        {
            // An error page must not take the place of the configuration that works.
            LumexDebug.LogWarning("No server configuration: " + (request.Error ?? "the answer can't be read"));
            yield break;
        }
        LumexDebug.Log("Server Config From Local File." + request.Text);
        // Must come before InitGameConfig, which reads the text back from this key.
        Settings.SetString(StoredKey, request.Text);
        InitGameConfig();
    }

    private static void Apply(JsonNode configuration)
    {
        // Comes first because it throws on a missing member, and Deployment is then left as it
        // was.
        GameConfig.Init(configuration);
        Deployment.Read(configuration);
    }

    private static JsonNode ReadBuiltIn(string name) => JsonNode.Parse(Assets.Get<TextAsset>(name)!.Value)!;

    /// <summary>
    /// Asks for the members that GameConfig.Init can't do without, and for a port above 0, so
    /// "remote_port": 0 is refused. A member newly required there belongs in this list too;
    /// otherwise a text without it would be stored and fail at Init.
    /// </summary>
    private static bool IsUsable(string text)
    {
        try
        {
            var json = JsonNode.Parse(text);
            string[] required = ["remote_host", "remote_port", "resource_path", "log_server"];
            return Array.TrueForAll(required, key => JsonUtil.Contains(json, key))
                && JsonUtil.ParseInt(json!["remote_port"], 0) > 0;
        }
        catch (Exception)
        {
            return false;
        }
    }
}
