using VELKRovav;

/// <summary>The player's switches for sounds and music, kept in the stored settings.</summary>
public sealed class AudioCtrl
{
    private const string SoundKey = "sound_player";
    private const string MusicKey = "music_player";

    private static readonly AudioCtrl Instance = new();

    private bool soundState = true;
    private bool musicState = true;
    private bool _isSilenced;

    private AudioCtrl()
    {
    }

    public static AudioCtrl GetInstance() => Instance;

    public void ReadState()
    {
        soundState = Read(SoundKey);
        musicState = Read(MusicKey);
        ApplyToSounds();
        ApplyToMusic();
    }

    public void SetSoundState(bool isOn)
    {
        soundState = isOn;
        Settings.SetString(SoundKey, isOn.ToString());
        ApplyToSounds();
    }

    public void SetMusicState(bool isOn)
    {
        musicState = isOn;
        Settings.SetString(MusicKey, isOn.ToString());
        ApplyToMusic();
    }

    public bool GetSoundState() => soundState && !_isSilenced;

    public bool GetMusicState() => musicState && !_isSilenced;

    /// <summary>
    /// Silences everything for a while, such as during an ad. The player's switches stay as they are.
    /// </summary>
    public void SetSilenced(bool isSilenced)
    {
        _isSilenced = isSilenced;
        ApplyToSounds();
        ApplyToMusic();
    }

    private void ApplyToSounds() => AudioHelper.Effects.SetSilent(!GetSoundState(), this);

    private void ApplyToMusic()
    {
        if (!GetMusicState())
        {
            AudioHelper.Music.SetSilent(true, this);
            return;
        }
        AudioHelper.Music.SetSilent(false, this);
        // What has gone on unheard begins anew.
        foreach (var source in Scenes.FindComponents<AudioSource>())
        {
            if (source.Group == AudioHelper.Music && source.IsPlaying)
            {
                source.Play();
            }
        }
    }

    private static bool Read(string key) => Settings.GetString(key) != bool.FalseString;
}
