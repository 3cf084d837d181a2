namespace VELKRovav.rorevudodid;

/// <summary>Where the jackpot reel stands and how large it is, measured from the middle of the main reels.</summary>
internal static class JackpotRotationConfig
{
    /// <summary>Its column, and the id of its group.</summary>
    public const int col = 5;

    /// <summary>The symbols of a panel that misses: the middle of the window lies between the two.</summary>
    public const int row = 2;

    /// <summary>The symbols of a panel that wins.</summary>
    public const int result_row = 3;

    public const float offset_x = 500;
    public const float offset_y = 0;
    public const float view_weight = 745;
    public const float view_height = 385;
    public const float row_height = 180;
}
