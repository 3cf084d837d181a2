namespace VELKRovav;

/// <summary>
/// How big a win is, by the ratio of win and bet. The numbers in the names are ten times the upper bound.
/// </summary>
public enum WinType
{
    NOWIN = 0,
    SMALL_WIN_01 = 1,
    SMALL_WIN_02 = 2,
    SMALL_WIN_03 = 3,
    SMALL_WIN_04 = 4,
    SMALL_WIN_05 = 5,
    SMALL_WIN_06 = 6,
    SMALL_WIN_07 = 7,
    SMALL_WIN_08 = 8,
    SMALL_WIN_09 = 9,
    SMALL_WIN_10 = 10,
    SMALL_WIN_20 = 11,
    SMALL_WIN_30 = 12,
    SMALL_WIN_40 = 13,
    SMALL_WIN_50 = 14,
    SMALL_WIN_60 = 15,
    SMALL_WIN_70 = 16,
    SMALL_WIN_80 = 17,
    SMALL_WIN_90 = 18,
    SMALL_WIN_100 = 19,
    BIG_WIN_120 = 20,
    BIG_WIN_140 = 21,
    BIG_WIN_160 = 22,
    BIG_WIN_180 = 23,
    BIG_WIN_200 = 24,
    MEGA_WIN = 25,
    HUGE_WIN = 26,
}
