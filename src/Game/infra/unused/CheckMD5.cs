/*
 * Hashes a byte array with MD5 in one call, keeping no state.
 */
using System.Security.Cryptography;

namespace VELKAssets;

public static class CheckMD5
{
    /// <summary>As 32 lower-case hexadecimal digits.</summary>
    public static string CreatMD5Hash(byte[] bytes) => Convert.ToHexStringLower(MD5.HashData(bytes));
}
