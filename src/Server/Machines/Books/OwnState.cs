using System.Text.Json;

namespace Rovav.Server.Machines;

/// <summary>
/// What a machine keeps for itself is a record of its own, never changed in place. It is stored as JSON, and gets its
/// type back when the machine asks for it.
/// </summary>
internal static class OwnState
{
    public static readonly JsonSerializerOptions Options = new() { PropertyNamingPolicy = JsonNamingPolicy.CamelCase };

    /// <summary>What no longer fits the record is dropped, so that a changed machine can still be played.</summary>
    public static T Read<T>(object? kept)
        where T : class, new()
    {
        try
        {
            return kept as T ?? (kept as JsonElement?)?.Deserialize<T>(Options) ?? new T();
        }
        catch (JsonException)
        {
            return new T();
        }
    }
}
