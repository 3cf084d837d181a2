namespace Rovav.Engine;

/// <summary>A sound, decoded when it is first needed: 48,000 samples a second, left and right in turn.</summary>
public sealed class SoundClip(string name, float seconds, Func<short[]> decode) : IAsset
{
    public const int SampleRate = 48000;

    public const int Channels = 2;

    /// <summary>
    /// A minute of music takes 11 MB, so the samples of longer clips stay only for as long as one plays them.
    /// </summary>
    private const float LongestKept = 8;

    private readonly Lock _gate = new();
    private readonly WeakReference<short[]?> _samples = new(null);
    private short[]? _kept;

    public string Name { get; } = name;

    public float Seconds { get; } = seconds;

    public short[] Samples
    {
        get
        {
            lock (_gate)
            {
                if (!_samples.TryGetTarget(out short[]? samples))
                {
                    samples = decode();
                    _samples.SetTarget(samples);
                    _kept = Seconds <= LongestKept ? samples : null;
                }
                return samples;
            }
        }
    }

    public static SoundClip Reference(string key) => new(key, 0, () => []);
}
