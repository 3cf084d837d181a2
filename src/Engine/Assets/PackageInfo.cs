using System.Text.Json;

namespace Rovav.Engine;

/// <summary>A package as the list of packages, index.json, tells of it.</summary>
/// <param name="File">The file's name; it holds a part of the hash, so a changed package has a new name.</param>
/// <param name="Size">In bytes.</param>
/// <param name="Keys">What the package holds, to find the package of a key.</param>
public sealed record PackageInfo(string Label, string File, long Size, string Sha256, IReadOnlyList<string> Keys)
{
    private static readonly JsonSerializerOptions Format = new(JsonSerializerDefaults.Web);

    public static byte[] Write(IEnumerable<PackageInfo> packages) =>
        JsonSerializer.SerializeToUtf8Bytes(new { packages }, Format);

    /// <exception cref="JsonException">The text isn't a list of packages.</exception>
    public static PackageInfo[] Read(byte[] json)
    {
        using var document = JsonDocument.Parse(json);
        return document.RootElement.TryGetProperty("packages", out var packages)
            ? packages.Deserialize<PackageInfo[]>(Format)!
            : throw new JsonException("no \"packages\"");
    }
}
