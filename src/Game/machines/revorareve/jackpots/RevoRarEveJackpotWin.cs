namespace VELKRovav.revorareve;

/// <summary>One win from a ladder.</summary>
/// <param name="jackpot_type">The ladder first and the number of symbols last, as in "fire_7" or
/// "ice_jackpot_4".</param>
/// <param name="jackpot_win">The coins.</param>
public sealed record RevoRarEveJackpotWin(string jackpot_type, long jackpot_win)
{
    /// <summary>A wheel has stopped on it.</summary>
    public RevoRarEveJackpotWin(string ladder, BonusWheelResult result)
        : this($"{ladder}_jackpot_{result.WheelInfor(ladder)}", result.jackpotWin)
    {
    }

    public bool IsFire => Elements.IsFire(jackpot_type);

    public int Count => jackpot_type[^1] - '0';

    /// <summary>The name of its moment, whatever it was won by.</summary>
    public string Tier => $"{Elements.NameOf(IsFire)}_{Count}";

    /// <summary>Its place on the ladder; below 0 for the fixed prizes of three and four symbols.</summary>
    public int Index => Count - RevoRarEveJackpotInfo.LowestCount;
}
