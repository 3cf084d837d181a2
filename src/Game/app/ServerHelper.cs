/// <summary>Which set of servers the client talks to.</summary>
public static class ServerHelper
{
    public const string Production = "production";
    public const string ProductionTest = "production_test";
    public const string Test = "test";

    private const string StateKey = "TestState";

    private static string? _name;

    public static string GetServerName()
    {
        if (string.IsNullOrEmpty(_name))
        {
            _name = Settings.GetString(StateKey, Production)!;
        }
        return _name;
    }

    public static void SetServer(string serverName)
    {
        _name = serverName;
        Settings.SetString(StateKey, serverName);
    }

    public static bool IsProduction() => GetServerName() is Production or ProductionTest;

    public static bool IsTest() => GetServerName() == Test;

    /// <summary>Reads the name anew, after other stored settings were opened.</summary>
    internal static void Forget() => _name = null;
}
