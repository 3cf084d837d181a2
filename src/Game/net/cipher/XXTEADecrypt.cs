using System.Runtime.InteropServices;
using System.Text;

namespace VELKCommon;

/// <summary>Deciphers replies and machine data files.</summary>
public static class XXTEADecrypt
{
    /// <summary>Null when the length recorded within doesn't fit: a wrong key or broken data.</summary>
    public static byte[]? Decrypt(byte[] data, byte[] key)
    {
        if (data.Length == 0)
        {
            return data;
        }
        uint[] words = Xxtea.ToWords(data, 0);
        return Decipher(words, key) is { } length ? Xxtea.ToBytes(words, length) : null;
    }

    /// <summary>
    /// The same for large data, which isn't needed enciphered any more: fresh memory for copies takes longer than
    /// deciphering.
    /// </summary>
    public static ArraySegment<byte>? DecryptInPlace(byte[] data, string key)
    {
        if (data.Length % sizeof(uint) != 0 || !BitConverter.IsLittleEndian || data.Length == 0)
        {
            if (Decrypt(data, key) is { } copy)
            {
                return copy;
            }
            return null;
        }
        if (Decipher(MemoryMarshal.Cast<byte, uint>(data.AsSpan()), Encoding.UTF8.GetBytes(key)) is { } length)
        {
            return new ArraySegment<byte>(data, 0, length);
        }
        return null;
    }

    public static byte[]? Decrypt(byte[] data, string key) => Decrypt(data, Encoding.UTF8.GetBytes(key));

    /// <returns>The length recorded within, in bytes; null when it doesn't fit.</returns>
    private static int? Decipher(Span<uint> words, byte[] key)
    {
        Xxtea.Decipher(words, Xxtea.FixKey(key));
        int length = (int)words[^1];
        int room = (words.Length - 1) * sizeof(uint);
        return length < 0 || length < room - 3 || length > room ? null : length;
    }

    // The game doesn't use what follows; the names are given.

    public static byte[]? DecryptBase64String(string data, byte[] key) => Decrypt(Convert.FromBase64String(data), key);

    public static byte[]? DecryptBase64String(string data, string key) => Decrypt(Convert.FromBase64String(data), key);

    public static string? DecryptToString(byte[] data, byte[] key) => ToText(Decrypt(data, key));

    public static string? DecryptToString(byte[] data, string key) => ToText(Decrypt(data, key));

    public static string? DecryptBase64StringToString(string data, byte[] key) =>
        ToText(DecryptBase64String(data, key));

    public static string? DecryptBase64StringToString(string data, string key) =>
        ToText(DecryptBase64String(data, key));

    private static string? ToText(byte[]? bytes) => bytes is null ? null : Encoding.UTF8.GetString(bytes);
}
