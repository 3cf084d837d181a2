using VELKCom;

namespace VELKRovav.zarudarevov;

/// <summary>The machine's symbol ids.</summary>
public class ZarudArevov : ThunderStorm
{
    /// <summary>
    /// The free game has symbols of its own, whose ids are so much higher than those that the server sends.
    /// </summary>
    public const int FreeShift = 14;

    public const int PyramidId = 27;

    public override int GetCurrentBonusId() => Constants.ITEM_BONUS_ID;
}
