using System.Text.Json;

namespace Rovav.Server.Machines;

/// <summary>
/// What a machine keeps for itself is a record of its own, never changed in place. It is stored as JSON, and gets its
/// type back when the machine asks for it.
/// </summary>
internal static class OwnState
{
    public static readonly JsonSerializerOptions Options = new() { PropertyNamingPolicy = JsonNamingPolicy.CamelCase };

    /// <exception cref="JsonException">What is stored doesn't fit the record.</exception>
    public static T Read<T>(object? kept)
        where T : class, new() => kept as T ?? (kept as JsonElement?)?.Deserialize<T>(Options) ?? new T();
}
