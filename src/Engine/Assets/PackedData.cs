using System.Runtime.InteropServices;
using Microsoft.Win32.SafeHandles;
using SkiaSharp;

namespace Rovav.Engine;

/// <summary>
/// Packed bytes: in memory, or in a package's file, from which they are read whenever they are needed. Whoever keeps
/// them keeps no megabytes then.
/// </summary>
public readonly struct PackedData
{
    private readonly ReadOnlyMemory<byte> _bytes;
    private readonly SafeFileHandle? _file;
    private readonly int _start;

    public PackedData(ReadOnlyMemory<byte> bytes)
        : this(bytes, null, 0, bytes.Length)
    {
    }

    /// <param name="file">Closed by the collector, once nobody holds any part of it.</param>
    public PackedData(SafeFileHandle file)
        : this(default, file, 0, (int)RandomAccess.GetLength(file))
    {
    }

    private PackedData(ReadOnlyMemory<byte> bytes, SafeFileHandle? file, int start, int length) =>
        (_bytes, _file, _start, Length) = (bytes, file, start, length);

    public int Length { get; }

    public PackedData Slice(int start) => Slice(start, Length - start);

    public PackedData Slice(int start, int length)
    {
        ArgumentOutOfRangeException.ThrowIfGreaterThan((uint)start, (uint)Length);
        ArgumentOutOfRangeException.ThrowIfGreaterThan((uint)length, (uint)(Length - start));
        return new PackedData(_bytes, _file, _start + start, length);
    }

    /// <exception cref="IOException">The file can't be read any more.</exception>
    public void CopyTo(Span<byte> target)
    {
        if (_file is null)
        {
            _bytes.Span.Slice(_start, Length).CopyTo(target);
            return;
        }
        for (int done = 0; done < Length;)
        {
            int count = RandomAccess.Read(_file, target[done..Length], _start + done);
            done += count > 0 ? count : throw new EndOfStreamException();
        }
    }

    public byte[] ToArray()
    {
        byte[] copy = GC.AllocateUninitializedArray<byte>(Length);
        CopyTo(copy);
        return copy;
    }

    /// <summary>For what is needed only for a moment: it is freed at once, and the collector has no work.</summary>
    public SKData ToNative()
    {
        var copy = SKData.Create(Length);
        CopyTo(MemoryMarshal.CreateSpan(ref MemoryMarshal.GetReference(copy.Span), Length));
        return copy;
    }
}
