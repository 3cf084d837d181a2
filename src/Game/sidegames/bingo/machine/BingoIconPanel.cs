namespace VELKPS.bingogame;

/// <summary>
/// No machine carries a floating bingo icon, since the side bar shows bingo; its one setting remains.
/// </summary>
public static class BingoIconPanel
{
    /// <summary>Whether the reminder's switch is on when the reminder opens.</summary>
    public static bool IsShow => true;
}
