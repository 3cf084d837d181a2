/*
 * Enciphers bytes or text with Xxtea and gives back raw bytes or Base64. The overloads all end in
 * the one that takes two byte arrays: text and string keys become UTF-8 bytes on the way, and the
 * Base64 forms encode its result.
 */
using System.Text;

namespace VELKCommon;

/// <summary>The game itself only deciphers; this is for tools and tests.</summary>
public static class XXTEAEncrypt
{
    public static byte[] Encrypt(byte[] data, byte[] key)
    {
        // Empty data comes back as the same array, and the key is not looked at.
        if (data.Length == 0)
        {
            return data;
        }
        uint[] words = Xxtea.ToWords(data, 1);
        // The last word carries the length in bytes, 5 for five bytes, since a count of whole
        // words can't tell it.
        words[^1] = (uint)data.Length;
        Xxtea.Encipher(words, Xxtea.FixKey(key));
        return Xxtea.ToBytes(words);
    }

    public static byte[] Encrypt(string data, byte[] key) => Encrypt(Encoding.UTF8.GetBytes(data), key);

    public static byte[] Encrypt(byte[] data, string key) => Encrypt(data, Encoding.UTF8.GetBytes(key));

    public static byte[] Encrypt(string data, string key) => Encrypt(data, Encoding.UTF8.GetBytes(key));

    public static string EncryptToBase64String(byte[] data, byte[] key) => Convert.ToBase64String(Encrypt(data, key));

    public static string EncryptToBase64String(string data, byte[] key) => Convert.ToBase64String(Encrypt(data, key));

    public static string EncryptToBase64String(byte[] data, string key) => Convert.ToBase64String(Encrypt(data, key));

    public static string EncryptToBase64String(string data, string key) => Convert.ToBase64String(Encrypt(data, key));
}
