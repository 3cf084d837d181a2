/*
 * JackpotWin parses upper-cased type names into these members, so their spelling matters.
 */
namespace VELKRovav;

public enum JackpotType : byte
{
    MINI = 0,
    MINOR = 1,
    MAJOR = 2,
    GRAND = 3,
    SUPER = 4,
    BIG = 5,
    MAXI = 6,
    MEGA = 7,
    GOLDMINI = 8,
    GOLDMINOR = 9,
    GOLDMAJOR = 10,
    EXPENSIVE = 11,
    NONE = 255,
}
