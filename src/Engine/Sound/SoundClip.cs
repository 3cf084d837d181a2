namespace Rovav.Engine;

/// <summary>A sound, decoded when it is first needed: 48,000 samples a second, left and right in turn.</summary>
public sealed class SoundClip(string name, float seconds, Func<float[]> decode) : IAsset
{
    private readonly Lazy<float[]> _samples = new(decode);

    public const int SampleRate = 48000;

    public const int Channels = 2;

    public string Name { get; } = name;

    public float Seconds { get; } = seconds;

    public float[] Samples => _samples.Value;

    public static SoundClip Reference(string key) => new(key, 0, () => []);
}
