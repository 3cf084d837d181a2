namespace Rovav.Content.Sound;

/// <summary>Music: a loop, or a fanfare or an effect that ends.</summary>
/// <param name="Seconds">Of a loop exactly; of other music with the time in which its last notes fade.</param>
/// <param name="Room">Share of the echo, 0 to 1.</param>
/// <param name="Scale">The key that it sounds in; null if it names none.</param>
public sealed record Song(float Seconds, float Room, Scale? Scale, IReadOnlyList<SongPart> Parts) : ISoundSource
{
    /// <summary>Every loop is this loud, in LUFS, which leaves room for the effects above it.</summary>
    public const float LoopLoudness = -20;

    private const float FadeOut = .5f;

    /// <summary>Whether the end runs into the start without a seam.</summary>
    public bool Loops { get; init; } = true;

    /// <summary>The volume of music that ends, 0 to 1. Loops are all equally loud.</summary>
    public float Volume { get; init; } = 1;

    /// <summary>Synthesised effects that begin together with it.</summary>
    public IReadOnlyList<(ISoundSource Sound, float Volume)> Layers { get; init; } = [];

    public bool IsMusic => Loops || Seconds > 4;

    public int Bars { get; init; } = 1;

    /// <summary>As they sound, with their places in seconds.</summary>
    internal IReadOnlyList<(float Start, float End, Chord Chord)> Chords { get; init; } = [];

    public StereoSound Render()
    {
        const float layerGain = .5f;
        var sound = new StereoSound(Seconds, Loops);
        foreach (var part in Parts)
        {
            part.Instrument.Play(sound, part);
        }
        foreach (var (layer, volume) in Layers)
        {
            sound.Add(layer.Render().Samples, volume * layerGain, 0);
        }
        sound.AddHall(Room);
        sound.Level(Loops ? LoopLoudness : SoundEffect.FullLoudness, Loops ? 1 : Volume, FadeOut);
        return sound;
    }
}
