namespace Rovav.Engine;

/// <summary>
/// All sounds of the game together. Without a device nothing is mixed or decoded, yet sources behave as if they played.
/// </summary>
public static class Mixer
{
    /// <summary>Share of the limiter's cut that is taken back with each block.</summary>
    private const float Recovery = .05f;

    private static readonly Lock Gate = new();
    private static readonly List<Voice> Voices = [];
    private static float _limit = 1;

    /// <summary>A source has begun to play a clip that can be heard; for tools and tests.</summary>
    public static event Action<AudioSource, SoundClip>? Played;

    /// <summary>
    /// Set by whoever opens a sound device and then calls <see cref="Fill"/>. What plays by then is heard from where it
    /// has got to.
    /// </summary>
    public static bool HasDevice
    {
        get;
        set
        {
            if (field == value)
            {
                return;
            }
            field = value;
            lock (Gate)
            {
                Voices.Clear();
            }
            if (value)
            {
                foreach (var source in Scenes.FindComponents<AudioSource>())
                {
                    source.JoinDevice();
                }
            }
        }
    }

    /// <summary>The volume of everything that sounds, from 0 to 1.</summary>
    public static float Volume { get; set; } = 1;

    /// <summary>Writes the next samples, left and right in turn. Called on the device's thread.</summary>
    public static void Fill(Span<float> block)
    {
        block.Clear();
        lock (Gate)
        {
            for (int index = Voices.Count - 1; index >= 0; index--)
            {
                if (!Voices[index].MixInto(block))
                {
                    Voices.RemoveAt(index);
                }
            }
        }
        Limit(block);
    }

    internal static Voice? Start(AudioSource source, SoundClip clip, bool loops, float volume, float seconds)
    {
        if (volume > 0)
        {
            Played?.Invoke(source, clip);
        }
        return Sound(clip, loops, volume, seconds);
    }

    /// <returns>Null without a device.</returns>
    internal static Voice? Sound(SoundClip clip, bool loops, float volume, float seconds)
    {
        if (!HasDevice)
        {
            return null;
        }
        var voice = new Voice(clip, seconds) { Volume = volume, Loops = loops };
        lock (Gate)
        {
            Voices.Add(voice);
        }
        return voice;
    }

    internal static void Reset()
    {
        lock (Gate)
        {
            Voices.Clear();
        }
        Played = null;
        Volume = 1;
    }

    /// <summary>Many sounds at once get quieter together instead of being cut off at the top.</summary>
    private static void Limit(Span<float> block)
    {
        float peak = 0;
        foreach (float sample in block)
        {
            peak = Math.Max(peak, Math.Abs(sample));
        }
        peak *= Volume;
        float before = _limit;
        _limit = Math.Min(_limit + (1 - _limit) * Recovery, peak > 1 ? 1 / peak : 1);
        float step = (_limit - before) / Math.Max(1, block.Length);
        float gain = before;
        foreach (ref float sample in block)
        {
            gain += step;
            sample = Math.Clamp(sample * gain * Volume, -1, 1);
        }
    }
}
