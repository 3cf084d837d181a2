/*
 * Sorts the ratio of win to bet into a WinType. GetWinTypeWithWinRatio settles the outer ranges
 * itself and leaves ratios above 0 and below 20 to one of two tables, which Find scans from the
 * top.
 */
namespace VELKRovav;

/// <summary>The win tier of a win ratio.</summary>
public static class WinTypeHelper
{
    /// <summary>
    /// Rows must stay in descending order, since the first bound reached decides. Bounds are
    /// inclusive: 12 gives BIG_WIN_140, 11.9 falls through to BIG_WIN_120.
    /// </summary>
    private static readonly (float Ratio, WinType Type)[] BigWins =
    [
        (18, WinType.BIG_WIN_200),
        (16, WinType.BIG_WIN_180),
        (14, WinType.BIG_WIN_160),
        (12, WinType.BIG_WIN_140),
    ];

    private static readonly (float Ratio, WinType Type)[] SmallWins =
    [
        (9, WinType.SMALL_WIN_100),
        (8, WinType.SMALL_WIN_90),
        (7, WinType.SMALL_WIN_80),
        (6, WinType.SMALL_WIN_70),
        (5, WinType.SMALL_WIN_60),
        (4, WinType.SMALL_WIN_50),
        (3, WinType.SMALL_WIN_40),
        (2, WinType.SMALL_WIN_30),
        (1, WinType.SMALL_WIN_20),
        (.9f, WinType.SMALL_WIN_10),
        (.8f, WinType.SMALL_WIN_09),
        (.7f, WinType.SMALL_WIN_08),
        (.6f, WinType.SMALL_WIN_07),
        (.5f, WinType.SMALL_WIN_06),
        (.4f, WinType.SMALL_WIN_05),
        (.3f, WinType.SMALL_WIN_04),
        (.2f, WinType.SMALL_WIN_03),
        (.1f, WinType.SMALL_WIN_02),
    ];

    /// <summary>
    /// The arms are tried in order, so each needs only its lower bound. Zero, negative ratios and
    /// NaN end as NOWIN.
    /// </summary>
    public static WinType GetWinTypeWithWinRatio(float ratio) => ratio switch
    {
        >= 50 => WinType.HUGE_WIN,
        >= 20 => WinType.MEGA_WIN,
        >= 10 => GetBigWinTypeWithWinRatio(ratio),
        > 0 => GetSmallWinTypeWithWinRatio(ratio),
        _ => WinType.NOWIN,
    };

    /// <summary>The big-win part of the table alone, for any ratio.</summary>
    public static WinType GetBigWinTypeWithWinRatio(float ratio) => Find(BigWins, ratio, WinType.BIG_WIN_120);

    /// <summary>
    /// Called directly, it gives SMALL_WIN_01 for 0 too, and SMALL_WIN_100 for everything from 9
    /// up.
    /// </summary>
    public static WinType GetSmallWinTypeWithWinRatio(float ratio) => Find(SmallWins, ratio, WinType.SMALL_WIN_01);

    private static WinType Find((float Ratio, WinType Type)[] table, float ratio, WinType lowest)
    {
        foreach (var (least, type) in table)
        {
            if (ratio >= least)
            {
                return type;
            }
        }
        return lowest;
    }
}
