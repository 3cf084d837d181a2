namespace Rovav.Content.Sound;

/// <summary>Voices that together make one short sound.</summary>
/// <param name="Room">Share of the echo, 0 to 1.</param>
public sealed record SoundEffect(string Name, float Seconds, float Room, IReadOnlyList<Voice> Voices) : ISoundSource
{
    public bool IsMusic => false;

    public StereoSound Render()
    {
        var sound = new StereoSound(Seconds, loops: false);
        foreach (var voice in Voices)
        {
            sound.Add(voice);
        }
        sound.Master(Room);
        return sound;
    }
}
