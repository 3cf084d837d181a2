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

    /// <summary>On a computer without sound they are further and further apart, as some libraries complain each time.</summary>
    private const double LongestInterval = 16;

    /// <summary>Milliseconds that the start and the end wait for the device, so that the first sounds are heard.</summary>
    private const int StartPatience = 200;

    private SDL_AudioStream* _stream;

    /// <summary>A sound server in trouble takes half a minute to refuse, so another thread waits for its answer.</summary>
    private Task<nint>? _opening;

    private double _searched;
    private double _interval = SearchInterval;

    /// <summary>The devices that couldn't be opened. To try them again would fill the console with complaints.</summary>
    private string _refused = "";

    public SoundDevice()
    {
        Open();
        TakeStream(StartPatience);
    }

    /// <summary>
    /// Call this in each frame. SDL moves the sound to another device by itself, but it can't start without one, and it
    /// doesn't notice that Linux' sound server is back.
    /// </summary>
    public void Follow()
    {
        if (_opening is not null)
        {
            TakeStream(patience: 0);
            return;
        }
        if (Time.RealNow - _searched < _interval)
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
            _interval = Math.Min(2 * _interval, LongestInterval);
        }
        Open();
    }

    public void Dispose()
    {
        TakeStream(StartPatience);
        Close();
    }

    private void Open()
    {
        if (SDL_WasInit(SDL_InitFlags.SDL_INIT_AUDIO) == 0 && !SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO))
        {
            return;
        }
        string devices = FindDevices();
        if (devices.Length > 0 && devices != _refused)
        {
            _refused = devices;
            _opening = Task.Run(OpenStream);
        }
    }

    private static nint OpenStream()
    {
        var format = new SDL_AudioSpec
        {
            format = BitConverter.IsLittleEndian ? SDL_AudioFormat.SDL_AUDIO_F32LE : SDL_AudioFormat.SDL_AUDIO_F32BE,
            channels = SoundClip.Channels,
            freq = SoundClip.SampleRate,
        };
        return (nint)SDL_OpenAudioDeviceStream(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &format, &Feed, 0);
    }

    private void TakeStream(int patience)
    {
        if (_opening?.Wait(patience) != true)
        {
            return;
        }
        _stream = (SDL_AudioStream*)_opening.Result;
        _opening = null;
        if (_stream != null)
        {
            (_refused, _interval) = ("", SearchInterval);
            Mixer.HasDevice = true;
            SDL_ResumeAudioStreamDevice(_stream);
            // A sound server that is gone for a moment mustn't find its device taken by the game when it comes back.
            SDL_SetHint(SDL_HINT_AUDIO_DRIVER, SDL_GetCurrentAudioDriver());
        }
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
