using Concentus;
using Concentus.Enums;

namespace Rovav.Content.Sound;

/// <summary>Writes Opus files in an Ogg container: about a fifteenth of the size of .wav, for music.</summary>
public static class OpusWriter
{
    private const int Channels = 2;
    private const int FrameSamples = StereoSound.SampleRate / 50;
    private const int FramesPerPage = 40;

    /// <param name="bitRate">Bits per second; 96,000 is good for music.</param>
    public static void Write(string file, StereoSound sound, int bitRate = 96_000)
    {
        using var encoder = OpusCodecFactory.CreateEncoder(
            StereoSound.SampleRate, Channels, OpusApplication.OPUS_APPLICATION_AUDIO);
        encoder.Bitrate = bitRate;
        using var stream = File.Create(file);
        var ogg = new OggWriter(stream);
        ogg.WritePage([IdentificationHeader(encoder.Lookahead)], granule: 0);
        ogg.WritePage([CommentHeader()], granule: 0);
        WriteFrames(ogg, encoder, sound);
    }

    private static void WriteFrames(OggWriter ogg, IOpusEncoder encoder, StereoSound sound)
    {
        // The encoder runs behind its input, so silence at the end pushes the last samples out.
        int totalSamples = sound.Samples.Length / Channels + encoder.Lookahead;
        int frameCount = (totalSamples + FrameSamples - 1) / FrameSamples;
        var packets = new List<byte[]>();
        for (int frame = 1; frame <= frameCount; frame++)
        {
            packets.Add(EncodeFrame(encoder, sound.Samples, frame - 1));
            bool isLast = frame == frameCount;
            if (packets.Count == FramesPerPage || isLast)
            {
                ogg.WritePage(packets, isLast ? totalSamples : (long)frame * FrameSamples, isLast);
                packets.Clear();
            }
        }
    }

    private static byte[] EncodeFrame(IOpusEncoder encoder, ReadOnlySpan<float> samples, int frame)
    {
        const int longestPacket = 1500;
        var input = new float[FrameSamples * Channels];
        var output = new byte[longestPacket];
        int start = Math.Min(frame * input.Length, samples.Length);
        samples[start..Math.Min(start + input.Length, samples.Length)].CopyTo(input);
        int length = encoder.Encode(input, FrameSamples, output, output.Length);
        return output[..length];
    }

    /// <param name="delay">Samples per ear that a player must skip at the start.</param>
    private static byte[] IdentificationHeader(int delay) =>
    [
        .. "OpusHead"u8,
        1, Channels,
        (byte)delay, (byte)(delay >> 8),
        .. BitConverter.GetBytes(StereoSound.SampleRate),
        0, 0, 0,
    ];

    /// <summary>No vendor name and no comments.</summary>
    private static byte[] CommentHeader() => [.. "OpusTags"u8, 0, 0, 0, 0, 0, 0, 0, 0];
}
