using System.Text.Json.Nodes;

namespace Rovav.Server;

/// <summary>The account side's own data, compiled in from the folder "Data".</summary>
internal static class DataFile
{
    public static JsonObject Read(string name)
    {
        using var stream = typeof(DataFile).Assembly.GetManifestResourceStream($"Data/{name}")
            ?? throw new FileNotFoundException($"No data file \"{name}\" was compiled in.");
        return JsonNode.Parse(stream)!.AsObject();
    }
}
