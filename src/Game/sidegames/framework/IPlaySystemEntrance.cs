namespace VELKPS;

/// <summary>A side game's entry in the bar beside a machine's reels.</summary>
public interface IPlaySystemEntrance
{
    /// <summary>Finds its parts, shows its values and listens to its button.</summary>
    void Init();

    void OnClick();
}
