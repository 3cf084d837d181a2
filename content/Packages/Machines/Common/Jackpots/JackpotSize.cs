namespace Rovav.Content.Packages.Machines;

/// <summary>How much of a jackpot is seen, from a smile to the whole screen.</summary>
/// <param name="Seconds">How long it lasts.</param>
/// <param name="Letters">The height of its word.</param>
/// <param name="Amount">The height of its digits.</param>
/// <param name="Width">What the word and the amount may take.</param>
/// <param name="Shade">How dark everything else becomes.</param>
/// <param name="Pieces">How many fly at once, more or less.</param>
internal sealed record JackpotSize(
    JackpotRank Rank, float Seconds, float Letters, float Amount, float Width, float Shade, int Pieces)
{
    private static readonly JackpotSize[] Landscape =
    [
        new(JackpotRank.Mini, 1.8f, 50, 50, 350, 0, 14),
        new(JackpotRank.Minor, 2.2f, 72, 66, 500, 0, 26),
        new(JackpotRank.Rung, 3, 136, 104, 860, .88f, 44),
        new(JackpotRank.Major, 3, 180, 124, 1060, .88f, 52),
        new(JackpotRank.Grand, 4.6f, 216, 140, 1180, .9f, 64),
    ];

    private static readonly JackpotSize[] Portrait =
    [
        new(JackpotRank.Mini, 1.8f, 50, 50, 350, 0, 14),
        new(JackpotRank.Minor, 2.2f, 68, 62, 470, 0, 26),
        new(JackpotRank.Rung, 3, 124, 84, 600, .88f, 44),
        new(JackpotRank.Major, 3, 150, 92, 650, .88f, 52),
        new(JackpotRank.Grand, 4.6f, 200, 112, 656, .9f, 64),
    ];

    /// <summary>The word stands on a plate instead of filling the screen.</summary>
    public bool IsSmall => Rank <= JackpotRank.Minor;

    public bool IsGreatest => Rank == JackpotRank.Grand;

    /// <summary>The height of a picture above the word, where an upright screen has room for it.</summary>
    public float Emblem { get; init; }

    public static JackpotSize Of(JackpotTitle name, bool isPortrait)
    {
        var size = (isPortrait ? Portrait : Landscape).Single(size => size.Rank == name.Rank);
        return size with
        {
            Emblem = !isPortrait || size.IsSmall ? 0 : !size.IsGreatest ? 270 : name.Emblem is null ? 340 : 720,
        };
    }
}
