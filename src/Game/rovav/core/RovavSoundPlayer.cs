/*
 * Holds the current effects player: null until Init, which first keeps the source from playing at
 * its start.
 */
using Rovav.Engine;

namespace VELKRovav;

/// <summary>The open machine's sound effects.</summary>
public class RovavSoundPlayer : AudioHelper
{
    public static RovavSoundPlayer? Instance { get; private set; }

    public static void Init(AudioSource audioSource)
    {
        audioSource.PlaysAtStart = false;
        Instance = new RovavSoundPlayer { audio = audioSource };
    }
}
