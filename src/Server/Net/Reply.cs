/*
 * Holds a reply's code, message and data, and turns them into bytes. ToBody copies the command and
 * identifier from the request into the envelope.
 */
using System.IO.Compression;
using System.Text.Json;

namespace Rovav.Server.Net;

/// <summary>The answer to one request.</summary>
public sealed record Reply(int Code, string Message, JsonNode? Data)
{
    public static Reply Success(JsonNode? data = null) => new(ReplyCode.Success, "success", data);

    public static Reply Refusal(int code, string message, JsonNode? data = null) => new(code, message, data);

    /// <summary>The body that both transports carry: JSON, compressed, then enciphered.</summary>
    public byte[] ToBody(Request request, DateTimeOffset now, ReplyCipher cipher)
    {
        using var packed = new MemoryStream();
        // Both writers must be disposed before the stream is read: the JSON writer flushes into
        // gzip, which then writes its ending. Leaving the stream open keeps its length readable.
        using (var gzip = new GZipStream(packed, CompressionLevel.Fastest, leaveOpen: true))
        using (var writer = new Utf8JsonWriter(gzip))
        {
            writer.WriteStartObject();
            writer.WriteNumber("code", Code);
            writer.WriteString("cmd", request.Command);
            writer.WriteString("msg", Message);
            writer.WriteString("identifier", request.Identifier);
            if (Data is not null)
            {
                writer.WritePropertyName("data");
                Data.WriteTo(writer);
            }

            // Seconds with a fraction: 1,500 milliseconds become 1.5.
            writer.WriteNumber("server_send_time", now.ToUnixTimeMilliseconds() / 1000.0);
            writer.WriteEndObject();
        }

        // The buffer can be longer than what was written, so only the written part is enciphered.
        return cipher.Encipher(packed.GetBuffer().AsSpan(0, (int)packed.Length));
    }
}
