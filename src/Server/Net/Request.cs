using System.Text.Json;

namespace Rovav.Server.Net;

/// <summary>One request as it came in, over either transport.</summary>
public sealed record Request(string Command, JsonElement Data, string? SessionKey, string Identifier, string DeviceId)
{
    /// <summary>Throws a <see cref="JsonException"/> when the text is no request.</summary>
    public static Request Parse(ReadOnlySpan<byte> json)
    {
        var envelope = JsonElement.Parse(json).Readable();
        if (envelope.Text("cmd") is not { Length: > 0 } command
            || envelope.Text("identifier") is not { Length: > 0 } identifier)
        {
            throw new JsonException("The envelope lacks its command or identifier.");
        }

        // A command without data carries an empty text there; the readers take it for an object without members.
        var data = envelope.TryGetProperty("data", out var found) ? found : default;
        return new Request(
            command,
            data,
            envelope.Text("session_key"),
            identifier,
            envelope.Text("kivo_deviceid") ?? "");
    }
}
