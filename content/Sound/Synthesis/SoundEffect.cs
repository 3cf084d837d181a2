namespace Rovav.Content.Sound;

/// <summary>Voices that together make one short sound.</summary>
/// <param name="Room">Share of the echo, 0 to 1.</param>
public sealed record SoundEffect(float Seconds, float Room, IReadOnlyList<Voice> Voices) : ISoundSource
{
    /// <summary>
    /// In LUFS, at volume 1: effects are as loud as their volumes say, whatever they are made of. Clicks stay below it,
    /// since their peaks have no more room.
    /// </summary>
    public const float FullLoudness = -11;

    /// <summary>In seconds, so that what still sounds at the end doesn't click.</summary>
    private const float FadeOut = .03f;

    /// <summary>0 to 1.</summary>
    public float Volume { get; init; } = 1;

    public bool IsMusic => false;

    internal static SoundEffect Read(Block block)
    {
        var settings = new Settings(block.Header, "seconds", "room", "volume");
        Voice[] voices = [.. block.Lines.Select(line => VoiceParser.Parse(string.Join(' ', line)))];
        return new SoundEffect(settings.Number("seconds", 1), settings.Number("room", 0), voices)
        {
            Volume = settings.Number("volume", 1),
        };
    }

    public StereoSound Render()
    {
        var sound = new StereoSound(Seconds, loops: false);
        foreach (var voice in Voices)
        {
            sound.Add(voice);
        }
        sound.AddRoom(Room);
        sound.Level(FullLoudness, Volume, FadeOut);
        return sound;
    }

    /// <summary>The same effect higher or lower: 2 is an octave up.</summary>
    public SoundEffect Transpose(float factor) =>
        this with { Voices = [.. Voices.Select(voice => voice with { Frequency = voice.Frequency * factor })] };
}
