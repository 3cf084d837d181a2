using System.Buffers.Binary;

namespace VELKNet;

public sealed partial class TcpClient
{
    /// <summary>
    /// Puts replies together from the pieces that arrive. Each begins with a marker and the length of its body, most
    /// significant byte first.
    /// </summary>
    internal sealed class MessagePacket
    {
        private const int LengthSize = 4;

        private readonly byte[] buffer = new byte[512 * 1024];
        private readonly byte[] flags = Settings.MessageStartFlags;

        /// <summary>Where the held bytes begin.</summary>
        private int Offset;
        private int Size;

        private int HeadSize => flags.Length + LengthSize;

        private ReadOnlySpan<byte> Held => buffer.AsSpan(Offset, Size);

        public void Add(ReadOnlySpan<byte> data)
        {
            if (Offset + Size + data.Length > buffer.Length)
            {
                Held.CopyTo(buffer);
                Offset = 0;
            }
            data.CopyTo(buffer.AsSpan(Offset + Size));
            Size += data.Length;
        }

        /// <summary>The next whole body; null until more bytes come.</summary>
        /// <exception cref="InvalidDataException">A length that no reply can have: the stream is of no use any
        /// more.</exception>
        public byte[]? Read()
        {
            FindMarker();
            if (Size < HeadSize)
            {
                return null;
            }
            int length = BinaryPrimitives.ReadInt32BigEndian(Held[flags.Length..]);
            if (length < 0 || length > buffer.Length - HeadSize)
            {
                throw new InvalidDataException($"A reply of {length} bytes is announced.");
            }
            if (Size < HeadSize + length)
            {
                return null;
            }
            byte[] body = Held.Slice(HeadSize, length).ToArray();
            Drop(HeadSize + length);
            return body;
        }

        /// <summary>Drops what stands before the marker, or before what may become one.</summary>
        private void FindMarker()
        {
            int dropped = 0;
            while (dropped < Size && !flags.AsSpan().StartsWith(Held[dropped..Math.Min(Size, dropped + flags.Length)]))
            {
                dropped++;
            }
            if (dropped > 0)
            {
                Logger.Warning($"Invalid data size: {dropped}");
                Drop(dropped);
            }
        }

        private void Drop(int count)
        {
            Offset += count;
            Size -= count;
        }
    }
}
