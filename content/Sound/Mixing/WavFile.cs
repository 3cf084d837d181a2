/*
 * Builds a 44-byte header and then the samples, left and right in turn, in memory.
 */
using System.Text;

namespace Rovav.Content.Sound;

/// <summary>16-bit stereo .wav files, to listen to a sound.</summary>
public static class WavFile
{
    public static byte[] Write(StereoSound sound)
    {
        // The types matter: Write puts out two bytes for a short and four for an int.
        const short channels = 2;
        const short bytesPerSample = 2;
        const short plainSamples = 1;
        int dataLength = sound.Samples.Length * bytesPerSample;

        using var stream = new MemoryStream();
        using var writer = new BinaryWriter(stream, Encoding.ASCII);
        writer.Write("RIFF"u8);
        // Counts what follows this field: 36 more bytes of header, then the data.
        writer.Write(36 + dataLength);
        writer.Write("WAVEfmt "u8);
        writer.Write(16);
        writer.Write(plainSamples);
        writer.Write(channels);
        writer.Write(StereoSound.SampleRate);
        writer.Write(StereoSound.SampleRate * channels * bytesPerSample);
        writer.Write((short)(channels * bytesPerSample));
        writer.Write((short)(8 * bytesPerSample));
        writer.Write("data"u8);
        writer.Write(dataLength);
        foreach (float sample in sound.Samples)
        {
            // Needs samples from -1 to 1, since the cast doesn't clamp.
            writer.Write((short)(sample * short.MaxValue));
        }
        writer.Flush();
        return stream.ToArray();
    }
}
