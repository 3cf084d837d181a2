/*
 * Holds the current music player: Instance is null until Init wraps a source, and a later Init
 * replaces it.
 */
using Rovav.Engine;

namespace VELKRovav;

/// <summary>The open machine's music.</summary>
public class RovavMusicPlayer : AudioHelper
{
    public static RovavMusicPlayer? Instance { get; private set; }

    public static void Init(AudioSource audioSource)
    {
        audioSource.PlaysAtStart = false;
        Instance = new RovavMusicPlayer { audio = audioSource };
    }

    public override bool IsMusic() => true;
}
