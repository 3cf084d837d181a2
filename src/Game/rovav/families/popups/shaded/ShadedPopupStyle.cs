using System.Collections;

namespace VELKRovav;

/// <summary>
/// What a machine calls the texts and sounds of its shaded free-game popups, and how it changes games.
/// </summary>
/// <param name="Value">The text with the number of spins or, at the end, with the coins.</param>
/// <param name="Spins">The text of the last popup that tells how many spins there were.</param>
/// <param name="Transition">Covers the screen; the game changes when it ends.</param>
public sealed record ShadedPopupStyle(string Value, string Spins, Func<IEnumerator> Transition)
{
    public const string Button = "button_5";

    public string? OpenSound { get; init; }

    public string? ClickSound { get; init; }

    public string? CloseSound { get; init; }

    /// <summary>An amount of so many characters or more is made smaller.</summary>
    public int LongAmount { get; init; } = 15;

    /// <summary>Seconds that the last popup's object outlasts the return to the base game.</summary>
    public float EndLingers { get; init; } = 1;

    /// <summary>Lets a popup go, and ends when the screen is covered for the next game.</summary>
    /// <param name="gone">Called before the transition begins.</param>
    internal IEnumerator Leave(GameObject popup, GameObject? button, Action gone)
    {
        const float seconds = 1;
        Play(ClickSound, button);
        ShadedPopup.Close(popup, seconds);
        yield return null;
        Play(CloseSound, popup);
        yield return Wait.Seconds(seconds);
        gone();
        yield return Transition();
    }

    internal static void Play(string? sound, GameObject? source)
    {
        if (sound is not null)
        {
            RovavSoundPlayer.Instance?.Play(sound, source);
        }
    }
}
