/*
 * Builds each page in memory from a header, a table of segment lengths and the packets, and writes
 * it in one go. Pages are numbered in the order of the calls to WritePage, so one writer serves
 * one stream from its first page to its last.
 */
using System.Buffers.Binary;

namespace Rovav.Content.Sound;

/// <summary>Packs data packets into the pages of an Ogg stream.</summary>
internal sealed class OggWriter(Stream stream)
{
    private const int HeaderLength = 27;
    private const int StreamNumber = 1;
    private int _pageNumber;

    /// <param name="granule">Samples per ear that are complete after this page.</param>
    public void WritePage(IReadOnlyCollection<byte[]> packets, long granule, bool isLast = false)
    {
        byte[] lengths = [.. packets.SelectMany(SegmentLengths)];
        byte[] page = [.. Header(granule, isLast, lengths.Length), .. lengths, .. packets.SelectMany(packet => packet)];
        // The sum is taken while its own four bytes are still zero, so it must come after all else
        // is in place.
        BinaryPrimitives.WriteUInt32LittleEndian(page.AsSpan(22), Checksum(page));
        stream.Write(page);
        _pageNumber++;
    }

    private byte[] Header(long granule, bool isLast, int segments)
    {
        const byte firstPage = 2;
        const byte lastPage = 4;
        var header = new byte[HeaderLength];
        "OggS"u8.CopyTo(header);
        header[5] = isLast ? lastPage : _pageNumber == 0 ? firstPage : (byte)0;
        BinaryPrimitives.WriteInt64LittleEndian(header.AsSpan(6), granule);
        BinaryPrimitives.WriteInt32LittleEndian(header.AsSpan(14), StreamNumber);
        BinaryPrimitives.WriteInt32LittleEndian(header.AsSpan(18), _pageNumber);
        // One byte holds the count, so a page takes at most 255 segments. OpusWriter stays below
        // that: 40 packets of up to 1500 bytes need 6 each, 240 in all.
        header[26] = (byte)segments;
        return header;
    }

    /// <summary>A packet is cut into segments of 255 bytes; the first shorter one ends it.</summary>
    private static IEnumerable<byte> SegmentLengths(byte[] packet) =>
        [.. Enumerable.Repeat(byte.MaxValue, packet.Length / 255), (byte)(packet.Length % 255)];

    private static uint Checksum(byte[] page)
    {
        uint sum = 0;
        foreach (byte value in page)
        {
            sum ^= (uint)value << 24;
            for (int bit = 0; bit < 8; bit++)
            {
                sum = (sum & 0x80000000) != 0 ? (sum << 1) ^ 0x04c11db7 : sum << 1;
            }
        }
        return sum;
    }
}
