using System.Text.Json;

namespace Rovav.Server;

/// <summary>The data files that are built into the program, by folder and name.</summary>
public static class DataFile
{
    /// <summary>What the client asks for at its start, before the player's own data is added.</summary>
    public static JsonObject Configuration { get; } = Read<JsonObject>("Data/configuration.json");

    public static JsonObject Section(string name) => Configuration[name]!.AsObject();

    public static IEnumerable<string> List(string folder) =>
        typeof(DataFile).Assembly.GetManifestResourceNames()
            .Where(path => path.StartsWith(folder + "/", StringComparison.Ordinal));

    public static string ReadText(string path)
    {
        using var stream = typeof(DataFile).Assembly.GetManifestResourceStream(path)
            ?? throw new FileNotFoundException($"The server has no data file {path}.");
        using var reader = new StreamReader(stream);
        return reader.ReadToEnd();
    }

    public static T Read<T>(string path) =>
        JsonSerializer.Deserialize<T>(ReadText(path)) ?? throw new JsonException($"{path} is empty.");
}
