namespace VELKRovav;

/// <summary>A panel that its opener watches.</summary>
public interface IPanelPop
{
    // The game doesn't use what follows; the names are given.

    /// <summary>The player has finished with it; it may still be fading.</summary>
    bool isEnd { get; set; }

    void Open();

    void Close();
}
