/*
 * Packs and unpacks bytes with gzip in memory, and text as Base64 of its compressed UTF-8 bytes.
 * ReceiveMessage calls Decompress after deciphering a body, so the order there is decipher, then
 * unpack.
 */
using System.IO.Compression;
using System.Text;

namespace VELKCommon;

/// <summary>Compresses and unpacks with gzip.</summary>
public static class ZipHelper
{
    public static byte[] Decompress(byte[] zippedData)
    {
        // Data that isn't gzip makes the reading in CopyTo throw InvalidDataException.
        using var zip = new GZipStream(new MemoryStream(zippedData), CompressionMode.Decompress);
        using var plain = new MemoryStream();
        zip.CopyTo(plain);
        return plain.ToArray();
    }

    // The game doesn't use what follows; the names are given.

    public static byte[] Compress(byte[] rawData)
    {
        using var zipped = new MemoryStream();
        // The inner block must end before ToArray: closing the gzip stream writes the remaining
        // data and the trailer.
        using (var zip = new GZipStream(zipped, CompressionMode.Compress))
        {
            zip.Write(rawData);
        }
        return zipped.ToArray();
    }

    /// <summary>Base64 of the compressed text.</summary>
    public static string GZipCompressString(string? rawString) =>
        string.IsNullOrEmpty(rawString) ? "" : Convert.ToBase64String(Compress(Encoding.UTF8.GetBytes(rawString)));

    public static string GetStringByDataset(string? ds) => GZipCompressString(ds);

    /// <summary>
    /// Reverses GZipCompressString, except that a null text comes back as an empty one.
    /// </summary>
    public static string GZipDecompressString(string? zippedString) =>
        string.IsNullOrEmpty(zippedString)
            ? ""
            : Encoding.UTF8.GetString(Decompress(Convert.FromBase64String(zippedString)));
}
