using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Rovav.Engine;
using SDL;
using static SDL.SDL3;

namespace Rovav.Desktop;

/// <summary>The computer's loudspeaker. Without one the game runs silently.</summary>
internal sealed unsafe class SoundDevice : IDisposable
{
    private const int BlockLength = 1024;

    private readonly SDL_AudioStream* _stream;

    public SoundDevice()
    {
        if (!SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO))
        {
            return;
        }
        var format = new SDL_AudioSpec
        {
            format = BitConverter.IsLittleEndian ? SDL_AudioFormat.SDL_AUDIO_F32LE : SDL_AudioFormat.SDL_AUDIO_F32BE,
            channels = SoundClip.Channels,
            freq = SoundClip.SampleRate,
        };
        _stream = SDL_OpenAudioDeviceStream(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &format, &Feed, 0);
        if (_stream != null)
        {
            Mixer.HasDevice = true;
            SDL_ResumeAudioStreamDevice(_stream);
        }
    }

    public void Dispose()
    {
        Mixer.HasDevice = false;
        if (_stream != null)
        {
            SDL_DestroyAudioStream(_stream);
        }
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Feed(nint data, SDL_AudioStream* stream, int wantedBytes, int totalBytes)
    {
        Span<float> block = stackalloc float[BlockLength];
        for (int left = wantedBytes / sizeof(float); left > 0; left -= BlockLength)
        {
            var part = block[..Math.Min(left, BlockLength)];
            Mixer.Fill(part);
            fixed (float* samples = part)
            {
                SDL_PutAudioStreamData(stream, (nint)samples, part.Length * sizeof(float));
            }
        }
    }
}
