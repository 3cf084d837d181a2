namespace VELKPS;

/// <summary>A side game's entry in the bar beside a machine's reels.</summary>
public interface IPlaySystemEntrance
{
    // The game doesn't use what follows; the names are given.

    /// <summary>Finds its parts, shows its values and listens to its button.</summary>
    void Init();

    void OnClick();
}
