/*
 * Reads data files from the resources embedded in this assembly, under names relative to one
 * folder: the listing strips the prefix and reading puts it back.
 */
using System.Text.Json;

namespace Rovav.Server.Machines;

/// <summary>The files of <c>Machines/Data</c>, built into the program.</summary>
public static class MachineFiles
{
    private const string Folder = "Machines/Data/";

    public static IEnumerable<string> Files =>
        typeof(MachineFiles).Assembly.GetManifestResourceNames()
            .Where(name => name.StartsWith(Folder, StringComparison.Ordinal))
            .Select(name => name[Folder.Length..]);

    public static string ReadText(string file)
    {
        // A name that isn't embedded gives null here, not an exception.
        using var stream = typeof(MachineFiles).Assembly.GetManifestResourceStream(Folder + file)
            ?? throw new FileNotFoundException($"The server has no data file {file}.");
        using var reader = new StreamReader(stream);
        return reader.ReadToEnd();
    }

    /// <summary>
    /// The JSON literal null ends in the throw; blank text already fails in the deserializer.
    /// </summary>
    public static T Read<T>(string file) =>
        JsonSerializer.Deserialize<T>(ReadText(file)) ?? throw new JsonException($"{file} is empty.");
}
