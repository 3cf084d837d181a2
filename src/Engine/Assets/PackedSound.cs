/*
 * Packs stereo samples into Opus packets and unpacks them into 16-bit samples. Write encodes
 * frames of one fixed size and puts a length before each packet. Read takes just the sample count
 * from the header and gives the clip a function that runs Decode on the whole data. Decode relies
 * on the header and frame size that Write used, so they must change together.
 */
using System.Buffers.Binary;
using Concentus;
using Concentus.Enums;

namespace Rovav.Engine;

/// <summary>
/// A sound in a package: the number of samples per ear, how many to skip at the start, then Opus packets, each after
/// its length.
/// </summary>
public static class PackedSound
{
    private const int Channels = 2;
    /// <summary>
    /// Per ear: 48,000 / 50 = 960 samples, or 20 milliseconds.
    /// </summary>
    private const int FrameSamples = SoundClip.SampleRate / 50;
    private const int HeaderLength = 6;
    private const int LongestPacket = 1500;

    /// <param name="samples">Left and right in turn, -1 to 1, 48,000 a second.</param>
    /// <param name="bitRate">Bits per second.</param>
    public static byte[] Write(ReadOnlySpan<float> samples, int bitRate)
    {
        using var encoder = OpusCodecFactory.CreateEncoder(
            SoundClip.SampleRate, Channels, OpusApplication.OPUS_APPLICATION_AUDIO);
        encoder.Bitrate = bitRate;
        using var stream = new MemoryStream();
        using var writer = new BinaryWriter(stream);
        writer.Write(samples.Length / Channels);
        writer.Write((ushort)encoder.Lookahead);

        // The encoder runs behind its input, so silence at the end pushes the last samples out.
        int total = samples.Length + encoder.Lookahead * Channels;
        float[] frame = new float[FrameSamples * Channels];
        byte[] packet = new byte[LongestPacket];
        for (int start = 0; start < total; start += frame.Length)
        {
            Array.Clear(frame);
            // Past the end of the input both bounds equal its length, so the slice is empty and
            // the cleared frame goes in as silence.
            int from = Math.Min(start, samples.Length);
            samples[from..Math.Min(start + frame.Length, samples.Length)].CopyTo(frame);
            int length = encoder.Encode(frame, FrameSamples, packet, packet.Length);
            writer.Write((ushort)length);
            writer.Write(packet, 0, length);
        }
        writer.Flush();
        return stream.ToArray();
    }

    internal static SoundClip Read(string key, PackedData data)
    {
        Span<byte> count = stackalloc byte[sizeof(int)];
        data.Slice(0, count.Length).CopyTo(count);
        float seconds = BinaryPrimitives.ReadInt32LittleEndian(count) / (float)SoundClip.SampleRate;
        return new SoundClip(key, seconds, () => Decode(data.ToArray()));
    }

    private static short[] Decode(ReadOnlySpan<byte> data)
    {
        short[] samples = new short[BinaryPrimitives.ReadInt32LittleEndian(data) * Channels];
        // Counts values of both ears and starts below zero by those to skip. With a skip of 312
        // per ear it starts at -624: the first frame of 1920 values loses 624, the other 1296 land
        // at index 0, and written becomes 1296.
        int written = -BinaryPrimitives.ReadUInt16LittleEndian(data[4..]) * Channels;
        using var decoder = OpusCodecFactory.CreateDecoder(SoundClip.SampleRate, Channels);
        short[] frame = new short[FrameSamples * Channels];
        for (int place = HeaderLength; place < data.Length;)
        {
            int length = BinaryPrimitives.ReadUInt16LittleEndian(data[place..]);
            place += 2;
            decoder.Decode(data.Slice(place, length), frame, FrameSamples);
            place += length;

            int skip = Math.Clamp(-written, 0, frame.Length);
            // Cuts the last frame to the room left. Write stops once total is covered, so before
            // each frame written is still within samples.
            int count = Math.Min(frame.Length - skip, samples.Length - Math.Max(0, written));
            frame.AsSpan(skip, Math.Max(0, count)).CopyTo(samples.AsSpan(Math.Max(0, written)));
            written += frame.Length;
        }
        return samples;
    }
}
