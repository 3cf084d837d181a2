/*
 * Enciphers and deciphers a block of 32-bit words in place, with helpers that turn bytes into
 * words and back. XXTEADecrypt shows the order: ToWords for the data, FixKey for the key,
 * Decipher, then ToBytes with the length found in the last word. Both directions share Mix and
 * must visit the words in exactly opposite order. Nothing here detects a wrong key; the caller has
 * to judge the result.
 */
using System.Buffers.Binary;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace VELKCommon;

/// <summary>Corrected Block TEA over little-endian words.</summary>
internal static class Xxtea
{
    private const uint Delta = 0x9E3779B9;
    private const int KeyLength = 16;

    public static void Encipher(Span<uint> words, ReadOnlySpan<uint> key)
    {
        int count = words.Length;
        // A single word has no neighbour to be mixed with, so it stays as it is; Decipher must
        // keep the same limit.
        if (count < 2)
        {
            return;
        }
        uint sum = 0;
        uint previous = words[^1];
        // Short blocks get more rounds: 2 words give 6 + 26 = 32, while 53 or more give 6.
        // Decipher needs the same formula.
        for (int rounds = 6 + 52 / count; rounds > 0; rounds--)
        {
            sum += Delta;
            for (int at = 0; at < count; at++)
            {
                uint next = words[(at + 1) % count];
                // The changed word becomes the previous one of the next step, and the last word
                // sees the already changed words[0].
                previous = words[at] += Mix(previous, next, sum, at, key);
            }
        }
    }

    // A machine's file of many megabytes is one call, which mustn't start in the compiler's slow first tier.
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public static void Decipher(Span<uint> words, ReadOnlySpan<uint> key)
    {
        int count = words.Length;
        if (count < 2)
        {
            return;
        }
        int rounds = 6 + 52 / count;
        uint next = words[0];
        // Starts at the sum with which Encipher ended, modulo 2^32, and reaches 0 after exactly
        // that many rounds.
        for (uint sum = (uint)rounds * Delta; sum != 0; sum -= Delta)
        {
            uint current = words[^1];
            for (int at = count - 1; at > 0; at--)
            {
                // Read before its own turn, so it is still enciphered, as it was when Encipher
                // mixed it in; next is already restored.
                uint previous = words[at - 1];
                words[at] = next = current - Mix(previous, next, sum, at, key);
                current = previous;
            }
            // The first word comes last, because Encipher changed it first, using the last word as
            // it was before that round.
            words[0] = next = current - Mix(words[^1], next, sum, 0, key);
        }
    }

    /// <summary>Cut or filled with zeros to 16 bytes.</summary>
    public static uint[] FixKey(ReadOnlySpan<byte> key)
    {
        // The filling zeros come from stackalloc, which clears its memory unless SkipLocalsInit is
        // applied.
        Span<byte> bytes = stackalloc byte[KeyLength];
        key[..Math.Min(key.Length, KeyLength)].CopyTo(bytes);
        return ToWords(bytes, 0);
    }

    /// <summary>The last word is filled up with zeros.</summary>
    public static uint[] ToWords(ReadOnlySpan<byte> bytes, int extraWords)
    {
        // Rounds up: 5 bytes take (5 + 3) / 4 = 2 words. Extra words follow as zeros.
        uint[] words = new uint[(bytes.Length + 3) / 4 + extraWords];
        bytes.CopyTo(MemoryMarshal.AsBytes(words.AsSpan()));
        return AsLittleEndian(words);
    }

    /// <param name="length">How many bytes are wanted, if not all.</param>
    public static byte[] ToBytes(uint[] words, int? length = null) =>
        MemoryMarshal.AsBytes(AsLittleEndian(words).AsSpan())[..(length ?? words.Length * 4)].ToArray();

    /// <summary>
    /// Gives back the same array on little-endian machines and a new one on others.
    /// </summary>
    private static uint[] AsLittleEndian(uint[] words) =>
        BitConverter.IsLittleEndian ? words : Array.ConvertAll(words, BinaryPrimitives.ReverseEndianness);

    /// <summary>
    /// The key index stays within 0 to 3, so the key needs four words, as FixKey returns. With at =
    /// 5 and sum = Delta it is 1 ^ 2 = 3.
    /// </summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static uint Mix(uint previous, uint next, uint sum, int at, ReadOnlySpan<uint> key) =>
        (((previous >> 5) ^ (next << 2)) + ((next >> 3) ^ (previous << 4)))
        ^ ((sum ^ next) + (key[(at & 3) ^ (int)((sum >> 2) & 3)] ^ previous));
}
