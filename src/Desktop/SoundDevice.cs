using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Rovav.Engine;
using SDL;
using static SDL.SDL3;

namespace Rovav.Desktop;

/// <summary>The computer's loudspeaker. Without one the game runs silently, until there is one.</summary>
internal sealed unsafe class SoundDevice : IDisposable
{
    private const int BlockLength = 1024;

    /// <summary>Seconds from one look for a device to the next.</summary>
    private const double SearchInterval = 2;

    private SDL_AudioStream* _stream;
    private double _searched;

    /// <summary>The devices that couldn't be opened. To try them again would fill the console with complaints.</summary>
    private string _refused = "";

    public SoundDevice() => Open();

    /// <summary>
    /// Call this in each frame. SDL moves the sound to another device by itself, but it can't start without one, and it
    /// doesn't notice that Linux' sound server is back.
    /// </summary>
    public void Follow()
    {
        if (Time.RealNow - _searched < SearchInterval)
        {
            return;
        }
        _searched = Time.RealNow;
        if (_stream != null && FindDevices().Length > 0)
        {
            return;
        }
        Close();
        if (OperatingSystem.IsLinux())
        {
            SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
        }
        Open();
    }

    public void Dispose() => Close();

    private void Open()
    {
        if (SDL_WasInit(SDL_InitFlags.SDL_INIT_AUDIO) == 0 && !SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO))
        {
            return;
        }
        string devices = FindDevices();
        if (devices.Length == 0 || devices == _refused)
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
        if (_stream == null)
        {
            _refused = devices;
            return;
        }
        _refused = "";
        Mixer.HasDevice = true;
        SDL_ResumeAudioStreamDevice(_stream);
        // A sound server that is gone for a moment mustn't find its device taken by the game when it comes back.
        SDL_SetHint(SDL_HINT_AUDIO_DRIVER, SDL_GetCurrentAudioDriver());
    }

    private void Close()
    {
        Mixer.HasDevice = false;
        if (_stream != null)
        {
            SDL_DestroyAudioStream(_stream);
            _stream = null;
        }
    }

    /// <summary>Empty without any.</summary>
    private static string FindDevices()
    {
        int count;
        var devices = SDL_GetAudioPlaybackDevices(&count);
        string names = "";
        for (int index = 0; devices != null && index < count; index++)
        {
            names += $"{SDL_GetCurrentAudioDriver()} {SDL_GetAudioDeviceName(devices[index])}\n";
        }
        SDL_free(devices);
        return names;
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
