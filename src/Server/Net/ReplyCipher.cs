/*
 * Enciphers a byte block with a key fixed at construction. Encipher pads the data into words,
 * EncipherWords mixes them in place, and the words are written back as bytes.
 */
using System.Buffers.Binary;
using System.Text;

namespace Rovav.Server.Net;

/// <summary>Corrected Block TEA (XXTEA) over little-endian words; the last one is the length of the data.</summary>
public sealed class ReplyCipher
{
    private const uint Delta = 0x9E3779B9;

    private readonly uint[] _key = new uint[4];

    /// <summary>Only the first 16 bytes of the text count; a shorter one is filled up with zeros.</summary>
    public ReplyCipher(string keyText)
    {
        var bytes = new byte[16];
        var text = Encoding.UTF8.GetBytes(keyText);
        text.AsSpan(0, Math.Min(16, text.Length)).CopyTo(bytes);
        for (var i = 0; i < 4; i++)
        {
            _key[i] = BinaryPrimitives.ReadUInt32LittleEndian(bytes.AsSpan(4 * i));
        }
    }

    public byte[] Encipher(ReadOnlySpan<byte> data)
    {
        // Empty data stays empty and gets no length word.
        if (data.IsEmpty)
        {
            return [];
        }

        // Rounds up to whole words and adds one for the length: 5 bytes take 3 words, with three
        // zero bytes as padding. At least two words result.
        var count = (data.Length + 3) / 4 + 1;
        var bytes = new byte[4 * count];
        data.CopyTo(bytes);
        BinaryPrimitives.WriteInt32LittleEndian(bytes.AsSpan(bytes.Length - 4), data.Length);

        var words = new uint[count];
        for (var i = 0; i < count; i++)
        {
            words[i] = BinaryPrimitives.ReadUInt32LittleEndian(bytes.AsSpan(4 * i));
        }

        EncipherWords(words);
        for (var i = 0; i < count; i++)
        {
            BinaryPrimitives.WriteUInt32LittleEndian(bytes.AsSpan(4 * i), words[i]);
        }

        return bytes;
    }

    private void EncipherWords(uint[] words)
    {
        // The words form a ring, so the first one's predecessor is the last.
        var previous = words[^1];
        uint sum = 0;
        // Short data gets more rounds: 2 words take 32, 3 take 23.
        for (var round = 6 + 52 / words.Length; round > 0; round--)
        {
            sum += Delta;
            var shift = (sum >> 2) & 3;
            for (var i = 0; i < words.Length; i++)
            {
                var next = words[i + 1 == words.Length ? 0 : i + 1];
                var mixed = ((previous >> 5) ^ (next << 2)) + ((next >> 3) ^ (previous << 4));
                // The right side still reads the old predecessor; the new word then becomes the
                // predecessor for the next step. Sums wrap at 32 bits.
                previous = words[i] += mixed ^ ((sum ^ next) + (_key[(i & 3) ^ shift] ^ previous));
            }
        }
    }
}
